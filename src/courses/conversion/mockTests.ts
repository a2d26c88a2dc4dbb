/*
 * Converts the tests of a product, including the learner's attempts, into the app's test details.
 * `setMockTestDetails` reads the unlocking events once, then combines each test's own fields with
 * the figures that `setUserQuizData` derives from its attempts. Those figures depend on the order
 * of the attempts, since the first and last entries are taken as the first and latest attempt.
 * Scores and speeds stay at their defaults while the evaluation they depend on is pending.
 * Publication of results is judged by the school's clock, not by the response.
 */
import { MockTestStatus, TestSubmittedStatus } from "@/core/enums";
import { timeAtSchool, toDate } from "@/core/utils";
import type { MockTest, MockTests } from "../models/quizzes";
import type { PlatformTime } from "../models/times";
import { ratio, round2, sumOf, toNumber } from "./figures";
import { readJson } from "./readJson";
import { getMarketingEventsForLessons, getUnlockAtData, type MarketingEvent } from "./unlocking";

/** One attempt at a test, as the school's server sends it. */
export interface AttemptAnswer {
  time_taken?: number | string | null;
  qn_eval_pending?: number | null;
  evaluation_status?: number | null;
  score?: number | string | null;
  accuracy?: number | string | null;
  speed?: number | string | null;
  status?: TestSubmittedStatus;
  retakes?: number | null;
  correct?: number | null;
  answered?: number | null;
}

/** A test with the learner's attempts, oldest first, as the school's server sends it. */
export interface QuizAnswer {
  id: number;
  lesson_id?: number | null;
  resource_quiz_id?: number | null;
  title?: string | null;
  duration?: number | null;
  start_time?: PlatformTime | null;
  end_time?: PlatformTime | null;
  result_time?: PlatformTime | null;
  marks?: number | string | null;
  max_retakes?: number | null;
  qcount?: number | null;
  level?: unknown;
  /**
   * Both 0 and null become `MockTestStatus.INVALID` in `setMockTestDetails`.
   */
  status?: MockTestStatus | 0 | null;
  test_type?: unknown;
  quiz_config?: string | null;
  user_quiz_data?: AttemptAnswer[] | null;
  avg_speed_first_attempt?: number | null;
  avg_speed_latest_attempt?: number | null;
}

interface ProductAnswer {
  current_time?: PlatformTime;
  marketing_event_batch?: MarketingEvent[] | null;
}

/** The status of an attempt that teachers are evaluating again. */
export const REVALUATION = 3;

/**
 * The fields are selected by the beginning of their names. A required field added to `MockTest`
 * that starts with first, latest or second must therefore also get a default in `noAttempts`, or
 * the code no longer compiles.
 */
type AttemptStats = Pick<
  MockTest,
  | Extract<keyof MockTest, `${"first" | "latest" | "second"}${string}`>
  | "currentRetakeCount"
  | "totalTimeSpent"
>;

/**
 * Frozen because all tests without attempts get their figures from this one object, and a change
 * for one test would otherwise reach the others. It also supplies the defaults for attempts that
 * aren't evaluated yet.
 */
const noAttempts: AttemptStats = Object.freeze({
  firstAttemptPercent: 0,
  firstAttemptScore: 0,
  latestAttemptScore: 0,
  currentRetakeCount: 0,
  firstAttemptRelativeSpeed: 0,
  firstAttemptAccuracy: 0,
  firstAttemptAvgSpeed: 0,
  firstAttemptSpeed: 0,
  latestAttemptAccuracy: 0,
  latestAttemptSpeed: 0,
  latestAttemptRelativeSpeed: 0,
  latestAttemptPercent: 0,
  totalTimeSpent: 0,
  firstAttemptIsUnderEvaluation: false,
  secondAttemptIsUnderEvaluation: false,
  firstAttemptIsUnderRevaluation: false,
  secondAttemptIsUnderRevaluation: false,
  firstSubmittedStatus: TestSubmittedStatus.NOT_ATTEMPTED,
  latestSubmittedStatus: TestSubmittedStatus.NOT_ATTEMPTED,
});

/**
 * Returns the average speed of other learners. If it is unknown, returns the speed at which a
 * learner answers all questions within the test's duration.
 */
const averageSpeed = (known: number | null | undefined, { duration, qcount }: QuizAnswer) =>
  known || round2(ratio(toNumber(qcount), toNumber(duration) / 60));

/**
 * Counts the questions that still wait for evaluation, so a missing count means that the attempt
 * is fully evaluated.
 */
const isPending = ({ qn_eval_pending }: AttemptAnswer) => toNumber(qn_eval_pending) > 0;

