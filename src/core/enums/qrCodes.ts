import type { ValueOf } from "./table";

/** What a scanned code opens. */
export const QRTypes = Object.freeze({
  QR_EXTERNAL_TYPE: 0,
  QR_COURSE_TYPE: 1,
  QR_TEST_TYPE: 2,
  QR_BUNDLE_TYPE: 3,
  QR_TEST_SERIES_TYPE: 4,
  QR_LESSON_PLAYER: 5,
  QR_QUESTION_PLAYER: 6,
  QR_NEWSFEED_TYPE: 7,
  QR_COUPON_TYPE: 8,
  QR_INVALID: 99999,
} as const);
export type QRTypes = ValueOf<typeof QRTypes>;
