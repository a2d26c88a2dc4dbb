import type { Ref } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";
import { ColumnProvider } from "./ColumnProvider";
import { type Column, useColumn } from "./column";

interface PageScrollProps extends ScrollViewProps {
  column?: Column;
  ref?: Ref<ScrollView>;
}

/** The scroll view of a page. In a wide window its content is limited to a centred column. */
export const PageScroll = ({ column = "text", contentContainerStyle, ...rest }: PageScrollProps) => (
  <ColumnProvider column={column}>
    <ScrollView {...rest} contentContainerStyle={useColumn(column, contentContainerStyle)} />
  </ColumnProvider>
);
