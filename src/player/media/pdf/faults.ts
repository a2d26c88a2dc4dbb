import type { PdfFault } from "@/platform/pdf";
import { type ErrorDesc, type ErrorType, errorType } from "../../core";

const { INTERNET_EXCEPTION, CORRUPTED_MEDIA, PDF_PLAYER_EXCEPTION } = errorType;

const unreachable =
  /unable\s*to\s*connect\s*to|failed\s*to\s*connect\s*to|unable\s*to\s*resolve\s*host|request\s*timed\s*out/;
const unreadable = /file\s*not\s*in\s*pdf\s*format\s*or\s*corrupted/;

interface Place {
  /** Streamed, not from the device. */
  isOnline: boolean;
  hasNetwork: boolean;
}

function typeOf(said: string, { isOnline, hasNetwork }: Place): ErrorType {
  if (unreachable.test(said)) return INTERNET_EXCEPTION;
  // Half a file is no PDF, and what a captive network sends in its place is none either.
  if (unreadable.test(said)) return isOnline ? INTERNET_EXCEPTION : CORRUPTED_MEDIA;
  const isLost = isOnline && (said.includes("downloadfailed") || !hasNetwork);
  return isLost ? INTERNET_EXCEPTION : PDF_PLAYER_EXCEPTION;
}

/** Why a document did not open, for the panel that tells the learner. */
export const toErrorDesc = ({ message, trace }: PdfFault, place: Place): ErrorDesc => ({
  errType: typeOf(`${trace}\n${message}`.toLowerCase(), place),
  errCode: -1,
  subErrCode: -1,
  errString: message,
  funcName: "PdfView",
  exceptionTrace: trace,
});
