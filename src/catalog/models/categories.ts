import type { FetchStatus } from "@/core/constants";
import type { CategoryContentTypes } from "@/core/enums";
import type { CategoryProductLists } from "./products";

/** A category of products or posts, as the widgets need it. */
export interface WidgetCategory {
  id: number;
  categoryName: string;
  /** Identifies the category in URLs. */
  categoryCustomName: string;
  postCount: number;
  productCount: number;
  seoDescription: string;
  categoryImageSrc: string | null;
  products: (CategoryProductLists & { postOrder: number[] }) | null;
}

export interface CategoriesList {
  categoryList: Record<number, WidgetCategory>;
  categoryOrder: number[];
  categoryCustomNameToIdMap: Record<string, number>;
}

/** The categories of products and of posts. Until the first response arrives, `data` contains no categories. */
export type AllCategories = Partial<
  Record<CategoryContentTypes, { data: Partial<CategoriesList>; fetchStatus: FetchStatus }>
>;
