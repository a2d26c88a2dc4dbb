import { NavigationContext } from "@react-navigation/native";
import {
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from "react";
import { StyleSheet, View } from "react-native";
import { framePage, openChannel, reachPage, runInPage } from "./bridge.web";
import type { WebFrameProps, WebSource } from "./contract";
import { isEscapeReport, repeatEscape } from "./escape.web";
import { useSourceWithFonts } from "./fonts.web";
import { isReadyReport, readyReport } from "./readiness";
import { isTouchReport, repeatTouch } from "./touches.web";

const RIGHTS = "allow-scripts allow-forms allow-popups allow-modals";
const fill = { border: 0, width: "100%", height: "100%" } as const;
const waiting = { ...fill, position: "absolute", opacity: 0, pointerEvents: "none" } as const;

const toAttribute = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** An iframe can't send a POST request by itself, so it first loads a page with a form that submits itself. */
function sendForm({ uri, body }: { uri: string; body: string }) {
  const fields = body.split("&").map((pair) => {
    const [name, ...value] = pair.split("=");
    return `<input type="hidden" name="${toAttribute(name)}" value="${toAttribute(value.join("="))}">`;
  });
  const html = `<form method="post" action="${toAttribute(uri)}">${fields.join("")}</form><script>document.forms[0].submit()</script>`;
  return { html, needsOrigin: true };
}

/**
 * Pages that are loaded from a URL keep their origin. HTML text gets no origin by default. With the app's origin, its
 * scripts could access the app.
 */
function sourceOf(source: WebFrameProps["source"]) {
  if ("uri" in source) return { src: source.uri, sandbox: `${RIGHTS} allow-same-origin` };
  const rights = source.needsOrigin ? `${RIGHTS} allow-same-origin` : RIGHTS;
  return { srcDoc: framePage(source.html, source.baseUrl), sandbox: rights };
}

type Fault = [text: string, status?: number];

/** An iframe doesn't report failures, so the page is requested once more to learn its status. */
async function findFault(address: string): Promise<Fault | undefined> {
  try {
    const { status } = await fetch(address, { method: "HEAD" });
    // Any other status may only mean that the host refuses HEAD requests.
    const isMissing = [404, 410].includes(status) || (status >= 500 && status !== 501);
    return isMissing ? [`The server answered ${status}`, status] : undefined;
  } catch {
    // CORS may have blocked the response. A request without CORS fails only if there is no response.
    return fetch(address, { method: "HEAD", mode: "no-cors" }).then(
      () => undefined,
      (error) => [String(error)],
    );
  }
}

/**
 * Whether a message comes from the HTML text with which the iframe was opened, and not from a site to which
 * it has navigated since.
 */
const isOwnText = (origin: string) => origin === "null" || origin === location.origin;

/** Whether a message tells if the page can go back. Only the page itself knows its history. */
const isHistoryReport = (data: unknown): data is { canGoBack: boolean } =>
  typeof (data as { canGoBack?: unknown } | null)?.canGoBack === "boolean";

const addressOf = (frame: HTMLIFrameElement) =>
  frame.hasAttribute("srcdoc") ? "" : (reachPage(frame)?.location.href ?? frame.src);

const textOf = (page?: WebSource) => (page && "html" in page ? page.html : "");

/**
 * Changing the text of an iframe would add an entry to the browser's history, so a new text gets a new iframe. To avoid
 * a flicker, the iframe with the former page stays visible until `show` is called.
 */
function useFormerPage(page: WebSource | undefined, frame: RefObject<HTMLIFrameElement | null>) {
  const [shown, setShown] = useState(page);
  const show = useCallback(() => {
    const former = frame.current?.previousElementSibling;
    if (former && former === document.activeElement) frame.current?.focus({ preventScroll: true });
    setShown((old) => (textOf(old) === textOf(page) ? old : page));
  }, [page, frame]);
  return { former: textOf(shown) === textOf(page) ? undefined : shown, show };
}

/**
 * Pages that were visited in an iframe stay in the browser's history when the iframe is closed, and going back to them
 * shows nothing. With a new history entry on top of them, the next press of the back button reaches the app.
 */
function useCleanHistory() {
  useEffect(() => {
    const entries = history.length;
    return () => {
      if (history.length > entries) history.pushState(null, "");
    };
  }, []);
}

/** Removes the focus from an iframe that another screen covers. Otherwise its page would get key presses. */
function useFocusInView(frame: RefObject<HTMLIFrameElement | null>) {
  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.addListener("blur", () => frame.current?.blur()), [navigation, frame]);
}

