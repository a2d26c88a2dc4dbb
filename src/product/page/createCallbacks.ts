/*
 * Assembles the object of callbacks that a product's screens receive: the learning and payment
 * groups are spread in first, then navigation, likes, error handling and store actions are added.
 * Because the spreads come first, a key written out below them replaces one of the same name.
 * `navigationData` is a value and not a function, so it is selected once, when the object is
 * created.
 */
import { fetchStatus, likeContentTypes } from "@/core/constants";
import type { AppStore } from "@/core/store";
import type { PageRoute } from "@/navigation";
import { navigateBack } from "@/navigation";
import { createFeatureCallbacks } from "./features";
import { createLearningCallbacks, noteTestAccess } from "./learning";
import type { ProductPageCallbacks, ReadParam } from "./model";
import {
  navigateToCourseDetails,
  navigateToFastCheckout,
  navigateToLessonPlayer,
  navigateToSegments,
  navigateToSignIn,
} from "./navigation";
import { isVerifying } from "./payment";
import { createPaymentCallbacks } from "./purchase";

function errorCallbacksOf(app: AppStore): ProductPageCallbacks["errorCallbacks"] {
  return {
    onHandleRefresh() {
      // Both ids are read at the time of the tap, so a retry concerns the product that is current
      // then.
      const [bundleId, courseId] = [app.selectCurrentBundleId(), app.selectCurrentCourseId()];
      // If requests have failed, only these requests are repeated. Loading the bundle again wouldn't load a missing
      // course of the bundle.
      const failed = [
        ...(app.selectCurrentBundleFetchStatus() === fetchStatus.FAILED ? [bundleId] : []),
        ...(app.selectCurrentCourseFetchStatus() === fetchStatus.FAILED ? [courseId] : []),
      ];
      // If bundle 7 loaded and its course 12 failed, only 12 is fetched; if both failed, both are.
      // With no failure, one product is loaded: the bundle if its id is set, otherwise the course.
      for (const id of failed.length ? failed : [bundleId || courseId]) void app.doFetchCourseDetails(id);
    },
    onHandleCourseAccessErrRefresh: () => void app.doFetchCourseAccessData(app.selectCurrentCourseId()),
    onHandleEnrollmentErrRefresh: () => app.doUnsetUserEnrollAction(),
  };
}

/**
 * Creates the callbacks for a product's screens. The callbacks read the current state from the store when they are
 * called.
 */
export function createCallbacks(app: AppStore, readRoute: () => PageRoute | undefined): ProductPageCallbacks {
  // Gives undefined when there is no route or the route has no parameters, so callers must cope
  // with a missing value.
  const getNavigationParams: ReadParam = (name) => readRoute()?.params?.[name];
  return {
    ...createLearningCallbacks(app, getNavigationParams),
    ...createPaymentCallbacks(app),
    getNavigationParams,
    navigateBack,
    // Returns true even when the page stays open during a payment check, so the result doesn't
    // tell whether navigation took place.
    goBack() {
      noteTestAccess(app);
      if (!isVerifying(app)) navigateBack();
      return true;
    },
    onSignOut: () => void app.doSignoutUser(),
    navigateToSegments,
    navigateToSignIn,
    navigateToLessonPlayer,
    goToCourseDetails: navigateToCourseDetails,
    goToCheckout: navigateToFastCheckout,
    likeLesson: (lessonId) => app.doAddLike(lessonId, likeContentTypes.LESSON),
    // The store action takes the like's id first, the reverse of this callback's own order.
    unlikeLesson: (lessonId, likeId) => app.doRemoveLike(likeId, lessonId, likeContentTypes.LESSON),
    doFetchCourseDetails: app.doFetchCourseDetails,
    moreViewCallbacks: createFeatureCallbacks(app),
    errorCallbacks: errorCallbacksOf(app),
    navigationData: app.selectNavigationData(),
    doFetchEsignStatus: app.doFetchEsignStatus,
    doSetShowGlobalModal: app.doSetShowGlobalModal,
    doSetEsignConsentDetails: app.doSetEsignConsentDetails,
    doUpdateJoinLinkTimer: app.doUpdateJoinLinkTimer,
    doUpdatePromoVideoTimeStamp: app.doUpdatePromoVideoTimeStamp,
  };
}
