import { View, type ViewProps } from "react-native";
import { type Column, Room, useColumn, useColumnWidth } from "./column";

/** A part of a page that goes from edge to edge while its content stands in the page's column, as a foot does. */
export const InColumn = ({ column = "text", style, ...rest }: ViewProps & { column?: Column }) => (
  <Room value={useColumnWidth(column)}>
    <View {...rest} style={useColumn(column, style)} />
  </Room>
);
