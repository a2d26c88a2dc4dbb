import { createContext, useContext } from "react";
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from "react-native";

const widths = {
  /** Where a learner signs in, or answers one question. */
  narrow: 480,
  /** Forms and sheets. */
  form: 640,
  /** Rows, and texts, of which a line then has about 70 letters. */
  text: 720,
  none: Number.POSITIVE_INFINITY,
} as const;

export type Column = keyof typeof widths;

const RoomContext = createContext<number | undefined>(undefined);

/** Tells what is drawn inside how wide its surroundings are. Columns and sheets put one around their content. */
export const Room = RoomContext.Provider;

/** What there is from edge to edge: of the column or sheet that this stands in, else of the window. */
export function useRoomWidth(): number {
  const window = useWindowDimensions();
  return useContext(RoomContext) ?? window.width;
}

/** How wide a column is here. A phone's width is one by itself. */
export function useColumnWidth(column: Column): number {
  const room = useRoomWidth();
  return room <= widths.form ? room : Math.min(room, widths[column]);
}

/**
 * Keeps what stands in a view within a column in its middle. The view itself keeps its width: so a page can be scrolled
 * beside its column, and the ground of a bar goes on to the edges.
 */
export function useColumn<Style extends StyleProp<ViewStyle>>(column: Column, style?: Style) {
  const beside = (useRoomWidth() - useColumnWidth(column)) / 2;
  if (!beside) return style;
  const own = StyleSheet.flatten(style) ?? {};
  const add = (side: "paddingLeft" | "paddingRight") =>
    beside + Number(own[side] ?? own.paddingHorizontal ?? own.padding ?? 0);
  return [style, { paddingLeft: add("paddingLeft"), paddingRight: add("paddingRight") }];
}

const BesideContext = createContext(0);
export const Beside = BesideContext.Provider;

/** For a rail within a column that goes on to the edges of its page: what lies free on each side of the column. */
export const useBeside = () => useContext(BesideContext);

const RailContext = createContext<Column>("none");

/** Has the rails of a page begin in line with the column below them. They go on to the edges all the same. */
export const RailColumn = RailContext.Provider;

export const useRail = <Style extends StyleProp<ViewStyle>>(style?: Style) =>
  useColumn(useContext(RailContext), style);

/** How wide the column is that the rails begin in line with. */
export const useRailWidth = () => useColumnWidth(useContext(RailContext));
