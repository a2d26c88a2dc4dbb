/*
 * Looks up the pressed product in the store, has productTarget choose a screen and its parameters,
 * and navigates there. The store is read at each press, not when the callback is created.
 */
import type { AppStore } from "@/core/store";
import { navigate } from "@/navigation";
import type { OnCoursePress } from "../lists";
import { productTarget } from "../products/productTarget";

/** Returns the `onCoursePress` callback for pages that list the school's products. */
export const openListed =
  (store: AppStore): OnCoursePress =>
  (courseType, id, isDarkMode) => {
    const product = store.selectProductsList()[id];
    const groupPage = { learner: store.selectSignedInLearner(), isDarkMode };
    const target = productTarget({ courseType, id, product, groupPage });
    // Without a target, the press does nothing.
    if (target) navigate(target.screen, target.params);
  };
