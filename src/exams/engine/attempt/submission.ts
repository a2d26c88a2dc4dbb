/*
 * Prepares the data for submitting a test and for the screens around it: the answers to send, the
 * counts for the summary, schedule texts and the grade of a score. The status of a question is a
 * set of bits, so a question can be answered and marked at once. Nothing is stored here, and the
 * only side effect is the report of a missing answer.
 */
import { crashReporter } from "@/core/log";
import {
  quizSubmissionStatus as attempts,
  QUIZ_USER_ACTION as bits,
  QN_TYPE,
  RESULT_TYPE,
} from "@/core/quiz";
import { formatDate, type TimeValue } from "@/core/utils";
import type { Answers, Sections, UserAnswer } from "./records/models";

type SentAnswer = Omit<UserAnswer, "isSolutionMode">;

/** The answers to submit. Questions that the learner hasn't seen are left out. */
export function getSubmissionObj(
  answers: Answers,
  questionIds: readonly number[],
): Record<number, SentAnswer> {
  const sent: Record<number, SentAnswer> = {};
  for (const id of questionIds) {
    const answer = answers[id];
    // A missing answer is reported but doesn't stop the loop, so the remaining answers are still
    // sent.
    if (!answer) crashReporter.notify(new Error("Quiz submission failed for the quiz"));
    else if (answer.questionStatus !== bits.NOT_VISITED) {
      // Leaves `isSolutionMode` out of a copy. The answer in the state keeps it.
      const { isSolutionMode: _, ...kept } = answer;
      sent[id] = kept;
    }
  }
  return sent;
}

/** For offline tests, the answers are on the uploaded sheet, so all questions are sent as answered. */
export const getSubmissionObjectForOfflineQuiz = (
  questionIds: readonly number[],
): Record<number, SentAnswer> =>
  Object.fromEntries(
    questionIds.map((id) => [id, { answer: null, time_spent: 0, questionStatus: bits.ANSWERED, mark: 0 }]),
  );

const none = { totalQ: 0, answered: 0, unAnsMarked: 0, allMarked: 0, skipped: 0, notVisited: 0 };
type Counts = typeof none;

/**
 * `answered`, `unAnsMarked` and `skipped` exclude each other and add up to `totalQ`. `allMarked`
 * and `notVisited` overlap with them: a question that is both answered and marked counts in
 * `answered` and `allMarked`.
 */
function countOf(status: number): Counts {
  const isAnswered = Boolean(status & bits.ANSWERED);
  const isMarked = Boolean(status & bits.MARKED);
  return {
    totalQ: 1,
    answered: Number(isAnswered),
    unAnsMarked: Number(!isAnswered && isMarked),
    allMarked: Number(isMarked),
    skipped: Number(!isAnswered && !isMarked),
    notVisited: Number(status === bits.NOT_VISITED),
  };
}

/**
 * Must return a new object, because `none` is the start value of each sum. Adding in place would
 * carry counts over into the next section.
 */
const add = (sum: Counts, more: Counts): Counts => ({
  totalQ: sum.totalQ + more.totalQ,
  answered: sum.answered + more.answered,
  unAnsMarked: sum.unAnsMarked + more.unAnsMarked,
  allMarked: sum.allMarked + more.allMarked,
  skipped: sum.skipped + more.skipped,
  notVisited: sum.notVisited + more.notVisited,
});

/** Counts answered, marked and skipped questions for the summary before the submission. */
export function getPreSubmissiondata({ allIds, byId }: Sections, answers: Answers) {
  const allSectionalAnalytics = allIds.map((id) => {
    // A question without an answer entry gets the status 0, which counts as skipped.
    const counts = byId[id].questionIds.map((question) => countOf(answers[question]?.questionStatus ?? 0));
    return { name: byId[id].name, id, ...counts.reduce(add, none) };
  });
  // The totals are added up from the sections. `add` picks out the counts, so the names and ids of
  // the sections don't get into the totals.
  return { overallAnalytics: allSectionalAnalytics.reduce<Counts>(add, none), allSectionalAnalytics };
}

export const getDateTime = (moment: TimeValue) => ({
  date: formatDate(moment, "MMMM Do YYYY"),
  time: formatDate(moment, "hh:mm:ss a"),
});

export function getQuizSchedule(start: TimeValue, end: TimeValue) {
  const [from, to] = [getDateTime(start), getDateTime(end)];
  return { startDate: from.date, startTime: from.time, endDate: to.date, endTime: to.time };
}

/**
 * Hours stay in the minutes: 3725 seconds give 62 minutes and 5 seconds.
 */
export const testTemplateConvertSecToTime = (seconds: number) => {
  const minutes = Math.floor(seconds / 60);
  return { minutes, seconds: seconds - minutes * 60 };
};

/**
 * A missing status and a status of 0 both give false.
 */
export const showResultOverview = (status?: number | null): boolean =>
  Boolean(status) && status !== attempts.INPROGRESS_QUIZ;

export const isValidAttemptSubmitted = (resultType: number, first?: number, latest?: number): boolean =>
  (resultType === RESULT_TYPE.FIRST ? first : latest) !== attempts.INPROGRESS_QUIZ;

const names: Record<number, string> = {
  [QN_TYPE.MCQ_QUESTION]: "MCQ_QUESTION",
  [QN_TYPE.NUMERIC_QUESTION]: "NUMERIC_QUESTION",
  [QN_TYPE.SUBJECTIVE_QUESTION]: "SUBJECTIVE_QUESTION",
  [QN_TYPE.FEEDBACK_QUESTION]: "FEEDBACK_QUESTION",
  [QN_TYPE.FILL_QUESTION]: "FILL_QUESTION",
};
export const getQuestionTypeName = (type: number): string => `QN_TYPE.${names[type] ?? "UNKNOWN"}`;

/**
 * Rounds to two decimals by scaling first: 1 of 3 gives 3333.33, rounded 3333, and so 33.33.
 * `total` must not be 0, since 0 of 0 gives NaN, which fits no grade.
 */
export const getPercentage = (total: number, value: number): number =>
  Math.round((value * 10_000) / total + Number.EPSILON) / 100;

interface Grade {
  from_percent: number;
  to_percent: number;
}

/** The first grade whose range contains the score. */
export function getGrades<Band extends Grade>(
  grades: readonly Band[] | null | undefined,
  score: number,
  total: number,
): Band | null {
  const percent = getPercentage(total, score);
  // Both limits belong to the range, so with the grades 0 to 40 and 40 to 60, a score of 40
  // percent gets the one listed first. A negative percentage fits a grade that starts at 0 or
  // below.
  const fits = ({ from_percent: from, to_percent: to }: Band) =>
    (percent < 0 && from <= 0) || (percent >= from && percent <= to);
  return grades?.find(fits) ?? null;
}
