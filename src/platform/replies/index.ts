import type { IsCutOff } from "./contract";

const lengthOf = (text: string) => new TextEncoder().encode(text).length;

/**
 * The library mistakes a lost connection for the end of the response (`NativeResponse.kt`). The length of a response
 * that was compressed is unknown, so it can't be checked.
 */
export const isCutOff: IsCutOff = (text, headers, isUnreadable) => {
  if (isUnreadable && /^\s*[{[]/.test(text)) return true;
  const announced = headers.get("content-encoding") ? 0 : Number(headers.get("content-length"));
  return text.length < announced && lengthOf(text) < announced;
};