export function WebFrame(props: WebFrameProps) {
  useCleanHistory();
  const { ref, source, style, testID, script, needsSuccess } = props;
  const { onMessage, onReady, onLoadEnd, onError, onNavigation } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  useFocusInView(frame);
  const canGoBack = useRef(false);
  const form = useMemo(() => ("body" in source ? sendForm(source) : undefined), [source]);
  const page = useSourceWithFonts(form ?? source);
  const { former, show } = useFormerPage(page, frame);
  useImperativeHandle(ref, () => ({
    runScript: (text) => frame.current && runInPage(frame.current, text),
    send: (text) => frame.current?.contentWindow?.postMessage(text, "*"),
    goBack: () => frame.current && runInPage(frame.current, "(window.navigation || history).back()"),
    reload: () => frame.current && reachPage(frame.current)?.location.reload(),
  }));

  useEffect(() => {
    const receive = ({ source: sender, origin, data }: MessageEvent) => {
      const own = frame.current;
      if (!own || sender !== own.contentWindow) return;
      // The page has run its scripts, though its images may still be loading.
      show();
      if (isTouchReport(data)) repeatTouch(own, data);
      if (isEscapeReport(data)) repeatEscape(own);
      if (isHistoryReport(data)) {
        canGoBack.current = data.canGoBack;
        runInPage(own, readyReport);
      }
      if (isReadyReport(data)) return onReady?.();
      if (typeof data !== "string") return;
      const address = addressOf(own);
      // The address of a page from another origin can't be read. If the page has navigated to another site since it was
      // opened, only its origin is known.
      const isKnown = address === "" ? isOwnText(origin) : new URL(address).origin === origin;
      onMessage?.({ text: data, pageUrl: isKnown ? address : origin, canGoBack: canGoBack.current });
    };
    window.addEventListener("message", receive);
    return () => window.removeEventListener("message", receive);
  }, [onMessage, onReady, show]);

  // Only pages from the network are checked for errors, not pages that are stored on the device.
  const address = "uri" in source && !props.readsFiles ? source.uri : undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each address is checked once
  useEffect(() => {
    // `findFault` requests the page a second time. A payment form must be requested only once, so it isn't checked.
    if (address && needsSuccess && !("method" in source))
      void findFault(address).then((fault) => fault && onError?.(...fault));
  }, [address]);

  const finishLoading = () => {
    const own = frame.current;
    if (!own) return;
    show();
    // Browsers don't report that a page failed to load, but they know when they are offline.
    if (address && !navigator.onLine) onError?.("No network");
    if ("uri" in source) openChannel(own);
    if (script) runInPage(own, script);
    const title = reachPage(own)?.document.title ?? "";
    onNavigation?.({ url: addressOf(own), title, canGoBack: canGoBack.current, isLoading: false });
    onLoadEnd?.();
  };
  return (
    <View style={[styles.frame, style]} testID={testID}>
      {page &&
        [former, page].map(
          (one) =>
            one && (
              <iframe
                key={textOf(one)}
                ref={one === page ? frame : undefined}
                title="page"
                allow="autoplay; encrypted-media; fullscreen"
                {...sourceOf(one)}
                style={one === page && former ? waiting : fill}
                onLoad={one === page ? finishLoading : undefined}
              />
            ),
        )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: "hidden" } });
