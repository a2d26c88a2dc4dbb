/*
 * Answers the requests for a test's results: the report, the percentile, the leaderboard and the
 * comparison with the class. Each handler finds the test, picks the learner's finished attempt
 * with shownAttempt and ranks it among generated attempts of classmates. markAnswers supplies the
 * result for each question, from which the totals and the class statistics are counted. Rankings
 * are computed anew for each request and never stored.
 */
import { classmates } from "../catalog/classmates";
import { json, refuse } from "../kernel/reply";
import { forLearners, type LearnerCall } from "../kernel/routes";
import { type Attempt, attempt, isOpen } from "./attempts";
import { questionsOf } from "./questions";
import { courseOf, type Quiz } from "./quizzes";
import { inFull, questionAnswer, sectionOf, toUserQuiz } from "./routes";
import { attemptsAt, chosenIn, findQuiz } from "./taken";

/**
 * Bit masks for the status of an answered question. Both contain the bits "seen" and "answered"; the mask for a right
 * answer also contains the bit "correct".
 */
const [wrong, right] = [3, 11];

interface Ranked {
  id: number;
  name: string;
  attempt: Attempt;
}

/**
 * Evaluates the answers of an attempt. Of the predefined demo attempts only the score is known, so the first answers
 * are counted as right until they add up to this score.
 */
function markAnswers(quiz: Quiz, one: Attempt) {
  // The lookup uses the attempt object itself as the key, so pass on the stored attempt and not a
  // copy. Without an entry, the answers are derived from the score.
  const given = chosenIn.get(one);
  const questions = questionsOf(quiz);
  // For test 6001 a question is worth 40 / 20 = 2 marks. With a score of 31, the places 0 to 14
  // count as right, because 15 * 2 = 30 still fits and 32 doesn't.
  const mark = quiz.marks / quiz.questions;
  const isRight = (place: number) =>
    given ? given[questions[place].id] === questions[place].right : (place + 1) * mark <= one.score;
  return questions.flatMap(({ id }, place) => {
    // Unanswered questions are left out, so the number of results is the number of answers. The
    // check is for undefined because 0 is a valid option.
    if (given && given[id] === undefined) return [];
    const questionStatus = isRight(place) ? right : wrong;
    // An even share of the whole time, as no time per question is known: 1260 seconds over 20
    // questions give 63.
    const time_spent = Math.round(one.time_taken / quiz.questions);
    return [{ id, questionStatus, mark: questionStatus === right ? mark : 0, time_spent }];
  });
}

/**
 * The answers are sent as a JSON string, keyed by question id. The score comes from the attempt
 * and isn't added up from the marks.
 */
const totalsOf = (quiz: Quiz, one: Attempt) => {
  const answers = markAnswers(quiz, one);
  const correct = answers.filter(({ questionStatus }) => questionStatus === right).length;
  return {
    answers: JSON.stringify(Object.fromEntries(answers.map(({ id, ...answer }) => [id, answer]))),
    answered: answers.length,
    correct,
    partial_corrects: 0,
    wrong: answers.length - correct,
    score: one.score,
    accuracy: one.accuracy,
    speed: one.speed,
    time_taken: one.time_taken,
  };
};

/**
 * The whole test forms one section. Its duration is in seconds, so 30 minutes become 1800.
 */
const sectionsOf = (quiz: Quiz) => [
  { ...sectionOf(quiz), qcount: quiz.questions, duration: quiz.minutes * 60, marks: quiz.marks },
];

/** The learner's first or latest submitted attempt, depending on the request's `result_type`. */
function shownAttempt({ school, learner, query }: LearnerCall, quiz: Quiz) {
  // The place is noted before open attempts are filtered out, so it stays the position among all
  // attempts of the learner.
  const all = attemptsAt(school, learner.id, quiz).map((one, place) => ({ one, place }));
  const finished = all.filter(({ one }) => !isOpen(one));
  return Number(query.get("result_type")) === 1 ? finished[0] : finished.at(-1);
}

/**
 * Everybody who has finished the test, the best score first. With 31 of 40 marks, the main demo learner has rank 14.
 */
function rankingOf(call: LearnerCall, quiz: Quiz): Ranked[] {
  // Classmates take part only if the test has a finished predefined attempt. Otherwise the ranking
  // holds the learner alone, or nobody. Each classmate scores 1.75 percent of the marks less than
  // the one before: of 40 marks, the thirteenth gets 31.6 and the fourteenth 30.9, so 31 lands
  // between them.
  const others = quiz.attempts.some((one) => !isOpen(one)) ? classmates : [];
  const all: Ranked[] = others.map(({ id, name }, place) => ({
    ...{ id, name },
    attempt: attempt(Math.round(quiz.marks * (100 - place * 1.75)) / 100, quiz.marks),
  }));
  const own = shownAttempt(call, quiz);
  // Added last, and sorting keeps the order of equal scores, so the learner ranks below classmates
  // with the same score.
  if (own) all.push({ id: call.learner.id, name: call.learner.name, attempt: own.one });
  return all.sort((a, b) => b.attempt.score - a.attempt.score);
}

const sum = (all: Ranked[], figure: (one: Attempt) => number) =>
  all.reduce((total, one) => total + figure(one.attempt), 0);

/**
 * Also works for learners without a finished attempt: user_quiz is then undefined.
 * is_latest_attempt compares with all attempts, so it is false while a newer one is still open.
 */
