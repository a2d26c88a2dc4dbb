import type { ErrorDesc } from "../core";

/** Formats an error for the log, with the code first and then a line for each field. */
export function logLinesOf(kind: string, error: ErrorDesc): string {
  const { errCode, subErrCode, errString, funcName, exceptionTrace } = error;
  const members = Object.entries({ subErrCode, errString, funcName, exceptionTrace });
  return [`${kind} : code = ${errCode}`, ...members.map(([name, value]) => `${name} = ${value}`)].join(
    "\n      ",
  );
}
