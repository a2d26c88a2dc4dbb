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
  /** Called before the children are rendered again. */
  onRetry: () => void | Promise<void>;
  /** True for the root of the app, where an error affects every page. */
  isWholeApp?: boolean;
  children: ReactNode;
}

/** Error boundary: shows a retry button when a part of the app can't be loaded or rendered. */
export class PageBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    crashReporter.notify(error);
    this.props.onFailure?.();
    // If the app fails while it starts, nothing else would hide the splash screen.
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
