import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Layout } from "@/ui-mobile/controls";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

interface PageFrameProps {
  title: string;
  onBack: () => void;
  children?: ReactNode;
}

/** What is shown in place of a product's screen, with the way back above it. */
export const PageFrame = ({ title, onBack, children }: PageFrameProps) => (
  <Layout level="4" style={styles.page}>
    <TopNavBar title={title} navigationIcon="back" navigationAction={onBack} />
    {children}
  </Layout>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
