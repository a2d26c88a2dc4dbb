import type { PdfFault } from "@/platform/pdf";
import { type ErrorDesc, type ErrorType, errorType } from "../../core";

const { INTERNET_EXCEPTION, CORRUPTED_MEDIA, PDF_PLAYER_EXCEPTION } = errorType;

const unreachable =
  /unable\s*to\s*connect\s*to|failed\s*to\s*connect\s*to|unable\s*to\s*resolve\s*host|request\s*timed\s*out/;
const unreadable = /file\s*not\s*in\s*pdf\s*format\s*or\s*corrupted/;

interface Place {
  /** True if the document is streamed, false if it is downloaded. */
  isOnline: boolean;
  hasNetwork: boolean;
}

function typeOf(said: string, { isOnline, hasNetwork }: Place): ErrorType {
  if (unreachable.test(said)) return INTERNET_EXCEPTION;
  // An incomplete download can't be parsed, nor can the login page that some networks send instead of the document.
  if (unreadable.test(said)) return isOnline ? INTERNET_EXCEPTION : CORRUPTED_MEDIA;
  const isLost = isOnline && (said.includes("downloadfailed") || !hasNetwork);
  return isLost ? INTERNET_EXCEPTION : PDF_PLAYER_EXCEPTION;
}

/** Converts an error of the PDF view to the format of the error panel. */
export const toErrorDesc = ({ message, trace }: PdfFault, place: Place): ErrorDesc => ({
  errType: typeOf(`${trace}\n${message}`.toLowerCase(), place),
  errCode: -1,
  subErrCode: -1,
  errString: message,
  funcName: "PdfView",
  exceptionTrace: trace,
});
