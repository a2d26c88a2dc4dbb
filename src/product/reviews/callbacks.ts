/*
 * Builds the actions of the review screens on top of the store and the navigation. Submitting,
 * deleting and opening the form ask `readData` for the product when they are called, not when they
 * are created, so one set of callbacks follows the product in view.
 */
import { navigatorScreens } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import type { AppStore } from "@/core/store";
import { reviewsRecordsPerPage } from "@/courses";
import { navigate, navigateBack } from "@/navigation";
import type { constructData } from "./constructData";
import { deleteReview, draftOf, noProduct, type Written } from "./deleteReview";
import { navigateToAddReview, navigateToAddSchoolReview } from "./navigation";

interface Further {
  currentPage: number;
  totalPages: number;
  courseId: number;
}

/** Callbacks for the screens with reviews. Those that change a review resolve after the server has responded. */
export function createReviewCallbacks(app: AppStore, readData: () => ReturnType<typeof constructData>) {
  return {
    goBack: navigateBack,
    async onSubmitReview(...written: Written) {
      const { reviewedId } = readData();
      // Compared with undefined because 0 is a valid id, that of the school.
      if (reviewedId === undefined) return noProduct;
      const [, reviewId] = written;
      const draft = draftOf(reviewedId, written);
      // A review without an id is new and is added. With the id 9, review 9 is updated.
      return reviewId ? app.doUpdateReviews({ ...draft, reviewId }) : app.doAddReviews(draft);
    },
    async onHandleDeleteReview(...written: Written) {
      const { reviewedId } = readData();
      return reviewedId === undefined ? noProduct : deleteReview(app, reviewedId, written);
    },
    goToAddReview() {
      const { reviewedId, courseId, bundleId } = readData();
      // Nothing opens while the product is unknown. The id 0 is falsy too, so the school needs its
      // own check.
      if (reviewedId) navigateToAddReview({ courseId, bundleId });
      else if (reviewedId === 0) navigateToAddSchoolReview(reviewedId);
    },
    async onLoadMoreReviews({ currentPage, totalPages, courseId }: Further) {
      KvoLogger.info("CourseReview", "refetch()", "refetching");
      // On page 1 of 3 this asks for page 2, on page 3 of 3 for nothing.
      if (currentPage === totalPages) return;
      await app.doFetchMoreReviews(courseId, currentPage + 1, reviewsRecordsPerPage, readData().sharedUserId);
    },
    onClearCache: () => app.doClearCache(),
    navigateToSettings: () => navigate(navigatorScreens.SETTINGS),
    navigateToSignIn: () => navigate(navigatorScreens.SIGNIN),
  };
}
