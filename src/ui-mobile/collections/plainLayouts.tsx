/*
 * Lays out cards in a vertical list, a horizontal row or a grid, all on the same list view. Each
 * layout spreads the shared scroll props first and sets its own props after them, so its own
 * values win. The data is cut to the card limit on the way to the list view.
 */
import { useCallback, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { useAvailableWidth } from "@/ui-mobile/column";
import { ListView, renderListSlot } from "@/ui-mobile/lists";
import { moderateScale } from "@/ui-mobile/sizes";
import { useTheme } from "@/ui-mobile/theme";
import type { CollectionLayoutProps } from "./models";

/**
 * The memo keeps the same array between renders while its inputs are unchanged. A limit of 0 or
 * undefined passes `data` on uncut.
 */
function useShown<Item>({ data, noOfCardsToShow }: CollectionLayoutProps<Item>) {
  return useMemo(() => (noOfCardsToShow ? data?.slice(0, noOfCardsToShow) : data), [data, noOfCardsToShow]);
}

/** The props that are passed on to the list view. */
const scrollingOf = <Item,>(props: CollectionLayoutProps<Item>) => ({
  keyExtractor: props.keyExtractor,
  style: props.style,
  contentContainerStyle: props.contentContainerStyle,
  scrollEnabled: props.scrollEnabled,
  column: props.column,
  showsHorizontalScrollIndicator: props.showsHorizontalScrollIndicator ?? false,
  showsVerticalScrollIndicator: props.showsVerticalScrollIndicator ?? false,
  pages: props.pages,
  onEndReached: props.onEndReached,
  onEndReachedThreshold: props.onEndReachedThreshold,
  onMomentumScrollBegin: props.onMomentumScrollBegin,
  onScroll: props.onScroll,
  refreshing: props.refreshing,
  onRefresh: props.onRefresh,
  refreshControl: props.refreshControl,
});

export const List = <Item,>(props: CollectionLayoutProps<Item>) => (
  <ListView
    {...scrollingOf(props)}
    data={useShown(props)}
    renderItem={props.renderItem}
    ListHeaderComponent={props.ListHeaderComponent}
    ListFooterComponent={props.ListFooterComponent}
  />
);

/** A horizontal row of cards. The header and the footer don't scroll with the cards. */
export function HorizontalCollection<Item>(props: CollectionLayoutProps<Item>) {
  const { sx } = useTheme();
  // The first card is aligned with the header, but while scrolling, the cards reach the edges of the screen.
  const edgeToEdge = {
    style: [sx({ marginHorizontal: -4 }), props.style],
    contentContainerStyle: [sx({ paddingHorizontal: 4 }), props.contentContainerStyle],
  };
  // The outer margin of 4 and the list's margin of -4 cancel out, and the padding of 4 moves the
  // first card back in line with the header.
  return (
    <View style={sx({ marginHorizontal: 4, marginTop: 2 })}>
      {renderListSlot(props.ListHeaderComponent)}
      <ListView
        {...scrollingOf(props)}
        {...edgeToEdge}
        horizontal
        data={useShown(props)}
        renderItem={props.renderItem}
      />
      {renderListSlot(props.ListFooterComponent)}
    </View>
  );
}

const EDGE = moderateScale(16);
const GAP = moderateScale(8);

/**
 * With an edge of 16 and a gap of 8, a width of 360 and 2 columns give (360 - 32 - 8) / 2 = 160.
 */
export const cellWidth = (windowWidth: number, columns: number) =>
  (windowWidth - 2 * EDGE - (columns - 1) * GAP) / columns;

export function GridList<Item>(props: CollectionLayoutProps<Item>) {
  const { renderItem, columnWrapperStyle } = props;
  // `||` also replaces 0, which would otherwise be the divisor in `cellWidth`.
  const columns = props.numColumns || 2;
  const width = cellWidth(useAvailableWidth(), columns);
  const renderCell = useCallback(
    ({ item }: { item: Item }) => <View style={{ width }}>{renderItem({ item })}</View>,
    [renderItem, width],
  );
  const rowStyle = useMemo(() => [styles.gridRow, columnWrapperStyle], [columnWrapperStyle]);
  // A blank cell as wide as a card. Without a filler, `space-between` would push the two cards of
  // an incomplete three-column row to its opposite ends.
  const emptyCell = useMemo(() => <View style={{ width }} />, [width]);
  return (
    <ListView
      {...scrollingOf(props)}
      data={useShown(props)}
      renderItem={renderCell}
      numColumns={columns}
      columnWrapperStyle={rowStyle}
      emptyCell={emptyCell}
      ListHeaderComponent={props.ListHeaderComponent}
      ListFooterComponent={props.ListFooterComponent}
    />
  );
}

/**
 * The gap is whatever width the cells leave free. It equals `GAP` if the row is `2 * EDGE`
 * narrower than the available width.
 */
const styles = StyleSheet.create({ gridRow: { justifyContent: "space-between" } });
