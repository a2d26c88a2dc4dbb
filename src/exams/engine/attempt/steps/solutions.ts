/*
 * Rebuilds an attempt from the reply with its solutions: sections, questions, saved answers and
 * the question to open first. It goes through the same filling, building and ordering as the start
 * of a test, with a seed from the id and start time of the attempt and the test id. The order of
 * the attempt can only be reproduced if these steps and seed values stay the same in both places.
 */
import { QN_TYPE, randomization } from "@/core/quiz";
import type { SolutionsAnswer } from "../records/answers";
import type { Answers, TestData } from "../records/models";
import { seedOf } from "../records/order";
import { readRecord } from "../records/parse";
import { Question } from "../records/question";
import { type SavedAnswer, UserAnswer } from "../records/userAnswer";
import { readEnrolment, setTestInfo } from "./opening";
import { doRandomizeQuestion, fillSections, groupsOf } from "./questions";
import { setSectionInfo } from "./sections";

/** Builds the state for the solutions of an attempt. The questions keep the order that they had in the attempt. */
export function setSolutionStates(state: TestData, reply: SolutionsAnswer): Partial<TestData> {
  const { quiz, user_quiz, quiz_sections } = reply;
  const testId = quiz.id ?? 0;
  const attempt = { id: user_quiz.id, startTime: user_quiz.start_time };
  // Starting from empty sections keeps fields and question ids of a previously loaded test out of
  // the result.
  const empty = setSectionInfo({ sections: { byId: {}, allIds: [] } }, { sections: quiz_sections });
  const { sections, kept } = fillSections(empty, reply.questions);
  const groups = groupsOf(reply);
  const isShuffled = Boolean(readRecord(quiz.quiz_config)?.isAnswerShuffleEnabled);
  const seed = seedOf(attempt, testId);
  const saved = (readRecord(user_quiz.answers) ?? {}) as Record<string, SavedAnswer | null>;
  const questionsById = Object.fromEntries(
    kept.map((sent) => [sent.id, Question(sent, groups, isShuffled, seed + sent.id)]),
  );
  const answers: Answers = Object.fromEntries(
    kept.map(({ id, qtype }) => [
      id,
      UserAnswer(saved[id] ?? {}, state.testMode, qtype === QN_TYPE.SUBJECTIVE_QUESTION),
    ]),
  );
  const isDrawn = quiz.is_random_quiz === randomization.RULES_RANDOM_QUIZ;
  const ordered = isDrawn
    ? { sectionCopy: sections, allQuestionIds: kept.map(({ id }) => id) }
    : doRandomizeQuestion(attempt, testId, questionsById, sections, quiz.is_random_quiz);
  // If `qid` names one of the questions, the solutions open there. The index counts within the
  // section: in a section with the ids 4, 9 and 6, a `qid` of 9 gives 1. Otherwise the current
  // index stays.
  const wanted = state.qid ? questionsById[state.qid] : undefined;
  const place = wanted ? ordered.sectionCopy.byId[wanted.sid].questionIds.indexOf(wanted.id) : -1;
  const currentQuestionIndex = place < 0 ? state.currentQuestionIndex : place;
  // The fields after the two spreads must stay there, because they override fields of the same
  // name from setTestInfo and readEnrolment.
  return {
    ...setTestInfo({ ...state, currentQuestionIndex }, { ...reply, sections: quiz_sections }),
    ...readEnrolment(reply),
    currentTestSectionId: wanted?.sid ?? ordered.sectionCopy.allIds[0] ?? 0,
    currentQuestionIndex,
    userAnswersbyId: answers,
    questionsById,
    questionIds: ordered.allQuestionIds,
    sections: ordered.sectionCopy,
    evaluatedAnswerSheet: reply.evaluation?.evaluated_answer_sheet ?? null,
  };
}
