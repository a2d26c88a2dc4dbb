import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Layout } from "@/ui-mobile/controls";
import { TopNavBar } from "./TopNavBar";

interface PageFrameProps {
  title?: string;
  onBack: () => unknown;
  children?: ReactNode;
}

/** For what stands in a page's place until its content is there, or when it did not come: it can always be left. */
export const PageFrame = ({ title, onBack, children }: PageFrameProps) => (
  <Layout level="4" style={styles.page}>
    <TopNavBar title={title} navigationAction={onBack} />
    {children}
  </Layout>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
