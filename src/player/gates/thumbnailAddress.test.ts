/*
 * Checks which thumbnail URL is derived from a video's URL, for hosted and downloaded videos. The
 * host is replaced by a fixed one, so whole URLs can be compared.
 */
import { type MediaType, mediaType } from "@/core/enums";
import { thumbnailAddress } from "./thumbnailAddress";

jest.mock("@/core/constants", () => ({
  ...jest.requireActual("@/core/constants"),
  urls: { THUMBNAIL_CDN_BASE_URL: "https://t.test" },
}));

const find = (type: MediaType, uri: string, courseId = 9) =>
  thumbnailAddress(
    { type, uri, contentPath: "7/a1" },
    { schoolId: 7, courseId, lessonId: 11, questionId: 3 },
  );
const { CENC_DASH, CENC_M4F, UNENCRYPTED_PDF } = mediaType;

// In the third case the part number "-1" is removed from the file name, but the folder "d-1" keeps
// its own, because a slash follows it.
test.each([
  [
    CENC_DASH,
    "https://c.test/v4/x/video_file_5/s.mpd",
    "https://t.test/v4/schools/7/courses/9/11/video_file_AQ.png",
  ],
  [CENC_DASH, "https://c.test/v6/x/y/s.mpd", "https://t.test/v6/schools/7/a1/thumbnail_HQ.png"],
  [CENC_M4F, "file:///d-1/PTAVO_9_11_512-1_3_stream_ctr.mpd", "file:///d-1/PTAVO_9_11_512_3_HQ.png"],
  [CENC_M4F, "file:///d/PTAVO_9_11_512_3_cencm4f.mp4", "file:///d/PTAVO_9_11_512_3_HQ.png"],
  [CENC_M4F, "file:///d/film.mp4", undefined],
  [UNENCRYPTED_PDF, "https://c.test/a.pdf", undefined],
])("returns for media type %i at %s the thumbnail %s", (type, uri, address) => {
  expect(find(type, uri)).toBe(address);
});

// Course id 0 selects this folder. "a_5" is cut at its last underscore, which gives "a_AQ.png".
test("uses a separate folder for thumbnails of question videos", () => {
  expect(find(CENC_DASH, "https://c.test/x/a_5/s.mpd", 0)).toBe(
    "https://t.test/v3/schools/7/mock_tests/999999/3/a_AQ.png",
  );
});
