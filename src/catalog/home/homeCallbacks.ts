/*
 * Builds the object of functions that the product screens call when the learner presses something.
 * Most entries open a fixed screen, while the rest work on the store that the caller passes in. A
 * press on a product looks the product up in the store and lets `productTarget` decide which
 * screen opens.
 */
import { navigatorScreens as screens } from "@/core/constants";
import { SearchTypes } from "@/core/enums";
import type { AppStore } from "@/core/store";
import { navigate, navigateBack } from "@/navigation";
import type { CategoryToView, OnCoursePress } from "../lists";
import { productTarget } from "../products/productTarget";
import { onReFetchProducts } from "../products/refetchProducts";
import { navigateToGlobalSearch } from "../products/sharedNavigation";

/** Callbacks for the screens with the learner's products. */
export function homeCallbacks(store: AppStore, onHandleMenu: () => void) {
  const navigateToCourse: OnCoursePress = (courseType, id) => {
    // The list is read at the moment of the press, so a callback that was created before the
    // products loaded still finds them.
    const product = store.selectProductsList()[id];
    const target = productTarget({ courseType, id, product, offersEndedAgain: true });
    // Without a target the press does nothing.
    if (target) navigate(target.screen, target.params);
  };
  return {
    onHandleMenu,
    navigateBack,
    navigateToSignIn: () => navigate(screens.SIGNIN),
    navigateToSettings: () => navigate(screens.SETTINGS),
    navigateToLegacyProducts: () => navigate(screens.LEGACY_PRODUCTS),
    navigateToNotifications: () => navigate(screens.IN_APP_NOTIFICATIONS),
    navigateToGlobalSearch: () => navigateToGlobalSearch("", "", SearchTypes.PRODUCTS),
    onCoursePress: navigateToCourse,
    onViewAll: (entityFilter: string, header?: string) =>
      navigate(screens.VIEW_ALL, { entityFilter, header, sectionFilterKey: "", sectionFilterValue: "" }),
    onViewCategory: (category: CategoryToView) => navigate(screens.CATGORY_FILTERED_PRODUCTS, category),
    onClearCache: () => store.doClearCache(),
    onReFetchProducts: () => onReFetchProducts(store),
  };
}
export type HomeCallbacks = ReturnType<typeof homeCallbacks>;
