import { type Ref, useImperativeHandle, useRef } from "react";
import type { View } from "react-native";

/** Imperative handle of a select or a date picker. */
export interface ChoiceHandle {
  focus(): void;
  blur(): void;
  /** Does the same as `hide`: closes the open list or calendar, and keeps the selected value. */
  clear(): void;
  show(): void;
  hide(): void;
}

export function useChoiceHandle(ref: Ref<ChoiceHandle> | undefined, setOpen: (isOpen: boolean) => void) {
  const button = useRef<View>(null);
  useImperativeHandle(
    ref,
    () => ({
      focus: () => button.current?.focus(),
      blur: () => button.current?.blur(),
      clear: () => setOpen(false),
      show: () => setOpen(true),
      hide: () => setOpen(false),
    }),
    [setOpen],
  );
  return button;
}
