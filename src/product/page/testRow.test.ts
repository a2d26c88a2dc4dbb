/*
 * Checks which label, actions and status `answerForTest` gives for a test at different stages.
 * Each case lays its changes over a test that hasn't been taken, and `answer` then runs both
 * actions once and reads the mocks. A disabled action is recognised by the call that doesn't
 * happen, not by its flag.
 */
import type { TestSeriesRow } from "./model";
import { answerForTest } from "./testRow";

/**
 * Both times are a minute away from the moment this module loads, so a slow run doesn't carry
 * `later` into the past.
 */
const later = new Date(Date.now() + 60_000).toISOString();
const earlier = new Date(Date.now() - 60_000).toISOString();

const fresh = {
  mockTestStatus: 2,
  maxRetakesAllowed: 0,
  currentRetakeCount: 0,
  firstSubmittedStatus: 0,
  latestSubmittedStatus: 0,
  latestAttemptScore: 0,
  scheduleStartDate: null,
  scheduleEndDate: null,
};
const done = {
  firstSubmittedStatus: 2,
  latestSubmittedStatus: 2,
  latestAttemptScore: 7,
  currentRetakeCount: 1,
};

function answer(test: Partial<typeof fresh> | object, { state = 2, isTrialLesson = false } = {}) {
  const take = jest.fn();
  const seeResult = jest.fn();
  const row = {
    renderData: { id: 9, mockTestId: 42, isTrialLesson, lessonTitle: "Cells 1" },
    courseDetails: { mockTests: { mockTestDetails: { 42: { ...fresh, ...test } } } },
    // Drops the namespace, so that `product:takeQuiz` is compared as `takeQuiz`.
    t: (key: string) => key.split(":")[1],
  } as unknown as TestSeriesRow;
  const given = answerForTest(row, { take, seeResult, enrollmentState: state as never });
  given.primaryAction();
  given.secondaryAction();
  return {
    text: given.primaryActionText,
    isTaken: take.mock.calls[0]?.[0].lessonId === 9,
    result: seeResult.mock.calls[0]?.[1],
    status: given.testSeriesHandlerStatus,
  };
}

// After the name come the changes to the test, the learner, the label, whether the test is
// started, the result that is asked for, and the status. The limit of 0 in `fresh` means unlimited
// retakes, so the cases about a last attempt set it to 1.
test.each([
  ["not taken yet", {}, {}, "takeQuiz", true, undefined, undefined],
  ["not purchased", {}, { state: 1 }, "takeQuiz", false, undefined, undefined],
  ["free to try", {}, { state: 0, isTrialLesson: true }, "takeQuiz", true, undefined, undefined],
  ["submitted", done, {}, "retakeTest", true, 1, undefined],
  ["submitted for the last time", { ...done, maxRetakesAllowed: 1 }, {}, "retakeTest", false, 1, undefined],
  [
    "submitted late for the last time",
    { ...done, latestSubmittedStatus: 4, maxRetakesAllowed: 1 },
    {},
    "retakeTest",
    true,
    1,
    undefined,
  ],
  [
    "started for the third time",
    { latestSubmittedStatus: 1, currentRetakeCount: 3 },
    {},
    "continueQuiz",
    true,
    1,
    "CONTINUE_QUIZ",
  ],
  ["closed", { ...done, scheduleEndDate: earlier }, {}, "retakeTest", false, 1, "CLOSED"],
  ["scheduled", { scheduleStartDate: later }, {}, "takeQuiz", false, undefined, "SCHEDULED"],
  ["coming soon", { mockTestStatus: 3 }, {}, "takeQuiz", false, undefined, "COMING_SOON"],
])("the texts and actions of a test that is %s", (_, test, learner, text, isTaken, result, status) => {
  expect(answer(test, learner)).toEqual({ text, isTaken, result, status });
});
