import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { TopNavBar } from "./TopNavBar";

interface PageFrameProps {
  title?: string;
  onBack: () => unknown;
  children?: ReactNode;
}

/** A page that still loads or could not be loaded. Its bar lets the learner leave. */
export const PageFrame = ({ title, onBack, children }: PageFrameProps) => (
  <Layout level="4" style={styles.page}>
    <TopNavBar title={title} navigationAction={onBack} />
    {children}
  </Layout>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
