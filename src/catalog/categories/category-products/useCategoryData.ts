/*
 * Combines the listed products with the route's parameters into the `data` of the category pages.
 * `IDLE` counts as loading, so a page doesn't look empty before its fetch has begun.
 */
import { fetchStatus } from "@/core/constants";
import type { PageRoute } from "@/navigation";
import type { CategoryCoursesHelper } from "../helpers";
import { type ListCallbacks, useListedProducts } from "../useListedProducts";

/** The category that a page was opened for; none when the school doesn't have it. */
export function useCategoryData(route?: PageRoute) {
  const listed = useListedProducts();
  const { categoryId, entityFilter } = route?.params ?? {};
  const { products } = listed;
  // Parameters can be text: "61" becomes 61, and a missing or unreadable id becomes 0.
  const id = Number(categoryId) || 0;
  return {
    ...listed,
    categoryId: id,
    category: products.categoryData.categoryList[id],
    entityFilter: typeof entityFilter === "string" ? entityFilter : undefined,
    isLoading: products.fetchStatus === fetchStatus.IDLE || products.fetchStatus === fetchStatus.IN_PROGRESS,
  };
}

export interface CategoryPageProps {
  data: ReturnType<typeof useCategoryData>;
  callbacks: ListCallbacks;
  helpers: CategoryCoursesHelper;
}
