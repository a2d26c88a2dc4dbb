/*
 * Covers the path of a playback error: its classification from the exception's text, its heading
 * and codes, whether it is shown, and what is remembered about it. The history tests write to the
 * shared storage, so their calls depend on the order in which they run. Times are passed in as
 * arguments, so no test has to wait.
 */
import { mediaType } from "@/core/enums";
import { persist } from "@/core/storage";
import { loadPageTexts } from "@/i18n";
import { kindOfFault } from "../media/streaming/faults";
import { forgetErrors, noteError, skipHighestPictures } from "./errorHistory";
import { getNewDisplayString } from "./headings";
import { getDisplayString, shouldDisplayError } from "./messages";

beforeAll(loadPageTexts);

/**
 * The base is a whole number of seconds, so rounding up in `noteError` changes nothing.
 */
const at = (second: number) => 1_800_000_000_000 + second * 1000;

test("allows a report two minutes after the first error, and starts again after 40 minutes or a report", () => {
  persist.setValue("institute", { id: 7 }, 1);
  // The series starts at second 0, so 120, then 120 - 50 = 70 seconds remain. At second 130 the
  // result would be -10, and is raised to 0.
  expect([noteError(at(0)), noteError(at(50)), noteError(at(130))]).toEqual([120, 70, 0]);
  expect(noteError(at(41 * 60))).toBe(120);
  forgetErrors();
  // Only 60 seconds after the previous error. Without `forgetErrors`, the result would be 60.
  expect(noteError(at(42 * 60))).toBe(120);
  expect(persist.getValueSync("institute", 1, 0)).toEqual({ id: 7 });
});

test("excludes 1080p video permanently, and suggests a retry only the first time", () => {
  expect([skipHighestPictures(), skipHighestPictures()]).toEqual([true, false]);
});

test("describes an error by its type, and a signing error by its code", () => {
  expect(getDisplayString({ errType: 6, errCode: 602, subErrCode: 0 })).toMatchObject({
    errorStr: "Internal error.",
    errorCodes: "(6:602:0)",
  });
  expect(getDisplayString({ errType: 6, errCode: 6 }).errorHeading).toBe("Internet Error");
  // The same code as above, but with another type it doesn't lead to the internet heading.
  expect(getDisplayString({ errType: 1, errCode: 6 }).errorHeading).toBe("Playback Error");
});

test("shows a signing error only for protected media", () => {
  const unsigned = { errType: 6 } as const;
  expect(shouldDisplayError(true, unsigned, false, {}, mediaType.UNENCRYPTED_DASH)).toBe(false);
  expect(shouldDisplayError(true, unsigned, false, {}, mediaType.CENC_DASH)).toBe(true);
  expect(shouldDisplayError(true, unsigned, true, { errType: 1 }, mediaType.UNENCRYPTED_DASH)).toBe(true);
});

// A `subErrCode` that is missing or 0 is shown as -1. Code 999 isn't in `playerErrorCodes`, so
// `errString` becomes the heading, or `OTHER_ERROR` if there is none.
test.each([
  [{ errType: 8, errCode: 34 }, "UNAUTHORIZED", true, "(8:34:-1)"],
  [{ errType: 8, errCode: 6, subErrCode: -20 }, "INTERNET_EXCEPTION", true, "(8:6:-20)"],
  [{ errType: 10, errCode: 1, subErrCode: 0 }, "CORRUPTED_MEDIA", false, "(10:1:-1)"],
  [{ errType: 1, errCode: 999, errString: "HLS_FAIL" }, "HLS_FAIL", false, "(1:999:-1)"],
  [{ errType: 1, errCode: 999 }, "OTHER_ERROR", false, "(1:999:-1)"],
] as const)(
  "returns for the error %j the heading %s",
  (error, errorHeading, isErrorStrRequired, errorCodes) =>
    expect(getNewDisplayString(error)).toMatchObject({ errorHeading, isErrorStrRequired, errorCodes }),
);

const web = "https://c.test/a.mpd";
const file = "file:///a.m4f";
// The same text can give different types. "Response code: 403" counts in the exception but not in
// the message, and an unrecognized format gives 10 for a local file but 1 for a web address.
test.each([
  ["Response code: 403", "", web, 8],
  ["", "Response code: 403", web, 1],
  ["Unable to connect to c.test", "", web, 8],
  ["java.io.FileNotFoundException", "", file, 11],
  ["Unrecognized media format", "", file, 10],
  ["Unrecognized media format", "", web, 1],
  ["", "ERROR_CODE_DECODER_INIT_FAILED", web, 12],
  ["DECODING_FORMAT_EXCEEDS_CAPABILITIES", "", web, 13],
  ["", "", web, 1],
])(
  "classifies the exception '%s' with the message '%s' for %s as type %i",
  (errorException, errorString, origin, kind) => {
    expect(kindOfFault({ errorException, errorString, errorStackTrace: "" }, origin)).toBe(kind);
  },
);
