import type { FlatListProps } from "react-native";

/** Draws the frame of a list inside a page that scrolls; left out, the list view draws its own. */
export type DrawInnerList = FlatListProps<unknown>["renderScrollComponent"];
