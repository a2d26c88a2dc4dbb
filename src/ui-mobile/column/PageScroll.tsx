import type { Ref } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";
import { ColumnRoom } from "./ColumnRoom";
import { type Column, useColumn } from "./column";

interface PageScrollProps extends ScrollViewProps {
  column?: Column;
  ref?: Ref<ScrollView>;
}

/** Scrolls a page. In a wide window its content stands in a column. */
export const PageScroll = ({ column = "text", contentContainerStyle, ...rest }: PageScrollProps) => (
  <ColumnRoom column={column}>
    <ScrollView {...rest} contentContainerStyle={useColumn(column, contentContainerStyle)} />
  </ColumnRoom>
);
