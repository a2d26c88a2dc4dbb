/*
 * Builds the callbacks with which a learner opens lessons, takes tests, sees results and opens the
 * items of a bundle. They hold no state: the store is asked for the current product and enrollment
 * when a callback runs, and the answer decides which screen is opened. The callbacks for single
 * tests are made first, because those for a series reuse their way to the result. `noteTestAccess`
 * stands apart and has to run while the product being left is still the current one in the store.
 */
import { getCustomerConfig } from "@/core/config";
import { CourseType, EnrollmentState } from "@/core/enums";
import { KvoLogger } from "@/core/log";
import { QUIZ_MODE } from "@/core/quiz";
import type { AppStore } from "@/core/store";
import { isEnrollmentStateFreeOrPurchased } from "@/courses";
import { reviewLinks } from "../reviews/useReviewLinks";
import { openGroupPage } from "./groupPage";
import type { LearningCallbacks, ReadParam } from "./model";
import {
  navigateToCourseDetailsLessons,
  navigateToLessonPlayer,
  navigateToNewsfeedEmbedPlayer,
  navigateToSignIn,
  navigateToTestAnalytics,
  navigateToTestPlayer,
  navigateToTestResult,
  pushCourseDetailsScreen,
  pushLessonPlayerScreen,
} from "./navigation";
import { answerForTest, isHandedIn } from "./testRow";

/**
 * Stands in where the callback types require a function but there is nothing to do here.
 */
const nothing = () => undefined;

/**
 * Adds a test or a test series to the recently opened products when the learner leaves its page. Courses are added by
 * the player.
 */
export function noteTestAccess(app: AppStore): void {
  const courseId = app.selectCurrentCourseId();
  const course = app.selectCurrentCourseDetails();
  const isTest = course?.courseType === CourseType.TEST || course?.courseType === CourseType.TEST_SERIES;
  // Nothing is recorded without a current product, for other kinds of product, or if the learner
  // has no access.
  if (!courseId || !isTest || !app.selectHasAccessToPlay()) return;
  // The bundle is recorded with the product only under this pricing model. Otherwise, or without a
  // bundle, the entry has `bundleId` 0 and the details of the test itself.
  const bundle =
    getCustomerConfig().pricing_model === "one_time_payment" ? app.selectCurrentBundleDetails() : null;
  app.doUpdateRecentlyAccessedCourse({
    bundleId: bundle ? app.selectCurrentBundleId() : 0,
    courseId,
    currentCourseDetails: bundle ?? course,
    isTestOrTestSeries: true,
    productDetails: app.selectProducts().courses[courseId],
    courseCompletionStats: app.selectCourseCompletionStatsRaw(),
    isCourseExpired: app.selectIsCourseExpired(),
  });
}

/** The test of a product that consists of a single test. */
function firstTest(app: AppStore) {
  const tests = app.selectCurrentCourseDetails()?.mockTests;
  // An empty list gives undefined. The comparison below is with undefined and not for truthiness,
  // so an id of 0 would still be looked up.
  const id = tests?.mockTestIds[0];
  return id === undefined ? undefined : tests?.mockTestDetails[id];
}

function testCallbacksOf(app: AppStore): LearningCallbacks["testCallbacks"] {
  return {
    onTakeQuizClickHandle() {
      const test = firstTest(app);
      if (!test) return;
      // A learner who isn't signed in goes to the sign-in page, and the test isn't opened by this
      // call.
      if (!app.selectSharedIsUserLoggedIn()) return void navigateToSignIn();
      navigateToTestPlayer({
        id: test.mockTestId,
        lessonId: app.selectCurrentLessonId(),
        courseId: app.selectCurrentCourseDetails()?.courseId,
        mode: QUIZ_MODE.TAKE_MODE,
        isSecureQuizModeEnabled: test.quizConfig?.isSecureQuizModeEnabled,
      });
    },
    onHandleViewSolution(attempt) {
      const test = firstTest(app);
      if (!test) return;
      // Without an attempt, or with 0, the solution of the current retake is shown.
      const retakeCount = attempt || test.currentRetakeCount;
      navigateToTestPlayer({ id: test.mockTestId, retakeCount, mode: QUIZ_MODE.SOLUTION_MODE });
    },
    // Finds the test by its id, unlike the two callbacks above. If it isn't loaded, the result
    // still opens, only without a title.
    onHandleSeeResult(mockTestId, retakeCount) {
      const test = app.selectCurrentCourseDetails()?.mockTests.mockTestDetails[mockTestId];
      navigateToTestResult({ mockTestId, mockTestTitle: test?.mockTestTitle, retakeCount });
    },
    onHandleGoToDashboard: nothing,
  };
}

