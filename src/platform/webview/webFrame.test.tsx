/*
 * Renders `WebFrame` with its native side mocked, and checks how it reacts to the events that
 * Android sends. The tests mount the frame with `open`, send events through `androidPage`, and
 * then read the callbacks, the mocked commands or the mounted view. Some also take the scripts
 * that the frame injects from `ordered`, run them against a fake document or a jsdom page, and
 * hand the posted messages back with `say`, so that both sides of the exchange are covered.
 */
import { render, screen } from "@testing-library/react-native";
import { JSDOM } from "jsdom";
import { links } from "../links";
import { type PermissionState, permissions } from "../permissions";
import { type PageMessage, WebFrame, type WebFrameProps } from ".";
import { androidPage } from "./testing/androidPage";

const CLASSROOM = "https://school.test/site/learn";
const { commands } = androidPage;
/**
 * Looks the view up again on each call, because a restart replaces it and its old props would
 * address the old module name.
 */
const view = () => screen.getByTestId("page");
const open = (props: Partial<WebFrameProps>) =>
  render(<WebFrame source={{ uri: CLASSROOM }} testID="page" {...props} />);
/**
 * Injected scripts since the mocks were last cleared, oldest first.
 */
const ordered = () => commands.injectJavaScript.mock.calls.map(([, script]) => script);

// The tests share the mocked commands, so scripts left by an earlier test would shift the
// positions read from `ordered`.
beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.useRealTimers());

test("a refused link is closed again if Android opens it before the decision", async () => {
  const shouldOpen = jest.fn((url: string) => url.startsWith(CLASSROOM));
  await open({ shouldOpen });
  await androidPage.begin(view(), CLASSROOM);
  expect(await androidPage.follow(view(), `${CLASSROOM}/wallet`)).toBe(true);
  await androidPage.begin(view(), `${CLASSROOM}/wallet`);
  expect(await androidPage.follow(view(), "https://other.test/")).toBe(false);
  // The refusal is only remembered at this point. Going back has to wait until a start event
  // reports the same URL.
  expect(commands.goBack).not.toHaveBeenCalled();
  await androidPage.begin(view(), "https://other.test/");
  // Two followed links make two decisions. The start events don't ask `shouldOpen` again.
  expect([commands.goBack.mock.calls.length, shouldOpen.mock.calls.length]).toEqual([1, 2]);
});

test("by default, web pages open in the web view, and other URLs in their apps", async () => {
  // The rejection stands for a phone without a matching app, and must not surface as an unhandled
  // error.
  const openLink = jest.spyOn(links, "open").mockRejectedValue(new Error("no such app"));
  await open({});
  expect(await androidPage.follow(view(), "https://bank.test/")).toBe(true);
  expect(await androidPage.follow(view(), "upi://pay?pa=school")).toBe(false);
  const forBrowsers = "intent://pay?pa=school#Intent;package=bank.app;scheme=upi;end";
  expect(await androidPage.follow(view(), forBrowsers)).toBe(false);
  expect(openLink.mock.calls).toEqual([["upi://pay?pa=school"], ["upi://pay?pa=school"]]);
});

test("a message has the full URL of the current page, or only the origin of another page", async () => {
  const heard: PageMessage[] = [];
  await open({ onMessage: (message) => heard.push(message) });
  await androidPage.say(view(), "a", CLASSROOM);
  await androidPage.begin(view(), `${CLASSROOM}/tests?id=1`);
  await androidPage.say(view(), "b", CLASSROOM, { canGoBack: true });
  await androidPage.say(view(), "c", "https://school.test.other/learn");
  expect(heard).toEqual([
    { text: "a", pageUrl: CLASSROOM, canGoBack: false },
    { text: "b", pageUrl: `${CLASSROOM}/tests?id=1`, canGoBack: true },
    { text: "c", pageUrl: "https://school.test.other", canGoBack: false },
  ]);
});

test("a link to a new window opens in the same web view, but `javascript:` URLs don't", async () => {
  await open({});
  await androidPage.openWindow(view(), "https://bank.test/?a='b'");
  await androidPage.openWindow(view(), "javascript:alert(1)");
  // Two windows were requested but one script was sent. The URL is in double quotes, so its single
  // quotes stay intact.
  expect(ordered()).toEqual([expect.stringContaining(`location.assign("https://bank.test/?a='b'")`)]);
});

