import type { ProductsData } from "../models/products";
import type { ContentConfig, ScreenContentEntry } from "./models";
import {
  getCourseRenderSectionsData,
  getIsSectionList,
  type ProductRenderData,
  type ProductSection,
} from "./renderData";

export type ListedCategories = Pick<ProductsData["categoryData"], "categoryList">;

/** A list of products on a screen, as the school has configured it. */
export interface ShownEntry {
  key: string;
  entity: string;
  organism?: string;
  config: ContentConfig;
  ids: readonly number[];
  /** If the school has configured sections, they replace `ids`. */
  sections?: readonly ProductSection[];
  /** The number of sections, or of products if there are no sections. If it is 0, the list isn't shown. */
  count: number;
}

export function idsOfCategory(id: number, categories?: ListedCategories): number[] {
  const products = categories?.categoryList?.[id]?.products;
  return products ? [products.bundles, products.courses, products.mocktests, products.testSeries].flat() : [];
}

interface Sources {
  renderData: ProductRenderData;
  categoryData?: ListedCategories;
  entityFilter?: string;
}

/** The product lists of a screen, in the school's order. Empty lists are left out. */
export function shownEntries(
  content: readonly ScreenContentEntry[] | undefined,
  { renderData, categoryData, entityFilter }: Sources,
): ShownEntry[] {
  const toShown = (entry: ScreenContentEntry, place: number): ShownEntry => {
    const { entity, organism, config = {} } = entry;
    const shared = { key: `${place}/${entity}`, entity, organism, config };
    if (getIsSectionList(organism)) {
      const sections = getCourseRenderSectionsData(entry.sectionListConfig, renderData, entityFilter);
      return { ...shared, ids: [], sections, count: sections.length };
    }
    const isLeftOut = Boolean(entityFilter) && entity !== entityFilter;
    const wanted = config.categoryFilterId
      ? idsOfCategory(config.categoryFilterId, categoryData)
      : (renderData[entity] ?? []);
    // If a school has added a product to a list twice, it is only shown once.
    const ids = isLeftOut ? [] : [...new Set(wanted)];
    return { ...shared, ids, count: ids.length };
  };
  return (content ?? []).map(toShown).filter(({ count }) => count);
}
