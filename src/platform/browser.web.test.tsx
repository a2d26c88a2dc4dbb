/*
 * Tests the web versions of several platform modules in a simulated browser. Events are fired at
 * the window, the document or an iframe, and the reactions are collected in arrays that are
 * compared at the end. The modules keep their state between tests, so a test that adds back
 * handlers also removes them. `globalThis.__device` plays the part of the device, for example by
 * pressing the back key or sending a link.
 */
import { act, fireEvent, render } from "@testing-library/react";
import { alerts } from "./alerts";
import { back } from "./back";
import { interactions } from "./interactions";
import { links } from "./links";
import { openStore } from "./storage";
import { WebFrame, type WebSource } from "./webview";
import { framePage } from "./webview/bridge.web";
import { TOUCH_REPORTS } from "./webview/touches.web";

test("stores with different ids don't share their keys", () => {
  // The id "7" is a prefix of "70", and the key itself contains a slash and a backslash. Clearing
  // "70" must neither remove this key nor change how it is read back.
  openStore("7").set("a\\b/c", "kept");
  openStore("70").set("x", "1");
  openStore("70").clearAll();
  expect(openStore("7").getAllKeys()).toEqual(["a\\b/c"]);
  expect(openStore("7").getString("a\\b/c")).toBe("kept");
});

test("the back key calls the latest handler first, and stops at the first one that returns true", () => {
  const asked: string[] = [];
  const handler = (name: string, isConsumed: boolean) => () => {
    asked.push(name);
    return isConsumed;
  };
  // The dialog declines the first press, so the sheet is asked next and the page isn't asked at
  // all. The second press starts at the sheet, because the dialog is gone by then.
  const removers = [back.subscribe(handler("page", true)), back.subscribe(handler("sheet", true))];
  const removeDialog = back.subscribe(handler("dialog", false));
  fireEvent.keyDown(document.body, { key: "Escape" });
  removeDialog();
  expect(globalThis.__device?.back?.press?.()).toBe(true);
  expect(asked).toEqual(["dialog", "sheet", "sheet"]);
  for (const remove of removers) remove();
});

test("the browser's back button acts as the back key, and leaves the page only if no handler returns true", () => {
  const leave = jest.spyOn(history, "back").mockImplementation();
  const remove = back.subscribe(() => true);
  fireEvent.pointerDown(document.body);
  // The spare entry is already counted here. The simulated event removes no entry, so the new
  // spare that follows a consumed press shows up as one more.
  const entries = history.length;
  fireEvent.popState(window);
  expect([history.length, leave.mock.calls.length]).toEqual([entries + 1, 0]);
  remove();
  // No handler is left to consume this press, so the page goes back. The mock only counts the
  // call.
  fireEvent.popState(window);
  expect(leave).toHaveBeenCalledTimes(1);
});

test("an alert that is requested before the first render is shown as soon as a presenter is set", () => {
  alerts.alert("Early");
  const shown: string[] = [];
  // "Early" is handed over during this call, before "Late" is requested.
  alerts.setPresenter(({ title }) => shown.push(title));
  alerts.alert("Late");
  expect(shown).toEqual(["Early", "Late"]);
});

test("links are passed to the app when a test sends them", async () => {
  const received: string[] = [];
  links.subscribe((url) => received.push(url));
  expect(await links.getLaunchUrl()).toBeNull();
  globalThis.__device?.links?.send?.("https://school.example/learn/a");
  expect(received).toEqual(["https://school.example/learn/a"]);
});

test("a web frame only receives messages of its own page", () => {
  const texts: string[] = [];
  const { container } = render(
    <WebFrame source={{ html: "<p>a</p>" }} onMessage={({ text }) => texts.push(text)} />,
  );
  const frame = container.querySelector("iframe");
  const send = (data: unknown, source?: Window | null) =>
    act(() => void window.dispatchEvent(new MessageEvent("message", { data, source })));
  send("from the page", frame?.contentWindow);
  // This value isn't a text, and the next message comes from another window. Both must be dropped,
  // although the first one has the right source.
  send({ not: "a text" }, frame?.contentWindow);
  send("from elsewhere", window);
  expect(texts).toEqual(["from the page"]);
  // With `allow-same-origin`, a page given as HTML text would share the app's origin and could
  // reach its document and storage.
  expect(frame?.getAttribute("sandbox")).not.toContain("allow-same-origin");
});

type Reply = number | "blocked" | "none";
// The statuses 405 and 501 say that the server doesn't support the method, so the page may still
// load with a normal request. The last two rows have a `method`, and their 404 is never seen
// because no check is sent.
test.each<[reply: Reply, source: WebSource, fault: string]>([
  [200, { uri: "https://host.example/a" }, ""],
  [403, { uri: "https://host.example/a" }, ""],
  [405, { uri: "https://host.example/a" }, ""],
  [501, { uri: "https://host.example/a" }, ""],
  ["blocked", { uri: "https://host.example/a" }, ""],
  [404, { uri: "https://host.example/a" }, "The server answered 404"],
  [503, { uri: "https://host.example/a" }, "The server answered 503"],
  ["none", { uri: "https://host.example/a" }, "TypeError: Failed to fetch"],
  [404, { uri: "https://host.example/form", method: "GET" }, ""],
  [404, { uri: "https://host.example/form", method: "POST", body: "a=b" }, ""],
])(
  "after the response %s to a HEAD request for %j, the page has the error %s",
  async (reply, source, fault) => {
    const request = jest.fn(async (_: string, { mode }: RequestInit) => {
      // A "blocked" reply is that of a server without CORS headers: a normal request throws, and a
      // `no-cors` request gets an opaque response, whose status is 0.
      if (reply === "none" || (reply === "blocked" && mode !== "no-cors"))
        throw new TypeError("Failed to fetch");
      return { status: reply === "blocked" ? 0 : reply };
    });
    globalThis.fetch = request as unknown as typeof fetch;
    const faults: string[] = [];
    render(<WebFrame source={source} needsSuccess onError={(text) => faults.push(text)} />);
    // Lets the pending requests settle, so that a fault has been reported by now.
    await act(async () => undefined);
    expect(faults).toEqual(fault ? [fault] : []);
    expect(request.mock.calls.length > 0).toBe(!("method" in source));
  },
);

