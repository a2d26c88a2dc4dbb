import { useCallback, useMemo } from "react";
import { ListCollections, type ListCollectionsProps } from "@/ui-mobile/collections";
import { RailColumn } from "@/ui-mobile/column";
import type { Slot } from "@/ui-mobile/lists";
import { type ListRow, listRows } from "./listRows";
import type { ScreenContentEntry } from "./models";
import type { CardSource } from "./ProductCell";
import { ProductRow, type RowSource } from "./ProductRow";
import { constructRenderData, idLists, type ProductIdLists } from "./renderData";
import { type ListedCategories, type ShownEntry, shownEntries } from "./shownEntries";
import { useColumns } from "./useColumns";

export interface CategoryToView {
  categoryId: number;
  categoryCustomName?: string;
  shouldShowSubscriptionScreens: true;
}

type OfList = Pick<
  ListCollectionsProps<ListRow>,
  "onScroll" | "refreshControl" | "keyboardShouldPersistTaps"
>;

export interface GenericProductsListProps extends ProductIdLists, CardSource, OfList {
  /** Of the school's screen; without it nothing is listed. */
  content?: readonly ScreenContentEntry[];
  categoryData?: ListedCategories;
  /** Shows the lists and sections of this entity alone. */
  entityFilter?: string;
  onViewAll?: RowSource["onViewAll"];
  goToCategoriesViewAll?: (category: CategoryToView) => unknown;
  HeaderComponent?: Slot;
  EmptyComponent?: Slot;
  /** Shows the empty state although there are products. */
  showEmptyComponent?: boolean;
  ListFooterComponent?: Slot;
  /** Keeps room below the list where there is no other footer. */
  onlyParentListFooterForSpace?: Slot;
  /** Has the empty state fill the screen, which is the rule. */
  handleEmptyComponentOutsideList?: boolean;
  /** Rows are measured as they are drawn: accepted for its callers' sake. */
  mainEstimatedSize?: number;
}

const noRows: readonly ListRow[] = [];
const keyOfRow = ({ key }: ListRow) => key;

function useShownEntries(props: GenericProductsListProps): readonly ShownEntry[] {
  const { content, categoryData, entityFilter } = props;
  const lists = idLists.map(([, name]) => props[name]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: there are always as many lists
  return useMemo(() => {
    const renderData = constructRenderData(...lists);
    return shownEntries(content, { renderData, categoryData, entityFilter });
  }, [content, categoryData, entityFilter, ...lists]);
}

function useRowSource(props: GenericProductsListProps): RowSource {
  const { courses, isCourseExpired, onCoursePress, calculateCourseCompletion, findTestStatus } = props;
  const { onViewAll, goToCategoriesViewAll, categoryData } = props;
  return useMemo(() => {
    const onViewCategory = ({ config: { categoryFilterId = 0 } }: ShownEntry) =>
      goToCategoriesViewAll?.({
        categoryId: categoryFilterId,
        categoryCustomName: categoryData?.categoryList?.[categoryFilterId]?.categoryCustomName,
        shouldShowSubscriptionScreens: true,
      });
    const cards = { courses, isCourseExpired, onCoursePress, calculateCourseCompletion, findTestStatus };
    return { ...cards, onViewAll, onViewCategory };
  }, [
    courses,
    isCourseExpired,
    onCoursePress,
    calculateCourseCompletion,
    findTestStatus,
    onViewAll,
    goToCategoriesViewAll,
    categoryData,
  ]);
}

/**
 * A screen's products, in the lists that the school has chosen for it. It stands inside the screen's template, from whose
 * `data` the cards read prices and completion. How the cards of two kinds differ is told by `cards/rules.ts`.
 */
export function GenericProductsList(props: GenericProductsListProps) {
  const { showEmptyComponent, handleEmptyComponentOutsideList = true } = props;
  const [column, entries] = useColumns(useShownEntries(props));
  const rows = useMemo(() => listRows(entries), [entries]);
  const source = useRowSource(props);
  const drawRow = useCallback(
    ({ item }: { item: ListRow }) => <ProductRow row={item} source={source} />,
    [source],
  );
  return (
    <RailColumn value={column}>
      <ListCollections<ListRow>
        column="none"
        renderData={showEmptyComponent ? noRows : rows}
        renderItemCallback={drawRow}
        keyExtractor={keyOfRow}
        onScroll={props.onScroll}
        refreshControl={props.refreshControl}
        keyboardShouldPersistTaps={props.keyboardShouldPersistTaps}
        ListHeaderComponent={props.HeaderComponent}
        ListEmptyComponent={props.EmptyComponent}
        ListFooterComponent={props.ListFooterComponent ?? props.onlyParentListFooterForSpace}
        handleEmptyComponentOutsideList={handleEmptyComponentOutsideList}
      />
    </RailColumn>
  );
}
