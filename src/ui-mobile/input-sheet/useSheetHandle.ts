/*
 * Gives the screen a handle through which it replaces or changes the sheet's text. The text exists
 * twice, in the reducer's state and in the field itself, so loading an item writes to both,
 * whereas `updateText` changes only the state.
 */
import { type Dispatch, type RefObject, useEffect, useImperativeHandle, useRef } from "react";
import type { TextFieldHandle } from "@/ui-mobile/fields";
import type { InputSheetProps, SheetInput } from "./models";
import { isUploading, type SheetEvent, type SheetState } from "./sheetState";

const FOCUS_DELAY = 100;

/** The two operations with which the screen fills and empties the sheet. */
export function useSheetHandle(
  { ref, cancelCurrentUpload }: InputSheetProps,
  state: SheetState,
  dispatch: Dispatch<SheetEvent>,
  field: RefObject<TextFieldHandle | null>,
) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  // Without a dependency list the handle is rebuilt after each render, so `isUploading` sees the
  // current state.
  useImperativeHandle(ref, () => ({
    setInputData: (input: SheetInput, isCleared?: boolean) => {
      // Otherwise a focus still pending from an earlier call could reach a field that has just
      // been cleared.
      clearTimeout(timer.current);
      // Its file belongs to the item that leaves the sheet.
      if (isUploading(state)) cancelCurrentUpload();
      field.current?.removeAll();
      dispatch({ type: "loaded", input });
      if (isCleared) return;
      field.current?.setValue(input.message ?? "");
      timer.current = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
    },
    updateText: (message: string) => dispatch({ type: "typed", message }),
  }));
}
