/*
 * Tests the app's end of the bridge against the real page scripts, which are evaluated from their
 * strings with fake globals in place of a web view. `openPage` returns the page's `call` and the
 * `hear` function through which messages enter it. The last test chains `startOf` and `placeIn`
 * for a table of known positions and durations.
 */
import { openBridge } from "./bridge";
import { bridgeScript } from "./page/bridgeScript";
import { restScript } from "./page/restScript";
import { placeIn, startOf } from "./startPosition";

type Functions = Parameters<typeof openBridge>[0];
type Listener = (event: { data: unknown; source?: unknown }) => void;

/** Runs `bridgeScript` as a web view does. Messages in both directions are delivered asynchronously. */
function openPage(functions: Functions, toApp: (text: string) => void) {
  let hear: Listener = () => undefined;
  // The same object serves as `window` and `parent`. Because `ReactNativeWebView` is set, the
  // script starts its handshake at once and posts through it.
  const window = {
    ReactNativeWebView: { postMessage: (text: string) => queueMicrotask(() => toApp(text)) },
    addEventListener: (_: string, listener: Listener) => {
      hear = listener;
    },
  };
  const open = new Function("window", "parent", `${bridgeScript}; return openBridge;`)(window, window);
  const call: ReturnType<typeof openBridge>["call"] = open(functions);
  // The arrow function reads `hear` at each call, so it reaches the listener that the script has
  // registered.
  return { call, hear: (event: Parameters<Listener>[0]) => hear(event) };
}

test("delivers calls to a page in order after it has loaded, and returns each result to its caller", async () => {
  let page: ReturnType<typeof openPage> | undefined;
  const told: unknown[] = [];
  const app = openBridge({ onProgress: (seconds: number) => void told.push(seconds) }, (text) =>
    queueMicrotask(() => page?.hear({ data: text, source: null })),
  );
  // No page exists yet, so the bridge holds these calls back until the page's first call arrives.
  const asked = [app.call("seekTo", 3), app.call("seekTo", 4), app.call("foo")];
  const settled = Promise.allSettled(asked);

  const order: number[] = [];
  const seekTo = async (seconds: number) => {
    order.push(seconds);
    // The first call finishes 5 ms after the second, so the results arrive in reverse order. They
    // still reach their callers, because the bridge finds them by the keys `seekTo(0)` and
    // `seekTo(1)`.
    if (seconds === 3) await new Promise((resolve) => setTimeout(resolve, 5));
    return `at ${seconds}`;
  };
  page = openPage({ seekTo }, app.listen);
  expect(await settled).toEqual([
    { status: "fulfilled", value: "at 3" },
    { status: "fulfilled", value: "at 4" },
    { status: "rejected", reason: "function foo is not defined" },
  ]);
  expect(order).toEqual([3, 4]);

  // The source is neither empty nor the parent window, so the page must ignore this message.
  // Otherwise, 99 would appear in `order`.
  const embedded = {
    source: {},
    data: JSON.stringify({ id: 9, command: "seekTo", data: [99], reply: false }),
  };
  page.hear(embedded);
  // The first entry can't be parsed, "null" is falsy, `in` throws for a number, and the last has
  // neither `command` nor `reply`. The bridge drops all four without throwing.
  for (const noise of ["not json", "null", "7", '{"event":"infoDelivery"}']) app.listen(noise);
  await page.call("onProgress", 12);
  expect([order, told]).toEqual([[3, 4], [12]]);
});

test("pauses the video from within a hidden page, but only on phones", () => {
  const pauseVideo = jest.fn();
  // The app's side doesn't answer here, so the handshake stays open. The page still carries out
  // commands it hears; just its replies are queued.
  const page = openPage({ pauseVideo }, () => undefined);
  let pass = () => {};
  const document = { hidden: true, addEventListener: (_: string, listener: () => void) => (pass = listener) };
  const window = { ReactNativeWebView: undefined as unknown, dispatchEvent: page.hear };
  class MessageEvent {
    data: unknown;
    constructor(_: string, { data }: { data: unknown }) {
      this.data = data;
    }
  }
  new Function("window", "document", "MessageEvent", restScript)(window, document, MessageEvent);
  pass();
  expect(pauseVideo).not.toHaveBeenCalled();
  window.ReactNativeWebView = {};
  pass();
  expect(pauseVideo).toHaveBeenCalledTimes(1);
});

test.each([
  ["where the learner left it", { stored: 120, inAddress: 0 }, 600, 120],
  ["from the beginning if it was left in the last minute", { stored: 570, inAddress: 0 }, 600, 0],
  ["at a bookmark in the last minute", { stored: 570, isStoredAskedFor: true, inAddress: 0 }, 600, 570],
  ["at the time in its URL, even if it is short", { stored: 0, inAddress: 20 }, 90, 20],
  [
    "from the beginning if it was left near the end, even with a time in its URL",
    { stored: 40, inAddress: 20 },
    90,
    0,
  ],
  ["from the beginning if the time in its URL is after the end", { stored: 0, inAddress: 100 }, 90, 0],
])("starts a hosted video %s", (_, known, duration, place) => {
  // With 570 of 600 seconds stored, 30 seconds remain, which isn't more than 60, so the result is
  // 0. If that position was asked for, it only has to be below 600.
  expect(placeIn(startOf(known), duration)).toBe(place);
});
