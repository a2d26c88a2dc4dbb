import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { WebFrame, type WebFrameProps } from "@/platform/webview";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { PageFrame } from "@/ui-mobile/top-nav-bar";

/** After this time without a page the learner is offered another try; the page may still come. */
const PATIENCE = 20_000;

type Progress = "loading" | "late" | "failed" | "shown";

function useProgress(attempt: number) {
  const [progress, setProgress] = useState<Progress>("loading");
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt gets its time
  useEffect(() => {
    const giveUp = () => setProgress((now) => (now === "loading" ? "late" : now));
    const timer = setTimeout(giveUp, PATIENCE);
    return () => clearTimeout(timer);
  }, [attempt]);
  return [progress, setProgress] as const;
}

interface WebPageProps extends WebFrameProps {
  /** The message when the page can not be loaded. There is a general one. */
  failure?: string;
  /**
   * Leaves a page that fills the screen, also while it isn't there. Such a page is asked for once more by itself when
   * the network is back.
   */
  onLeave?: () => unknown;
}

const Cover = ({ children }: { children: ReactNode }) => (
  <Layout level="2" style={[StyleSheet.absoluteFill, styles.centred]}>
    {children}
  </Layout>
);

interface NoPageProps extends Pick<WebPageProps, "failure" | "onLeave"> {
  retry: () => void;
}

/** Without a network it is not the page's fault. */
function NoPage({ failure, onLeave, retry }: NoPageProps) {
  const { isOnline, networkReturnedAt } = useStore("selectIsOnline", "selectNetworkReturnedAt");
  const { t } = useTranslation();
  const [since] = useState(networkReturnedAt);
  const isDue = onLeave !== undefined && networkReturnedAt !== since;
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
 * A web page with what belongs around it: a spinner until it is there, another try when it does not come, and room for
 * the keyboard, which would lie over the field that is written in.
 */
export function WebPage({ onLoadEnd, onError, style, failure, onLeave, ...frame }: WebPageProps) {
  const [attempt, setAttempt] = useState(0);
  const [progress, setProgress] = useProgress(attempt);
  // The end of a failed load is told, too.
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
        {(progress === "late" || progress === "failed") && <NoPage {...{ failure, onLeave, retry }} />}
      </KeyboardFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  centred: { alignItems: "center", justifyContent: "center" },
});
