import { type ComponentType, useMemo } from "react";
import { type Connected, useAppStore, useStore } from "@/core/store";
import { isMacApp } from "@/core/utils";
import type { PageRoute } from "@/navigation";
import { useProductsOn } from "../products/useProductsOn";
import { type AllCoursesHelper, allCoursesHelper } from "./helpers";
import { type ListCallbacks, listCallbacks } from "./listCallbacks";
import { headerOf, listFilterOf } from "./routeParams";
import { schoolTerms } from "./schoolTerms";

const names = [
  "selectProducts",
  "selectPricing",
  "selectCourseCompletionStatsRaw",
  "selectSharedIsUserLoggedIn",
  "selectEnrolledCourseData",
  "selectEnrolledMockTestData",
  "selectEnrolledTestSeriesData",
  "selectEnrolledBundleData",
  "selectEnrolledTelegramData",
  "selectEnrolledEbookData",
  "selectEnrolledPodcastData",
  "selectEnrolledWebinarData",
  "selectEnrolledDigitalProductData",
  "selectEnrolledProductsData",
  "selectEnrolledBatchData",
  "selectUnEnrolledCourseData",
  "selectUnEnrolledMockTestData",
  "selectUnEnrolledTestSeriesData",
  "selectUnEnrolledBundleData",
  "selectUnEnrolledTelegramData",
  "selectUnEnrolledEbookData",
  "selectUnEnrolledPodcastData",
  "selectUnEnrolledWebinarData",
  "selectUnEnrolledDigitalProductData",
  "selectUnEnrolledProductsData",
  "selectUnEnrolledBatchData",
] as const;

export function constructAllCoursesData(store: Connected<(typeof names)[number]>, route?: PageRoute) {
  const { products } = store;
  return {
    ...schoolTerms(),
    ...listFilterOf(route),
    headerText: headerOf(route),
    products,
    productsFetchStatus: products.fetchStatus,
    productsError: products.error,
    sharedIsUserLoggedIn: store.sharedIsUserLoggedIn,
    pricing: store.pricing,
    isMacApp: isMacApp(),
    coursesData: {
      allProductIds: products.allProductIds,
      courses: products.courses,
      enrolledCourses: products.enrolledCourses,
      unEnrolledCourses: products.unEnrolledCourses,
      enrolledCourseData: store.enrolledCourseData,
      enrolledMockTestData: store.enrolledMockTestData,
      enrolledTestSeriesData: store.enrolledTestSeriesData,
      enrolledBundleData: store.enrolledBundleData,
      enrolledTelegramData: store.enrolledTelegramData,
      enrolledEbookData: store.enrolledEbookData,
      enrolledPodcastData: store.enrolledPodcastData,
      enrolledWebinarData: store.enrolledWebinarData,
      enrolledDigitalProductData: store.enrolledDigitalProductData,
      enrolledProductsData: store.enrolledProductsData,
      enrolledBatchData: store.enrolledBatchData,
      unEnrolledCourseData: store.unEnrolledCourseData,
      unEnrolledMockTestData: store.unEnrolledMockTestData,
      unEnrolledTestSeriesData: store.unEnrolledTestSeriesData,
      unEnrolledBundleData: store.unEnrolledBundleData,
      unEnrolledTelegramData: store.unEnrolledTelegramData,
      unEnrolledEbookData: store.unEnrolledEbookData,
      unEnrolledPodcastData: store.unEnrolledPodcastData,
      unEnrolledWebinarData: store.unEnrolledWebinarData,
      unEnrolledDigitalProductData: store.unEnrolledDigitalProductData,
      unEnrolledProductsData: store.unEnrolledProductsData,
      unEnrolledBatchData: store.unEnrolledBatchData,
      allEnrolledIds: products.allEnrolledIds,
      legacyProducts: products.legacyCourses,
      productTags: products.courseTags,
      enrolledProductTags: products.enrolledCourseTags,
      courseCompletionStatsRaw: store.courseCompletionStatsRaw,
    },
  };
}
export type AllCoursesData = ReturnType<typeof constructAllCoursesData>;

export interface AllCoursesProps {
  data: AllCoursesData;
  callbacks: ListCallbacks;
  helpers: AllCoursesHelper;
  route?: PageRoute;
}

/** Gives a page all products of the school, and what a tap on one does. */
export function AllCoursesFunction(Page: ComponentType<AllCoursesProps>) {
  const AllCoursesAdapter = ({ route }: { route?: PageRoute }) => {
    useProductsOn(route);
    const data = constructAllCoursesData(useStore(...names), route);
    const store = useAppStore();
    const callbacks = useMemo(() => listCallbacks(store), [store]);
    return <Page route={route} data={data} callbacks={callbacks} helpers={allCoursesHelper} />;
  };
  return AllCoursesAdapter;
}
