import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { type Column, useColumn } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

interface BottomScreenActionBarProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** That of what the buttons belong to. */
  column?: Column;
}

/** Holds a screen's main buttons. It lies over the foot of its parent and takes no room there. */
export function BottomScreenActionBar({ children, style, column = "form" }: BottomScreenActionBarProps) {
  const borderColor = useKittenTheme()["border-basic-color-3"];
  const lengths = useTheme().sx({ paddingHorizontal: 4, paddingVertical: 3, borderTopWidth: 1 });
  return <Layout style={useColumn(column, [styles.bar, lengths, { borderColor }, style])}>{children}</Layout>;
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    bottom: 0,
    width: "100%",
    flexDirection: "row",
    justifyContent: "flex-end",
    alignItems: "center",
  },
});
