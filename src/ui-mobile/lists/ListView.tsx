import { FlashList, type FlashListProps, type FlashListRef } from "@shopify/flash-list";
import { type Ref, useDeferredValue, useImperativeHandle, useRef, useState } from "react";
import { FlatList, type FlatListProps, StyleSheet } from "react-native";
import { drawInnerList } from "@/platform/inner-list";
import { RefreshControl } from "@/platform/refresh";
import type { Pages } from "@/ui-mobile/calls";
import { AvailableWidth, type Column, useColumn, useColumnWidth } from "@/ui-mobile/column";
import { ScrollArea, useIsScrolledAlong } from "@/ui-mobile/controls";
import { MeasuredRow } from "./MeasuredRow";
import { usePagedEnd } from "./PageEnd";
import { type RowsProps, useRows } from "./useRows";

type PassedOn =
  | ("horizontal" | "style" | "contentContainerStyle" | "extraData" | "scrollEnabled" | "testID")
  | ("ListHeaderComponent" | "ListFooterComponent" | "ListEmptyComponent" | "ItemSeparatorComponent")
  | ("ListHeaderComponentStyle" | "ListFooterComponentStyle" | "CellRendererComponent")
  // With `getItemLayout`, a page can scroll to a row of its list that isn't rendered yet.
  | "getItemLayout"
  | ("onEndReachedThreshold" | "refreshing" | "onRefresh" | "refreshControl" | "progressViewOffset")
  | ("onScroll" | "onScrollBeginDrag" | "onScrollEndDrag" | "scrollEventThrottle" | "onLayout")
  | ("onMomentumScrollBegin" | "onMomentumScrollEnd" | "bounces" | "keyboardShouldPersistTaps")
  | ("showsHorizontalScrollIndicator" | "showsVerticalScrollIndicator" | "nestedScrollEnabled")
  | ("pagingEnabled" | "snapToInterval" | "snapToAlignment" | "decelerationRate");

export interface ListHandle {
  scrollToIndex(target: { index: number; animated?: boolean; viewPosition?: number }): unknown;
  scrollToOffset(target: { offset: number; animated?: boolean }): void;
}

export interface ListViewProps<Item> extends Pick<FlatListProps<Item>, PassedOn>, RowsProps<Item> {
  onEndReached?: (() => void) | null;
  /**
   * Pagination state. If it is set, the list loads further pages, and shows at its end whether the next page is loading
   * or has failed.
   */
  pages?: Pages;
  /**
   * Type of the centred column that limits the list's width, such as "text". By default, grids and horizontal lists
   * have no such limit. If the page around the list scrolls in the same direction as the list, this prop has no effect.
   */
  column?: Column;
  /**
   * Whether the visible rows stay in place when rows are inserted above them. This applies while a row is in the middle
   * of the window.
   */
  keepsPlace?: boolean;
  /** Called when the first rows have been rendered. */
  onLoad?: FlashListProps<Item>["onLoad"];
  ref?: Ref<ListHandle>;
}

type Rows = ReturnType<typeof useRows>;
type Shared = Omit<ListViewProps<unknown>, keyof RowsProps<unknown>> & { rows: Rows };

/** How far beyond the visible area rows are rendered, in points. */
const AHEAD = 250;

/**
 * Keeps the visible rows in place when rows are inserted above them. The list recognises the first visible row by its
 * key. Unless a row is in the middle of the window, this is the first row. It then has a fixed key, so that the scroll
 * offset stays the same and new rows appear below the header.
 */
function useKeptPlace({ keyExtractor }: Rows, keepsPlace: boolean, onScroll: Shared["onScroll"]) {
  const list = useRef<FlashListRef<unknown>>(null);
  const [isAmongRows, setAmongRows] = useState(false);
  if (!keepsPlace) return { list, maintainVisibleContentPosition: { disabled: true } };
  const followScroll: Shared["onScroll"] = (event) => {
    const { contentOffset, layoutMeasurement } = event.nativeEvent;
    const middle = contentOffset.y + layoutMeasurement.height / 2;
    setAmongRows(contentOffset.y > 0 && middle > (list.current?.getFirstItemOffset() ?? 0));
    onScroll?.(event);
  };
  return {
    list,
    keyExtractor: (row: unknown, index: number) =>
      isAmongRows || index > 0 ? keyExtractor(row, index) : "first",
    onScroll: followScroll,
  };
}

/** A list with its own scroll view, which recycles its rows. */
function ScrollingList({ rows, ref, style, column = "none", keepsPlace = false, ...more }: Shared) {
  const { onRefresh, refreshing, refreshControl, ...rest } = more;
  const { progressViewOffset } = rest;
  const { list, ...keptPlace } = useKeptPlace(rows, keepsPlace, rest.onScroll);
  useImperativeHandle(ref, () => list.current as ListHandle);
  const ownControl = onRefresh && (
    <RefreshControl {...{ progressViewOffset, onRefresh }} refreshing={Boolean(refreshing)} />
  );
  return (
    <AvailableWidth value={useColumnWidth(column)}>
      <FlashList
        {...(rest as Omit<FlashListProps<unknown>, "data" | "renderItem">)}
        {...rows}
        {...keptPlace}
        CellRendererComponent={rest.CellRendererComponent ?? MeasuredRow}
        ref={list}
        // Visible rows are rendered first, and rows beyond the visible area afterwards.
        drawDistance={useDeferredValue(rows.data?.length ? AHEAD : 0, 0)}
        style={StyleSheet.flatten(style)}
        // The component for an empty list fills the remaining space.
        contentContainerStyle={useColumn(column, [
          !rows.data?.length && styles.growing,
          rest.contentContainerStyle,
        ])}
        refreshControl={refreshControl ?? (ownControl || undefined)}
      />
    </AvailableWidth>
  );
}

/**
 * A list inside a scrolling page. The list is as high as all its rows together and doesn't scroll itself, but only the
 * rows that are visible in the page are rendered.
 */
function ListInPage({ rows, ref, style, contentContainerStyle, column, onRefresh, onLoad, ...rest }: Shared) {
  return (
    <FlatList
      {...(rest as Omit<FlatListProps<unknown>, "data" | "renderItem">)}
      {...rows}
      ref={ref as Ref<FlatList<unknown>>}
      // Inside the scrolling page, this `FlatList` has no separate content container, so the list itself gets
      // both styles.
      style={[style, contentContainerStyle]}
      renderScrollComponent={drawInnerList}
      scrollEnabled={false}
    />
  );
}

/** A list of any length. If the page around it scrolls in the same direction, only the page scrolls. */
export function ListView<Item>(props: ListViewProps<Item>) {
  const { renderItem, data, keyExtractor, numColumns, columnWrapperStyle, spanOf, emptyCell, ...more } =
    props;
  const { pages, ...rest } = more;
  const rows = useRows(props);
  const pagedEnd = usePagedEnd(props, data?.length);
  const direction = rest.horizontal ? "horizontal" : "vertical";
  const View = useIsScrolledAlong(direction) ? ListInPage : ScrollingList;
  const column = props.column ?? (rest.horizontal || Number(numColumns) > 1 ? "none" : "text");
  return (
    <ScrollArea value={direction}>
      <View {...(rest as Omit<Shared, "rows">)} {...pagedEnd} rows={rows} column={column} />
    </ScrollArea>
  );
}

const styles = StyleSheet.create({ growing: { flexGrow: 1 } });
