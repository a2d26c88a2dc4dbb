import type { School } from "../school";
import { type Attempt, attempt, isOpen } from "./attempts";
import { questionsOf } from "./questions";
import { type Quiz, quizzes } from "./quizzes";

const demoLearner = 101;
/** Of learners who haven't opened the test before. */
const none: Attempt[] = [];

/** What learners have done since the school began, by learner and test. */
export const createTaken = (): Record<string, Attempt[]> => ({});

const keyOf = (learner: number, quiz: Quiz) => `${learner}/${quiz.id}`;

export function attemptsAt(school: School, learner: number | undefined, quiz: Quiz): Attempt[] {
  if (!learner) return none;
  return school.taken[keyOf(learner, quiz)] ?? (learner === demoLearner ? quiz.attempts : none);
}

/** The options chosen in attempts that were handed in here, by question. */
export const chosenIn = new WeakMap<Attempt, Record<number, number>>();

/** Marks what was answered, by question, and keeps it as the learner's newest attempt. */
export function handIn(school: School, learner: number, quiz: Quiz, answers: Record<string, number>) {
  const questions = questionsOf(quiz);
  const answered = questions.filter(({ id }) => answers[id] !== undefined);
  const right = answered.filter((one) => answers[one.id] === one.right).length;
  const score = questions.length ? Math.round((quiz.marks * right * 100) / questions.length) / 100 : 0;
  const before = attemptsAt(school, learner, quiz);
  // One that was begun is now finished.
  const kept = before.filter((one) => !isOpen(one));
  const next = { ...attempt(score, quiz.marks), retakes: 1 };
  chosenIn.set(next, answers);
  school.taken[keyOf(learner, quiz)] = [...kept, next];
  return { score, right, answered: answered.length };
}

/** Begins an attempt unless one is open. */
export function openAttempt(school: School, learner: number, quiz: Quiz, fresh: Attempt): void {
  const before = attemptsAt(school, learner, quiz);
  if (!before.some(isOpen)) school.taken[keyOf(learner, quiz)] = [...before, { ...fresh, retakes: 1 }];
}

export const findQuiz = (id: unknown) => quizzes.find((quiz) => quiz.id === Number(id));
