import { buildValues } from "@/platform/build";
import { ContentType, SlideState } from "./media";

const contentPath =
  "1/5f0c9a7e41d84b6c8e2f7a1b3c5d9e60/8b21d4f6a7c94e03b5d8f1e2a6c70943/c4e7a9025d3b4f18a6b0d2e9f7183c5a";
const contentFolder = "un5v3d9a1c7e5b2f80";

/**
 * The 720p video that the system check plays. Its ids belong to no school's course, so the player can tell that a
 * failure happened during the system check.
 */
export const unEncryptedVideo720pDetails = Object.freeze({
  slideDetails: Object.freeze({
    fileName: "system_check_720p.mp4",
    fileType: ContentType.UNENCRYPTED_VIDEO,
    slideState: SlideState.READY,
    startFile: `${buildValues.CDNV6_BASE_URL ?? ""}/v6/schools/${contentPath}/${contentFolder}/ndrm/audio_video/stream.mpd`,
    fileId: 1713101,
    numOfFormats: 3,
    hasFullyTranscoded: true,
    contentId: "8b21d4f6a7c94e03b5d8f1e2a6c70943/c4e7a9025d3b4f18a6b0d2e9f7183c5a",
    contentPath,
    contentPathExtn: `${contentFolder}/0`,
  }),
  lessonId: 1713100,
  courseId: 171310,
});
export const testVideo720pDetails = unEncryptedVideo720pDetails;

/**
 * The course that contains the system check's encrypted test video. The player recognises errors of this video by the
 * course id.
 */
export const encrypted720pVideoDetails = Object.freeze({ courseId: 171302 });
