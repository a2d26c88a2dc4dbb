import { Component, type ReactNode } from "react";
import { crashReporter } from "@/core/log";
import { useTranslation } from "@/i18n";
import { splash } from "@/platform/splash";
import { Layout } from "@/ui-mobile/layout";
import { Button, Text } from "@/ui-mobile/text";

const style = { flex: 1, alignItems: "center", justifyContent: "center", gap: 24, padding: 32 } as const;

function PageFailure({ onRetry, isWholeApp }: { onRetry: () => void; isWholeApp?: boolean }) {
  const { t } = useTranslation("common");
  return (
    <Layout level="4" style={style}>
      <Text category="h6">{t("errorHead.unexpectedError")}</Text>
      <Button onPress={onRetry}>{t(isWholeApp ? "restartApp" : "tryAgain")}</Button>
    </Layout>
  );
}

interface Props {
  onFailure?: () => void;
  /** What stands below is drawn again once this is done. */
  onRetry: () => void | Promise<void>;
  /** What failed is no page, but all that pages stand on. */
  isWholeApp?: boolean;
  children: ReactNode;
}

/** Keeps the app alive when a part of it can't be loaded or drawn, and lets the learner try that part again. */
export class PageBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    crashReporter.notify(error);
    this.props.onFailure?.();
    // At the start nothing else takes the picture away.
    splash.hide();
  }

  retry = async () => {
    if (!this.state.hasFailed) return;
    await this.props.onRetry();
    this.setState({ hasFailed: false });
  };

  render() {
    return this.state.hasFailed ? (
      <PageFailure onRetry={this.retry} isWholeApp={this.props.isWholeApp} />
    ) : (
      this.props.children
    );
  }
}
