import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/**
 * The page to show: a URL or HTML text. With `needsOrigin`, the HTML text can embed video players of other sites, which
 * refuse pages without an origin. In browsers, `needsOrigin` also lets the scripts in the text access the app.
 */
export type WebSource =
  | { uri: string }
  /**
   * A payment form, which must be requested only once. `method` disables the second request that checks a
   * page for errors.
   */
  | { uri: string; method: "GET" }
  /** A page that is loaded by submitting a form. `body` is the form's data, such as "a=1&b=2". */
  | { uri: string; method: "POST"; body: string }
  | { html: string; baseUrl?: string; needsOrigin?: boolean };

export interface PageMessage {
  text: string;
  /** Address of the page that sent the message. For a page of another site, it may be only the origin. */
  pageUrl: string;
  /** Whether the page could go back when it sent the message. */
  canGoBack?: boolean;
}

export interface PageState {
  url: string;
  title: string;
  canGoBack: boolean;
  isLoading: boolean;
}

export interface WebFrameHandle {
  runScript(script: string): void;
  /** Sends the text to the page as a message event. */
  send(text: string): void;
  goBack(): void;
  reload(): void;
}

export interface WebFrameProps {
  source: WebSource;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<WebFrameHandle>;
  /** Runs in each page after it has loaded. */
  script?: string;
  isScrollEnabled?: boolean;
  isCacheEnabled?: boolean;
  /** Whether the page is a file on the device that loads other files from its folder. */
  readsFiles?: boolean;
  onMessage?(message: PageMessage): void;
  /**
   * Called when the page can be used, though its images may still be loading. Some pages never report this, and some
   * report it repeatedly.
   */
  onReady?(): void;
  onLoadEnd?(): void;
  /**
   * Reports every HTTP error to `onError`. Without this option, the server's error page is shown, browsers report no
   * HTTP errors, and phones report only statuses from 500 on.
   */
  needsSuccess?: boolean;
  /** `code` is the system's error code or the HTTP status, if there is one. */
  onError?(description: string, code?: number): void;
  onNavigation?(state: PageState): void;
  /**
   * Called when the system has ended the page's process to free memory. The page is loaded again and has lost its
   * state.
   */
  onRestart?(): void;
  /**
   * Returns false to block a navigation. By default, addresses that aren't web pages open outside the app. Browsers
   * never call this, because navigation in an iframe can't be blocked.
   */
  shouldOpen?(url: string): boolean;
}
