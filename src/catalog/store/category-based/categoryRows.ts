/*
 * Turns categories and loaded products into rows, merging each category's lists into one without
 * duplicates or unloaded products.
 */
import type { CategoryProductLists, CourseDetails, ProductsData } from "../../models/products";

export interface CategoryRow {
  categoryName: string;
  categoryCustomName: string;
  categoryId: number;
  products: number[];
}

/**
 * This order applies within a row: `{ telegrams: [15], courses: [14] }` gives [14, 15]. Kinds that
 * aren't listed, such as batches, add nothing.
 */
const shown = [
  "courses",
  "bundles",
  "mocktests",
  "testSeries",
  "telegrams",
] as const satisfies (keyof CategoryProductLists)[];

/** The categories that have products to show, sorted by id. */
export function categoryRows(
  { categoryList }: Pick<ProductsData["categoryData"], "categoryList">,
  courses: Readonly<Record<number, CourseDetails>>,
): CategoryRow[] {
  // `Object.values` creates a new array, so the sort doesn't reorder the caller's data.
  return Object.values(categoryList)
    .sort((one, other) => one.id - other.id)
    .map(({ id, categoryName, categoryCustomName, products }) => ({
      categoryName,
      categoryCustomName,
      categoryId: id,
      products: [...new Set(shown.flatMap((kind) => products?.[kind] ?? []))].filter((each) => courses[each]),
    }))
    .filter(({ products }) => products.length > 0);
}
