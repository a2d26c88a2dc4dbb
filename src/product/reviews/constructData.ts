import { getCustomerConfig } from "@/core/config";
import { COURSE_ID_FOR_SCHOOL_REVIEW, navigatorScreens } from "@/core/constants";
import { EnrollmentState } from "@/core/enums";
import { getAppDisplayVersion } from "@/core/utils";
import type { SetReviewDetails } from "@/courses";
import { getNavigationConfigs, type PageRoute } from "@/navigation";

/** Values of the store. Each name is the name of the selector without "select". */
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

/** Whether a page is about the school instead of a product. The review form then has the id 0 in its route. */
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
    /** Id of the product that a new review is about, or 0 for the school. Undefined until the product is known. */
    reviewedId: isSchool ? COURSE_ID_FOR_SCHOOL_REVIEW : courseId || bundleId || undefined,
    /** The number of stars that the learner has pressed on the previous page. */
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
