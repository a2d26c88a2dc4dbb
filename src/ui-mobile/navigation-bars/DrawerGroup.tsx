import { Children, type ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { useTavoroCtx, useTheme } from "@/ui-mobile/theme";

interface DrawerGroupProps {
  /** The layout that the school's template names. */
  template?: unknown;
  /** Steps of the space scale above and below an island. */
  top: number;
  bottom?: number;
  children?: ReactNode;
}

const styles = StyleSheet.create({ island: { overflow: "hidden", borderRadius: 16 } });

/** Rows that belong together: an island of their own, or a plain stretch of the drawer. */
export function DrawerGroup({ template, top, bottom = 0, children }: DrawerGroupProps) {
  const { isDarkMode } = useTavoroCtx();
  const { sx } = useTheme();
  if (Children.toArray(children).length === 0) return null;
  if (template !== "islands") return <Layout level="4">{children}</Layout>;
  return (
    <Layout
      level={isDarkMode ? "2" : "3"}
      style={[styles.island, sx({ marginHorizontal: 4, marginTop: top, marginBottom: bottom })]}
    >
      {children}
    </Layout>
  );
}
