/*
 * Draws a collection that is divided into sections as one vertical list. The exported components
 * differ in how they lay out the items inside a section, and two of them also drop the list's
 * header and footer; the rest is done by one shared inner component. It hands the item array of
 * each section to the chosen layout as that layout's data, while section headers, scrolling,
 * refreshing and paging stay with the outer list.
 */
import type { ComponentType } from "react";
import { SectionList as PlatformSectionList } from "react-native";
import { ScrollArea, useIsScrolledAlong } from "@/ui-mobile/controls";
import { usePagedEnd } from "@/ui-mobile/lists";
import type { CollectionLayoutProps } from "./models";
import { GridList as Grid, List as Rows, HorizontalCollection as Strip } from "./plainLayouts";

interface SectionsProps<Item> {
  props: CollectionLayoutProps<Item>;
  /** Lays out the items of one section. */
  Body: ComponentType<CollectionLayoutProps<Item>>;
}

/** A list with one row for each section. This row contains all cards of the section. */
function Sections<Item>({ props, Body }: SectionsProps<Item>) {
  // Without sections the list is empty, but it still draws its header and footer.
  const { sections = [], renderItem, keyExtractor, noOfCardsToShow, numColumns, style } = props;
  // If this is true, the list below doesn't scroll by itself, even if the caller passes
  // `scrollEnabled`.
  const isPartOfPage = useIsScrolledAlong("vertical");
  // Spread as the last props of the list, so whatever it contains wins over the props of the same
  // name above it, such as `onEndReached`.
  const pagedEnd = usePagedEnd(props, props.data?.length);
  // The props that the layout inside a row gets. Paging, refreshing and header props are left out,
  // because they belong to the whole list and would otherwise be repeated in every section.
  const body = { renderItem, keyExtractor, noOfCardsToShow, numColumns, style };
  return (
    <ScrollArea value="vertical">
      <PlatformSectionList
        sections={sections.map((section) => ({ ...section, data: section.data }))}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <Body {...body} contentContainerStyle={props.contentContainerStyle} data={item} />
        )}
        renderSectionHeader={props.renderSectionHeader as undefined}
        renderSectionFooter={props.renderSectionFooter as undefined}
        ListHeaderComponent={props.ListHeaderComponent}
        ListFooterComponent={props.ListFooterComponent}
        scrollEnabled={!isPartOfPage && props.scrollEnabled !== false}
        showsHorizontalScrollIndicator={props.showsHorizontalScrollIndicator ?? false}
        showsVerticalScrollIndicator={props.showsVerticalScrollIndicator ?? false}
        onEndReached={props.onEndReached}
        onEndReachedThreshold={props.onEndReachedThreshold}
        onMomentumScrollBegin={props.onMomentumScrollBegin}
        onScroll={props.onScroll}
        refreshing={props.refreshing}
        onRefresh={props.onRefresh}
        refreshControl={props.refreshControl}
        {...pagedEnd}
      />
    </ScrollArea>
  );
}

/**
 * Must be spread after the caller's props, so that these undefined values replace the caller's
 * header and footer.
 */
const withoutEnds = { ListHeaderComponent: undefined, ListFooterComponent: undefined };

export const SectionList = <Item,>(props: CollectionLayoutProps<Item>) => (
  <Sections props={props} Body={Rows<Item>} />
);

export const SectionHorizontalCollection = <Item,>(props: CollectionLayoutProps<Item>) => (
  <Sections props={{ ...props, ...withoutEnds }} Body={Strip<Item>} />
);

export const SectionGridList = <Item,>(props: CollectionLayoutProps<Item>) => (
  <Sections props={{ ...props, ...withoutEnds }} Body={Grid<Item>} />
);
