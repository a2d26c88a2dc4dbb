/*
 * Decides what a row for a test offers: the button's label, whether the test can be started, and
 * which result can be shown. `answerForTest` looks up the test, combines the learner's access, the
 * retake limit and the dates into one disabled flag, and wraps the given callbacks. A blocked
 * action becomes a function that does nothing, so a caller can run it without checking the flag
 * first.
 */
import {
  type EnrollmentState,
  MockTestStatus,
  TestSeriesHandlerStatus,
  TestSubmittedStatus,
} from "@/core/enums";
import { RESULT_TYPE } from "@/core/quiz";
import { timeAtSchool, toDate } from "@/core/utils";
import type { MockTest, PlatformTime } from "@/courses";
import { isEnrollmentStateFreeOrPurchased } from "@/courses";
import type { LearningCallbacks, TestSeriesRow, TestSeriesRowAnswer } from "./model";

const { IN_PROGRESS, SUBMITTED, SUBMITTED_AFTER_TIMEUP } = TestSubmittedStatus;

/**
 * Late submission counts as handed in too. Only `mayRetake` tells the two statuses apart.
 */
export const isHandedIn = (status: TestSubmittedStatus): boolean =>
  status === SUBMITTED || status === SUBMITTED_AFTER_TIMEUP;

/**
 * A missing time is not past, so a test without an end date stays open. The exact moment itself
 * already counts as past.
 */
const isPast = (time: PlatformTime | null | undefined) =>
  Boolean(time) && toDate(time as PlatformTime).getTime() <= timeAtSchool();

/**
 * A limit of 0 means that there is none. When the limit is used up, a late submission still leaves
 * one more attempt: with 1 of 1 taken, SUBMITTED gives false and SUBMITTED_AFTER_TIMEUP gives
 * true.
 */
function mayRetake({
  maxRetakesAllowed: allowed,
  currentRetakeCount: taken,
  latestSubmittedStatus,
}: MockTest) {
  return !allowed || taken < allowed || (taken === allowed && latestSubmittedStatus !== SUBMITTED);
}

/** The reason why a test can't be taken now. Undefined if the test can be taken. */
function obstacle(test: MockTest, endDate: TestSeriesRow["endDate"]): TestSeriesHandlerStatus | undefined {
  // The order decides which reason is shown if several apply: a test that is coming soon is
  // reported as such whatever its dates are.
  if (test.mockTestStatus === MockTestStatus.COMINGSOON) return TestSeriesHandlerStatus.COMING_SOON;
  if (test.scheduleStartDate && !isPast(test.scheduleStartDate)) return TestSeriesHandlerStatus.SCHEDULED;
  // Either end date is enough to close the test, so the earlier one counts.
  return isPast(endDate) || isPast(test.scheduleEndDate) ? TestSeriesHandlerStatus.CLOSED : undefined;
}

const nothing = () => undefined;
const withoutTest: TestSeriesRowAnswer = {
  primaryActionText: "",
  primaryAction: nothing,
  isPrimaryActionDisabled: false,
  secondaryAction: nothing,
  isSecondaryActionDisabled: true,
  isTestCompleted: false,
};

interface Ways {
  take: LearningCallbacks["testSeriesCallbacks"]["takeQuizClickHandleTestSeries"];
  seeResult: LearningCallbacks["testCallbacks"]["onHandleSeeResult"];
  /** The learner's access to the series, or to the bundle if the series is part of a bundle. */
  enrollmentState: EnrollmentState;
}

/** The texts and actions for a test: start, continue or repeat the test, and show its result. */
export function answerForTest(row: TestSeriesRow, ways: Ways): TestSeriesRowAnswer {
  const { renderData: lesson, courseDetails, t, endDate } = row;
  const id = lesson.mockTestId ?? 0;
  const test = courseDetails.mockTests.mockTestDetails[id];
  if (!test) return withoutTest;

  const isSubmitted = isHandedIn(test.latestSubmittedStatus);
  // An attempt in progress that already has a score is not treated as unfinished, and its label is
  // then `takeQuiz`.
  const isUnfinished = test.latestAttemptScore === 0 && test.latestSubmittedStatus === IN_PROGRESS;
  const isHeld = isEnrollmentStateFreeOrPurchased(ways.enrollmentState) || lesson.isTrialLesson;
  const hinder = obstacle(test, endDate);
  // The retake limit applies only after submission. An attempt in progress can be continued even
  // if its count has reached the limit.
  const isDisabled = !isHeld || (isSubmitted && !mayRetake(test)) || Boolean(hinder);
  // After submission this is the latest attempt's count. During a later attempt, the first result
  // is offered instead: in progress with a count of 3 gives `RESULT_TYPE.FIRST`.
  const seen = isSubmitted
    ? test.currentRetakeCount
    : isUnfinished && test.currentRetakeCount > 1
      ? RESULT_TYPE.FIRST
      : undefined;
  const label = isSubmitted
    ? "product:retakeTest"
    : isUnfinished
      ? "product:continueQuiz"
      : "product:takeQuiz";
  return {
    primaryActionText: t(label),
    primaryAction: isDisabled
      ? nothing
      : () =>
          ways.take({
            mockTestId: id,
            lessonId: lesson.id,
            isTrialLesson: lesson.isTrialLesson,
            enrollQuestionAlertCallback: row.enrollQuestionAlertCallback,
            buyQuestionAlertCallback: row.buyQuestionAlertCallback,
          }),
    isPrimaryActionDisabled: isDisabled,
    secondaryAction: seen === undefined ? nothing : () => ways.seeResult(id, seen),
    isSecondaryActionDisabled: seen === undefined,
    testSeriesHandlerStatus: hinder ?? (isUnfinished ? TestSeriesHandlerStatus.CONTINUE_QUIZ : undefined),
    isTestCompleted: isHandedIn(test.firstSubmittedStatus),
  };
}
