/*
 * Builds the action creators for courses: functions that take the caller's arguments and return a
 * function of the store context. They form three groups, merged into one object at the end. The
 * fetching group mostly hands over to a helper or describes a request to `run`, with messages for
 * its start, success and failure. The lesson group passes the context to helpers that open
 * lessons, handle live classes and record streaks. The reporting group sends no request itself and
 * dispatches one message per call.
 */
import { run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { apiErrorCodes, notifications } from "@/core/constants";
import type { ApiError } from "@/core/http";
import { KvoLogger } from "@/core/log";
import type { Bundle } from "@/core/store";
import { I18n } from "@/i18n";
import { API_URLS, coursesActions as actions, courseAnalyticsActions } from "../../constants";
import { forgetStreaksOfOtherDays } from "../../watch-time/streakDay";
import { fetchProduct } from "./fetchProduct";
import { fetchWays } from "./fetchWays";
import { fetchLiveLesson, noteAttendance, registerForMeeting } from "./liveClass";
import { openLesson } from "./openLesson";
import { gainStreak, trackWatchTime } from "./streaks";
import type { NamedProduct } from "./titles";

/**
 * The template type admits just the members of `Bundle` whose names start with `do`, so a selector
 * or reducer put into one of the groups below is a type error.
 */
type Actions = Pick<Bundle, Extract<keyof Bundle, `do${string}`>>;

/** The error for a product name that no longer exists. */
const unknownTitle = (): ApiError => ({
  error: { errorCode: apiErrorCodes.NOT_FOUND, errorMessage: I18n.t("errorHead.error_404") },
});

const fetchActions: Actions = {
  doFetchCourseDetails: (courseId) => (context) => fetchProduct(context, courseId),
  // All three messages carry `courseId`, so the result can be filed under its own course even if
  // the learner has opened another one in the meantime.
  doFetchCourseAccessData: (courseId, isContentPreview) => (context) =>
    run(context, {
      start: { type: actions.COURSE_ACCESS_DATA_FETCH, courseId },
      place: courseId,
      key: [isContentPreview],
      request: () => fetchWays(context, courseId, isContentPreview),
      succeed: (response) => ({ type: actions.COURSE_ACCESS_DATA_FETCH_SUCCESS, response, courseId }),
      fail: (error) => ({ type: actions.COURSE_ACCESS_DATA_FETCH_FAILED, error, courseId }),
    }),
  doGetIdForSeoTitle: (titles) => (context) =>
    run<NamedProduct[]>(context, {
      start: { type: actions.GET_ID_FOR_SEO_TITLE },
      key: titles,
      // Product ids are the same for all learners, so the response stays valid after a sign-in or sign-out.
      audience: "everyone",
      request: () =>
        context.httpApi.get(API_URLS.SEO_TITLE_TO_ID_URL, {
          school_id: getCustomerConfig().SCHOOL_ID,
          seo_title: titles,
        }),
      succeed: (response) => {
        // A name without a product comes back as an empty list in a successful response. Throwing
        // here makes the request fail with a 404 error instead of reporting a success without a
        // product.
        if (!response?.length) throw unknownTitle();
        return { type: actions.GET_ID_FOR_SEO_TITLE_SUCCESS, response };
      },
      fail: (error) => ({ type: actions.GET_ID_FOR_SEO_TITLE_FAILED, error }),
    }),
  /** Only changes the restore status. Products aren't stored, and each run of the app fetches them again. */
  doRestoreCourseDataFromCache:
    () =>
    async ({ dispatch }) => {
      KvoLogger.log("courses", "restore", "courses bundle, Restoring data from cache");
      dispatch({ type: actions.RESTORE_COURSE_DETAILS_FROM_CACHE });
      // Lets code that is already queued run between the two messages. Without it, both would be
      // dispatched in the same synchronous step.
      await Promise.resolve();
      dispatch({ type: actions.COURSES_RESTORE_FROM_CACHE_SUCCESS });
    },
};

const lessonActions: Actions = {
  doSetCurrentAccessingLesson: (request, lessonId) => (context) => {
    if (request) void openLesson(context, request, lessonId);
  },
  doSetLiveLessonAttendance: (lessonId, userId) => (context) => noteAttendance(context, lessonId, userId),
  doRegisterZoomLiveClass: (lessonId, onSuccess, onFailure) => (context) =>
    registerForMeeting(context, lessonId, onSuccess, onFailure),
  doFetchLiveLessonDetails: (lessonId) => (context) => fetchLiveLesson(context, lessonId),
  doReportAchievementsAnalytics: (report, userId) => async (context) => {
    // Only today's watch time counts towards the streak, so stored time from other days is deleted first.
    await forgetStreaksOfOtherDays();
    trackWatchTime(context, report, userId);
  },
  doStoreCourseEngagement:
    (bundleId, achievementId, lessonId, productId, userId, score, streaks) => (context) =>
      gainStreak(context, { bundleId, achievementId, lessonId, productId, userId, score }, streaks),
};

/** Actions that only report an event to the reducer or to other store bundles. */
const reports: Actions = {
  // The learner's id is read at the moment of the report, so play time is counted for whoever is
  // signed in then.
  doReportCourseAnalytics:
    (report) =>
    ({ dispatch, store }) =>
      void dispatch({
        type: courseAnalyticsActions.COURSE_TIME_CONSUMED,
        data: { ...report },
        learnerId: store.selectSharedUserId(),
      }),
  // Other bundles react to this message too. The completion stats bundle returns to its initial
  // state for all courses, not just this one, and deletes its stored list.
  doClearCourseData:
    (courseId) =>
    ({ dispatch }) =>
      void dispatch({ type: notifications.DATA_EXPIRED, courseIds: [courseId] }),
  doUpdateRecentlyAccessedCourse:
    (product) =>
    ({ dispatch }) =>
      void dispatch({ type: notifications.UPDATE_RECENTLY_ACCESSED_PRODUCT, payload: product }),
  doUpdatePromoVideoTimeStamp:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: actions.UPDATE_PROMO_VIDEO_TIMESTAMP }),
  doNotifyOnPlayerError:
    (data) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.NOTIFY_ON_PLAYER_ERROR_CAPTURED, data }),
  doNotifyOnPlayerPlayInitiated:
    (data) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.NOTIFY_ON_PLAYER_PLAY_INITIATED, data }),
  doUpdateJoinLinkTimer:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: actions.UPDATE_JOIN_LINK_TIMER }),
};

export const coursesActionCreators: Actions = { ...fetchActions, ...lessonActions, ...reports };
