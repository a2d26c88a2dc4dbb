/*
 * Checks that both dashboard layouts offer the right button for a test at each moment and after
 * each kind of attempt. Each case goes through `open`, which renders a layout with a made-up
 * course and returns the test callbacks. The timers are faked, so a case can move the clock past
 * the start and end of a test without waiting.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { CourseDetails, MockTest } from "@/courses";
import { loadPageTexts } from "@/i18n";
import { productPageHelper } from "../page/helper";
import type { CourseAccessData } from "../page/model";
import { productPage } from "../page/testing";
import CustomerTestDashboard from "./CustomerTestDashboard";
import DefaultTestDashboard from "./DefaultTestDashboard";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  // The layouts are rendered without a navigator, where the real hook would throw.
  useIsFocused: () => true,
}));
beforeAll(loadPageTexts);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const layouts = [
  ["the usual layout", DefaultTestDashboard],
  ["the other layout", CustomerTestDashboard],
] as const;

/**
 * A test without start or end times that allows two attempts and has none yet. Each case overrides
 * only the fields it is about.
 */
const fresh = {
  mockTestStatus: 2,
  maxRetakesAllowed: 2,
  currentRetakeCount: 0,
  firstSubmittedStatus: 0,
  latestSubmittedStatus: 0,
  totalMarks: 10,
} as MockTest;

function open(
  Dashboard: (typeof layouts)[number][1],
  test: Partial<MockTest>,
  access: Partial<CourseAccessData> = { isCoursePurchased: true },
) {
  // `useTest` takes the first id and looks up its details, so 6004 must appear both in the list
  // and as the key.
  const courseDetails = {
    courseId: 2004,
    courseType: 2,
    mockTests: { mockTestIds: [6004], mockTestDetails: { 6004: { ...fresh, ...test } } },
  } as unknown as CourseDetails;
  const page = productPage({ courseData: { courseDetails }, access, helper: productPageHelper });
  render(<Dashboard {...page} />);
  return page.callbacks.testCallbacks;
}

/**
 * Reads the faked clock, so a date made here is reached by advancing the timers by the same number
 * of seconds.
 */
const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();
/**
 * Ignores case, because the expected labels include both "Take Quiz" and "RETAKE QUIZ".
 */
const takes = () => screen.queryAllByRole("button", { name: /quiz/i });

test.each(layouts)("in %s, a test can be taken exactly from its start to its end", (_, Dashboard) => {
  const { onTakeQuizClickHandle } = open(Dashboard, {
    scheduleStartDate: inSeconds(60),
    scheduleEndDate: inSeconds(90),
  });
  expect(screen.getByText("0 D : 0 H : 1 M")).toBeTruthy();
  // The test starts at 60 s and ends at 90 s. The checks fall at 59.9 s, 60.1 s and 90.1 s, just
  // before the start and just after each change.
  act(() => jest.advanceTimersByTime(59_900));
  expect(screen.getByText("Scheduled")).toBeTruthy();
  expect(takes()[0]).toBeDisabled();
  act(() => jest.advanceTimersByTime(200));
  expect(screen.getByText("Live")).toBeTruthy();
  fireEvent.press(takes()[0]);
  expect(onTakeQuizClickHandle).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(30_000));
  expect(screen.getByText("Expired")).toBeTruthy();
  expect(takes()[0]).toBeDisabled();
});

const begun: Partial<MockTest> = { firstSubmittedStatus: 1, latestSubmittedStatus: 1 };
const done: Partial<MockTest> = { currentRetakeCount: 1, firstSubmittedStatus: 2, latestSubmittedStatus: 2 };

describe.each(layouts)("in %s", (_, Dashboard) => {
  test.each<[string, Partial<MockTest>, string[]]>([
    ["not taken", {}, ["Take Quiz"]],
    ["started, and not counted yet", begun, ["Continue Quiz"]],
    ["started, and counted", { ...begun, currentRetakeCount: 1 }, ["CONTINUE QUIZ"]],
    ["submitted", done, ["RETAKE QUIZ"]],
    ["submitted for the last time", { ...done, maxRetakesAllowed: 1 }, []],
  ])("a test that was %s has a single button for the next step", (_name, test, expected) => {
    open(Dashboard, test);
    // Disabled buttons may remain on the page; only those that can be pressed must match the
    // expected list.
    const enabled = takes().filter((button) => !button.props.accessibilityState?.disabled);
    expect(enabled.map((button) => button.props.accessibilityLabel)).toEqual(expected);
  });
});
