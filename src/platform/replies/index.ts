import type { IsCutOff } from "./contract";

const lengthOf = (text: string) => new TextEncoder().encode(text).length;

/**
 * The library takes a connection that breaks off for the answer's end (`NativeResponse.kt`). It names no length of an
 * answer that it has unpacked.
 */
export const isCutOff: IsCutOff = (text, headers, isUnreadable) => {
  if (isUnreadable && /^\s*[{[]/.test(text)) return true;
  const announced = headers.get("content-encoding") ? 0 : Number(headers.get("content-length"));
  return text.length < announced && lengthOf(text) < announced;
};
