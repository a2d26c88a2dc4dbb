/*
 * Splits questions into groups by tag or by difficulty level and summarises each group. The
 * grouping functions take the summary as a callback, so the same grouping serves one learner's
 * answers here and class averages in the comparison code. Each result pairs an object of summaries
 * with a list of its keys, and that list carries the order. If an attempt's answers can't be read,
 * the result has no groups at all.
 */
import { outcomeOf, readAnswers, toMark } from "./marks";
import type {
  BreakdownStats,
  DifficultyLevels,
  GivenAnswers,
  ReportAttempt,
  ReportQuestion,
  TagLists,
} from "./models";

/**
 * Rows keep their order within a group, and the map keeps groups in the order in which their keys
 * first appear.
 */
function group<Key>(rows: readonly ReportQuestion[], keyOf: (row: ReportQuestion) => Key) {
  const groups = new Map<Key, ReportQuestion[]>();
  for (const row of rows) groups.set(keyOf(row), [...(groups.get(keyOf(row)) ?? []), row]);
  return groups;
}

/**
 * Questions with an empty or missing tag share this group with any that are really tagged so.
 */
const UNTAGGED = "others";

/** Groups questions by tag, in the order in which the tags first appear. */
export function groupByTag<Stats>(
  rows: readonly ReportQuestion[],
  summarise: (rows: ReportQuestion[]) => Stats,
): TagLists<Stats> {
  const groups = group(rows, ({ qtag }) => qtag || UNTAGGED);
  return {
    byTagName: Object.fromEntries([...groups].map(([tag, own]) => [tag, summarise(own)])),
    allTagNames: [...groups.keys()],
  };
}

/** Groups questions by difficulty level. Questions without a level come last. */
export function groupByLevel<Stats>(
  rows: readonly ReportQuestion[],
  summarise: (rows: ReportQuestion[]) => Stats,
): DifficultyLevels<Stats> {
  const groups = group(rows, ({ level }) => level);
  // Object keys are strings while the list keeps the raw levels, so a question without a level is
  // found under "undefined". Sorting puts undefined last by definition.
  return {
    byDifficultyLevel: Object.fromEntries([...groups].map(([level, own]) => [String(level), summarise(own)])),
    allDifficultyLevels: [...groups.keys()].sort(),
  };
}

/**
 * Takes the answers first and returns a function of the rows, which is the shape that the grouping
 * functions expect.
 */
const summarise = (answers: GivenAnswers) => (rows: ReportQuestion[]) => {
  const sum: BreakdownStats = {
    qnIds: rows.map(({ id }) => id),
    score: 0,
    time: 0,
    totalMarks: 0,
    noOfCorrectAns: 0,
    noOfIncorrectAns: 0,
  };
  for (const { id, pmark } of rows) {
    // Added before the answer is looked up, so the total covers unanswered questions, too.
    sum.totalMarks += toMark(pmark);
    const answer = answers[id];
    if (!answer) continue;
    const outcome = outcomeOf(answer);
    // Counts for any given answer, even one whose outcome is skipped.
    sum.time += answer.time_spent ?? 0;
    if (outcome === "correct") {
      sum.score += toMark(answer.mark);
      sum.noOfCorrectAns += 1;
    } else if (outcome === "wrong") {
      // A correct answer with 4 marks and a wrong one with 1 give a score of 3, which can fall
      // below 0 if wrong answers prevail.
      sum.score -= toMark(answer.mark);
      sum.noOfIncorrectAns += 1;
    }
  }
  return sum;
};

type Attempt = Pick<ReportAttempt, "answers"> | null | undefined;

export function setSectionTagLists(
  rows: readonly ReportQuestion[],
  attempt: Attempt,
): TagLists<BreakdownStats> {
  const answers = readAnswers(attempt?.answers);
  // Passing no rows gives empty lists instead of groups full of zeros.
  return groupByTag(answers ? rows : [], summarise(answers ?? {}));
}

export function setDifficultyLevels(
  rows: readonly ReportQuestion[],
  attempt: Attempt,
): DifficultyLevels<BreakdownStats> {
  const answers = readAnswers(attempt?.answers);
  return groupByLevel(answers ? rows : [], summarise(answers ?? {}));
}
