import { randomization } from "@/core/quiz";
import { seedOf, shuffleGroups } from "../attempt/records/order";
import type { QuizReport, ReportAttempt, ReportQuestion, ReportQuiz } from "./models";

export const byPosition = (rows: readonly ReportQuestion[]): ReportQuestion[] =>
  [...rows].sort((a, b) => (a.position ?? 0) - (b.position ?? 0));

/** Whether the test shows its questions in the order of their positions, and not in a random order. */
export const isInOrder = ({ is_random_quiz: kind }: ReportQuiz): boolean =>
  kind !== randomization.RULES_RANDOM_QUIZ && kind !== randomization.SHUFFLED_QUIZ;

/** A report contains a question once for each of its tags, but totals must count each question only once. */
export const mergeDuplicates = (rows: readonly ReportQuestion[]): ReportQuestion[] =>
  [...new Map([...rows].reverse().map((row) => [row.id, row])).values()].reverse();

/** Ids of the questions of a section, in the order in which the learner saw them. */
export function getQsnIdsForSec(
  rows: readonly ReportQuestion[],
  sectionId: number,
  quiz?: ReportQuiz,
  attempt?: ReportAttempt | null,
): number[] {
  const own = rows.filter((row) => row.quiz_section_id === sectionId);
  const ordered = quiz && isInOrder(quiz) ? byPosition(own) : own;
  const ids = [...new Set(ordered.map(({ id }) => id))];
  if (quiz?.is_random_quiz !== randomization.SHUFFLED_QUIZ || !attempt) return ids;
  const groups = new Map(own.map(({ id, question_group_id: group }) => [id, group || 0]));
  return shuffleGroups(ids, (id) => groups.get(id) ?? 0, seedOf(attempt, quiz.id));
}

/** Returns each question once, section by section. */
export function setQuestionOrdering({
  quiz,
  user_quiz,
  questions,
  quiz_sections,
}: QuizReport): ReportQuestion[] {
  const first = new Map([...questions].reverse().map((row) => [row.id, row]));
  return (quiz_sections ?? []).flatMap(({ id }) => {
    const own = questions.filter((row) => row.quiz_section_id === id);
    return getQsnIdsForSec(own, id, quiz, user_quiz).map((question) => first.get(question) as ReportQuestion);
  });
}
