/*
 * Turns the reply with the questions of a test into the state in which the learner can answer
 * them. The questions are first assigned to sections, then built together with their groups, and
 * then ordered as sent, by position or by a seeded shuffle. The given state is never changed; the
 * functions return new objects. The solutions are built with the same helpers, so a change to the
 * order here changes it there too.
 */
import { QUIZ_USER_ACTION, randomization } from "@/core/quiz";
import type { GroupAnswer, QuestionAnswer, QuestionsAnswer } from "../records/answers";
import type { Answers, Question as Known, Sections, TestData } from "../records/models";
import { seedOf, shuffleGroups } from "../records/order";
import { Question } from "../records/question";
import { UserAnswer } from "../records/userAnswer";
import { setError } from "./screenStates";

/**
 * Entries with the same group id are merged, and fields of the later entry win: `{ id: 5, a: 1 }`
 * and `{ id: 5, b: 2 }` become one group with both fields. A missing list gives an empty object.
 */
export const groupsOf = ({ question_groups }: QuestionsAnswer): Record<number, GroupAnswer> => {
  const groups: Record<number, GroupAnswer> = {};
  for (const group of question_groups ?? []) groups[group.id] = { ...groups[group.id], ...group };
  return groups;
};

/**
 * Puts each id at the index `position - 1`, so ids 7 and 8 with the positions 2 and 1 give [8, 7].
 * Each id needs an entry in `questions`, otherwise reading its position throws.
 */
function byPosition(ids: readonly number[], questions: Record<number, Known>): number[] {
  const placed: number[] = [];
  for (const id of ids) placed[questions[id].position - 1] = id;
  // If no question has a certain position, `placed` has a gap there. `Array.from` turns gaps into undefined entries,
  // because array methods such as `map` skip gaps, and the missing question would go unnoticed.
  return Array.from(placed);
}

export function doRandomizeQuestion(
  attempt: Parameters<typeof seedOf>[0],
  testId: number,
  questions: Record<number, Known>,
  sections: Sections,
  kind?: number,
): { sectionCopy: Sections; allQuestionIds: number[] } {
  const seed = seedOf(attempt, testId);
  // In a shuffled quiz, questions without a group are passed as group 0. In the order by position,
  // a gap shows up as an undefined id, which setQuestions checks for.
  const inOrder = (ids: readonly number[]) =>
    kind === randomization.SHUFFLED_QUIZ
      ? shuffleGroups(ids, (id) => questions[id]?.groupQid ?? 0, seed)
      : byPosition(ids, questions);
  const byId = { ...sections.byId };
  for (const id of sections.allIds)
    byId[id] = { ...byId[id], questionIds: inOrder(byId[id].questionIds ?? []) };
  return {
    sectionCopy: { ...sections, byId },
    allQuestionIds: sections.allIds.flatMap((id) => byId[id].questionIds),
  };
}

/**
 * Assigns the questions to their sections. Questions with an unknown section are left out, because they can't be
 * shown.
 */
export function fillSections(sections: Sections, sent: readonly QuestionAnswer[]) {
  // New empty lists keep the `push` below from changing the given sections, and ids from an
  // earlier call aren't repeated.
  const byId = Object.fromEntries(
    Object.entries(sections.byId).map(([id, section]) => [id, { ...section, questionIds: [] as number[] }]),
  ) as Sections["byId"];
  // The callback does two things: it files the id under its section, in the order sent, and tells
  // `filter` whether the section exists.
  const kept = sent.filter(({ id, quiz_section_id: section }) => {
    byId[section as number]?.questionIds.push(id);
    return byId[section as number] !== undefined;
  });
  return { sections: { ...sections, byId }, kept };
}

/**
 * The bitwise OR adds the visited flag and keeps flags that are already set, such as the one for
 * answered. If the id has no answer, the same object is returned.
 */
export function visit(answers: Answers, id: number | undefined): Answers {
  const answer = id === undefined ? undefined : answers[id];
  if (!answer) return answers;
  const questionStatus = answer.questionStatus | QUIZ_USER_ACTION.VISITED;
  return { ...answers, [id as number]: { ...answer, questionStatus } };
}

const brokenOrder = () =>
  setError({
    errorCode: 0,
    head: "Something Went Wrong",
    errorMessage: "Please kindly raise support ticket. From My Profile -> Support",
  });

export function setQuestions(state: TestData, reply: QuestionsAnswer): Partial<TestData> {
  const { testInfo, testId, testMode, currentQuestionIndex } = state;
  const attempt = state.userQuizInfo ?? {};
  const groups = groupsOf(reply);
  const isShuffled = Boolean(testInfo?.quizConfig?.isAnswerShuffleEnabled);
  const { sections, kept } = fillSections(state.sections, reply.questions);
  // The id of a question is added to this seed, so question 7 with a seed of 100 uses 107 and the
  // questions don't share one seed for their answers.
  const seed = seedOf(attempt, testId);
  const questionsById = Object.fromEntries(
    kept.map((sent) => [sent.id, Question(sent, groups, isShuffled, seed + sent.id)]),
  );
  const answers: Answers = Object.fromEntries(kept.map(({ id }) => [id, UserAnswer({}, testMode)]));
  const isDrawn = testInfo?.randomization === randomization.RULES_RANDOM_QUIZ;
  const ordered = isDrawn
    ? { sectionCopy: sections, allQuestionIds: kept.map(({ id }) => id) }
    : doRandomizeQuestion(attempt, testId, questionsById, sections, testInfo?.randomization);
  // A missing position makes the whole reply unusable. Only the error is returned then, and no
  // part of the new questions gets into the state.
  if (ordered.allQuestionIds.some((id) => !id)) return brokenOrder();
  // Without a chosen section, the first one is used. The question at the current index of this
  // section counts as visited from the start.
  const section = ordered.sectionCopy.byId[state.currentTestSectionId || ordered.sectionCopy.allIds[0]];
  return {
    questionsById,
    userAnswersbyId: visit(answers, section?.questionIds[currentQuestionIndex || 0]),
    questionIds: ordered.allQuestionIds,
    sections: ordered.sectionCopy,
    startTimeStamp: Date.now(),
  };
}
