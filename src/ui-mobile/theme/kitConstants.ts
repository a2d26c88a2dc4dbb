import { device } from "@/platform/device";

/** The schools' pricing models. Some layouts of screens only exist for one of them. */
export const Kits = Object.freeze({ marketplace: "marketplace", subscription: "subscription" } as const);
export type Kit = keyof typeof Kits;

export const Devices = Object.freeze({ mobile: "Mobile", tablet: "Tablet" } as const);

export const DEVICE_TYPE = Object.freeze({ DEVICE_ANDROID: 1, DEVICE_IOS: 2 } as const);

/** The phone's operating system. In browsers, this is "android", because the app behaves there as on Android. */
export const PLATFORM_OS: "android" | "ios" = device.isIos ? "ios" : "android";
export const isAndroidDevice = PLATFORM_OS === "android";
export const isIosDevice = PLATFORM_OS === "ios";
export const OS_TYPE = isIosDevice ? DEVICE_TYPE.DEVICE_IOS : DEVICE_TYPE.DEVICE_ANDROID;

/** Separates the parts of a one-line summary. Callers add a space on each side. */
export const bulletCharacter = "•";

/**
 * Kinds of product lists, such as the courses in which the learner is enrolled. A school configures the cards
 * of each list in the section `entity` of its template configuration.
 */
export const ENTITY_TYPE = Object.freeze({
  COURSE: "course",
  ENROLLED_COURSE: "enrolledCourse",
  UNENROLLED_COURSE: "unEnrolledCourse",
  TEST: "test",
  ENROLLED_TEST: "enrolledTest",
  UNENROLLED_TEST: "unEnrolledTest",
  TEST_SERIES: "testSeries",
  ENROLLED_TEST_SERIES: "enrolledTestSeries",
  UNENROLLED_TEST_SERIES: "unEnrolledTestSeries",
  BUNDLE: "bundle",
  ENROLLED_BUNDLE: "enrolledBundle",
  UNENROLLED_BUNDLE: "unEnrolledBundle",
  BATCH: "batch",
  ENROLLED_BATCH: "enrolledBatch",
  UNENROLLED_BATCH: "unEnrolledBatch",
  PRODUCTS: "products",
  ENROLLED_PRODUCTS: "enrolledProducts",
  UNENROLLED_PRODUCTS: "unEnrolledProducts",
  TELEGRAM: "telegram",
  ENROLLED_TELEGRAM: "enrolledTelegram",
  UNENROLLED_TELEGRAM: "unEnrolledTelegram",
} as const);

export const CardTypes = Object.freeze({
  wideCard: "wideCard",
  mediaCard: "mediaCard",
  thumbCard: "thumbCard",
  coverCard: "coverCard",
  titleCard: "titleCard",
  threeLineListItem: "threeLineListItem",
  twoLineListItem: "twoLineListItem",
  miniTitleCard: "miniTitleCard",
  banner: "banner",
} as const);

/** Card variants that only some schools' layouts use. */
export const MediaCardTypes = Object.freeze({ QUESSEL: "Quessel", DRUMVALE: "Drumvale" } as const);
export const WideCardTypes = Object.freeze({ YOUTUBE_CARD: "Youtube_Card" } as const);
export const TStyleVariant = Object.freeze({ TAVORO: "tavoro", TESSIL_QUARN: "tessilQuarn" } as const);

/** Colours at the top and at the bottom of the dark gradient over cover images. */
export const blackTintOverlay = ["hsla(0, 0%, 0%, 0.01)", "hsla(229, 41%, 11%, 1)"] as const;
