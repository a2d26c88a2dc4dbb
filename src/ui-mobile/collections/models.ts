import type { ReactElement } from "react";
import type { ListViewProps, Slot } from "@/ui-mobile/lists";
import type { CollectionSection, Grouping } from "./toSections";

type PassedOn =
  | ("style" | "contentContainerStyle" | "columnWrapperStyle" | "numColumns" | "keyExtractor" | "data")
  | ("onEndReached" | "onEndReachedThreshold" | "onMomentumScrollBegin" | "onScroll" | "scrollEnabled")
  | ("refreshing" | "onRefresh" | "refreshControl" | "pages" | "column")
  | ("showsHorizontalScrollIndicator" | "showsVerticalScrollIndicator");

/** What every layout of a collection takes. */
export interface LayoutProps<Item> extends Pick<ListViewProps<Item>, PassedOn> {
  /** Draws one card; grids pass the item alone. */
  renderItem: (row: { item: Item; index?: number }) => ReactElement | null;
  /** At most this many cards, in each section; 0 shows all. */
  noOfCardsToShow?: number;
  ListHeaderComponent?: Slot;
  ListFooterComponent?: Slot;
  renderSectionHeader?: (info: { section: CollectionSection<Item> }) => ReactElement | null;
  renderSectionFooter?: (info: { section: CollectionSection<Item> }) => ReactElement | null;
  sections?: readonly CollectionSection<Item>[];
}

export interface CollectionsProps<Item> extends LayoutProps<Item>, Grouping {
  /** One of the six layouts; any other word means "list". */
  variant?: string;
  /** Accepted for its callers' sake: how many rows are drawn ahead is the list view's own matter. */
  initialNumToRender?: number;
  maxToRenderPerBatch?: number;
  removeClippedSubviews?: boolean;
  getItemLayout?: unknown;
  listKey?: string;
}
