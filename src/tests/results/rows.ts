import { randomization } from "@/core/quiz";
import { shuffleBySeed } from "@/core/utils";
import type { QuizReport, ReportAttempt, ReportQuestion, ReportQuiz } from "./models";

// A question stands in a row for each of its tags. What a test or a section counts, counts it once.

const startSeconds = (time?: string): number => Math.round(Date.parse(time ?? "") / 1000) || 0;

/** The same for an attempt on every device. */
export const seedOf = (quiz: ReportQuiz, attempt?: ReportAttempt | null): number =>
  (attempt?.id ?? 0) + (quiz.id ?? 0) + startSeconds(attempt?.startTime ?? attempt?.start_time);

export const byPosition = (rows: readonly ReportQuestion[]): ReportQuestion[] =>
  rows.toSorted((a, b) => (a.position ?? 0) - (b.position ?? 0));

/** Whether the questions stand in the order of their positions. */
export const isInOrder = ({ is_random_quiz: kind }: ReportQuiz): boolean =>
  kind !== randomization.RULES_RANDOM_QUIZ && kind !== randomization.SHUFFLED_QUIZ;

export const mergeDuplicates = (rows: readonly ReportQuestion[]): ReportQuestion[] =>
  [...new Map(rows.toReversed().map((row) => [row.id, row])).values()].reverse();

/** The questions of a section in the order in which the learner had them. */
export function getQsnIdsForSec(
  rows: readonly ReportQuestion[],
  sectionId: number,
  quiz?: ReportQuiz,
  attempt?: ReportAttempt | null,
): number[] {
  const isShuffled = quiz?.is_random_quiz === randomization.SHUFFLED_QUIZ && attempt;
  const ordered = isShuffled
    ? shuffleBySeed(rows, seedOf(quiz, attempt))
    : quiz && isInOrder(quiz)
      ? byPosition(rows)
      : rows;
  return [...new Set(ordered.filter((row) => row.quiz_section_id === sectionId).map(({ id }) => id))];
}

/** Each question once, section by section. */
export function setQuestionOrdering({
  quiz,
  user_quiz,
  questions,
  quiz_sections,
}: QuizReport): ReportQuestion[] {
  const first = new Map(questions.toReversed().map((row) => [row.id, row]));
  return (quiz_sections ?? []).flatMap(({ id }) => {
    const own = questions.filter((row) => row.quiz_section_id === id);
    return getQsnIdsForSec(own, id, quiz, user_quiz).map((question) => first.get(question) as ReportQuestion);
  });
}