/** Results that exist once the first attempt has been evaluated. */
function evaluatedFigures(first: AttemptAnswer, latest: AttemptAnswer, marks: number, test: QuizAnswer) {
  // An average of 0 counts as unknown too. A test with 30 questions and a duration of 90 then gets
  // 30 / (90 / 60) = 20.
  const firstAttemptAvgSpeed = averageSpeed(test.avg_speed_first_attempt, test);
  // If even the fallback is 0, the latest attempt gets a relative speed of 1 below, which avoids a
  // division by zero.
  const latestAvgSpeed = averageSpeed(test.avg_speed_latest_attempt, test);
  // A score of 45 out of 60 marks gives 75. The marks belong to the test, so both attempts are
  // measured against the same total.
  const percent = ({ score }: AttemptAnswer) => round2(ratio(toNumber(score), marks) * 100);
  return {
    firstAttemptAvgSpeed,
    firstAttemptRelativeSpeed: ratio(toNumber(first.speed), firstAttemptAvgSpeed),
    firstAttemptAccuracy: toNumber(first.accuracy),
    firstAttemptSpeed: toNumber(first.speed),
    firstAttemptPercent: percent(first),
    firstAttemptScore: toNumber(first.score),
    latestAttemptPercent: percent(latest),
    latestAttemptAccuracy: toNumber(latest.accuracy),
    latestAttemptSpeed: toNumber(latest.speed),
    latestAttemptRelativeSpeed: latestAvgSpeed ? toNumber(latest.speed) / latestAvgSpeed : 1,
  };
}

/**
 * Later spreads replace the defaults from `noAttempts`, and spreading `false` adds nothing. A
 * pending first attempt therefore leaves all percentages, accuracies and speeds at 0, while
 * `latestAttemptScore` depends only on the latest attempt. Times and retakes are summed over all
 * attempts, whether evaluated or not.
 */
export function setUserQuizData(
  attempts: readonly AttemptAnswer[] | null | undefined,
  totalMarks: number,
  test: QuizAnswer,
): AttemptStats {
  const first = attempts?.[0];
  // With a single attempt, this is the same object as `first`, so the fields that start with
  // second then describe the first attempt.
  const latest = attempts?.at(-1);
  // An empty list ends here too, because it has no first entry.
  if (!attempts || !first || !latest) return noAttempts;
  return {
    ...noAttempts,
    totalTimeSpent: sumOf(attempts, ({ time_taken }) => toNumber(time_taken)),
    firstAttemptIsUnderEvaluation: isPending(first),
    secondAttemptIsUnderEvaluation: isPending(latest),
    firstAttemptIsUnderRevaluation: first.evaluation_status === REVALUATION,
    secondAttemptIsUnderRevaluation: latest.evaluation_status === REVALUATION,
    ...(!isPending(first) && evaluatedFigures(first, latest, totalMarks, test)),
    ...(!isPending(latest) && { latestAttemptScore: toNumber(latest.score) }),
    firstSubmittedStatus: first.status ?? TestSubmittedStatus.NOT_ATTEMPTED,
    latestSubmittedStatus: latest.status ?? TestSubmittedStatus.NOT_ATTEMPTED,
    currentRetakeCount: sumOf(attempts, ({ retakes }) => toNumber(retakes)),
  };
}

/** Returns the time at which a result is published if it is in the future, and null otherwise. */
export const isResultScheduled = (time?: PlatformTime | null) =>
  time && toDate(time).getTime() > timeAtSchool() ? time : null;

/**
 * Compares with the current time on each call. A result time that was still in the future when the
 * test was converted can therefore count as published later, without another conversion.
 */
export const isTestResultPublished = (time: PlatformTime) => toDate(time).getTime() < timeAtSchool();

/** Converts the tests of a product, or one page of these tests. */
export function setMockTestDetails(
  tests: readonly QuizAnswer[] | null | undefined,
  product: ProductAnswer,
): MockTests {
  const unlocking = getMarketingEventsForLessons(product.marketing_event_batch);
  // The operators matter here: `||` replaces a `resource_quiz_id` of 0 with the test's own id,
  // while `??` keeps a 0 that the server sent, such as a duration of 0.
  const toTest = (test: QuizAnswer): MockTest => {
    const totalMarks = toNumber(test.marks);
    return {
      mockTestId: test.id,
      resourceQuizId: test.resource_quiz_id || test.id,
      mockTestTitle: test.title ?? null,
      mockTestDuration: test.duration ?? 0,
      scheduleStartDate: test.start_time ?? null,
      scheduleEndDate: test.end_time ?? null,
      resultScheduleTime: isResultScheduled(test.result_time),
      totalMarks,
      maxRetakesAllowed: test.max_retakes ?? 0,
      totalQuestions: test.qcount ?? 0,
      difficultyLevel: test.level ?? null,
      mockTestStatus: test.status || MockTestStatus.INVALID,
      mockTestType: test.test_type,
      quizConfig: readJson(test.quiz_config, "quiz_config", {}),
      unlocksAt: getUnlockAtData(product, test.id, unlocking),
      ...setUserQuizData(test.user_quiz_data, totalMarks, test),
    };
  };
  const all = tests ?? [];
  // As the details are keyed by integer ids, only `mockTestIds` keeps the order in which the tests
  // arrived.
  return {
    mockTestDetails: Object.fromEntries(all.map((test) => [test.id, toTest(test)])),
    mockTestIds: all.map(({ id }) => id),
  };
}
