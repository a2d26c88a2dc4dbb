import type { FetchStatus } from "@/core/constants";
import type { CategoryContentTypes } from "@/core/enums";
import type { CategoryProductLists } from "./products";

/** A category as widgets show it, of products or of posts. */
export interface WidgetCategory {
  id: number;
  categoryName: string;
  /** Its name in links. */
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

/** Empty while they are fetched. */
export type AllCategories = Partial<
  Record<CategoryContentTypes, { data: Partial<CategoriesList>; fetchStatus: FetchStatus }>
>;
