import type { ValueOf } from "./table";

/** Tab of the search results. */
export const SearchType = Object.freeze({
  LESSON: "lesson",
  PRODUCT: "product",
} as const);
export type SearchType = ValueOf<typeof SearchType>;

/** Scope of a search. */
export const SearchTypes = Object.freeze({
  GLOBAL: 0,
  LESSONS: 1,
  PRODUCTS: 2,
  BUNDLE: 3,
} as const);
export type SearchTypes = ValueOf<typeof SearchTypes>;
