import { type ComponentType, useMemo } from "react";
import { fetchStatus, navigatorScreens } from "@/core/constants";
import { categoryContentTypes } from "@/core/enums";
import { type AppStore, type Connected, useAppStore, useStore } from "@/core/store";
import { navigate, type PageRoute } from "@/navigation";
import { useProductsOn } from "../products/useProductsOn";
import { type CategoryCoursesHelper, categoryCoursesHelper } from "./helpers";
import { listCallbacks } from "./listCallbacks";
import { categoryOf, listFilterOf } from "./routeParams";
import { schoolTerms } from "./schoolTerms";

const names = [
  "selectProducts",
  "selectPricing",
  "selectCourseCompletionStatsRaw",
  "selectAllCategories",
] as const;

/** The data of the category in the page's route. `category` is undefined if the category has no products. */
export function constructCategoryCoursesData(
  { products, pricing, courseCompletionStatsRaw, allCategories }: Connected<(typeof names)[number]>,
  route?: PageRoute<"categories" | "categoryFilteredProducts">,
) {
  const { fetchStatus: status, categoryData: categoriesData } = products;
  const opened = categoryOf(route);
  const isKnown = products.allProductIds.length > 0;
  const shown = allCategories[categoryContentTypes.PRODUCT]?.data.categoryList?.[opened.categoryId];
  return {
    ...schoolTerms(),
    ...listFilterOf(route),
    ...opened,
    currentCourseCategory: products.currentCourseCategory,
    categoryData: allCategories,
    categoriesData,
    category: categoriesData.categoryList[opened.categoryId],
    /** Categories without products are missing in `categoriesData`, so their names come from `allCategories`. */
    name: categoriesData.categoryList[opened.categoryId]?.categoryName ?? shown?.categoryName,
    picture: shown?.categoryImageSrc,
    coursesData: {
      courses: products.courses,
      courseCompletionStatsRaw,
      productTags: products.courseTags,
      enrolledProductTags: products.enrolledCourseTags,
    },
    pricing,
    isKnown,
    isLoading: status === fetchStatus.IDLE || status === fetchStatus.IN_PROGRESS,
    /** The error, if the products have failed to load and no products are known from an earlier response. */
    failure: status === fetchStatus.FAILED && !isKnown ? products.error : undefined,
  };
}

const categoryCallbacks = (store: AppStore) => ({
  ...listCallbacks(store),
  navigateToViewAll: (
    categoryId: number,
    entityFilter: string,
    sectionFilterKey = "",
    sectionFilterValue = "",
  ) =>
    navigate(navigatorScreens.CATEGORIES, {
      categoryId,
      entityFilter,
      sectionFilterKey,
      sectionFilterValue,
    }),
});

export interface CategoryPageProps {
  data: ReturnType<typeof constructCategoryCoursesData>;
  callbacks: ReturnType<typeof categoryCallbacks>;
  helpers: CategoryCoursesHelper;
  route?: PageRoute<"categories" | "categoryFilteredProducts">;
}

/** Connects a page to a category of the school, with callbacks for opening its products. */
export function CategoryCoursesFunction<Own extends Pick<CategoryPageProps, "route">>(
  Page: ComponentType<CategoryPageProps>,
) {
  const CategoryCoursesAdapter = ({ route }: Own) => {
    useProductsOn(route);
    const data = constructCategoryCoursesData(useStore(...names), route);
    const store = useAppStore();
    const callbacks = useMemo(() => categoryCallbacks(store), [store]);
    return <Page route={route} data={data} callbacks={callbacks} helpers={categoryCoursesHelper} />;
  };
  return CategoryCoursesAdapter;
}
