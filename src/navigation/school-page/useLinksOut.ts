import { useRef } from "react";
import { getCustomerConfig } from "@/core/config";
import { openExternal } from "@/core/links";
import { isSchoolPage } from "@/core/webview";
import type { WebFrameHandle } from "@/platform/webview";

const isClassroomPage = (url: string) =>
  isSchoolPage(url) && url.startsWith(`${getCustomerConfig().WEB_URL}/learn`);

/**
 * Returns a function that tells whether the web view may open a link. Links outside the school's website are
 * opened in another app. If no other app can open a web link, the web view opens it itself.
 */
export function useLinksOut(frame: { current: WebFrameHandle | null }): (url: string) => boolean {
  const kept = useRef(new Set<string>());
  return (url) => {
    if (isClassroomPage(url) || url.startsWith("about:") || kept.current.has(url)) return true;
    void openExternal(url).then((isOpened) => {
      if (isOpened || !/^https?:/i.test(url)) return;
      kept.current.add(url);
      frame.current?.runScript(`location.assign(${JSON.stringify(url)})`);
    });
    return false;
  };
}
