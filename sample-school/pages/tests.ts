/*
 * Builds the web pages on which learners take a test and read their results, and receives their
 * answers. The test page carries the quiz as JSON in a script element; the player script reads it,
 * keeps the answers in localStorage and posts them to the page's own path. takeAnswers passes them
 * to handIn once per sheet id and returns the result that the player shows. The test, report and
 * solutions pages go through withQuiz, which looks up the quiz first.
 */
import { explanationOf } from "../exams/explanations";
import { type Question, questionsOf } from "../exams/questions";
import type { Quiz } from "../exams/quizzes";
import { attemptsAt, findQuiz, handIn } from "../exams/taken";
import { json, page, refuse } from "../kernel/reply";
import { type Call, type LearnerCall, open, type Route } from "../kernel/routes";
import { escapeHtml, layout } from "./layout";
import { asWebView, messageButton, supplement, toApp } from "./toApp";

/**
 * Runs in the browser, ahead of the page's own script. The player takes userId and authToken from
 * it, so both have to be in the page's URL.
 */
const known = "const known = new URLSearchParams(location.search);";
const goBack = { event: "onGoBackCalled" };

/** A web page that the app shows in a web view, and with which it exchanges messages. */
const appPage = (title: string, body: string, script = "") =>
  page(layout(title, `${asWebView}${look}${body}<script>${toApp}${known}${script}</script>`));

/**
 * Script of the page on which learners take a test. The answers are stored on the device until the school has
 * received them. Each attempt has an id (`sheet`), so answers that are sent twice count as one attempt. The
 * time limit starts with the first answer. When the time is up, the answers are submitted automatically.
 */
const player = `
const test = JSON.parse(document.getElementById("test").textContent);
const place = "test-" + test.id + "-" + known.get("userId");
const kept = JSON.parse(localStorage.getItem(place)) || { sheet: Date.now() + "-" + Math.random(), answers: {}, until: 0 };
const { answers } = kept;
const view = (id) => document.getElementById(id);
const timeLeft = () => (kept.until ? Math.max(0, kept.until - Date.now()) : test.minutes * 60000);
let at = 0;
let isSending = false;
let nextTry = 0;
const draw = () => {
  const question = test.questions[at];
  view("count").textContent = "Question " + (at + 1) + " of " + test.questions.length;
  view("text").textContent = question.text;
  view("options").replaceChildren(...question.options.map((option, index) => {
    const row = document.createElement("button");
    row.textContent = option;
    row.className = answers[question.id] === index ? "" : "quiet";
    row.setAttribute("aria-pressed", answers[question.id] === index);
    row.disabled = isSending || !timeLeft();
    row.onclick = () => {
      answers[question.id] = index;
      kept.until = kept.until || Date.now() + test.minutes * 60000;
      localStorage.setItem(place, JSON.stringify(kept));
      draw();
    };
    return row;
  }));
  view("explain").hidden = !question.explanation;
  view("explain").dataset.message = question.explanation;
  view("back").disabled = at === 0;
  view("next").disabled = at === test.questions.length - 1;
  view("hand-in").disabled = isSending;
};
view("back").onclick = () => { at -= 1; draw(); };
view("next").onclick = () => { at += 1; draw(); };
const handIn = async () => {
  if (isSending) return;
  isSending = true;
  view("said").textContent = "Handing in ...";
  draw();
  try {
    const reply = await fetch(location.pathname, {
      method: "POST",
      headers: { "Content-Type": "application/json", Authorization: "Bearer " + known.get("authToken") },
      body: JSON.stringify({ answers, sheet: kept.sheet }),
      signal: AbortSignal.timeout(20000),
    });
    if (!reply.ok) throw new Error();
    const { score, marks } = await reply.json();
    localStorage.removeItem(place);
    clearInterval(clock);
    view("test-sheet").hidden = true;
    view("result").hidden = false;
    view("score").textContent = score + " of " + marks;
  } catch {
    view("said").textContent = "That didn't reach the school. Your answers are kept: please try again.";
    isSending = false;
    nextTry = Date.now() + 5000;
    draw();
  }
};
view("hand-in").onclick = handIn;
const tick = () => {
  const seconds = Math.ceil(timeLeft() / 1000);
  view("time").textContent = Math.floor(seconds / 60) + ":" + String(seconds % 60).padStart(2, "0") + " left";
  if (!seconds && Date.now() > nextTry) handIn();
};
const clock = setInterval(tick, 1000);
draw();
tick();`;

