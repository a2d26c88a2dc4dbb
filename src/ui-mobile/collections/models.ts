import type { ReactElement } from "react";
import type { ListSlot, ListViewProps } from "@/ui-mobile/lists";
import type { CollectionSection, Grouping } from "./toSections";

type PassedOn =
  | ("style" | "contentContainerStyle" | "columnWrapperStyle" | "numColumns" | "keyExtractor" | "data")
  | ("onEndReached" | "onEndReachedThreshold" | "onMomentumScrollBegin" | "onScroll" | "scrollEnabled")
  | ("refreshing" | "onRefresh" | "refreshControl" | "pages" | "column")
  | ("showsHorizontalScrollIndicator" | "showsVerticalScrollIndicator");

export interface CollectionLayoutProps<Item> extends Pick<ListViewProps<Item>, PassedOn> {
  /** Renders one card. Grids don't pass the index. */
  renderItem: (row: { item: Item; index?: number }) => ReactElement | null;
  /** Maximum number of cards, or of cards per section; 0 shows all. */
  noOfCardsToShow?: number;
  ListHeaderComponent?: ListSlot;
  ListFooterComponent?: ListSlot;
  renderSectionHeader?: (info: { section: CollectionSection<Item> }) => ReactElement | null;
  renderSectionFooter?: (info: { section: CollectionSection<Item> }) => ReactElement | null;
  sections?: readonly CollectionSection<Item>[];
}

export interface CollectionsProps<Item> extends CollectionLayoutProps<Item>, Grouping {
  /** Name of the layout, such as "gridList" or "sectionList". An unknown name means "list". */
  variant?: string;
  /** This prop and the following ones have no effect. */
  initialNumToRender?: number;
  maxToRenderPerBatch?: number;
  removeClippedSubviews?: boolean;
  getItemLayout?: unknown;
  listKey?: string;
}
