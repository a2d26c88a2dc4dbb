/*
 * Pins down how `run` and `send` treat requests that overlap, fail, outlive their learner or
 * return cached data. `open` builds a small store whose middleware writes every applied action to
 * `taken`, and whose default request waits in `requests` until the test settles it. A test starts
 * operations, settles them in a chosen order and compares the log. The option `key` makes an
 * operation a read that can be joined or replaced; without it, the operation counts as a write.
 */
import { apiErrorCodes } from "@/core/constants";
import type { ApiError } from "@/core/http";
import { userLoginStatus } from "@/core/identity";
import { type ActionContext, type Bare, type Bundle, composeStore } from "@/core/store";
import type { RequestFailure } from "./attempt";
import { type Operation, retryOf, run, send } from "./run";
import { together } from "./together";

/**
 * The various "ask" types let a test start reads of different kinds and tell them apart in the
 * log.
 */
declare global {
  interface StoreMessages {
    "test/learner": { learner: object };
    "test/online": Bare;
    "test/reset": Bare;
    "test/ask": Bare;
    "test/ask list": Bare;
    "test/ask page": Bare;
    "test/ask for a write": Bare;
    "test/ask a server in trouble": Bare;
    "test/got": { data: unknown };
    "test/failed": { data: string };
  }
}

const learner = (studentId: number) => ({ userLoginStatus: userLoginStatus.LOGGED_IN_VERIFIED, studentId });
const visitor = { userLoginStatus: userLoginStatus.NOT_LOGGED_IN, studentId: 0 };

/** Creates a store that records its actions, and requests whose responses the test triggers. */
function open(who: object = learner(1)) {
  // Filled by the dispatch below, before any operation can use it.
  let context = {} as ActionContext;
  const taken: string[] = [];
  // Indexes follow the order in which requests were really sent. A joined request adds no entry.
  const requests: { resolve: (reply: unknown) => void; reject: (reason: unknown) => void }[] = [];
  // The first two bundles supply what the tests change from outside: who is signed in and when the
  // network returned. The third records what happens.
  const store = composeStore([
    {
      name: "authenticationData",
      getReducer:
        () =>
        (state = who, action) =>
          action.type === "test/learner" ? action.learner : state,
      getLearner: ({ studentId }: { studentId: number }) => studentId,
    } as Bundle,
    {
      name: "networkStatus",
      // A counter rather than a time, so that each return of the network gives a new value even
      // within the same millisecond.
      getReducer:
        () =>
        (state = { returnedAt: 0 }, { type }) =>
          type === "test/online" ? { returnedAt: state.returnedAt + 1 } : state,
    } as Bundle,
    {
      name: "taken",
      getReducer:
        () =>
        (state = { count: 0 }, action) => {
          // Simulates data that passes `succeed` but breaks a reducer.
          if (action.type === "test/got" && action.data === "poison") throw new Error("can't be applied");
          // A new object for each of these actions means that the state visibly changes. Learner
          // and network messages leave this state as it is.
          return /ask|got|failed|reset/.test(action.type) ? { count: state.count + 1 } : state;
        },
      getMiddleware: () => () => (next) => (action) => {
        // The action is logged after `next`, so one whose reducer throws never reaches the log.
        // That is why "got poison" appears in no expectation.
        const result = next(action);
        // Drops the prefix and adds the data if there is any: type "test/got" with data "2"
        // becomes "got 2".
        taken.push(
          [action.type.slice("test/".length), "data" in action && action.data].filter(Boolean).join(" "),
        );
        return result;
      },
    } as Bundle,
  ]);
  store.dispatch((given: ActionContext) => {
    context = given;
  });
  const operation = (more: Partial<Operation<unknown>> = {}): Operation<unknown> => ({
    start: { type: "test/ask" },
    // The promise stays open until the test calls `resolve` or `reject`. `resolve` wraps the value
    // the way the HTTP layer returns it.
    request: () =>
      new Promise((resolve, reject) => {
        requests.push({ resolve: (response) => resolve({ response }), reject });
      }),
    succeed: (data) => ({ type: "test/got", data }),
    fail: ({ errorMessage }) => ({ type: "test/failed", data: errorMessage }),
    ...more,
  });
  const start = (more?: Partial<Operation<unknown>>) => run(context, operation(more));
  return { store, taken, requests, start, send: () => send(context, operation()) };
}

