import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Layout } from "@/ui-mobile/controls";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

interface BottomScreenActionBarProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Holds a screen's main buttons. It lies over the foot of its parent and takes no room there. */
export function BottomScreenActionBar({ children, style }: BottomScreenActionBarProps) {
  const borderColor = useKittenTheme()["border-basic-color-3"];
  const lengths = useTheme().sx({ paddingHorizontal: 4, paddingVertical: 3, borderTopWidth: 1 });
  return <Layout style={[styles.bar, lengths, { borderColor }, style]}>{children}</Layout>;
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