/**
 * The hidden attribute loses to any display rule in a style sheet, such as the flex of .row, hence
 * the !important.
 */
const look = `<style>.quiet { background:var(--sheet); color:var(--ink); border:1px solid var(--line) }
.row { display:flex; gap:12px } .row button { text-align:center } button:disabled { opacity:.4 } [hidden] { display:none !important }</style>`;

const dataOf = (quiz: Quiz) =>
  JSON.stringify({
    id: quiz.id,
    minutes: quiz.minutes,
    questions: questionsOf(quiz).map((question) => ({
      id: question.id,
      text: question.text,
      options: question.options,
      // Only practice tests show explanations during the test. Other tests show them on the solutions page.
      explanation: quiz.kind === "practice" ? JSON.stringify(explanationOf(question, quiz)) : "",
    })),
  }).replaceAll("<", "\\u003c");

/**
 * The player finds its elements by these ids, so renaming one here breaks the script. The clock
 * shows the full time until the first answer, then counts towards a stored end, so a reload
 * doesn't restart it; 90 seconds left reads 1:30. If handing in fails, the automatic retry waits
 * at least 5 seconds.
 */
const playerPage = (quiz: Quiz) =>
  appPage(
    quiz.title,
    `<div id="test-sheet"><p class="soft"><span id="count"></span> · <span id="time"></span></p><h2 id="text"></h2><div id="options"></div>
<button class="quiet" id="explain">Explain the answer</button>
<div class="row"><button class="quiet" id="back">Back</button><button class="quiet" id="next">Next</button></div>
${supplement("Read up on it", 5012)}
<button id="hand-in">Submit test</button><p id="said" role="status"></p></div>
<div id="result" hidden><h2>Thank you</h2><p>You have <strong id="score"></strong> marks.</p>
${messageButton("Back to the app", goBack)}</div>
<script type="application/json" id="test">${dataOf(quiz)}</script>`,
    player,
  );

const emptyPage = (quiz: Quiz) =>
  page(layout(quiz.title, '<p class="soft">This test has no questions yet. Please come back later.</p>'));

/**
 * Wraps a page function so that it runs only with an existing quiz; an unknown id gets a 404 page.
 * takeAnswers isn't wrapped, as it replies with data rather than a page.
 */
const withQuiz =
  (answer: (call: Call, quiz: Quiz) => ReturnType<typeof page>) =>
  (call: Call): ReturnType<typeof page> => {
    const quiz = findQuiz(call.params.id);
    return quiz
      ? answer(call, quiz)
      : page(layout("There is no such test", '<p class="soft">It may have been taken away.</p>'), 404);
  };

