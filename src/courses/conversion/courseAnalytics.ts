/*
 * Computes a learner's progress in a purchased course from the lessons and tests in the response
 * and a separate list of completed lesson ids. setCourseAnalyticsData sorts the lessons by kind,
 * intersects each group with the completed ids, and passes the matching tests to setQuizData for
 * the scores. Tests and assignments go through the same function, with a flag for the differences.
 */
import { CourseType, lessonsType } from "@/core/enums";
import { ratio, round2, sumOf, toNumber } from "./figures";
import { type QuizAnswer, REVALUATION } from "./mockTests";

interface LessonAnswer {
  id: number;
  lesson_type: number;
  hide_lesson?: boolean | number | null;
}

interface BoughtAnswer {
  is_enrolled?: unknown;
  is_bought?: unknown;
  course_type?: number;
  lessons?: LessonAnswer[] | null;
  quizzes?: QuizAnswer[] | null;
}

/** Aggregated results of the learner's first attempts at the given tests. */
export function setQuizData(
  tests: readonly QuizAnswer[],
  completedIds: readonly number[],
  isAssignment = false,
) {
  // Tests without an attempt are dropped here, so they add nothing to the sums of scores. Later
  // attempts are ignored.
  const attempted = tests.flatMap((test) => {
    const first = test.user_quiz_data?.[0];
    return first ? [{ first, marks: toNumber(test.marks) }] : [];
  });
  // Stays 0 for tests that aren't assignments, which also makes their evaluatedCount 0.
  const answered = isAssignment ? sumOf(attempted, ({ first }) => toNumber(first.answered)) : 0;
  const correct = sumOf(attempted, ({ first }) => toNumber(first.correct));
  const accuracy = isAssignment
    ? ratio(correct, answered) * 100
    : sumOf(attempted, ({ first }) => toNumber(first.accuracy));
  // An attempt is pending if some of its questions still await evaluation or if the whole attempt
  // is being evaluated again.
  const pending = attempted.filter(
    ({ first }) => toNumber(first.qn_eval_pending) > 0 || first.evaluation_status === REVALUATION,
  );
  // Adds up fractions, so each test weighs the same whatever its marks. Scores of 15 out of 20 and
  // 5 out of 10 give 0.75 + 0.5 = 1.25, and with two completed lessons the average is 62.5. A test
  // with 0 marks adds 0.
  const scores = sumOf(attempted, ({ first, marks }) => ratio(toNumber(first.score), marks));
  // totalScore includes tests that weren't attempted, whereas obtainedScore covers attempted ones
  // only. The averages divide by the number of completed lessons and are 0 if there are none.
  return {
    totalScore: sumOf(tests, ({ marks }) => toNumber(marks)),
    obtainedScore: sumOf(attempted, ({ first }) => toNumber(first.score)),
    averageScore: round2(ratio(scores, completedIds.length) * 100),
    averageAccuracy: round2(ratio(accuracy, completedIds.length)),
    evaluatedCount: answered ? completedIds.length - pending.length : 0,
  };
}

/**
 * Returns the learner's progress in a purchased course. If the response is about the bundle that contains the
 * open course, the course's progress in `state` is kept.
 */
export function setCourseAnalyticsData(
  product: BoughtAnswer | null | undefined,
  completedIds: readonly number[] | null | undefined,
  state: { courseAnalyticsData: Record<string, unknown> },
): Record<string, unknown> {
  // Both conditions must hold. Otherwise the result is an empty object, so readers can't rely on
  // any of the keys.
  if (!product?.is_enrolled || !product.is_bought) return {};
  if (product.course_type === CourseType.BUNDLE) return state.courseAnalyticsData;
  const idsOf = (kind: number, isWanted: (lesson: LessonAnswer) => boolean = () => true) =>
    (product.lessons ?? []).filter((one) => one.lesson_type === kind && isWanted(one)).map(({ id }) => id);
  // Hidden videos don't count towards progress. The next two groups have no such filter, so hidden
  // tests and assignments are included.
  const totalVideoLessons = idsOf(lessonsType.VIDEO, ({ hide_lesson }) => !hide_lesson);
  const totalQuizzes = idsOf(lessonsType.TEST);
  const totalAssignments = idsOf(lessonsType.ASSIGNMENT);
  // Keeps the order of the completed ids and skips ids of other kinds of lessons. Null counts as
  // nothing completed.
  const completedIn = (ids: number[]) => (completedIds ?? []).filter((id) => ids.includes(id));
  // The cast only satisfies the compiler. A test without a lesson_id matches no lesson and is left
  // out.
  const testsIn = (ids: number[]) =>
    (product.quizzes ?? []).filter(({ lesson_id }) => ids.includes(lesson_id as number));
  const completedQuizzes = completedIn(totalQuizzes);
  const completedAssignments = completedIn(totalAssignments);
  return {
    totalVideoLessons,
    totalQuizzes,
    totalAssignments,
    completedVideoLessons: completedIn(totalVideoLessons),
    completedQuizzes,
    completedAssignments,
    quizData: setQuizData(testsIn(totalQuizzes), completedQuizzes),
    assignmentData: setQuizData(testsIn(totalAssignments), completedAssignments, true),
  };
}
