/*
 * Draws a pressable icon with a minimum touch size and a colour that suits the bar behind it.
 */
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { feedbackOf, TOUCH_SIZE } from "@/ui-mobile/press";
import { renderSlot, type Slot } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

export interface TopNavigationActionProps extends Omit<PressableProps, "children" | "style"> {
  icon?: Slot;
  appearance?: "default" | "control";
  style?: StyleProp<ViewStyle>;
}

/** An icon button for a top bar. It needs an `accessibilityLabel`, because it has no text. */
export function TopNavigationAction(props: TopNavigationActionProps) {
  const { icon, appearance = "default", style, ...rest } = props;
  const theme = useKittenTheme();
  const tintColor = theme[appearance === "control" ? "color-control-default" : "text-basic-color"];
  // `role` comes before `rest`, so the caller can replace it. The caller's `style` comes after the
  // base style but before the press feedback, so the feedback wins where both set the same
  // property.
  return (
    <Pressable role="button" {...rest} style={(state) => [styles.action, style, feedbackOf(state)]}>
      {renderSlot(icon, { style: { width: 24, height: 24, tintColor } })}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  action: { minWidth: TOUCH_SIZE, minHeight: TOUCH_SIZE, alignItems: "center", justifyContent: "center" },
});
