import { ESCAPE_REPORTS } from "./escape.web";
import { TOUCH_REPORTS } from "./touches.web";

// What a page finds in the phone's web view, built for a frame: a channel to the app, and scripts run for it.
const CHANNEL =
  "window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), '*') };";
// Only a script that comes from the frame's own parent runs.
const RUNNER =
  "addEventListener('message', (e) => { if (e.source === parent && e.data?.runScript) (0, eval)(e.data.runScript); });";

/** A text as a page: it has no origin of its own, so the app talks to it by messages alone. */
export const framePage = (html: string, baseUrl?: string): string => {
  const base = baseUrl ? `<base href="${baseUrl.replaceAll('"', "%22")}">` : "";
  const head = `${base}<script>${CHANNEL}${RUNNER}${TOUCH_REPORTS}${ESCAPE_REPORTS}</script>`;
  // After the doctype, which must stay the first thing in the text.
  const doctype = /^\s*<!doctype[^>]*>/i.exec(html)?.[0] ?? "";
  return doctype + head + html.slice(doctype.length);
};

type PageWindow = Window & { eval(script: string): unknown };

/** The frame's window when it shows a page of the app's own origin; others can't be reached. */
export function reachPage(frame: HTMLIFrameElement): PageWindow | undefined {
  try {
    const page = frame.contentWindow as PageWindow | null;
    return page?.location.href ? page : undefined;
  } catch {
    return undefined;
  }
}

/** A page made of a text has none that could be named. */
const originOf = (frame: HTMLIFrameElement) =>
  frame.hasAttribute("srcdoc") ? "*" : new URL(frame.src, location.href).origin;

export function runInPage(frame: HTMLIFrameElement, script: string) {
  const page = frame.hasAttribute("srcdoc") ? undefined : reachPage(frame);
  if (page) page.eval(script);
  // A page of another origin runs it only when it was made to, as those of the sample school are.
  else frame.contentWindow?.postMessage({ runScript: script }, originOf(frame));
}

export const openChannel = (frame: HTMLIFrameElement) => reachPage(frame)?.eval(CHANNEL);
