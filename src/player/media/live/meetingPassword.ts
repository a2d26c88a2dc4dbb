import { cbc } from "@noble/ciphers/aes.js";
import { KvoLogger } from "@/core/log";
import { decodeServerData } from "@/core/utils";
import { buildValues } from "@/platform/build";

const toBytes = (text: string) => Uint8Array.from(text, (character) => character.charCodeAt(0));
const withId = (piece: string | undefined, id: string) => toBytes(`${piece ?? ""}${id.padStart(10, "0")}`);

/**
 * Decrypts the password of a meeting. If this fails, the text is returned as it is, because it may be the plain
 * password.
 */
export function getZmPass(enciphered: string, courseId: string, lessonId: string): string {
  try {
    const key = withId(buildValues.MEETING_KEY_PIECE, lessonId);
    const vector = withId(buildValues.MEETING_VECTOR_PIECE, courseId);
    const bytes = cbc(key, vector).decrypt(toBytes(atob(enciphered)));
    return decodeServerData(String.fromCharCode(...bytes)) ?? enciphered;
  } catch (error) {
    KvoLogger.warn("lplayer: LivePlayer", "getZmPass()", error);
    return enciphered;
  }
}
