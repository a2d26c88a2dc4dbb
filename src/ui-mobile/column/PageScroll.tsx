import type { Ref } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";
import { type Column, Room, useColumn, useColumnWidth } from "./column";

interface PageScrollProps extends ScrollViewProps {
  column?: Column;
  ref?: Ref<ScrollView>;
}

/** Scrolls a page. In a wide window its content stands in a column. */
export const PageScroll = ({ column = "text", contentContainerStyle, ...rest }: PageScrollProps) => (
  <Room value={useColumnWidth(column)}>
    <ScrollView {...rest} contentContainerStyle={useColumn(column, contentContainerStyle)} />
  </Room>
);
