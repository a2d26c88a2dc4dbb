import type { ScrollViewProps, ViewProps } from "react-native";

/**
 * Direction of a drag that didn't scroll the horizontal list: "back" to the previous page, or "on" to the next page.
 * Phones don't report the direction, so on phones the value is always "either".
 */
export type DragAim = "back" | "on" | "either";

export interface EdgeDrags {
  strip: Pick<ScrollViewProps, "onScrollBeginDrag" | "onScrollEndDrag" | "onMomentumScrollBegin">;
  frame: ViewProps;
  /** Must be called with every new scroll offset of the list. */
  onMoved: (offset: number) => void;
}

/** Reports drags that didn't scroll a horizontal list, such as drags beyond its first or last page. */
export type UseEdgeDrags = (onDrag: (aim: DragAim) => void) => EdgeDrags;
