import type { AppStore } from "@/core/store";
import { navigateBack } from "@/navigation";
import { courseWays } from "../features/courseWays";
import { deleteReview } from "../reviews/deleteReview";
import { reviewLinks } from "../reviews/useReviewLinks";
import type { CourseFeatureCallbacks } from "./model";

/**
 * Callbacks that open a product's features, such as FAQs and reviews, or change whether the product is a
 * favourite.
 */
export const createFeatureCallbacks = (app: AppStore): CourseFeatureCallbacks => ({
  ...courseWays,
  ...reviewLinks(app),
  onHandleDeleteReview: (userName, reviewId, comment, rating, courseId) =>
    deleteReview(app, courseId, [userName, reviewId, comment, rating]),
  navigateBack,
  onHandleFavourite(courseId, favouriteId) {
    void (favouriteId
      ? app.doDeleteFavouritesCourse(favouriteId, courseId)
      : app.doAddFavoritesCourse(courseId));
  },
  getFavouriteId: (courseId) => app.selectFavouriteData().favouriteIdList[courseId],
});
