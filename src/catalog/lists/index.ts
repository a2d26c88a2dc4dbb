// The first screen may only import types from this file, because the code for lists and cards loads later.
export { AllProductCards } from "./AllProductCards";
export * from "./cards";
export {
  type CategoryToView,
  GenericProductsList,
  type GenericProductsListProps,
} from "./GenericProductsList";
export type * from "./models";
export { ProductList } from "./ProductList";
export { ProductsList } from "./ProductsList";
export {
  calculateCourseCompletion,
  getDiscountPercentage,
  getLiveStartStatus,
  getProductDataArray,
  isCourseExpired,
  totalCompletedLessonExcludedHidden,
} from "./productUtils";
export * from "./renderData";
export type { TierProductsProps } from "./tierProducts";
export { useHeaderText } from "./ViewAll";
