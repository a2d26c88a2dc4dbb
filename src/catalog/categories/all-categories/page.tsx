import { useEffect, useMemo } from "react";
import { navigatorScreens } from "@/core/constants";
import { type AppStore, useAppStore, useStore } from "@/core/store";
import { navigate, navigateBack, navigationGate } from "@/navigation";
import { categoryContentTypes } from "@/ui-mobile/enums";
import { templateSelector } from "@/ui-mobile/templates";
import type { WidgetCategory } from "../../models/categories";
import { AllCategories } from "./AllCategories";

const AllCategoriesScreen = templateSelector("AllCategories", { default: AllCategories });

const callbacksFor = (store: AppStore) => ({
  navigateBack,
  onPress: ({ id, categoryCustomName }: WidgetCategory) =>
    navigate(navigatorScreens.CATGORY_FILTERED_PRODUCTS, {
      categoryId: id,
      categoryCustomName,
    }),
  onRefetch: () => store.doFetchAllCategoryList(store.selectUserSegmentId(), categoryContentTypes.PRODUCT),
});

function AllCategoriesPage() {
  const store = useAppStore();
  const callbacks = useMemo(() => callbacksFor(store), [store]);
  const { allCategories: categoriesData } = useStore("selectAllCategories");
  const isMissing = !categoriesData[categoryContentTypes.PRODUCT];
  // A learner who comes from a widget of posts has only the categories of posts in the store.
  useEffect(() => {
    if (isMissing) void callbacks.onRefetch();
  }, [isMissing, callbacks]);
  return <AllCategoriesScreen data={{ categoriesData }} callbacks={callbacks} />;
}

export default navigationGate(AllCategoriesPage);
