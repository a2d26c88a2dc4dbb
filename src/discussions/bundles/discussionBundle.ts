/*
 * Registers the discussion part of the store: the reducer, plain selectors over its state, and the
 * request actions that `reads`, `writes` and `deletes` bring in. Three further selectors compare
 * the state with the current screen and return the name and arguments of a loading action, or
 * undefined if nothing should be loaded. Whatever the requests put into the state feeds these
 * selectors again, so each of them must stop describing a request once its data is loading or
 * present.
 */
import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus, navigatorScreens } from "@/core/constants";
import { CourseType, DiscussionTypes, type FlatListLoadType, flatListLoadType } from "@/core/enums";
import { type Bundle, createSelector } from "@/core/store";
import { reducer } from "../board/reducer";
import { deletes, reads, writes } from "../board/requests";
import { type AllDiscussiondata, isWanted } from "../board/state";
import type { Discussiondata } from "../models";

/**
 * These declarations type the store's state and selectors for other modules too. A selector that
 * is added or renamed in the bundle below has to change here as well.
 */
declare global {
  interface StoreStates {
    discussions: AllDiscussiondata;
  }
  interface StoreSelectors {
    selectDiscussionDataRaw: AllDiscussiondata;
    selectDiscussionFetchStatus: FetchStatus;
    selectDiscussionData: Discussiondata | null;
    /** The loaded list of questions, or null while only a single question is loaded. */
    selectDiscussionList: Discussiondata | null;
    selectDiscussionFetchError: RequestFailure | null;
    selectDiscussionCourseId: number;
    selectDiscussionBundleId: number;
    selectDiscussionLessonId: number;
    selectCurrentDiscussionBoardId: number;
    selectDiscussionLoadingType: FlatListLoadType;
    selectDisscussionLastRequestStatus: FetchStatus;
    selectDisscussionLastRequestId: number | undefined;
    selectDiscussionPostId: number;
    selectDiscussionPostTitle: string | null;
    selectPostDiscussionUrlToken: string | null;
    selectDiscussionType: DiscussionTypes;
    selectDiscussionCourseLesson: unknown[];
    selectIsDiscussionCircle: boolean;
  }
}

const { BATCH_DISCUSSION_CIRCLE, COMMUNITY_POST_DETAILS, DISCUSSION, DISCUSSION_DETAILS, LESSON_PLAYER } =
  navigatorScreens;
const isOneOf = (screens: string[], screen: string | null) => screens.includes(screen ?? "");

