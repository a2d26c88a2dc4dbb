/*
 * Checks the calculations behind a report on small handwritten answers, and the loading of reports
 * in a composed store. The first tests call the converters directly and compare scores, orders and
 * fallbacks. The last two use `openReports`, which runs the three result bundles against a fake
 * `httpApi`, so that a navigation sets off the real chain of reactions and requests. `goTo` first
 * changes the screen and empties the list of requests, then dispatches the navigation and waits
 * for the store to settle.
 */
import { fetchStatus, urls } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { randomization } from "@/core/quiz";
import { appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { DefaultTestData } from "../attempt/records/initial";
import { setSolutionStates } from "../attempt/steps/solutions";
import { leaderBoardBundle } from "../leaderBoardBundle";
import { sectionalComparisonBundle } from "../sectionalComparisonBundle";
import { testResultBundle } from "../testResultBundle";
import { setAverageQuizReport, setComparisonStats, setTopperQuizReport } from "./comparison";
import { setTestResultDetails } from "./details";
import { setLeaderBoardDetails } from "./leaderboards";
import type { GivenAnswer, QuizReport } from "./models";
import { setQuestionOrdering } from "./rows";

// Some tests provoke failures on purpose, so the console is silenced to keep the test output
// readable.
beforeEach(() => {
  for (const name of ["log", "error"] as const) jest.spyOn(console, name).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

/**
 * The question ids are the indexes of the answers: spreading the array into an object gives the
 * keys "0" and "1", which match the ids in `questions`. `more` is spread last, so it can replace
 * any field of the attempt, even `answers`.
 */
const reportOf = (answers: GivenAnswer[], more: Partial<QuizReport["user_quiz"]> = {}): QuizReport => ({
  quiz: { id: 42, marks: 8, percentile: true },
  user_quiz: { id: 1, attempt: 1, answers: JSON.stringify({ ...answers }), ...more },
  questions: answers.map((_, id) => ({ id, quiz_section_id: 5, position: id + 1, pmark: 4, nmark: 1 })),
  quiz_sections: [{ id: 5, name: "All", marks: 8 }],
});

// A row holds two pairs of status and mark, the expected score and two flags. Status 3 counts as
// wrong, so its mark is subtracted: the third row gives 3 - 1 = 2, and the fourth 0 - 1 = -1.
test.each([
  [[11, 4], [11, 2], 6, undefined, undefined],
  [[11, 4], [11, 3], 7, true, undefined],
  [[11, 3], [3, 1], 2, undefined, undefined],
  [[3, 1], [1, 0], -1, undefined, true],
])(
  "computes the score of a section with the answers %j and %j",
  (first, second, secured, isHighest, isLowest) => {
    const answers = [first, second].map(([questionStatus, mark]) => ({ questionStatus, mark }));
    const { byCategoryId } = setTestResultDetails(reportOf(answers)).categories;
    expect(byCategoryId[5].analytics.securedMarks).toBe(secured);
    expect([byCategoryId[5].isHighestScore, byCategoryId[5].isLowestScore]).toEqual([isHighest, isLowest]);
  },
);

test("shows the questions of a shuffled test in the same order in its report", () => {
  const ids = [1, 2, 3, 4, 5, 6, 7, 8];
  const user_quiz = { id: 3, start_time: "2026-03-01T09:00:00Z" };
  const quiz = { id: 42, is_random_quiz: randomization.SHUFFLED_QUIZ };
  const quiz_sections = [{ id: 5, name: "All" }];
  // The ids 3 and 6 get group 0, which `getQsnIdsForSec` also uses for questions without a group.
  const questions = ids.map((id) => ({ id, quiz_section_id: 5, question_group_id: id % 3 }));
  const taken = setSolutionStates(DefaultTestData(), { quiz, user_quiz, questions, quiz_sections } as never);
  // A report contains a question once for each of its tags.
  const rows = questions.flatMap((row) => (row.id % 2 ? [row] : [row, { ...row, tag_id: 9 }]));
  // Even ids occur twice in `rows`, so the 8 questions arrive as 12 rows and must come out as 8
  // again.
  const report = setQuestionOrdering({ quiz, user_quiz, questions: rows, quiz_sections });
  // Without this check, the test would also pass if neither side shuffled anything.
  expect(taken.questionIds).not.toEqual(ids);
  expect(report.map(({ id }) => id)).toEqual(taken.questionIds);
});

test("returns 0 for all averages if nobody has finished the test", () => {
  const answer = {
    topper: { score: 0, submitted_sections: '{"sections":[]}' },
    result_total_stats: [{}],
    total_students: 0,
    questions: [{ id: 1, quiz_section_id: 5, qtag: "" }],
    quiz: { id: 42 },
  };
  // With no students, a plain division of zero by zero would give NaN. This average is formatted
  // text, while the leaderboard's average below is a number.
  expect(setComparisonStats(answer).marks.average).toBe("0.00");
  expect(setTopperQuizReport(answer).categories).toMatchObject({ allCategoryIds: [] });
  const board = setLeaderBoardDetails({ total_user_quiz_stat: [], user_quizzes: [] }, { userId: 1 });
  expect(board.accuracyAndScoreDetails.averageScore).toBe(0);
});

test("reports an error for truncated sections of the topper, and still compares the tags", () => {
  const answer = {
    topper: { answers: '{"1":{"questionStatus":11,"mark":4,"time_spent":9}}', submitted_sections: '{"sect' },
    result_total_stats: [{}],
    questions: [{ id: 1, quiz_section_id: 5, qtag: "Cells" }],
    quiz: { id: 42 },
  };
  const [best, average] = [setTopperQuizReport(answer), setAverageQuizReport(answer)];
  expect([best.categories, average.categories]).toEqual(
    Array(2).fill(expect.objectContaining({ fetchStatus: fetchStatus.FAILED })),
  );
  // `answers` is a separate JSON text and still intact, so tags and times remain available
  // although the sections are lost.
  expect([best.tagLists.allTagNames, best.allQuestionTimeSpent]).toEqual([
    ["Cells"],
    { byQuestionId: { 1: 9 } },
  ]);
});

test("adds the learner to the leaderboard if their rank is below the listed ones", () => {
  const user_quizzes = Array.from({ length: 10 }, (_, index) => ({ user_id: index, score: 100 - index }));
  const answer = {
    total_user_quiz_stat: [{}],
    user_quizzes,
    myrank: 14,
    user_quiz: { user_id: 101, score: 7 },
  };
  // The ten listed learners don't include user 101, so the entry is built from `myrank` and
  // `user_quiz`. The name comes from the second argument, as `user_quiz` has none.
  const board = setLeaderBoardDetails(answer, { userId: 101, name: "Maya" });
  expect(board.allRanks.at(-1)).toBe(14);
  expect(board.leaderBoardByRanks[14]).toMatchObject({ isMe: true, userName: "Maya", score: 7 });
});

const refusal = { error: { errorCode: 500, errorMessage: "No" } };

/** Opens a store with the store bundles for reports. `sent` lists the requests since the last navigation. */
function openReports(reply: (path: string) => unknown) {
  let screen = "store";
  const sent: [string, Record<string, unknown>][] = [];
  const get = async (url: string, params: Record<string, unknown>) => {
    const path = url.replace(`${urls.API_BASE_URL}/learner/`, "");
    // Recorded before the reply is awaited, so that `sent` also lists requests that fail or stay
    // pending.
    sent.push([path, params]);
    return { response: await reply(path) };
  };
  // Provides what the bundles need from the rest of the app. `selectNavigationCurrentScreen` reads
  // the variable `screen`, so `goTo` can switch screens without a navigator.
  const surroundings = {
    name: "authenticationData",
    getReducer: () => () => ({}),
    getLearner: () => 101,
    getExtraArgs: () => ({ httpApi: { get } }),
    selectNavigationCurrentScreen: () => screen,
    selectCurrentLessonPlayerQuizState: () => 0,
    selectCurrentCourseId: () => 0,
    selectCurrentCourseDetails: () => null,
    selectSharedUserProfilePhoto: () => null,
    selectSharedUserName: () => "Maya",
    selectSharedUserId: () => 101,
  } as unknown as Bundle;
  const bundles = [testResultBundle, sectionalComparisonBundle, leaderBoardBundle];
  const app = composeStore([surroundings, appTimeBundle, ...bundles]);
  const goTo = async (currentScreen: string, params: object) => {
    screen = currentScreen;
    // Emptied in place, because the tests already hold a reference to this array.
    sent.length = 0;
    app.dispatch(navigated(currentScreen, { params: { ...params } }));
    // The store handles responses a few event loop turns later, no matter how busy the machine is.
    for (let turn = 0; turn < 40; turn++) await new Promise((resolve) => setTimeout(resolve, 0));
  };
  return { app, sent, goTo };
}

test("fetches the report for the number of attempts, once per visit", async () => {
  const { app, sent, goTo } = openReports((path) => {
    if (!path.includes("quiz_report")) throw refusal;
    return reportOf([{ questionStatus: 11, mark: 4 }]);
  });
  await goTo("testResult", { mockTestId: 42, retakeCount: 1 });
  // All requests except the one for the report fail, and yet each is listed once: a failed status
  // isn't idle, so the reactors don't repeat the request. Sorting keeps the check independent of
  // the order.
  expect(sent.map(([path]) => path).sort()).toEqual([
    "v8/leaderboard",
    "v8/my_percentile",
    "v8/quiz_report",
    "v9/comparison_stat",
  ]);
  // The report comes first, because the percentile and the comparison wait for data from it.
  expect(sent[0]).toEqual(["v8/quiz_report", { quiz_id: 42, result_type: 1 }]);
  expect(app.selectTestResultFetchStatus()).toBe(fetchStatus.SUCCESS);

  await goTo("testResult", { mockTestId: 42, retakeCount: 5 });
  expect(sent[0][1]).toEqual({ quiz_id: 42, result_type: 2 });
  // A count of 0 gives `RESULT_TYPE.INVALID`, which `toQuery` leaves out of the request.
  await goTo("testResult", { mockTestId: 42, retakeCount: 0 });
  expect(sent[0][1]).toEqual({ quiz_id: 42 });
  await goTo("store", {});
  expect([sent, app.selectTestResultDetails()]).toEqual([[], null]);
});

test("fetches the next leaderboard even if requests for the previous one fail late", async () => {
  const late: ((reason: unknown) => void)[] = [];
  const { app, sent, goTo } = openReports((path) => {
    if (path.includes("quiz_report")) return reportOf([{ questionStatus: 11, mark: 4 }]);
    return new Promise((_, reject) => late.push(reject));
  });
  await goTo("testResult", { mockTestId: 42 });
  // Dispatched directly instead of with `goTo`, so that the requests for test 42 are still pending
  // when test 43 is shown. `sent` isn't emptied either, which is why the check below filters by
  // test.
  app.dispatch(navigated("testResult", { params: { mockTestId: 43 } }));
  for (const refuse of late) refuse(refusal);
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(sent.filter(([, { quiz_id }]) => quiz_id === 43).map(([path]) => path)).toContain("v8/leaderboard");
});
