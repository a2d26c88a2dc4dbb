import { useCallback, useMemo } from "react";
import { ListCollections, type ListCollectionsProps } from "@/ui-mobile/collections";
import { RailColumn } from "@/ui-mobile/column";
import type { ListSlot } from "@/ui-mobile/lists";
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
  /** The lists in the screen's configuration. Without them, nothing is listed. */
  content?: readonly ScreenContentEntry[];
  categoryData?: ListedCategories;
  /** An `entity` such as "enrolledCourse". If given, only its lists and sections are shown. */
  entityFilter?: string;
  onViewAll?: RowSource["onViewAll"];
  goToCategoriesViewAll?: (category: CategoryToView) => unknown;
  HeaderComponent?: ListSlot;
  EmptyComponent?: ListSlot;
  /** Shows the empty state even if there are products. */
  showEmptyComponent?: boolean;
  ListFooterComponent?: ListSlot;
  /** Footer that adds space below the list. It is only rendered if `ListFooterComponent` is missing. */
  onlyParentListFooterForSpace?: ListSlot;
  /** Whether the empty state replaces the list, instead of being shown inside it. The default is true. */
  handleEmptyComponentOutsideList?: boolean;
  /** Not used, because rows are measured when they are rendered. Kept for compatibility. */
  mainEstimatedSize?: number;
}

const noRows: readonly ListRow[] = [];
const keyOfRow = ({ key }: ListRow) => key;

function useShownEntries(props: GenericProductsListProps): readonly ShownEntry[] {
  const { content, categoryData, entityFilter } = props;
  const lists = idLists.map(([, name]) => props[name]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the number of lists never changes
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
 * The products of a screen, in the lists that the school has configured. Must be rendered inside a `PlainStoreProvider`
 * with the page's props, because the cards read prices and progress from these props. `cards/rules.ts` defines how the
 * cards differ between the kinds of lists.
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
