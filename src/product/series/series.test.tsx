/*
 * Renders both dashboard layouts with the same series of one test, and checks when the test
 * becomes available and who sees a purchase button. `seriesPage` builds the props and connects
 * `answerForTest`, so the offer on the card comes from that function. The fake clock must be
 * running before `seriesPage` reads the time, which `beforeEach` ensures.
 */
import { act, render, screen } from "@testing-library/react-native";
import type { CourseDetails } from "@/courses";
import { loadPageTexts } from "@/i18n";
import { productPageHelper } from "../page/helper";
import type { CourseAccessData, TestSeriesRow } from "../page/model";
import { productPage } from "../page/testing";
import { answerForTest } from "../page/testRow";
import CustomerTestSeriesDashboard from "./CustomerTestSeriesDashboard";
import DefaultTestSeriesDashboard from "./DefaultTestSeriesDashboard";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  // Reports the screen as focused without a navigator around it. The rest of the module stays
  // real.
  useIsFocused: () => true,
}));
// The assertions compare visible texts, so these must be loaded first.
beforeAll(loadPageTexts);
// The fake timers also replace `Date`, so advancing them moves `Date.now()` as well.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const layouts = [
  ["the usual layout", DefaultTestSeriesDashboard],
  ["the other layout", CustomerTestSeriesDashboard],
] as const;

/**
 * The ids link the data: section 7 lists lesson 1, whose `mockTestId` 42 is the key in
 * `mockTestDetails`.
 */
const lesson = { id: 1, sectionId: 7, lessonTitle: "Cells 1", mockTestId: 42, dripData: null };
const test42 = {
  mockTestStatus: 2,
  totalQuestions: 25,
  totalMarks: 100,
  mockTestDuration: 60,
  latestSubmittedStatus: 0,
  scheduleEndDate: null,
};

/** Renders a series with one test, which starts in one minute. */
function seriesPage(access: Partial<CourseAccessData>) {
  // The start is 60,000 ms ahead on the fake clock, the same amount by which the first test
  // advances it.
  const scheduleStartDate = new Date(Date.now() + 60_000).toISOString();
  const courseDetails = {
    courseId: 3001,
    courseType: 4,
    sections: { sectionIds: [7], sectionDetails: { 7: { id: 7, sectionTitle: "Cells", lessonIds: [1] } } },
    lessons: { lessonIds: [1], lessonDetails: { 1: lesson } },
    mockTests: { mockTestIds: [42], mockTestDetails: { 42: { ...test42, scheduleStartDate } } },
  } as unknown as CourseDetails;
  const page = productPage({
    courseData: {
      courseDetails,
      currentCourseSections: courseDetails.sections ?? undefined,
      currentCourseLessons: courseDetails.lessons,
      currentCourseSectionId: 7,
      coursePricing: { variablePrices: [], selctedVariablePrice: {} } as never,
    },
    access,
    helper: productPageHelper,
  });
  const ways = { take: jest.fn(), seeResult: jest.fn(), enrollmentState: 2 as never };
  // Replaces just these two callbacks and keeps the others from `productPage`.
  Object.assign(page.callbacks.testSeriesCallbacks, {
    onHandleTakeTest: (row: TestSeriesRow) => answerForTest(row, ways),
    onLoadTestSeriesList: () => ({ totlaTest: 1, completeTest: 0, freeTest: 0, array: [42] }),
  });
  return page;
}

describe.each(layouts)("in %s", (_, Dashboard) => {
  test("a test in a series becomes available exactly at its start", () => {
    render(<Dashboard {...seriesPage({ isCoursePurchased: true })} />);
    expect(screen.getByText("Scheduled")).toBeTruthy();
    // `act` applies the state updates that the timers cause before the next check.
    act(() => jest.advanceTimersByTime(60_000));
    expect(screen.queryByText("Scheduled")).toBeNull();
    expect(screen.getByText("25 Questions • 100 Marks • 60 Minutes")).toBeTruthy();
  });

  // The number is the expected count of purchase buttons. The trial and the free enrolment differ
  // only in `isCourseFree`, which takes it from 1 to 0.
  test.each([
    ["a visitor", {}, 1],
    ["a learner with a trial", { isCourseEnrolled: true }, 1],
    ["a learner who is enrolled in a free series", { isCourseEnrolled: true, isCourseFree: true }, 0],
    ["a learner who has bought the series", { isCoursePurchased: true }, 0],
  ])("whether a purchase button is shown to %s", (_name, access, count) => {
    render(<Dashboard {...seriesPage(access)} />);
    expect(screen.queryAllByRole("button", { name: "BUY NOW" })).toHaveLength(count);
  });
});
