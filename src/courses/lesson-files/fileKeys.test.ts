/*
 * Pins down the ids and keys under which downloads are recorded, and which slides count as
 * downloadable. The expected keys matter beyond this code, because a changed key would no longer
 * match records already stored on a device.
 */
import { ContentType } from "@/core/enums";
import { isSlideDownloadable } from "./downloadable";
import { getCourseidFromVirtualId, getFileId, getVirtualCourseId } from "./fileKeys";

test("purchased and trial copies have different ids, which convert back to the course's id", () => {
  const [bought, trial] = [false, true].map((isTrial) => getVirtualCourseId(1003, isTrial));
  expect([bought, trial]).toEqual([1000001003, 2000001003]);
  // The plain 1003 lies below both offsets and comes back unchanged.
  expect([bought, trial, 1003].map(getCourseidFromVirtualId)).toEqual([1003, 1003, 1003]);
});

// Each replacement affects only the first match, so the second `_ctr_` in the last row survives.
test.each([
  ["Moss & co.pdf", "Moss___co_pdf"],
  ["a_stream_cenc.mpd", "a_stream_ctrcenc_mpd"],
  ["a_stream_ctr.lds", "a_stream_ctrcenc_mpd"],
  ["a_stream_cbcs.m3u8", "a_stream_ctrcenc_m3u8"],
  ["a_ctr_ctr_b", "a_ctrcenc_ctr_b"],
])("the file %s has the key %s", (fileName, key) => {
  expect(getFileId(1, 2, 3, fileName)).toBe(`1_2_3_${key}`);
});

// The check for editor pages ignores case, so `HTMLlesson.html` counts as one.
test.each([
  [ContentType.ENCRYPTED_HTML, "a/HTMLlesson.html", false],
  [ContentType.ENCRYPTED_HTML, "quiz.zip", true],
  [ContentType.UNENCRYPTED_HTML, "quiz.zip", false],
  [ContentType.ENCRYPTED_VIDEO, "zoom_recording.mp4", false],
  [ContentType.UNENCRYPTED_IMAGE, "moss.png", true],
  [ContentType.UNENCRYPTED_IMAGE, null, false],
  [ContentType.LIVE_LESSON, "x.y", false],
])("a slide of kind %i with the file %s can be downloaded: %s", (kind, fileName, isDownloadable) => {
  expect(isSlideDownloadable(kind, fileName)).toBe(isDownloadable);
});
