/*
 * Recognises a drag that left the list in place by comparing the scroll offset at its start and
 * end. `onScrollBeginDrag` stores both time and offset, `onMoved` discards them once the list
 * moves, and `onScrollEndDrag` reports what is left.
 */
import { useEffect, useRef, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import type { DragAim, EdgeDrags, UseEdgeDrags } from "./contract";

export type { DragAim } from "./contract";

/** Shorter touches are taps. */
const SHORTEST_DRAG_MS = 120;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

function watchDrags(onDrag: (aim: DragAim) => void): EdgeDrags {
  let begun: { at: number; offset: number } | undefined;
  return {
    frame: {},
    strip: {
      onScrollBeginDrag: ({ nativeEvent }: ScrollEvent) => {
        begun = { at: Date.now(), offset: nativeEvent.contentOffset.x };
      },
      onScrollEndDrag: ({ nativeEvent }: ScrollEvent) => {
        const stood = begun?.offset === nativeEvent.contentOffset.x;
        if (begun && stood && Date.now() - begun.at >= SHORTEST_DRAG_MS) onDrag("either");
        begun = undefined;
      },
    },
    onMoved: (offset) => {
      // A list that moves and springs back ends at its starting offset, so the movement in between
      // has to cancel the drag.
      if (begun && Math.abs(offset - begun.offset) >= 1) begun = undefined;
    },
  };
}

export const useEdgeDrags: UseEdgeDrags = (onDrag) => {
  // The watcher is created once to keep `begun` across renders, and the ref gives it the latest
  // callback.
  const report = useRef(onDrag);
  useEffect(() => {
    report.current = onDrag;
  });
  const [drags] = useState(() => watchDrags((aim) => report.current(aim)));
  return drags;
};
