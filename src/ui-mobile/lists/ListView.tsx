import { FlashList, type FlashListProps, type FlashListRef } from "@shopify/flash-list";
import type { Ref } from "react";
import { FlatList, type FlatListProps, StyleSheet } from "react-native";
import { ScrollArea, useIsScrolledAlong } from "@/ui-mobile/controls";
import { type RowsProps, useRows } from "./useRows";

type PassedOn =
  | ("horizontal" | "style" | "contentContainerStyle" | "extraData" | "scrollEnabled" | "testID")
  | ("ListHeaderComponent" | "ListFooterComponent" | "ListEmptyComponent" | "ItemSeparatorComponent")
  | ("ListHeaderComponentStyle" | "ListFooterComponentStyle" | "CellRendererComponent")
  | ("onEndReachedThreshold" | "refreshing" | "onRefresh" | "refreshControl" | "progressViewOffset")
  | ("onScroll" | "onScrollBeginDrag" | "onScrollEndDrag" | "scrollEventThrottle" | "onLayout")
  | ("onMomentumScrollBegin" | "onMomentumScrollEnd" | "bounces" | "keyboardShouldPersistTaps")
  | ("showsHorizontalScrollIndicator" | "showsVerticalScrollIndicator" | "nestedScrollEnabled")
  | ("pagingEnabled" | "snapToInterval" | "snapToAlignment" | "decelerationRate" | "initialScrollIndex");

/** What both kinds of list view can do. */
export interface ListHandle {
  scrollToIndex(target: { index: number; animated?: boolean; viewPosition?: number }): unknown;
  scrollToOffset(target: { offset: number; animated?: boolean }): void;
  scrollToEnd(options?: { animated?: boolean }): void;
}

export interface ListViewProps<Item> extends Pick<FlatListProps<Item>, PassedOn>, RowsProps<Item> {
  onEndReached?: (() => void) | null;
  /** Called once the first rows stand. */
  onLoad?: FlashListProps<Item>["onLoad"];
  ref?: Ref<ListHandle>;
}

/**
 * A list of any length. It recycles its rows while it scrolls by itself; where the page around it scrolls the same
 * way, it takes its full length there and leaves the scrolling to the page.
 */
export function ListView<Item>(props: ListViewProps<Item>) {
  const { renderItem, data, keyExtractor, numColumns, columnWrapperStyle, spanOf, emptyCell, ...more } =
    props;
  const { ref, style, onLoad, ...rest } = more;
  const rows = useRows(props);
  const direction = rest.horizontal ? "horizontal" : "vertical";
  const isPartOfPage = useIsScrolledAlong(direction);
  const list = isPartOfPage ? (
    <FlatList
      {...(rest as Omit<FlatListProps<unknown>, "data" | "renderItem">)}
      {...rows}
      ref={ref as Ref<FlatList<unknown>>}
      style={style}
      scrollEnabled={false}
    />
  ) : (
    <FlashList
      {...(rest as Omit<FlashListProps<unknown>, "data" | "renderItem">)}
      {...rows}
      ref={ref as Ref<FlashListRef<unknown>>}
      style={StyleSheet.flatten(style)}
      onLoad={onLoad}
    />
  );
  return <ScrollArea value={direction}>{list}</ScrollArea>;
}
