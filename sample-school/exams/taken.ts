import type { School } from "../school";
import { type Attempt, attempt, isOpen } from "./attempts";
import { questionsOf } from "./questions";
import { type Quiz, quizzes } from "./quizzes";

const demoLearner = 101;
const none: Attempt[] = [];

/** Attempts since the server's start, by learner and test. */
export const createTaken = (): Record<string, Attempt[]> => ({});

const keyOf = (learner: number, quiz: Quiz) => `${learner}/${quiz.id}`;

export function attemptsAt(school: School, learner: number | undefined, quiz: Quiz): Attempt[] {
  if (!learner) return none;
  return school.taken[keyOf(learner, quiz)] ?? (learner === demoLearner ? quiz.attempts : none);
}

/** The chosen options by question id, for attempts that were submitted to this server. */
export const chosenIn = new WeakMap<Attempt, Record<number, number>>();

/** Evaluates the answers (by question id) and stores them as the learner's latest attempt. */
export function handIn(school: School, learner: number, quiz: Quiz, answers: Record<string, number>) {
  const questions = questionsOf(quiz);
  const answered = questions.filter(({ id }) => answers[id] !== undefined);
  const right = answered.filter((one) => answers[one.id] === one.right).length;
  const score = questions.length ? Math.round((quiz.marks * right * 100) / questions.length) / 100 : 0;
  const before = attemptsAt(school, learner, quiz);
  // The submitted attempt replaces the open one.
  const kept = before.filter((one) => !isOpen(one));
  const next = { ...attempt(score, quiz.marks), retakes: 1 };
  chosenIn.set(next, answers);
  school.taken[keyOf(learner, quiz)] = [...kept, next];
  return { score, right, answered: answered.length };
}

export function openAttempt(school: School, learner: number, quiz: Quiz, fresh: Attempt): void {
  const before = attemptsAt(school, learner, quiz);
  if (!before.some(isOpen)) school.taken[keyOf(learner, quiz)] = [...before, { ...fresh, retakes: 1 }];
}

export const findQuiz = (id: unknown) => quizzes.find((quiz) => quiz.id === Number(id));
