import { type Ref, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { urls } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import { type PageMessage, pageAssetsUrl, WebFrame, type WebFrameHandle } from "@/platform/webview";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { colorNamed, parseColor, textOn, useKittenTheme } from "@/ui-mobile/theme";
import type { MathJaxComponentProps } from "./models";
import { openWebLink } from "./openWebLink";
import { buildPage } from "./page/buildPage";
import { heightScript } from "./page/pageScript";

interface WebPageFrameProps {
  inputs: MathJaxComponentProps;
  frame: { current: WebFrameHandle | null };
  onText: (text: string) => void;
}

/**
 * Whether a URL belongs to the HTML page that the app has built, and not to a website. Web views report either
 * "about:blank" or `pageAssetsUrl` as the URL of the app's page.
 */
export const isOwnPage = (url: string) => ["about:blank", pageAssetsUrl].includes(url.split("#")[0]);

/**
 * Whether a message comes from a website that is embedded in the page, such as a video player. The URL of such a
 * website starts with `http`, but the URL of the page itself doesn't.
 */
const isFromWeb = (url: string) => /^https?:/i.test(url);

function stayOnPage(url: string): boolean {
  if (isOwnPage(url)) return true;
  openWebLink(url);
  return false;
}

function useSource(inputs: MathJaxComponentProps) {
  const theme = useKittenTheme();
  const bgColor = colorNamed(theme, inputs.bgColor) ?? inputs.bgColor;
  const ground = bgColor && parseColor(bgColor) ? bgColor : theme["background-basic-color-4"];
  const html = buildPage({
    ...inputs,
    bgColor,
    textColor: textOn(theme, "text-basic-color", [ground]),
    linkColor: textOn(theme, "text-primary-color", [ground]),
    scriptHost: urls.SCRIPTS_BASE_URL,
    reportsScroll: Boolean(inputs.onScroll),
  });
  return useMemo(() => ({ html, baseUrl: pageAssetsUrl }), [html]);
}

const logFailure = (description: string) =>
  KvoLogger.error("MathJaxComponent", "webview render()", description);

export function WebPageFrame({ inputs, frame, onText }: WebPageFrameProps) {
  const [isLoading, setLoading] = useState(true);
  const receive = ({ text, pageUrl }: PageMessage) => {
    if (isFromWeb(pageUrl)) return;
    // A message from the page proves that its text is rendered, even if images are still loading.
    setLoading(false);
    onText(text);
  };
  const finish = () => {
    setLoading(false);
    inputs.onLoadEnd?.();
    frame.current?.runScript(heightScript);
  };
  return (
    <View style={styles.fill}>
      <WebFrame
        ref={frame as Ref<WebFrameHandle>}
        testID="page"
        source={useSource(inputs)}
        script={inputs.injectedJavaScript}
        style={[styles.frame, inputs.style, styles.clear]}
        isScrollEnabled={inputs.scrollEnabled}
        isCacheEnabled={false}
        shouldOpen={stayOnPage}
        onMessage={receive}
        onLoadEnd={finish}
        onError={logFailure}
      />
      {isLoading ? <PageSpinner style={inputs.loadingStyle} /> : null}
    </View>
  );
}

export function PageSpinner({ style }: { style?: MathJaxComponentProps["loadingStyle"] }) {
  const spinner = <Loading size="small" status="basic" />;
  return style ? (
    <Layout level="4" style={[StyleSheet.absoluteFill, style]}>
      {spinner}
    </Layout>
  ) : (
    <View style={StyleSheet.absoluteFill}>{spinner}</View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Without this opacity, the app crashes on some phones when a screen transition moves the web view.
  frame: { opacity: 0.99 },
  clear: { backgroundColor: "transparent" },
});
