/*
 * Derives what the learner may do with the product in view, such as play, enrol, stream or
 * download. `selectUserEnrollmentState` folds the bundle, the course and a subscription into one
 * state, and the selectors for trials, playing, the enrol button and the signed URLs build on it.
 * If a bundle is in view, its details decide enrolment, expiry, device and privacy, while the
 * signed URLs come from the course.
 */
import { navigatorScreens } from "@/core/constants";
import { CourseType, EnrollmentState } from "@/core/enums";
import { createSelector } from "@/core/store";
import { courseAvailabilityMode, coursePricingType } from "../../../constants";
import {
  checkCurrentCourseHasAccessToPlayOnCurrentDevice,
  checkIsCourseExpired,
  isTrialOver,
} from "../../../conversion/access";
import type { CourseDetails } from "../../../models/product";
import { isEnrollmentStateFreeOrPurchased } from "../../../status/productStatus";
import { isSoldSingly, type SelectorMembers } from "./shared";

const { ENROLLED, NOT_ENROLLED, PURCHASED, INVALID } = EnrollmentState;

/** Selects a value of the product in view. If a course is open inside a bundle, the bundle's value is used. */
const ofProduct = (read: (product: CourseDetails) => boolean) =>
  createSelector("selectCurrentCourseDetails", "selectCurrentBundleDetails", (course, bundle) => {
    const product = bundle ?? course;
    // False is also the answer while neither product is loaded, so it doesn't prove that the
    // product lacks the property.
    return product ? read(product) : false;
  });

/**
 * Selects a signed URL. Buyers, and everybody in a free course, get the URL of the full files. Other learners get
 * the URL of the trial files.
 */
const signedUrl = (paid: keyof CourseDetails, trial: keyof CourseDetails) =>
  createSelector(
    "selectCurrentCourseDetails",
    "selectUserEnrollmentState",
    "selectIsCourseFree",
    (course, state, isFree) =>
      (course?.[state === PURCHASED || isFree ? paid : trial] as string | null) ?? null,
  );

/**
 * Reduces the enrolment state to three values. Free and purchased products both become PURCHASED,
 * and a state that is neither of these nor ENROLLED becomes NOT_ENROLLED, so callers need no test
 * for the free state.
 */
const relationTo = ({ enrollmentState }: CourseDetails) => {
  if (isEnrollmentStateFreeOrPurchased(enrollmentState)) return PURCHASED;
  return enrollmentState === ENROLLED ? ENROLLED : NOT_ENROLLED;
};

/**
 * The element type includes null so that `includes` accepts a screen that isn't set. Null isn't in
 * the list, so it gives false.
 */
const playerScreens: readonly (string | null)[] = [
  navigatorScreens.LESSON_PLAYER,
  navigatorScreens.NEWSFEED_EMBED_PLAYER,
];

