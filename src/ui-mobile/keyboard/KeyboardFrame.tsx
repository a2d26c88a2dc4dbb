import { type ReactNode, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { showField } from "@/platform/typing";
import { useKeyboardGap } from "./useKeyboardGap";

/**
 * Fills its place and keeps everything in it above the keyboard, wherever on the screen it stands. What scrolls inside
 * follows the field that has the focus, also when the phone is turned; with `keyboardShouldPersistTaps="handled"` taps
 * reach the buttons meanwhile.
 */
export function KeyboardFrame({ children }: { children?: ReactNode }) {
  const frame = useRef<View>(null);
  const paddingBottom = useKeyboardGap(frame, 0);
  return (
    <View ref={frame} collapsable={false} onLayout={showField} style={[styles.frame, { paddingBottom }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
