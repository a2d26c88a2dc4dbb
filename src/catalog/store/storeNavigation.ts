import { navigatorScreens as screens } from "@/core/constants";
import { type NavigationParams, navigate, navigateBack } from "@/navigation";
import type { CategoryToView } from "../lists";

/** Opens a screen, as a visit of its own. */
const visit =
  (screen: string) =>
  (params?: NavigationParams): void =>
    navigate(screen, { ...params, navigationId: Date.now() });

const open = (screen: string) => () => visit(screen)();

/** A category's products, from the link beside its name. */
export interface CategoryTarget extends CategoryToView {
  name?: string;
}

/** Where the store leads. */
export const storeNavigation = {
  navigateBack,
  navigateToSignIn: open(screens.SIGNIN),
  navigateToSettings: open(screens.SETTINGS),
  navigateToInvite: open(screens.INVITE),
  navigateToLegacyProducts: open(screens.LEGACY_PRODUCTS),
  navigateToNotifications: open(screens.IN_APP_NOTIFICATIONS),
  navigateToCategories: (category: CategoryTarget, isFiltered?: boolean) =>
    navigate(isFiltered ? screens.CATGORY_FILTERED_PRODUCTS : screens.CATEGORIES, { ...category }),
  navigateToCategoriesProducts: (category: CategoryToView) =>
    navigate(screens.CATGORY_FILTERED_PRODUCTS, { ...category }),
  navigateToViewAll: (
    entityFilter: string,
    header?: string,
    sectionFilterKey?: string,
    sectionFilterValue?: string,
  ) => navigate(screens.VIEW_ALL, { entityFilter, header, sectionFilterKey, sectionFilterValue }),
};
