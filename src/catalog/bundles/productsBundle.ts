import { type RequestFailure, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import {
  cacheRestoreState,
  FETCH_TIME_INTERVAL,
  type FetchStatus,
  fetchStatus,
  notifications,
  OS,
  navigatorScreens as screens,
} from "@/core/constants";
import { setPersistDataToDirty } from "@/core/http";
import { type Action, type Bundle, createSelector } from "@/core/store";
import { API_URLS, coursesActions as actions, pricingActions } from "@/courses";
import type { CourseDetails, CoursesIds, ProductsData, ProductTagLists } from "../models/products";
import type { CatalogAnswer, PricingsAnswer } from "../products/answers";
import { noProducts, setProductsDetails } from "../products/productList";

declare global {
  interface StoreStates {
    productsData: ProductsData;
  }
  interface StoreSelectors {
    selectProducts: ProductsData;
    selectProductsList: Record<number, CourseDetails>;
    selectProductsFetchStatus: FetchStatus;
    selectProductsError: RequestFailure | null;
    selectAllProductIds: number[];
    selectAllEnrolledIds: number[];
    selectEnrolledCourses: CoursesIds;
    selectUnEnrolledCourses: CoursesIds;
    selectLegacyProducts: ProductsData["legacyCourses"];
    selectProductTags: ProductTagLists;
    selectEnrolledProductTags: ProductTagLists;
    selectCategoryData: ProductsData["categoryData"];
    selectCurrentCourseCategory: ProductsData["currentCourseCategory"];
    selectSegmentData: ProductsData["segmentData"];
  }
  interface StoreActions {
    /** Without a segment, that of the learner counts. */
    doFetchProducts(isSignedIn?: boolean, segmentId?: number | null): Promise<void>;
    /** Has everything fetched anew; what is stored still serves where the network does not. */
    doClearCache(): Promise<void>;
  }
}

const restored = () => ({ ...noProducts(), cacheRestoreState: cacheRestoreState.RESTORED });

function afterNavigation(state: ProductsData, { currentScreen, prevScreen, params }: Action): ProductsData {
  const slug = currentScreen === screens.CATEGORIES ? (params?.categoryCustomName ?? null) : null;
  const isOtherSegment = currentScreen === screens.STORE && prevScreen === screens.SEGMENT_BOARD;
  if (slug === state.currentCourseCategory.categoryCustomName && !isOtherSegment) return state;
  return {
    ...state,
    currentCourseCategory: { categoryCustomName: slug },
    isDirtyData: state.isDirtyData || isOtherSegment,
  };
}

function reducer(state: ProductsData = noProducts(), action: Action): ProductsData {
  switch (action.type) {
    case actions.COURSES_FETCH:
      // What changes from now on is not in the answer.
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS, isDirtyData: false };
    case actions.COURSES_FETCH_SUCCESS:
      return {
        ...setProductsDetails(action.response, state.currentCourseCategory),
        isDirtyData: state.isDirtyData,
      };
    case actions.COURSES_FETCH_FAILED:
      return { ...state, fetchStatus: fetchStatus.FAILED, error: action.error };
    case notifications.COURSE_PURCHASED:
      return { ...state, isDirtyData: true, cacheRestoreState: cacheRestoreState.RESTORED };
    case notifications.USER_SIGNEDIN:
    case notifications.USER_SIGNEDOUT:
    case notifications.CLEAR_CACHE:
    case notifications.DATA_EXPIRED:
      return restored();
    case notifications.NAVIGATION_CHANGED:
      return afterNavigation(state, action);
    default:
      return state;
  }
}

interface Answers {
  response: CatalogAnswer;
  productPricings: PricingsAnswer;
}

const showingScreens: string[] = [
  screens.HOME,
  screens.STORE,
  screens.CATEGORIES,
  screens.PRACTISE,
  screens.TESTS,
  screens.CLASSES,
  screens.CATGORY_FILTERED_PRODUCTS,
  screens.GLOBAL_SEARCH,
  screens.COURSE_DETAILS,
  screens.SUBSCRIPTION_PLANS,
  screens.VIEW_ALL,
  screens.VIEW_ALL_CATEGORIES,
  screens.FAVOURITES,
  screens.COURSES_LIBRARY,
];

/** The school's products. */
export const productsBundle = (): Bundle => ({
  name: "productsData",
  getReducer: () => reducer,
  selectProducts: (state) => state.productsData,
  selectProductsList: (state) => state.productsData.courses,
  selectProductsFetchStatus: (state) => state.productsData.fetchStatus,
  selectProductsError: (state) => state.productsData.error,
  selectAllProductIds: (state) => state.productsData.allProductIds,
  selectAllEnrolledIds: (state) => state.productsData.allEnrolledIds,
  selectEnrolledCourses: (state) => state.productsData.enrolledCourses,
  selectUnEnrolledCourses: (state) => state.productsData.unEnrolledCourses,
  selectLegacyProducts: (state) => state.productsData.legacyCourses,
  selectProductTags: (state) => state.productsData.courseTags,
  selectEnrolledProductTags: (state) => state.productsData.enrolledCourseTags,
  selectCategoryData: (state) => state.productsData.categoryData,
  selectCurrentCourseCategory: (state) => state.productsData.currentCourseCategory,
  selectSegmentData: (state) => state.productsData.segmentData,

  doFetchProducts: (_isSignedIn, segmentId) => (context) => {
    const config = getCustomerConfig();
    const segment = segmentId || context.store.selectUserSegmentId();
    const params = {
      is_from_classroom: true,
      school_id: config.SCHOOL_ID,
      device_type: OS,
      ...(segment && config.segment_enabled && { segment_id: segment }),
    };
    return run<Answers>(context, {
      start: { type: actions.COURSES_FETCH, params },
      key: [segment],
      request: async () => {
        const [products, pricings] = await Promise.all([
          context.httpApi.get<CatalogAnswer>(API_URLS.COURSE_URL, params),
          context.httpApi.get<PricingsAnswer>(API_URLS.PRODUCT_PRICING_URL, params),
        ]);
        return {
          ...products,
          isOutdated: products.isOutdated || pricings.isOutdated,
          response: { response: products.response, productPricings: pricings.response },
        };
      },
      succeed: ({ response, productPricings }) => {
        // Prices first: a product that shows has its price.
        context.dispatch({ type: pricingActions.SET_PRICING_MODEL, response, productPricings });
        return { type: actions.COURSES_FETCH_SUCCESS, response, productPricings };
      },
      fail: (error) => ({ type: actions.COURSES_FETCH_FAILED, error }),
    });
  },
  doClearCache:
    () =>
    async ({ dispatch }) => {
      await setPersistDataToDirty();
      dispatch({ type: notifications.CLEAR_CACHE });
    },

  reactShouldFetchProductBundleData: createSelector(
    "selectProducts",
    "selectAppTime",
    "selectNavigationCurrentScreen",
    "selectCanInternetFetchApiData",
    "selectUserSegmentId",
    "selectSharedIsUserLoggedIn",
    "selectViewerLocation",
    (held, now, screen, isNetworkGood, segmentId, isSignedIn, location) => {
      if (!location || !showingScreens.includes(screen ?? "")) return undefined;
      const isOld = now - held.lastFetchTime > FETCH_TIME_INTERVAL && isNetworkGood;
      const isDue =
        held.fetchStatus === fetchStatus.IDLE ||
        (held.fetchStatus === fetchStatus.SUCCESS && (held.isDirtyData || isOld));
      return isDue ? { actionCreator: "doFetchProducts", args: [Boolean(isSignedIn), segmentId] } : undefined;
    },
  ),
});