function seriesCallbacksOf(
  app: AppStore,
  seeResult: LearningCallbacks["testCallbacks"]["onHandleSeeResult"],
): LearningCallbacks["testSeriesCallbacks"] {
  // Either opens the test or asks the learner to get access first. The test's own alert callbacks
  // are optional, so without one nothing happens.
  const take: LearningCallbacks["testSeriesCallbacks"]["takeQuizClickHandleTestSeries"] = (test) => {
    KvoLogger.info("Series(in courseDetails)", "takeQuizClickHandle()", "function called");
    const state = app.selectUserEnrollmentState();
    // A trial lesson is given away even in a paid series. An enrolled learner can take it; one who
    // isn't enrolled gets the question about enrolling, and for a paid test the question about
    // buying.
    const isGivenAway = app.selectIsCourseFree() || test.isTrialLesson;
    const isHeld = isEnrollmentStateFreeOrPurchased(state);
    if (isHeld || (state === EnrollmentState.ENROLLED && isGivenAway))
      navigateToTestPlayer({
        id: test.mockTestId,
        lessonId: test.lessonId,
        mode: QUIZ_MODE.TAKE_MODE,
        courseId: app.selectCurrentCourseDetails()?.courseId,
      });
    else if (isGivenAway) test.enrollQuestionAlertCallback?.();
    else test.buyQuestionAlertCallback?.();
  };
  return {
    takeQuizClickHandleTestSeries: take,
    onHandleTestSeriesStatsButton: () =>
      navigateToTestAnalytics({
        currentCourseSeo: app.selectCurrentCourseSeoTitle(),
        currentBundleSeo: app.selectCurrentBundleSeoTitle(),
      }),
    // The row decides between taking the test and seeing its result. The enrollment state is read
    // at the tap, so an enrollment made since the list was drawn counts.
    onHandleTakeTest: (row) =>
      answerForTest(row, {
        take,
        seeResult,
        enrollmentState: app.selectUserEnrollmentState(),
      }),
    onLoadTestSeriesList({ lessonIds = [] }, { lessons, mockTests }) {
      // Lessons that aren't loaded are dropped first, so they count neither in the total nor among
      // the free ones.
      const known = lessonIds
        .map((id) => lessons?.lessonDetails[id])
        .filter((lesson) => lesson !== undefined);
      // Keeps only ids that are listed in `mockTests`, since the details of each are read below.
      // With three lesson ids, one not loaded and one without a test, `totlaTest` is 2 and `array`
      // has one id.
      const array = known.flatMap(({ mockTestId }) =>
        mockTestId && mockTests.mockTestIds.includes(mockTestId) ? mockTestId : [],
      );
      return {
        totlaTest: known.length,
        freeTest: known.filter(({ isTrialLesson }) => isTrialLesson).length,
        completeTest: array.filter((id) => isHandedIn(mockTests.mockTestDetails[id].firstSubmittedStatus))
          .length,
        array,
      };
    },
  };
}

/**
 * Opens a product of the current bundle: the player for a course, the web page for a messenger group, and the product's
 * page for all other kinds.
 */
