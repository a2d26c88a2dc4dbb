import { fetchStatus, likeContentTypes, notifications } from "@/core/constants";
import type { Action } from "@/core/store";
import { discussionActions as actions, coursesActions } from "@/courses";
import type { NavigationChange } from "@/navigation";
import { DiscussionTypes, flatListLoadType } from "@/ui-mobile/enums";
import type { Discussiondata } from "../models";
import {
  addComment,
  addNewDiscussion,
  deleteComment,
  deleteDiscussion,
  editComment,
  editQuestion,
  updateLikeIdForDiscussion,
} from "./changes";
import { resetDiscussionData } from "./navigationReset";
import { type LikeChange, setBoard, setPage } from "./records";
import { type AllDiscussiondata, initial, type Subject, subjectOf } from "./state";

type Reduce = (state: AllDiscussiondata, action: Action) => Partial<AllDiscussiondata>;

const startFetch: Reduce = (state, { payload }) => {
  const subject: Subject = payload;
  const name = subjectOf(subject);
  const common = {
    fetchStatus: fetchStatus.IN_PROGRESS,
    loadingType: payload.typeOfRequest,
    error: null,
    askedFor: name,
    courseId: subject.courseId || 0,
    postId: subject.postId || 0,
    discussionType: subject.postId ? DiscussionTypes.POST_DISCUSSION : DiscussionTypes.COURSE_DISCUSSION,
  };
  // The list below a thread stays what it is.
  if (subject.boardId) return common;
  const isOther = state.listOf !== name;
  return {
    ...common,
    lessonId: subject.lessonId || 0,
    ...(isOther && { discussionData: null, listOf: null }),
  };
};

const endFetch: Reduce = (state, { payload, isDiscussionDetails }) => {
  const { response, postSeo } = payload;
  const name = subjectOf(payload);
  // What was asked for before a lesson or page was left.
  if (name !== state.askedFor) return {};
  const { discussionData: held } = state;
  const data = isDiscussionDetails ? setBoard(held, response) : setPage(held, response);
  const isListKept = data.discussionIds.length > 0;
  return {
    fetchStatus: fetchStatus.SUCCESS,
    loadingType: flatListLoadType.NO_LOAD,
    error: null,
    discussionData: data,
    listOf: isDiscussionDetails ? (isListKept ? state.listOf : null) : name,
    postId: payload.postId || 0,
    postSeo: postSeo ?? null,
    urlToken: response.url_token ?? (isDiscussionDetails ? state.urlToken : null),
  };
};

const failFetch: Reduce = (state, { error, payload }) =>
  subjectOf(payload) === state.askedFor
    ? { fetchStatus: fetchStatus.FAILED, loadingType: flatListLoadType.NO_LOAD, error }
    : {};

const startWrite: Reduce = (_state, { lastRequestId }) => ({
  disscussionLastRequestId: lastRequestId,
  disscussionLastRequestStatus: fetchStatus.IN_PROGRESS,
});
/** A refused change is told where it was made: the questions stay in view. */
const failWrite: Reduce = () => ({ disscussionLastRequestStatus: fetchStatus.FAILED });

const written =
  (change: (held: Discussiondata | null, action: Action) => Discussiondata | null): Reduce =>
  (state, action) => ({
    discussionData: change(state.discussionData, action),
    disscussionLastRequestStatus: fetchStatus.SUCCESS,
  });

/** A question about the lesson before doesn't belong among those of this one. */
const addQuestion: Reduce = (state, { response, payload }) => {
  const { lesson_id: lessonId, post_id: postId, course_id: courseId } = payload.requestPayLoadData;
  const isHere = state.listOf === subjectOf({ lessonId, postId, courseId });
  return written((held) => (isHere ? addNewDiscussion(held, response) : held))(state, {} as Action);
};

const changeLesson: Reduce = (state, action) => {
  const lessonId = Number.parseInt(action.lessonId, 10) || state.lessonId;
  if (lessonId === state.lessonId) return {};
  return { lessonId, fetchStatus: fetchStatus.IDLE, askedFor: null };
};

const changeLike: Reduce = (state, action) => {
  const change = action as unknown as LikeChange;
  const type = Number(change.contentType);
  return type === likeContentTypes.DISCUSSION_BOARD || type === likeContentTypes.COMMENT
    ? { discussionData: updateLikeIdForDiscussion(state.discussionData, change) }
    : {};
};

const table: Record<string, Reduce> = {
  [actions.DISCUSSION_FETCH]: startFetch,
  [actions.DISCUSSION_FETCH_SUCCESS]: endFetch,
  [actions.DISCUSSION_FETCH_FAILED]: failFetch,
  [actions.POST_QUESTION]: startWrite,
  [actions.EDIT_QUESTION]: startWrite,
  [actions.DELETE_QUESTION]: startWrite,
  [actions.POST_REPLY]: startWrite,
  [actions.EDIT_REPLY]: startWrite,
  [actions.DELETE_REPLY]: startWrite,
  [actions.COURSE_LESSON_FETCH]: startWrite,
  [actions.POST_QUESTION_FAILED]: failWrite,
  [actions.EDIT_QUESTION_FAILED]: failWrite,
  [actions.DELETE_QUESTION_FAILED]: failWrite,
  [actions.POST_REPLY_FAILED]: failWrite,
  [actions.EDIT_REPLY_FAILED]: failWrite,
  [actions.DELETE_REPLY_FAILED]: failWrite,
  [actions.COURSE_LESSON_FETCH_FAILED]: failWrite,
  [actions.POST_QUESTION_SUCCESS]: addQuestion,
  [actions.EDIT_QUESTION_SUCCESS]: written((held, { response }) => editQuestion(held, response)),
  [actions.DELETE_QUESTION_SUCCESS]: written((held, { discussionId }) =>
    deleteDiscussion(held, discussionId),
  ),
  [actions.POST_REPLY_SUCCESS]: written((held, { response }) => addComment(held, response)),
  [actions.EDIT_REPLY_SUCCESS]: written((held, { response }) => editComment(held, response)),
  [actions.DELETE_REPLY_SUCCESS]: written((held, { commentId }) => deleteComment(held, commentId)),
  [actions.COURSE_LESSON_FETCH_SUCCESS]: (_state, { response }) => ({
    courseLessons: response,
    disscussionLastRequestStatus: fetchStatus.SUCCESS,
  }),
  [coursesActions.LESSON_CHANGED]: changeLesson,
  [notifications.NAVIGATION_CHANGED]: (state, action) =>
    resetDiscussionData(state, action as unknown as NavigationChange),
  [notifications.NEW_USER_LIKE_ADDED]: changeLike,
  [notifications.USER_LIKE_REMOVED]: changeLike,
};

export function reducer(state: AllDiscussiondata = initial, action: Action): AllDiscussiondata {
  const reduce = Object.hasOwn(table, action.type) ? table[action.type] : undefined;
  const change = reduce?.(state, action);
  return change && Object.keys(change).length ? { ...state, ...change } : state;
}
