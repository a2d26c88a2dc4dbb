import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { Slot, StatusInput } from "@/ui-mobile/text";
import { useDefault, useHeld, type ValueHandle } from "./held";

export interface FlagProps<Handle> {
  /** The value, if the caller controls it. If this prop isn't set, the field keeps its own value. */
  checked?: boolean;
  /**
   * Whenever this prop changes, it replaces the field's value. A setting that the server has rejected thus changes
   * back, and a recycled row shows the value of its new item.
   */
  defaultValue?: boolean;
  disabled?: boolean;
  status?: StatusInput;
  /** Text or component beside the box or switch. A press on this content also changes the value. */
  children?: Slot;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  ref?: Ref<Handle>;
}

/** Returns the value of a check box or switch, and the handle through which a form reads and changes this value. */
export function useFlag(defaultValue: boolean | undefined, checked: boolean | undefined) {
  const { value, get, set } = useHeld(Boolean(defaultValue));
  useDefault(defaultValue, () => set(Boolean(defaultValue)));
  const handle: ValueHandle<boolean> = { getValue: get, setValue: set, removeAll: () => set(false) };
  return { value: checked ?? value, handle };
}
