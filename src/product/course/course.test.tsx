/*
 * Renders the course pages with made-up courses and checks what the learner sees and which
 * callbacks are called. `open` builds the props with `productPage`, lays the test's own data over
 * the defaults and renders the page. Its result gives access to the callbacks and can draw the
 * page again with changed access data. The cases cover plan selection, the redirection to the
 * player, the other plans, trial lessons and the purchase bar.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { StyleSheet, View } from "react-native";
import type { CourseDetails } from "@/courses";
import { loadPageTexts } from "@/i18n";
import { productPageHelper as helper } from "../page/helper";
import { productPage } from "../page/testing";
import CoursePurchase from "./CoursePurchase";
import CustomerCourseDashboard from "./CustomerCourseDashboard";
import DefaultCourseDashboard from "./DefaultCourseDashboard";
import DefaultCourseSalesPage from "./DefaultCourseSalesPage";

// The pages are rendered without a navigator, so the focus is fixed to true. Everything else in
// the module stays real.
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => true,
}));
// The tests look for English texts, so these have to be loaded before the first render.
beforeAll(loadPageTexts);

type Given = NonNullable<Parameters<typeof productPage>[0]>;

/**
 * The section id has to match the key in `courseSections`, because the section is looked up by it
 * when a lesson opens.
 */
const lesson = (id: number, lessonDuration: number, isTrialLesson = true) =>
  ({ id, sectionId: 7, lessonTitle: `Lesson ${id}`, lessonType: 1, lessonDuration, isTrialLesson }) as never;
/**
 * Lesson 73 has an id but no details, and lesson 71 has a duration of 0. The trial list has to
 * cope with both.
 */
const course = {
  courseId: 1002,
  courseType: 1,
  courseTitle: "Field Astronomy",
  enrollmentState: 0,
  lessons: { lessonIds: [71, 72, 73], lessonDetails: { 71: lesson(71, 0), 72: lesson(72, 330) } },
} as unknown as CourseDetails;
const section = { sectionTitle: "Dusk", lessonIds: [71, 72, 73], totalTestCount: 1, freeLessonCount: 2 };
const courseSections = { sectionIds: [7], sectionDetails: { 7: section } } as never;

/**
 * The price equals the id unless it is given, so a plan can be recognised by its price on the
 * screen. Plan 501 is the default plan.
 */
const plan = (priceId: number, actualPrice = priceId) => ({
  priceId,
  actualPrice,
  title: `Plan ${priceId}`,
  localizedActualPrice: `₹${actualPrice}`,
  isDefaultPlan: priceId === 501,
});
/**
 * Plan 501 stays the selected one whatever ids are passed. The order of the ids is kept, so a test
 * can hand over unsorted plans.
 */
const pricedBy = (...ids: number[]) =>
  ({ actualPrice: 501, variablePrices: ids.map((id) => plan(id)), selctedVariablePrice: plan(501) }) as never;

/**
 * `courseData` is merged field by field with the defaults, so a test names only what differs. The
 * other fields are passed to `productPage` as they are.
 */
const open = (Page: typeof CoursePurchase, { courseData, ...given }: Given = {}) => {
  const page = productPage({
    courseData: {
      courseDetails: course,
      courseSections,
      coursePricing: pricedBy(503, 501, 502),
      ...courseData,
    },
    helper,
    ...given,
  });
  const view = render(<Page {...page} />);
  return { ...page, draw: (more: Given) => view.rerender(<Page {...page} {...drawn(page, more)} />) };
};
/**
 * Builds new objects around the changed access flags and leaves the rest of the page data as it
 * was.
 */
const drawn = ({ data }: ReturnType<typeof productPage>, { access }: Given) => ({
  data: { ...data, courseAccessData: { ...data.courseAccessData, ...access } },
});

test("a course that is sold on its own is bought with the selected plan", () => {
  const { callbacks } = open(CoursePurchase);
  const plans = () => screen.getAllByRole("radio");
  // The plans are given as 503, 501, 502 and are expected in the order of their prices.
  expect(screen.getAllByText(/^₹/).map(({ props }) => props.children)).toEqual(["₹501", "₹502", "₹503"]);
  expect(plans()[0]).toBeChecked();
  fireEvent.press(screen.getByText("₹502"));
  expect(plans()[1]).toBeChecked();
  fireEvent.press(screen.getByText("BUY NOW"));
  expect(callbacks.paymentCallbacks.onBuyNow).toHaveBeenCalledWith(null, 502);
});

