import { Children, type ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { useTavoroCtx, useTheme } from "@/ui-mobile/theme";

interface DrawerGroupProps {
  /** Name of the layout in the school's template. "islands" gives the group a rounded background of its own. */
  template?: unknown;
  /** Margins above and below an island, in steps of the theme's space scale. */
  top: number;
  bottom?: number;
  children?: ReactNode;
}

const styles = StyleSheet.create({ island: { overflow: "hidden", borderRadius: 16 } });

/** Drawer rows that belong together. Renders nothing if there are no rows. */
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
