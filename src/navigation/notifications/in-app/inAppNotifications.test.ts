/*
 * Tests the notification bundle in a real store, together with the time and persistence bundles,
 * against a server whose responses each test releases by hand. `openApp` builds the store and
 * returns helpers that navigate, dispatch and answer requests. A test changes `facts`, dispatches
 * something so that the store looks at them again, and then checks `sent`, the list of requests in
 * the order in which they were made. Timers and the clock are simulated, so `settle` has to run
 * before the effects of a step can be seen.
 */
import { apiErrorCodes, cacheVersions, network_actions, notifications } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { persistBundle } from "@/core/persist";
import { persist, storage } from "@/core/storage";
import { type Action, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { inAppNotificationBundle } from "./inAppNotificationBundle";

const KEY = "IN_APP_NOTIFICATIONS_LAST_ACCESS_TS";
/**
 * Reads the visit from storage rather than from the store's state, which shows whether it was
 * really persisted.
 */
const storedVisit = () => persist.getValueSync(KEY, cacheVersions.IN_APP_NOTIFICATIONS);

type Request = {
  query: Record<string, unknown>;
  answer: (response?: object) => void;
  fail: (errorCode?: number) => void;
};

/** Creates a store with a learner and a mocked server. The test decides when the server responds. */
function openApp(isLoggedIn = true) {
  // The selectors below read this object at each call, so a test can change a fact without an
  // action. The store notices it at the next dispatch.
  const facts = { isLoggedIn, screen: "store", batch: null as { courseId: number } | null };
  const sent: Request[] = [];
  const looks: unknown[] = [];
  const httpApi = {
    get: (_: string, query: Request["query"]) =>
      new Promise((resolve, reject) => {
        // Rejects with the error nested under `error`, which is the form that the code under test
        // receives from the server.
        const fail = (errorCode = 500) => reject({ error: { errorCode, errorMessage: "Down" } });
        // The request is recorded before it is answered, and its promise stays pending until the
        // test calls `answer` or `fail`.
        sent.push({ query, answer: (response) => resolve({ response }), fail });
      }),
    patch: async (_: string, body: unknown) => void looks.push(body),
  };
  // Stands in for the bundles that provide the learner, the batch, the screen and the HTTP client.
  const neighbours = {
    name: "authenticationData",
    getReducer:
      () =>
      (learner = 5, { type }: Action) =>
        type === notifications.USER_SIGNEDOUT ? 0 : learner,
    getLearner: (learner: number) => learner,
    getExtraArgs: () => ({ httpApi }),
    selectSharedIsUserLoggedIn: () => facts.isLoggedIn,
    selectCurrentBundleDetails: () => facts.batch,
    selectCurrentBundleId: () => 1701,
    selectNavigationCurrentScreen: () => facts.screen,
  } as unknown as Bundle;
  const store = composeStore([neighbours, appTimeBundle, inAppNotificationBundle(), persistBundle]);
  // Moves the simulated clock by 50 ms and lets pending promises continue. Without it, reactions
  // and responses would not have been processed yet.
  const settle = () => jest.advanceTimersByTimeAsync(50);
  return {
    store,
    facts,
    sent,
    looks,
    settle,
    async answer(index: number, response: object = {}) {
      sent[index].answer(response);
      await settle();
    },
    go(currentScreen: string) {
      // Has to be read before `facts.screen` is overwritten, because the reducer also checks the
      // screen that was left.
      const prevScreen = facts.screen;
      facts.screen = currentScreen;
      store.dispatch(navigated(currentScreen, { prevScreen }));
      return settle();
    },
    tell(type: "APP_IDLE" | typeof notifications.USER_SIGNEDOUT | typeof network_actions.GOOD_SPEED) {
      store.dispatch({ type });
      return settle();
    },
  };
}

beforeEach(() => {
  // Months count from zero, so this is 1 March 2026, 18:30:05 UTC. The expected visit times below
  // depend on it.
  jest.useFakeTimers({ now: Date.UTC(2026, 2, 1, 18, 30, 5) });
  storage.clearAll();
  jest.spyOn(console, "log").mockImplementation();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const message = { id: 9, title: "Hello", created_at: "2026-03-01T18:00:00Z" };

test("the list is fetched once, and again when a screen that shows it is opened or left", async () => {
  const { store, sent, settle, answer, go } = openApp();
  await settle();
  // The second message has nothing but an id, which shows that missing members become null.
  await answer(0, { messages: [message, { id: 3 }], latest_count: 35 });
  expect(store.selectInAppNotificationsData()).toEqual({
    allIds: [9, 3],
    byIds: {
      9: {
        id: 9,
        title: "Hello",
        description: null,
        deepLinkUrl: null,
        image: null,
        createdAt: "2026-03-01T18:00:00Z",
      },
      3: { id: 3, title: null, description: null, deepLinkUrl: null, image: null, createdAt: null },
    },
  });
  expect(store.selectInAppNotificationsLatestCount()).toBe(20);
  await go("home");
  // This screen belongs to a batch but is not among the screens that trigger a new fetch, so the
  // number of requests stays at one.
  await go("batchMembers");
  expect(sent).toHaveLength(1);
  await go("inAppNotifications");
  // A response without messages replaces the old list with an empty one.
  await answer(1, { latest_count: 7 });
  expect(store.selectInAppNotificationsData().allIds).toEqual([]);
  expect(store.selectInAppNotificationsLatestCount()).toBe(7);
  await go("home");
  // Three requests: at the start, on opening the list and on leaving it. None contains a visit
  // time, because no visit was recorded.
  expect(sent.map(({ query }) => query)).toEqual(Array(3).fill({ resource_type: 0 }));
});

test("opening the list resets the count, even while the list is loading, and its time is sent with the next request", async () => {
  const { store, sent, settle, answer, go } = openApp();
  await settle();
  await answer(0, { messages: [message], latest_count: 1 });
  await go("inAppNotifications");
  await store.doUpdateUserLastVisitedTS();
  // Request 1 is still pending here. The reducer remembers that the list was seen, so the count of
  // 1 in the response below becomes 0.
  store.doClearNotificationCount();
  await answer(1, { messages: [message], latest_count: 1 });
  expect(store.selectInAppNotificationsLatestCount()).toBe(0);
  await go("home");
  expect(sent[2].query).toEqual({ resource_type: 0, last_general_access_time: "2026-03-01 18:30:05" });

  // A second visit moves the time of the first one to `previousVisitTS`.
  jest.setSystemTime(Date.UTC(2026, 2, 2));
  await store.doUpdateUserLastVisitedTS();
  expect(store.selectInAppNotificationsPreviousVisit()).toBe("2026-03-01 18:30:05");
});

test("navigating during a pending request fetches the new list afterwards, without the outdated one being shown", async () => {
  const { store, facts, sent, settle, answer, go } = openApp();
  await settle();
  await go("batchDashboard");
  // The batch becomes known while the request for the school's list is still pending. That
  // response is then discarded, and the next request asks for batch 1701.
  facts.batch = { courseId: 1701 };
  expect(sent).toHaveLength(1);
  await answer(0, { messages: [message], latest_count: 1 });
  expect(store.selectInAppNotificationsData().allIds).toEqual([]);
  expect(sent[1].query).toEqual({ resource_type: 1, resource_id: 1701 });
  // Asking again during a pending request must not send a third one.
  void store.doFetchAppNotifications();
  await settle();
  expect(sent).toHaveLength(2);
});

test("announcements are fetched once the batch is known, and the time of the visit is sent to the platform", async () => {
  const { store, facts, sent, looks, settle, answer, go, tell } = openApp();
  await settle();
  await answer(0);
  await go("batchAnnouncement");
  expect(sent).toHaveLength(1);
  facts.batch = { courseId: 1701 };
  // The action itself carries no information. It makes the store evaluate its reactions again, now
  // with a known batch.
  await tell("APP_IDLE");
  expect(sent).toHaveLength(2);
  await store.doUpdateUserLastVisitedTS();
  expect(looks).toEqual([
    { last_access_time: expect.stringMatching(/^2026-03-01 18:30:/), resource_id: 1701 },
  ]);
  // The visit to a batch is sent to the server and not stored under the key for the school's
  // notifications.
  expect(storedVisit()).toBeNull();
});

test("a failed request keeps the list, and a retry sends the same request", async () => {
  const { store, sent, settle, answer, go } = openApp();
  await settle();
  await answer(0, { messages: [message] });
  await go("inAppNotifications");
  sent[1].fail();
  await settle();
  expect(store.selectInAppNotificationsFetchStatus()).toBe(3);
  expect(store.selectInAppNotificationsError()).toEqual({ code: 500, message: "Down" });
  expect(store.selectInAppNotificationsData().allIds).toEqual([9]);
  void store.doFetchAppNotifications();
  await settle();
  // A value that isn't a list ends as an error instead of reaching the state.
  await answer(2, { messages: "broken" });
  expect(sent[2].query).toEqual(sent[1].query);
  expect(store.selectInAppNotificationsError()).toEqual({ code: 602, message: "Something went Wrong" });
});

test("after a timeout, the list is fetched again when the network returns, but not at each speed test", async () => {
  const { store, sent, settle, tell } = openApp();
  await settle();
  // The first round times out and is repeated when the network returns, giving two requests. The
  // second fails with 503, which is an answer from the server, so the number stays at two.
  for (const [code, asked] of [
    [apiErrorCodes.API_TIMEOUT, 2],
    [503, 2],
  ]) {
    sent.at(-1)?.fail(code);
    await settle();
    const before = sent.length;
    await tell(network_actions.GOOD_SPEED);
    expect(sent).toHaveLength(before);
    store.dispatch({ type: network_actions.ONLINE, connType: "wifi" });
    await settle();
    expect(sent).toHaveLength(asked);
  }
});

test("signing out deletes everything, and a late response is ignored", async () => {
  const { store, facts, sent, settle, answer, go, tell } = openApp();
  await settle();
  await answer(0, { messages: [message], latest_count: 1 });
  await store.doUpdateUserLastVisitedTS();
  await go("inAppNotifications");
  // Has to change before the action, so that the reaction doesn't send a new request for the
  // learner who has left.
  facts.isLoggedIn = false;
  await tell(notifications.USER_SIGNEDOUT);
  await answer(1, { messages: [message], latest_count: 1 });
  expect([store.selectInAppNotificationsData().allIds, store.selectInAppNotificationsLatestCount()]).toEqual([
    [],
    0,
  ]);
  expect([storedVisit(), sent.length]).toEqual([null, 2]);
});
