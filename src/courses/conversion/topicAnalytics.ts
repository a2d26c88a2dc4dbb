/*
 * Summarizes the learner's test results for a section and classifies topics by them.
 * `setTseriesTopicAnalytics` selects the tests that belong to the section's lessons, converts them
 * and passes them to `calaculateTopicsAnalytics`. That function narrows them in steps, from
 * submitted to evaluated to timed tests, and takes different figures from different steps. The
 * status counts for a test series work on tests that are already converted, and the classifying
 * functions need only numbers.
 */
import { TestSubmittedStatus } from "@/core/enums";
import type { CourseDetails } from "../models/product";
import type { MockTest, MockTests, TopicAnalytics } from "../models/quizzes";
import type { Section } from "../models/syllabus";
import { ratio, round2, sumOf } from "./figures";
import { isTestResultPublished, type QuizAnswer, setMockTestDetails } from "./mockTests";

const isSubmitted = (status: TestSubmittedStatus) =>
  status === TestSubmittedStatus.SUBMITTED || status === TestSubmittedStatus.SUBMITTED_AFTER_TIMEUP;

/**
 * The flag that starts with second describes the latest attempt, even if there is only one. A test
 * without a scheduled result time counts as soon as that attempt is evaluated.
 */
const isEvaluated = ({ secondAttemptIsUnderEvaluation, resultScheduleTime }: MockTest) =>
  !secondAttemptIsUnderEvaluation && (!resultScheduleTime || isTestResultPublished(resultScheduleTime));

/** The learner's results in the given tests. Only tests with a duration count towards the speed. */
export function calaculateTopicsAnalytics({ mockTestDetails, mockTestIds }: MockTests) {
  const completed = mockTestIds
    .map((id) => mockTestDetails[id])
    .filter(({ latestSubmittedStatus }) => isSubmitted(latestSubmittedStatus));
  const counted = completed.filter(isEvaluated);
  // For example, an evaluated test with a duration and 80 percent and one without a duration and
  // 60 percent give an `avgPercent` of 80, but a `userAvgPercent` of 70.
  const timed = counted.filter(({ mockTestDuration }) => mockTestDuration);
  // Each value is a plain mean over tests, so a short test weighs as much as a long one.
  const average = (tests: MockTest[], read: (test: MockTest) => number) =>
    round2(ratio(sumOf(tests, read), tests.length));
  const percent = (test: MockTest) => test.latestAttemptPercent;
  const accuracy = (test: MockTest) => test.latestAttemptAccuracy;
  const relativeSpeed = sumOf(counted, (test) => test.latestAttemptRelativeSpeed);
  const userAvgPercent = average(counted, percent);
  const userAvgAccuracy = average(counted, accuracy);
  return {
    totalTestCompleted: completed.length,
    totalTestEvaluated: counted.length,
    avgPercent: average(timed, percent),
    accuracy: average(timed, accuracy),
    speed: average(timed, (test) => test.latestAttemptRelativeSpeed),
    userAvgPercent,
    userAvgSpeed: average(counted, (test) => test.latestAttemptSpeed),
    userAvgAccuracy,
    userLatestAvgPercent: userAvgPercent,
    userLatestAvgAccuracy: userAvgAccuracy,
    totalTimeSpent: round2(sumOf(counted, (test) => test.totalTimeSpent)),
    relativeSpeed: round2(timed.length ? relativeSpeed / timed.length : relativeSpeed),
  };
}

/** Aggregated results of the tests in a section's visible lessons. */
export function setTseriesTopicAnalytics(
  lessons: readonly { id: number }[],
  tests: readonly QuizAnswer[] | null | undefined,
  product: Parameters<typeof setMockTestDetails>[1],
): TopicAnalytics {
  // Only visible lessons are passed in by `setSectionDetails`, so tests of hidden lessons are left
  // out.
  const lessonIds = new Set(lessons.map(({ id }) => id));
  // Tests without a lesson id belong to no section and are dropped here.
  const own = (tests ?? []).filter(({ lesson_id }) => lessonIds.has(lesson_id as number));
  return { totalTestCount: own.length, ...calaculateTopicsAnalytics(setMockTestDetails(own, product)) };
}

/** The number of lessons, free lessons and completed tests in a section of a test series. */
export function getTestSeriesStatusCount(
  { lessons, mockTests }: Pick<CourseDetails, "lessons" | "mockTests">,
  { lessonIds }: Pick<Section, "lessonIds">,
) {
  // Ids without details, or a course without lessons, add nothing, because `flatMap` removes the
  // empty lists.
  const own = lessonIds.flatMap((id) => lessons?.lessonDetails[id] ?? []);
  // Lessons without a test, or whose test isn't among the details, are skipped. `totlaTest` still
  // counts such lessons, so it can be larger than the length of `array`.
  const tests = own.flatMap(({ mockTestId }) => (mockTestId && mockTests.mockTestDetails[mockTestId]) || []);
  // Completion is judged by the first attempt here, so a retake that isn't submitted yet doesn't
  // make a test incomplete again.
  return {
    totlaTest: own.length,
    freeTest: own.filter(({ isTrialLesson }) => isTrialLesson).length,
    completeTest: tests.filter(({ firstSubmittedStatus }) => isSubmitted(firstSubmittedStatus)).length,
    array: tests.map(({ mockTestId }) => mockTestId),
  };
}

/**
 * Both limits are exclusive: 75 is still a threat and 50 is weak.
 */
export function getColorAndTopic(percent: number): { color: string; topic: string } {
  if (percent > 75) return { color: "strongColor", topic: "strong" };
  return percent > 50 ? { color: "averageColor", topic: "threat" } : { color: "weakColor", topic: "weak" };
}

/**
 * The limit itself counts as good. At a speed of 0.8, an accuracy of 70 is an opportunity and 69
 * is weak, while at a speed of 1 the same values give strong and threat.
 */
const GOOD_ACCURACY = 70;

/** Classifies a topic by the learner's speed and accuracy. */
export function getColorAndTopicSwot(speed: number, accuracy: number): { topic: string } {
  if (speed >= 1) return { topic: accuracy >= GOOD_ACCURACY ? "strong" : "threat" };
  return { topic: accuracy >= GOOD_ACCURACY ? "opportunity" : "weak" };
}
