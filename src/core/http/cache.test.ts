/*
 * Tests when the HTTP layer answers from its cache, asks the network, or falls back to a stale
 * entry. Each test that sends requests opens an app, signs a learner in and fills the cache
 * through real calls; it then changes the network's answer, so that the content of the next
 * response reveals where it came from. An entry can be fresh, stale or deleted: a fresh one is
 * returned at once, a stale one serves when the network fails, and a deleted one leaves an error.
 * The last two tests check the marking of entries and the URL patterns directly.
 */
import { notifications } from "@/core/constants";
import { signedIn } from "@/core/constants/testing/told";
import { persist, storage } from "@/core/storage";
import type { Action } from "@/core/store";
import { setPersistDataToDirty } from "./dirty";
import { matchURI } from "./matchURI";
import { fakeFetch } from "./testing/fakeFetch";
import { openApp } from "./testing/learner";

// Jest moves this call above the imports, so the factory has to load its module itself.
jest.mock("@/platform/build", () => require("./testing/build").testBuild);

const API = "https://api.test";
const ADDRESSES = `${API}/learner/v4/addresses`;
const COURSES = `${API}/learner/v17/courses/`;
/**
 * One fake network serves all tests and keeps its last answer, so a test has to set the answer
 * before its first request.
 */
const network = fakeFetch();
const answer = (body: unknown) => {
  network.answer = () => ({ body });
};
const goOffline = () => {
  network.answer = () => "offline";
};
/**
 * Lets requests and cache writes that nobody awaits run before the test goes on.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));
/**
 * Cache keys start with the request's URL, so this filter leaves out whatever else the app stores.
 */
const apiKeys = () => storage.getAllKeys().filter((key) => key.startsWith(API));

