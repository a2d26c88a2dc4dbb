import type { ReactElement, Ref } from "react";
import type { ListHandle, ListViewProps, Slot } from "@/ui-mobile/lists";
import type { ListSection, SectionConfig } from "./flattenSections";

export const collectionVariants = Object.freeze({
  LIST: "vertical_List",
  HORIZONTAL_LIST: "horizontal_List",
  SCANNABLE_LIST: "scanner_list",
  SECTION_LIST: "section_list",
  SECTION_SCANNABLE_LIST: "section_scannable_list",
} as const);

/** A row's item with what belongs to its section, where the list has sections. */
export interface ItemInfo<Item> {
  item: Item;
  /** Place in the whole list, headers and footers counted. */
  index: number;
  sectionConfig?: SectionConfig;
}

/** A section's header, with its title as `item`, or its footer, with the section as `item`. */
export interface SectionInfo<Item> extends ItemInfo<unknown> {
  sectionIndex: number;
  section: ListSection<Item>;
  sectionDataLength: number;
}

type PassedOn =
  | ("ListHeaderComponentStyle" | "ListFooterComponentStyle" | "CellRendererComponent" | "style")
  | ("ItemSeparatorComponent" | "onEndReached" | "onEndReachedThreshold" | "onRefresh" | "refreshing")
  | ("refreshControl" | "progressViewOffset" | "onScroll" | "onMomentumScrollBegin" | "onLoad" | "extraData")
  | (
      | "showsHorizontalScrollIndicator"
      | "keyExtractor"
      | "column"
      | "numColumns"
      | "horizontal"
      | "pages"
      | "keepsPlace"
      | "keyboardShouldPersistTaps"
    );

export interface ListCollectionsProps<Item> extends Pick<ListViewProps<Item>, PassedOn> {
  /** One of `collectionVariants`; any other word means the vertical list. */
  variant?: string;
  /** Items, or sections for the sectioned list. */
  renderData?: readonly Item[] | readonly ListSection<Item>[] | null;
  renderItemCallback?: (info: ItemInfo<Item>) => ReactElement | null;
  renderSectionHeader?: (info: SectionInfo<Item>) => ReactElement | null;
  renderSectionFooter?: (info: SectionInfo<Item>) => ReactElement | null;
  /** At most this many rows; 0 shows all. */
  noOfItemToShow?: number;
  /** Begins the keys of rows that have no extractor. */
  keyPrefix?: string;
  ListHeaderComponent?: Slot;
  ListFooterComponent?: Slot;
  ListEmptyComponent?: Slot;
  /** Without rows, header, empty content and footer fill the screen by themselves. */
  handleEmptyComponentOutsideList?: boolean;
  /** Tells how many columns an item takes, by setting `span`. */
  overrideItemLayout?: (layout: { span?: number }, item: Item, index: number, columns: number) => void;
  listRef?: Ref<ListHandle>;
  /** Rows are measured as they are drawn: these three are accepted for their callers' sake. */
  estimatedItemSize?: number;
  disableAutoLayout?: boolean;
  disableHorizontalListHeightMeasurement?: boolean;
}
