import { navigatorScreens } from "@/core/constants";
import { isRecord } from "@/core/utils";
import type { PageMessage } from "@/platform/webview";
import { TavorWebViewEvents, tavor_web_view_bridge_name } from "./events";
import { isSchoolPage } from "./pageAddress";

type Values = Record<string, unknown>;

/** What a page tells the app. Texts that a page sends for its screen alone carry no `event`. */
export interface PageToAppMessage {
  event?: string;
  data: Values;
  /** Used by onOpenLinkInBrowser alone: `url`, to be opened with `openExternal`. */
  params: Values;
}

/** What the app tells a page: the name stands under another key than in the other direction. */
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
 * Reads what a page has sent. Nothing comes of a text that is no message, of a page outside the school's web
 * classroom (a web view may have followed a link), and of a call for a route that the app doesn't have.
 */
export function readPageMessage({ text, pageUrl }: PageMessage): PageToAppMessage | undefined {
  const content = isSchoolPage(pageUrl) ? parse(text) : undefined;
  if (!content) return undefined;
  const event = typeof content.event === "string" ? content.event : undefined;
  const data = recordOf(content.data);
  if (event === TavorWebViewEvents.navigate && !routes.has(data.navigatorScreen)) return undefined;
  return { event, data, params: recordOf(content.params) };
}

/** A script that raises the bridge's event in the page that runs it. */
export function generateWebViewMessage(message: Partial<AppToPageMessage> = {}): string {
  const options = `{ bubbles: true, detail: ${JSON.stringify(message)} }`;
  return `window.dispatchEvent(new CustomEvent(${JSON.stringify(tavor_web_view_bridge_name)}, ${options}));`;
}
