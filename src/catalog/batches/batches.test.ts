/*
 * Tests the batch code on two levels: the bundle inside a real store, and the pure conversion
 * functions on their own. For the store tests, `openBatches` replaces the surrounding bundles with
 * stubs and the HTTP client with a function that records each request. `goTo` then changes the
 * stubbed facts, announces the navigation and waits, after which a test compares the recorded
 * requests or the selected state.
 */
import { fetchStatus, urls } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { batchesBundle } from "../bundles/batchesBundle";
import { type EventAnswer, setBatchDashboardData, setBatchEventsData } from "./answers";
import { getMembersRefetchParams, getQueryParams, getScheduleParams } from "./queryParams";

beforeEach(() => jest.spyOn(console, "log").mockImplementation());
afterEach(() => jest.restoreAllMocks());

/**
 * Waits on a real timer, so that the promise callbacks of the stubbed requests have run before a
 * test looks at the result.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

function openBatches(isSignedIn: boolean, reply: (url: string) => unknown = () => ({})) {
  // The stub selectors look their value up in this object at each call, so changing the object
  // changes what the store sees.
  const facts = {
    selectNavigationCurrentScreen: "store",
    selectNavigationParams: {},
    selectSharedIsUserLoggedIn: isSignedIn,
    selectCurrentBundleId: 0,
    selectIsLearnerAchievementsEnabled: true,
  };
  const sent: [path: string, seoTitle: unknown][] = [];
  // Records the path without the base address, then awaits the reply. A reply may therefore be a
  // promise, which lets a test hold a response back.
  const answer = async (url: string, query: { seo_title?: string }) => {
    sent.push([url.replace(urls.API_BASE_URL, ""), query.seo_title]);
    return { response: await reply(url) };
  };
  const surroundings = {
    name: "authenticationData",
    getReducer: () => () => ({ studentId: isSignedIn ? 101 : 0 }),
    getLearner: () => isSignedIn,
    getExtraArgs: () => ({ httpApi: { get: answer, patch: answer } }),
    ...Object.fromEntries(Object.keys(facts).map((name) => [name, () => facts[name as keyof typeof facts]])),
  } as unknown as Bundle;
  const store = composeStore([surroundings, appTimeBundle, batchesBundle]);
  const goTo = async (currentScreen: string, params: object, bundleId = 0) => {
    // The facts must change before the dispatch, because the reactors read them once the
    // navigation has reset the batch state.
    Object.assign(facts, {
      selectNavigationCurrentScreen: currentScreen,
      selectNavigationParams: params,
      selectCurrentBundleId: bundleId,
    });
    store.dispatch(navigated(currentScreen, { params: { ...params } }));
    await settle();
  };
  return { store, sent, goTo };
}

test("each page of a batch requests its own data once per visit, and nothing if the route contains no batch", async () => {
  const visitor = openBatches(false);
  // Only `productSeo` identifies a batch. With `courseSeo` alone the title stays empty and no
  // reactor asks for data.
  await visitor.goTo("batchDashboard", { courseSeo: "spring" });
  expect(visitor.sent).toEqual([]);
  await visitor.goTo("batchDashboard", { productSeo: "spring" });
  expect(visitor.sent).toEqual([["/visitor/v1/batch/dashboard", "spring"]]);

  const learner = openBatches(true, (url) =>
    url.includes("achievements") ? { daily_streaks: ["2026-01-02"], xp_score: 830 } : { users: [] },
  );
  // The members request is addressed by the id 1701 and sends no `seo_title`, hence the undefined
  // below. The achievements use the title and load alongside.
  await learner.goTo("batchMembers", { productSeo: "spring" }, 1701);
  expect(learner.sent).toEqual([
    ["/learner/v1/batch/1701/members", undefined],
    ["/learner/v1/batch/achievements", "spring"],
  ]);
  expect(learner.store.selectLearnerAchievementsData()).toMatchObject({
    dailyStreaks: [{ start: "2026-01-02" }],
    xpScore: 830,
  });
  // This screen isn't one that resets the batch state, so the status of the finished members
  // request remains.
  await learner.goTo("batchAbout", {});
  expect(learner.store.selectBatchFetchStatus()).toBe(fetchStatus.SUCCESS);
});

test("a response for the previous page of a batch is ignored", async () => {
  let arrive: (answer: unknown) => void = () => undefined;
  // The dashboard's reply is held until the test calls `arrive`, and the schedule's reply never
  // comes, so the schedule is still loading when the late response lands.
  const { store, goTo } = openBatches(false, (url) =>
    url.includes("dashboard")
      ? new Promise((resolve) => {
          arrive = resolve;
        })
      : new Promise(() => undefined),
  );
  await goTo("batchDashboard", { productSeo: "spring" });
  await goTo("batchSchedule", { productSeo: "spring" });
  arrive({ total_lessons: 9 });
  await settle();
  // The late dashboard response neither ends the schedule's request nor stores its 9 lessons.
  expect(store.selectBatchFetchStatus()).toBe(fetchStatus.IN_PROGRESS);
  expect(store.selectBatchDashboardData().dashboardStats.totalLessons).toBe(0);
});

const event = { id: 1, magnet_id: 12, lesson_id: 12 } as EventAnswer;

test("events only have a completion state if the server sends one", () => {
  const other = { ...event, id: 2, magnet_id: 13, lesson_id: 13 };
  const of = (completed?: number[]) =>
    setBatchEventsData([event, other], completed, null, [{ lesson_id: 13, status: 2 }]).events;
  expect(of([12]).map(({ isCompleted, lessonStatus }) => [isCompleted, lessonStatus])).toEqual([
    [true, null],
    [false, 2],
  ]);
  // An empty list is treated like a missing one.
  expect(of([])[0]).not.toHaveProperty("isCompleted");
});

test("a percentage is 0 if there is nothing to count", () => {
  // 6 of 8 classes make 75 percent. The lesson counts are left out, so both are read as 0.
  const { dashboardStats } = setBatchDashboardData({ total_live_lessons: 8, live_class_attended: 6 });
  expect(dashboardStats).toMatchObject({ liveClassesAttendedPercentage: 75, lessonsCompletedPercentage: 0 });
});

test("route parameters are converted for the API, and encoded parameters from links are decoded first", () => {
  const encoded = (value: unknown) => encodeURIComponent(JSON.stringify(value));
  const params = (given: object) => getScheduleParams(getQueryParams({ ...given }));
  // The search text joins the filters as their last entry, and the whole array becomes JSON text.
  expect(params({ filters: encoded(["a"]), search: encoded("b") })).toEqual({ filters: '["a","b"]' });
  expect(params({ filters: encoded(["a"]), startDate: "2026-01-02T00%3A00" })).toEqual({
    filters: ["a"],
    start_date: "2026-01-02T00:00",
  });
  // The filters are a malformed percent sequence and end up as an empty list. The page number is
  // dropped because `perPage` is missing.
  expect(params({ filters: "%E0%A4%A", pagination: { pageNumber: 2 } })).toEqual({ filters: "[]" });
  // The filter "a" is dropped, since these lists accept only a search text.
  expect(getMembersRefetchParams({ filters: ["a"], pagination: { pageNumber: 2, perPage: 20 } })).toEqual({
    filters: "[]",
    page: 2,
    per_page: 20,
  });
});
