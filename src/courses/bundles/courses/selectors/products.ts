/*
 * Works out which course and which bundle are in view, and derives their status, titles and
 * ownership. `selectCurrentCourseDetails` comes first: it takes the stored course and merges the
 * learner's best access into it. `selectCurrentBundleId` uses that access to choose a bundle, and
 * `selectCurrentBundleDetails` looks the bundle up. Courses and bundles share the map
 * `coursesDetails`, so both lookups check the type of what they find.
 */
import { cacheRestoreState, fetchStatus } from "@/core/constants";
import { CourseType } from "@/core/enums";
import { createSelector } from "@/core/store";
import { isBundleKind } from "../../../constants";
import { sumOf } from "../../../conversion/figures";
import type { Course, CourseDetails } from "../../../models/product";
import type { SubscriptionAccessDetails } from "../../../models/productFacts";
import { bestWay } from "../../../status/ways";
import type { Courses } from "../entries";
import { titlesToLookUp } from "../titles";
import { ownershipOf, withBestWay } from "./ownership";
import { isSoldSingly, type SelectorMembers } from "./shared";

/**
 * Shared so that each course without subscription data gives the same reference and dependent
 * selectors don't run again.
 */
const noSubscription: SubscriptionAccessDetails = { purchasedIds: [], subscriptionId: 0 };
const noIds: number[] = [];

/**
 * A product without an entry in the map reads as IDLE, so callers needn't tell a product that was
 * not asked for from one whose request hasn't begun.
 */
const statusOf = (courses: Courses, id: number) => courses[id]?.fetchStatus ?? fetchStatus.IDLE;
const errorOf = (courses: Courses, id: number) => courses[id]?.error ?? null;

/**
 * Returns the raw entry with its request statuses and `ways`. Use `selectCurrentCourseDetails` for
 * the details with the learner's access merged in.
 */
const courseInView = ({ courses }: StoreStates): Course | undefined =>
  courses.coursesDetails[courses.currentCourseId];

/**
 * Null stands both for a missing course and for a field without a value.
 */
const ofCourse = <Name extends keyof CourseDetails>(name: Name) =>
  createSelector("selectCurrentCourseDetails", (course) => course?.[name] ?? null);
const ofBundle = <Name extends keyof CourseDetails>(name: Name) =>
  createSelector("selectCurrentBundleDetails", (bundle) => bundle?.[name] ?? null);

