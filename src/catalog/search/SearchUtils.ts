/*
 * Defines what a page with a search reads from the store and how a hit becomes a lesson route.
 * `searchNames` lists the store members, and `SearchStore` is typed from that list.
 * `SearchUtils.constructData` gathers the search results and the page's own parts into one
 * `SearchData` object. `toLessonTarget` looks up the hit's product in the bundle or in the product
 * list to fill in the names and the type that the route needs.
 */
import type { RequestFailure } from "@/core/app-state";
import { getCustomerConfig, type SchoolFlag } from "@/core/config";
import type { FetchStatus } from "@/core/constants";
import { CourseType, SearchTypes } from "@/core/enums";
import type { Connected } from "@/core/store";
import type { NavigationState } from "@/navigation";
import type { Hits } from "../models/search";
import type { LessonTarget } from "../products/sharedNavigation";

export type SearchStore = Connected<(typeof searchNames)[number]>;

/** Selectors and actions that a page with a search needs. */
export const searchNames = [
  "selectGlobalSearchResults",
  "selectGlobalSearchFetchStatus",
  "selectGlobalSearchState",
  "selectGlobalSearchError",
  "selectGlobalSearchKeyword",
  "doFetchGlobalSearchResult",
  "selectBundleIdsForCourseSearch",
  "doGetBundleIdsForCourse",
  "selectAllProductIds",
  "selectProductsList",
  "selectSharedIsUserLoggedIn",
  "selectUserSegmentId",
  "selectCurrentBundleId",
  "selectCurrentBundleSeoTitle",
  "selectCurrentBundleDetails",
  "selectNavigationData",
  "selectNavigationCurrentScreen",
  "doSendNavChangeEvent",
] as const;

/** The props of a page with a search. The page also gets them in `searchData.allCoursesScreenData`. */
export interface PageParts<Data = unknown, Callbacks = unknown, Helpers = unknown> {
  data?: Data;
  callbacks?: Callbacks;
  helpers?: Helpers;
}

export interface SearchData<Parts extends PageParts = PageParts> extends Hits {
  navigationData: NavigationState;
  bundleIdsForCourseSearch: SearchStore["bundleIdsForCourseSearch"];
  isGlobalSearchEnabled?: SchoolFlag;
  /** The search text of the current results. */
  search: string;
  globalSearchFetchStatus: FetchStatus;
  /**
   * Both the empty string and null stand for no error, so test whether the value is truthy before
   * reading a message from it.
   */
  error: RequestFailure | "" | null;
  allCoursesScreenData: Parts;
}

export const SearchUtils = {
  constructData: <Parts extends PageParts>(store: SearchStore, parts: Parts): SearchData<Parts> => ({
    hitsData: store.globalSearchResults.hitsData,
    summary: store.globalSearchResults.summary,
    navigationData: store.navigationData,
    bundleIdsForCourseSearch: store.bundleIdsForCourseSearch,
    isGlobalSearchEnabled: getCustomerConfig().is_search_enabled,
    search: store.globalSearchKeyword || "",
    globalSearchFetchStatus: store.globalSearchFetchStatus,
    error: store.globalSearchError,
    allCoursesScreenData: parts,
  }),
};

export interface FoundLesson {
  courseId: number;
  lessonId: number;
  searchType?: SearchTypes | string;
  sectionId: number;
  /** Whether the lesson was found in the current bundle. */
  isBundleSearch?: boolean;
}

/**
 * Accepts the type as a number or as text, since both are turned into a string and parsed. A
 * missing type becomes NaN, which equals nothing, so the result is false.
 */
export const isLessonSearch = (searchType?: SearchTypes | string): boolean =>
  Number.parseInt(String(searchType), 10) === SearchTypes.LESSONS;

/** The route parameters for a search result. Only results of a lesson search open a lesson. */
export function toLessonTarget(store: SearchStore, found: FoundLesson): LessonTarget {
  const { courseId, lessonId, searchType, sectionId, isBundleSearch } = found;
  // The empty object covers a bundle whose details are not loaded. The lookups below then find no
  // product instead of throwing.
  const { courses, testSeries } = store.currentBundleDetails?.bundleCourses ?? {};
  // In a bundle the courses are searched before the test series, so a course wins if both have the
  // id. If no product is found, the route has no course name and `testSeries` is false.
  const product = isBundleSearch
    ? (courses?.coursesDetails?.[courseId] ?? testSeries?.testSeriesDetails?.[courseId])
    : store.productsList[courseId];
  // The ids start at 0 and are overwritten by the spread at the end, which has to stay last. For
  // other search types the spread adds nothing, and the target keeps 0 for the lesson, the section
  // and the course.
  return {
    backName: "",
    courseId: 0,
    bundleId: isBundleSearch ? store.currentBundleId || 0 : 0,
    courseSeo: product?.courseSeoTitle,
    bundleSeo: isBundleSearch ? store.currentBundleSeoTitle || "" : "",
    lessonId: 0,
    sectionId: 0,
    testSeries: false,
    ...(isLessonSearch(searchType) && {
      lessonId,
      sectionId,
      courseId,
      testSeries: product?.courseType === CourseType.TEST_SERIES,
    }),
  };
}
