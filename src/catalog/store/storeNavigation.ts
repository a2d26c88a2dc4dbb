/*
 * Maps the store's links to screens and their params. The functions hold no state, so
 * `storeCallbacks` can spread them into its own object.
 */
import { navigatorScreens as screens } from "@/core/constants";
import { navigate, navigateBack } from "@/navigation";
import type { CategoryToView } from "../lists";

/** A category whose products are listed on a separate page. */
export interface CategoryTarget extends CategoryToView {
  name?: string;
}

export const storeNavigation = {
  navigateBack,
  navigateToSignIn: () => navigate(screens.SIGNIN),
  navigateToSettings: () => navigate(screens.SETTINGS),
  navigateToInvite: () => navigate(screens.INVITE),
  navigateToLegacyProducts: () => navigate(screens.LEGACY_PRODUCTS),
  navigateToNotifications: () => navigate(screens.IN_APP_NOTIFICATIONS),
  // With `isFiltered`, this opens the same screen as `navigateToCategoriesProducts`; without it,
  // the general categories screen. The category is passed on as the params in both cases.
  navigateToCategories: (category: CategoryTarget, isFiltered?: boolean) =>
    navigate(isFiltered ? screens.CATGORY_FILTERED_PRODUCTS : screens.CATEGORIES, category),
  navigateToCategoriesProducts: (category: CategoryToView) =>
    navigate(screens.CATGORY_FILTERED_PRODUCTS, category),
  navigateToViewAll: (
    entityFilter: string,
    header?: string,
    sectionFilterKey?: string,
    sectionFilterValue?: string,
  ) => navigate(screens.VIEW_ALL, { entityFilter, header, sectionFilterKey, sectionFilterValue }),
};
