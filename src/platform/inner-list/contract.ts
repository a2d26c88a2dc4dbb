import type { FlatListProps } from "react-native";

/** Renders the frame of a list inside a scrolling page. If this is undefined, the list renders its own scroll view. */
export type DrawInnerList = FlatListProps<unknown>["renderScrollComponent"];
