/*
 * Assembles the full result page data of one learner from the server's report. The questions are
 * put in order first. That list feeds the question details and the whole-test statistics, while
 * sections, tags and difficulty levels use a copy sorted by position if the test keeps its order.
 * Most fields get a default when there is no attempt, so the result has the same shape either way.
 * Small helpers at the end derive the revaluation state, the result type and whether a result is
 * still to come.
 */
import { OfflineQuizEvaluationStatus, type ResultType } from "@/core/enums";
import { QN_TYPE, RESULT_TYPE, randomization, TopicAnalytics } from "@/core/quiz";
import { isRecord, type PlainRecord, safeJsonParse, shuffleBySeed, timeAtSchool, toDate } from "@/core/utils";
import { seedOf } from "../attempt/records/order";
import { readRecord } from "../attempt/records/parse";
import { setAnalytics, setSectionAnalytics } from "./analytics";
import { setDifficultyLevels, setSectionTagLists } from "./breakdowns";
import { readAnswers } from "./marks";
import type {
  Categories,
  Category,
  GivenAnswer,
  QuestionDetails,
  Questions,
  QuizReport,
  ReportAttempt,
  ReportQuestion,
  ReportQuiz,
  ReportSection,
  TestConfig,
  TestResultDetails,
} from "./models";
import { byPosition, getQsnIdsForSec, isInOrder, setQuestionOrdering } from "./rows";

/**
 * Parses the choices of a question for the report. Unlike `GetChoices` in `attempt/records/choices.ts`, this function
 * leaves the URLs in the choices unchanged.
 */
export function GetChoices(
  text: string | null | undefined,
  isShuffled: boolean,
  seed: number,
): PlainRecord[] {
  const stored = text ? safeJsonParse(text) : undefined;
  // Text that doesn't hold an array gives no choices, and entries that aren't records are dropped.
  // The index is set after this filter and before shuffling, so it still tells a choice's original
  // place when the order changes.
  const choices = (Array.isArray(stored) ? stored : [])
    .filter(isRecord)
    .map((choice, optionIndex) => ({ ...choice, optionIndex }));
  return isShuffled ? shuffleBySeed(choices, seed) : choices;
}

/**
 * Question types whose answer is used as stored. For other types it is parsed as JSON. The element
 * type includes undefined so that a question without a type can be looked up.
 */
const plainKeys: readonly (number | undefined)[] = [
  QN_TYPE.FILL_QUESTION,
  QN_TYPE.SUBJECTIVE_QUESTION,
  QN_TYPE.NUMERIC_QUESTION,
];

function keyOf({ qtype, answer }: ReportQuestion): unknown {
  if (plainKeys.includes(qtype)) return answer;
  // A blank or missing answer gives null, and so does text whose parsed value is null or
  // undefined.
  return typeof answer === "string" && answer.trim() ? (safeJsonParse(answer) ?? null) : null;
}

function toDetails(row: ReportQuestion, choices: PlainRecord[], given?: GivenAnswer): QuestionDetails {
  // Attachment and comment are kept for subjective questions only. For other types they are null
  // even if the answer has them.
  const isWritten = row.qtype === QN_TYPE.SUBJECTIVE_QUESTION;
  return {
    id: row.id,
    sectionId: row.quiz_section_id,
    marks: given?.mark ?? 0,
    userAnswer: given?.answer ?? null,
    categoryId: row.quiz_section_id,
    timeSpent: given?.time_spent ?? 0,
    qnType: row.qtype,
    positiveMark: row.pmark,
    negativeMark: row.nmark,
    qnTagDetails: [{ [String(row.tag_id)]: row.qtag }],
    qnStat: given?.questionStatus ?? 0,
    position: row.position,
    qText: row.qtext,
    answer: keyOf(row),
    isMultiAns: row.multi_answer,
    choices,
    attachment: isWritten ? (given?.comment_attachment ?? null) : null,
    comment: isWritten ? (given?.comment ?? null) : null,
    evaluationCriteria: choices.map((choice) => ({ text: choice.option_text, mark: choice.group_name })),
  };
}

export function setQuestions(
  attempt: ReportAttempt | null | undefined,
  rows: readonly ReportQuestion[],
  quiz: ReportQuiz,
): Questions {
  const isShuffled = Boolean(readRecord(quiz.quiz_config)?.isAnswerShuffleEnabled);
  const answers = readAnswers(attempt?.answers) ?? {};
  // Adding the question's id to the attempt's seed gives each question a seed of its own, so
  // questions with equally many choices don't all share one order.
  const details = rows.map((row) =>
    toDetails(row, GetChoices(row.choices, isShuffled, seedOf(attempt, quiz.id) + row.id), answers[row.id]),
  );
  const written = details.filter(({ qnType }) => qnType === QN_TYPE.SUBJECTIVE_QUESTION);
  // Each entry is a shallow copy. An essay question therefore appears as two separate objects, one
  // in each lookup, and replacing a field in one doesn't change the other.
  const byId = (some: QuestionDetails[]) => Object.fromEntries(some.map((one) => [one.id, { ...one }]));
  return {
    byQuestionId: byId(details),
    allQuestionIds: details.map(({ id }) => id),
    essayQuestionById: byId(written),
    allEssayQuestionIds: written.map(({ id }) => id),
  };
}

