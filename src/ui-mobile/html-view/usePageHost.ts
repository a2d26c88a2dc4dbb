/*
 * Keeps one host object for the life of the component and routes its reads through a ref that each
 * render refreshes, so a holder of the object sees no stale props or translations.
 */
import { type RefObject, useRef, useState } from "react";
import { useTranslation } from "@/i18n";
import type { WebFrameHandle } from "@/platform/webview";
import type { MathJaxComponentProps } from "./models";
import { deliveryScript, type PageHost } from "./pageHost";

/** Returns the same object on each render. Its functions always use the current props. */
export function usePageHost(props: MathJaxComponentProps, frame: RefObject<WebFrameHandle | null>): PageHost {
  const { t } = useTranslation("common");
  const latest = useRef({ props, t });
  latest.current = { props, t };
  // The initializer runs only on the first render, so its functions must read refs instead of
  // capturing `props` or `t`.
  const [host] = useState<PageHost>(() => ({
    isOpen: () => frame.current !== null,
    tell: (message) => frame.current?.runScript(deliveryScript(message)),
    inputs: () => latest.current.props,
    // A getter, because a plain property would keep the translation function of the first render.
    get t() {
      return latest.current.t;
    },
  }));
  return host;
}
