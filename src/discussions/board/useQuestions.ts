/*
 * Gives a question screen the list it shows and the means to reload or extend it. The values come
 * from a store subscription, so the component follows the request status, while the ids are read
 * from the store at the moment of each request. `isCourseLevel` decides whether a request goes to
 * the lesson's questions or to those of a course, bundle or post.
 */
import { DiscussionTypes, type FlatListLoadType, flatListLoadType } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";

/** The questions that the screen shows, with functions that refresh them or load further ones. */
export function useQuestions(isCourseLevel: boolean) {
  const app = useAppStore();
  const store = useStore(
    "selectDiscussionList",
    "selectDiscussionFetchStatus",
    "selectDiscussionLoadingType",
    "selectDiscussionFetchError",
    "selectDiscussionType",
  );
  const fetch = (typeOfRequest: FlatListLoadType, page: number) => {
    const userId = app.selectSharedUserId();
    if (!isCourseLevel) {
      // The lesson named in the discussion state wins, and 0 counts as unset: with 0 there and
      // current lesson 7, the request is for lesson 7.
      const lessonId = app.selectDiscussionLessonId() || app.selectCurrentLessonId();
      return app.doFetchLessonLevelDiscussion(lessonId, typeOfRequest, page, false, userId);
    }
    return app.doFetchCourseLevelDiscussion(
      app.selectDiscussionCourseId() || app.selectCurrentCourseId(),
      app.selectDiscussionBundleId() || app.selectCurrentBundleId(),
      typeOfRequest,
      page,
      userId,
      app.selectDiscussionType(),
      app.selectDiscussionPostId(),
      app.selectDiscussionPostTitle(),
    );
  };
  return {
    list: store.discussionList,
    status: store.discussionFetchStatus,
    isFirstLoad: store.discussionLoadingType === flatListLoadType.FIRST_LOAD,
    isRefreshing: store.discussionLoadingType === flatListLoadType.REFRESH,
    errorMessage: store.discussionFetchError?.errorMessage,
    isPost: store.discussionType === DiscussionTypes.POST_DISCUSSION,
    refresh: () => void fetch(flatListLoadType.REFRESH, 1),
    fetchPage: (page: number) => fetch(flatListLoadType.LOAD_MORE, page),
  };
}
