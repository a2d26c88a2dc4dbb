/*
 * Turns the stored categories, which are a lookup by id plus a list of ids, into ordered arrays
 * for widgets, one entry for each content type. The fetch status is passed along unchanged.
 */
import type { FetchStatus } from "@/core/constants";
import type { CategoriesList, WidgetCategory } from "../../models/categories";
import type { WidgetValues } from "../values";

export type CategoryItem = Pick<
  WidgetCategory,
  "categoryName" | "id" | "products" | "categoryImageSrc" | "seoDescription" | "categoryCustomName"
>;

export interface CategoryEntry {
  /** Missing while the categories are being fetched for the first time. */
  data?: CategoryItem[];
  fetchStatus: FetchStatus;
}

/**
 * The order decides what is listed: with [62, 69, 61] and no category 69, the result is 62 and 61.
 * Without an order the result is undefined, which differs from an empty list.
 */
function toItems({ categoryList = {}, categoryOrder }: Partial<CategoriesList>): CategoryItem[] | undefined {
  return categoryOrder?.flatMap((id) => {
    const category = categoryList[id];
    if (!category) return [];
    const { categoryName, products, categoryImageSrc, seoDescription, categoryCustomName } = category;
    return { categoryName, id, products, categoryImageSrc, seoDescription, categoryCustomName };
  });
}

type Inputs = Pick<
  WidgetValues,
  "allCategories" | "currentNewsfeedCategoryId" | "feedsCurrentSelectedCategoryId"
>;

/** The categories of products and of posts, in the school's order. */
export const CategoryUtils = {
  // A selected category id that is 0 or missing gives way to the current newsfeed category.
  constructData: (values: Inputs) => ({
    categoriesData: Object.fromEntries(
      Object.entries(values.allCategories ?? {}).map(([type, { data, fetchStatus }]) => [
        type,
        { data: toItems(data), fetchStatus },
      ]),
    ) as Record<string, CategoryEntry | undefined>,
    currentNewsfeedCategoryId: values.feedsCurrentSelectedCategoryId || values.currentNewsfeedCategoryId,
  }),
};