/**
 * Waits for a timer, which comes after all promise callbacks that are already queued.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
beforeEach(() => {
  for (const name of ["log", "warn", "error"] as const) jest.spyOn(console, name).mockImplementation();
});

test("an equal request joins the pending one, and a different one for the same place makes the older response void", async () => {
  const { start, requests, taken } = open();
  const first = start({ key: ["course", 1] });
  const joined = start({ key: ["course", 1] });
  start({ key: ["course", 2] });
  // Index 1 belongs to course 2, because the joined request was never sent. Its response comes
  // first, and the late one for course 1 must then be dropped.
  requests[1].resolve("2");
  await settle();
  requests[0].resolve("1");
  await Promise.all([first, joined]);
  expect(taken).toEqual(["ask", "ask", "got 2"]);
});

test("a pending request that the state no longer shows is shown again when an equal one joins it", async () => {
  const { store, start, requests, taken } = open();
  start({ key: 1 });
  start({ key: 1 });
  // Changes the state behind the pending request. The next equal start has to dispatch "ask"
  // again, but must not send a second request; the one after that does neither.
  store.dispatch({ type: "test/reset" });
  start({ key: 1 });
  start({ key: 1 });
  requests[0].resolve("data");
  await settle();
  expect([taken, requests]).toEqual([["ask", "reset", "ask", "got data"], [expect.anything()]]);
});

test("a read after a write does not join the request from before the write", async () => {
  const { start, requests, taken } = open();
  start({ key: 1 });
  // The same key would normally join the pending request. `isAnew` forces a new one, and the older
  // response is ignored even though it arrives last.
  start({ key: 1, isAnew: true });
  requests[1].resolve("new");
  await settle();
  requests[0].resolve("old");
  await settle();
  expect(taken).toEqual(["ask", "ask", "got new"]);
});

test("a cached response is replaced by the newer one if that differs and nothing else was requested", async () => {
  const { start, taken } = open();
  const read = async (key: number, newer: Promise<{ response: unknown; isOutdated?: boolean }>) => {
    // `response` is what the cache had, and `renewed` resolves later with what the server says.
    const request = async () => ({ response: "stored", renewed: newer });
    await start({ key, request, isFollowed: true });
    await settle();
    // `splice` returns the log and empties it, so each call reports just its own actions.
    return taken.splice(0);
  };
  expect(await read(1, Promise.resolve({ response: "new" }))).toEqual(["ask", "got stored", "got new"]);
  // The newer reply is not applied if it equals the shown one or is itself marked as outdated.
  for (const nothingNew of [{ response: "stored" }, { response: "older", isOutdated: true }])
    expect(await read(1, Promise.resolve(nothingNew))).toEqual(["ask", "got stored"]);
  // A failed renewal stays silent, since the learner already sees the cached data.
  expect(await read(1, Promise.reject({ error: {} }))).toEqual(["ask", "got stored"]);
  // The promise's executor runs at once, so `comeLate` is the real resolver before anything calls
  // it.
  let comeLate = (_: { response: unknown }) => {};
  const late = new Promise<{ response: unknown }>((resolve) => {
    comeLate = resolve;
  });
  await read(1, late);
  // This read takes over the same place with another key. The renewal for key 1 then arrives too
  // late, and the emptied log stays empty.
  await read(2, Promise.resolve({ response: "stored" }));
  comeLate({ response: "new" });
  await settle();
  expect(taken).toEqual([]);
});

test("a cached response that can't be used is replaced by the newer one", async () => {
  const { start, taken } = open();
  const read = (newer: Promise<{ response: unknown }>) =>
    start({ key: 1, isFollowed: true, request: async () => ({ response: "poison", renewed: newer }) });
  await read(Promise.resolve({ response: "new" }));
  await read(Promise.reject({ error: { errorCode: 500, errorMessage: "Server trouble" } }));
  // "got stored" has no counterpart here, as the cached reply fails in the reducer. When the
  // renewal fails as well, its message is shown and not that of the reducer.
  expect(taken).toEqual(["ask", "got new", "ask", "failed Server trouble"]);
});

test("fetching a further page does not cancel the refresh of the list's beginning", async () => {
  const { start, taken } = open();
  let renew = (_: { response: unknown }) => {};
  const renewed = new Promise<{ response: unknown }>((resolve) => {
    renew = resolve;
  });
  await start({ key: 1, isFollowed: true, request: async () => ({ response: "stored", renewed }) });
  // `isFurther` marks a later page of the same list. Without it, key 2 would replace key 1 and the
  // renewal would be dropped, as in the test of cached responses above.
  await start({ key: 2, isFurther: true, request: async () => ({ response: "further" }) });
  renew({ response: "new" });
  await settle();
  expect(taken).toEqual(["ask", "got stored", "ask", "got further", "got new"]);
});

test("responses for different places and those of writes are all applied", async () => {
  // The first pair are reads with separate places, the second pair are writes without a key.
  // Neither pair may cancel the other's response.
  for (const two of [
    [
      { key: 1, place: 1 },
      { key: 2, place: 2 },
    ],
    [{}, {}],
  ]) {
    const { start, requests, taken } = open();
    for (const more of two) start(more);
    requests[1].resolve("2");
    requests[0].resolve("1");
    await settle();
    // The first two entries are the "ask" actions. The rest follow the order of arrival, not that
    // of the requests.
    expect(taken.slice(2)).toEqual(["got 2", "got 1"]);
  }
});

// Each row gives the audience, who asked, who is there when the response arrives, and whether it
// counts. "visitors" still accepts a learner's response after signing out, but not once another
// learner is there.
test.each([
  ["learner", learner(1), learner(2), false],
  ["learner", learner(1), visitor, false],
  ["learner", visitor, learner(2), false],
  ["visitors", learner(1), visitor, true],
  ["visitors", learner(1), learner(2), false],
  ["everyone", learner(1), learner(2), true],
] as const)(
  "a response with audience %s, requested by %j, is applied for %j: %s",
  async (audience, asking, there, counts) => {
    const { store, start, requests, taken } = open(asking);
    start({ audience });
    start({ audience });
    // Both requests are pending at this moment. One then succeeds and the other fails, because an
    // error meant for someone else must be dropped just like data.
    store.dispatch({ type: "test/learner", learner: there });
    requests[0].resolve("data");
    requests[1].reject({ error: { errorCode: 500, errorMessage: "down" } });
    await settle();
    // Skips two "ask" entries and the "learner" entry. Sorting makes the comparison independent of
    // which outcome is applied first.
    expect(taken.slice(3).sort()).toEqual(counts ? ["failed down", "got data"] : []);
  },
);

test("a learner's request does not join that of the previous learner", async () => {
  const { store, start, requests, taken } = open();
  start({ key: 1 });
  // The key below is the same, but the learner differs, so a second request is sent and
  // `requests[1]` exists.
  store.dispatch({ type: "test/learner", learner: learner(2) });
  start({ key: 1 });
  requests[0].resolve("former");
  requests[1].resolve("own");
  await settle();
  expect(taken.at(-1)).toBe("got own");
});

/**
 * By itself this stands for a refusal because of too many requests. A test adds `twinEnded`,
 * beside `error` and not inside it, to say that an equal request was pending.
 */