beforeEach(() => {
  storage.clearAll();
  for (const name of ["log", "info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
});

test("a cached response is returned at once and renewed in the background", async () => {
  const { httpApi, signIn } = openApp();
  signIn(1);
  answer([{ id: 1 }]);
  await httpApi.get(ADDRESSES, {}, "first");
  answer([{ id: 2 }]);
  // The old body and the first call's fetch id show that the second call got the cached entry,
  // although the network already had a newer one.
  await expect(httpApi.get(ADDRESSES, {}, "second")).resolves.toMatchObject({
    response: [{ id: 1 }],
    lastFetchId: "first",
  });
  await settled();
  // With no network, the newer body can only come from the cache, so the background request must
  // have stored it.
  goOffline();
  await expect(httpApi.get(ADDRESSES)).resolves.toMatchObject({ response: [{ id: 2 }] });
});

test.each(["8120", "url_token"])(
  "a community's posts and upload permissions are always fetched, and only cached for offline use (path: %s)",
  async (name) => {
    const { httpApi, signIn } = openApp();
    signIn(1);
    const address = `${API}/learner/v4/communities/801/community_contents/${name}`;
    answer({ text: "old" });
    await httpApi.get(address);
    answer({ text: "new" });
    // For ordinary URLs the second request would still result in the old body here.
    await expect(httpApi.get(address)).resolves.toMatchObject({ response: { text: "new" } });
    goOffline();
    await expect(httpApi.get(address)).resolves.toMatchObject({ response: { text: "new" } });
  },
);

test("offline, learners get their own cached responses and nobody else's", async () => {
  const { httpApi, signIn } = openApp();
  signIn(1);
  answer([{ id: 1 }]);
  await httpApi.get(ADDRESSES);
  signIn(2);
  goOffline();
  await expect(httpApi.get(ADDRESSES)).rejects.toMatchObject({ error: { errorCode: 600 } });
  // Entries belong to the learner and not to the token, so learner 1 finds them again after
  // signing in with another token.
  signIn(1, "a new token");
  await expect(httpApi.get(ADDRESSES)).resolves.toMatchObject({ response: [{ id: 1 }] });
});

test("responses cached in another location are found offline, and fetched again because of their prices", async () => {
  const { httpApi, signIn, moveTo } = openApp();
  signIn(1);
  answer({ price: 100 });
  await httpApi.get(`${COURSES}5`);
  moveTo(2);
  goOffline();
  // Offline, a price from the former location is better than an error; once online, the entry no
  // longer counts as fresh.
  await expect(httpApi.get(`${COURSES}5`)).resolves.toMatchObject({ response: { price: 100 } });
  answer({ price: 2 });
  await expect(httpApi.get(`${COURSES}5`)).resolves.toMatchObject({ response: { price: 2 } });
});

test("a response that arrives after the learner has signed out is not cached", async () => {
  const { httpApi, signIn } = openApp();
  signIn(1);
  answer([{ id: 1 }]);
  const late = httpApi.get(ADDRESSES);
  // The learner changes while the request is still running, so its response belongs to neither the
  // current learner's cache nor a later session.
  signIn(2);
  await late;
  expect(apiKeys()).toEqual([]);
});

// The last column is the title that the caller gets, or the error code. Offline and 503 say
// nothing about the course, so the old entry is used; 404 and 403 are answers about the course
// itself and reach the caller.
test.each([
  ["no network", "offline" as const, "old"],
  ["a broken server", { status: 503, body: {} }, "old"],
  ["a withdrawn course", { status: 404, body: {} }, 404],
  ["a forbidden course", { status: 403, body: {} }, 403],
])("with %s, a request with a stale cached response results in: %s", async (_, reply, expected) => {
  const { httpApi, signIn, store } = openApp();
  signIn(1);
  answer({ title: "old" });
  await httpApi.get(`${COURSES}12`);
  // Without this, the fresh entry would be returned at once and the reply under test would not
  // decide the outcome.
  store.dispatch({ type: "@notifications/dataExpired", courseIds: [12] });
  network.answer = () => reply;
  const outcome = await httpApi.get(`${COURSES}12`).then(
    ({ response }) => response.title,
    ({ error }) => error.errorCode,
  );
  expect(outcome).toBe(expected);
  // A 404 also deletes the entry, while a 403 leaves it stored.
  expect(apiKeys()).toHaveLength(expected === 404 ? 0 : 1);
});

test.each<[string, (app: ReturnType<typeof openApp>) => unknown]>([
  ["a note was written", ({ httpApi }) => httpApi.post(`${API}/learner/v9/notebooks`, { text: "Moss" })],
  ["another was bought", ({ store }) => store.dispatch({ type: "@notifications/coursePurchased" })],
])("a cached course is still found offline after %s, and fetched again online", async (_, change) => {
  const app = openApp();
  const open = async () => (await app.httpApi.get(`${COURSES}12`)).response.title;
  app.signIn(1);
  answer({ title: "old" });
  await open();
  await change(app);
  // Going offline first shows that the entry was kept; the online request afterwards shows that it
  // was stale, since a fresh entry would give the old title once more.
  goOffline();
  expect(await open()).toBe("old");
  answer({ title: "new" });
  expect(await open()).toBe("new");
});

test("a changed postal address is fetched again", async () => {
  const { httpApi, signIn } = openApp();
  signIn(1);
  answer([{ city: "old" }]);
  await httpApi.get(ADDRESSES);
  answer({ id: 5 });
  // The write goes to a single address, yet it must also affect the cached list at the parent URL.
  await httpApi.put(`${ADDRESSES}/5`, { city: "new" });
  answer([{ city: "new" }]);
  await expect(httpApi.get(ADDRESSES)).resolves.toMatchObject({ response: [{ city: "new" }] });
});

test.each<[string, (app: ReturnType<typeof openApp>) => unknown]>([
  ["a write", ({ httpApi }) => httpApi.put(`${ADDRESSES}/5`, { city: "new" })],
  ["a purchase", ({ store }) => store.dispatch({ type: "@notifications/coursePurchased" })],
  [
    "a notification about a change",
    ({ store }) => store.dispatch({ type: "@notifications/dataExpired", courseIds: [1] }),
  ],
])("a response that was requested before %s is not cached", async (_, change) => {
  const app = openApp();
  app.signIn(1);
  let arrive: (reply: { body: unknown }) => void = () => undefined;
  // Holds the GET open until the test calls `arrive`, but answers writes at once, so that the
  // change finishes before the older read.
  network.answer = ({ method }) =>
    method === "GET"
      ? new Promise((resolve) => {
          arrive = resolve;
        })
      : { body: {} };
  const late = app.httpApi.get(ADDRESSES);
  // The GET has to reach the network before the change; until then `arrive` does nothing.
  await settled();
  await change(app);
  arrive({ body: [{ city: "old" }] });
  // The caller still gets the response, but it may describe the state before the change, so it
  // must not be stored.
  await expect(late).resolves.toMatchObject({ response: [{ city: "old" }] });
  expect(apiKeys()).toEqual([]);
});

test("a stale response that a write has deleted is no longer shown when an older request fails", async () => {
  const notes = `${API}/learner/v9/notebooks`;
  const { httpApi, signIn } = openApp();
  signIn(1);
  answer({ records: [{ id: 5, notes: "old" }] });
  await httpApi.get(notes);
  // Makes the entry stale, so that the next GET waits for the network and would use the entry only
  // as a fallback.
  await setPersistDataToDirty();
  let lose: (reply: "offline") => void = () => undefined;
  network.answer = ({ method }) =>
    method === "GET"
      ? new Promise((resolve) => {
          lose = resolve;
        })
      : { body: { id: 5, notes: "new" } };
  const late = httpApi.get(notes);
  await settled();
  // This write deletes the entry while the GET is pending. The fallback must therefore be looked
  // up when the GET fails: an entry remembered from its start would bring back the old note.
  await httpApi.patch(`${notes}/5`, { notes: "new" });
  lose("offline");
  await expect(late).rejects.toMatchObject({ error: { errorCode: 600 } });
});

describe("after an action", () => {
  const paths = {
    list: COURSES,
    course: `${COURSES}12`,
    access: `${COURSES}access_data/12`,
    other: `${COURSES}7`,
    addresses: ADDRESSES,
    faqs: `${API}/learner/v4/faqs`,
  };

  /** Returns which responses are fetched again after an action, because their cached versions are stale. */
  async function outdatedAfter(action: Action) {
    const { httpApi, signIn, store } = openApp();
    signIn(1);
    answer([{ from: "store" }]);
    for (const url of Object.values(paths)) await httpApi.get(url);
    store.dispatch(action);
    // After signing out, learner 1 has to return with the same token before the cached entries can
    // be requested again.
    if (action.type.endsWith("Signedout")) signIn(1, "token-1", true);
    answer([{ from: "network" }]);
    const names = [];
    for (const [name, url] of Object.entries(paths)) {
      const { response } = await httpApi.get(url);
      // Fresh entries still carry "store", so "network" marks a stale one. Names are collected in
      // the order of `paths`, which the expected lists have to follow.
      if (response[0].from === "network") names.push(name);
    }
    return names;
  }

  const own = signedIn(1, { token: "token-1" });
  // An expired course 12 affects its own URLs and the addresses, but neither the list nor course
  // 7; without course ids nothing becomes stale. Returning as the same learner renews just the
  // list, whereas an ordinary sign-in or a purchase renews everything.
  test.each<[Action, string[]]>([
    [{ type: notifications.DATA_EXPIRED, courseIds: [12] }, ["course", "access", "addresses"]],
    [{ type: notifications.DATA_EXPIRED }, []],
    [{ type: notifications.USER_SIGNEDOUT }, ["list"]],
    [{ ...own, isSameUserReLoggedIn: true }, ["list"]],
    [own, Object.keys(paths)],
    [{ type: notifications.COURSE_PURCHASED }, Object.keys(paths)],
  ])("%j: these responses are fetched again: %j", async (action, expected) => {
    expect(await outdatedAfter(action)).toEqual(expected);
  });
});

test("marking one list as stale does not affect other URLs and other stored data", async () => {
  persist.setValue(`${COURSES}_{"page":1}`, { data: { response: { a: 1 } }, lastFetchTime: 1 }, 5);
  persist.setValue(`${COURSES}12_`, { data: { response: { a: 1 } }, lastFetchTime: 1 }, 5);
  persist.setValue(`${COURSES}_odd`, { something: "else" }, 5);
  // The underscore separates the URL from the parameters in a key. Including it in the prefix
  // keeps the key of course 12, which continues with "12_", from matching.
  await setPersistDataToDirty(`${COURSES}_`);
  const entry = { lastFetchTime: 1, isDirty: true, data: { response: { a: 1, isDirty: true } } };
  expect(persist.getValueSync(`${COURSES}_{"page":1}`, 5)).toEqual(entry);
  expect(persist.getValueSync(`${COURSES}12_`, 5)).not.toHaveProperty("isDirty");
  // This key matches the prefix, but its value has no cached response, so it must stay as it is.
  expect(persist.getValueSync(`${COURSES}_odd`, 5)).toEqual({ something: "else" });
});

// Case and a trailing slash don't matter, ":id" stands for exactly one segment that isn't empty,
// and a dot matches just a dot.
test.each([
  ["/courses/", "/courses", true],
  ["/courses/", "/Courses/", true],
  ["/courses/:id", "/courses/12/", true],
  ["/courses/:id", "/courses/12/extra", false],
  ["/courses/:id", "/courses/", false],
  ["/a.b", "/axb", false],
])("the pattern %s matches %s: %s", (pattern, url, isCovered) => {
  expect(matchURI(API + pattern, API + url)).toBe(isCovered);
});
