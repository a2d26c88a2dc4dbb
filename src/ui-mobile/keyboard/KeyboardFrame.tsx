import { type ReactNode, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { showField } from "@/platform/typing";
import { useKeyboardGap } from "./useKeyboardGap";

/**
 * Fills its parent and keeps its content above the keyboard. A scroll view in the content scrolls to the
 * focused field, also after the phone has been rotated. The scroll view needs
 * `keyboardShouldPersistTaps="handled"`, so that buttons can be pressed while the keyboard is open.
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