/** Questions and replies of the current screen. */
export const discussionBundle = (): Bundle => ({
  name: "discussions",
  getReducer: () => reducer,
  learnerState: "all",
  selectDiscussionDataRaw: (state) => state.discussions,
  selectDiscussionFetchStatus: (state) => state.discussions.fetchStatus,
  selectDiscussionData: (state) => state.discussions.discussionData,
  selectDiscussionList: ({ discussions }) => (discussions.listOf ? discussions.discussionData : null),
  selectDiscussionFetchError: (state) => state.discussions.error,
  selectDiscussionCourseId: (state) => state.discussions.courseId,
  selectDiscussionBundleId: (state) => state.discussions.bundleId,
  selectDiscussionLessonId: (state) => state.discussions.lessonId,
  selectCurrentDiscussionBoardId: (state) => state.discussions.discussionBoardId,
  selectDiscussionLoadingType: (state) => state.discussions.loadingType,
  selectDisscussionLastRequestStatus: (state) => state.discussions.disscussionLastRequestStatus,
  selectDisscussionLastRequestId: (state) => state.discussions.disscussionLastRequestId,
  selectDiscussionPostId: (state) => state.discussions.postId,
  selectDiscussionPostTitle: (state) => state.discussions.postSeo,
  selectPostDiscussionUrlToken: (state) => state.discussions.urlToken,
  selectDiscussionType: (state) => state.discussions.discussionType,
  selectDiscussionCourseLesson: (state) => state.discussions.courseLessons.lessons,
  selectIsDiscussionCircle: createSelector(
    "selectCurrentBundleDetails",
    "selectNavigationCurrentScreen",
    (bundle, screen) => bundle?.courseType === CourseType.BATCH && screen === BATCH_DISCUSSION_CIRCLE,
  ),
  ...reads,
  ...writes,
  ...deletes,

  reactShouldFetchCourseLevelDiscussion: createSelector(
    "selectDiscussionDataRaw",
    "selectCurrentCourseId",
    "selectCurrentBundleId",
    "selectCurrentBundleDetails",
    "selectNavigationCurrentScreen",
    "selectNavigationData",
    "selectSharedUserId",
    "selectIsDiscussionCircle",
    "selectOwnership",
    (state, currentCourseId, currentBundleId, bundle, screen, route, userId, isCircle, ownership) => {
      // Ids in the discussion state win over the current course and bundle, and 0 counts as unset.
      // With `state.courseId` 0 and current course 12, the result is 12.
      const courseId = state.courseId || currentCourseId;
      const bundleId = state.bundleId || currentBundleId;
      // The route may carry the post id as text: "42" becomes 42. A missing id turns into
      // "undefined", parses to NaN and ends as 0, which means no post in the code below.
      const postId = state.postId || Number.parseInt(String(route.postId), 10) || 0;
      const isShown = isOneOf([DISCUSSION, COMMUNITY_POST_DETAILS, BATCH_DISCUSSION_CIRCLE], screen);
      // Without the bundle details `selectIsDiscussionCircle` is false even on the circle screen,
      // so a request sent too early would carry the wrong `isCircle`. The selector therefore waits
      // for the bundle.
      if (!isShown || (screen === BATCH_DISCUSSION_CIRCLE && !bundle)) return undefined;
      // The request names the bundle through which the learner owns the course, so it waits until the
      // ownership is known.
      const isOfCourse = screen === DISCUSSION && !postId && courseId === currentCourseId;
      // A post, or a course other than the current one, doesn't wait. The check of `courseId`
      // matters if both course ids are 0: they are equal then, but there is no course whose
      // ownership could be awaited.
      if (isOfCourse && courseId && ownership === "awaited") return undefined;
      // One id is enough to make a request, so a bundle without a course or a post still
      // qualifies. `isWanted` gets only the course and the post, not the bundle.
      if (!(courseId || postId || bundleId) || !isWanted(state, { courseId, postId })) return undefined;
      const { POST_DISCUSSION, COURSE_DISCUSSION } = DiscussionTypes;
      // The arguments are positional and follow the order that `useQuestions` uses for the same
      // action: course, bundle, type of load, page, user, discussion type, post id, post title.
      // `as const` keeps this a tuple, so that its element types survive the spread into `args`.
      const place = [courseId, bundleId, flatListLoadType.FIRST_LOAD, 1, userId] as const;
      return {
        actionCreator: "doFetchCourseLevelDiscussion",
        args: [
          ...place,
          postId ? POST_DISCUSSION : COURSE_DISCUSSION,
          postId,
          state.postSeo,
          false,
          isCircle,
        ],
      };
    },
  ),
  reactShouldFetchLessonLevelDiscussion: createSelector(
    "selectDiscussionDataRaw",
    "selectCurrentLessonId",
    "selectCurrentTestSeriesLessonId",
    "selectNavigationCurrentScreen",
    "selectCurrentCourseDetails",
    "selectSharedUserId",
    (state, currentLessonId, testSeriesLessonId, screen, course, userId) => {
      // The lesson of a test series counts only if there is no current lesson.
      const lessonId = currentLessonId || testSeriesLessonId;
      // Only loaded course details with discussions turned off block the request. While the
      // details are missing, `isOff` is falsy and the questions load without waiting for them.
      const isOff = course && !course.isDiscussionEnabled;
      return lessonId && screen === LESSON_PLAYER && !isOff && isWanted(state, { lessonId })
        ? {
            actionCreator: "doFetchLessonLevelDiscussion",
            args: [lessonId, flatListLoadType.FIRST_LOAD, 1, false, userId],
          }
        : undefined;
    },
  ),
  reactShouldFetchDiscussionDetails: createSelector(
    "selectDiscussionDataRaw",
    "selectNavigationCurrentScreen",
    (state, screen) => {
      const { discussionBoardId, courseId, bundleId, postId, postSeo, discussionType } = state;
      const isShown = isOneOf([DISCUSSION_DETAILS, BATCH_DISCUSSION_CIRCLE], screen);
      // The request is described only in the idle state. As soon as the status changes, this
      // returns undefined, so a running request isn't started twice and a failed one isn't
      // repeated from here.
      return discussionBoardId && isShown && state.fetchStatus === fetchStatus.IDLE
        ? {
            actionCreator: "doFetchDiscussionBoardData",
            args: [
              discussionBoardId,
              flatListLoadType.FIRST_LOAD,
              courseId,
              bundleId,
              postId,
              postSeo,
              discussionType,
            ],
          }
        : undefined;
    },
  ),
});
