import type { AppStore } from "@/core/store";
import { navigate } from "@/navigation";
import type { OnCoursePress } from "../lists";
import { productTarget } from "../products/productTarget";

/** Opens a product from the lists of all products and of categories. */
export const openListed =
  (store: AppStore): OnCoursePress =>
  (courseType, id, isDarkMode) => {
    const product = store.selectProductsList()[id];
    const groupPage = { learner: store.selectSignedInLearner(), isDarkMode };
    const target = productTarget({ courseType, id, product, groupPage });
    if (target) navigate(target.screen, target.params);
  };
