import type { ErrorDesc } from "../core";

/** Codes of failures that have a heading of their own among the player's texts. */
export const playerErrorCodes = Object.freeze({
  CORRUPTED_MEDIA: 1,
  INTERNET_EXCEPTION: 6,
  FILE_ACCESS_FAILED: 7,
  PROGRAMMING_ERROR: 9,
  COURSE_TIME_COMPLETED: 10,
  ACCESS_DENIED: 14,
  SERVER_ERROR: 15,
  UNAUTHORIZED: 34,
  OUTDATED_CODE: 35,
  OTHER_ERROR: 100,
} as const);

/** Headings that a longer text goes with. */
const explained: string[] = ["INTERNET_EXCEPTION", "UNAUTHORIZED", "OUTDATED_CODE"];

/** What a screen needs that tells of a failure in words of its own: the key of its texts, and the codes for support. */
export function getNewDisplayString({ errType, errCode, subErrCode, errString }: ErrorDesc) {
  const known = Object.entries(playerErrorCodes).find(([, code]) => code === errCode)?.[0];
  const isExplained = explained.includes(known ?? "");
  return {
    errorHeading: known ?? (errString || "OTHER_ERROR"),
    isErrorStrRequired: isExplained,
    isErrorStringMobileRequired: isExplained,
    suggestedFix: "",
    errorCodes: `(${errType}:${errCode}:${subErrCode || -1})`,
  };
}
