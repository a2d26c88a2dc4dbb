/*
 * Runs the complete store without views, on fake timers and a fake network, and drives it through
 * sign-in, navigation and sign-out. The first test counts requests per URL on each screen to find
 * endless repetition. The second searches the state for fetches still in progress after a
 * sign-out. Both share `network`, whose `answer` decides the response and whose `sent` list holds
 * the requests made so far.
 */
import { fetchStatus, navigatorScreens, notifications, type RouteName } from "@/core/constants";
import { fakeFetch } from "@/core/http/testing/fakeFetch";
import { composeStore } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import { firstBundles } from "./bundles";
import { laterBundles } from "./laterBundles";

// Jest moves `jest.mock` calls above the imports, so the factory has to load its module itself
// with `require`.
jest.mock("@/platform/build", () => require("@/core/http/testing/build").testBuild);
jest.mock("@/platform/network", () => {
  const state = { type: "wifi", isConnected: true };
  return { network: { getState: async () => state, subscribe: () => () => undefined } };
});

const token = `head.${btoa('{"lok":"0"}')}.signature`;
/**
 * The set drops names that several keys share, so no screen is visited twice.
 */
const screens = [...new Set(Object.values(navigatorScreens))];
const network = fakeFetch();

beforeAll(loadPageTexts);
beforeEach(() => {
  jest.useFakeTimers();
  for (const name of ["log", "info", "warn", "error"] as const)
    jest.spyOn(console, name).mockImplementation();
});
afterEach(() => jest.useRealTimers());

/** Creates the complete store without any view, to test which requests it sends by itself. */
function open() {
  const failures: string[] = [];
  const store = composeStore([...firstBundles({}), ...laterBundles()], {
    onError: (message, error) => failures.push(`${message}: ${error}`),
  });
  const signIn = (id: number) => store.doRestoreUser(JSON.stringify({ id, email: "maya@b.test", token }));
  const visit = (currentScreen: RouteName, seconds: number) => {
    const params = { courseId: 512, lessonId: 88 };
    // The fake timers also replace `Date.now()`, and each visit advances that clock, so successive
    // visits get different ids.
    const visited = { currentScreen, prevScreen: null, navigationId: Date.now(), params };
    store.dispatch({ type: notifications.NAVIGATION_CHANGED, ...visited });
    return jest.advanceTimersByTimeAsync(seconds * 1000);
  };
  return { store, failures, signIn, visit };
}

test.each([
  ["fails", { status: 500, body: {} }],
  ["answers null", { body: "null" }],
  ["answers an empty record", { body: {} }],
  ["answers an empty list", { body: [] }],
])("requests don't repeat endlessly if the platform %s", async (_, answer) => {
  const repeated = new Set<string>();
  network.answer = ({ url, method }) => {
    // HEAD requests may repeat. Other requests count as repeated once `sent` holds more than three
    // entries with the same URL, whatever method those entries used.
    const isRepeated = method !== "HEAD" && network.sent.filter((other) => other.url === url).length > 3;
    if (isRepeated) repeated.add(url);
    // A repeated request gets no response. This stops an endless retry loop, so that the test can finish.
    return isRepeated ? undefined : answer;
  };
  const { failures, signIn, visit } = open();
  signIn(101);
  for (const screen of screens) {
    // Emptying the list restarts the count, so a URL that several screens request once each isn't
    // reported.
    network.sent.length = 0;
    await visit(screen, 20);
  }
  expect([[...repeated], failures]).toEqual([[], []]);
});

/**
 * Walks the state recursively and returns the paths of pending statuses: `{ course: { fetchStatus:
 * IN_PROGRESS } }` gives `[".course.fetchStatus"]`. The pattern ignores case, so a key such as
 * `listFetchStatus` counts too.
 */
const inProgress = (value: unknown, path = ""): string[] =>
  typeof value === "object" && value !== null
    ? Object.entries(value).flatMap(([name, member]) => inProgress(member, `${path}.${name}`))
    : /fetchStatus$/i.test(path) && value === fetchStatus.IN_PROGRESS
      ? [path]
      : [];

test("no request stays pending after the learner who sent it has signed out", async () => {
  const { store, signIn, visit } = open();
  const waiting = [];
  for (const [index, screen] of screens.entries()) {
    network.answer = () => undefined;
    signIn(101 + index);
    await visit(screen, 1);
    // After the sign-out the store requests data for visitors. These requests get a response, so that only requests
    // from before the sign-out could still be pending.
    network.answer = () => ({ status: 500, body: {} });
    store.dispatch({ type: notifications.USER_SIGNEDOUT });
    await jest.advanceTimersByTimeAsync(60_000);
    waiting.push(...inProgress(store.getState()).map((path) => `${screen}: ${path}`));
  }
  expect(waiting).toEqual([]);
});
