import { FlashList, type FlashListProps, type FlashListRef } from "@shopify/flash-list";
import { type Ref, useDeferredValue, useState } from "react";
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from "react-native";
import { drawInnerList } from "@/platform/inner-list";
import { RefreshControl } from "@/platform/refresh";
import type { Pages } from "@/ui-mobile/calls";
import { type Column, Room, useColumn, useColumnWidth } from "@/ui-mobile/column";
import { ScrollArea, useIsScrolledAlong } from "@/ui-mobile/controls";
import { CalmScroll } from "./CalmScroll";
import { MeasuredRow } from "./MeasuredRow";
import { usePagedEnd } from "./PageEnd";
import { type RowsProps, useRows } from "./useRows";

type PassedOn =
  | ("horizontal" | "style" | "contentContainerStyle" | "extraData" | "scrollEnabled" | "testID")
  | ("ListHeaderComponent" | "ListFooterComponent" | "ListEmptyComponent" | "ItemSeparatorComponent")
  | ("ListHeaderComponentStyle" | "ListFooterComponentStyle" | "CellRendererComponent")
  // Where heights are known, a page can be scrolled to a row of its list that was not drawn yet.
  | "getItemLayout"
  | ("onEndReachedThreshold" | "refreshing" | "onRefresh" | "refreshControl" | "progressViewOffset")
  | ("onScroll" | "onScrollBeginDrag" | "onScrollEndDrag" | "scrollEventThrottle" | "onLayout")
  | ("onMomentumScrollBegin" | "onMomentumScrollEnd" | "bounces" | "keyboardShouldPersistTaps")
  | ("showsHorizontalScrollIndicator" | "showsVerticalScrollIndicator" | "nestedScrollEnabled")
  | ("pagingEnabled" | "snapToInterval" | "snapToAlignment" | "decelerationRate" | "initialScrollIndex");

/** What both kinds of list view can do. */
export interface ListHandle {
  scrollToIndex(target: { index: number; animated?: boolean; viewPosition?: number }): unknown;
  scrollToOffset(target: { offset: number; animated?: boolean }): void;
}

export interface ListViewProps<Item> extends Pick<FlatListProps<Item>, PassedOn>, RowsProps<Item> {
  onEndReached?: (() => void) | null;
  /** Has the list grow page by page. It then shows at its end how the next page fares. */
  pages?: Pages;
  /** Of a list that scrolls by itself: rows and texts have a column, grids and rails go on to the edges. */
  column?: Column;
  /** Once the learner has scrolled, rows in view stay where they are when others are put above them. */
  keepsPlace?: boolean;
  /** Called once the first rows stand. */
  onLoad?: FlashListProps<Item>["onLoad"];
  ref?: Ref<ListHandle>;
}

type Rows = ReturnType<typeof useRows>;
type Shared = Omit<ListViewProps<unknown>, keyof RowsProps<unknown>> & { rows: Rows };

/** How far beyond its window a list has rows ready, in points. */
const AHEAD = 250;

const keyOfPlace = (_: unknown, index: number) => `place ${index}`;

/**
 * The list keeps the first row in view in its place, which it finds again by its key. At its top it has keys that only
 * number the rows and so leave the scroll offset as it is: what is new shows there.
 */
function useKeptPlace({ keyExtractor }: Rows, keepsPlace: boolean, onScroll: Shared["onScroll"]) {
  const [isScrolled, setScrolled] = useState(false);
  if (!keepsPlace) return { maintainVisibleContentPosition: { disabled: true } };
  return {
    keyExtractor: isScrolled ? keyExtractor : keyOfPlace,
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      setScrolled(event.nativeEvent.contentOffset.y > 0);
      onScroll?.(event);
    },
  };
}

/** Recycles its rows while it scrolls by itself. */
function ScrollingList({ rows, ref, style, column = "none", keepsPlace = false, ...more }: Shared) {
  const { onRefresh, refreshing, refreshControl, ...rest } = more;
  const { progressViewOffset } = rest;
  const ownControl = onRefresh && (
    <RefreshControl {...{ progressViewOffset, onRefresh }} refreshing={Boolean(refreshing)} />
  );
  return (
    <Room value={useColumnWidth(column)}>
      <FlashList
        {...(rest as Omit<FlashListProps<unknown>, "data" | "renderItem">)}
        {...rows}
        {...useKeptPlace(rows, keepsPlace, rest.onScroll)}
        CellRendererComponent={rest.CellRendererComponent ?? MeasuredRow}
        ref={ref as Ref<FlashListRef<unknown>>}
        renderScrollComponent={CalmScroll}
        // What the learner sees is drawn first.
        drawDistance={useDeferredValue(rows.data?.length ? AHEAD : 0, 0)}
        style={StyleSheet.flatten(style)}
        // What stands for missing rows has all the room that is left.
        contentContainerStyle={useColumn(column, [
          !rows.data?.length && styles.growing,
          rest.contentContainerStyle,
        ])}
        refreshControl={refreshControl ?? (ownControl || undefined)}
      />
    </Room>
  );
}

/** Takes its full length in a page that scrolls, and draws the rows that the page shows. */
function ListInPage({ rows, ref, style, contentContainerStyle, column, onRefresh, onLoad, ...rest }: Shared) {
  return (
    <FlatList
      {...(rest as Omit<FlatListProps<unknown>, "data" | "renderItem">)}
      {...rows}
      ref={ref as Ref<FlatList<unknown>>}
      // There is no second view for the content.
      style={[style, contentContainerStyle]}
      renderScrollComponent={drawInnerList}
      scrollEnabled={false}
    />
  );
}

/** A list of any length. Where the page around it scrolls the same way, it leaves the scrolling to the page. */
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
