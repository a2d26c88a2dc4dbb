/*
 * Renders the closed state of a field whose value comes from a popup. The component keeps no
 * state: the parent passes `isOpen`, and both a press and the down arrow ask it to open through
 * `onOpen`. The theme, status, size and disabled flag select one set of styles, which the box, the
 * text and the icons share.
 */
import type { Ref } from "react";
import { Pressable, type PressableProps, View } from "react-native";
import type { IconName } from "@/assets";
import { Icon } from "@/ui-mobile/icons";
import { feedbackOf, onKeys } from "@/ui-mobile/press";
import {
  getMappedStatus,
  renderSlot,
  renderText,
  type Slot,
  type SlotProps,
  type StatusInput,
} from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { type FieldSize, fieldStyles } from "./fieldStyles";

export interface FieldButtonProps extends Omit<PressableProps, "children" | "style"> {
  value?: Slot;
  placeholder?: Slot;
  status?: StatusInput;
  size?: FieldSize;
  isOpen: boolean;
  frame: object;
  accessoryLeft?: Slot;
  accessoryRight?: Slot;
  iconName: IconName;
  /**
   * Opacity while pressed. If set, even to 0, it replaces the usual press feedback.
   */
  activeOpacity?: number;
  onOpen: () => void;
  /**
   * Stays in `rest` and so reaches the `Pressable`, not the outer `View`.
   */
  ref?: Ref<View>;
}

/** Looks like a text input, but a press opens a list or a calendar to choose the value from. */
export function FieldButton(props: FieldButtonProps) {
  const { value, placeholder = "", status, size = "medium", isOpen, frame, iconName, ...more } = props;
  const { accessoryLeft, accessoryRight, activeOpacity, onOpen, disabled, ...rest } = more;
  const styles = fieldStyles(useKittenTheme(), getMappedStatus(status || "basic"), size, Boolean(disabled));
  const offered = { style: styles.icon } as SlotProps;
  // Only these three values bring up the placeholder; a value such as 0 still counts as filled.
  const isEmpty = value === undefined || value === null || value === "";
  const openKeys = onKeys((key) => {
    if (key === "ArrowDown" && !disabled) onOpen();
    // The arrow key counts as handled even when the field is disabled and `onOpen` wasn't called.
    return key === "ArrowDown";
  });
  return (
    <View {...openKeys}>
      <Pressable
        role="combobox"
        aria-expanded={isOpen}
        {...rest}
        disabled={disabled}
        onPress={onOpen}
        style={(state) => [
          styles.box,
          frame,
          isOpen && styles.focused,
          state.pressed && activeOpacity !== undefined ? { opacity: activeOpacity } : feedbackOf(state),
        ]}
      >
        {renderSlot(accessoryLeft, offered)}
        {renderText(isEmpty ? placeholder : value, {
          numberOfLines: 1,
          style: isEmpty ? [styles.text, styles.placeholder] : styles.text,
        })}
        {accessoryRight ? renderSlot(accessoryRight, offered) : <Icon name={iconName} style={styles.icon} />}
      </Pressable>
    </View>
  );
}
