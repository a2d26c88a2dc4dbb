import { type RefObject, useEffect, useState } from "react";
import { Keyboard, type View } from "react-native";

// The screen around the bar may make room for the keyboard itself; what it did is measured, not guessed.
const SETTLING_MS = 50;

/** How much of a view at the foot of a screen the keyboard covers. */
export function useKeyboardGap(view: RefObject<View | null>): number {
  const [gap, setGap] = useState(0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const shown = Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) => {
      timer = setTimeout(() => {
        view.current?.measureInWindow((_x, y, _width, height) => {
          setGap(Math.max(0, y + height - endCoordinates.screenY));
        });
      }, SETTLING_MS);
    });
    const hidden = Keyboard.addListener("keyboardDidHide", () => {
      clearTimeout(timer);
      setGap(0);
    });
    return () => {
      clearTimeout(timer);
      shown.remove();
      hidden.remove();
    };
  }, [view]);
  return gap;
}
