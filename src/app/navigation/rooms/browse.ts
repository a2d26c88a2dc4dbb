// Pages that share most of their code come as one file.
export { default as batchDashboard } from "@/catalog/batches/page";
export { default as allCategories } from "@/catalog/categories/all-categories/page";
export { default as allProducts } from "@/catalog/categories/all-products/page";
export {
  AllCategoryProductsPage as allCategoryProducts,
  default as categoryProducts,
} from "@/catalog/categories/category-products/page";
export { default as legacyProducts } from "@/catalog/home/legacy/page";
export { default as institutePage } from "@/catalog/institute/page";
export { default as segment } from "@/catalog/segments/page";
export { default as allAlerts } from "@/catalog/widgets/view-all-alerts/page";
