/*
 * Runs the test player in a composed store and checks what the learner would see, which requests
 * go out and what gets saved. `openTest` builds the store on canned server replies and an
 * in-memory storage, and its `goTo` imitates navigation and waits for the state to settle. The
 * tests then compare selector results with the recorded requests and uploads. The last two tests
 * call plain state functions without a store.
 */
import { getSchoolConfig, replaceConfig } from "@/core/config-state";
import { fetchStatus, urls } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { quizSubmissionStatus as attempts, quizTypes, testPlayerState as states } from "@/core/quiz";
import { type AppStore, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { testPlayer } from "../testPlayerBundle";
import { DefaultTestData } from "./records/initial";
import { setPlayerData } from "./steps/playerData";
import { setSectionInfo } from "./steps/sections";

beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation();
  // Spreads the current school settings so that only this one changes. Restoring mocks doesn't
  // undo it, because it isn't a mock.
  replaceConfig({ schoolConfig: { ...getSchoolConfig(), open_practice_quiz_in_same_window: true } } as never);
});
afterEach(() => jest.restoreAllMocks());

/** Waits until the state of the test no longer changes. */
async function settle({ getState }: AppStore): Promise<void> {
  // Compares by reference: two looks 40 ms apart must find the same state object. `last` starts
  // undefined, so there is at least one wait. A reply that took longer than that without changing
  // the state would end the wait too early.
  for (let last: unknown; last !== getState().testplayer; ) {
    last = getState().testplayer;
    await new Promise((resolve) => setTimeout(resolve, 40));
  }
}

const sections = [{ id: 4, position: 1 }];
/**
 * The callers give 11 position 2 and 12 position 1, so the order by id differs from the expected
 * order 12, 11.
 */
const question = (id: number, position: number) => ({
  id,
  position,
  quiz_section_id: 4,
  qtype: 1,
  answer: "1",
});
/**
 * What the storage returns for an earlier attempt. The id in `unsavedAnswers` needs a file of the
 * same name, because restoring downloads one file per listed id.
 */
const files: Record<string, unknown> = {
  "testSubmitStatus.txt": { status: "testopened", qid: 12, unsavedAnswers: [12] },
  "12.txt": { answer: 1, questionStatus: 3, time_spent: 9, mark: 0 },
};

interface Platform {
  status?: number;
  remaining?: number;
  storageFails?: boolean;
}

function openTest({ status = attempts.FRESH_QUIZ, remaining = 600, storageFails }: Platform = {}) {
  // The selectors below read this object at each call, so `goTo` can change the current screen
  // after the store was composed.
  const facts = {
    selectNavigationCurrentScreen: "store",
    selectSharedUserId: 101,
  };
  const sent: [method: string, path: string, body?: unknown][] = [];
  // The server's `submitted_sections` is JSON text inside the reply, so it is turned into a string
  // here.
  const progress = JSON.stringify({ sections, remaining_duration: remaining });
  // The first matching pattern wins, so the order matters. The last one matches every URL and must
  // stay at the end, or it would hide those after it.
  const replies: [RegExp, unknown][] = [
    [
      /v8\/quiz\/6002/,
      {
        quiz: { id: 6002, qcount: 2, course_id: 3, duration: 10, test_type: quizTypes.PRACTICE_QUIZ },
        user_quizzes: status ? [{ id: 900, status }] : [],
        sections,
        url_token: "t",
      },
    ],
    [
      /user_quiz$/,
      {
        user_quiz: {
          id: 900,
          quiz_section_id: 0,
          start_time: "2026-01-01T00:00:00Z",
          submitted_sections: progress,
        },
      },
    ],
    [/questions$/, { questions: [question(11, 2), question(12, 1)] }],
    [/user_quiz\/900/, { user_quiz: { id: 900 } }],
    [/^/, { content_signed_url: "https://files/*?k=1" }],
  ];
  const call = (method: string) => async (url: string, body?: unknown) => {
    sent.push([method, url.replace(urls.API_BASE_URL, ""), body]);
    // Copies the reply, so that a change to one response can't show up in the next.
    return { response: structuredClone(replies.find(([path]) => path.test(url))?.[1]) };
  };
  const saved: [url: string, data: unknown][] = [];
  const s3service = {
    upload: async (url: string, data: unknown) => void saved.push([url, JSON.parse(String(data))]),
    download: async (url: string) => {
      if (storageFails) throw new Error("No network");
      return files[url.replace(/\?.*/, "").split("/").at(-1) ?? ""];
    },
  };
  const surroundings = {
    name: "authenticationData",
    getReducer: () => () => ({}),
    getLearner: () => 101,
    getExtraArgs: () => ({
      httpApi: { get: call("GET"), post: call("POST"), patch: call("PATCH") },
      s3service,
    }),
    ...Object.fromEntries(Object.keys(facts).map((name) => [name, () => facts[name as keyof typeof facts]])),
  } as unknown as Bundle;
  const app = composeStore([surroundings, appTimeBundle, testPlayer]);
  const goTo = async (currentScreen: string, params: object = {}, isForwardNavigation = true) => {
    const prevScreen = facts.selectNavigationCurrentScreen;
    // Set before the dispatch, so that code reacting to the navigation already sees the new
    // screen. The previous one is read first because this line overwrites it.
    facts.selectNavigationCurrentScreen = currentScreen;
    app.dispatch(navigated(currentScreen, { prevScreen, params: { ...params }, isForwardNavigation }));
    await settle(app);
  };
  return { app, sent, saved, goTo };
}

