import { navigatorScreens } from "@/core/constants";
import { isRecord } from "@/core/utils";
import type { PageMessage } from "@/platform/webview";
import { TavorWebViewEvents, tavor_web_view_bridge_name } from "./events";
import { isSchoolPage } from "./pageAddress";

type Values = Record<string, unknown>;

/**
 * A message from a web page to the app. `event` is missing if the message only reports the page's new URL to the screen
 * that shows the page.
 */
export interface PageToAppMessage {
  event?: string;
  data: Values;
  /** Only the event `onOpenLinkInBrowser` uses this member. The app opens `params.url` with `openExternal`. */
  params: Values;
}

/**
 * A message from the app to a web page. The event's name is in `eventType`, while messages from a web page have it in
 * `event`.
 */
export interface AppToPageMessage {
  eventType: string;
  data: Values;
}

export type WebViewBridgeMessage = Partial<PageToAppMessage> | AppToPageMessage;

const routes = new Set<unknown>(Object.values(navigatorScreens));
const recordOf = (value: unknown): Values => (isRecord(value) ? value : {});

function parse(text: string): Values | undefined {
  try {
    const content: unknown = JSON.parse(text || "{}");
    return isRecord(content) ? content : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Parses a message from a web page. Returns undefined if the message is invalid, if it requests a screen that
 * the app doesn't have, or if the learner has followed a link to a page outside the school's website.
 */
export function readPageMessage({ text, pageUrl }: PageMessage): PageToAppMessage | undefined {
  const content = isSchoolPage(pageUrl) ? parse(text) : undefined;
  if (!content) return undefined;
  const event = typeof content.event === "string" ? content.event : undefined;
  const data = recordOf(content.data);
  if (event === TavorWebViewEvents.navigate && !routes.has(data.navigatorScreen)) return undefined;
  return { event, data, params: recordOf(content.params) };
}

/** Returns a script that dispatches the message as an event in the page that runs it. */
export function generateWebViewMessage(message: Partial<AppToPageMessage> = {}): string {
  const options = `{ bubbles: true, detail: ${JSON.stringify(message)} }`;
  return `window.dispatchEvent(new CustomEvent(${JSON.stringify(tavor_web_view_bridge_name)}, ${options}));`;
}
