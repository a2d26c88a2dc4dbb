/*
 * Connects the catalog's routes with their pages and declares which parameters each route accepts.
 * The parameter types are merged into the global `RouteParams`, while `pages` maps route names to
 * functions that return the imported pages. Both use the same route constants as computed keys, so
 * a renamed constant has to change in both places.
 */
import { navigatorScreens as routes } from "@/core/constants";
import type { SearchTypes } from "@/core/enums";
import type { ProductParams, RouteId } from "@/courses";
import type { Pages } from "@/navigation";
import batchDashboard from "./batches/page";
import allCategories from "./categories/all-categories/page";
import allProducts from "./categories/all-products/page";
import categoryProducts, {
  AllCategoryProductsPage as allCategoryProducts,
} from "./categories/category-products/page";
import legacyProducts from "./home/legacy/page";
import institutePage from "./institute/page";
import segment from "./segments/page";
import allAlerts from "./widgets/view-all-alerts/page";

/** Parameters of a main screen. Its title comes from the school's template. */
interface Labelled {
  screenLabel?: string;
}

/** Route parameters that limit a page to one list of products, or to one section of a list. */
interface ListFilter {
  entityFilter?: string;
  sectionFilterKey?: string;
  sectionFilterValue?: string;
}

/** Parameters that widgets also pass, although only the school's website uses them. */
interface FromWidget {
  params?: unknown;
  shouldShowSubscriptionScreens?: boolean | string;
}

/**
 * Shared by the page for a single category and the page for all of them. Every field is optional,
 * so neither page can rely on an id or a name being present.
 */
interface CategoryParams extends ListFilter, FromWidget {
  categoryId?: RouteId;
  categoryName?: string;
  name?: string;
  categoryCustomName?: string | null;
  courseType?: number | string;
}

/**
 * Interface merging adds these keys to the `RouteParams` of the whole program. `undefined` marks a
 * route that takes no parameters.
 */
declare global {
  interface RouteParams {
    [routes.STORE]: Labelled;
    [routes.HOME]: Labelled;
    [routes.CLASSES]: Labelled;
    [routes.TESTS]: Labelled;
    [routes.PRACTISE]: Labelled;
    [routes.LEGACY_PRODUCTS]: undefined;
    [routes.VIEW_ALL]: ListFilter & { header?: string };
    [routes.VIEW_ALL_CATEGORIES]: FromWidget & { contentType?: number | string; navigationRoute?: string };
    [routes.CATGORY_FILTERED_PRODUCTS]: CategoryParams;
    [routes.CATEGORIES]: CategoryParams;
    [routes.VIEW_ALL_ALERTS]: { bundleId?: RouteId };
    [routes.GLOBAL_SEARCH]: { search?: string; searchType?: SearchTypes | string };
    [routes.INSTITUTE_PAGE]: undefined;
    [routes.BATCH_DASHBOARD]: ProductParams;
    [routes.SEGMENT]: {
      /**
       * Can be text as well as a boolean. The string "false" is truthy, so a plain truth test
       * would read it as yes.
       */
      isFromProfile?: boolean | string;
      isFromStartupScreen?: boolean | string;
      customSegmentSlug?: string;
    };
  }
}

/**
 * The main screens and the global search have parameter types above but no entry here. `satisfies`
 * checks the shape against `Pages` and still keeps the exact route keys in the type.
 */
export const pages = {
  [routes.LEGACY_PRODUCTS]: () => legacyProducts,
  [routes.VIEW_ALL_CATEGORIES]: () => allCategories,
  [routes.VIEW_ALL_ALERTS]: () => allAlerts,
  [routes.VIEW_ALL]: () => allProducts,
  [routes.CATGORY_FILTERED_PRODUCTS]: () => categoryProducts,
  [routes.CATEGORIES]: () => allCategoryProducts,
  [routes.INSTITUTE_PAGE]: () => institutePage,
  [routes.BATCH_DASHBOARD]: () => batchDashboard,
  [routes.SEGMENT]: () => segment,
} satisfies Pages;