test("a new HTML text gets a new iframe, and the former one stays until the new one is ready", () => {
  const draw = (text: string) => <WebFrame source={{ html: text }} />;
  const { container, rerender } = render(draw("first"));
  const frames = () => [...container.querySelectorAll("iframe")];
  // The frame adds its own scripts to the page. They are cut out, so that only the given text is
  // compared.
  const texts = () => frames().map(({ srcdoc }) => srcdoc.replace(/<script>.*<\/script>/s, ""));
  const [first] = frames();
  rerender(draw("second"));
  rerender(draw("third"));
  // The second text was replaced before its frame was ready, so it is gone. The first frame must
  // be the same element as before, since a new one would load its page again.
  expect([texts(), frames()[0] === first]).toEqual([["first", "third"], true]);
  const source = frames()[1].contentWindow;
  // A message from the new page shows that it is ready, so the first frame is removed.
  act(() => void window.dispatchEvent(new MessageEvent("message", { data: "its height", source })));
  expect(texts()).toEqual(["third"]);
  rerender(draw("fourth"));
  // The load event also counts as a sign that the page is ready, even if it sent no message.
  fireEvent.load(frames()[1]);
  expect(texts()).toEqual(["fourth"]);
});

test("fonts are embedded in a page, and a font that can't be loaded keeps its URL", async () => {
  const answer = (url: URL) => ({
    ok: url.pathname === "/fonts/A.ttf",
    // Three zero bytes, which are "AAAA" in base64.
    arrayBuffer: async () => new ArrayBuffer(3),
  });
  globalThis.fetch = jest.fn(async (url) => answer(url as URL)) as unknown as typeof fetch;
  const html = "<style>a { src: url(fonts/A.ttf) } b { src: url(fonts/B.ttf) }</style>";
  const { container } = render(<WebFrame source={{ html, baseUrl: "https://school.example/" }} />);
  // No iframe is drawn while the font requests are still running.
  expect(container.querySelector("iframe")).toBeNull();
  await act(async () => undefined);
  const page = container.querySelector("iframe")?.getAttribute("srcdoc");
  expect(page).toContain("a { src: url(data:font/ttf;base64,AAAA) } b { src: url(fonts/B.ttf) }");
});

test("drags in an iframe reach the surrounding views, and taps don't", () => {
  // The script runs in the test's own window, which is its own parent. The spy records the reports
  // instead of delivering them.
  const reports = jest.spyOn(window, "postMessage").mockImplementation();
  const script = document.createElement("script");
  script.textContent = TOUCH_REPORTS;
  document.head.append(script);
  const touch = (type: string, clientY: number) =>
    window.dispatchEvent(Object.assign(new Event(type), { changedTouches: [{ clientX: 5, clientY }] }));
  // First a tap, then the start of a drag, which moves from 10 to 40 in the next line. Only the
  // drag may be felt by the views.
  for (const type of ["touchstart", "touchend", "touchstart"]) touch(type, 10);
  for (const type of ["touchmove", "touchend"]) touch(type, 40);

  const felt: unknown[] = [];
  const feel = ({ type, nativeEvent }: React.TouchEvent) => {
    const { changedTouches } = nativeEvent;
    felt.push([type, changedTouches[0].pageY]);
  };
  const { container } = render(
    <div onTouchStart={feel} onTouchMove={feel} onTouchEnd={feel}>
      <WebFrame source={{ html: "<p>a</p>" }} />
    </div>,
  );
  const source = container.querySelector("iframe")?.contentWindow;
  // The recorded reports are sent again with the iframe as their source, as if its page had posted
  // them.
  for (const [data] of [...reports.mock.calls])
    window.dispatchEvent(new MessageEvent("message", { data, source }));
  expect(felt).toEqual([
    ["touchstart", 10],
    ["touchmove", 40],
    ["touchend", 40],
  ]);
});

test("the scripts are added after the doctype, and quotes in the base URL are escaped", () => {
  const page = framePage("<!DOCTYPE html><p>a</p>", 'https://a.example/"><script>x</script>');
  // The quote becomes %22, so the attribute doesn't end early, and the script tag after it remains
  // a part of the URL.
  expect(page).toMatch(/^<!DOCTYPE html><base href="https:\/\/a\.example\/%22><script>x<\/script>"><script>/);
  expect(page).toMatch(/<p>a<\/p>$/);
});

test("idle tasks also run in browsers without `requestIdleCallback`", () => {
  jest.useFakeTimers();
  const done: string[] = [];
  interactions.runAfter(() => done.push("waited"));
  // The returned function is called at once, which cancels the task before the timers run.
  interactions.runAfter(() => done.push("cancelled"))();
  // jsdom has no such function, so this calls a replacement. It must also pass a deadline object,
  // because libraries ask for the remaining time.
  requestIdleCallback((time) => done.push(`a library's, in ${time.timeRemaining()} ms`));
  jest.runAllTimers();
  expect(done).toEqual(["waited", "a library's, in 50 ms"]);
  jest.useRealTimers();
});
