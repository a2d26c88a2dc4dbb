import { Component, type ReactNode } from "react";
import { crashReporter } from "@/core/log";
import { useTranslation } from "@/i18n";
import { Button, Layout, Text } from "@/ui-mobile/controls";

const style = { flex: 1, alignItems: "center", justifyContent: "center", gap: 24, padding: 32 } as const;

function PageFailure({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation("common");
  return (
    <Layout level="4" style={style}>
      <Text category="h6">{t("errorHead.unexpectedError")}</Text>
      <Button onPress={onRetry}>{t("tryAgain")}</Button>
    </Layout>
  );
}

interface Props {
  onRetry: () => void;
  children: ReactNode;
}

/** Keeps the rest of the app alive when one page can't be loaded or drawn, and lets the learner try it again. */
export class PageBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    crashReporter.notify(error);
  }

  retry = () => {
    this.props.onRetry();
    this.setState({ hasFailed: false });
  };

  render() {
    return this.state.hasFailed ? <PageFailure onRetry={this.retry} /> : this.props.children;
  }
}
