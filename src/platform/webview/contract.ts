import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/**
 * A page by address, or a text shown as a page. Where a text is to load players of other sites, which refuse pages
 * without an origin, it says so with `needsOrigin`: in a browser its scripts then belong to the app.
 */
export type WebSource =
  | { uri: string }
  /** A payment form's page, which must be requested only once. */
  | { uri: string; method: "GET" }
  /** A page that answers a form; `body` is the form as browsers send it. */
  | { uri: string; method: "POST"; body: string }
  | { html: string; baseUrl?: string; needsOrigin?: boolean };

export interface PageMessage {
  text: string;
  /** Address of the page that sent it. One that is embedded in another site's page tells its origin alone. */
  pageUrl: string;
  /** Whether the frame had a page to go back to by then. */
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
  /** Reaches the page as a message event. */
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
  /** The page lies on the device, with files of its own beside it. */
  readsFiles?: boolean;
  onMessage?(message: PageMessage): void;
  /** The page can be used, though its pictures may take long. Not every page says so, and some say it again. */
  onReady?(): void;
  onLoadEnd?(): void;
  /**
   * A page that the server refuses is none either: without this, what it says in its place is shown. Only a phone knows
   * by itself that a server has failed, and shows nothing of that.
   */
  needsSuccess?: boolean;
  /** With the system's number of the failure or the server's status, where there is one. */
  onError?(description: string, code?: number): void;
  onNavigation?(state: PageState): void;
  /** The system has ended the page to have its memory. It opens anew, and knows nothing of what it was told before. */
  onRestart?(): void;
  /**
   * Answers false to keep the frame where it is. Without it, what is no web page opens outside the app. Not asked in a
   * browser, where a frame moves by itself.
   */
  shouldOpen?(url: string): boolean;
}
