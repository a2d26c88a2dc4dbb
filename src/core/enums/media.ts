import type { ValueOf } from "./table";

/** File type of a slide or an attachment. The names also tell whether the server stores the file encrypted. */
export const ContentType = Object.freeze({
  UNENCRYPTED_IMAGE: 1,
  ENCRYPTED_VIDEO: 2,
  ENCRYPTED_PDF: 3,
  UNENCRYPTED_VIDEO: 4,
  YOUTUBE: 5,
  VIMEO: 6,
  TEST_TYPE: 7,
  UNENCRYPTED_PDF: 8,
  ENCRYPTED_AUDIO: 12,
  UNENCRYPTED_AUDIO: 13,
  ENCRYPTED_IMAGE: 14,
  ENCRYPTED_SCORM: 15,
  UNENCRYPTED_SCORM: 16,
  ENCRYPTED_TINCAN: 17,
  UNENCRYPTED_TINCAN: 18,
  ENCRYPTED_HTML: 19,
  UNENCRYPTED_HTML: 20,
  LIVE_LESSON: 21,
  TAVORO_LIVE_UNENCRYPTED: 22,
  ATTACHMENT_TYPE: 50,
  ATTACHMENT_TYPE_LINK: 51,
  THUMBNAIL: 100,
} as const);
export type ContentType = ValueOf<typeof ContentType>;

/** The server's processing state of a slide or test. */
export const SlideState = Object.freeze({
  UPLOADING: 0,
  PROCESSING: 1,
  ENCRYPTING: 2,
  FAILED: 3,
  READY: 4,
  CONVERTING_TO_TRIAL: 5,
  HTML_AUTHORING: 6,
  INVALID: 100,
} as const);
export type SlideState = ValueOf<typeof SlideState>;

/** Type of a slide in the player. DCF and CENC are formats for protected content. */
export const mediaType = Object.freeze({
  UNENCRYPTED_IMAGE: 1,
  DCF_IMAGE: 2,
  UNENCRYPTED_PDF: 3,
  DCF_PDF: 4,
  YOUTUBE_VIDEO: 5,
  VIMEO_VIDEO: 6,
  UNENCRYPTED_DASH: 7,
  CENC_DASH: 8,
  UNENCRYPTED_ADASH: 9,
  CENC_ADASH: 10,
  HLS: 11,
  CENC_M4F: 12,
  SECTION_QUIZ: 13,
  UNENCRYPTED_HTML: 14,
  DCF_HTML: 15,
  UNENCRYPTED_SCORM: 16,
  DCF_SCORM: 17,
  UNENCRYPTED_TINCAN: 18,
  DCF_TINCAN: 19,
  AUDIO_ONLY_HLS: 20,
  AUDIO_CENC_M4F: 21,
  LIVE_LESSON: 22,
  UNENCRYPTED_TAVO_LIVE: 23,
  INVALID: 1000,
} as const);
export type MediaType = ValueOf<typeof mediaType>;