const refused = (more?: Partial<ApiError>) => ({
  error: { errorCode: apiErrorCodes.THROTTLED, errorMessage: "too many" },
  ...more,
});

test("a read that was refused as a duplicate is repeated when the pending request has ended", async () => {
  const { start, requests, taken } = open();
  let end = () => {};
  start({ key: 1 });
  requests[0].reject(refused({ twinEnded: new Promise((resolve) => (end = resolve)) }));
  await settle();
  // Nothing is sent while the equal request is still running, since it would be refused again.
  expect(requests).toHaveLength(1);
  end();
  await settle();
  requests[1].resolve("data");
  await settle();
  // There is one "ask" although two requests were sent: a repeat does not dispatch the start
  // action again.
  expect(taken).toEqual(["ask", "got data"]);
});

test("two combined requests are repeated only when both have ended", async () => {
  const { start, requests, taken } = open();
  // Resolves with the bare value, without the `response` wrapper, because `together` passes the
  // values on to `join`.
  const ask = () => new Promise((resolve, reject) => requests.push({ resolve, reject }));
  start({ key: 1, request: async () => ({ response: (await together(ask(), ask())).join(" and ") }) });
  requests[1].reject(refused({ twinEnded: Promise.resolve() }));
  await settle();
  // The refused half could be repeated already, but the other half is still pending.
  expect(requests).toHaveLength(2);
  requests[0].resolve("posts");
  await settle();
  // Both halves are sent again as requests 2 and 3, including the one that had been answered.
  requests[2].resolve("posts");
  requests[3].resolve("types");
  await settle();
  expect(taken).toEqual(["ask", "got posts and types"]);
});

