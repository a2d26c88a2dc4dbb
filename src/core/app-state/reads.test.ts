/*
 * Tests `run` together with the real HTTP layer on a fake network, where the order of responses
 * decides what a learner sees. `open` collects the pending GET requests in `arrive` and the
 * replies that reach `succeed` in `shown`. Each test starts a read, lets something happen while it
 * is pending, and then answers the requests one by one.
 */
import { fakeFetch } from "@/core/http/testing/fakeFetch";
import { openApp } from "@/core/http/testing/learner";
import { storage } from "@/core/storage";
import type { ActionContext } from "@/core/store";
import { run } from "./run";

// Jest moves this call above the imports, so the factory has to `require` the build itself.
jest.mock("@/platform/build", () => require("@/core/http/testing/build").testBuild);

const COMPLETIONS = "https://api.test/learner/v9/completions";
const COURSE = "https://api.test/learner/v17/courses/512";
const FAQS = "https://api.test/learner/v4/faqs";
const network = fakeFetch();
/**
 * A timer runs after the promise callbacks that are already queued, so pending steps get their
 * turn first.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  storage.clearAll();
  for (const name of ["log", "warn"] as const) jest.spyOn(console, name).mockImplementation();
});

/** Opens an app that fetches data with `run`. The test decides when each response arrives. */
function open() {
  const { store, signIn } = openApp();
  signIn(1);
  // A dispatched function receives the store's context. Returning it makes it available outside
  // the store.
  const context = store.dispatch((given: ActionContext) => given);
  const shown: unknown[] = [];
  const arrive: ((answer: { body?: unknown; status?: number }) => void)[] = [];
  // Writes are answered at once and do not enter `arrive`, so its indexes count GET requests
  // alone.
  network.answer = ({ method }) =>
    method === "GET" ? new Promise((resolve) => arrive.push(resolve)) : { body: {} };
  const read = (url: string) =>
    run(context, {
      start: { type: "APP_IDLE" },
      key: url,
      request: () => context.httpApi.get(url),
      succeed: (reply) => {
        shown.push(reply);
        return { type: "APP_IDLE" };
      },
      fail: () => ({ type: "APP_IDLE" }),
    });
  return { store, context, shown, arrive, read };
}

test.each<[string, string, (app: ReturnType<typeof open>) => unknown]>([
  ["a new entry", COMPLETIONS, ({ context }) => context.httpApi.post(COMPLETIONS, { lesson_id: 7 })],
  ["a removed entry", COMPLETIONS, ({ context }) => context.httpApi.delete(`${COMPLETIONS}/7`)],
  [
    "a purchase",
    COURSE,
    ({ store, read }) => {
      // The id 512 is the one in `COURSE`. The expiry arrives while the first read is still
      // waiting for its response.
      store.dispatch({ type: "@notifications/dataExpired", courseIds: [512] });
      void read(COURSE);
    },
  ],
])("a response that was requested before %s is not shown after it", async (_, url, change) => {
  const app = open();
  const reading = app.read(url);
  await settled();
  await change(app);
  app.arrive[0]({ body: ["before"] });
  await settled();
  // A second GET must have gone out by now; otherwise `arrive[1]` would be undefined and this line
  // would throw.
  app.arrive[1]({ body: ["after"] });
  await reading;
  expect(app.shown).toEqual([["after"]]);
});

test("an outdated response is shown if the repeated request fails", async () => {
  const { context, shown, arrive, read } = open();
  const reading = read(COMPLETIONS);
  await settled();
  await context.httpApi.post(COMPLETIONS, { lesson_id: 7 });
  arrive[0]({ body: ["before"] });
  await settled();
  // With the repeated request failed, the older response is the only data there is.
  arrive[1]({ status: 500 });
  await reading;
  expect(shown).toEqual([["before"]]);
});

test("a cached response is shown at once, even while an earlier request is still renewing it", async () => {
  const { shown, arrive, read } = open();
  const first = read(FAQS);
  await settled();
  arrive[0]({ body: ["stored"] });
  await first;
  await read(FAQS);
  await read(FAQS);
  // One reply came from the network and two from the cache. The renewal in `arrive[1]` is still
  // unanswered here, so no read waited for it.
  expect(shown).toHaveLength(3);
  arrive[1]({ body: [] });
});
