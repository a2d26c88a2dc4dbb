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
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  /** Image, texts and buttons, side by side. */
  children: ReactNode;
}

/** The shared layout of the rows in lists, sheets, settings and the drawer. */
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
