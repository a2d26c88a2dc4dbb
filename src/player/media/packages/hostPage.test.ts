/*
 * Runs the scripts of the host page outside a browser and checks how `GetValue` and `SetValue`
 * behave online, offline and when the server refuses. `open` builds a fake global object, runs the
 * page's scripts in it and returns the runtime together with the requests that it causes. The
 * tests control the uploads: each one stays pending until its `end` is called.
 */
import { runInNewContext } from "node:vm";
import { hostPageOf } from "./hostPage";

interface Runtime {
  GetValue(name: string): unknown;
  SetValue(name: string, value: unknown): unknown;
}

/** Runs the scripts of the page that contains a SCORM package. Each `XMLHttpRequest` returns `status`. */
function open(query: string, status = 200) {
  const asked: string[] = [];
  const written: { body: string; end: () => void }[] = [];
  class XMLHttpRequest {
    /**
     * The right-hand `status` is the parameter of `open`, not the field.
     */
    status = status;
    responseText = '{"url":"https://store.test/signed"}';
    open = (_method: string, address: string) => void asked.push(address);
    setRequestHeader() {}
    send() {}
  }
  const fetch = (_address: string, { body }: { body: string }) =>
    new Promise<void>((end) => written.push({ body, end }));
  const listeners: Record<string, () => void> = {};
  const addEventListener = (name: string, listener: () => void) => {
    listeners[name] = listener;
  };
  const page: Record<string, unknown> = {
    atob,
    fetch,
    XMLHttpRequest,
    console: { log() {} },
    addEventListener,
  };
  // `window` is the global object itself, so what the page assigns to `window` can be read from
  // `page`.
  Object.assign(page, { window: page, location: { search: `?${btoa(query)}` } });
  const scripts = hostPageOf({ apiUrl: "https://api.test", storeUrl: "https://store.test" });
  // The scripts must share one object, because the second calls `getURIParameter`, which the first
  // declares.
  for (const [, script] of scripts.matchAll(/<script>([\s\S]*?)<\/script>/g)) runInNewContext(script, page);
  return { runtime: page.API_1484_11 as Runtime, asked, written, leave: () => listeners.pagehide() };
}

const learner = "school_id=7&user_id=101&lesson_id=88&lr_token=t&sth_url=https://cdn.test/i.html";

test("responds to a package at once and sends no request when offline", () => {
  const { runtime, asked } = open(`${learner}&isOffline=true`);
  expect(runtime.SetValue("cmi.location", 3)).toBe(true);
  expect(runtime.GetValue("cmi.location")).toBe("");
  expect(asked).toEqual([]);
});

test("reads and uploads the value that was set last", async () => {
  const { runtime, written, asked, leave } = open(learner);
  runtime.SetValue("cmi.location", 3);
  expect(runtime.SetValue("cmi.location", 4)).toBe(true);
  expect(runtime.GetValue("cmi.location")).toBe("4");
  expect(asked[0]).toContain("file_path=schools%2F7%2Fusers%2F101%2Flesson%2F88%2Fcmi.location");
  expect(written.map(({ body }) => body)).toEqual(["3"]);
  written[0].end();
  // The upload of 4 starts in a promise callback after that of 3 has ended, so pending callbacks
  // must run first.
  await new Promise(setImmediate);
  expect(written.map(({ body }) => body)).toEqual(["3", "4"]);
  runtime.SetValue("cmi.location", 5);
  runtime.SetValue("cmi.location", 6);
  // 5 and 6 both wait for the upload of 4. `pagehide` sends the newest waiting value at once, so 5
  // is skipped.
  leave();
  expect(written.map(({ body }) => body)).toEqual(["3", "4", "6"]);
});

test("doesn't store a value if the server refuses the upload", () => {
  const { runtime, written } = open(learner, 401);
  // Without a signed URL, `setValue` returns before it keeps the value in memory.
  expect(runtime.SetValue("cmi.location", 3)).toBeUndefined();
  expect(runtime.GetValue("cmi.location")).toBe("");
  expect(written).toEqual([]);
});
