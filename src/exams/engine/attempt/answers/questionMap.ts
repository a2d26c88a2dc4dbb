/*
 * Translates the status flags of a question into a display state, and such a state into the names
 * of a colour and a shape for the question map. Several flags can be set at once, so the order of
 * the checks decides which state wins.
 */
import {
  QUIZ_USER_ACTION as bits,
  type QuestionStat,
  questionStat,
  type SolutionStat,
  solutionStat,
} from "@/core/quiz";

/** Display state of a question while the test is taken. */
export function getQuestionState(status: number): QuestionStat {
  const isAnswered = Boolean(status & bits.ANSWERED);
  const isMarked = Boolean(status & bits.MARKED);
  // Compares the whole value, not a single bit, as the check for VISITED below does.
  if (status === bits.NOT_VISITED) return questionStat.NOT_VISITED;
  if (isAnswered) return isMarked ? questionStat.ANSWERED_MARKED : questionStat.ANSWERED;
  if (isMarked) return questionStat.UNANSWERED_MARKED;
  // SKIPPED is what remains if a question is neither answered nor marked and its status isn't
  // exactly VISITED.
  return status === bits.VISITED ? questionStat.VISITED : questionStat.SKIPPED;
}

export function getSolutionState(status: number): SolutionStat {
  // Must come before the check for ANSWERED. `evaluateAnswer` adds CORRECT to the existing flags,
  // so a correct answer would otherwise show as negative.
  if (status & bits.CORRECT) return solutionStat.POSITIVE;
  if (status & bits.PARTIALLY_CORRECT) return solutionStat.PARTIALLY_CORRECT;
  return status & bits.ANSWERED ? solutionStat.NEGATIVE : solutionStat.SKIPPED;
}

type Looks = Readonly<Record<string, string | undefined>>;

const inSolutions: Looks = {
  positive: "correctAnswer",
  partialCorrect: "correctAnswer",
  negative: "inCorrectAnswer",
  skipped: "notVisited",
};
const whileTaking: Looks = {
  visited: "notAnswered",
  answered: "answered",
  unansweredMarked: "markedForReview",
  answeredMarked: "markedForReview",
  skipped: "notAnswered",
};

/**
 * A state that `inSolutions` lacks falls through to the other table: "visited" gives "notAnswered"
 * in both views.
 */
export const getQuizMapColorVariant = (state: string, isSolutionView: boolean): string =>
  (isSolutionView ? inSolutions[state] : undefined) ?? whileTaking[state] ?? "notVisited";

const vessorShapes: Looks = {
  visited: "vessorUnanswered",
  answered: "vessorAnswered",
  notVisited: "NOT_VISITED",
};
export const getQuizMapShapeVariantForVessorTemplates = (state: string): string =>
  vessorShapes[state] ?? "CIRCULAR";

/**
 * Marked states are listed because the fallback differs from the one above: "skipped" gives
 * "ntaNotVisited" here, but "CIRCULAR" there.
 */
const ntaShapes: Looks = {
  answered: "ntaCommon",
  visited: "ntaCommon",
  unansweredMarked: "CIRCULAR",
  answeredMarked: "CIRCULAR",
};
export const getQuizMapShapeVariantForNtaTemplate = (state: string): string =>
  ntaShapes[state] ?? "ntaNotVisited";