test("a page whose process has ended is loaded again, unless it ends again immediately", async () => {
  jest.useFakeTimers();
  const [onRestart, onError] = [jest.fn(), jest.fn()];
  await open({ onRestart, onError });
  // The module name tells mounts apart: a new name means that the web view was mounted again.
  const name = () => view().props.messagingModuleName;
  const first = name();
  // A minute of fake time makes the first end count as a late one. The second end follows with no
  // time in between, so the frame gives up.
  jest.advanceTimersByTime(60_000);
  await androidPage.end(view());
  expect(name()).not.toBe(first);
  expect([onRestart.mock.calls.length, onError.mock.calls.length]).toEqual([1, 0]);
  await androidPage.end(view());
  expect([screen.queryByTestId("page"), onError.mock.calls.length]).toEqual([null, 1]);
});

test("a page that fails to load reports the error and shows no error text", async () => {
  const onError = jest.fn();
  await open({ onError });
  await androidPage.fail(view(), CLASSROOM);
  expect(onError).toHaveBeenCalledWith("net::ERR_INTERNET_DISCONNECTED", -2);
  // `react-native-webview` shows its own error text by default, which the frame has to replace.
  expect(screen.queryByText(/error/i)).toBeNull();
});

test("a page is ready when its document is parsed, even if it is still loading", async () => {
  const [onReady, onMessage] = [jest.fn(), jest.fn()];
  await open({ onReady, onMessage });
  await androidPage.begin(view(), CLASSROOM);
  const said: string[] = [];
  let parsed: () => void = () => undefined;
  // While `readyState` is "loading", the script must register a listener instead of reporting at
  // once.
  const document = {
    readyState: "loading",
    addEventListener: (_: string, listener: () => void) => {
      parsed = listener;
    },
  };
  const window = { ReactNativeWebView: { postMessage: (text: string) => said.push(text) } };
  // The parameters shadow the global `document` and `window`, so the injected script sees only
  // these fakes.
  new Function("document", "window", ordered()[0])(document, window);
  expect(said).toEqual([]);
  parsed();
  await androidPage.say(view(), said[0], CLASSROOM);
  // The frame consumes the ready report itself and doesn't pass it on as a message.
  expect([onReady.mock.calls.length, onMessage.mock.calls.length]).toEqual([1, 0]);
});

describe("a file field", () => {
  async function openPageWithField(accept: string) {
    const onMessage = jest.fn();
    await open({ onMessage });
    await androidPage.begin(view(), CLASSROOM);
    // "outside-only" allows `window.eval` without running scripts of the page itself.
    const { window } = new JSDOM(`<input type="file" capture accept="${accept}">`, {
      runScripts: "outside-only",
    });
    const said: string[] = [];
    Object.assign(window, { ReactNativeWebView: { postMessage: (text: string) => said.push(text) } });
    // The scripts run twice, because the app sends them again after a navigation within the page.
    for (const script of [...ordered(), ...ordered()]) window.eval(script);
    const field = window.document.querySelector("input") as HTMLInputElement;
    const opened = jest.fn();
    // Counts only the clicks that get through to the field, so a click held back for the
    // permission isn't counted.
    field.onclick = opened;
    return { window, said, field, opened, onMessage };
  }

  test.each<[PermissionState, accept: string, isCameraAlone: boolean]>([
    ["granted", "image/*", true],
    ["blocked", "image/*", false],
    ["granted", "video/*", false],
  ])("requests the camera permission (%s) before it opens for %s", async (state, accept, isCameraAlone) => {
    const ask = jest.spyOn(permissions, "request").mockResolvedValue(state);
    const { window, said, field, opened, onMessage } = await openPageWithField(accept);
    // The second round checks that a field asks again each time it is opened: `opened` goes from 0
    // to 1, then from 1 to 2.
    for (const times of [1, 2]) {
      field.click();
      expect(opened).toHaveBeenCalledTimes(times - 1);
      await androidPage.say(view(), said[times - 1], CLASSROOM);
      // The newest script is the app's answer to the request, and running it opens the field.
      window.eval(ordered().at(-1) ?? "");
      expect(opened).toHaveBeenCalledTimes(times);
    }
    // `capture` makes the field open the camera directly, so it stays only for pictures with the
    // permission granted.
    expect([ask.mock.lastCall, field.hasAttribute("capture")]).toEqual([["camera"], isCameraAlone]);
    expect(onMessage).not.toHaveBeenCalled();
  });

  test("opens for documents immediately, and not with the camera", async () => {
    const { said, field, opened } = await openPageWithField("application/pdf,.docx");
    field.click();
    expect([opened.mock.calls.length, said, field.hasAttribute("capture")]).toEqual([1, [], false]);
  });
});
