/*
 * Works out how the state changes when the learner answers, marks, leaves or restarts questions or
 * looks at a solution. The functions don't modify the state they get, but return the changed
 * fields for the caller to merge. `questionStatus` is a set of bits that they share, so answering
 * and marking change only the bits they are about and keep the rest. Where a function handles a
 * single question without an answer record, it returns an empty object and nothing changes.
 */
import { QUIZ_USER_ACTION as bits, QN_TYPE, testExitType } from "@/core/quiz";
import { evaluateAnswer } from "../answers/evaluate";
import type { Answers, TestData, UserAnswer } from "../records/models";
import { visit } from "./questions";

/**
 * `data` holds the answers by question id. An `answer` of null or undefined clears the stored one.
 */
export interface AnswerUpdate {
  data: Answers;
  options: { id: number; answer: unknown };
}

/**
 * Copies the map and the one record, so the other records stay the same objects. For an unknown id
 * it would create a record with only these fields, which is why callers check first that the
 * record exists.
 */
const change = (answers: Answers, id: number, fields: Partial<UserAnswer>): Answers => ({
  ...answers,
  [id]: { ...answers[id], ...fields },
});

/** Stores the new answer and removes the evaluation of the previous one. */
export function myAnswerUpdate({ data, options: { id, answer } }: AnswerUpdate): Partial<TestData> {
  if (!data[id]) return {};
  // Only null and undefined count as no answer. An empty string, an empty array or 0 counts as
  // answered.
  const isAnswered = answer !== null && answer !== undefined;
  // Other bits stay: clearing the answer of a marked question leaves MARKED and VISITED set.
  const kept = data[id].questionStatus & ~(bits.ANSWERED | bits.CORRECT | bits.PARTIALLY_CORRECT);
  const questionStatus = kept | bits.VISITED | (isAnswered ? bits.ANSWERED : 0);
  const changed = { answer: answer ?? null, isSolutionMode: false, questionStatus };
  return { userAnswersbyId: change(data, id, changed) };
}

export function updateQuestionMarking({ data, id }: { data: Answers; id: number }): Partial<TestData> {
  if (!data[id]) return {};
  const { questionStatus: status } = data[id];
  // Switches the mark on or off. Marking also sets VISITED, and removing the mark leaves that bit
  // as it is.
  const questionStatus = status & bits.MARKED ? status & ~bits.MARKED : status | bits.MARKED | bits.VISITED;
  return { userAnswersbyId: change(data, id, { questionStatus }) };
}

export interface Visit {
  /** Id of the question that the learner leaves. */
  currentQuestionId?: number;
  nextQuestionId?: number;
  nextQuestionIndex?: number;
  /**
   * If it is missing or 0, the current section stays.
   */
  nextSectionId?: number;
  isSolutionMode?: boolean;
  isViewingSolutionForPractiseQuiz?: boolean;
  shouldExit?: boolean;
  /**
   * Subtracted from the seconds since `startTimeStamp`, so that idle time isn't counted.
   */
  totalInactiveSecondsForCurrentQuestion?: number;
}

/**
 * Gives whole seconds: 75.9 seconds with 20 idle give 75 - 20 = 55. A missing start gives 0, and
 * so does a clock that was set back or an idle time longer than the visit.
 */
const secondsSince = (start: number | null, idle = 0): number =>
  Math.max(0, Math.floor((Date.now() - (start ?? Date.now())) / 1000) - idle);

/** Updates the state when the learner goes to another question or leaves the test. */
export function userVisitedQuestion({
  data,
  options,
}: {
  data: TestData;
  options: Visit;
}): Partial<TestData> {
  const { currentQuestionId: id = 0, isSolutionMode, isViewingSolutionForPractiseQuiz } = options;
  const left = data.userAnswersbyId[id];
  // Without a question to leave, none of the options take effect, including the next index and
  // section and the exit.
  if (!id || !left) return {};
  // Time spent reading solutions doesn't count as time spent on the question.
  const isCounted = !isSolutionMode && !isViewingSolutionForPractiseQuiz;
  const seconds = isCounted
    ? secondsSince(data.startTimeStamp, options.totalInactiveSecondsForCurrentQuestion)
    : 0;
  const answers = change(data.userAnswersbyId, id, { time_spent: left.time_spent + seconds });
  // `startTimeStamp` starts anew with each move. Otherwise the seconds just added to this question
  // would be counted again for the next one.
  return {
    userAnswersbyId: visit(visit(answers, id), options.nextQuestionId),
    currentQuestionIndex: options.nextQuestionIndex ?? 0,
    startTimeStamp: Date.now(),
    endOfTest: options.shouldExit ? testExitType.EXIT_BACK : testExitType.NONE,
    currentTestSectionId: options.nextSectionId || data.currentTestSectionId,
  };
}

/** Shows the solution of a single question during a practice test. */
export function setToSolutionMode(state: TestData, { id }: { id: number }): Partial<TestData> {
  const answer = state.userAnswersbyId[id];
  const question = state.questionsById[id];
  if (!answer || !question) return {};
  const questionStatus = evaluateAnswer(answer, question);
  const mark = Number(questionStatus & bits.CORRECT ? question.pmark : question.nmark) || 0;
  const seen = { time_spent: secondsSince(state.startTimeStamp), isSolutionMode: true, mark, questionStatus };
  return { userAnswersbyId: change(state.userAnswersbyId, id, seen) };
}

/** Clears the answers of sections that the learner restarts. The time spent on them is kept. */
export function resetUserAnswer(state: TestData, sectionIds: readonly number[]): Partial<TestData> {
  const { sections, userAnswersbyId } = state;
  // Unknown sections add no ids. Questions without an answer record are filtered out below, since
  // `change` would otherwise create incomplete records for them.
  const ids = sectionIds.flatMap((id) => sections.byId[id]?.questionIds ?? []);
  const empty = { questionStatus: bits.NOT_VISITED, answer: null, isSolutionMode: false };
  return {
    userAnswersbyId: ids
      .filter((id) => userAnswersbyId[id])
      .reduce((answers, id) => change(answers, id, empty), userAnswersbyId),
  };
}

/**
 * Question types whose answer needs one entry for each choice.
 */
const perChoice: readonly number[] = [
  QN_TYPE.MULTI_SOURCE,
  QN_TYPE.MULTIPLE_DROPDOWN,
  QN_TYPE.DROP_DOWN_QUESTION,
];

/** Whether all parts of an answer are filled in. */
export function checkIfAllChoicesAnswered(
  questionType: number,
  choices: readonly unknown[],
  answer?: Record<string, unknown[]> | null,
): boolean {
  // A two-part answer is complete with two entries or with one entry that holds two values: `{ a:
  // [1], b: [2] }` and `{ a: [1, 2] }` pass, `{ a: [1] }` doesn't.
  const parts = Object.values(answer ?? {});
  if (questionType === QN_TYPE.TWO_PART_ANALYSIS)
    return parts.length > 1 || parts.some((part) => part.length > 1);
  // Types outside `perChoice` pass even without an answer. For the others, two entries for three
  // choices aren't enough.
  return !perChoice.includes(questionType) || parts.length === choices.length;
}
