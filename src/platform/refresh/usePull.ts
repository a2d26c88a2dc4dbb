import { useRef, useState } from "react";
import type { GestureResponderEvent } from "react-native";

/** Distance in pixels that a finger must move down to start a refresh, and the spinner's largest offset. */
const ENOUGH = 64;
/** The spinner follows the finger at half its speed. */
const followed = (distance: number) => Math.max(0, Math.min(distance / 2, ENOUGH));

const scrolledBy = (event: GestureResponderEvent) => {
  const frame = event.currentTarget as unknown as HTMLElement;
  return frame.firstElementChild?.scrollTop ?? 0;
};

/** Tracks how far a list is pulled down by a touch that began while the list was scrolled to its top. */
export function usePull(onRefresh: () => void) {
  const start = useRef<number | undefined>(undefined);
  const [pulled, setPulled] = useState(0);
  const letGo = () => {
    start.current = undefined;
    setPulled(0);
  };
  return {
    pulled,
    touches: {
      onTouchStart: (event: GestureResponderEvent) => {
        start.current = scrolledBy(event) <= 0 ? event.nativeEvent.touches[0].pageY : undefined;
      },
      onTouchMove: (event: GestureResponderEvent) => {
        if (start.current === undefined) return;
        if (scrolledBy(event) > 0) return letGo();
        setPulled(followed(event.nativeEvent.touches[0].pageY - start.current));
      },
      onTouchEnd: () => {
        if (pulled >= ENOUGH / 2) onRefresh();
        letGo();
      },
      onTouchCancel: letGo,
    },
  };
}
