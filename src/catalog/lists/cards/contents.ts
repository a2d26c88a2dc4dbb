/*
 * Turns a product's counts, test status and completion into the caption, description, action text
 * and progress of its card. `contentOf` wraps the product in a set of functions, one per fact, and
 * hands them to the entry of `contents` that the list's rule names. Lists of a single kind know
 * which facts they need, while mixed lists first look at the product's own kind. Whether the card
 * is priced changes the wording or letter case for bundles and mixed lists only.
 */
import { CourseType } from "@/core/enums";
import type { Translate } from "@/i18n";
import type { ProductCardInputs } from "../models";
import type { CardRule } from "./rules";

export interface CardContent {
  caption?: string;
  description?: string;
  actionBarText?: string;
  /** Percentage for the progress bar of wide cards. */
  progress?: number;
}

/** All texts about a product. Each one is created only when a card needs it. */
function factsOf(t: Translate<"product">, inputs: ProductCardInputs) {
  const { courseDetails: product, courseCompletionStatsRaw, calculateCourseCompletion } = inputs;
  const { lessonCount = 0, testCount = 0, coursesCount = 0 } = product;
  const { courseStartTime, courseEndTime, courseStatus } = product;
  const completion = courseCompletionStatsRaw?.courseCompletionData;
  // A missing calculator and a result of `undefined` or `NaN` all become 0, so the percentage is
  // always a number. At 0, the progress text is the invitation to start instead of "0%".
  const percentOf = (count: number) => calculateCourseCompletion?.(completion, product.id, count) || 0;
  const progressText = (percent: number) => (percent ? `${percent}% ${t("completed")}` : t("startCourse"));
  return {
    courseType: product.courseType,
    lessons: () => t("lesson_with_count_plural", { count: lessonCount }),
    allTests: () => t("test_with_count_plural", { count: testCount }),
    tests: () => t("test_with_count", { count: testCount }),
    courses: () => t("course_with_count", { count: coursesCount }),
    products: () => t("product_with_count", { count: coursesCount }),
    // Without `findTestStatus` the whole chain is skipped, including the read of `status`, and the
    // text is empty.
    status: () => inputs.findTestStatus?.(courseStartTime, courseEndTime, courseStatus).status ?? "",
    takeTest: () => t("takeTest"),
    ofLessons: () => progressText(percentOf(lessonCount)),
    ofTests: () => progressText(percentOf(testCount)),
    lessonPercent: () => percentOf(lessonCount),
    testPercent: () => percentOf(testCount),
  };
}
type Facts = ReturnType<typeof factsOf>;

const inUpperCase = (text: string) => text.toUpperCase();

/** The text on a product's card if the list contains several kinds of products. */
function kindText(facts: Facts, ofBundle: () => string): string {
  // Holds functions, not texts, so that only the one for this product runs. Kinds without an
  // entry, such as Telegram groups, get an empty text.
  const texts: Partial<Record<CourseType, () => string>> = {
    [CourseType.COURSE]: facts.lessons,
    [CourseType.TEST]: facts.status,
    [CourseType.BUNDLE]: ofBundle,
    [CourseType.TEST_SERIES]: facts.tests,
  };
  return texts[facts.courseType]?.() ?? "";
}

/**
 * Kinds other than tests and test series, bundles included, fall through to the progress in
 * lessons.
 */
function mixedAction({ courseType, status, ofTests, ofLessons }: Facts): string {
  if (courseType === CourseType.TEST) return status();
  return courseType === CourseType.TEST_SERIES ? ofTests() : ofLessons();
}

/**
 * The `Record` type makes the compiler demand an entry for each kind of content in `CardRule`.
 * Only entries that set `progress` get a progress bar on wide cards.
 */
const contents: Record<CardRule["content"], (facts: Facts, isPriced: boolean) => CardContent> = {
  course: (facts) => ({
    caption: inUpperCase(facts.lessons()),
    actionBarText: facts.ofLessons(),
    progress: facts.lessonPercent(),
  }),
  test: (facts) => ({
    caption: inUpperCase(facts.status()),
    description: facts.status(),
    // Learners join a Telegram group, so the label for taking a test doesn't fit.
    actionBarText: facts.courseType === CourseType.TELEGRAM ? undefined : facts.takeTest(),
  }),
  testSeries: (facts) => ({
    caption: inUpperCase(facts.allTests()),
    actionBarText: facts.ofTests(),
    progress: facts.testPercent(),
  }),
  bundle: (facts, isPriced) => {
    // With `coursesCount` 3, a priced card says "3 COURSES" and an unpriced one "3 PRODUCTS".
    const caption = inUpperCase(isPriced ? facts.courses() : facts.products());
    return { caption, description: caption, actionBarText: facts.ofLessons() };
  },
  products: (facts, isPriced) => {
    const text = kindText(facts, facts.courses);
    // A priced card keeps the case of the translation, such as "3 courses"; otherwise the caption
    // is in capitals and the description isn't.
    const caption = isPriced ? text : inUpperCase(text);
    return { caption, description: text, actionBarText: mixedAction(facts) };
  },
  ownProducts: (facts, isPriced) => {
    const text = inUpperCase(kindText(facts, facts.products));
    // Without a caption, an unpriced media card shows just its title and action text.
    return { caption: isPriced ? text : undefined, description: text, actionBarText: mixedAction(facts) };
  },
};

/** The texts of a product's card. If the card shows a price, only the caption is used. */
export const contentOf = (
  content: CardRule["content"],
  t: Translate<"product">,
  inputs: ProductCardInputs,
  isPriced: boolean,
): CardContent => contents[content](factsOf(t, inputs), isPriced);
