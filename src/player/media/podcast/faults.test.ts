/*
 * Checks how messages of the native player and the slide's URL are turned into an error type for
 * audio.
 */
import { kindOfSoundFault } from "./faults";

/**
 * These numbers are written out, so the test also fails if the values of `errorType` change.
 */
const { INTERNET, MISSING, CORRUPTED, OTHER } = { INTERNET: 8, MISSING: 11, CORRUPTED: 10, OTHER: 1 };

// A 403 counts only in the exception, and upper and lower case matter: "unable to connect" isn't
// recognised.
test.each([
  ["Response code: 403", "", "https://c.test/a.mpd", INTERNET],
  ["", "Response code: 403", "https://c.test/a.mpd", OTHER],
  ["", "Unable to connect to https://c.test", "file:///a.mp4", INTERNET],
  ["", "unable to connect to https://c.test", "https://c.test/a.mpd", OTHER],
  ["java.io.FileNotFoundException", "", "file:///a.mp4", MISSING],
  ["Unrecognized media format", "", "file:///a.mp4", CORRUPTED],
  ["Unrecognized media format", "", "https://c.test/a.mpd", OTHER],
  ["DECODER_INIT_FAILED", "", "file:///a.mp4", OTHER],
])("classifies an audio error with %j and %j from %s", (errorException, errorString, origin, kind) => {
  expect(kindOfSoundFault({ errorException, errorString, errorStackTrace: "" }, origin)).toBe(kind);
});
