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

/** Without it the view writes the system's words over a page that didn't come. */
const noWords = () => <View />;

/** One life of a page: the system may end it at any time. */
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
      // Else the parts of a stored page would be strangers to each other.
      allowFileAccessFromFileURLs={readsFiles}
      onMessage={({ nativeEvent: { data, url: origin, canGoBack } }) => {
        if (isReadyReport(data)) return onReady?.();
        if (isFileFieldPress(data)) return void askForCamera().then(run);
        // Android tells where a message comes from without its path.
        const pageUrl = isOf(address.current, origin) ? address.current : origin;
        onMessage?.({ text: data, pageUrl, canGoBack });
      }}
      onLoadStart={({ nativeEvent }) => {
        address.current = nativeEvent.url;
        // On Android this event comes once the new page has replaced the old one, so the script runs in the new one.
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
      // The view itself would ask first whether anything opens other schemes, which Android keeps to itself.
      originWhitelist={["*"]}
      onShouldStartLoadWithRequest={mayOpen}
      // A window of its own would never be seen. Its page comes into this one, and is asked about like any other.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (!/^javascript:/i.test(targetUrl)) run(`location.assign(${JSON.stringify(targetUrl)});`);
      }}
    />
  );
}

/** A page that ends sooner would end again and again. */
const SHORT_LIFE = 10_000;

export function WebFrame(props: WebFrameProps) {
  const [life, setLife] = useState(() => ({ begin: Date.now(), isLast: false }));
  const end = () => {
    const isLast = Date.now() - life.begin < SHORT_LIFE;
    if (isLast) props.onError?.("The page ends as soon as it opens");
    else props.onRestart?.();
    setLife({ begin: Date.now(), isLast });
  };
  // The old view can't be used any more, not even to show nothing.
  return life.isLast ? null : <Frame key={life.begin} {...props} onEnd={end} />;
}