/** Selectors for the course and the bundle on the current screen. Either can be missing. */
export const productSelectors: SelectorMembers = {
  selectCurrentCourseDetails: createSelector(courseInView, "selectProductsList", (course, listed) => {
    const details = course?.courseDetails;
    // The current course id can belong to a bundle or a batch, since they are stored in the same
    // map. They give null here, so that the selectors for courses don't treat them as one.
    const isOther = details?.courseType === CourseType.BUNDLE || details?.courseType === CourseType.BATCH;
    // `withBestWay` returns a copy if another source reports better access, so the stored entry
    // itself stays unchanged.
    return details && !isOther ? withBestWay(details, course.ways, listed) : null;
  }),
  selectCurrentSubscriptionAccessDetails: createSelector("selectCurrentCourseDetails", (course) =>
    course?.subscriptionAccessData && !course.isDirtyData ? course.subscriptionAccessData : noSubscription,
  ),
  selectCurrentParamsAccessibleBundleId: createSelector(
    "selectCurrentCourseDetails",
    (course) => course?.accessBundleId ?? 0,
  ),
  /**
   * Id of the bundle from the route, or of another bundle that gives the learner better access to the course.
   * 0 if the learner has the best access without a bundle.
   */
  selectCurrentBundleId: createSelector(
    "selectCurrentParamsBundleId",
    "selectIsCurrentProductFromBundlde",
    "selectAllCoursesDetails",
    "selectCurrentCourseDetails",
    "selectCurrentParamsAccessibleBundleId",
    (openedIn, isInside, courses, course, accessibleId) => {
      // Without a bundle in the route, the bundle that gives access to the course is used, or 0 if
      // there is none.
      if (!openedIn) return accessibleId;
      const { courseDetails: bundle, fetchStatus: status } = courses[openedIn] ?? {};
      // A failed request counts as known too, so the choice can still move to a bundle that gives
      // access. While the request is open, the bundle from the route stands, because there is
      // nothing to compare yet.
      const isKnown = Boolean(bundle) || status === fetchStatus.FAILED;
      if (!isInside || !course || !isKnown) return openedIn;
      const asOpened = { bundleId: openedIn, standing: bundle };
      // If the course was opened in bundle 9 and is accessible through bundle 4, the two are
      // compared and the id of the better one is returned. The result is 0 if the learner's access
      // without a bundle wins. After a failed request, bundle 9 takes part without a `standing`.
      return bestWay([asOpened, { bundleId: accessibleId, standing: course }]).bundleId;
    },
  ),
  selectCurrentBundleDetails: createSelector(
    "selectAllCoursesDetails",
    "selectCurrentBundleId",
    (courses, id) => {
      const details = courses[id]?.courseDetails;
      // An entry that isn't loaded, or that is a course, gives null.
      return details && isBundleKind(details.courseType) ? details : null;
    },
  ),
  selectCurrentProductType: createSelector(
    "selectCurrentCourseDetails",
    "selectCurrentBundleDetails",
    (course, bundle) => (course ?? bundle)?.courseType ?? null,
  ),
  selectCurrentProductDetails: createSelector(
    "selectCurrentProductType",
    "selectCurrentCourseDetails",
    "selectCurrentBundleDetails",
    (kind, course, bundle) => (isBundleKind(kind) ? bundle : course),
  ),
  selectOwnership: createSelector(
    "selectSharedIsUserLoggedIn",
    "selectCurrentCourseDetails",
    "selectCurrentBundleDetails",
    "selectAllCoursesDetails",
    "selectCurrentSubscriptionAccessDetails",
    "selectProducts",
    "selectCurrentCourseFetchStatus",
    (isLoggedIn, course, bundle, courses, { purchasedIds }, list, status) => {
      // The course goes first, since its details already include access that comes through a
      // bundle.
      const product = course ?? bundle;
      // A visitor gets an answer at once, without waiting for the product to load.
      if (!isLoggedIn) return "no";
      if (!product) return status === fetchStatus.FAILED ? "unknown" : "awaited";
      const isSubscribed = !isSoldSingly() && purchasedIds.length > 0;
      // A subscription settles the question before the product's own requests are considered.
      // Otherwise `ownershipOf` needs the raw entry as well, because only that holds the request
      // statuses.
      return isSubscribed ? "yes" : ownershipOf(product, courses[product.courseId], list);
    },
  ),
  selectIsCurrentCourseAwaited: createSelector(
    courseInView,
    "selectLastAccessedLesson",
    "selectIsCourseExpired",
    "selectIsCourseAccessDue",
    (course, opened, isExpired, isAccessDue) => {
      if (!course) return false;
      const { FAILED, IN_PROGRESS } = fetchStatus;
      // A refresh in the background leaves `cacheRestoreState` unchanged, so it doesn't interrupt a lesson.
      const isOpening =
        course.cacheRestoreState === cacheRestoreState.NOT_RESTORED && course.fetchStatus !== FAILED;
      // An expired course also waits for access data that is due or being fetched, since
      // `isExpired` rests on access that such a request can replace.
      if (isExpired) return isOpening || isAccessDue || course.courseAccessFetchStatus === IN_PROGRESS;
      const lessons = course.courseDetails?.lessons?.lessonDetails;
      // A course that hasn't expired waits only for a recorded lesson that isn't loaded. With
      // lesson 31 recorded and lessons 10 and 11 loaded, the result is true while the course is
      // opening. Without a recorded lesson it is false.
      return isOpening && Boolean(opened?.lessonId && !lessons?.[opened.lessonId]);
    },
  ),
  selectCurrentProductBundleType: createSelector(
    "selectCurrentCourseDetails",
    (course) => course?.bundleType ?? "",
  ),
  selectIsBundleScreen: createSelector(
    "selectCurrentBundleId",
    "selectCurrentCourseId",
    (bundleId, courseId) => Boolean(bundleId && !courseId),
  ),

  selectUnknownTitles: createSelector(
    "selectCurrentBundleSeo",
    "selectCurrentCourseSeo",
    "selectCurrentBatchSeo",
    "selectCurrentCourseId",
    "selectCurrentBundleId",
    (bundle, course, batch, courseId, bundleId) =>
      titlesToLookUp({ bundle, course, batch, courseId, bundleId }),
  ),
  selectIsFetchingCourseData: createSelector(
    "selectSeoToIdFetchStatus",
    "selectCurrentCourseFetchStatus",
    "selectCurrentBundleFetchStatus",
    (...statuses) => statuses.includes(fetchStatus.IN_PROGRESS),
  ),
  selectCurrentCourseFetchStatus: createSelector(
    "selectAllCoursesDetails",
    "selectCurrentCourseId",
    statusOf,
  ),
  selectCurrentBundleFetchStatus: createSelector(
    "selectAllCoursesDetails",
    "selectCurrentBundleId",
    statusOf,
  ),
  selectCurrentCourseAccessDataFetchStatus: createSelector(
    "selectAllCoursesDetails",
    "selectCurrentCourseId",
    (courses, id) => courses[id]?.courseAccessFetchStatus ?? fetchStatus.IDLE,
  ),
  selectCurrentCourseError: createSelector("selectAllCoursesDetails", "selectCurrentCourseId", errorOf),
  selectCurrentBundleError: createSelector("selectAllCoursesDetails", "selectCurrentBundleId", errorOf),

  selectCurrentCourseTitle: ofCourse("courseTitle"),
  selectCurrentCourseSeoTitle: ofCourse("courseSeoTitle"),
  selectCurrentCourseType: ofCourse("courseType"),
  selectCurrentCourseMockTests: ofCourse("mockTests"),
  selectCurrentBundleTitle: ofBundle("courseTitle"),
  selectCurrentBundleSeoTitle: ofBundle("courseSeoTitle"),
  selectCourseUploadToken: createSelector(
    "selectCurrentCourseDetails",
    (course) => course?.signedUrlAuthToken ?? "",
  ),
  selectBundleUploadToken: createSelector(
    "selectCurrentBundleDetails",
    (bundle) => bundle?.signedUrlAuthToken ?? "",
  ),
  selectAllBundleCourseIds: createSelector(
    "selectCurrentBundleDetails",
    "selectUnEnrolledCourses",
    (bundle, others) => {
      if (bundle) return bundle.bundleCourses.allBundleCoursesIds;
      // Without a bundle, the ids come from the courses that the learner isn't enrolled in, except
      // where products are sold singly.
      if (isSoldSingly() || !others) return noIds;
      // A missing list counts as empty. The order is courses, mock tests, test series, and an id
      // that is in two lists appears twice.
      return [...(others.courseIds ?? []), ...(others.mockTestIds ?? []), ...(others.testSeriesIds ?? [])];
    },
  ),
  selectTestSeriesStats: createSelector(
    "selectAllCoursesDetails",
    "selectCurrentCourseId",
    (courses, courseId) => {
      const all = courses[courseId]?.courseDetails?.mockTests;
      // Null means that there is no test data. A loaded series without tests gives an object with
      // `totalMocks` 0 instead.
      if (!all) return null;
      // Each id needs an entry in `mockTestDetails`, because the sums below read fields of each
      // test.
      const tests = all.mockTestIds.map((id) => all.mockTestDetails[id]);
      // Two tests with 30 questions and 45 minutes each give 2 mocks, 60 questions and 90 minutes.
      return {
        totalMocks: tests.length,
        totalQuestions: sumOf(tests, ({ totalQuestions }) => totalQuestions),
        totalMinutes: sumOf(tests, ({ mockTestDuration }) => mockTestDuration),
      };
    },
  ),
};
