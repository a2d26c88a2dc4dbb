/*
 * Resolves each configured entry to its product records and draws it as one row of an outer list,
 * using `OrganismRow`. The ids come from the id lists in the props or from a category, and the
 * records from `courses`. The props also serve as the `source` of the rows, which is how handlers
 * and section filters reach them.
 */
import type { ListCollectionsProps } from "@/ui-mobile/collections";
import { type ListSlot, ListView } from "@/ui-mobile/lists";
import type { CategoryToView } from "./GenericProductsList";
import type { ListedProduct, ScreenContentEntry } from "./models";
import { OrganismRow } from "./OrganismRow";
import type { CardSource } from "./ProductCell";
import {
  constructRenderData,
  getCourseDataToRender,
  idLists,
  type ProductIdLists,
  type ProductRenderData,
} from "./renderData";
import { idsOfCategory, type ListedCategories } from "./shownEntries";

/**
 * The id is part of the record, so a row can be handled without its key in `courses`.
 */
type ListRecord = ListedProduct & { id: number };

export interface OrganismEntry {
  entry: ScreenContentEntry;
  records: readonly ListRecord[];
}

interface Filter {
  sectionFilterKey?: string;
  sectionFilterValue?: unknown;
}

export interface OrganismSource extends CardSource, Filter {
  categoryData?: ListedCategories;
  /**
   * For a section, `sectionKey` is the field by which products are grouped, and `value` is the section's value of
   * this field.
   */
  onViewAll?: (entity: string, title?: string, sectionKey?: string, value?: unknown) => unknown;
  goToCategoriesViewAll?: (category: CategoryToView) => unknown;
}

export interface ProductsListProps
  extends ProductIdLists,
    OrganismSource,
    Pick<ListCollectionsProps<unknown>, "onScroll"> {
  content?: readonly ScreenContentEntry[];
  entityFilter?: string;
  EmptyComponent?: ListSlot;
  showEmptyComponent?: boolean;
}

function recordsOf(entry: ScreenContentEntry, renderData: ProductRenderData, props: ProductsListProps) {
  const { entity, order = [], config } = entry;
  // A category replaces the entity's own lists, including those named in `order`.
  const ids = config?.categoryFilterId
    ? idsOfCategory(config.categoryFilterId, props.categoryData)
    : [entity, ...order].flatMap((key) => renderData[key] ?? []);
  // The set drops repeated ids and keeps the first position: [3, 5] from `entity` and [5, 8] from
  // `order` give 3, 5, 8. Ids without a product are left out, so counts include only products that
  // can be drawn.
  return [...new Set(ids)].flatMap((id) => getCourseDataToRender(id, props.courses) ?? []);
}

const noEntries: readonly OrganismEntry[] = [];
/**
 * Keys are positions, because the same entity may be configured more than once.
 */
const keyOfPlace = (_: OrganismEntry, index: number) => String(index);

/**
 * Products in the layouts that the screen's configuration selects: lists, carousels and grids, with or without
 * sections.
 */
export function ProductsList(props: ProductsListProps) {
  const { content = [], entityFilter, showEmptyComponent } = props;
  // The arguments are positional, so they must follow the order of `idLists`.
  const renderData = constructRenderData(...idLists.map(([, name]) => props[name]));
  const entries = content.map((entry) => ({ entry, records: recordsOf(entry, renderData, props) }));
  // One entry with records is enough to keep the list. Otherwise it gets no data at all, since
  // entries that draw nothing would still keep `ListEmptyComponent` from showing.
  const isEmpty = showEmptyComponent || entries.every(({ records }) => !records.length);
  const drawEntry = ({ item }: { item: OrganismEntry }) =>
    item.records.length && (!entityFilter || item.entry.entity === entityFilter) ? (
      <OrganismRow {...item} source={props} />
    ) : null;
  return (
    <ListView
      column="none"
      data={isEmpty ? noEntries : entries}
      renderItem={drawEntry}
      keyExtractor={keyOfPlace}
      ListEmptyComponent={props.EmptyComponent}
      onScroll={props.onScroll}
    />
  );
}
