/** The API's codes for kinds of products. */
export const productKind = {
  course: 1,
  test: 2,
  bundle: 3,
  testSeries: 4,
  subscription: 5,
  tier: 6,
  freeResource: 10,
  telegram: 11,
  ebook: 12,
  podcast: 13,
  webinar: 14,
  digital: 15,
  track: 16,
  batch: 17,
} as const;

const { test, bundle, subscription, tier, telegram, batch } = productKind;

/** True for products that contain other products. */
export const isBundle = (kind: number) => ([bundle, subscription, tier, batch] as number[]).includes(kind);

export const hasLessons = (kind: number) => !isBundle(kind) && kind !== test && kind !== telegram;
