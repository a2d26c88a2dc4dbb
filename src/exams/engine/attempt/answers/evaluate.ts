/*
 * Decides whether an answer is correct and records the result as a flag in its status.
 * `evaluateAnswer` first passes over absent answers, then `isRight` picks the comparison for the
 * question type.
 */
import { QN_TYPE, QUIZ_USER_ACTION } from "@/core/quiz";
import type { Question, UserAnswer } from "../records/models";
import { leadingInteger, leadingNumber } from "../records/parse";

/**
 * Zero must not count as absent, because it is the index of a choice.
 */
const isNothing = (answer: unknown) => answer === undefined || answer === null;

function isSameChoice(given: unknown, right: unknown, isMultiAns?: boolean | number): boolean {
  if (!isMultiAns) return leadingInteger(given) === leadingInteger(right);
  if (!Array.isArray(given) || !Array.isArray(right)) return false;
  // Order doesn't matter, so [2, 0] matches [0, 2]. The length check rejects [0, 2, 3], which has
  // a choice too many.
  return given.length === right.length && right.every((one) => given.includes(one));
}

/**
 * Rounds to two decimals: "3.144" equals 3.14, but "3.146" becomes 3.15.
 */
const toCents = (value: unknown) => leadingNumber(value).toFixed(2);

function isSameNumber(given: unknown, right: unknown): boolean {
  // Without the NaN check, two unreadable values would both become the text "NaN" and match.
  if (typeof right !== "string" || !right.includes("to"))
    return !Number.isNaN(leadingNumber(right)) && toCents(given) === toCents(right);
  const [from, to] = right.split(" to ").map(Number);
  const value = leadingNumber(given);
  // Both ends belong to the range: for "10 to 20", 20 is correct and 20.01 isn't.
  return from <= value && value <= to;
}

const plain = (text: unknown) => String(text).toLowerCase().trim();

function isRight({ answer: given }: Pick<UserAnswer, "answer">, question: Question): boolean {
  const { answer: right, qnType, isMultiAns } = question;
  switch (qnType) {
    case QN_TYPE.MCQ_QUESTION:
    case QN_TYPE.MCQ_V2_QUESTION:
      return isSameChoice(given, right, isMultiAns);
    case QN_TYPE.NUMERIC_QUESTION:
      return isSameNumber(given, right);
    case QN_TYPE.FILL_QUESTION:
      return plain(given) === plain(right);
    default:
      // The server evaluates all other types of questions.
      return false;
  }
}

/** The answer's status, with the `CORRECT` flag added if the answer is correct. */
export function evaluateAnswer(answer: UserAnswer, question: Question): number {
  const { questionStatus } = answer;
  if (isNothing(answer.answer) || isNothing(question.answer)) return questionStatus;
  return isRight(answer, question) ? questionStatus | QUIZ_USER_ACTION.CORRECT : questionStatus;
}
