import { navigatorScreens } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import type { AppStore } from "@/core/store";
import { encodeServerData } from "@/core/utils";
import { reviewsRecordsPerPage } from "@/courses";
import { navigate, navigateBack } from "@/navigation";
import type { Refusal } from "@/ui-mobile/calls";
import type { constructData } from "./constructData";
import { navigateToAddReview, navigateToAddSchoolReview } from "./navigation";

interface Further {
  currentPage: number;
  totalPages: number;
  courseId: number;
}

type Written = [
  userName: string | null,
  reviewId: number | undefined,
  comment: string,
  rating: string | number,
];

/** A review without a product would be one of the school. */
const noProduct: Refusal = { message: "" };

const visit = (route: string) => navigate(route, { navigationId: Date.now() });

/** What the screens about reviews can do. Writes end once the server has answered. */
export function createCallbacks(app: AppStore, readData: () => ReturnType<typeof constructData>) {
  const draftOf = (course_id: number, [userName, , comment, rating]: Written) => ({
    course_id,
    userName: userName ?? "",
    comment,
    rating: String(rating),
  });
  return {
    goBack: navigateBack,
    async onSubmitReview(...written: Written) {
      const { reviewedId } = readData();
      if (reviewedId === undefined) return noProduct;
      const [, reviewId] = written;
      const draft = draftOf(reviewedId, written);
      return reviewId ? app.doUpdateReviews({ ...draft, reviewId }) : app.doAddReviews(draft);
    },
    async onHandleDeleteReview(...written: Written) {
      const { reviewedId, sharedUserId } = readData();
      const [userName, reviewId, comment] = written;
      if (!reviewId || reviewedId === undefined) return noProduct;
      const draft = { ...draftOf(reviewedId, written), comment: encodeServerData(comment), reviewId };
      const refusal = await app.doDeleteReview(draft);
      // Asked for any earlier, the list would still hold the review.
      if (!refusal) void app.doFetchReviews(reviewedId, 1, reviewsRecordsPerPage, userName, sharedUserId);
      return refusal;
    },
    goToAddReview() {
      const { reviewedId, courseId, bundleId } = readData();
      if (reviewedId) navigateToAddReview({ courseId, bundleId });
      else if (reviewedId === 0) navigateToAddSchoolReview(reviewedId);
    },
    async onLoadMoreReviews({ currentPage, totalPages, courseId }: Further) {
      KvoLogger.info("CourseReview", "refetch()", "refetching");
      if (currentPage === totalPages) return;
      await app.doFetchMoreReviews(courseId, currentPage + 1, reviewsRecordsPerPage, readData().sharedUserId);
    },
    onClearCache: () => app.doClearCache(),
    navigateToSettings: () => visit(navigatorScreens.SETTINGS),
    navigateToSignIn: () => visit(navigatorScreens.SIGNIN),
  };
}