test("a write that is refused as a duplicate is ignored, and one that is refused for another reason fails", async () => {
  const { start, requests, taken } = open();
  start();
  start();
  requests[1].reject(refused({ twinEnded: Promise.resolve() }));
  await settle();
  // The refused duplicate leaves no trace, neither success nor failure, as the first write is
  // still on its way and will report the outcome.
  expect(taken).toEqual(["ask", "ask"]);
  start();
  // This request is refused because too many requests were sent, not because an equal request is pending.
  requests[2].reject(refused());
  await settle();
  requests[0].resolve("data");
  await settle();
  expect(taken).toEqual(["ask", "ask", "ask", "failed too many", "got data"]);
});

// Covers the three points at which code given to `run` can throw: before the request exists, while
// the reply becomes an action, and while the store applies that action.
test.each<[string, Partial<Operation<unknown>>]>([
  [
    "the request",
    {
      request: () => {
        throw new Error("broken");
      },
    },
  ],
  [
    "reading the reply",
    { request: async () => ({ response: null }), succeed: (reply) => (reply as { type: never }).type },
  ],
  ["the reducer", { request: async () => ({ response: "poison" }) }],
])("an exception in %s leads to the failure action", async (_, more) => {
  const { start, taken } = open();
  await start(more);
  // The pattern asks for at least one character after "failed ", so an empty message would not
  // pass.
  expect(taken).toEqual(["ask", expect.stringMatching(/^failed ./)]);
});

test("send resolves to nothing on success and to the error message on failure", async () => {
  const { store, send, requests } = open();
  // The first write succeeds, the second fails, and the third is answered after the learner has
  // signed out.
  const outcomes = [send(), send(), send()];
  requests[0].resolve("data");
  requests[1].reject({ error: { errorCode: 422, errorMessage: "Too late" } });
  await settle();
  store.dispatch({ type: "test/learner", learner: visitor });
  requests[2].resolve("data");
  expect(await Promise.all(outcomes)).toEqual([
    undefined,
    { message: "Too late" },
    { message: expect.stringMatching(/./) },
  ]);
});

