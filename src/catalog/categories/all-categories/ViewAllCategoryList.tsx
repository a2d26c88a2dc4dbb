/*
 * Turns the stored categories of one content type into an ordered array and draws a card for each.
 * Scroll handling, header and empty state are passed through to `ListView` unchanged.
 */
import { useMemo } from "react";
import type { CategoryContentTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import type { ListViewProps } from "@/ui-mobile/lists";
import { ListView } from "@/ui-mobile/lists";
import { WideCard } from "@/ui-mobile/product-cards";
import type { AllCategories, WidgetCategory } from "../../models/categories";

/** A text with the number of products of each kind in a category. Empty if the products are unknown. */
function useCounts({ products }: WidgetCategory): string {
  // The hook must run before the early return, so that each render calls the same hooks.
  const { t } = useTranslation("product");
  if (!products) return "";
  return t("products_with_count", {
    courseCount: products.courses.length,
    testCount: products.mocktests.length,
    testSeriesCount: products.testSeries.length,
    bundleCount: products.bundles.length,
  });
}

/**
 * A component of its own because `useCounts` calls a hook, which can't be called directly in
 * `renderItem`.
 */
function CategoryCard({ category, onPress }: { category: WidgetCategory; onPress: () => void }) {
  return (
    <WideCard
      title={category.categoryName}
      image={category.categoryImageSrc}
      thumbnailTitle={category.categoryName.charAt(0)}
      description={useCounts(category)}
      containerStyle={{ marginHorizontal: 4, marginVertical: 1 }}
      onPress={onPress}
    />
  );
}

interface ViewAllCategoryListProps
  extends Pick<ListViewProps<WidgetCategory>, "onScroll" | "ListHeaderComponent" | "ListEmptyComponent"> {
  categoriesData: AllCategories;
  contentType: CategoryContentTypes;
  onPress: (category: WidgetCategory) => void;
}

/** The school's categories of products or posts, in the order that the school has set. */
export function ViewAllCategoryList(props: ViewAllCategoryListProps) {
  const { categoriesData, contentType, onPress, ...list } = props;
  const held = categoriesData[contentType]?.data;
  // Ids without a category are dropped, because `flatMap` flattens the empty array away: the order
  // [3, 1, 2] without a category 1 gives 3 and 2. Missing data gives an empty list.
  const categories = useMemo(
    () => held?.categoryOrder?.flatMap((id) => held.categoryList?.[id] ?? []) ?? [],
    [held],
  );
  return (
    <ListView
      {...list}
      data={categories}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <CategoryCard category={item} onPress={() => onPress(item)} />}
    />
  );
}
