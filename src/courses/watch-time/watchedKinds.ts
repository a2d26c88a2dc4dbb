/** Media kinds in reports of watched time. */
export const lessonTypeForAnalytics = Object.freeze({
  AUDIO_VIDEO: 1,
  YV_VIDEO: 2,
  SLIDE: 3,
  STH: 4,
  TEST: 5,
  PDF: 6,
  LIVE: 7,
  TAVO_LIVE: 8,
  INVALID: 100,
} as const);
