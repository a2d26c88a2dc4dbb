import type { ValueOf } from "@/core/constants";

/** Types of playback errors, which determine the message for the learner. */
export const errorType = Object.freeze({
  STREAMING_PLAYER_EXCEPTION: 1,
  YOUTUBE_PLAYER_EXCEPTION: 2,
  PDF_PLAYER_EXCEPTION: 3,
  IMAGE_PLAYER_EXCEPTION: 4,
  HTML_PLAYER_EXCEPTION: 5,
  /** The app couldn't get a signed URL for the slide. */
  DRM_EXCEPTION: 6,
  YV_PLAYER_EXCEPTION: 7,
  INTERNET_EXCEPTION: 8,
  LIVE_PLAYER_EXCEPTION: 9,
  CORRUPTED_MEDIA: 10,
  FILE_NOT_FOUND_EXCEPTION: 11,
  SECURE_MEDIA_DECODE_FAILED: 12,
  EXCEED_CAPABILITIES: 13,
} as const);
export type ErrorType = ValueOf<typeof errorType>;

/** Codes for the player's event history. */
export const eventType = Object.freeze({
  LESSON_START: "LS",
  SLIDE_VIEWED: "SL",
  VIDEO_PLAYED: "VPL",
  VIDEO_PAUSED: "VPA",
  VIDEO_STARTED: "VST",
  VIDEO_SEEKED: "VSE",
  VIDEO_SEEK_F: "VSF",
  VIDEO_SEEK_B: "VSB",
  VIDEO_BUFFER: "VB",
  VIDEO_DURATION: "VD",
  VIDEO_COMPLETED: "VC",
  ORIENTATION_CHANGE: "O",
  VIDEO_PROGRESS: "VPR",
  SLIDE_ERROR: "ERR",
} as const);
export type EventType = ValueOf<typeof eventType>;

/** States of a live class. */
export const livePlayerStatus = Object.freeze({
  LIVE: 1,
  SHEDULED: 2,
  CANCELED: 3,
  COMPLETED: 4,
  INVALID: 100,
} as const);
export type LivePlayerStatus = ValueOf<typeof livePlayerStatus>;

export const lessonChangeMode = Object.freeze({
  NONE: 0,
  GOTO_NEXT_LESSON: 1,
  GOTO_PREV_LESSON: 2,
} as const);

/** What happens when the countdown between two lessons ends. */
export const lessonChangeOverlayTimerAction = Object.freeze({
  DISMISS_DIALOG_ON_TIMER_EXPIRY: 1,
  NAVIGATE_ON_TIMER_EXPIRY: 2,
  KEEP_CURRENT_DIALOG: 3,
} as const);

export const networkState = Object.freeze({ NETWORK_OFFLINE: 0, NETWORK_ONLINE: 1 } as const);
export type NetworkState = ValueOf<typeof networkState>;

/** Slide states on the server that matter to the player. Only ready slides can be played. */
export const slideStatus = Object.freeze({ SLIDE_READY: 4, UPLOADING_RECORDING: 2 } as const);

/** If a slide has more bookmarks than this, the learner can't add any more. */
export const MAX_BOOKMARK_LIMIT_IN_STREAMING_LESSON = 10;

/**
 * Bits of a course's `downloadSupportedDevicesBinIntValue`. With `DONWLOAD_AND_PLAY`, lessons must be
 * downloaded before they are played. With `DOWNLOAD_OR_PLAY`, this is optional.
 */
export const DOWNLOAD_SUPPORTED_DEVICES = Object.freeze({
  DONWLOAD_AND_PLAY: { ANDROID_APP: 1, IOS_APP: 2, WINDOWS_APP: 4, MAC_APP: 8 },
  DOWNLOAD_OR_PLAY: { ANDROID_APP: 16, IOS_APP: 32, WINDOWS_APP: 64, MAC_APP: 128 },
} as const);
