import { type RefObject, useEffect, useState } from "react";
import { Keyboard, type View } from "react-native";

// The surrounding layout may itself make room for the keyboard. The gap is therefore measured after this delay.
const SETTLING_MS = 50;

/**
 * Returns the height of the part of a view that the keyboard covers. If the surrounding layout has already moved the
 * whole view above the keyboard, the height is 0.
 */
export function useKeyboardGap(view: RefObject<View | null>, settlingMs = SETTLING_MS): number {
  const [gap, setGap] = useState(0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stayAbove = (top: number) => {
      timer = setTimeout(() => {
        // `measure` returns a position relative to the top of the screen, like the position of the keyboard. On
        // Android, positions from `measureInWindow` would be relative to the lower edge of the status bar.
        view.current?.measure((_x, _y, _width, height, _left, y) => setGap(Math.max(0, y + height - top)));
      }, settlingMs);
    };
    // The keyboard may already be open, if a field of this page took the focus from a field of the previous page.
    const open = Keyboard.metrics?.();
    if (open) stayAbove(open.screenY);
    const shown = Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) =>
      stayAbove(endCoordinates.screenY),
    );
    const hidden = Keyboard.addListener("keyboardDidHide", () => {
      clearTimeout(timer);
      setGap(0);
    });
    return () => {
      clearTimeout(timer);
      shown.remove();
      hidden.remove();
    };
  }, [view, settlingMs]);
  return gap;
}
