/*
 * Turns a value into hex text by XORing each character with one number folded from the salt, and
 * turns it back the same way. Both directions derive that number alike, so a record has to be read
 * with the salt and the `isJson` choice it was written with. Falsy input gives null in both
 * directions. A JSON failure is logged and answered with plain text instead of being thrown.
 */
import { KvoLogger } from "@/core/log";

/**
 * With the salt "ab" the key is 97 ^ 98 = 3, so "A" (65) becomes 66 and is written as "42".
 */
const keyOf = (salt: string) => {
  let key = 0;
  for (let place = 0; place < salt.length; place++) key ^= salt.charCodeAt(place);
  return key;
};

function toText(value: unknown, isJson: boolean): string {
  if (!isJson) return String(value);
  try {
    return JSON.stringify(value);
  } catch {
    KvoLogger.error("scramble", "encryptData", "encrypt data json stringify error");
    return String(value);
  }
}

/**
 * Keeps users from reading or changing a stored record by hand. This is no encryption, so it must not protect
 * secrets.
 */
export function encryptData(value: unknown, salt: string, isJson = false): string | null {
  if (!value) return null;
  const key = keyOf(salt);
  const text = toText(value, isJson);
  let scrambled = "";
  for (let place = 0; place < text.length; place++)
    scrambled += (text.charCodeAt(place) ^ key).toString(16).padStart(2, "0").slice(-2);
  return scrambled;
}

export function decryptData<Value = string>(scrambled: string, salt: string, isJson = false): Value | null {
  if (!scrambled) return null;
  const key = keyOf(salt);
  const pairs = scrambled.match(/..?/g) ?? [];
  const text = pairs.map((pair) => String.fromCharCode(Number.parseInt(pair, 16) ^ key)).join("");
  if (!isJson) return text as Value;
  try {
    return JSON.parse(text) as Value;
  } catch {
    KvoLogger.error("scramble", "decryptData", "decrypt data json parse error");
    return text as Value;
  }
}
