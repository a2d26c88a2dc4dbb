/*
 * Draws a button with a label and an optional accessory on each side. The theme, appearance,
 * status, size and disabled state together select one set of styles. Plain words are drawn here
 * with the label style, while other content is rendered as a slot that is offered this same style,
 * so that it can match.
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
import { useKittenTheme } from "@/ui-mobile/theme";
import { type ButtonAppearance, buttonStyles, measureOf } from "./buttonStyles";
import { feedbackOf, slopFor } from "./feedback";
import { renderSlot, type Slot, type SlotProps } from "./slot";
import type { Size, Status } from "./status";

export interface ButtonProps extends Omit<PressableProps, "children" | "style"> {
  appearance?: ButtonAppearance;
  status?: Status;
  size?: Size;
  /** Words become the label, readable on the button's own colour; a view or a function is drawn as it is. */
  children?: Slot;
  accessoryLeft?: Slot;
  accessoryRight?: Slot;
  /**
   * Opacity while the button is pressed. It replaces the usual feedback, and 0 counts as given.
   */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  /** Style of a label given as words. */
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  ref?: Ref<View>;
}

export function Button(props: ButtonProps) {
  const {
    appearance = "filled",
    status = "primary",
    size = "medium",
    disabled,
    children,
    style,
    ...more
  } = props;
  // Taken out here so that `rest` has only props meant for the pressable. There, `rest` follows
  // the role and the hit slop, so callers can override these two, but it comes before `disabled`
  // and `style`.
  const { accessoryLeft, accessoryRight, activeOpacity, textStyle, numberOfLines, ...rest } = more;
  const styles = buttonStyles(useKittenTheme(), appearance, status, size, Boolean(disabled));
  // Offered to both accessories, so that an icon gets the size and colour that fit the button.
  const offered = { style: styles.icon } as SlotProps;
  // Numbers count as words, so a child of 0 is drawn as the label "0". An empty string is not
  // drawn as a label.
  const isLabel = typeof children === "string" || typeof children === "number";
  return (
    <Pressable
      role="button"
      hitSlop={slopFor(measureOf(size).height)}
      {...rest}
      disabled={disabled}
      style={(state) => [
        styles.frame,
        state.pressed && styles.active,
        style,
        state.pressed && activeOpacity !== undefined ? { opacity: activeOpacity } : feedbackOf(state),
      ]}
    >
      {/* Wrapped, because a spinner would take all the room there is and push the label aside. */}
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
