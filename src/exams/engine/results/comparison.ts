/*
 * Builds the figures that set a learner's result against the topper and the class average. The
 * topper's report reuses the section statistics and breakdowns on the topper's answers, while the
 * average report works from counts of learners stored on each question. Both go through the same
 * walk over the sections that the topper submitted. If stored data can't be read, the affected
 * part becomes a failed status and the other parts of the report are still built. Percentiles are
 * converted separately.
 */
import { apiErrorCodes, fetchStatus } from "@/core/constants";
import { crashReporter } from "@/core/log";
import { readRecord } from "../attempt/records/parse";
import { setSectionAnalytics } from "./analytics";
import { groupByLevel, groupByTag, setDifficultyLevels, setSectionTagLists } from "./breakdowns";
import { readAnswers, toMark } from "./marks";
import type {
  Average,
  AverageBreakdownStats,
  AverageDetails,
  AverageQuizReport,
  Categories,
  ComparisonStats,
  PercentileData,
  ReportAttempt,
  ReportQuestion,
  ReportQuiz,
  ReportSection,
  TopperQuizReport,
  Unreadable,
} from "./models";
import { byPosition, getQsnIdsForSec, isInOrder } from "./rows";

/** A question with the number of learners who answered it correctly, wrongly or not at all. */
interface ClassQuestion extends ReportQuestion {
  no_of_corrects?: number;
  no_of_incorrects?: number;
  no_of_unattempts?: number;
  /**
   * Time of all learners together, which is divided by their number to get an average.
   */
  time_taken?: number;
}

interface Topper extends ReportAttempt {
  answered?: number;
  speed?: number;
}

export interface ComparisonAnswer {
  topper: Topper;
  /**
   * Only the first entry is read. It holds sums over all learners, not averages, and has to be
   * present.
   */
  result_total_stats: { score?: number; time_taken?: number; answered?: number; speed?: number }[];
  total_students?: number;
  questions: ClassQuestion[];
  quiz: ReportQuiz;
  /**
   * Attempt of the learner who views the comparison. It is used to list the question ids of a
   * section.
   */
  user_quiz?: ReportAttempt | null;
}

/** Returns an average, or 0 if there are no values. */
const share = (sum = 0, count = 0): number => (count ? sum / count : 0);

/**
 * Divides the class sums by the number of students. A score sum of 250 for 40 students gives
 * "6.25", a string with two decimals, while the other averages are rounded to whole numbers.
 * Without a student count the averages are 0.
 */
export function setComparisonStats(answer: ComparisonAnswer): ComparisonStats {
  const { topper, total_students: count } = answer;
  const [sum] = answer.result_total_stats;
  return {
    sectionId: topper.quiz_section_id,
    marks: { topper: topper.score, average: share(toMark(sum.score), count).toFixed(2) },
    time: { topper: topper.time_taken, average: Math.round(share(sum.time_taken, count)) },
    noOfQsnAnswered: { topper: topper.answered, average: Math.round(share(sum.answered, count)) },
    speed: { topper: topper.speed, average: Math.round(share(sum.speed, count)) },
  };
}

/** The questions by position, or in the order of the response if the test shuffles its questions. */
const rowsOf = ({ quiz, questions }: ComparisonAnswer): ClassQuestion[] =>
  isInOrder(quiz) ? byPosition(questions) : questions;

/**
 * Reports the problem and returns a failed status in place of the data. Nothing is thrown, so
 * callers can put the result straight into the field that would hold the data.
 */
function unreadable(what: string): Unreadable {
  crashReporter.notify(new Error(`The topper's ${what} can't be read`));
  const error = { errorMessage: "Something Went Wrong", errorCode: apiErrorCodes.JS_ERROR };
  return { fetchStatus: fetchStatus.FAILED, error };
}

/**
 * The sections that the topper has submitted. If they are missing, results can only be compared by tag and by
 * difficulty level, not by section.
 */
function sectionsOf({ topper }: ComparisonAnswer): ReportSection[] | undefined {
  const sections = readRecord(topper.submitted_sections)?.sections;
  // An empty array is valid and leads to empty categories. Anything that isn't an array counts as
  // missing.
  return Array.isArray(sections) ? sections : undefined;
}

function bySection<Section>(
  answer: ComparisonAnswer,
  build: (section: ReportSection, rows: ClassQuestion[], questionIds: number[]) => Section,
): Categories<Section> | Unreadable {
  const rows = rowsOf(answer);
  const sections = sectionsOf(answer);
  // This affects the average report as well, since its sections also come from the topper's
  // record.
  if (!sections) return unreadable("sections");
  const entries = sections.map((section) => {
    const own = rows.filter((row) => row.quiz_section_id === section.id);
    // The ids are taken from all rows and the viewing learner's attempt, not from the topper's,
    // which matches the call for the learner's own report.
    const ids = getQsnIdsForSec(rows, section.id, answer.quiz, answer.user_quiz);
    return [section.id, build(section, own, ids)] as const;
  });
  // The separate id list is needed for order: an object lists integer keys in ascending order, so
  // sections 12 and 7 would come out as 7 and 12.
  return { byCategoryId: Object.fromEntries(entries), allCategoryIds: sections.map(({ id }) => id) };
}

