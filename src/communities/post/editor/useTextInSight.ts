import { type RefObject, useEffect, useRef, useState } from "react";
import { Keyboard, type ScrollView, type View } from "react-native";

/** Pixels that the form scrolls beyond the cursor, to keep space between the edited line and the keyboard. */
const ABOVE_CURSOR = 50;
/** Milliseconds until the layout has adapted to the keyboard. */
const SETTLING_MS = 150;

/**
 * Scrolls the form so that the line being edited stays above the keyboard. `isDocked` is true while the top of the
 * text field is scrolled far up. The toolbar then moves to the bottom of the form, where it stays visible.
 */
export function useTextInSight(scroll: RefObject<ScrollView | null>, text: RefObject<View | null>) {
  const [isDocked, setDocked] = useState(false);
  const cursor = useRef<number>(undefined);
  const show = () => {
    if (cursor.current !== undefined)
      scroll.current?.scrollTo({ y: cursor.current + ABOVE_CURSOR, animated: true });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: `show` only reads refs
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
    /** Called when another field gets the focus. */
    stopFollowing: () => {
      cursor.current = undefined;
    },
  };
}
