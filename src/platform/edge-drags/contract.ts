import type { ScrollViewProps, ViewProps } from "react-native";

/**
 * The direction of a drag that didn't scroll the horizontal list. On phones the direction is unknown, so it is always
 * "either".
 */
export type DragAim = "back" | "on" | "either";

export interface EdgeDrags {
  strip: Pick<ScrollViewProps, "onScrollBeginDrag" | "onScrollEndDrag" | "onMomentumScrollBegin">;
  frame: ViewProps;
  /** Must be called with every new scroll offset of the list. */
  onMoved: (offset: number) => void;
}

export type UseEdgeDrags = (onDrag: (aim: DragAim) => void) => EdgeDrags;