function openItem(
  app: AppStore,
  [courseType, courseId, courseSeo, isDarkMode]: Parameters<
    LearningCallbacks["bundleCallbacks"]["onHandleBundleButton"]
  >,
): void {
  // Groups are handled first, as they open a web page and need no bundle id or back title. Outside
  // a bundle the missing title is left out of the address.
  if (courseType === CourseType.TELEGRAM) {
    openGroupPage(app, [app.selectCurrentBundleSeoTitle(), courseSeo], isDarkMode);
    return;
  }
  const bundleId = app.selectCurrentBundleId();
  const backName = app.selectCurrentBundleTitle();
  // Both functions take the same parameters, so only the choice of screen depends on the kind of
  // product.
  const open = courseType === CourseType.COURSE ? pushLessonPlayerScreen : pushCourseDetailsScreen;
  open({ courseId, courseType, bundleId, backName });
}

/**
 * Callbacks for playing the lessons and taking the tests of the current product. `getParam` reads a parameter of
 * the page's route.
 */
export function createLearningCallbacks(app: AppStore, getParam: ReadParam): LearningCallbacks {
  // Created before the returned object, so that the series callbacks can share
  // `onHandleSeeResult`.
  const testCallbacks = testCallbacksOf(app);
  return {
    // Opens the player at a lesson, or without lesson parameters if none can be determined. The
    // lesson is noted in the store before the navigation, so the player can find it there.
    goToPlayer(lessonId, sectionId, section, search, isReplacing) {
      const course = app.selectCurrentCourseDetails();
      const courseId = app.selectCurrentCourseId();
      const isSeries = course?.courseType === CourseType.TEST_SERIES;
      // In a bundle, `productSeo` is the bundle's title and `subProductSeo` the course's. For a
      // product on its own, `productSeo` is the course's title and `subProductSeo` stays
      // undefined.
      const bundleSeo = app.selectCurrentBundleSeoTitle();
      const courseSeo = app.selectCurrentCourseSeoTitle();
      // Without a lesson id, the section's first lesson is taken: with lessons [4, 9], that is 4.
      // A missing section or an empty one gives undefined, and then nothing is noted in the store.
      const opened = section && sectionId ? lessonId || section.lessonIds[0] : undefined;
      if (opened && sectionId)
        app.doSetCurrentAccessingLesson(
          { courseId, sectionId, lessonId: opened, autoScrollLessonTs: Date.now() },
          opened,
        );
      navigateToLessonPlayer(
        {
          bundleId: app.selectIsCurrentProductFromBundlde() ? app.selectCurrentBundleId() : undefined,
          courseId,
          currentProductType: course?.courseType,
          params: opened
            ? {
                lessonId: opened,
                sectionId,
                productSeo: bundleSeo || courseSeo,
                subProductSeo: bundleSeo ? courseSeo : undefined,
                search,
                ...(isSeries && { testSeries: 1 }),
              }
            : undefined,
        },
        isReplacing,
      );
    },
    goToCourseReview: reviewLinks(app).goToCourseReview,
    // A route without `postId` passes null on, not undefined.
    goToCourseDetailsLessons: (courseId, sectionId) =>
      navigateToCourseDetailsLessons(courseId, sectionId, getParam("postId") ?? null),
    goToEmbedLessonPlayer: (productSeo, courseId, lessonId, sectionId, courseType) =>
      navigateToNewsfeedEmbedPlayer({
        productSeo,
        embedPlayer: 1,
        lessonId,
        sectionId,
        courseId,
        postId: getParam("postId") ?? null,
        ...(courseType && { courseType }),
      }),
    testCallbacks,
    testSeriesCallbacks: seriesCallbacksOf(app, testCallbacks.onHandleSeeResult),
    bundleCallbacks: {
      // Collects the arguments into one tuple, in the order in which `openItem` takes them apart.
      onHandleBundleButton: (...item) => openItem(app, item),
      onHandleBundleNavigation: nothing,
    },
  };
}
