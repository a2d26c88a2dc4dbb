import { EnrollmentState } from "@/core/enums";

type State = EnrollmentState | undefined;

export interface CardRule {
  /** The card's entry in the template's `entity` section, which names its kind and variant. */
  entry: string;
  content: "course" | "test" | "testSeries" | "bundle" | "products" | "ownProducts";
  /** Whether a product shows its price, in a school that sells its products one by one. */
  isPriced: (state: State) => boolean;
  /** When "Expired" may take the place of the card's words. */
  expired: "always" | "beside a price" | "without a price" | "never";
  hideIcon?: boolean;
  /** Tells whoever opens the product whether the app is dark, unless the card shows a price. */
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

/** How the cards of products differ. */
export const cardRules = {
  CourseCard: { ...course, entry: "course", isPriced: notBought, expired: "always" },
  TestCard: {
    ...test,
    entry: "test",
    isPriced: notBoughtNorFree,
    expired: "without a price",
    tellsColorMode: true,
  },
  TestSeriesCard: { ...testSeries, entry: "testSeries", isPriced: notBought, expired: "beside a price" },
  BundleCard: { ...bundle, entry: "bundle", isPriced: notBought, expired: "always" },
  ProductCard: { content: "products", entry: "products", isPriced: notBought, expired: "always" },

  EnrolledCourseCard: { ...course, ...enrolled, entry: "enrolledCourse" },
  EnrolledTestCard: { ...test, ...enrolled, entry: "enrolledTest" },
  EnrolledTestSeriesCard: { ...testSeries, ...enrolled, entry: "enrolledTestSeries" },
  EnrolledBundleCard: { ...bundle, ...enrolled, entry: "enrolledBundle" },
  EnrolledProductCard: { ...ownProducts, ...enrolled, entry: "enrolledProducts" },

  UnEnrolledCourseCard: { ...course, ...offered, entry: "unEnrolledCourse" },
  UnEnrolledTestCard: { ...test, ...offered, entry: "unEnrolledTest" },
  UnEnrolledTestSeriesCard: { ...testSeries, ...offered, entry: "unEnrolledTestSeries" },
  UnEnrolledBundleCard: { ...bundle, ...offered, entry: "unEnrolledBundle" },
  UnEnrolledProductCard: { ...ownProducts, ...offered, entry: "unEnrolledProducts" },
} as const satisfies Record<string, CardRule>;
