/*
 * Tests the bundle pages by rendering them with made-up page data and reading the texts on the
 * screen. One bundle with four kinds of products serves all tests, and open() renders a page with
 * it and returns the callbacks for checking. The tests cover the order and filtering of the
 * products, the search text across tabs, and which parts the dashboard shows for each kind of
 * access.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import type { CourseDetails } from "@/courses";
import { loadPageTexts } from "@/i18n";
import { productPageHelper as helper } from "../page/helper";
import { productPage } from "../page/testing";
import CustomerBundleSalesPage from "./CustomerBundleSalesPage";
import DefaultBundleDashboard from "./DefaultBundleDashboard";
import DefaultBundleSalesPage from "./DefaultBundleSalesPage";

// The pages are rendered without a navigator, where the real useIsFocused would throw. The rest of
// the module stays real.
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => true,
}));
// The tests find elements by their English texts, so these have to be loaded first.
beforeAll(loadPageTexts);

/**
 * Fields in `more` are spread last and win, so a trialLessonCount of 2 replaces the 0.
 */
const member = (courseId: number, courseType: number, courseTitle: string, more: object = {}) => ({
  ...{
    courseId,
    courseType,
    courseTitle,
    courseSeoTitle: `seo-${courseId}`,
    courseImageUrl: "https://cdn.test/1.png",
  },
  ...{ lessonCount: 12, testCount: 5, trialLessonCount: 0, ...more },
});
/**
 * The ids are listed as 4, 1, 3, 2, which matches neither their numeric order nor the order of the
 * groups below. A list that ignored allBundleCoursesIds would therefore fail the test.
 */
const bundle = {
  courseId: 40,
  courseType: 3,
  courseTitle: "Sky and Weather",
  courseShortDescription: "All about the sky",
  bundleCourses: {
    allBundleCoursesIds: [4, 1, 3, 2],
    courses: { coursesDetails: { 1: member(1, 1, "Reading the Weather", { trialLessonCount: 2 }) } },
    test: { testsDetails: { 2: member(2, 2, "Star Charts") } },
    testSeries: { testSeriesDetails: { 3: member(3, 4, "Entrance Chemistry") } },
    telegrams: { telegramsDetails: { 4: member(4, 11, "Weather Alerts") } },
  },
} as unknown as CourseDetails;

type Given = NonNullable<Parameters<typeof productPage>[0]>;
/**
 * The given values are spread last and replace whole fields. A test that passes its own courseData
 * has to include coursePricing again.
 */
function open(Page: typeof DefaultBundleSalesPage, given: Given = {}) {
  const coursePricing = { variablePrices: [], selctedVariablePrice: {} } as never;
  const page = productPage({ courseData: { bundleDetails: bundle, coursePricing }, helper, ...given });
  render(<Page {...page} />);
  return page.callbacks;
}

/**
 * These follow the order of allBundleCoursesIds, so they also serve as the expected list.
 */
const titles = ["Weather Alerts", "Reading the Weather", "Entrance Chemistry", "Star Charts"];
/**
 * Returns the product titles in the order in which they are on the screen. The pattern is
 * anchored, so a longer text that merely contains a title doesn't count.
 */
const listed = () =>
  screen.queryAllByText(new RegExp(`^(${titles.join("|")})$`)).map(({ props }) => props.children);
const type = (text: string) => {
  fireEvent.changeText(screen.getByPlaceholderText("Search in bundle"), text);
  return listed();
};

test("a bundle lists its products in its own order, and filters them by title while the learner types", () => {
  const { bundleCallbacks } = open(DefaultBundleSalesPage);
  expect(listed()).toEqual(titles);
  for (const about of ["Telegram", "Course • 12 Lessons • 2 Free", "Test Series • 5 Tests", "Test"])
    screen.getByText(about);
  fireEvent.press(screen.getByLabelText("Search"));
  // Two letters are too short for a search, so the list stays complete.
  expect(type("we")).toEqual(titles);
  // "Weather Alerts" contains "wea" too, but the Telegram product isn't expected among the
  // results.
  expect(type("wea")).toEqual(["Reading the Weather"]);
  expect(type("zzzz")).toEqual([]);
  screen.getByText("No results found");
  // The close icon sets the text back to empty, which brings back the whole list.
  fireEvent.press(screen.getByLabelText("Close"));
  expect(listed()).toEqual(titles);
  fireEvent.press(screen.getByText("Star Charts"));
  // The first three arguments are the id, the type and the SEO title of the pressed product.
  expect(bundleCallbacks.onHandleBundleButton).toHaveBeenCalledWith(2, 2, "seo-2", false);
});

test("the search is kept when the learner switches between the tabs", () => {
  open(CustomerBundleSalesPage);
  fireEvent.press(screen.getByText("CONTENT"));
  fireEvent.press(screen.getByLabelText("Search"));
  type("star");
  fireEvent.press(screen.getByText("OVERVIEW"));
  fireEvent.press(screen.getByText("CONTENT"));
  // The text is held in CustomerBundle, above the tabs, so both the field and the filtered list
  // have to come back unchanged.
  expect(listed()).toEqual(["Star Charts"]);
  expect(screen.getByPlaceholderText("Search in bundle").props.value).toBe("star");
});

describe("the dashboard of a bundle", () => {
  // A day has 86,400,000 ms, so the date is 9.5 days ahead whenever the test runs.
  const inTenDays = new Date(Date.now() + 9.5 * 86_400_000).toISOString();
  // The filter below keeps this order, so the expected lists have to follow it as well.
  const parts = ["ENROLL NOW", "Enroll Now", "BUY BUNDLE", "About Course"];
  const free = { isCourseFree: true, showEnrollButton: true };
  // Each row holds the name of the case, the access flags and the parts expected on the screen.
  // Enrollment alone is a trial and still offers the purchase, while enrollment in a free bundle
  // counts as full access.
  test.each<[string, Given["access"], string[]]>([
    ["on offer", {}, ["BUY BUNDLE"]],
    ["that is free, before the learner has enrolled", free, ["Enroll Now"]],
    ["that is free, after the learner has enrolled", { ...free, isCourseEnrolled: true }, ["About Course"]],
    ["on trial", { isCourseEnrolled: true }, ["BUY BUNDLE"]],
    ["that the learner has bought", { isCoursePurchased: true }, ["About Course"]],
  ])("%s", (_, access, shown) => {
    const bundleDetails = { ...bundle, studentCourseExpiryDate: inTenDays } as CourseDetails;
    const coursePricing = { variablePrices: [], selctedVariablePrice: {} } as never;
    open(DefaultBundleDashboard, { access, courseData: { bundleDetails, coursePricing } });
    expect(parts.filter((text) => screen.queryByText(text))).toEqual(shown);
    // The validity belongs to full access just as "About Course" does, so it is expected once in
    // those cases and nowhere else.
    expect(screen.queryAllByText(/^Valid for \d+ days$/)).toHaveLength(shown[0] === "About Course" ? 1 : 0);
  });
});
