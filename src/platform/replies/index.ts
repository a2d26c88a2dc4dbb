import type { IsCutOff } from "./contract";

const lengthOf = (text: string) => new TextEncoder().encode(text).length;

/**
 * If the connection is lost, Expo's `fetch` returns the received part as if it were the whole response
 * (`NativeResponse.kt`). For a compressed response, the original length is unknown, so the length isn't checked.
 */
export const isCutOff: IsCutOff = (text, headers, isUnreadable) => {
  if (isUnreadable && /^\s*[{[]/.test(text)) return true;
  const announced = headers.get("content-encoding") ? 0 : Number(headers.get("content-length"));
  return text.length < announced && lengthOf(text) < announced;
};