function setTimeSpent(
  rows: readonly ClassQuestion[],
  { answers: text }: Topper,
): AverageDetails | Unreadable {
  const answers = readAnswers(text);
  if (!answers) return unreadable("answers");
  // Questions that the topper didn't answer are left out, while an answer without a recorded time
  // gets 0.
  const times = rows.flatMap(({ id }) => (answers[id] ? [[id, answers[id].time_spent ?? 0]] : []));
  return { byQuestionId: Object.fromEntries(times) };
}

export function setTopperQuizReport(answer: ComparisonAnswer): TopperQuizReport {
  const { topper } = answer;
  const rows = rowsOf(answer);
  // The same three functions run on each section's own rows and, for tags and levels, once more on
  // all rows.
  return {
    categories: bySection(answer, ({ id, duration }, own, questionIds) => ({
      ...{ id, duration, questionIds },
      analytics: setSectionAnalytics(own, topper),
      tagLists: setSectionTagLists(own, topper),
      difficultyLevels: setDifficultyLevels(own, topper),
    })),
    tagLists: setSectionTagLists(rows, topper),
    allQuestionTimeSpent: setTimeSpent(rows, topper),
    difficultyLevels: setDifficultyLevels(rows, topper),
  };
}

/**
 * Learners who gave an answer. The examples below use a question with 30 correct, 10 wrong and 10
 * missing answers, so this is 40.
 */
const answeredBy = ({ no_of_corrects: right = 0, no_of_incorrects: wrong = 0 }: ClassQuestion) =>
  right + wrong;
/**
 * Adds the learners who left the question out, which makes 50 in the example.
 */
const seenBy = (row: ClassQuestion) => answeredBy(row) + (row.no_of_unattempts ?? 0);
/**
 * Share from 0 to 1 among those who answered: 30 / 40 = 0.75. It is 0 if nobody answered.
 */
const rightShare = (row: ClassQuestion) => share(row.no_of_corrects, answeredBy(row));

const forEach = (rows: readonly ClassQuestion[], figure: (row: ClassQuestion) => number): AverageDetails => ({
  byQuestionId: Object.fromEntries(rows.map((row) => [row.id, figure(row)])),
});
/**
 * A percentage, 75 in the example.
 */
export const setAverageAccuracy = (rows: readonly ClassQuestion[]) =>
  forEach(rows, (row) => rightShare(row) * 100);
/**
 * Divides by everyone who was given the question, not just those who answered: a total time of
 * 1000 gives 1000 / 50 = 20.
 */
export const setAverageTimeSpent = (rows: readonly ClassQuestion[]) =>
  forEach(rows, (row) => share(row.time_taken, seenBy(row)));
/**
 * Share of correct answers times the positive mark, so 0.75 * 4 = 3. Marks lost through wrong
 * answers don't enter.
 */
export const setAverageScore = (rows: readonly ClassQuestion[]) =>
  forEach(rows, (row) => rightShare(row) * Number(row.pmark ?? 0));

/** Average results of all learners. A question that nobody answered counts as 0 in each average. */
function summarise(rows: ClassQuestion[]): AverageBreakdownStats {
  // The filter matters for time: learners may have spent time on a question that nobody answered,
  // and that time is left out. Accuracy and score would be 0 for such a question anyway.
  const answered = rows.filter((row) => answeredBy(row) > 0);
  // Divides by the number of all rows, not of the answered ones. One question with a share of 0.75
  // and one without answers give an accuracy of 37.5.
  const mean = (figure: (row: ClassQuestion) => number) =>
    share(
      answered.reduce((sum, row) => sum + figure(row), 0),
      rows.length,
    );
  return {
    qnIds: rows.map(({ id }) => id),
    accuracy: toMark(mean(rightShare) * 100),
    timeSpent: mean((row) => share(row.time_taken, seenBy(row))),
    score: mean((row) => rightShare(row) * Number(row.pmark ?? 0)),
  };
}
export const setAverageTagLists = (rows: readonly ClassQuestion[]) => groupByTag(rows, summarise);
export const setAverageDifficultyLevels = (rows: readonly ClassQuestion[]) => groupByLevel(rows, summarise);

export function setAverageQuizReport(answer: ComparisonAnswer): AverageQuizReport {
  const rows = rowsOf(answer);
  return {
    categories: bySection(
      answer,
      ({ id }, own, questionIds): Average => ({
        ...{ id, questionIds },
        accuracy: setAverageAccuracy(own),
        timeSpent: setAverageTimeSpent(own),
        score: setAverageScore(own),
        tagLists: setAverageTagLists(own),
        difficultyLevels: setAverageDifficultyLevels(own),
      }),
    ),
    tagLists: setAverageTagLists(rows),
    allQuestionsTimeSpent: setAverageTimeSpent(rows),
    difficultyLevels: setAverageDifficultyLevels(rows),
  };
}

export interface PercentileAnswer {
  my_percentile?: number | string | null;
  eligible_for_percentile_student?: unknown;
  quiz_sections: { id: number; section_percentile?: number | string | null }[];
}

/**
 * A missing percentile stays null, so that it can be told apart from a percentile of 0.
 */
const percent = (value?: number | string | null) =>
  value === undefined || value === null ? null : toMark(value);

export const setPercentileData = (answer: PercentileAnswer): PercentileData => ({
  byId: Object.fromEntries(
    answer.quiz_sections.map(({ id, section_percentile }) => [id, { percent: percent(section_percentile) }]),
  ),
  myPercentile: percent(answer.my_percentile),
  eligibleForPercent: answer.eligible_for_percentile_student,
});