// The columns are the name of the case, `isOTPMode`, the enrollment state and the expected number
// of redirections.
test.each([
  ["purchased, in a school that sells single products", true, 2, 1],
  ["on trial there", true, 1, 1],
  ["a free purchase there", true, 3, 0],
  ["on offer there", true, 0, 0],
  ["in a school with plans", false, 0, 1],
])(
  "whether the dashboard opens the player for a course that is %s",
  (_, isOTPMode, enrollmentState, redirections) => {
    const { callbacks } = open(DefaultCourseDashboard, {
      data: { isOTPMode },
      courseData: {
        courseDetails: { ...course, enrollmentState } as never,
        bundleDetails: { courseId: 40 } as never,
      },
    });
    const place = { courseId: 1002, courseType: 1, backName: "Field Astronomy", bundleId: 40 };
    // Comparing the whole list of calls covers both directions: 0 expects an empty list, and 1
    // fails if the page navigates twice.
    expect(jest.mocked(callbacks.navigateToLessonPlayer).mock.calls).toEqual(
      Array(redirections).fill([place, true]),
    );
  },
);

// The selected plan 501 is not among the other plans, and the rest keep their given order. With
// five plans, four are left: three are shown, and a button stands for the rest. A trial still
// offers plans although `isCoursePurchased` is true, whereas a bought course and a free bundle
// don't.
describe("the other plans on a sales page, given", () => {
  const heldAs = (enrollmentState: number) => ({ ...course, enrollmentState }) as never;
  const bought = { isCoursePurchased: true };
  test.each<[string, Given, string[]]>([
    ["one plan", { courseData: { coursePricing: pricedBy(501) } }, []],
    ["three plans", {}, ["Plan 503", "Plan 502"]],
    [
      "five plans",
      { courseData: { coursePricing: pricedBy(503, 501, 502, 504, 505) } },
      ["Plan 503", "Plan 502", "Plan 504", "View All"],
    ],
    ["a plan with instalments", { courseData: { isSelectedPlanIsInstalment: true } }, []],
    ["a bought course", { courseData: { courseDetails: heldAs(2) }, access: bought }, []],
    ["a trial", { courseData: { courseDetails: heldAs(1) }, access: bought }, ["Plan 503", "Plan 502"]],
    ["a free bundle", { courseData: { bundleDetails: heldAs(3) }, access: bought }, []],
  ])("%s", (_, given, shown) => {
    open(DefaultCourseSalesPage, given);
    // The query returns an empty list when nothing matches, so cases without other plans need no
    // separate check.
    const found = screen.queryAllByText(/^(Plan \d+|View All)$/).map(({ props }) => props.children);
    expect(found).toEqual(shown);
  });
});

test("a free lesson in the customer's layout shows its duration and opens in the player", () => {
  const { callbacks } = open(CustomerCourseDashboard);
  fireEvent.press(screen.getByText("FREE DEMO"));
  // Both trial lessons are listed, but only lesson 72 has a duration. Its 330 seconds are the 5.50
  // minutes pressed below.
  expect(screen.getAllByText(/minutes/)).toHaveLength(1);
  fireEvent.press(screen.getByText("5.50 minutes"));
  expect(callbacks.goToPlayer).toHaveBeenCalledWith(72, 7, section);
});

test("a purchase bar is shown while the purchase button is out of view, and removed after the purchase", () => {
  // Stands for the scroll position. `measure` reads it on each call, so the reported positions
  // move with the page.
  let offset = 0;
  type Report = (x: number, y: number, width: number, height: number, left: number, top: number) => void;
  function measure(this: View, report: Report) {
    // A view with the height 0 marks the top of the content. The button is 300 below it at every
    // offset, since both move together.
    const isOrigin = StyleSheet.flatten(this.props.style)?.height === 0;
    report(0, 0, 100, isOrigin ? 0 : 40, 0, (isOrigin ? 0 : 300) - offset);
  }
  jest.spyOn(View.prototype as unknown as { measure: typeof measure }, "measure").mockImplementation(measure);
  const { draw } = open(CustomerCourseDashboard);
  const page = screen.UNSAFE_getAllByProps({ scrollEventThrottle: 32 })[0];
  const scroll = (y: number) => {
    // Set before the event is fired, because the handlers may measure while it is being handled.
    offset = y;
    fireEvent.scroll(page, { nativeEvent: { contentOffset: { y } } });
    return screen.queryAllByText("BUY NOW").length;
  };
  fireEvent(page, "layout", { nativeEvent: { layout: { height: 600 } } });
  // One match is the button in the page, and two mean that the bar is there as well. At offset 400
  // the button reaches from -100 to -60, which is above the visible area. Going back and forth
  // shows that the bar also disappears again.
  expect([scroll(0), scroll(400), scroll(0), scroll(400)]).toEqual([1, 2, 1, 2]);
  draw({ access: { isCoursePurchased: true } });
  expect(screen.queryAllByText("BUY NOW")).toHaveLength(0);
});
