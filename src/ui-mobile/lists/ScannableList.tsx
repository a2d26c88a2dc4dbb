/*
 * Hands a fixed choice of list props on to `ListView` and fills in two defaults: two columns and a
 * hidden vertical scroll indicator. Both defaults use `??`, so an explicit 1 or `true` from the
 * caller is kept.
 */
import { ListView, type ListViewProps } from "./ListView";

/**
 * Each name in this union must also be handed over in the JSX below. A name that is only added
 * here is accepted from callers but doesn't reach `ListView`.
 */
type Taken =
  | ("style" | "data" | "contentContainerStyle" | "columnWrapperStyle" | "keyExtractor" | "numColumns")
  | ("showsVerticalScrollIndicator" | "renderItem" | "refreshing" | "onRefresh" | "ListEmptyComponent")
  | ("ListHeaderComponent" | "ListHeaderComponentStyle" | "ListFooterComponent" | "ListFooterComponentStyle");

export type ScannableListProps<Item> = Pick<ListViewProps<Item>, Taken>;

/** A list that has two columns by default. */
export const ScannableList = <Item,>(props: ScannableListProps<Item>) => (
  <ListView
    style={props.style}
    data={props.data}
    contentContainerStyle={props.contentContainerStyle}
    columnWrapperStyle={props.columnWrapperStyle}
    keyExtractor={props.keyExtractor}
    numColumns={props.numColumns ?? 2}
    showsVerticalScrollIndicator={props.showsVerticalScrollIndicator ?? false}
    renderItem={props.renderItem}
    refreshing={props.refreshing}
    onRefresh={props.onRefresh}
    ListHeaderComponent={props.ListHeaderComponent}
    ListHeaderComponentStyle={props.ListHeaderComponentStyle}
    ListFooterComponent={props.ListFooterComponent}
    ListFooterComponentStyle={props.ListFooterComponentStyle}
    ListEmptyComponent={props.ListEmptyComponent}
  />
);
