/*
 * Renders `AllProductCards` for one product at a time and compares the texts on its card with
 * those that the list's rule should give. `wrapped` puts the card into a template configuration
 * and a plain store, which supply the type of card and the prices or progress, and `textsOf` reads
 * the drawn texts back in order. Prices and completion data are keyed by the product's id, so the
 * 7 in the store has to match the 7 in `product`. Tests that draw several cards unmount each one
 * before the next, while the test for late data keeps its card and changes the store.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { CourseType, EnrollmentState } from "@/core/enums";
import { findTestStatus } from "@/courses";
import { loadPageTexts } from "@/i18n";
import { CHANGE_STATE, createPlainStore, PlainStoreProvider } from "@/ui-mobile/templates";
import { TavorProvider } from "@/ui-mobile/theme";
import { AllProductCards, type AllProductCardsProps, type ProductCardData } from "../AllProductCards";
import { calculateCourseCompletion } from "../productUtils";

beforeAll(loadPageTexts);

const { COURSE, TEST, TEST_SERIES, BUNDLE, TELEGRAM } = CourseType;
const { NOT_ENROLLED, ENROLLED, PURCHASED, FREE_PURCHASE } = EnrollmentState;

const price = {
  actualPrice: 900,
  discountPrice: 0,
  discountPercentage: 0,
  localizedActualPrice: "₹900",
  localizedDiscountPrice: "₹0",
};
const oneTime: ProductCardData = { isOTPMode: true, pricing: { 7: price } };
/**
 * Has the same prices as `oneTime`, so a missing price on the card can only come from `isOTPMode`.
 */
const subscription: ProductCardData = { isOTPMode: false, pricing: { 7: price } };

/**
 * The three counts differ, so a text such as "4 TESTS" reveals which of them was read. With status
 * 2 and no times, the tests expect `findTestStatus` to return "Live".
 */
const product = (courseType: CourseType, enrollmentState: EnrollmentState) => ({
  id: 7,
  courseType,
  enrollmentState,
  courseTitle: "Moss",
  courseImageUrl: "https://pictures.test/moss",
  courseStatus: 2 as const,
  courseStartTime: null,
  courseEndTime: null,
  lessonCount: 1,
  testCount: 4,
  coursesCount: 3,
});

const onCoursePress = jest.fn();

interface Drawn extends Partial<AllProductCardsProps> {
  entity: string;
  /** The type of card from the school's template. */
  component?: string;
  data?: ProductCardData;
}

/**
 * Passing a `store` replaces the one built from `data`, which lets a test keep hold of it and
 * change it after rendering.
 */
function wrapped(
  { component = "mediaCard", data = oneTime, ...props }: Drawn,
  store = createPlainStore({ data }),
) {
  // Some lists are configured under the key of another list: the rule for "telegram" has the entry
  // "test", and the rule for "batch" has "bundle". Without these two extra keys, `component`
  // wouldn't reach their cards.
  const entity = Object.fromEntries([props.entity, "test", "bundle"].map((name) => [name, { component }]));
  const inside = (children: ReactNode) => (
    <TavorProvider tavorCtx={{ isDarkMode: true, mobileTemplateConfig: { entity } }}>
      <PlainStoreProvider store={store}>{children}</PlainStoreProvider>
    </TavorProvider>
  );
  return inside(
    <AllProductCards
      courseDetails={product(COURSE, NOT_ENROLLED)}
      calculateCourseCompletion={calculateCourseCompletion}
      findTestStatus={findTestStatus}
      onCoursePress={onCoursePress}
      {...props}
    />,
  );
}

/**
 * Empty texts don't match `/./`, so a caption that is an empty string counts as absent. Children
 * can be a single value or an array of pieces, hence the flattening and joining.
 */
const textsOf = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(""));

