import type { ErrorDesc } from "../core";

/** An error as it stands in the log: its code first, then a line for each member. */
export function logLinesOf(kind: string, error: ErrorDesc): string {
  const { errCode, subErrCode, errString, funcName, exceptionTrace } = error;
  const members = Object.entries({ subErrCode, errString, funcName, exceptionTrace });
  return [`${kind} : code = ${errCode}`, ...members.map(([name, value]) => `${name} = ${value}`)].join(
    "\n      ",
  );
}
