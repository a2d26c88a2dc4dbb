import { createElement, Fragment, type ReactElement, useCallback, useMemo } from "react";
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { contentKey } from "./contentKey";
import { type GridRow, toGridRows } from "./gridRows";

export interface RowsProps<Item> {
  data?: readonly Item[] | null;
  /** Renders one item. `index` is the item's index in the whole list. */
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  numColumns?: number;
  /** Style of each row, if there are several columns. */
  columnWrapperStyle?: StyleProp<ViewStyle>;
  /**
   * Returns how many columns an item spans. If this function is set, all columns have the same width. Otherwise, each
   * item keeps its own width.
   */
  spanOf?: (item: Item, index: number) => number;
  /** An element for the free cells of the last row, so that the items of this row are aligned with the items above. */
  emptyCell?: ReactElement;
}

const nothing: readonly never[] = [];
const keyOfPlace = (_: unknown, index: number) => String(index);
const shareOf = (span: number, columns: number) => ({
  width: `${(100 * span) / columns}%` as DimensionValue,
});

export function useRows<Item>(props: RowsProps<Item>) {
  const { renderItem, numColumns = 1, columnWrapperStyle, spanOf, emptyCell } = props;
  const { keyExtractor = keyOfPlace } = props;
  const items: readonly Item[] = props.data ?? nothing;
  const isGrid = numColumns > 1;
  const rows = useMemo(
    () => (isGrid ? toGridRows(items, numColumns, spanOf) : items),
    [items, isGrid, numColumns, spanOf],
  );
  const renderContent = useCallback(
    (row: { item: Item; index: number }) => (
      <Fragment key={contentKey(row.item, row.index, keyExtractor)}>{renderItem(row)}</Fragment>
    ),
    [renderItem, keyExtractor],
  );
  const renderGridRow = useCallback(
    ({ item: cells }: { item: GridRow<Item> }) => (
      <View style={[styles.row, columnWrapperStyle]}>
        {cells.map((cell) => (
          <View key={cell.index} style={spanOf && shareOf(cell.span, numColumns)}>
            {renderContent(cell)}
          </View>
        ))}
        {createElement(Fragment, null, ...Array(numColumns - cells.length).fill(emptyCell))}
      </View>
    ),
    [renderContent, columnWrapperStyle, spanOf, emptyCell, numColumns],
  );
  const keyOfGridRow = useCallback(
    (cells: GridRow<Item>) => cells.map(({ item, index }) => keyExtractor(item, index)).join(":"),
    [keyExtractor],
  );
  return (
    isGrid
      ? { data: rows, renderItem: renderGridRow, keyExtractor: keyOfGridRow }
      : { data: rows, renderItem: renderContent, keyExtractor }
  ) as Rows;
}

/**
 * The rows of a list view. A row is a single item or, in a grid, several items side by side. `renderItem` and
 * `keyExtractor` accept both kinds of rows, so the list view doesn't need to distinguish them.
 */
interface Rows {
  data: readonly unknown[];
  renderItem: (row: { item: unknown; index: number }) => ReactElement;
  keyExtractor: (row: unknown, index: number) => string;
}

const styles = StyleSheet.create({ row: { flexDirection: "row" } });
