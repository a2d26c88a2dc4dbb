import { type Bundle, stateBundle } from "@/core/store";
import type { ProductAuthors } from "../models/extras";

declare global {
  interface StoreStates {
    authorsBundle: { authorDetails: Record<number, ProductAuthors> };
  }
  interface StoreSelectors {
    /** Of the product in view. */
    selectCurrentAuthorData: ProductAuthors | null | undefined;
  }
}

/** Authors of courses. */
export const authorsBundle = (): Bundle => ({
  ...stateBundle("authorsBundle", { authorDetails: {} }),
  selectCurrentAuthorData: () => null,
});
