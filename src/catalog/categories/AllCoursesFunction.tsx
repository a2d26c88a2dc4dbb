import { type ComponentType, useMemo } from "react";
import { getCustomerConfig } from "@/core/config";
import { type Connected, useAppStore, useStore } from "@/core/store";
import { findTestStatus } from "@/courses";
import { navigate, navigateBack, type PageRoute } from "@/navigation";
import type { OnCoursePress } from "../lists/models";
import { calculateCourseCompletion, isCourseExpired } from "../lists/productUtils";
import { productTarget } from "../products/productTarget";
import { onReFetchProducts } from "../products/refetchProducts";

const names = [
  "selectAllProductIds",
  "selectPricing",
  "selectProductsFetchStatus",
  "selectProductsError",
  "selectProductsList",
  "selectEnrolledCourses",
  "selectUnEnrolledCourses",
  "selectAllEnrolledIds",
  "selectLegacyProducts",
  "selectProductTags",
  "selectEnrolledProductTags",
  "selectCourseCompletionStatsRaw",
  "selectSharedIsUserLoggedIn",
  "selectUserSegmentId",
] as const;

export function constructAllCoursesData(store: Connected<(typeof names)[number]>) {
  const { pricing_model, CURRENCY } = getCustomerConfig();
  return {
    productsFetchStatus: store.productsFetchStatus,
    productsError: store.productsError,
    isSubscriptionMode: pricing_model === "subscription_type",
    isOTPMode: pricing_model === "one_time_payment",
    pricingModel: pricing_model,
    currency: CURRENCY,
    sharedIsUserLoggedIn: store.sharedIsUserLoggedIn,
    pricing: store.pricing,
    coursesData: {
      allProductIds: store.allProductIds,
      courses: store.productsList,
      enrolledCourses: store.enrolledCourses,
      unEnrolledCourses: store.unEnrolledCourses,
      allEnrolledIds: store.allEnrolledIds,
      legacyProducts: store.legacyProducts,
      productTags: store.productTags,
      enrolledProductTags: store.enrolledProductTags,
      courseCompletionStatsRaw: store.courseCompletionStatsRaw,
    },
  };
}
export type AllCoursesData = ReturnType<typeof constructAllCoursesData>;

const helpers = { findTestStatus, calculateCourseCompletion, isCourseExpired };
export type AllCoursesHelper = typeof helpers;

export interface AllCoursesCallbacks {
  navigateBack: () => unknown;
  navigateToCourse: OnCoursePress;
  onReFetchProducts: () => Promise<void>;
}

function useCallbacks(): AllCoursesCallbacks {
  const store = useAppStore();
  return useMemo(
    () => ({
      navigateBack,
      navigateToCourse(courseType, id, isDarkMode) {
        const product = store.selectProductsList()[id];
        const groupPage = { learner: store.selectSignedInLearner(), isDarkMode };
        const target = productTarget({ courseType, id, product, groupPage });
        if (target) navigate(target.screen, target.params);
      },
      onReFetchProducts: () => onReFetchProducts(store),
    }),
    [store],
  );
}

export interface AllCoursesProps {
  data: AllCoursesData;
  callbacks: AllCoursesCallbacks;
  helpers: AllCoursesHelper;
  route?: PageRoute;
}

/** Gives a page all products of the school, and what a tap on one does. */
export function AllCoursesFunction(Page: ComponentType<AllCoursesProps>) {
  const AllCoursesAdapter = ({ route }: { route?: PageRoute }) => {
    const data = constructAllCoursesData(useStore(...names));
    return <Page route={route} data={data} callbacks={useCallbacks()} helpers={helpers} />;
  };
  return AllCoursesAdapter;
}