export function setTestConfig({ quiz, user_quiz, evaluation, course_details }: QuizReport): TestConfig {
  return {
    id: quiz.id,
    isViewSolutionsEnabled: quiz.check_ans === 1,
    isPercentileEnabled: quiz.percentile,
    isRetakeAllowed: quiz.allow_retake,
    isLeaderboardEnabled: quiz.is_leaderboard_enabled,
    resultTime: quiz.result_time,
    quizName: quiz.title,
    labelType: quiz.option_label,
    isRandomRulesApplied: quiz.is_random_quiz === randomization.RULES_RANDOM_QUIZ,
    courseId: course_details?.course_id ?? 0,
    courseCertificateEnabled: course_details?.course_certificate_enabled ?? false,
    referenceSheet: quiz.reference_sheet,
    testType: quiz.test_type,
    answerSheet: user_quiz?.answer_sheet_url ?? null,
    evaluatedAnswerSheet: evaluation?.evaluated_answer_sheet ?? null,
    userQuizId: user_quiz?.id ?? 0,
    remarks: evaluation?.remarks ?? null,
    revaluationCount: user_quiz?.revaluation_count ?? 0,
  };
}

/** Flags strong and weak sections. Sections in between get no flag. */
function flagsOf(secured = 0, marks = 0): Pick<Category, "isHighestScore" | "isLowestScore"> {
  // Secured marks as a percentage: 45 of 60 gives 75. If both are 0, the result is NaN, both
  // comparisons fail and the section gets no flag.
  const share = (secured / marks) * 100;
  // Both limits are exclusive, so a share exactly on a limit gets no flag.
  if (share > TopicAnalytics.EXCELLENT) return { isHighestScore: true };
  return share < TopicAnalytics.POOR ? { isLowestScore: true } : {};
}

export function setCategories(
  sections: readonly ReportSection[] | null | undefined,
  rows: readonly ReportQuestion[],
  attempt: ReportAttempt | null | undefined,
  quiz: ReportQuiz,
): Categories<Category> {
  const known = sections ?? [];
  const categories = known.map(({ id, name, qcount, duration, marks }): Category => {
    // Statistics need just the section's own rows, whereas the id list below is worked out from
    // all rows together with the quiz and the attempt.
    const own = rows.filter((row) => row.quiz_section_id === id);
    const analytics = setSectionAnalytics(own, attempt);
    return {
      ...{ id, name, noOfQns: qcount, duration, marks, analytics },
      questionIds: getQsnIdsForSec(rows, id, quiz, attempt),
      tagLists: setSectionTagLists(own, attempt),
      difficultyLevels: setDifficultyLevels(own, attempt),
      ...flagsOf(analytics.securedMarks, marks),
    };
  });
  return {
    byCategoryId: Object.fromEntries(categories.map((category) => [category.id, category])),
    allCategoryIds: known.map(({ id }) => id),
  };
}

export function setTestResultDetails(report: QuizReport): TestResultDetails {
  const { quiz, user_quiz: attempt, quiz_sections } = report;
  const ordered = setQuestionOrdering(report);
  // Tag lists follow the order in which tags first appear, so this choice decides the order of the
  // tags in the report.
  const rows = isInOrder(quiz) ? byPosition(ordered) : ordered;
  return {
    questions: setQuestions(attempt, ordered, quiz),
    testConfig: setTestConfig(report),
    analytics: setAnalytics(attempt, ordered, quiz.marks),
    resultStatus: report.result_status,
    testAnalyticsLevel: report.test_analytics_level,
    testGrades: quiz.grades ? (safeJsonParse(quiz.grades) ?? null) : null,
    categories: setCategories(quiz_sections, rows, attempt, quiz),
    totalStudents: report.total_students,
    supplementContentId: quiz.supplement_content_id || null,
    attempt: attempt?.attempt ?? 0,
    retakes: attempt?.retakes ?? 0,
    speed: attempt?.speed ?? 0,
    isLatestAttempt: attempt?.is_latest_attempt ?? true,
    accuracy: attempt?.accuracy ?? 0,
    tagLists: setSectionTagLists(rows, attempt),
    difficultyLevels: setDifficultyLevels(rows, attempt),
    userQuizEvaluationStatus: attempt?.evaluation_status,
    quizSections: quiz_sections,
  };
}

/**
 * False if there is no attempt.
 */
export const setRevaluationStatus = ({ user_quiz }: Pick<QuizReport, "user_quiz">): boolean =>
  user_quiz?.evaluation_status === OfflineQuizEvaluationStatus.REVALUATION;

/** Result type for the given number of attempts. */
export function setQuizReportResultType(count: unknown): ResultType {
  // Covers 0, a missing count and text that isn't a number. After that, 1 is the first result, and
  // 2 or "3" the latest.
  if (!Number(count)) return RESULT_TYPE.INVALID;
  return Number(count) < 2 ? RESULT_TYPE.FIRST : RESULT_TYPE.LATEST;
}
export const setResultType = (attempt?: Pick<ReportAttempt, "attempt"> | null): ResultType =>
  setQuizReportResultType(attempt?.attempt);

/**
 * The check for a time comes first, so an absent one is never parsed. A result due exactly now no
 * longer counts as scheduled.
 */
export const isResultScheduled = (resultTime?: string | null): boolean =>
  Boolean(resultTime) && toDate(resultTime as string).getTime() > timeAtSchool();
