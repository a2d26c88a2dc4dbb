import { type RefObject, useEffect, useRef, useState } from "react";
import { Keyboard, type ScrollView, type View } from "react-native";

/** How much of the form stays above the cursor's line. */
const ABOVE_CURSOR = 50;
/** Milliseconds until the form has shrunk to the room above the keyboard. */
const SETTLING_MS = 150;

/**
 * Keeps the line that is being written above the keyboard. Once the text has moved up over the keyboard, the toolbar
 * leaves it for the form's foot.
 */
export function useTextInSight(scroll: RefObject<ScrollView | null>, text: RefObject<View | null>) {
  const [isDocked, setDocked] = useState(false);
  const cursor = useRef<number>(undefined);
  const show = () => {
    if (cursor.current !== undefined)
      scroll.current?.scrollTo({ y: cursor.current + ABOVE_CURSOR, animated: true });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: reads what is newest
  useEffect(() => {
    const shown = Keyboard.addListener("keyboardDidShow", () => setTimeout(show, SETTLING_MS));
    const hidden = Keyboard.addListener("keyboardDidHide", () => setDocked(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return {
    isDocked,
    dock: () =>
      text.current?.measureInWindow((_x, top) => setDocked((Keyboard.metrics?.()?.height ?? 0) > top)),
    follow: (offset: number) => {
      cursor.current = offset;
      show();
    },
    /** Another field has the keyboard. */
    stopFollowing: () => {
      cursor.current = undefined;
    },
  };
}
