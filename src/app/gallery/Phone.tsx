/*
 * Frames its children in a bordered box whose colour follows the current theme.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useKittenTheme } from "@/ui-mobile/theme";

/** A phone-sized frame for components that fill a screen. */
export const Phone = ({ children }: { children: ReactNode }) => (
  <View style={[styles.frame, { borderColor: useKittenTheme()["border-basic-color-5"] }]}>{children}</View>
);

/**
 * The fixed height gives lists a bounded area to scroll in, and the hidden overflow clips them.
 */
const styles = StyleSheet.create({
  frame: { width: 360, maxWidth: "100%", height: 600, borderWidth: 1, borderRadius: 12, overflow: "hidden" },
});