export const accessSelectors: SelectorMembers = {
  selectUserEnrollmentState: createSelector(
    "selectCurrentBundleDetails",
    "selectCurrentCourseDetails",
    "selectCurrentSubscriptionAccessDetails",
    (bundle, course, { purchasedIds }) => {
      // A bundle decides alone. Neither the course's own state nor a subscription is considered,
      // even if the bundle gives NOT_ENROLLED.
      if (bundle) return relationTo(bundle);
      // INVALID means that neither a bundle nor a course is loaded, which is different from a
      // known product without enrolment.
      if (!course) return INVALID;
      const relation = relationTo(course);
      const isSubscribed = !isSoldSingly() && purchasedIds.length > 0;
      // A subscription lifts only NOT_ENROLLED. With `purchasedIds` [12] and `isSoldSingly()`
      // false, NOT_ENROLLED becomes PURCHASED, but ENROLLED stays ENROLLED.
      return relation === NOT_ENROLLED && isSubscribed ? PURCHASED : relation;
    },
  ),
  selectIsCourseFree: createSelector(
    "selectCurrentCourseDetails",
    "selectPricing",
    "selectCurrentCourseId",
    (course, prices, id) => {
      const price = prices[id];
      // A price that isn't loaded doesn't count as 0, so the course isn't reported as free too
      // early. A track is not free here whatever its price.
      if (!course || course.courseType === CourseType.TRACK || !price) return false;
      const chosen = price.selctedVariablePrice?.pricingType;
      // The chosen price variant overrules `actualPrice`. A course with `actualPrice` 0 and a
      // chosen variant of another type than FREE isn't free; without a chosen type, the 0 decides.
      return chosen ? chosen === coursePricingType.FREE : price.actualPrice === 0;
    },
  ),
  selectIsBundleFree: createSelector(
    "selectPricing",
    "selectCurrentBundleDetails",
    "selectCurrentBundleId",
    (prices, bundle, id) => Boolean(bundle) && prices[id]?.actualPrice === 0,
  ),
  selectIsCourseAvailableForTrial: createSelector(
    "selectCurrentBundleDetails",
    "selectCurrentCourseDetails",
    "selectUserEnrollmentState",
    (bundle, course, state) =>
      state !== ENROLLED &&
      [bundle?.numberOfFreeCourses, bundle?.numberOfFreeLessons, course?.numberOfFreeLessons].some(Boolean),
  ),
  selectShowEnrollButton: createSelector(
    "selectNavigationCurrentScreen",
    "selectIsCourseFree",
    "selectIsBundleFree",
    "selectCurrentLessonDetails",
    "selectUserEnrollmentState",
    "selectCurrentProductType",
    "selectIsCurrentProductFromBundlde",
    (screen, isCourseFree, isBundleFree, lesson, state, kind, isFromBundle) => {
      // This comes first and doesn't look at the enrolment state, so a free bundle shows the
      // button to enrolled learners as well.
      if ((kind === CourseType.BUNDLE || isFromBundle) && isBundleFree) return true;
      if (!isFromBundle && isCourseFree && state !== ENROLLED) return true;
      // In the remaining cases the button depends on the lesson: it has to be a trial lesson that
      // is open on one of the player screens.
      return Boolean(lesson?.isTrialLesson) && playerScreens.includes(screen);
    },
  ),
  selectHasAccessToPlay: createSelector(
    "selectUserEnrollmentState",
    "selectIsCourseFree",
    "selectCurrentLessonDetails",
    "selectIsCourseExpired",
    (state, isFree, lesson, isExpired) => {
      // Expiry is tested first because it overrules a purchase too.
      if (isExpired) return false;
      if (isEnrollmentStateFreeOrPurchased(state)) return true;
      // An enrolled learner without a purchase can play everything in a free course and just the
      // trial lessons in others. NOT_ENROLLED gives false even for a trial lesson.
      return state === ENROLLED && (isFree || Boolean(lesson?.isTrialLesson));
    },
  ),
  selectIsCourseExpired: createSelector(
    "selectCurrentCourseDetails",
    "selectCurrentBundleDetails",
    (course, bundle) =>
      bundle
        ? checkIsCourseExpired(bundle.studentCourseExpiryDate)
        : checkIsCourseExpired(course?.studentCourseExpiryDate, course?.testEndTime),
  ),
  selectIsTrialOver: ofProduct(isTrialOver),
  selectCurrentCourseHasAccessToPlayOnCurrentDevice: ofProduct(({ serverDeviceType }) =>
    checkCurrentCourseHasAccessToPlayOnCurrentDevice(serverDeviceType),
  ),
  selectIsCoursePrivate: ofProduct(
    (product) => product.courseAvailabilityMode === courseAvailabilityMode.PRIVATELY_AVAILABLE,
  ),
  selectIsSellIndividualEnabled: ofProduct(({ isSellIndividualEnabled }) => isSellIndividualEnabled),
  selectCanDownloadCourse: ofProduct(({ courseAccessType }) => Boolean(courseAccessType.inAppDownload)),
  selectCanOnlineStreamCourse: ofProduct(({ courseAccessType }) => Boolean(courseAccessType.online)),
  selectCurrentCourseDownloadSignedUrl: signedUrl("paidDownloadSignedUrl", "trialDownloadSignedUrl"),
  selectCurrentCourseContentSignedUrl: signedUrl("paidContentSignedUrl", "trialContentSignedUrl"),
  selectIsCourseNotInSubscription: createSelector(
    "selectCurrentSubscriptionAccessDetails",
    ({ isCourseNotInSubscription }) => Boolean(isCourseNotInSubscription),
  ),
};
