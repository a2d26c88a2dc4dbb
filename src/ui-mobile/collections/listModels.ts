import type { ReactElement, Ref } from "react";
import type { ListHandle, ListSlot, ListViewProps } from "@/ui-mobile/lists";
import type { ListSection, SectionConfig } from "./flattenSections";

export const collectionVariants = Object.freeze({
  LIST: "vertical_List",
  HORIZONTAL_LIST: "horizontal_List",
  SCANNABLE_LIST: "scanner_list",
  SECTION_LIST: "section_list",
  SECTION_SCANNABLE_LIST: "section_scannable_list",
} as const);

/** A row's item, with the settings of its section if the list has sections. */
export interface ItemInfo<Item> {
  item: Item;
  /** Index in the whole list, including headers and footers. */
  index: number;
  sectionConfig?: SectionConfig;
}

/**
 * Argument of the functions that render a section's header and footer. For a header, `item` is the section's title. For
 * a footer, `item` is the whole section.
 */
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
  /** One of `collectionVariants`. Any other value means the vertical list. */
  variant?: string;
  /** Items, or sections for the sectioned list. */
  renderData?: readonly Item[] | readonly ListSection<Item>[] | null;
  renderItemCallback?: (info: ItemInfo<Item>) => ReactElement | null;
  renderSectionHeader?: (info: SectionInfo<Item>) => ReactElement | null;
  renderSectionFooter?: (info: SectionInfo<Item>) => ReactElement | null;
  /** Maximum number of rows; 0 shows all. */
  noOfItemToShow?: number;
  /** Prefix for the keys of the rows if `keyExtractor` is undefined. */
  keyPrefix?: string;
  ListHeaderComponent?: ListSlot;
  ListFooterComponent?: ListSlot;
  ListEmptyComponent?: ListSlot;
  /**
   * If there are no rows, the header, the empty component and the footer fill the screen without a list around them.
   */
  handleEmptyComponentOutsideList?: boolean;
  /** Sets `span` to the number of columns that an item takes. */
  overrideItemLayout?: (layout: { span?: number }, item: Item, index: number, columns: number) => void;
  listRef?: Ref<ListHandle>;
  /** These three props have no effect, because rows are measured when they are rendered. */
  estimatedItemSize?: number;
  disableAutoLayout?: boolean;
  disableHorizontalListHeightMeasurement?: boolean;
}
