/*
 * Checks the request code from `httpApi` down to the network call, with a fake network that
 * records what is sent and returns the answer a test has chosen. Tests set `network.answer`, send
 * requests through `httpApi`, `executeCall` or `executeHttpRequest`, and then look at
 * `network.sent` or at the rejection. The request budget outlives a single test, so all tests
 * share one clock that only moves forward. Timers are fake, so a test that waits for a timeout has
 * to advance them itself.
 */
import { crash } from "@/platform/crash";
import { askAhead } from "./ahead";
import { executeHttpRequest } from "./executeHttpRequest";

import { executeCall, waitForRoom } from "./executor";
import { type Answer, fakeFetch } from "./testing/fakeFetch";
import { openApp } from "./testing/learner";
import { onUnauthorized } from "./unauthorized";

// Jest moves this call above the imports, where imported names can't be used yet, so the factory
// loads its module with `require`.
jest.mock("@/platform/build", () => require("./testing/build").testBuild);

const API = "https://api.test";
const network = fakeFetch();
/**
 * Starts at a full minute and grows by two, so it stays on a minute boundary. A test may therefore
 * move its own clock by 60 seconds without reaching the minute of the next test.
 */
let now = Date.parse("2030-01-01T00:00:00Z");

beforeEach(() => {
  // The request budget is per minute, so each test starts in a new minute.
  now += 120_000;
  jest.useFakeTimers({ now });
  network.sent.length = 0;
  network.answer = () => ({ body: { ok: true } });
  // `console.error` isn't silenced, so unexpected errors remain visible in the test output.
  for (const name of ["log", "info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

const TOO_MANY = { error: { errorCode: 603, errorMessage: "Too many HTTP requests" } };
/**
 * A request that fails with another error code counts as not refused.
 */
const isRefused = (request: Promise<unknown>) =>
  request.then(
    () => false,
    (error) => error.error.errorCode === 603,
  );

test("an API read contains the school, the location and the device, and does not change the caller's object", async () => {
  const { httpApi, signIn } = openApp();
  signIn(1);
  const params = { a: 1 };
  await httpApi.get(`${API}/things`, params);

  // The query follows the order in which the members were added: the caller's, then those of
  // `httpApi`, and the device last.
  expect(network.sent[0].url).toBe(`${API}/things?a=1&school_id=7&vl=3&device_type=1`);
  expect(network.sent[0].headers).toMatchObject({
    Authorization: "Bearer token-1",
    TavoAuthorization: "Bearer token-1",
    "Cache-Control": "max-age=0, no-cache, must-revalidate, proxy-revalidate",
  });
  expect(network.sent[0].body).toBeUndefined();
  expect(params).toEqual({ a: 1 });
});

test("null entries are removed from lists of objects and kept in all other lists", async () => {
  const [one, two] = [
    { id: 1, pages: [3, null] },
    { id: 2, tags: [null], rows: [[1], null] },
  ];
  // `pages` keeps its null because it contains a number, and `rows` because it contains a list.
  // `tags` holds nothing but null, which looks like a list of missing objects, so it becomes
  // empty. `place` isn't a list entry and stays null.
  network.answer = () => ({ body: { list: [null, one, null, two], place: null } });
  const { response } = await openApp().httpApi.get(`${API}/things`);
  expect(response).toEqual({ list: [one, { ...two, tags: [] }], place: null });
});

test("a request sent ahead provides the response for a visitor's first equal request, unless it failed", async () => {
  const place = `${API}/place`;
  const ask = (authToken?: string) =>
    executeCall({ method: "get", url: place, params: { school_id: "7" }, authToken });
  // `splice(0)` counts the recorded requests and also empties the list, so each count includes a
  // preceding `askAhead` but nothing older.
  const sent = async (question: Promise<unknown>) => {
    await question;
    return network.sent.splice(0).length;
  };
  askAhead(place);
  // The first 1 is the request sent ahead, whose response `ask` uses. The second 1 is a request of
  // its own, because that response is used only once.
  expect([await sent(ask()), await sent(ask())]).toEqual([1, 1]);
  askAhead(place);
  // The request sent ahead had no token, so a learner's request can't use its response, and both
  // are sent.
  expect(await sent(ask("token"))).toBe(2);
  // The request is recorded before its answer is chosen. The one sent ahead sees a length of 1 and
  // fails; the repeated one sees 2 and succeeds.
  network.answer = () => (network.sent.length > 1 ? { body: {} } : "offline");
  askAhead(place);
  expect(await sent(ask())).toBe(2);
});

test("a write without a body still contains the device, and the caller's headers override the token but not the cache header", async () => {
  const { httpApi, signIn } = openApp();
  signIn(1);
  const headers = { authorization: "Basic x", "cache-control": "max-age=5" };
  await httpApi.post(`${API}/things`, undefined, undefined, undefined, undefined, headers);

  expect(network.sent[0].body).toEqual({ device_type: 1 });
  // Names are compared in lower case, so that a header sent twice in different spellings would
  // show up as two entries.
  const sent = Object.entries(network.sent[0].headers).map(([name, value]) => [name.toLowerCase(), value]);
  expect(sent.filter(([name]) => name === "authorization")).toEqual([["authorization", "Basic x"]]);
  expect(sent.filter(([name]) => name === "cache-control")).toEqual([
    ["cache-control", "max-age=0, no-cache, must-revalidate, proxy-revalidate"],
  ]);
});

test.each([
  ["https://api.test/x", true],
  ["https://session.test", true],
  ["https://api.test?x=1", true],
  ["https://other.test/?u=https://api.test/", false],
  ["https://api.test.other.test/x", false],
  ["https://api.test@other.test/x", false],
  ["http://api.test/x", false],
  ["things", false],
])("%s gets the learner's token: %s", async (url, isOwn) => {
  await executeHttpRequest(url, "get", {}, undefined, "json", "secret");
  expect("Authorization" in network.sent[0].headers).toBe(isOwn);
  expect("device_type" in network.sent[0].query).toBe(isOwn);
});

test("only an equal request of the same learner is refused while the first one is pending", async () => {
  const { httpApi, signIn } = openApp();
  signIn(1);
  const first = httpApi.get(`${API}/list`, { page: 1 });
  const again = httpApi.get(`${API}/list`, { page: 1 });
  // Zero must count as a value. If it were treated like a missing parameter, this request or the
  // one with `done: 0` could be mistaken for another.
  const pageZero = httpApi.get(`${API}/list`, { page: 0 });
  const done = httpApi.post(`${API}/lesson`, { done: 1 });
  const undone = httpApi.post(`${API}/lesson`, { done: 0 });
  // The token is read at each call, so the requests above keep the first learner's token and only
  // the next one gets the new token.
  signIn(2);
  const nextLearner = httpApi.get(`${API}/list`, { page: 1 });

  const refusal = await again.catch((error) => error);
  expect(refusal).toMatchObject(TOO_MANY);
  await Promise.all([first, pageZero, done, undone, nextLearner]);
  // Six requests were made, and only `again` was refused.
  expect(network.sent).toHaveLength(5);
  signIn(1);
  // Once the first request has ended, the same learner can send an equal one again.
  await refusal.twinEnded;
  await expect(httpApi.get(`${API}/list`, { page: 1 })).resolves.toBeDefined();
});

test("background work waits for the next minute when half of the request limit is used", async () => {
  const hasRoom = jest.fn();
  const send = (page: number) => executeHttpRequest(`${API}/x`, "get", { page });
  await Promise.all(Array.from({ length: 100 }, (_, page) => send(page)));
  // 100 of 200 requests are used, which still leaves room. If it didn't, this line would wait
  // forever, because nobody advances the fake timers.
  await waitForRoom();
  await send(100);
  // Not awaited, because the 101st request has used up the room and the promise must stay pending
  // while the clock moves: 20 seconds are too few, 20 + 40 reach the next minute.
  void waitForRoom().then(hasRoom);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(hasRoom).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(40_000);
  expect(hasRoom).toHaveBeenCalled();
});

test("after 200 API requests in a minute, requests to all hosts are refused until the next minute", async () => {
  const send = (host: string, page: number) => executeHttpRequest(`${host}/x`, "get", { page });
  const refused = await Promise.all(Array.from({ length: 201 }, (_, page) => isRefused(send(API, page))));
  // Index 200 is the 201st request, so pages 0 to 199 were all accepted.
  expect(refused.indexOf(true)).toBe(200);
  expect(await isRefused(send("https://other.test", 1))).toBe(true);
  jest.setSystemTime(now + 60_000);
  expect(await isRefused(send(API, 0))).toBe(false);
});

test.each<[string, Answer, number, RegExp]>([
  ["no network", "offline", 600, /^Failed to connect to the internet/],
  ["an error response with a message", { status: 422, body: { message: "No seat" } }, 422, /^No seat$/],
  ["an empty response", { body: "" }, 602, /./],
  ["a Wi-Fi login page", { body: "<html>Sign in</html>" }, 602, /./],
])(
  "%s rejects a read with an error code and the caller's lastFetchId",
  async (_, answer, errorCode, message) => {
    network.answer = () => answer;
    // `lastFetchId` is the tenth positional argument; the nulls stand for options that aren't
    // used.
    const request = executeHttpRequest(`${API}/x`, "get", {}, null, "json", null, null, null, null, "tag");
    await expect(request).rejects.toMatchObject({
      error: { errorCode, errorMessage: expect.stringMatching(message) },
      lastFetchId: "tag",
    });
  },
);

test.each<[string, string, boolean]>([
  ["a Wi-Fi login page", "<!doctype html><h1>Sign in</h1>", false],
  ["an empty response", "", true],
  ["a plain word", "OK", true],
])("the result of a write whose response is %s", async (_, body, hasArrived) => {
  // A login page comes from the Wi-Fi network instead of the server, so the write must not count
  // as done. Empty and plain texts are accepted here, although an empty response rejects a read
  // with 602.
  network.answer = () => ({ body });
  for (const host of [API, "https://play-time.test"]) {
    const writing = executeHttpRequest(`${host}/x`, "post", { text: "Hello" });
    expect((await Promise.allSettled([writing]))[0].status).toBe(hasArrived ? "fulfilled" : "rejected");
  }
});

// When a connection breaks off, `NativeResponse.kt` returns the received part as if it were the complete
// response, so the app has to detect incomplete responses itself.
test.each<[string, Exclude<Answer, string | undefined>, number | undefined]>([
  ["half an object", { body: '{"list":[{"id":1},{"na' }, 600],
  [
    "a text that is one byte shorter than announced",
    { body: "Grü", headers: { "content-length": "5" } },
    600,
  ],
  ["a complete text", { body: "Grü", headers: { "content-length": "4" } }, undefined],
  [
    "a compressed text",
    { body: "OK", headers: { "content-length": "9", "content-encoding": "x" } },
    undefined,
  ],
  ["half of an error response", { status: 503, body: '{"mess' }, 602],
])("the result of a write whose response contains %s", async (_, answer, errorCode) => {
  // Lengths are compared in bytes: "Grü" has three characters but four bytes in UTF-8, so 4 is
  // complete and 5 is one short. With a `content-encoding`, the header counts the compressed bytes
  // and says nothing about the decoded text.
  network.answer = () => answer;
  const code = executeHttpRequest(`${API}/x`, "post", { text: "Hello" }).then(
    () => undefined,
    ({ error }) => error.errorCode,
  );
  expect(await code).toBe(errorCode);
});

test("a response to a HEAD request is complete without a body, whatever its content-length", async () => {
  // For HEAD, the header announces the size that a GET would return, so a missing body doesn't
  // mean a broken connection.
  network.answer = () => ({ headers: { "content-length": "20" } });
  await expect(executeHttpRequest(`${API}/x`, "head", {}, null, "text")).resolves.toBeDefined();
});

test("a request without a response ends after its timeout", async () => {
  network.answer = () => undefined;
  const request = executeHttpRequest(`${API}/x`, "get", {}, null, "json", null, null, 5000);
  // The expectation is attached before the clock moves. Otherwise the request would reject while
  // nothing handles it, which Node reports as an unhandled rejection.
  const outcome = expect(request).rejects.toMatchObject({ error: { errorCode: 600 } });
  await jest.advanceTimersByTimeAsync(5000);
  await outcome;
});

test("logs and crash reports contain no tokens and passwords", async () => {
  const notify = jest.spyOn(crash, "notify").mockImplementation(() => undefined);
  const writers = (["log", "info", "warn", "error"] as const).map((name) =>
    jest.spyOn(console, name).mockImplementation(() => undefined),
  );
  // With a body, the server answers 422 and the secret is also in the response. Without one, it
  // answers 200 with an empty text, which leads to a crash report. The secret is in the URL, the
  // parameters, the token and, for a write, the body.
  const send = (body: unknown, method: string) => {
    network.answer = () => ({ status: body ? 422 : 200, body: body ?? "" });
    const url = `${API}/sign-in?signature=s3cret`;
    const params = { reset_token: "s3cret" };
    const write = method === "get" ? undefined : { password: "s3cret" };
    return executeHttpRequest(url, method, params, write, "json", "s3cret").catch(() => undefined);
  };
  await send({ message: "Wrong", token: "s3cret" }, "post");
  await send(undefined, "get");

  const report = notify.mock.calls.map(([error]) => String(error)).join();
  // Proves that something was reported at all; without this and the check for "422", the last
  // expectation would also pass if nothing were written.
  expect(report).toContain("Got Null Response in");
  const lines = writers.flatMap((writer) => writer.mock.calls.flat()).join();
  expect(lines).toContain("422");
  expect(report + lines).not.toContain("s3cret");
});

describe('an "unauthorized" response', () => {
  const open = jest.fn();
  beforeEach(() => {
    // Also drops the implementation that a test has given to `open`, which would otherwise write
    // to the action list of an earlier test.
    open.mockReset();
    onUnauthorized(open);
    // Runs after the outer `beforeEach`, so it replaces the successful default answer.
    network.answer = () => ({ status: 401, body: {} });
  });
  const settle = (requests: Promise<unknown>[]) => Promise.allSettled(requests);

  test("signs the learner out once for several requests, and then opens the sign-in screen", async () => {
    const { httpApi, signIn, actions } = openApp();
    signIn(1);
    actions.length = 0;
    // Writes to the same list as the store's actions, so that a single comparison also checks the
    // order.
    open.mockImplementation(() => actions.push("opened"));
    // Different pages keep the requests from being refused as duplicates, so each of them gets its
    // own 401.
    await settle([1, 2, 3, 4, 5].map((page) => httpApi.get(`${API}/list`, { page })));

    expect(actions).toEqual(["@notifications/authTokenExpired", "@notifications/userSignedout", "opened"]);
    expect(open).toHaveBeenCalledWith("signin");
  });

  test("does not sign out the next learner", async () => {
    const { httpApi, signIn, store } = openApp();
    signIn(1);
    // This request carries the first learner's token, which is no longer the current one when the
    // 401 is handled.
    const late = httpApi.get(`${API}/list`);
    signIn(2);
    await settle([late]);
    expect(store.getState()).toMatchObject({ authenticationData: { studentId: 2 } });
    expect(open).not.toHaveBeenCalled();
  });

  test.each(["https://storage.test/x", "https://probe.test/", "https://events.test/events"])(
    "from %s does not sign the learner out, because the host isn't part of the API",
    async (url) => {
      const { httpApi, signIn, actions } = openApp();
      signIn(1);
      actions.length = 0;
      await settle([httpApi.get(url)]);
      expect([actions, open.mock.calls]).toEqual([[], []]);
    },
  );

  test("from the service that signs uploads opens the sign-in screen and keeps the token", async () => {
    const { httpApi, signIn, actions } = openApp();
    signIn(1);
    actions.length = 0;
    // This host may ask for a new sign-in, but its 401 doesn't prove that the API's token has
    // expired, so no action is dispatched.
    await settle([httpApi.post("https://signer.test/sign", {})]);
    expect([actions, open.mock.calls]).toEqual([[], [["signin"]]]);
  });

  test("to a visitor only opens the sign-in screen", async () => {
    const { httpApi, actions } = openApp();
    await settle([httpApi.get(`${API}/list`), executeHttpRequest(`${API}/x`, "get")]);
    // Without a token there is nobody to sign out. Each of the two responses opens the screen.
    expect([actions, open.mock.calls.length]).toEqual([[], 2]);
  });
});