test("starts a practice test automatically, but not when the learner navigates back to it", async () => {
  const { app, sent, goTo } = openTest();
  await goTo("testPlayer", { id: "6002" });
  expect(app.selectCurrentScreenState()).toBe(states.TAKING_QUIZ);
  expect(app.selectAllQuestionIds()).toEqual([12, 11]);
  const started = () =>
    sent.filter(([method, path]) => method === "POST" && path.endsWith("user_quiz")).length;
  expect(started()).toBe(1);

  // Going back loads the test's info again, as `courseId` shows, but the count of started attempts
  // must stay at 1.
  await goTo("answerExplanation");
  await goTo("testPlayer", { id: "6002" }, false);
  expect(app.selectCurrentScreenState()).toBe(states.INSTRUCTION);
  expect(app.selectTestInfo()?.courseId).toBe(3);
  expect(started()).toBe(1);
});

// A remaining time of -5 means that the time ran out while the learner was away. Even then the
// answers have to come back first, and no PATCH request may be sent.
test.each([
  ["left unfinished", { status: attempts.ABORTED_QUIZ }],
  ["out of time", { status: attempts.INPROGRESS_QUIZ, remaining: -5 }],
])("restores the answers of an attempt that is %s, and doesn't submit it", async (_, platform) => {
  const { app, sent, goTo } = openTest(platform);
  await goTo("testPlayer", { id: 6002 });
  expect(app.selectCurrentScreenState()).toBe(states.TAKING_QUIZ);
  expect(app.selectUserAnswer()[12]).toMatchObject({ answer: 1, time_spent: 9 });
  expect(sent.some(([method]) => method === "PATCH")).toBe(false);
});

test("fails if the saved answers can't be read", async () => {
  // The storage throws a plain error, not a 403 or 404 reply. Autosave mustn't take that for an
  // attempt without saved answers, or the learner would continue without them.
  const { app, goTo } = openTest({ status: attempts.ABORTED_QUIZ, storageFails: true });
  await goTo("testPlayer", { id: 6002 });
  expect(app.selectTestFetchState()).toBe(fetchStatus.FAILED);
});

test("saves an answer at once, before the learner leaves the question", async () => {
  const { app, saved, goTo } = openTest();
  await goTo("testPlayer", { id: 6002 });
  app.doMyAnswerUpdate({ id: 12, answer: 1 });
  await settle(app);
  // The answer's file is written first and the status file that lists it second, so the two
  // uploads have fixed places in `saved`.
  expect(saved[0]).toEqual(["https://files/12.txt?k=1", expect.objectContaining({ answer: 1 })]);
  expect(saved[1][1]).toMatchObject({ status: "testopened", unsavedAnswers: [12] });
});

test("updates the status of a question when it is answered, marked or left", async () => {
  const { app, goTo } = openTest();
  await goTo("testPlayer", { id: 6002 });
  const status = () => app.selectUserAnswer()[12].questionStatus;
  app.doMyAnswerUpdate({ id: 12, answer: 1 });
  expect(status()).toBe(3);
  app.doViewSolution({ id: 12 });
  expect(status()).toBe(11);
  app.doMyAnswerUpdate({ id: 12, answer: 0 });
  app.doMarkForReview({ id: 12 });
  expect(status()).toBe(7);
  // The order is 12, 11, so leaving 12 for index 1 has to make 11 the current question.
  app.doUserVisited({ currentQuestionId: 12, nextQuestionId: 11, nextQuestionIndex: 1 });
  expect([app.selectCurrentQuestionIndex(), app.selectCurrentQuestionId()]).toEqual([1, 11]);
});

test("ignores a response that belongs to a previous test", async () => {
  const { app, goTo } = openTest();
  await goTo("testPlayer", { id: 1 });
  await goTo("testPlayer", { id: 2 });
  // Imitates a late reply. The stamp 5 must differ from the number of the current request,
  // otherwise the message would be accepted.
  app.dispatch({ type: "@test/setSignedUrl", signedUrl: "https://files/*", lastFetchId: 5 });
  expect(app.selectCurrentScreenState()).toBe(states.INSTRUCTION);
  expect(app.selectCurrentQuizSignedUrl()).toBe("");
});

test("puts sections without a valid position last", () => {
  // Gives 11, 12, 13 and 14 the positions 2, 1, 0 and 3. Position 0 doesn't count as valid, so 13
  // goes last instead of first.
  const sent = [11, 12, 13, 14].map((id, index) => ({ id, position: [2, 1, 0, 3][index] }));
  expect(setSectionInfo(DefaultTestData(), { sections: sent }).allIds).toEqual([12, 11, 14, 13]);
});

test("uses the id of the test for an explanation, then the id of the quiz, then the default id", () => {
  const question = { questionId: 11, studentId: 101, lr_token: "t", learner: {} };
  const play = (place: object) => {
    const { mocktestId, queryparams } = setPlayerData({ ...question, ...place });
    return [mocktestId, queryparams];
  };
  // With both ids given, 5 wins over 6. The query parameters are the part of `contentUrl` after
  // the question mark, or null if there is none.
  expect(play({ mockTestId: 5, quizId: 6, contentUrl: "https://files/*?k=1&s=2" })).toEqual([5, "k=1&s=2"]);
  expect(play({ quizId: 6, contentUrl: "https://files/*" })).toEqual([6, null]);
  expect(play({})).toEqual([999_999, null]);
});
