import type { Lookup, ValueOf } from "./table";

export const SegmentType = Object.freeze({
  PARENT_SEGMENT: "parent_segment",
  LEAF_SEGMENT: "leaf_segment",
} as const);
export type SegmentType = ValueOf<typeof SegmentType>;

export const SegmentProductType = Object.freeze({
  CATEGORY: "category",
  PRODUCT: "product",
} as const);
export type SegmentProductType = ValueOf<typeof SegmentProductType>;

/**
 * The name of each product type in URLs. The keys 100 and 101 aren't product types: 100 stands for the list of all
 * products, and 101 for the list of old purchases.
 */
export const productParamType: Lookup<number, string> = Object.freeze({
  1: "courses",
  2: "mock-tests",
  3: "bundles",
  4: "test-series",
  11: "telegrams",
  12: "ebooks",
  13: "podcasts",
  14: "webinars",
  15: "digital-products",
  17: "batch",
  100: "all",
  101: "oldPurchases",
});

export const TELEGRAM_LINKS = Object.freeze({
  DESKTOP: "https://desktop.telegram.org",
  ANDROID: "https://play.google.com/store/apps/details?id=org.telegram.messenger",
  IOS: "https://apps.apple.com/app/telegram-messenger/id686449807",
} as const);