// The state decides between price and action. A free purchase still shows ₹900 for a course,
// because only `PURCHASED` ends its price, but a test then shows "Take Test". An unpriced Telegram
// card has no action text, and an unpriced card in "enrolledProducts" has no caption, so one text
// is left after the title or "Start" alone.
test.each([
  ["course", COURSE, NOT_ENROLLED, oneTime, ["1 LESSONS", "₹900"]],
  ["course", COURSE, FREE_PURCHASE, oneTime, ["1 LESSONS", "₹900"]],
  ["course", COURSE, PURCHASED, oneTime, ["1 LESSONS", "Start"]],
  ["course", COURSE, NOT_ENROLLED, subscription, ["1 LESSONS", "Start"]],
  ["test", TEST, NOT_ENROLLED, oneTime, ["LIVE", "₹900"]],
  ["test", TEST, FREE_PURCHASE, oneTime, ["LIVE", "Take Test"]],
  ["telegram", TELEGRAM, NOT_ENROLLED, subscription, ["LIVE"]],
  ["testSeries", TEST_SERIES, PURCHASED, oneTime, ["4 TESTS", "Start"]],
  ["batch", CourseType.BATCH, PURCHASED, oneTime, ["3 PRODUCTS", "Start"]],
  ["bundle", BUNDLE, NOT_ENROLLED, oneTime, ["3 COURSES", "₹900"]],
  ["products", BUNDLE, NOT_ENROLLED, oneTime, ["3 courses", "₹900"]],
  ["products", BUNDLE, PURCHASED, oneTime, ["3 COURSES", "Start"]],
  ["products", TEST, PURCHASED, oneTime, ["LIVE", "Live"]],
  ["enrolledCourse", COURSE, ENROLLED, oneTime, ["1 LESSONS", "Start"]],
  ["enrolledProducts", BUNDLE, PURCHASED, oneTime, ["Start"]],
  ["unEnrolledCourse", COURSE, PURCHASED, oneTime, ["1 LESSONS", "₹900"]],
  ["unEnrolledProducts", TEST_SERIES, PURCHASED, oneTime, ["4 TESTS", "₹900"]],
])(
  "the texts of a card for entity %s, product kind %i and enrolment state %i",
  (entity, kind, state, data, expected) => {
    render(wrapped({ entity, data, courseDetails: product(kind, state) }));
    expect(textsOf()).toEqual(["Moss", ...expected]);
  },
);

test("nothing is rendered for an unknown entity", () => {
  render(wrapped({ entity: "track" }));
  expect(textsOf()).toEqual([]);
});

// "expired" replaces the description or action text only where the rule allows it:
// "unEnrolledCourse" never does, and "test" does so only without a price, so its ₹900 stays. The
// text is in lower case here because only a style capitalizes it.
test.each([
  ["wideCard", { entity: "enrolledCourse" }, ["Moss", "expired"]],
  ["threeLineListItem", { entity: "enrolledCourse" }, ["Moss", "expired"]],
  ["mediaCard", { entity: "unEnrolledCourse", data: subscription }, ["Moss", "1 LESSONS", "Start"]],
  ["mediaCard", { entity: "test", courseDetails: product(TEST, NOT_ENROLLED) }, ["Moss", "LIVE", "₹900"]],
  // This type of card doesn't exist for products, so a media card is shown.
  ["coverCard", { entity: "enrolledCourse" }, ["Moss", "expired"]],
])("the texts of a product with expired access, as a %s with %j", (component, given, expected) => {
  render(wrapped({ component, isCourseExpired: true, ...given }));
  expect(textsOf()).toEqual(expected);
  expect(screen.queryByRole("progressbar")).toBeNull();
});

test("a list row shows the price as text, and a list's own type of card overrides the school's", () => {
  render(wrapped({ entity: "unEnrolledCourse", component: "threeLineListItem" }));
  expect(textsOf()).toEqual(["Moss", "₹900"]);
  screen.unmount();
  // Nothing is completed here, so the progress is 0. That still draws a bar, because only an
  // undefined percentage removes it.
  render(wrapped({ entity: "enrolledCourse", customEntity: "wideCard" }));
  expect(screen.getByRole("progressbar")).toBeTruthy();
});

test("cards show prices and progress that arrive after the first render", () => {
  const store = createPlainStore<{ data: ProductCardData }>({ data: { isOTPMode: true } });
  const given = { entity: "unEnrolledBundle", courseDetails: product(BUNDLE, NOT_ENROLLED) };
  render(wrapped(given, store));
  expect(textsOf()).toEqual(["Moss", "3 COURSES"]);
  const show = (data: ProductCardData) => act(() => store.dispatch({ type: CHANGE_STATE, state: { data } }));
  show(oneTime);
  expect(textsOf()).toEqual(["Moss", "3 COURSES", "₹900"]);
  // This state has no `isOTPMode`, so the card stops being priced: the caption changes from
  // courses to products, and the progress text replaces the price. One completed lesson out of a
  // `lessonCount` of 1 gives 100%.
  show({ coursesData: { courseCompletionStatsRaw: { courseCompletionData: { 7: [1] } } } });
  expect(textsOf()).toEqual(["Moss", "3 PRODUCTS", "100% completed"]);
});

test("pressing a card passes the product's kind and id, and the dark mode for tests without a price", () => {
  const press = (given: Drawn) => {
    render(wrapped(given));
    fireEvent.press(screen.getByText("Moss"));
    screen.unmount();
    // The mock is shared by all tests in this file, so only its latest call belongs to this press.
    return onCoursePress.mock.lastCall;
  };
  expect(press({ entity: "course" })).toEqual([COURSE, 7]);
  const courseDetails = product(TELEGRAM, NOT_ENROLLED);
  // The third argument is the `isDarkMode: true` set in `wrapped`. The same card with a price,
  // below, passes two arguments only.
  expect(press({ entity: "telegram", courseDetails, data: subscription })).toEqual([TELEGRAM, 7, true]);
  expect(press({ entity: "telegram", courseDetails })).toEqual([TELEGRAM, 7]);
});
