/*
 * Prepares the state for opening a test, in the order in which the data arrives. The route
 * parameters decide on the test and mode, the reply about the test adds its info, rules and latest
 * attempt, and the reply about the started attempt is then merged into these. Sections and
 * remaining time that the server has saved for an attempt replace the values in the state.
 */
import { getSchoolConfig, isSwitchedOn } from "@/core/config";
import { fetchStatus } from "@/core/constants";
import { EnrollmentState } from "@/core/enums";
import {
  quizSubmissionStatus as attempts,
  LESSON_PLAYER_QUIZ_STATE,
  QUIZ_MODE,
  quizTypes,
  RESULT_TYPE,
  testPlayerState as states,
} from "@/core/quiz";
import type { AttemptAnswer, QuizAnswer, TestInfoAnswer, UserQuizAnswer } from "../records/answers";
import { DefaultTestData } from "../records/initial";
import type { TestData } from "../records/models";
import { readRecord } from "../records/parse";
import { getEndTime, TestInfo, UserQuizInfo } from "../records/testInfo";
import { setError, setTestPlayerStates } from "./screenStates";
import { readRules, setSectionInfo } from "./sections";

/**
 * The values are unknown because they come from the route. `setTestPlayerMode` converts the
 * numbers.
 */
export interface RouteParams {
  mode?: unknown;
  id?: unknown;
  resultType?: unknown;
  qId?: unknown;
  testAction?: unknown;
}

/**
 * "12" gives 12, while missing values and text that isn't a number give 0. For the test id and the
 * mode, 0 then counts as not given.
 */
const toNumber = (value: unknown): number => Number(value) || 0;

/** Reads from the route parameters which test to open, and whether to take it or to show its solutions. */
export function setTestPlayerMode(state: TestData, params: RouteParams = {}): Partial<TestData> {
  const testId = toNumber(params.id);
  // If a test is already open, the parameters are ignored and only the fetch status of the
  // explanation is reset. Opening another test therefore requires that `testId` has been cleared
  // before.
  if (state.testId) {
    const { answerExplanationState } = state;
    return { ...state, answerExplanationState: { ...answerExplanationState, fetchStatus: fetchStatus.IDLE } };
  }
  if (!testId) return DefaultTestData();
  const testMode = (toNumber(params.mode) || QUIZ_MODE.TAKE_MODE) as TestData["testMode"];
  // 0 and 1 give the first result, 2 and above the latest. A missing value becomes NaN, for which
  // the comparison is false, so it gives the latest as well.
  const resultType = Number(params.resultType ?? Number.NaN) < 2 ? RESULT_TYPE.FIRST : RESULT_TYPE.LATEST;
  return {
    testMode,
    testId,
    resultType,
    qid: toNumber(params.qId),
    ...setTestPlayerStates({ ...state, testMode, screenState: states.INITIAL }),
    currentLessonPlayerQuizState: (params.testAction ||
      LESSON_PLAYER_QUIZ_STATE.IDLE) as TestData["currentLessonPlayerQuizState"],
  };
}

/**
 * `undefined` covers learners without an earlier attempt, because the status of the last entry is
 * then undefined.
 */
const orderable: (number | undefined)[] = [undefined, attempts.FRESH_QUIZ, attempts.SUBMITTED_QUIZ];

/** The order of sections can only be chosen before an attempt starts, not while it is in progress. */
export const getSectionOrderingStatus = (quiz: QuizAnswer, earlier?: UserQuizAnswer[] | null): boolean =>
  Boolean(quiz.section_selection) && orderable.includes(earlier?.at(-1)?.status);

/**
 * No request has failed in this case, so the error is put together here.
 */
const noQuestions = () =>
  setError({ errorCode: 0, head: "No Question", errorMessage: "No questions available in this quiz" });

/**
 * Whether the test starts without showing the instructions first. Schools can configure this for practice
 * tests. If the learner has navigated back to the test, it doesn't start by itself, because that would use up
 * a retake.
 */
const beginsAtOnce = ({ test_type }: QuizAnswer, { isReturning }: TestData): boolean =>
  !isReturning &&
  test_type === quizTypes.PRACTICE_QUIZ &&
  isSwitchedOn(getSchoolConfig().open_practice_quiz_in_same_window);

