import { QUIZ_MODE, QUIZ_USER_ACTION } from "@/core/quiz";
import { isRecord } from "@/core/utils";
import type { UserAnswer as Known } from "./models";

/** An answer as the server sends it or a saved file contains it. */
export interface SavedAnswer extends Partial<Known> {
  comment?: unknown;
  comment_attachment?: unknown;
  tempAnswer?: unknown;
}

/**
 * Creates an answer from saved data, or an empty answer if nothing is saved. For written answers, the saved data can
 * contain the comment of the teacher who graded the answer.
 */
export function UserAnswer(saved: SavedAnswer, testMode: number, isSubjective = false): Known {
  const { comment, comment_attachment: commentAttach } = saved;
  const isSaved = Object.keys(saved).length > 0;
  const written = isRecord(saved.answer) ? saved.answer : {};
  return {
    answer: isSubjective && isSaved ? { ...written, comment, commentAttach } : (saved.answer ?? null),
    time_spent: saved.time_spent ?? 0,
    questionStatus: saved.questionStatus ?? QUIZ_USER_ACTION.NOT_VISITED,
    isSolutionMode: testMode === QUIZ_MODE.SOLUTION_MODE,
    mark: Number(saved.mark) || 0,
  };
}
