import type { FlatListProps } from "react-native";

/**
 * Renders the container of a list that is part of a scrolling page. If this is undefined, the list renders a scroll
 * view of its own.
 */
export type DrawInnerList = FlatListProps<unknown>["renderScrollComponent"];
