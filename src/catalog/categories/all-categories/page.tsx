import { navigatorScreens } from "@/core/constants";
import { useStore } from "@/core/store";
import { navigate, navigateBack, navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import type { Category } from "../../models/products";
import { AllCategories } from "./AllCategories";

const AllCategoriesScreen = templateSelector("AllCategories", { default: AllCategories });

const callbacks = {
  navigateBack,
  onPress: ({ id, categoryCustomName }: Category) =>
    navigate(navigatorScreens.CATGORY_FILTERED_PRODUCTS, {
      navigationId: Date.now(),
      categoryId: id,
      categoryCustomName,
    }),
};

function AllCategoriesPage() {
  const { categoryList, categoryOrder } = useStore("selectCategoryData").categoryData;
  // The order may still name a category that the school has given up.
  const categories = categoryOrder.flatMap((id) => categoryList[id] ?? []);
  return <AllCategoriesScreen data={{ categories }} callbacks={callbacks} />;
}

export default navigationGate(AllCategoriesPage);
