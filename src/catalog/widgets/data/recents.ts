import {
  type CacheRestoreState,
  cacheRestoreState,
  type FetchStatus,
  fetchStatus,
  type ValueOf,
} from "@/core/constants";
import {
  bundleTypes,
  type CourseDetails,
  DEFAULT_ALLOWED_RECENT_COURSES,
  type RecentAccess,
  recentsBundleState,
} from "@/courses";
import type { RecentDetails, RecentProduct, Unkept } from "../../models/recents";
import type { RecentWidgetParams } from "../../models/widgets";

export interface AllRecentProducts {
  recentProducts: Record<number, RecentProduct>;
  /** Keys of `recentProducts`. The most recently opened product comes first. */
  recentProductOrder: number[];
  recentBundleState: ValueOf<typeof recentsBundleState>;
  shouldLoadRecentProducts: boolean;
  widgetParams: RecentWidgetParams;
  fetchStatus: FetchStatus;
  error: string;
  cacheRestoreState: CacheRestoreState;
  /** The maximum length of the list when it was last read from the storage. */
  recentProductLength?: number;
}

type RecentList = Pick<AllRecentProducts, "recentProducts" | "recentProductOrder">;

export const noRecents: AllRecentProducts = {
  recentProducts: {},
  recentProductOrder: [],
  recentBundleState: recentsBundleState.IDLE,
  shouldLoadRecentProducts: false,
  widgetParams: {},
  fetchStatus: fetchStatus.IDLE,
  error: "",
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
};

/** How many recently opened products the widget shows. */
export const lengthOf = ({ numOfRecentCourseShown }: RecentWidgetParams): number =>
  numOfRecentCourseShown || DEFAULT_ALLOWED_RECENT_COURSES;

const unkept: Record<Unkept, true> = {
  sections: true,
  lessons: true,
  curriculumData: true,
  bundleCourses: true,
  codeChallenges: true,
  joinLink: true,
  trialContentSignedUrl: true,
  paidContentSignedUrl: true,
  liveContentSignedUrl: true,
  trialDownloadSignedUrl: true,
  paidDownloadSignedUrl: true,
  signedUrlAuthToken: true,
};

const toDetails = (details?: CourseDetails | null): RecentDetails | null =>
  details
    ? (Object.fromEntries(Object.entries(details).filter(([name]) => !(name in unkept))) as RecentDetails)
    : null;

interface Completion {
  courseCompletionData?: Record<number, number[] | undefined> | null;
}

function toRecentProduct(access: RecentAccess): RecentProduct {
  const completed = (access.courseCompletionStats as Completion | null)?.courseCompletionData?.[
    access.courseId
  ];
  return {
    ...access,
    currentBundleDetails: toDetails(access.currentBundleDetails),
    currentCourseDetails: toDetails(access.currentCourseDetails),
    courseCompletionStats: { courseCompletionData: completed ? { [access.courseId]: completed } : {} },
  };
}

/**
 * The id under which a recently opened product is stored. For a course that was opened inside a product
 * bundle, this is the id of the bundle.
 */
const keyOf = ({ bundleId, courseId, currentCourseDetails }: RecentAccess): number =>
  bundleId && currentCourseDetails?.bundleType === bundleTypes.PRODUCT_BUNDLE ? bundleId : courseId;

/** Returns the list with only its first `length` products. */
export const setRecentProductList = (
  { recentProducts, recentProductOrder }: RecentList,
  length: number,
): RecentList => {
  const order = recentProductOrder.slice(0, length);
  return {
    recentProducts: Object.fromEntries(order.map((key) => [key, recentProducts[key]])),
    recentProductOrder: order,
  };
};

/** Adds a product to the start of the list. */
export function setRecentProductsData(
  state: RecentList & Pick<AllRecentProducts, "widgetParams">,
  access: RecentAccess,
): RecentList {
  const key = keyOf(access);
  const recentProductOrder = [key, ...state.recentProductOrder.filter((other) => other !== key)];
  const recentProducts = { ...state.recentProducts, [key]: toRecentProduct(access) };
  return setRecentProductList({ recentProducts, recentProductOrder }, lengthOf(state.widgetParams));
}
