/*
 * Checks how error texts of the PDF view are mapped to error types. The same text can give
 * different types, depending on whether the document is streamed and whether there is a network.
 */
import { errorType } from "../../core";
import { toErrorDesc } from "./faults";

const { INTERNET_EXCEPTION, CORRUPTED_MEDIA, PDF_PLAYER_EXCEPTION } = errorType;
const streamed = { isOnline: true, hasNetwork: true };
const stored = { isOnline: false, hasNetwork: true };

// The first text has capitals and a double space, because matching must ignore both. A corrupted
// file counts as a connection problem only when streamed.
test.each([
  ["Unable to  resolve host c.test", streamed, INTERNET_EXCEPTION],
  ["failed to connect to c.test", streamed, INTERNET_EXCEPTION],
  ["DownloadFailed:https://c.test/a.pdf", streamed, INTERNET_EXCEPTION],
  ["File not in PDF format or corrupted", streamed, INTERNET_EXCEPTION],
  ["File not in PDF format or corrupted", stored, CORRUPTED_MEDIA],
  ["Password required or incorrect password.", streamed, PDF_PLAYER_EXCEPTION],
  ["no document", { ...streamed, hasNetwork: false }, INTERNET_EXCEPTION],
  ["no document", { ...stored, hasNetwork: false }, PDF_PLAYER_EXCEPTION],
])("classifies '%s' with %j as error type %i, in the message and in the trace", (text, place, kind) => {
  expect(toErrorDesc({ message: text, trace: "" }, place).errType).toBe(kind);
  expect(toErrorDesc({ message: "", trace: text }, place).errType).toBe(kind);
});
