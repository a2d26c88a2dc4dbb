/*
 * Draws a pressable button from a label, or any content in its place, with optional views on both
 * sides. Colours and measures come from `buttonStyles`, while the corner radius and border width
 * come from the theme's button settings. The caller's style is laid over both, and the feedback
 * for a press comes last.
 */
import type { Ref } from "react";
import {
  Text as NativeText,
  Pressable,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { feedbackOf, slopFor } from "@/ui-mobile/press";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { type ButtonAppearance, buttonStyles, measureOf } from "./buttonStyles";
import { renderSlot, type Slot, type SlotProps } from "./slot";
import { getMappedStatus, type Size, type StatusInput } from "./status";

export interface ButtonProps extends Omit<PressableProps, "children" | "style" | "onPress"> {
  appearance?: ButtonAppearance;
  status?: StatusInput;
  size?: Size;
  /** The button's label. Screen readers read it, too. */
  text?: string;
  /** Replaces `text`. An element or a function is rendered without the label's style. */
  children?: Slot;
  accessoryLeft?: Slot;
  accessoryRight?: Slot;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  /** Style of the label, if the label is a string. */
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /**
   * Called without the press event, so a function with optional parameters can be passed as it is.
   */
  onPress?: () => unknown;
  ref?: Ref<View>;
}

export function Button(props: ButtonProps) {
  // `text` stands in only for `children` that are undefined. With null, the button shows no label,
  // but screen readers still get `text`.
  const { appearance = "filled", status, size = "medium", disabled, text, children = text, ...more } = props;
  const { accessoryLeft, accessoryRight, activeOpacity, style, textStyle, numberOfLines, ...rest } = more;
  const { borderRadius, borderWidth } = useTheme().theme.button;
  // A border width of 0 or none in the theme becomes 1, except for "ghost", which has no border.
  // The caller's `style` comes later in the list and can still set one.
  const frame = { borderRadius, borderWidth: appearance === "ghost" ? 0 : borderWidth || 1 };
  const token = getMappedStatus(status);
  const styles = buttonStyles(useKittenTheme(), appearance, token, size, Boolean(disabled));
  // Both accessories get the icon's size and the label's colour, so an icon matches the label even
  // when the button is disabled.
  const offered = { style: styles.icon } as SlotProps;
  // Numbers count as labels, so 0 is drawn as text. An empty string is a label by this test, but
  // is kept out of the native text below.
  const isLabel = typeof children === "string" || typeof children === "number";
  return (
    <Pressable
      role="button"
      accessibilityLabel={text}
      hitSlop={slopFor(measureOf(size).height)}
      {...rest}
      disabled={disabled}
      onPress={() => props.onPress?.()}
      style={(state) => [
        styles.frame,
        frame,
        state.pressed && styles.active,
        style,
        state.pressed && activeOpacity !== undefined ? { opacity: activeOpacity } : feedbackOf(state),
      ]}
    >
      {/* Without this wrapper, a spinner would take all the free space and push the label aside. */}
      {accessoryLeft && <View>{renderSlot(accessoryLeft, offered)}</View>}
      {isLabel && children !== "" ? (
        <NativeText
          allowFontScaling={false}
          numberOfLines={numberOfLines}
          style={textStyle ? [styles.label, textStyle] : styles.label}
        >
          {children}
        </NativeText>
      ) : (
        renderSlot(children, { style: styles.label as SlotProps["style"] })
      )}
      {accessoryRight && <View>{renderSlot(accessoryRight, offered)}</View>}
    </Pressable>
  );
}
