import { View, type ViewProps } from "react-native";
import { AvailableWidth, type Column, useColumn, useColumnWidth } from "./column";

/**
 * A part of a page that is as wide as the page, such as a bottom bar. Its content is aligned with the page's column.
 */
export const InColumn = ({ column = "text", style, ...rest }: ViewProps & { column?: Column }) => (
  <AvailableWidth value={useColumnWidth(column)}>
    <View {...rest} style={useColumn(column, style)} />
  </AvailableWidth>
);