function report(call: LearnerCall, quiz: Quiz) {
  const { school } = call;
  const shown = shownAttempt(call, quiz);
  const course = courseOf(quiz);
  return {
    quiz: {
      ...inFull(quiz, school),
      check_ans: 1,
      percentile: quiz.id === 6001,
      is_leaderboard_enabled: true,
    },
    user_quiz: shown && {
      ...toUserQuiz(quiz, shown.one, shown.place, school),
      ...totalsOf(quiz, shown.one),
      is_latest_attempt: shown.one === attemptsAt(school, call.learner.id, quiz).at(-1),
      evaluation_status: shown.one.evaluation_status,
    },
    questions: questionAnswer(quiz, true),
    quiz_sections: sectionsOf(quiz),
    course_details: course && { course_id: course, course_certificate_enabled: true },
    total_students: rankingOf(call, quiz).length,
  };
}

/**
 * Ranks start at 1. The result is 0 if the learner isn't in the ranking.
 */
const placeOf = (ranking: Ranked[], { learner }: LearnerCall) =>
  ranking.findIndex(({ id }) => id === learner.id) + 1;

function percentile(call: LearnerCall, quiz: Quiz) {
  const ranking = rankingOf(call, quiz);
  // The share of the ranking that is placed below the learner: rank 14 of 20 gives 30. Even the
  // best of 20 gets 95, not 100.
  const share = ((ranking.length - placeOf(ranking, call)) / ranking.length) * 100;
  return {
    my_percentile: share,
    eligible_for_percentile_student: true,
    quiz_sections: sectionsOf(quiz).map(({ id }) => ({ id, section_percentile: share })),
  };
}

/**
 * Lists the first ten, while myrank and the totals cover the whole ranking. The learner must be in
 * the ranking, because the last line reads the attempt at myrank - 1. ofFinished ensures this.
 */
function leaderboard(call: LearnerCall, quiz: Quiz) {
  const ranking = rankingOf(call, quiz);
  const myrank = placeOf(ranking, call);
  return {
    total_user: ranking.length,
    total_user_quiz_stat: [
      { total_accuracy: sum(ranking, (one) => one.accuracy), total_score: sum(ranking, (one) => one.score) },
    ],
    user_quizzes: ranking.slice(0, 10).map(({ id, name, attempt: { score, accuracy } }) => ({
      ...{ user_id: id, name, score, accuracy },
      profile_photo_file_name: null,
    })),
    myrank,
    user_quiz: { user_id: call.learner.id, score: ranking[myrank - 1].attempt.score },
  };
}

/** The best attempt, and how the whole class answered each question. */
function comparison(call: LearnerCall, quiz: Quiz) {
  const ranking = rankingOf(call, quiz);
  // One flat list of everybody's answers. An attempt adds at most one answer per question, so the
  // ranking's length minus the answers found for a question is the number of people who skipped
  // it.
  const given = ranking.flatMap((one) => markAnswers(quiz, one.attempt));
  const best = totalsOf(quiz, ranking[0].attempt);
  return {
    topper: {
      ...best,
      quiz_section_id: 0,
      submitted_sections: JSON.stringify({ sections: sectionsOf(quiz) }),
    },
    result_total_stats: [
      {
        score: sum(ranking, (one) => one.score),
        time_taken: sum(ranking, (one) => one.time_taken),
        answered: given.length,
        speed: sum(ranking, (one) => one.speed),
      },
    ],
    total_students: ranking.length,
    questions: questionAnswer(quiz, true).map((question) => {
      const own = given.filter(({ id }) => id === question.id);
      const corrects = own.filter(({ questionStatus }) => questionStatus === right).length;
      return {
        ...question,
        no_of_corrects: corrects,
        no_of_incorrects: own.length - corrects,
        no_of_unattempts: ranking.length - own.length,
        time_taken: own.reduce((total, { time_spent }) => total + time_spent, 0),
      };
    }),
    quiz: inFull(quiz, call.school),
    user_quiz: report(call, quiz).user_quiz,
  };
}

type Reply = (call: LearnerCall, quiz: Quiz) => object;

const missing = () => refuse(404, "There is no such test.");
/**
 * Turns a function that builds a reply into a route handler, with 404 for an unknown test. Use it
 * for replies that can do without a finished attempt, such as the report.
 */
const ofTest = (reply: Reply) => (call: LearnerCall) => {
  const quiz = findQuiz(call.query.get("quiz_id"));
  return quiz ? json(reply(call, quiz)) : missing();
};
/** Responds with 404 to learners who haven't finished the test, because there is nothing to compare. */
const ofFinished = (reply: Reply) => (call: LearnerCall) => {
  // This check guarantees that the ranking contains the learner, so ranking[0] exists and placeOf
  // returns at least 1.
  const quiz = findQuiz(call.query.get("quiz_id"));
  return quiz && shownAttempt(call, quiz) ? json(reply(call, quiz)) : missing();
};

export const resultRoutes = [
  forLearners("GET", "/learner/v8/quiz_report", ofTest(report)),
  forLearners("GET", "/learner/v8/my_percentile", ofFinished(percentile)),
  forLearners("GET", "/learner/v8/leaderboard", ofFinished(leaderboard)),
  forLearners("GET", "/learner/v9/comparison_stat", ofFinished(comparison)),
];
