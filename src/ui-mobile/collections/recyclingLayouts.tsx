/*
 * Renders items through one general list component, which the sectioned and the horizontal layout
 * reuse with adapted props. The sectioned layout turns its sections into flat rows and sends each
 * row to the callback for its type. The horizontal layout draws the header itself and fixes the
 * direction.
 */
import { Fragment, useCallback, useMemo } from "react";
import { View } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { contentKey, ListView, renderListSlot } from "@/ui-mobile/lists";
import { useTheme } from "@/ui-mobile/theme";
import { EmptyScreen } from "./EmptyScreen";
import { flattenSections, type ListSection, type SectionRow } from "./flattenSections";
import type { ListCollectionsProps } from "./listModels";

const noRow = () => null;

/**
 * Converts `overrideItemLayout` for the list view. Callers set the span on an object, but the list view expects a
 * function that returns the span.
 */
function useSpans<Item>({ overrideItemLayout, numColumns = 1 }: ListCollectionsProps<Item>) {
  return useCallback(
    (item: Item, index: number) => {
      // Each call starts with a new object, so an item for which the callback sets nothing takes
      // one column, and no span carries over from another item.
      const layout = { span: 1 };
      overrideItemLayout?.(layout, item, index, numColumns);
      return layout.span;
    },
    [overrideItemLayout, numColumns],
  );
}

/** A recycled list. It is vertical by default, and can have columns. */
export function RecyclingCollection<Item>(props: ListCollectionsProps<Item>) {
  const { renderData, noOfItemToShow, keyPrefix = "index", keyExtractor, renderItemCallback = noRow } = props;
  const rows = useMemo(() => {
    const items = (renderData ?? []) as readonly Item[];
    return noOfItemToShow ? items.slice(0, noOfItemToShow) : items;
  }, [renderData, noOfItemToShow]);
  const keyOfPlace = useCallback((_: Item, index: number) => `${keyPrefix}${index}`, [keyPrefix]);
  const spanOf = useSpans(props);
  const { ListHeaderComponent, ListFooterComponent, ListEmptyComponent } = props;
  // This return must stay below the hooks, because React needs the same hooks in the same order
  // when the rows change from none to some.
  if (props.handleEmptyComponentOutsideList && rows.length === 0)
    return (
      <EmptyScreen header={ListHeaderComponent} content={ListEmptyComponent} footer={ListFooterComponent} />
    );
  return (
    <ListView
      ref={props.listRef}
      data={rows}
      renderItem={renderItemCallback}
      keyExtractor={keyExtractor ?? keyOfPlace}
      numColumns={props.numColumns}
      spanOf={spanOf}
      horizontal={props.horizontal}
      column={props.column}
      ListHeaderComponent={ListHeaderComponent}
      ListFooterComponent={ListFooterComponent}
      ListEmptyComponent={ListEmptyComponent}
      ListHeaderComponentStyle={props.ListHeaderComponentStyle}
      ListFooterComponentStyle={props.ListFooterComponentStyle}
      CellRendererComponent={props.CellRendererComponent}
      ItemSeparatorComponent={props.ItemSeparatorComponent}
      pages={props.pages}
      keepsPlace={props.keepsPlace}
      onEndReached={props.onEndReached}
      onEndReachedThreshold={props.onEndReachedThreshold}
      onRefresh={props.onRefresh}
      refreshing={props.refreshing}
      refreshControl={props.refreshControl}
      progressViewOffset={props.progressViewOffset}
      onScroll={props.onScroll}
      onMomentumScrollBegin={props.onMomentumScrollBegin}
      onLoad={props.onLoad}
      extraData={props.extraData}
      keyboardShouldPersistTaps={props.keyboardShouldPersistTaps}
      style={props.style}
      showsHorizontalScrollIndicator={props.showsHorizontalScrollIndicator}
    />
  );
}

function renderRow<Item>(props: ListCollectionsProps<Item>, row: SectionRow<Item>, index: number) {
  const info = { index, sectionConfig: row.config };
  // When the key of this fragment changes, React mounts the content anew instead of updating it,
  // so local state doesn't pass from one item to another.
  if (row.itemType === "list_item")
    return (
      <Fragment key={contentKey(row.data, index)}>
        {props.renderItemCallback?.({ ...info, item: row.data })}
      </Fragment>
    );
  const { sectionIndex, section, sectionDataLength, data: item } = row;
  const render = row.itemType === "section_header" ? props.renderSectionHeader : props.renderSectionFooter;
  // Without a callback, the header or footer row stays in the list but is empty, so the indexes of
  // the items after it don't shift.
  return render?.({ ...info, item, sectionIndex, section, sectionDataLength }) ?? null;
}

/**
 * With 2 columns, a header gets span 2, while an item keeps the 1 that `useSpans` starts with.
 */
function spanWholeRow(layout: { span?: number }, row: SectionRow, _: number, columns: number) {
  if (row.itemType !== "list_item") layout.span = columns;
}

/** All sections in one recycled list. */
export function OptimizedSectionList<Item>(props: ListCollectionsProps<Item>) {
  const { renderData, renderItemCallback, renderSectionHeader, renderSectionFooter } = props;
  const rows = useMemo(
    () => flattenSections((renderData ?? []) as readonly ListSection<Item>[]),
    [renderData],
  );
  // Depends on the three callbacks and not on `props`, which is a new object on each render. A new
  // callback still gives a new `render`, so the rows are drawn again with it.
  const render = useCallback(
    ({ item, index }: { item: SectionRow<Item>; index: number }) =>
      renderRow({ renderItemCallback, renderSectionHeader, renderSectionFooter }, item, index),
    [renderItemCallback, renderSectionHeader, renderSectionFooter],
  );
  // The last three props must follow the spread, or the caller's sections and callbacks would
  // replace them. `noOfItemToShow` comes with the spread and counts flat rows: with a limit of 3,
  // a section with a header and five items shows the header and two items.
  return (
    <RecyclingCollection<SectionRow<Item>>
      {...(props as object)}
      renderData={rows}
      renderItemCallback={render}
      overrideItemLayout={spanWholeRow}
    />
  );
}

/** A horizontal list. Its header is above the items and doesn't scroll with them. */
export function HorizontalList<Item>({ ListHeaderComponent, ...rest }: ListCollectionsProps<Item>) {
  const { sx } = useTheme();
  // The header is taken out of `rest`, or the list would get it a second time. The props after
  // `rest` win over the caller's, so the list stays horizontal with one column.
  return (
    <View>
      {ListHeaderComponent && (
        <Layout level="4" style={sx({ marginHorizontal: 2, marginTop: 2 })}>
          {renderListSlot(ListHeaderComponent)}
        </Layout>
      )}
      <RecyclingCollection {...rest} numColumns={1} horizontal showsHorizontalScrollIndicator={false} />
    </View>
  );
}