/** The test report of the learner whose id is in the URL. */
function reportPage({ school, query }: Call, quiz: Quiz) {
  // A missing or non-numeric userId becomes 0 or NaN, and both turn into undefined.
  const attempts = attemptsAt(school, Number(query.get("userId")) || undefined, quiz);
  // A missing resultType counts as 0 and shows the first attempt. 2 shows the latest, and so does
  // text that is no number, because NaN < 2 is false. The attempts must run from oldest to newest
  // for this to hold.
  const isFirst = Number(query.get("resultType")) < 2;
  const shown = isFirst ? attempts[0] : attempts.at(-1);
  // Without attempts, shown is undefined, and so are facts and list, which leads to the sentence
  // for tests not taken yet. time_taken is in seconds: 95 gives 2 minutes, 20 gives 0.
  const facts = shown && [
    ["Marks", `${shown.score} of ${quiz.marks}`],
    ["Accuracy", `${shown.accuracy} %`],
    ["Time taken", `${Math.round(shown.time_taken / 60)} minutes`],
  ];
  const list = facts?.map(([name, value]) => `<dt>${name}</dt><dd>${value}</dd>`).join("");
  return appPage(
    quiz.title,
    list
      ? `<p class="soft">${isFirst ? "Your first attempt" : "Your latest attempt"}</p><div class="sheet"><dl>${list}</dl></div>
<a class="button" href="{{WEB_URL}}/learn/mock-test/${quiz.id}/report/solutions">Solutions</a>
${supplement("What to look at next", 5011)}
${messageButton("Back to the app", goBack, "quiet")}
<p><a href="{{WEB_URL}}/help/marking">How tests are marked</a></p>`
      : '<p class="soft">You have not taken this test yet.</p>',
  );
}

/**
 * question.right is the index of the right option, counted from 0, while place is raised by 1 for
 * the reader.
 */
const solution = (question: Question, place: number, quiz: Quiz) =>
  `<div class="sheet"><strong>${place + 1}. ${escapeHtml(question.text)}</strong>
<p>${escapeHtml(question.options[question.right])}</p>
${messageButton("Explanation", explanationOf(question, quiz), "quiet")}</div>`;

const solutionsPage = (_: Call, quiz: Quiz) =>
  appPage(
    quiz.title,
    questionsOf(quiz)
      .map((question, place) => solution(question, place, quiz))
      .join(""),
  );

function analyticsPage({ school, params }: Call) {
  const series = school.catalog.products.find(({ seo_title }) => seo_title === params.series);
  return appPage(
    series?.title ?? "Your tests",
    `<p class="soft">How you did in each part of the series.</p><div class="sheet"><dl><dt>Strong in</dt><dd>Cells</dd>
<dt>Worth another look</dt><dd>Animals</dd></dl></div>${messageButton("Back to the app", goBack)}`,
  );
}

function takeAnswers({ school, learner, params, body }: LearnerCall) {
  const quiz = findQuiz(params.id);
  if (!quiz) return refuse(404, "There is no such test.");
  const answers = (body.answers ?? {}) as Record<string, number>;
  // The learner and the quiz are part of the key, so equal sheet ids from two learners or tests
  // don't mix.
  const sheet = `${learner.id}/${quiz.id}/${body.sheet}`;
  // If the reply to the first hand-in got lost, the player sends the same sheet again and gets the
  // stored result instead of a second attempt.
  const result = school.tests.sheets.get(sheet) ?? handIn(school, learner.id, quiz, answers);
  // Answers without a sheet id are not remembered, so sending them again calls handIn again.
  if (body.sheet) school.tests.sheets.set(sheet, result);
  return json({ ...result, marks: quiz.marks });
}

/**
 * The player reads the first question as soon as it starts, so a quiz without questions goes to
 * emptyPage. takeAnswers needs call.learner, which a plain Call doesn't have by type; hence the
 * cast and the required token.
 */
export const testPageRoutes: Route[] = [
  open(
    "site",
    "GET",
    "/learn/mock-test/:id",
    withQuiz((_, quiz) => (quiz.questions ? playerPage(quiz) : emptyPage(quiz))),
  ),
  {
    ...open("site", "POST", "/learn/mock-test/:id", takeAnswers as Route["answer"]),
    token: "required",
  },
  open("site", "GET", "/learn/mock-test/:id/report", withQuiz(reportPage)),
  open("site", "GET", "/learn/mock-test/:id/report/solutions", withQuiz(solutionsPage)),
  open("site", "GET", "/learn/home/:series/analytics", analyticsPage),
  open("site", "GET", "/learn/home/:bundle/:series/analytics", analyticsPage),
];
