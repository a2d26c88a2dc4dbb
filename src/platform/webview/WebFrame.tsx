import { useImperativeHandle, useRef, useState } from "react";
import { View } from "react-native";
import { WebView, type WebViewNavigation } from "react-native-webview";
import type { PageState, WebFrameProps } from "./contract";
import { askForCamera, holdFileFields, isFileFieldPress } from "./fileFields";
import { useOpenings } from "./openings";
import { isReadyReport, readyReport } from "./readiness";

const read = ({ url, title, canGoBack, loading }: WebViewNavigation): PageState => ({
  url,
  title,
  canGoBack,
  isLoading: loading,
});

const isOf = (address: string, origin: string) => address.startsWith(`${origin}/`);

/** Replaces the system's error text, which the web view would show over a page that failed to load. */
const noWords = () => <View />;

function Frame({ onEnd, ...props }: WebFrameProps & { onEnd: () => void }) {
  const {
    ref,
    source,
    style,
    testID,
    script,
    isScrollEnabled = true,
    isCacheEnabled = true,
    readsFiles = false,
    needsSuccess = false,
  } = props;
  const { onMessage, onReady, onLoadEnd, onError, onNavigation, shouldOpen } = props;
  const view = useRef<WebView>(null);
  const address = useRef("uri" in source ? source.uri : "");
  const { mayOpen, checkOpened } = useOpenings(view, shouldOpen);
  const run = (text: string) => view.current?.injectJavaScript(`${text}\n;true;`);
  useImperativeHandle(ref, () => ({
    runScript: run,
    send: (text) =>
      run(`window.dispatchEvent(new MessageEvent("message", { data: ${JSON.stringify(text)} }));`),
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
  }));
  return (
    <WebView
      ref={view}
      source={source}
      style={style}
      testID={testID}
      injectedJavaScript={script && `${script}\n;true;`}
      scrollEnabled={isScrollEnabled}
      cacheEnabled={isCacheEnabled}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      allowFileAccess={readsFiles}
      // Lets the scripts of a page that is stored on the device read the page's other files.
      allowFileAccessFromFileURLs={readsFiles}
      onMessage={({ nativeEvent: { data, url: origin, canGoBack } }) => {
        if (isReadyReport(data)) return onReady?.();
        if (isFileFieldPress(data)) return void askForCamera().then(run);
        // On Android, the event only contains the origin of the page that sent the message.
        const pageUrl = isOf(address.current, origin) ? address.current : origin;
        onMessage?.({ text: data, pageUrl, canGoBack });
      }}
      onLoadStart={({ nativeEvent }) => {
        address.current = nativeEvent.url;
        // On Android, this event arrives after the new page has replaced the old page, so the scripts run in the new
        // page.
        if (onReady) run(readyReport);
        run(holdFileFields);
        checkOpened(nativeEvent);
      }}
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description, nativeEvent.code)}
      renderError={noWords}
      onHttpError={({ nativeEvent: { statusCode } }) => {
        if (needsSuccess || statusCode >= 500) onError?.(`The server answered ${statusCode}`, statusCode);
      }}
      onRenderProcessGone={onEnd}
      onNavigationStateChange={(event) => onNavigation?.(read(event))}
      // `mayOpen` must decide about all URLs. With a stricter list, the library itself would handle other
      // schemes, and ask `Linking.canOpenURL`, which is false on Android even if an app can open the URL.
      originWhitelist={["*"]}
      onShouldStartLoadWithRequest={mayOpen}
      // A new window would never be visible. Its page opens in this web view instead, after the same check as any other
      // page.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (!/^javascript:/i.test(targetUrl)) run(`location.assign(${JSON.stringify(targetUrl)});`);
      }}
    />
  );
}

/** In milliseconds. If the process of a page ends sooner than this, the page isn't loaded again. */
const SHORT_LIFE = 10_000;

export function WebFrame(props: WebFrameProps) {
  const [life, setLife] = useState(() => ({ begin: Date.now(), isLast: false }));
  const end = () => {
    const isLast = Date.now() - life.begin < SHORT_LIFE;
    if (isLast) props.onError?.("The page ends as soon as it opens");
    else props.onRestart?.();
    setLife({ begin: Date.now(), isLast });
  };
  // After its process has ended, a web view can't be used any more, not even to show an empty page.
  return life.isLast ? null : <Frame key={life.begin} {...props} onEnd={end} />;
}
