import type { Translate } from "@/i18n";
import type { MathJaxComponentProps } from "./models";
import { scriptValue } from "./page/escape";

/** With this object, a callback that runs much later can still use the page and the current props of its component. */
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
