/*
 * Encrypts with Node's own cipher and decrypts with `getZmPass`, so that the layout of key and
 * vector is checked against a second implementation.
 */
import { createCipheriv } from "node:crypto";
import { buildValues } from "@/platform/build";
import { getZmPass } from "./meetingPassword";

// Each piece has six letters. Together with an id padded to ten digits, it gives the 16 bytes that
// AES-128-CBC needs.
beforeAll(() => {
  Object.assign(buildValues, { MEETING_KEY_PIECE: "lecter", MEETING_VECTOR_PIECE: "podium" });
  jest.spyOn(console, "warn").mockImplementation();
});

test("decrypts a password only with the ids of its own lesson and course", () => {
  const cipher = createCipheriv("aes-128-cbc", "lecter0000000088", "podium0000001003");
  const enciphered = cipher.update("Moos & Fluß", "utf8", "base64") + cipher.final("base64");
  expect(getZmPass(enciphered, "1003", "88")).toBe("Moos & Fluß");
  expect(getZmPass(enciphered, "1003", "89")).not.toBe("Moos & Fluß");
});

test("returns a plain password unchanged", () =>
  expect(getZmPass("moss-and-bark", "1003", "88")).toBe("moss-and-bark"));
