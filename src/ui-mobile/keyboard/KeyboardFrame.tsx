import { type ReactNode, useRef } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { showField } from "@/platform/typing";
import { useKeyboardGap } from "./useKeyboardGap";

interface KeyboardFrameProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Fills its place and keeps everything in it above the keyboard, wherever on the screen it stands. What scrolls inside
 * follows the field that has the focus, also when the phone is turned; with `keyboardShouldPersistTaps="handled"` taps
 * reach the buttons meanwhile.
 */
export function KeyboardFrame({ style, children }: KeyboardFrameProps) {
  const frame = useRef<View>(null);
  const paddingBottom = useKeyboardGap(frame, 0);
  return (
    <View
      ref={frame}
      collapsable={false}
      onLayout={showField}
      style={[styles.frame, style, { paddingBottom }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
