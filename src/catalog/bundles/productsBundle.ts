import type { RequestFailure } from "@/core/app-state";
import { cacheRestoreState, type FetchStatus, fetchStatus, notifications } from "@/core/constants";
import { setPersistDataToDirty } from "@/core/http";
import { type Bundle, stateBundle } from "@/core/store";
import type { CourseDetails, CoursesIds, ProductsData, ProductTagLists } from "../models/products";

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
    selectUnEnrolledCourses: CoursesIds;
  }
  interface StoreActions {
    /** Has everything fetched anew; what is stored still serves where the network does not. */
    doClearCache(): Promise<void>;
  }
}

const noIds = (): CoursesIds => ({
  courseIds: [],
  mockTestIds: [],
  bundleIds: [],
  testSeriesIds: [],
  telegramIds: [],
  ebookIds: [],
  podcastIds: [],
  webinarIds: [],
  digitalProductIds: [],
  batchIds: [],
});

const noTags = (): ProductTagLists => ({
  courseTags: [],
  mockTestTags: [],
  bundleTags: [],
  testSeriesTags: [],
  telegramTags: [],
  ebookTags: [],
  podcastTags: [],
  webinarTags: [],
  digitalProductTags: [],
  batchTags: [],
});

const noProducts = (): ProductsData => ({
  courses: {},
  enrolledCourses: noIds(),
  unEnrolledCourses: noIds(),
  legacyCourses: { bundleIds: [], courseIds: [], mockTestIds: [], testSeriesIds: [] },
  allProductIds: [],
  allEnrolledIds: [],
  courseTags: noTags(),
  enrolledCourseTags: noTags(),
  categoryData: { categoryList: {}, categoryOrder: [] },
  currentCourseCategory: { categoryCustomName: null },
  segmentData: { segment: null, productOrder: null },
  fetchStatus: fetchStatus.SUCCESS,
  isDirtyData: false,
  lastFetchTime: 0,
  error: null,
  cacheRestoreState: cacheRestoreState.RESTORED,
});

/** The school's products. */
export const productsBundle = (): Bundle => ({
  ...stateBundle("productsData", noProducts()),
  selectProducts: (state) => state.productsData,
  selectProductsList: (state) => state.productsData.courses,
  selectProductsFetchStatus: (state) => state.productsData.fetchStatus,
  selectProductsError: (state) => state.productsData.error,
  selectAllProductIds: (state) => state.productsData.allProductIds,
  selectUnEnrolledCourses: (state) => state.productsData.unEnrolledCourses,
  doClearCache:
    () =>
    async ({ dispatch }) => {
      await setPersistDataToDirty();
      dispatch({ type: notifications.CLEAR_CACHE });
    },
});
