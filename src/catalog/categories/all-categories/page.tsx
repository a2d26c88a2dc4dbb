/*
 * Connects the category list to the store and to navigation. The route decides the content type,
 * which selects both the data to show and what a press does: a product category opens its
 * products, a post category opens the news feed. Categories that the store lacks are requested on
 * opening.
 */
import { useEffect, useMemo } from "react";
import { navigatorScreens as screens } from "@/core/constants";
import { type CategoryContentTypes, categoryContentTypes } from "@/core/enums";
import { type AppStore, useAppStore, useStore } from "@/core/store";
import { navigate, navigateBack, navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import type { WidgetCategory } from "../../models/categories";
import { AllCategories } from "./AllCategories";

const AllCategoriesScreen = templateSelector("AllCategories", { default: AllCategories });

const { PRODUCT, POST } = categoryContentTypes;

const callbacksFor = (store: AppStore, contentType: CategoryContentTypes) => ({
  navigateBack,
  onPress: ({ id, categoryCustomName }: WidgetCategory) => {
    if (contentType === PRODUCT)
      return navigate(screens.CATGORY_FILTERED_PRODUCTS, { categoryId: id, categoryCustomName });
    // The feed route gets no parameters, so the category is put in the store before the feed
    // opens.
    store.doSetCurrentFeedsSelectedCategory(id);
    return navigate(screens.NEWSFEED);
  },
  onRefetch: () => store.doFetchAllCategoryList(store.selectUserSegmentId(), contentType),
});

/**
 * Shows the categories of products or of posts, depending on the widget that opened the page. Links open the
 * categories of products.
 */
function AllCategoriesPage({ route }: PageProps<typeof screens.VIEW_ALL_CATEGORIES>) {
  // `Number` also accepts a numeric string from a link. A missing parameter gives NaN, which falls
  // back to products.
  const contentType = Number(route.params?.contentType) === POST ? POST : PRODUCT;
  const store = useAppStore();
  const callbacks = useMemo(() => callbacksFor(store, contentType), [store, contentType]);
  const { allCategories: categoriesData } = useStore("selectAllCategories");
  // Only a missing entry triggers the request. An entry whose request has failed counts as
  // present, and the learner repeats it through `onRefetch`.
  const isMissing = !categoriesData[contentType];
  useEffect(() => {
    if (isMissing) void callbacks.onRefetch();
  }, [isMissing, callbacks]);
  return <AllCategoriesScreen data={{ categoriesData, contentType }} callbacks={callbacks} />;
}

export default navigationGate(AllCategoriesPage);
