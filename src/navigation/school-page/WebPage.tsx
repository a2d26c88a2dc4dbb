import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { WebFrame, type WebFrameProps } from "@/platform/webview";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { PageFrame } from "@/ui-mobile/top-nav-bar";

/** Milliseconds of loading after which a button for trying again is shown. The page can still finish loading. */
const PATIENCE = 20_000;

type Progress = "loading" | "late" | "failed" | "shown";

function useProgress(attempt: number) {
  const [progress, setProgress] = useState<Progress>("loading");
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt starts a new timeout
  useEffect(() => {
    const giveUp = () => setProgress((now) => (now === "loading" ? "late" : now));
    const timer = setTimeout(giveUp, PATIENCE);
    return () => clearTimeout(timer);
  }, [attempt]);
  return [progress, setProgress] as const;
}

interface WebPageProps extends WebFrameProps {
  /** The message that is shown if the page can't be loaded. By default, this is a general message. */
  failure?: string;
  /**
   * Only set for a full-screen page. If the page is late or fails to load, the error message has a back button that
   * calls this function, and the page is loaded again when the network returns.
   */
  onLeave?: () => unknown;
}

const Cover = ({ children }: { children: ReactNode }) => (
  <Layout level="2" style={[StyleSheet.absoluteFill, styles.centred]}>
    {children}
  </Layout>
);

interface NoPageProps extends Pick<WebPageProps, "failure" | "onLeave"> {
  hasFailed: boolean;
  retry: () => void;
}

/**
 * Shown instead of a page that can't be loaded. Without a network, the message is about the network, not about the
 * page.
 */
function NoPage({ hasFailed, failure, onLeave, retry }: NoPageProps) {
  const { isOnline, networkReturnedAt } = useStore("selectIsOnline", "selectNetworkReturnedAt");
  const { t } = useTranslation();
  const [since] = useState(networkReturnedAt);
  const wasOffline = useRef(false);
  if (!isOnline) wasOffline.current = true;
  // A successful connection test also counts as a return of the network. It doesn't restart a page that is only late,
  // because such a page can still finish loading.
  const isLost = hasFailed || wasOffline.current;
  const isDue = isLost && onLeave !== undefined && networkReturnedAt !== since;
  useEffect(() => {
    if (isDue) retry();
  });
  const error = <ErrorComponent errorBody={isOnline ? failure : t("Network_error")} refresh={retry} />;
  if (!onLeave) return <Cover>{error}</Cover>;
  return (
    <View style={StyleSheet.absoluteFill}>
      <PageFrame onBack={onLeave}>{error}</PageFrame>
    </View>
  );
}

/**
 * A web page with a spinner while it loads, a button to try again if it fails, and space for the keyboard,
 * which would otherwise cover the focused field.
 */
export function WebPage({ onLoadEnd, onError, style, failure, onLeave, ...frame }: WebPageProps) {
  const [attempt, setAttempt] = useState(0);
  const [progress, setProgress] = useProgress(attempt);
  // `onLoadEnd` is also called after a failed load.
  const uncover = () => setProgress((now) => (now === "failed" ? now : "shown"));
  const retry = () => {
    setProgress("loading");
    setAttempt(attempt + 1);
  };
  return (
    <View style={[styles.page, style]}>
      <KeyboardFrame>
        <WebFrame
          {...frame}
          key={attempt}
          style={styles.page}
          onReady={uncover}
          onLoadEnd={() => {
            uncover();
            onLoadEnd?.();
          }}
          onError={(description) => {
            setProgress("failed");
            onError?.(description);
          }}
        />
        {progress === "loading" && (
          <Cover>
            <Loading status="primary" size="medium" />
          </Cover>
        )}
        {(progress === "late" || progress === "failed") && (
          <NoPage hasFailed={progress === "failed"} {...{ failure, onLeave, retry }} />
        )}
      </KeyboardFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  centred: { alignItems: "center", justifyContent: "center" },
});
