/*
 * Bundles the actions of the store page into one object. Plain navigation is taken over from
 * `storeNavigation`, and the other actions use the app store or the given menu handler.
 */
import { SearchTypes } from "@/core/enums";
import type { AppStore } from "@/core/store";
import { navigate } from "@/navigation";
import type { OnCoursePress } from "../lists";
import { productTarget } from "../products/productTarget";
import { onReFetchProducts } from "../products/refetchProducts";
import { navigateToGlobalSearch } from "../products/sharedNavigation";
import { storeNavigation } from "./storeNavigation";

export function storeCallbacks(store: AppStore, onHandleMenu: () => void) {
  // Taken out of the rest, so that the screens get this function only as `onshowAllCourse`.
  const { navigateToViewAll: onshowAllCourse, ...navigation } = storeNavigation;
  const navigateToCourse: OnCoursePress = (courseType, id, isDarkMode) => {
    // Product and learner are read at the time of the press, so the callback doesn't hold on to
    // old values. If no target results, the press does nothing.
    const product = store.selectProductsList()[id];
    const groupPage = { learner: store.selectSignedInLearner(), isDarkMode };
    const target = productTarget({ courseType, id, product, groupPage });
    if (target) navigate(target.screen, target.params);
  };
  return {
    ...navigation,
    onshowAllCourse,
    onHandleMenu,
    navigateToCourse,
    navigateToGlobalSearch: () => navigateToGlobalSearch("", "", SearchTypes.PRODUCTS),
    onClearCache: () => store.doClearCache(),
    onReFetchProducts: () => onReFetchProducts(store),
  };
}
export type StoreCallbacks = ReturnType<typeof storeCallbacks>;
