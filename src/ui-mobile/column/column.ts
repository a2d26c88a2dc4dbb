import { createContext, useContext } from "react";
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from "react-native";

const widths = {
  /** Column width for posts, and for pages with a single question. */
  narrow: 480,
  /** Column width for forms and sheets. */
  form: 640,
  /** Column width for lists and texts. A line of text then has about 70 characters. */
  text: 720,
  none: Number.POSITIVE_INFINITY,
} as const;

export type Column = keyof typeof widths;

const AvailableWidthContext = createContext<number | undefined>(undefined);

/** Provides the available width to its children. Columns and sheets wrap their content in this provider. */
export const AvailableWidth = AvailableWidthContext.Provider;

/** The available width: the width of the surrounding column or sheet, or else of the window. */
export function useAvailableWidth(): number {
  const window = useWindowDimensions();
  return useContext(AvailableWidthContext) ?? window.width;
}

/** The column's width within the available width. On phones a column takes the whole width. */
export function useColumnWidth(column: Column): number {
  const room = useAvailableWidth();
  return room <= widths.form ? room : Math.min(room, widths[column]);
}

/**
 * Adds horizontal padding to a view, so that its content is in a centred column. The view itself keeps its width. The
 * learner can therefore also scroll a page beside its column, and the background of a bar reaches the page's edges.
 */
export function useColumn<Style extends StyleProp<ViewStyle>>(column: Column, style?: Style) {
  const beside = (useAvailableWidth() - useColumnWidth(column)) / 2;
  if (!beside) return style;
  const own = StyleSheet.flatten(style) ?? {};
  const add = (side: "paddingLeft" | "paddingRight") =>
    beside + Number(own[side] ?? own.paddingHorizontal ?? own.padding ?? 0);
  return [style, { paddingLeft: add("paddingLeft"), paddingRight: add("paddingRight") }];
}

const BesideContext = createContext(0);
export const Beside = BesideContext.Provider;

/** The free space on each side of the column. A carousel in the column uses it to extend to the page's edges. */
export const useBeside = () => useContext(BesideContext);

const RailContext = createContext<Column>("none");

/**
 * Provides the column with which the first card of each carousel on the page is aligned. The carousels still extend to
 * the page's edges.
 */
export const RailColumn = RailContext.Provider;

export const useRail = <Style extends StyleProp<ViewStyle>>(style?: Style) =>
  useColumn(useContext(RailContext), style);

/** Width of the column with which the carousels are aligned. */
export const useRailWidth = () => useColumnWidth(useContext(RailContext));
