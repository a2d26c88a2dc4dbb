/*
 * Converts the response with a school's categories into a lookup by id, a display order and a map
 * from slugs to ids. The ids of a category's products arrive as JSON text inside the response, so
 * they are parsed separately for each category. Text that can't be parsed is logged and costs that
 * category its product ids, while the category itself remains.
 */
import { KvoLogger } from "@/core/log";
import type { CategoriesList, WidgetCategory } from "../../models/categories";
import type { CategoryProductLists } from "../../models/products";
import { kindLists, noCategoryProducts } from "../../products/kinds";

interface CategoryAnswer {
  id: number;
  category_name?: string | null;
  slug?: string | null;
  post_count?: number | null;
  product_count?: number | null;
  seo_description?: string | null;
  image?: string | null;
  /** JSON text with the ids of the category's products, by kind, and of its posts. */
  content_order?: string | null;
}

export interface CategoriesAnswer {
  categories?: (CategoryAnswer | null)[] | null;
  category_order?: number[] | null;
}

interface ContentOrder {
  product_order?: Record<string, number[] | undefined>;
  post_order?: number[];
}

function readOrder(text: string): ContentOrder {
  try {
    // The JSON text "null" is valid and parses to null, which would break the destructuring in
    // `productsOf`.
    return JSON.parse(text) ?? {};
  } catch {
    KvoLogger.error("categories", "setCategoriesList", "category productIds parse failed");
    return {};
  }
}

function productsOf({ content_order, product_count }: CategoryAnswer): WidgetCategory["products"] {
  // Null stands for a category without products or without an order, as opposed to lists that are
  // empty.
  if (!content_order || !product_count) return null;
  const { product_order, post_order } = readOrder(content_order);
  const products: CategoryProductLists = noCategoryProducts();
  // `kindLists` names each list twice: `order` is its key in the JSON text, `category` its key in
  // the result. A list that the text lacks becomes empty.
  for (const lists of Object.values(kindLists))
    if (lists) products[lists.category] = product_order?.[lists.order] ?? [];
  return { ...products, postOrder: post_order ?? [] };
}

const toCategory = (category: CategoryAnswer): WidgetCategory => ({
  categoryName: category.category_name ?? "",
  id: category.id,
  postCount: category.post_count ?? 0,
  categoryCustomName: category.slug ?? "",
  productCount: category.product_count ?? 0,
  seoDescription: category.seo_description ?? "",
  products: productsOf(category),
  categoryImageSrc: category.image ?? null,
});

const known = ({ categories }: CategoriesAnswer) =>
  (categories ?? []).filter((category) => category !== null);

/**
 * `category_order` can contain ids of categories that the response lacks. Categories outside of `category_order`
 * are not shown.
 */
export function setCategoriesList(
  answer: CategoriesAnswer,
): Omit<CategoriesList, "categoryCustomNameToIdMap"> {
  const categoryList = Object.fromEntries(
    known(answer).map((category) => [category.id, toCategory(category)]),
  );
  // The order needs its own array, because JavaScript objects return integer keys in ascending
  // order: ids 7 and 3 would always come out as 3, 7.
  return { categoryList, categoryOrder: (answer.category_order ?? []).filter((id) => id in categoryList) };
}

/**
 * Categories without a slug are left out. If two share a slug, the later one wins.
 */
export const setCategoryCustomNameToIdMap = (answer: CategoriesAnswer): Record<string, number> =>
  Object.fromEntries(known(answer).flatMap(({ slug, id }) => (slug ? [[slug, id]] : [])));
