import { act } from "@testing-library/react-native";
import BatchedBridge from "react-native/Libraries/BatchedBridge/BatchedBridge";
import system from "react-native-webview/lib/NativeRNCWebViewModule";
import { Commands } from "react-native-webview/lib/RNCWebViewNativeComponent";

// Mocks only the native Android code of `react-native-webview`, and sends the same events as that code.

/** The mounted web view. */
interface Shown {
  props: Record<string, unknown>;
}
type Facts = { title?: string; loading?: boolean; canGoBack?: boolean };

/** Creates an event like `createWebViewEvent` in RNCWebViewClient.java. */
const eventOf = (url: string, facts: Facts = {}) => ({
  target: 7,
  url,
  loading: false,
  title: "",
  canGoBack: false,
  canGoForward: false,
  ...facts,
});

type Module = Record<string, (event: object) => void>;
const call = (name: string, { props: { messagingModuleName } }: Shown, nativeEvent: object) =>
  act(async () => {
    const module = BatchedBridge.getCallableModule("RNCWebViewMessagingModule") as Module;
    module[name]({ nativeEvent, messagingModuleName });
  });

const fire = (name: string, { props }: Shown, nativeEvent: object) =>
  act(async () => {
    const event = { nativeEvent, persist: () => undefined, isDefaultPrevented: () => false };
    (props[name] as (event: object) => void)(event);
  });

export const androidPage = {
  /** The commands that the app has sent to the web view. */
  commands: jest.mocked(Commands),
  /**
   * Simulates `shouldOverrideUrlLoading`, which is called for links, but not for redirects after a submitted form.
   * Resolves to whether the page opens.
   */
  follow: async (view: Shown, url: string): Promise<boolean> => {
    const answer = jest.mocked(system.shouldStartLoadWithLockIdentifier);
    answer.mockClear();
    await call("onShouldStartLoadWithRequest", view, { ...eventOf(url), lockIdentifier: 1 });
    return answer.mock.calls[0][0];
  },
  /** Sends the event of `doUpdateVisitedHistory`, which Android calls when a new page replaces the old one. */
  begin: (view: Shown, url: string, facts: Facts = { loading: true }) =>
    fire("onLoadingStart", view, eventOf(url, facts)),
  /** Sends the event of `onPageFinished`. */
  finish: (view: Shown, url: string, facts?: Facts) => fire("onLoadingFinish", view, eventOf(url, facts)),
  /** Sends the events of `onReceivedError`, which first reports that the page has finished loading. */
  fail: async (view: Shown, url: string) => {
    await fire("onLoadingFinish", view, eventOf(url));
    const description = "net::ERR_INTERNET_DISCONNECTED";
    await fire("onLoadingError", view, { ...eventOf(url), code: -2, description });
  },
  /** Sends the events of `onReceivedHttpError`, after which the server's error page is shown like any other page. */
  refuse: async (view: Shown, url: string, statusCode: number) => {
    await fire("onHttpError", view, { ...eventOf(url), statusCode, description: "" });
    await fire("onLoadingFinish", view, eventOf(url));
  },
  /** Sends the event of `onPostMessage` in RNCWebView.java, which only reports the origin of the sender. */
  say: (view: Shown, data: string, address: string, facts?: Facts) => {
    const [origin] = /^[a-z]+:\/\/[^/]*/.exec(address) ?? ["null"];
    return call("onMessage", view, { ...eventOf(origin, facts), data });
  },
  /** Sends the event of `onCreateWindow` in RNCWebChromeClient.java. */
  openWindow: (view: Shown, targetUrl: string) => fire("onOpenWindow", view, { targetUrl }),
  /** Simulates that Android has ended the page's process to free memory. */
  end: (view: Shown) => fire("onRenderProcessGone", view, { ...eventOf(""), didCrash: false }),
};
