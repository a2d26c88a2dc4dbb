/*
 * Converts the server's quiz and attempt into the models that the player reads. TestInfo combines
 * the quiz with the mode and the product, and takes its layout options from looks and its
 * availability from isOutOfTime. It also starts the clock: the end time is counted from the moment
 * of the call, so calling it again gives a later end.
 */
import { CourseType } from "@/core/enums";
import { OFFLINE_MODE, QUIZ_MODE, quizTypes, randomization } from "@/core/quiz";
import { timeAtSchool, toDate } from "@/core/utils";
import type { ProductAnswer, QuizAnswer, UserQuizAnswer } from "./answers";
import type { UserQuizInfo as Attempt, TestInfo as Info } from "./models";
import { readRecord } from "./parse";

/**
 * Seconds in a minute. The server sends minutes, while the models hold seconds.
 */
const MINUTE = 60;

/** Time at which the given number of seconds will have passed, in milliseconds since 1970. */
export const getEndTime = (seconds: number): number => Date.now() + Math.trunc(seconds) * 1000;

function isOutOfTime({ start_time, end_time }: QuizAnswer): boolean {
  // A test without both limits is available at any time.
  if (!start_time || !end_time) return false;
  const now = timeAtSchool();
  // Both limits are exclusive, so the exact start time still counts as outside. If a date can't be
  // read and its time is NaN, the comparison fails and the test counts as out of time.
  return !(now > toDate(start_time).getTime() && now < toDate(end_time).getTime());
}

/** Layout options that depend on the type of test. */
function looks({ test_type, duration = 0, show_calculator }: QuizAnswer, isSolutionMode: boolean) {
  const isTREVIMARK = test_type === quizTypes.TREVIMARK;
  // Solutions have a map for each type of test. While the test is being taken, TREVIMARK has none.
  // Without a time limit and a calculator, such a test has no navigation bar either, and it has no
  // submit button.
  const showMap = isSolutionMode || !isTREVIMARK;
  return {
    isTREVIMARK,
    testTemplate: test_type ?? quizTypes.GENERAL,
    isPractice: test_type === quizTypes.PRACTICE_QUIZ || test_type === quizTypes.PRACTICE_QUIZ_GENERAL,
    showMap,
    showNavbar: duration > 0 || Boolean(show_calculator) || showMap,
    showSubmit: !isSolutionMode && !isTREVIMARK,
    bottomCTA: !isSolutionMode,
    isGeneralQuiz: test_type !== quizTypes.PRACTICE_QUIZ && showMap,
  };
}

export function TestInfo(
  quiz: QuizAnswer,
  testMode: number,
  currentQuestionIndex: number,
  sectionOrderingEnabled: boolean,
  isSectionRuleEnabled: boolean,
  product?: ProductAnswer | null,
  courseType?: number,
): Info {
  const isSolutionMode = testMode === QUIZ_MODE.SOLUTION_MODE;
  // A duration of 90 minutes gives 5400 seconds here and an end time 5,400,000 milliseconds from
  // now. A missing duration gives 0, which makes the test untimed.
  const duration = (quiz.duration ?? 0) * MINUTE;
  return {
    courseType: courseType ?? CourseType.TEST,
    resourceQuizId: quiz.resource_quiz_id ?? quiz.id,
    isSectionRuleEnabled,
    showMockTestTemplates: quiz.show_mock_templates ?? false,
    instruction: quiz.instruction,
    title: quiz.title,
    courseId: quiz.course_id,
    labelType: quiz.option_label,
    sectionalDuration: quiz.is_section_duration,
    isPauseEnabled: Boolean(quiz.is_pause_enabled),
    showCalculator: quiz.show_calculator,
    testDuration: duration,
    testEndTime: getEndTime(duration),
    randomization: quiz.is_random_quiz ?? randomization.NO_RANDOM_QUIZ,
    sectionOrderingEnabled,
    startTime: quiz.start_time,
    endTime: quiz.end_time,
    testStatus: quiz.status,
    qCount: quiz.qcount,
    isMultilanguage: false,
    showSectionName: !quiz.is_section_duration,
    isSolutionMode,
    ...looks(quiz, isSolutionMode),
    initialSlideValue: currentQuestionIndex || 0,
    isTestScheduled: isOutOfTime(quiz),
    remainingDuration: duration,
    showQuestionMarks: quiz.show_qmarks,
    isTimedQuiz: duration > 0,
    isOfflineMode: quiz.mode === OFFLINE_MODE,
    quizConfig: readRecord(quiz.quiz_config),
    quizLastUpdatedTimeStamp: quiz.updated_at,
    parentProductId: product?.id ?? 0,
    isParentProductFree: product?.is_free ?? false,
    parentCourseType: product?.course_type ?? CourseType.TEST,
  };
}

/**
 * Reads only start_time. The response to a submission has quiz_start_time instead, so startTime is
 * undefined here unless the caller copies the value first. Missing counts and ids become 0.
 */
export const UserQuizInfo = (sent: UserQuizAnswer): Attempt => ({
  id: sent.id,
  attempt: sent.attempt,
  isPaused: sent.is_quiz_paused,
  retakes: sent.retakes ?? 0,
  status: sent.status ?? 0,
  startTime: sent.start_time,
  randomizationQuestionPaperSetId: sent.random_set_id ?? 0,
  submittedTime: sent.submitted_time,
});
