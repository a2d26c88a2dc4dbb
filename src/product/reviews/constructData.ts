import { getCustomerConfig } from "@/core/config";
import { COURSE_ID_FOR_SCHOOL_REVIEW, navigatorScreens } from "@/core/constants";
import { EnrollmentState } from "@/core/enums";
import { getAppDisplayVersion } from "@/core/utils";
import type { SetReviewDetails } from "@/courses";
import { getNavigationConfigs, type PageRoute } from "@/navigation";

/** What the store knows, by the names under which it gives it. */
export interface ReviewStore {
  currentReviewData: SetReviewDetails | null;
  schoolReviewData: SetReviewDetails | undefined;
  currentCourseId: number;
  currentBundleId: number;
  userEnrollmentState: EnrollmentState;
  sharedUserId: number;
  sharedUserName: string | null;
  sharedIsUserLoggedIn: boolean;
  sharedUserProfilePhoto: string | null;
}

/** Whether a page is about the school itself: its form says so with an id of 0. */
const isAboutSchool = ({ name, params }: PageRoute): boolean =>
  name === navigatorScreens.SCHOOL_REVIEW ||
  (params?.id !== undefined && params.id !== null && Number(params.id) === COURSE_ID_FOR_SCHOOL_REVIEW);

const starsIn = ({ params }: PageRoute): number => {
  const stars = params?.reviewData;
  return typeof stars === "number" && stars >= 1 && stars <= 5 ? Math.floor(stars) : 0;
};

export function constructData(store: ReviewStore, route: PageRoute) {
  const { currentCourseId: courseId, currentBundleId: bundleId, sharedIsUserLoggedIn } = store;
  const isSchool = isAboutSchool(route);
  return {
    COURSE_ID_FOR_SCHOOL_REVIEW,
    /** What a review written here is about; nothing while the product isn't known. */
    reviewedId: isSchool ? COURSE_ID_FOR_SCHOOL_REVIEW : courseId || bundleId || undefined,
    /** The stars that the learner has pressed on the page before. */
    chosenStars: starsIn(route),
    isDrawerEnabled: getNavigationConfigs(sharedIsUserLoggedIn).drawerConfig.isDrawerRequired,
    customerConfig: getCustomerConfig(),
    courseId,
    bundleId,
    sharedUserId: store.sharedUserId,
    sharedUserName: store.sharedUserName,
    reviewData: isSchool ? store.schoolReviewData : store.currentReviewData,
    schoolReviewData: store.schoolReviewData,
    isUserPurchased: store.userEnrollmentState === EnrollmentState.PURCHASED,
    userData: { sharedIsUserLoggedIn, sharedUserProfilePhoto: store.sharedUserProfilePhoto },
    appDisplayVersion: getAppDisplayVersion(),
  };
}
