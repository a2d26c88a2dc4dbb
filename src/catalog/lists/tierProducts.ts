import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import type { CourseType } from "@/core/enums";
import type { BundleCourses } from "@/courses";
import type { ProductCardData } from "./AllProductCards";
import type { CardSource } from "./ProductCell";

type Failure = RequestFailure | null | undefined;

/** Props of the list with a subscription plan's products. They are a part of the product page's props. */
export interface TierProductsProps {
  data: ProductCardData & {
    /** The page's title: the name of the subscription plan from which the learner opened the page. */
    backText?: string;
    entityFilter?: string;
    seoToIdFetchStatus?: FetchStatus;
    bundleFetchStatus?: FetchStatus;
    courseFetchStatus?: FetchStatus;
    courseData: {
      bundleDetails?: { courseId?: number; bundleCourses?: BundleCourses | null } | null;
      courseDetails?: { courseId?: number } | null;
    };
    errorData: { seoToIdFetchError?: Failure; bundleError?: Failure; courseError?: Failure };
  };
  callbacks: {
    goBack(): unknown;
    errorCallbacks: { onHandleRefresh(): unknown };
    bundleCallbacks: {
      onHandleBundleButton(
        kind: CourseType,
        id: number,
        seoName?: string | null,
        isDarkMode?: boolean,
      ): unknown;
    };
  };
  helper: Pick<CardSource, "isCourseExpired" | "findTestStatus" | "calculateCourseCompletion">;
}

/** Leaves out ids of unknown products. */
export const getAvailableCourseIds = (
  ids: readonly number[] = [],
  details: Readonly<Record<number, unknown>> = {},
): number[] => ids.filter((id) => details[id]);

/** The products of a subscription plan by id, and their ids by kind. */
export function tierLists(members?: BundleCourses | null) {
  const { courses, test, testSeries } = members ?? {};
  const all = { ...courses?.coursesDetails, ...test?.testsDetails, ...testSeries?.testSeriesDetails };
  return {
    courses: all,
    courseIds: getAvailableCourseIds(courses?.coursesIds, all),
    mocktestIds: getAvailableCourseIds(test?.testsIds, all),
    testSeriesIds: getAvailableCourseIds(testSeries?.testSeriesIds, all),
  };
}

const { FAILED, IN_PROGRESS, SUCCESS } = fetchStatus;

/**
 * Returns "ready" if the products can be shown. Otherwise, returns "loading", or the error and whether a retry
 * can help.
 */
export function findTierState({ data }: Pick<TierProductsProps, "data">) {
  const { seoToIdFetchStatus, bundleFetchStatus, courseFetchStatus, errorData, courseData } = data;
  const failed = (error: Failure, canRetry: boolean) => ({ failure: error?.errorMessage, canRetry });
  if (seoToIdFetchStatus === FAILED) return failed(errorData.seoToIdFetchError, false);
  if (bundleFetchStatus === FAILED) return failed(errorData.bundleError, true);
  if (courseFetchStatus === FAILED) return failed(errorData.courseError, true);
  // `courseDetails` may still contain the course that the learner opened before, so only `bundleDetails` shows whether
  // the plan has loaded.
  if (bundleFetchStatus === IN_PROGRESS && !courseData.bundleDetails?.courseId) return "loading";
  const hasAnswer = bundleFetchStatus === SUCCESS || courseFetchStatus === SUCCESS;
  const isKnown = courseData.bundleDetails?.courseId || courseData.courseDetails?.courseId;
  return hasAnswer && isKnown ? "ready" : "loading";
}

const watched = ["seoToIdFetchStatus", "bundleFetchStatus", "courseFetchStatus"] as const;

/**
 * Whether the page with a subscription plan's products has to re-render, because one of the `watched` values
 * has changed. The page's cards read all other changes from the store themselves.
 */
export const doPassTheUpdatedPropsToChildren = (before: TierProductsProps, now: TierProductsProps): boolean =>
  watched.some((name) => before.data[name] !== now.data[name]);
