import { type RefObject, useEffect, useState } from "react";
import { Keyboard, type View } from "react-native";

// What lies around the view may make room for the keyboard itself; what it did is measured, not guessed.
const SETTLING_MS = 50;

/** How much of a view's foot the keyboard covers, once its surroundings have given way. */
export function useKeyboardGap(view: RefObject<View | null>, settlingMs = SETTLING_MS): number {
  const [gap, setGap] = useState(0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stayAbove = (top: number) => {
      timer = setTimeout(() => {
        // From the top of the screen, as the keyboard counts; Android's window begins below the status bar.
        view.current?.measure((_x, _y, _width, height, _left, y) => setGap(Math.max(0, y + height - top)));
      }, settlingMs);
    };
    // A field that takes the focus from the page before keeps the keyboard open.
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
