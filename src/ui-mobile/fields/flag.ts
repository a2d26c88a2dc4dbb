import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { Slot, StatusInput } from "@/ui-mobile/text";
import { useDefault, useHeld, type ValueHandle } from "./held";

export interface FlagProps<Handle> {
  /** For a caller that keeps the answer itself. */
  checked?: boolean;
  /** The field follows every change of it: a refused setting goes back, a recycled row shows its own. */
  defaultValue?: boolean;
  disabled?: boolean;
  status?: StatusInput;
  /** Words or a view beside the mark, pressed with it. */
  children?: Slot;
  style?: StyleProp<ViewStyle>;
  /** What a screen reader calls it. */
  accessibilityLabel?: string;
  ref?: Ref<Handle>;
}

/** A field's own yes or no, with the operations that its form gets. */
export function useFlag(defaultValue: boolean | undefined, checked: boolean | undefined) {
  const { value, get, set } = useHeld(Boolean(defaultValue));
  useDefault(defaultValue, () => set(Boolean(defaultValue)));
  const handle: ValueHandle<boolean> = { getValue: get, setValue: set, removeAll: () => set(false) };
  return { value: checked ?? value, handle };
}
