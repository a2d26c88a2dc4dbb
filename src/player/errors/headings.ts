import type { ErrorDesc } from "../core";

/** Error codes that have their own heading in the player's texts. */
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

/** Headings that are shown with an additional explanation. */
const explained: string[] = ["INTERNET_EXCEPTION", "UNAUTHORIZED", "OUTDATED_CODE"];

/** Returns the heading and the codes of an error. */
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
