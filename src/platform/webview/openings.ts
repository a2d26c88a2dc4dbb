import { type RefObject, useRef } from "react";
import type { WebView, WebViewNavigation } from "react-native-webview";
import { links } from "../links";
import type { WebFrameProps } from "./contract";

/**
 * Converts an `intent:` URL, which only Android's browsers understand, to a URL with the scheme of the app
 * that it opens. Payment pages use such URLs.
 */
const addressForApp = (url: string) =>
  url.replace(/^intent:(.*?)#Intent;(?:.*;)?scheme=([\w.+-]+);.*$/i, "$2:$1");

/** Web pages open in the web view. Other URLs, for example for mail, calls and payment apps, open in another app. */
function staysOnWeb(url: string): boolean {
  if (/^(https?|about):/i.test(url)) return true;
  void links.open(addressForApp(url)).catch(() => undefined);
  return false;
}

/** Decides which URLs the web view may open. */
export function useOpenings(
  view: RefObject<WebView | null>,
  shouldOpen: NonNullable<WebFrameProps["shouldOpen"]> = staysOnWeb,
) {
  const refused = useRef("");
  return {
    // Android calls `mayOpen` only for the page itself, and `isTopFrame` is undefined. iOS also calls it for embedded
    // pages, with `isTopFrame` set to false.
    mayOpen: ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) => {
      const isAllowed = isTopFrame === false || shouldOpen(url);
      refused.current = isAllowed ? "" : url;
      return isAllowed;
    },
    /**
     * Android waits only 250 ms for the result of `mayOpen`, and then opens the URL. If `mayOpen` refuses the URL
     * later, this function goes back to the previous page.
     */
    checkOpened: ({ url, loading }: WebViewNavigation) => {
      if (!loading || url !== refused.current) return;
      refused.current = "";
      view.current?.goBack();
    },
  };
}
