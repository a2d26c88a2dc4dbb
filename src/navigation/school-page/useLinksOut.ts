import { useRef } from "react";
import { getCustomerConfig } from "@/core/config";
import { openExternal } from "@/core/links";
import { isSchoolPage } from "@/core/webview";
import type { WebFrameHandle } from "@/platform/webview";

const isClassroomPage = (url: string) =>
  isSchoolPage(url) && url.startsWith(`${getCustomerConfig().WEB_URL}/learn`);

/**
 * Links to pages outside the web classroom are opened in another app. If no other app can open a web link, the link
 * is opened in the web view itself.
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
