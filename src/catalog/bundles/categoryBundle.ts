import { type Bundle, stateBundle } from "@/core/store";
import type { AllCategories } from "../models/categories";

declare global {
  interface StoreStates {
    categoryBundle: { categoryData: AllCategories };
  }
  interface StoreSelectors {
    selectAllCategories: AllCategories;
  }
}

/** Categories of products and posts. */
export const categoryBundle: Bundle = {
  ...stateBundle("categoryBundle", { categoryData: {} }),
  selectAllCategories: (state) => state.categoryBundle.categoryData,
};
