import type { Translate } from "@/i18n";
import type { MathJaxComponentProps } from "./models";
import { scriptValue } from "./page/escape";

/**
 * The page in the web view and the current props of `MathJaxComponent`, for callbacks that run long after a
 * render, such as at the end of a download.
 */
export interface PageHost {
  /** Whether the page is still mounted. */
  isOpen(): boolean;
  /** Sends a message to the page if it is still mounted. */
  tell(message: object): void;
  inputs(): MathJaxComponentProps;
  t: Translate<"common">;
}

/** The script that passes a message to the page. */
export const deliveryScript = (message: object): string =>
  `window.WebViewBridge && WebViewBridge.onMessage(${scriptValue(JSON.stringify(message))})`;
