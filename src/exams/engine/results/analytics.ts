/*
 * Turns an attempt's stored answers and its questions into the figures of a result report, for a
 * whole test or for one section. Both paths merge the question rows first, look up answers by
 * question id and let one shared helper add scores and difficulty totals to a running sum. The
 * whole-test path then takes its counts and score from the attempt record, while the section path
 * derives them from the answers. Time for skipped questions also differs: a remainder of the total
 * time for the test, recorded time for a section.
 */
import { DIFFICULTY_LEVEL } from "@/core/quiz";
import { outcomeOf, readAnswers, toMark } from "./marks";
import type { Analytics, GivenAnswer, ReportAttempt, ReportQuestion } from "./models";
import { mergeDuplicates } from "./rows";

/**
 * A new object is built on each call because the callers add to it in place. The total marks pass
 * through unconverted, so a string stays a string.
 */
const noAnalytics = (totalMarks: number | string = 0): Analytics => ({
  totalQsns: 0,
  totalMarks,
  noOfCorrectAns: 0,
  noOfIncorrectAns: 0,
  noOfSkippedQsn: 0,
  securedMarks: 0,
  totalTimeSpent: 0,
  timeSpentCorrect: 0,
  timeSpentIncorrect: 0,
  timeSpentSkipped: 0,
  totalPositiveScore: 0,
  totalNegativeScore: 0,
  totalSkippedScore: 0,
  timeSpentEasy: 0,
  timeSpentMedium: 0,
  timeSpentIntense: 0,
  securedMarksOnEasyQuestion: 0,
  securedMarksOnMediumQuestion: 0,
  securedMarksOnIntenseQuestion: 0,
});

/**
 * Each level names the two totals that it feeds: time spent and marks secured.
 */
const levels = {
  [DIFFICULTY_LEVEL.EASY]: ["timeSpentEasy", "securedMarksOnEasyQuestion"],
  [DIFFICULTY_LEVEL.MEDIUM]: ["timeSpentMedium", "securedMarksOnMediumQuestion"],
} as const;
/**
 * Fallback pair for a level that isn't in the table above, including a missing level.
 */
const hardest = ["timeSpentIntense", "securedMarksOnIntenseQuestion"] as const;

/**
 * Adds a question's mark to the total score of correct, wrong or skipped questions. If the question has an answer, the
 * totals of its difficulty level are updated, too.
 */
function count(sum: Analytics, question: ReportQuestion, answer?: GivenAnswer): void {
  // A question without an answer counts as skipped, and so does an answer whose outcome is neither
  // correct nor wrong. In both cases the question's negative mark is added, as there is no earned
  // mark to add.
  const outcome = answer ? outcomeOf(answer) : "skipped";
  const mark = toMark(answer?.mark);
  if (outcome === "correct") sum.totalPositiveScore += mark;
  else if (outcome === "wrong") sum.totalNegativeScore += mark;
  else sum.totalSkippedScore += toMark(question.nmark);
  if (!answer) return;
  // The cast only satisfies the type checker. At runtime the level can be another value or
  // undefined, which the fallback handles.
  const [time, marks] = levels[question.level as 1] ?? hardest;
  sum[time] += answer.time_spent ?? 0;
  // Time counts for every given answer, but marks only for correct ones, so a wrong answer doesn't
  // lower the level's secured marks.
  if (outcome === "correct") sum[marks] += mark;
}

/** All time that wasn't spent on answered questions counts as time for skipped questions. */
export function calculateTimeSpent(answers?: string | null, timeTaken?: number | string) {
  const times = { correct: 0, wrong: 0, skipped: 0 };
  const given = Object.values(readAnswers(answers) ?? {});
  for (const answer of given) if (answer) times[outcomeOf(answer)] += answer.time_spent ?? 0;
  const { correct, wrong } = times;
  return {
    timeSpentCorrect: correct,
    timeSpentIncorrect: wrong,
    timeSpentSkipped: given.length ? (Number(timeTaken) || 0) - correct - wrong : 0,
  };
}

/**
 * Statistics of the whole test. The number of correct answers and the score are taken from the server's response
 * instead of being computed here.
 */
export function setAnalytics(
  attempt: ReportAttempt | null | undefined,
  rows: readonly ReportQuestion[] | undefined,
  totalMarks: number | string = "0",
): Analytics {
  const sum = noAnalytics(totalMarks);
  if (!attempt || !rows) return sum;
  const questions = mergeDuplicates(rows);
  const answers = readAnswers(attempt.answers) ?? {};
  for (const question of questions) count(sum, question, answers[question.id]);
  const { correct, partial_corrects, wrong = 0, score, time_taken, answers: text } = attempt;
  // Partially correct answers count as correct, but if either number is missing, the result is 0.
  // With 6 correct, 1 partially correct and 2 wrong out of 10 questions, 1 is skipped.
  const right = correct === undefined || partial_corrects === undefined ? 0 : correct + partial_corrects;
  return {
    ...sum,
    totalQsns: questions.length,
    noOfCorrectAns: right,
    noOfIncorrectAns: wrong,
    noOfSkippedQsn: questions.length - right - wrong,
    securedMarks: score ? toMark(score) : undefined,
    totalTimeSpent: Number(time_taken) || 0,
    ...calculateTimeSpent(text, time_taken),
  };
}

/** Statistics of one section, computed from its answers. */
export function setSectionAnalytics(
  rows: readonly ReportQuestion[],
  attempt?: Pick<ReportAttempt, "answers"> | null,
): Analytics {
  const questions = mergeDuplicates(rows);
  const sum = { ...noAnalytics(), totalQsns: questions.length };
  const answers = readAnswers(attempt?.answers);
  // Unreadable answers leave every figure at 0 except the number of questions.
  if (!answers) return sum;
  let [secured, total] = [0, 0];
  for (const question of questions) {
    const answer = answers[question.id];
    count(sum, question, answer);
    // This has to come before the check for an answer, so that unanswered questions still raise
    // the section's total marks.
    total += toMark(question.pmark);
    if (!answer) continue;
    const [outcome, mark, time] = [outcomeOf(answer), toMark(answer.mark), answer.time_spent ?? 0];
    if (outcome === "correct") {
      sum.noOfCorrectAns += 1;
      sum.timeSpentCorrect += time;
      secured += mark;
    } else if (outcome === "wrong") {
      sum.noOfIncorrectAns += 1;
      sum.timeSpentIncorrect += time;
      // The mark of a wrong answer is stored as an amount to take off: two correct answers with 4
      // each and a wrong one with 1 give 7.
      secured -= mark;
    } else sum.timeSpentSkipped += time;
  }
  return {
    ...sum,
    totalMarks: toMark(total),
    securedMarks: toMark(secured),
    noOfSkippedQsn: questions.length - sum.noOfCorrectAns - sum.noOfIncorrectAns,
    totalTimeSpent: sum.timeSpentCorrect + sum.timeSpentIncorrect + sum.timeSpentSkipped,
  };
}
