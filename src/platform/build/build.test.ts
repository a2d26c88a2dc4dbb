/*
 * Checks that `buildValues` contains neither empty strings nor the `files` entry.
 */
import { buildValues } from ".";

jest.mock("school/values", () => ({ SCHOOL_ID: "42", YOUTUBE_URL: "", files: {} }));

test("an empty string in the school's file counts as a missing value", () => {
  expect(buildValues).toEqual({ SCHOOL_ID: "42" });
});
