/*
 * Maps the routes for browsing products, categories, alerts, batches and segments to functions
 * that return their pages. `satisfies Pages` checks the entries against the shared type, while the
 * map keeps its own exact keys.
 */
import batchDashboard from "@/catalog/batches/page";
import allCategories from "@/catalog/categories/all-categories/page";
import allProducts from "@/catalog/categories/all-products/page";
import categoryProducts, {
  AllCategoryProductsPage as allCategoryProducts,
} from "@/catalog/categories/category-products/page";
import legacyProducts from "@/catalog/home/legacy/page";
import institutePage from "@/catalog/institute/page";
import segment from "@/catalog/segments/page";
import allAlerts from "@/catalog/widgets/view-all-alerts/page";
import { navigatorScreens as routes } from "@/core/constants";
import type { Pages } from "../pageProps";

export const browse = {
  [routes.LEGACY_PRODUCTS]: () => legacyProducts,
  [routes.VIEW_ALL_CATEGORIES]: () => allCategories,
  [routes.VIEW_ALL_ALERTS]: () => allAlerts,
  [routes.VIEW_ALL]: () => allProducts,
  // This route and `CATEGORIES` get their pages from the same module: here the default export,
  // there the named export `AllCategoryProductsPage`.
  [routes.CATGORY_FILTERED_PRODUCTS]: () => categoryProducts,
  [routes.CATEGORIES]: () => allCategoryProducts,
  [routes.INSTITUTE_PAGE]: () => institutePage,
  [routes.BATCH_DASHBOARD]: () => batchDashboard,
  [routes.SEGMENT]: () => segment,
} satisfies Pages;
