import type { ReactNode } from "react";
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { feedbackOf } from "@/ui-mobile/press";

export interface RowProps extends Omit<PressableProps, "children" | "style" | "onPress"> {
  /** A row without it only shows something. */
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  /** A picture, words and what can be done, side by side. */
  children: ReactNode;
}

/** The body of all rows: those of lists, sheets, settings and the drawer. */
export function Row({ onPress, style, children, ...rest }: RowProps) {
  if (!onPress) return <View style={[styles.row, style]}>{children}</View>;
  return (
    <Pressable
      role="button"
      {...rest}
      onPress={() => onPress()}
      style={(state) => [styles.row, style, feedbackOf(state)]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", minHeight: 48 },
});
