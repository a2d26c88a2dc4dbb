import { ESCAPE_REPORTS } from "./escape.web";
import { TOUCH_REPORTS } from "./touches.web";

// The phone's web view gives each page a channel to the app, and can run scripts in the page. These two scripts do the
// same for an iframe.
const CHANNEL =
  "window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), '*') };";
// Only scripts from the iframe's own parent are run.
const RUNNER =
  "addEventListener('message', (e) => { if (e.source === parent && e.data?.runScript) (0, eval)(e.data.runScript); });";

/**
 * Adds scripts to the HTML text. They exchange messages with the app, and report touches and the Escape key.
 * The page may have no origin, so the app can communicate with it only by messages.
 */
export const framePage = (html: string, baseUrl?: string): string => {
  const base = baseUrl ? `<base href="${baseUrl.replaceAll('"', "%22")}">` : "";
  const head = `${base}<script>${CHANNEL}${RUNNER}${TOUCH_REPORTS}${ESCAPE_REPORTS}</script>`;
  // The scripts follow the doctype, which must stay at the beginning of the text.
  const doctype = /^\s*<!doctype[^>]*>/i.exec(html)?.[0] ?? "";
  return doctype + head + html.slice(doctype.length);
};

type PageWindow = Window & { eval(script: string): unknown };

/** The iframe's window, if its page has the app's origin. Windows of other pages can't be accessed. */
export function reachPage(frame: HTMLIFrameElement): PageWindow | undefined {
  try {
    const page = frame.contentWindow as PageWindow | null;
    return page?.location.href ? page : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Returns the target origin for messages to the page. A page made from HTML text may have no origin, so any origin is
 * allowed for it.
 */
const originOf = (frame: HTMLIFrameElement) =>
  frame.hasAttribute("srcdoc") ? "*" : new URL(frame.src, location.href).origin;

export function runInPage(frame: HTMLIFrameElement, script: string) {
  const page = frame.hasAttribute("srcdoc") ? undefined : reachPage(frame);
  if (page) page.eval(script);
  // A page of another origin runs the script only if it listens for such messages.
  else frame.contentWindow?.postMessage({ runScript: script }, originOf(frame));
}

export const openChannel = (frame: HTMLIFrameElement) => reachPage(frame)?.eval(CHANNEL);
