import type { Translate } from "@/i18n";
import type { MathJaxComponentProps } from "./models";
import { scriptValue } from "./page/escape";

/** A page on the screen and what its host gave for it, both read when something happens. */
export interface PageHost {
  /** Whether the page is still there. */
  isOpen(): boolean;
  /** Sends a message into the page, if it is still there. */
  tell(message: object): void;
  inputs(): MathJaxComponentProps;
  t: Translate<"common">;
}

/** The script that hands a message to the page. */
export const deliveryScript = (message: object): string =>
  `window.WebViewBridge && WebViewBridge.onMessage(${scriptValue(JSON.stringify(message))})`;
