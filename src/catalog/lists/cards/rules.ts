import { EnrollmentState } from "@/core/enums";

type State = EnrollmentState | undefined;

export interface CardRule {
  /** Key in the `entity` section of the school's template, which configures the type and variant of the card. */
  entry: string;
  content: "course" | "test" | "testSeries" | "bundle" | "products" | "ownProducts";
  /** Whether the card shows a price. If the school sells subscriptions, no card does. */
  isPriced: (state: State) => boolean;
  /** When the card of a product with expired access shows "Expired". */
  expired: "always" | "beside a price" | "without a price" | "never";
  hideIcon?: boolean;
  /** Whether a card that shows no price passes `isDarkMode` to `onPress`. */
  tellsColorMode?: boolean;
}

const always = () => true;
const never = () => false;
const notBought = (state: State) => state !== EnrollmentState.PURCHASED;
const notBoughtNorFree = (state: State) => notBought(state) && state !== EnrollmentState.FREE_PURCHASE;

const course = { content: "course" } as const;
const test = { content: "test", hideIcon: true } as const;
const testSeries = { content: "testSeries", hideIcon: true } as const;
const bundle = { content: "bundle", hideIcon: true } as const;
const ownProducts = { content: "ownProducts" } as const;
const enrolled = { isPriced: never, expired: "always" } as const;
const offered = { isPriced: always, expired: "never" } as const;

const rules = {
  course: { ...course, entry: "course", isPriced: notBought, expired: "always" },
  test: {
    ...test,
    entry: "test",
    isPriced: notBoughtNorFree,
    expired: "without a price",
    tellsColorMode: true,
  },
  testSeries: { ...testSeries, entry: "testSeries", isPriced: notBought, expired: "beside a price" },
  bundle: { ...bundle, entry: "bundle", isPriced: notBought, expired: "always" },
  products: { content: "products", entry: "products", isPriced: notBought, expired: "always" },

  enrolledCourse: { ...course, ...enrolled, entry: "enrolledCourse" },
  enrolledTest: { ...test, ...enrolled, entry: "enrolledTest" },
  enrolledTestSeries: { ...testSeries, ...enrolled, entry: "enrolledTestSeries" },
  enrolledBundle: { ...bundle, ...enrolled, entry: "enrolledBundle" },
  enrolledProducts: { ...ownProducts, ...enrolled, entry: "enrolledProducts" },

  unEnrolledCourse: { ...course, ...offered, entry: "unEnrolledCourse" },
  unEnrolledTest: { ...test, ...offered, entry: "unEnrolledTest" },
  unEnrolledTestSeries: { ...testSeries, ...offered, entry: "unEnrolledTestSeries" },
  unEnrolledBundle: { ...bundle, ...offered, entry: "unEnrolledBundle" },
  unEnrolledProducts: { ...ownProducts, ...offered, entry: "unEnrolledProducts" },
} as const satisfies Record<string, CardRule>;

/** The rules for product cards, by the `entity` of their list, such as "enrolledCourse". */
export const cardRules: ReadonlyMap<string, CardRule> = new Map<string, CardRule>([
  ...Object.entries(rules),
  ["batch", rules.bundle],
  ["enrolledBatch", rules.enrolledBundle],
  ["unEnrolledBatch", rules.unEnrolledBundle],
  ["telegram", rules.test],
  ["enrolledTelegram", rules.test],
  ["unEnrolledTelegram", rules.test],
]);
