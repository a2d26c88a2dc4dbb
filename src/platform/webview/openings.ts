import { type RefObject, useRef } from "react";
import type { WebView, WebViewNavigation } from "react-native-webview";
import { links } from "../links";
import type { WebFrameProps } from "./contract";

/** Payment pages name an app's address in a way that only Android's browsers know. */
const addressForApp = (url: string) =>
  url.replace(/^intent:(.*?)#Intent;(?:.*;)?scheme=([\w.+-]+);.*$/i, "$2:$1");

/** Pages stay in the frame; mail, calls and payment apps are the phone's. */
function staysOnWeb(url: string): boolean {
  if (/^(https?|about):/i.test(url)) return true;
  void links.open(addressForApp(url)).catch(() => undefined);
  return false;
}

/** Decides where the page may go. */
export function useOpenings(
  view: RefObject<WebView | null>,
  shouldOpen: NonNullable<WebFrameProps["shouldOpen"]> = staysOnWeb,
) {
  const refused = useRef("");
  return {
    // Android asks about the page itself alone and doesn't say so; iOS asks about embedded pages as well, and does.
    mayOpen: ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) => {
      const isAllowed = isTopFrame === false || shouldOpen(url);
      refused.current = isAllowed ? "" : url;
      return isAllowed;
    },
    /** Android waits a quarter of a second for the answer, and then opens what may have been refused. */
    checkOpened: ({ url, loading }: WebViewNavigation) => {
      if (!loading || url !== refused.current) return;
      refused.current = "";
      view.current?.goBack();
    },
  };
}
