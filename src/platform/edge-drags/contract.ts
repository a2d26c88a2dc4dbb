import type { ScrollViewProps, ViewProps } from "react-native";

/** Where a drag wanted to go that the strip did not follow. A phone can't tell the two sides apart. */
export type DragAim = "back" | "on" | "either";

export interface EdgeDrags {
  strip: Pick<ScrollViewProps, "onScrollBeginDrag" | "onScrollEndDrag" | "onMomentumScrollBegin">;
  frame: ViewProps;
  /** To be told of every movement of the strip. */
  onMoved: (offset: number) => void;
}

export type UseEdgeDrags = (onDrag: (aim: DragAim) => void) => EdgeDrags;
