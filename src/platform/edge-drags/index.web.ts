import { useEffect, useRef, useState } from "react";
import type { GestureResponderEvent, ViewProps } from "react-native";
import type { DragAim, EdgeDrags, UseEdgeDrags } from "./contract";

export type { DragAim } from "./contract";

const SHORTEST_DRAG = 40;

/** Browsers send no scroll events for drags that can't scroll the list, so touch and mouse events are used instead. */
function watchDrags(onDrag: (aim: DragAim) => void): EdgeDrags {
  let start: number | undefined;
  const begin = (x: number) => {
    start = x;
  };
  const end = (event: GestureResponderEvent, x: number) => {
    // If an element in the list has already handled the drag, the drag isn't reported.
    const way = start === undefined || event.isDefaultPrevented() ? 0 : x - start;
    if (Math.abs(way) >= SHORTEST_DRAG) onDrag(way > 0 ? "back" : "on");
    start = undefined;
  };
  const pageX = (event: GestureResponderEvent) => event.nativeEvent.changedTouches?.[0]?.pageX ?? 0;
  const frame = {
    onTouchStart: (event: GestureResponderEvent) => begin(pageX(event)),
    onTouchEnd: (event: GestureResponderEvent) => end(event, pageX(event)),
    onMouseDown: (event: { pageX: number }) => begin(event.pageX),
    onMouseUp: (event: GestureResponderEvent & { pageX: number }) => end(event, event.pageX),
  } as ViewProps;
  return {
    frame,
    strip: {},
    onMoved: () => {
      start = undefined;
    },
  };
}

export const useEdgeDrags: UseEdgeDrags = (onDrag) => {
  const report = useRef(onDrag);
  useEffect(() => {
    report.current = onDrag;
  });
  const [drags] = useState(() => watchDrags((aim) => report.current(aim)));
  return drags;
};
