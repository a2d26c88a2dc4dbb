import type { Ref } from "react";
import { Pressable, type PressableProps, View } from "react-native";
import type { IconName } from "@/assets";
import { useKittenTheme } from "@/ui-mobile/theme";
import { feedbackOf } from "./feedback";
import { type FieldSize, fieldStyles } from "./fieldStyles";
import { Icon } from "./Icon";
import { onKeys } from "./keys";
import { renderSlot, renderText, type Slot, type SlotProps } from "./slot";
import type { Status } from "./status";

export interface FieldButtonProps extends Omit<PressableProps, "children" | "style"> {
  value?: Slot;
  placeholder?: Slot;
  status?: Status;
  size?: FieldSize;
  isOpen: boolean;
  frame: object;
  accessoryLeft?: Slot;
  accessoryRight?: Slot;
  iconName: IconName;
  activeOpacity?: number;
  onOpen: () => void;
  ref?: Ref<View>;
}

/** Looks like a text input, but a press opens what the value is chosen from. */
export function FieldButton(props: FieldButtonProps) {
  const {
    value,
    placeholder = "",
    status = "basic",
    size = "medium",
    isOpen,
    frame,
    iconName,
    ...more
  } = props;
  const { accessoryLeft, accessoryRight, activeOpacity, onOpen, disabled, ...rest } = more;
  const styles = fieldStyles(useKittenTheme(), status, size, Boolean(disabled));
  const offered = { style: styles.icon } as SlotProps;
  const isEmpty = value === undefined || value === null || value === "";
  const openKeys = onKeys((key) => {
    if (key === "ArrowDown" && !disabled) onOpen();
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
