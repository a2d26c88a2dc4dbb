/*
 * Serves tests to the app: their details, starting an attempt, the questions, handing in answers
 * and the solutions. Each handler looks up the quiz first and answers 404 without one; attempts
 * are read and changed through the functions of ./taken, which keep them in the school's data. An
 * attempt stores no id of its own: the id that the app sees is computed from the quiz id and the
 * attempt's place in the learner's list, and update takes it apart again. The list must therefore
 * keep its order for an id to go on meaning the same attempt.
 */
import { json, refuse } from "../kernel/reply";
import { type Call, forAll, forLearners, type LearnerCall } from "../kernel/routes";
import type { School } from "../school";
import { type Attempt, isOpen, running } from "./attempts";
import { questionsOf } from "./questions";
import { type Quiz, quizAnswer } from "./quizzes";
import { attemptsAt, findQuiz, handIn, openAttempt } from "./taken";

const missing = () => refuse(404, "There is no such test.");
const oneChoice = 1;
const byPosition = 0;

/** A test has a single section. The id of an attempt consists of the test's id and the attempt's position. */
export const sectionOf = (quiz: Quiz) => ({ id: quiz.id * 10 + 1, name: "All questions", position: 1 });
/**
 * The place counts from 0 and the last two digits from 1, so the first attempt at a quiz with id
 * 5003 gets 500301. Two digits leave room for 99 attempts per quiz.
 */
const attemptId = (quiz: Quiz, place: number) => quiz.id * 100 + place + 1;
/**
 * Undoes attemptId: 500301 / 100 is 5003.01, rounded down to 5003. Text that is not a number
 * becomes NaN, which equals no quiz id, so the result is undefined.
 */
const quizOf = (userQuiz: unknown) => findQuiz(Math.floor(Number(userQuiz) / 100));

/**
 * The marks are shared equally, so 20 marks over 10 questions give a pmark of 2. Without
 * showsSolution the spread adds nothing, and the reply lacks the answer fields altogether instead
 * of sending them empty.
 */
export const questionAnswer = (quiz: Quiz, showsSolution: boolean) =>
  questionsOf(quiz).map(({ id, text, options, right, why }, index) => ({
    id,
    position: index + 1,
    quiz_section_id: sectionOf(quiz).id,
    qtype: oneChoice,
    level: 2,
    pmark: quiz.marks / quiz.questions,
    nmark: 0,
    qtext: text,
    choices: JSON.stringify(options.map((option_text) => ({ option_text }))),
    ...(showsSolution && { answer: String(right), ans_description: why }),
  }));

export const inFull = (quiz: Quiz, school: School) => ({
  ...quizAnswer(quiz, school, []),
  course_id: quiz.id - 4000,
  instruction: "<p>Read each question twice.</p>",
  is_random_quiz: byPosition,
  option_label: 1,
  updated_at: new Date(school.startedAt).toISOString(),
});

export const toUserQuiz = (quiz: Quiz, attempt: Attempt, place: number, { startedAt }: School) => ({
  id: attemptId(quiz, place),
  attempt: place + 1,
  status: attempt.status,
  retakes: attempt.retakes,
  start_time: new Date(startedAt).toISOString(),
  is_quiz_paused: false,
  quiz_section_id: 0,
});

const progress = (quiz: Quiz) =>
  JSON.stringify({ sections: [sectionOf(quiz)], remaining_duration: quiz.minutes * 60 });

function info({ school, learner, params }: Call) {
  const quiz = findQuiz(params.id);
  if (!quiz) return missing();
  const attempts = attemptsAt(school, learner?.id, quiz);
  return json({
    quiz: inFull(quiz, school),
    user_quizzes: attempts.map((attempt, place) => toUserQuiz(quiz, attempt, place, school)),
    url_token: `test-${quiz.id}`,
    sections: [sectionOf(quiz)],
    product: { id: quiz.id - 4000, is_free: false, course_type: 2 },
    course_type: 2,
  });
}

/** Starts an attempt, or continues one that is still open. */
function start({ school, learner, body }: LearnerCall) {
  const quiz = findQuiz(body.quiz_id);
  if (!quiz) return missing();
  openAttempt(school, learner.id, quiz, running);
  // This has to be read after openAttempt, which stores a new list instead of extending the old
  // one. A newly opened attempt stands at its end, hence the last place.
  const attempts = attemptsAt(school, learner.id, quiz);
  const place = attempts.length - 1;
  return json({
    user_quiz: { ...toUserQuiz(quiz, attempts[place], place, school), submitted_sections: progress(quiz) },
    user_course: { activation_type: 2, exam_date: null },
  });
}

function questions({ school, query }: Call) {
  const quiz = findQuiz(query.get("quiz_id"));
  return quiz
    ? json({ question_groups: [], questions: questionAnswer(quiz, false), time: school.startedAt })
    : missing();
}

/** Submits an attempt, or pauses it. */
function update({ school, learner, params, body }: LearnerCall) {
  const quiz = quizOf(params.id);
  if (!quiz) return missing();
  const given = (body.answers ?? {}) as Record<string, { answer?: number | null }>;
  const attempt = attemptsAt(school, learner.id, quiz)[(Number(params.id) % 100) - 1];
  // Questions left blank can arrive with null, which Number would turn into 0, and handIn would
  // count that as an answer. Testing the type, not the truth of the value, keeps a real 0.
  const chosen = Object.entries(given).filter(([, { answer }]) => typeof answer === "number");
  // The app submits again if it got no response, so an attempt that is already closed is not evaluated twice.
  if (!body.is_quiz_paused && attempt && isOpen(attempt))
    handIn(
      school,
      learner.id,
      quiz,
      Object.fromEntries(chosen.map(([id, { answer }]) => [id, Number(answer)])),
    );
  return json({ user_quiz: { id: Number(params.id), quiz_section_id: 0 } });
}

function solutions({ school, learner, query }: LearnerCall) {
  const quiz = findQuiz(query.get("quiz_id"));
  const attempts = quiz && attemptsAt(school, learner.id, quiz);
  if (!quiz || !attempts?.length) return missing();
  // A result_type below 2 selects the first attempt, and so does a missing one, because
  // Number(null) is 0. With three attempts, a value of 2 gives place 2, the latest.
  const place = Number(query.get("result_type")) < 2 ? 0 : attempts.length - 1;
  return json({
    quiz: inFull(quiz, school),
    question_groups: [],
    questions: questionAnswer(quiz, true),
    quiz_sections: [sectionOf(quiz)],
    url_token: `test-${quiz.id}`,
    user_quiz: { ...toUserQuiz(quiz, attempts[place], place, school), answers: "{}" },
    user_course: { activation_type: 2, exam_date: null },
    product: { id: quiz.id - 4000, is_free: false, course_type: 2 },
  });
}

export const testRoutes = [
  forAll("GET", "/learner/v8/quiz/:id", info),
  forLearners("POST", "/learner/v12/user_quiz", start),
  forLearners("PATCH", "/learner/v12/user_quiz/:id", update),
  forAll("GET", "/learner/v12/questions", questions, ["api", "reads"]),
  forLearners("GET", "/learner/v8/question_report", solutions),
];
