import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { type Column, useColumn } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

interface BottomScreenActionBarProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** In a wide window, the buttons are limited to this centred column. */
  column?: Column;
  /** Stacks the children vertically, each as wide as the column. */
  stacked?: boolean;
}

/**
 * A bar at the bottom of a page with the page's main buttons. The bar is laid out below the content, so that it doesn't
 * cover the content.
 */
export function BottomScreenActionBar(props: BottomScreenActionBarProps) {
  const { children, style, column = "form", stacked } = props;
  const borderColor = useKittenTheme()["border-basic-color-3"];
  const lengths = useTheme().sx({ paddingHorizontal: 4, paddingVertical: 3, borderTopWidth: 1 });
  const bar = [stacked ? styles.stack : styles.row, lengths, { borderColor }, style];
  return <Layout style={useColumn(column, bar)}>{children}</Layout>;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "flex-end", alignItems: "center", gap: 12 },
  stack: { gap: 12 },
});