test("unanswered reads are repeated when the network returns, but only those that may be, and never after a time", async () => {
  jest.useFakeTimers();
  const { store, requests, start } = open();
  const offline = { error: { errorCode: apiErrorCodes.API_TIMEOUT, errorMessage: "No network" } };
  // Advancing by 0 ms runs the waiting promise callbacks without letting any real delay pass.
  const settled = () => jest.advanceTimersByTimeAsync(0);
  const repeated = { key: 1, isRepeatedOnline: true };
  void start({ ...repeated, start: { type: "test/ask list" } });
  void start({ ...repeated, start: { type: "test/ask page" } });
  void start({ ...repeated, start: { type: "test/ask a server in trouble" } });
  void start({ key: "the learner has left the page that this would open" });
  // The list, the page and the read without `isRepeatedOnline` get no answer. Request 2 does get
  // one, an error from the server, so the return of the network is no reason to repeat it.
  for (const at of [0, 1, 3]) requests[at].reject(offline);
  requests[2].reject({ error: { errorCode: 500, errorMessage: "Down" } });
  await settled();
  // A newer page read is answered, which makes the unanswered one for page 1 obsolete. Just the
  // list is left to repeat.
  void start({ ...repeated, key: 2, start: { type: "test/ask page" } });
  requests[4].resolve("page 2");
  // More than 16 minutes go by without a new request, which shows that no timer repeats the reads.
  await jest.advanceTimersByTimeAsync(1_000_000);
  expect(requests).toHaveLength(5);
  store.dispatch({ type: "test/online" });
  // The second signal arrives while the repeated list request is pending and must not send
  // another, so the count goes from 5 to 6.
  store.dispatch({ type: "test/online" });
  await settled();
  expect(requests).toHaveLength(6);
  requests[5].resolve("list");
  await settled();
  store.dispatch({ type: "test/online" });
  // The list has been answered, so nothing is left to repeat.
  expect(requests).toHaveLength(6);
  // `settle` waits for a real timer, so the tests that follow would hang on the fake ones.
  jest.useRealTimers();
});

test("a stale response that stands in for a missing one is shown, and the read is repeated like an unanswered one", async () => {
  const { store, requests, start, taken } = open();
  const standIn = async () => ({ response: "stale", isStandIn: true });
  await start({ key: 1, isRepeatedOnline: true, request: standIn });
  // Without `isRepeatedOnline`, this read is shown the same way but not repeated.
  await start({ key: 1, place: 2, request: standIn });
  store.dispatch({ type: "test/online" });
  expect(taken.slice(0, 4)).toEqual(["ask", "got stale", "ask", "got stale"]);
  // The four entries above are followed by "online" and one more "ask"; repeating both reads would
  // make seven. `requests` stays empty because these operations bring their own request.
  expect([taken.length, requests.length]).toEqual([6, 0]);
});

test("a failed read can be repeated through its error object, unlike a failed write or data that doesn't exist", async () => {
  const { requests, start, taken } = open();
  const failures: RequestFailure[] = [];
  // Keeps the error object that `run` hands over, since `retryOf` needs that very object and not
  // just its message.
  const fail = (failure: RequestFailure) => {
    failures.push(failure);
    return { type: "test/failed" as const, data: failure.errorMessage };
  };
  // A read with a server error, a write with the same error, and a read whose data does not exist.
  // Repeating the second could perform the write twice, and repeating the third would not help.
  for (const [key, errorCode] of [
    ["list", 500],
    [undefined, 500],
    ["list", 404],
  ] as const) {
    const running = start({ key, fail });
    requests.at(-1)?.reject({ error: { errorCode, errorMessage: "Busy" } });
    await running;
  }
  expect(failures.map((failure) => Boolean(retryOf(failure)))).toEqual([true, false, false]);
  // Calling the result starts the same read again. Its request is sent at once, so the next line
  // can already answer it.
  const again = retryOf(failures[0])?.();
  requests.at(-1)?.resolve("reviews");
  await again;
  expect(taken.at(-1)).toBe("got reviews");
});
