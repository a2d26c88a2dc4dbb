import { useImperativeHandle, useRef } from "react";
import { WebView, type WebViewNavigation } from "react-native-webview";
import type { PageState, WebFrameProps } from "./contract";

const read = ({ url, title, canGoBack, loading }: WebViewNavigation): PageState => ({
  url,
  title,
  canGoBack,
  isLoading: loading,
});

export function WebFrame(props: WebFrameProps) {
  const {
    ref,
    source,
    style,
    testID,
    script,
    userAgent,
    isScrollEnabled = true,
    isCacheEnabled = true,
    readsFiles = false,
    needsSuccess = false,
    isSingleWindow = false,
  } = props;
  const { onMessage, onLoadEnd, onError, onNavigation, shouldOpen } = props;
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    runScript: (text) => view.current?.injectJavaScript(`${text}\n;true;`),
    send: (text) => {
      const event = `new MessageEvent("message", { data: ${JSON.stringify(text)} })`;
      view.current?.injectJavaScript(`window.dispatchEvent(${event});true;`);
    },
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
      userAgent={userAgent}
      setSupportMultipleWindows={!isSingleWindow}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      allowFileAccess={readsFiles}
      // Else the parts of a stored page would be strangers to each other.
      allowFileAccessFromFileURLs={readsFiles}
      onMessage={({ nativeEvent: { data, url, canGoBack } }) =>
        onMessage?.({ text: data, pageUrl: url, canGoBack })
      }
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description, nativeEvent.code)}
      onHttpError={({ nativeEvent: { statusCode } }) => {
        if (needsSuccess) onError?.(`The server answered ${statusCode}`, statusCode);
      }}
      onNavigationStateChange={(event) => onNavigation?.(read(event))}
      // The view itself would hand addresses of other schemes to whatever app takes them.
      originWhitelist={shouldOpen && ["*"]}
      onShouldStartLoadWithRequest={
        // Pages embedded in the page are part of it.
        shouldOpen && (({ url, isTopFrame }) => !isTopFrame || shouldOpen(url))
      }
    />
  );
}