export function setTestInfo(state: TestData, reply: TestInfoAnswer): Partial<TestData> {
  const { quiz, user_quizzes, user_quiz, sections, product, course_type } = reply;
  const isTaking = state.testMode === QUIZ_MODE.TAKE_MODE;
  const hasRules = Boolean(readRecord(quiz.quiz_config)?.isSectionRuleEnabled);
  const isOrdered = getSectionOrderingStatus(quiz, user_quizzes);
  const testInfo = TestInfo(
    ...([quiz, state.testMode, state.currentQuestionIndex, isOrdered, hasRules] as const),
    product,
    course_type,
  );
  // Only taking a test requires questions. Solutions are shown even if the count is 0.
  if (isTaking && !testInfo.qCount) return noQuestions();
  const known = sections ?? [];
  // When a test is taken, the last entry of `user_quizzes` is used as the attempt, otherwise
  // `user_quiz`; without either, the info is built from an empty object. The spread for a test
  // that begins at once has to stay last, because it replaces the SUCCESS status with IDLE and
  // sets the next screen state. If its condition is false, it adds nothing.
  return {
    fetchStatus: fetchStatus.SUCCESS,
    testInfo,
    userQuizInfo: UserQuizInfo((isTaking ? user_quizzes?.at(-1) : user_quiz) ?? {}),
    sectionOrder: quiz.section_selection ? known.map(({ id }) => id) : [],
    sectionRules:
      hasRules && isTaking
        ? Object.fromEntries(known.map((section) => [section.id, readRules(section)]))
        : {},
    urlToken: reply.url_token ?? "",
    ...(isTaking &&
      beginsAtOnce(quiz, state) && { fetchStatus: fetchStatus.IDLE, screenState: states.GET_USER_STATUS }),
  };
}

/**
 * Parses the sections and the remaining time from the JSON text in `submitted_sections`. Values that the text doesn't
 * contain are undefined.
 */
export function readProgress(sent?: string | null) {
  // Missing text gives undefined for both values. A remaining time of 0 is kept, since the type is
  // checked and not whether the value is truthy.
  const { sections, remaining_duration: remaining } = readRecord(sent) ?? {};
  return {
    sections: Array.isArray(sections) ? sections : undefined,
    remaining: typeof remaining === "number" ? remaining : undefined,
  };
}

/** Sets the remaining time that the server has sent. */
export const withTimeLeft = (testInfo: TestData["testInfo"], seconds?: number): TestData["testInfo"] =>
  testInfo && seconds !== undefined
    ? { ...testInfo, testEndTime: getEndTime(seconds), testDuration: seconds, remainingDuration: seconds }
    : testInfo;

/**
 * Without a `user_course` in the reply, the enrolment counts as invalid and has no expiry date.
 */
export const readEnrolment = ({ user_course }: Pick<AttemptAnswer, "user_course">) => ({
  userEnrollmentType: user_course?.activation_type ?? EnrollmentState.INVALID,
  userEnrollmentExpiryDate: user_course?.exam_date ?? null,
});

export function setUserTestInfo(state: TestData, reply: AttemptAnswer): Partial<TestData> {
  const { user_quiz: attempt } = reply;
  // Progress inside the attempt takes precedence over progress at the top level of the reply,
  // which is used only if the former is null or undefined.
  const progress = readProgress(attempt.submitted_sections ?? reply.submitted_sections);
  const sections = progress.sections
    ? setSectionInfo(state, { sections: progress.sections })
    : state.sections;
  // Fields of `userQuizInfo` that aren't listed keep their values. If the attempt names no
  // section, the first one is opened: with the section ids [7, 9] that is 7, and without sections
  // it is 0.
  return {
    userQuizInfo: {
      ...(state.userQuizInfo ?? UserQuizInfo({})),
      id: attempt.id,
      sectionId: attempt.quiz_section_id,
      startTime: attempt.start_time,
      randomizationQuestionPaperSetId: attempt.random_set_id ?? 0,
    },
    sections,
    ...readEnrolment(reply),
    currentTestSectionId: attempt.quiz_section_id || (sections.allIds[0] ?? 0),
    testInfo: withTimeLeft(state.testInfo, progress.remaining),
  };
}
