import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { TopNavBar } from "./TopNavBar";

interface PageFrameProps {
  title?: string;
  onBack: () => unknown;
  children?: ReactNode;
}

/** The frame of a page that is still loading or couldn't be loaded. Its top bar lets the learner leave the page. */
export const PageFrame = ({ title, onBack, children }: PageFrameProps) => (
  <Layout level="4" style={styles.page}>
    <TopNavBar title={title} navigationAction={onBack} />
    {children}
  </Layout>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
