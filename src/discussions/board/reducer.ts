/*
 * Keeps the loaded questions and the progress of requests in step with the store's actions. An
 * action is looked up in `changes`, whose function returns just the fields to replace, and
 * `reducer` merges them into the state. A fetch stores its key in `askedFor` when it starts, and
 * its result counts only while that key is still there. `listOf` names the list that is actually
 * loaded. Writes have their own status and request id, so saving a reply doesn't touch the status
 * of the list.
 */
import { fetchStatus, likeContentTypes, notifications } from "@/core/constants";
import { DiscussionTypes, flatListLoadType } from "@/core/enums";
import { type Action, type ActionType, type Changes, changeBy } from "@/core/store";
import { discussionActions as actions, coursesActions } from "@/courses";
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
import { type LikeChange, setBoard, setQuestionPage } from "./records";
import { type AllDiscussiondata, initial, subjectOf } from "./state";

/**
 * `told` is the action. The result contains just the changed fields, and an empty object means
 * that nothing changes.
 */
type Reduce<Told> = (state: AllDiscussiondata, told: Told) => Partial<AllDiscussiondata>;

/**
 * An id that the request doesn't name becomes 0 in the state. A lesson fetch, for example, also
 * clears the `courseId` and `postId` of the previous screen.
 */
const startFetch: Reduce<Action<typeof actions.DISCUSSION_FETCH>> = (state, { payload }) => {
  const { boardId, courseId = 0, lessonId = 0, postId = 0 } = payload;
  const name = subjectOf(payload);
  const common = {
    fetchStatus: fetchStatus.IN_PROGRESS,
    loadingType: payload.typeOfRequest,
    error: null,
    askedFor: name,
    courseId,
    postId,
    discussionType: postId ? DiscussionTypes.POST_DISCUSSION : DiscussionTypes.COURSE_DISCUSSION,
  };
  // Fetching a single question doesn't change which list is loaded.
  if (boardId) return common;
  // If `lesson:7` is loaded, a request for `lesson:8` drops the list at once, so that the
  // questions of lesson 7 don't appear under lesson 8. A request for `lesson:7` itself, such as
  // for a further page, keeps the list.
  const isOther = state.listOf !== name;
  return {
    ...common,
    lessonId,
    ...(isOther && { discussionData: null, listOf: null }),
  };
};

const endFetch: Reduce<Action<typeof actions.DISCUSSION_FETCH_SUCCESS>> = (state, told) => {
  const { payload, isDiscussionDetails } = told;
  const name = subjectOf(payload);
  // Ignores the response if the learner has opened another lesson or page since the request was sent.
  if (name !== state.askedFor) return {};
  const { discussionData: held } = state;
  const data = told.isDiscussionDetails
    ? setBoard(held, told.payload.response)
    : setQuestionPage(held, told.payload.response, state.loadingType === flatListLoadType.LOAD_MORE);
  // `setBoard` returns no ids if it had to drop the list. `listOf` must then become null, because
  // `isWanted` would otherwise take the list for loaded.
  const isListKept = data.discussionIds.length > 0;
  return {
    fetchStatus: fetchStatus.SUCCESS,
    loadingType: flatListLoadType.NO_LOAD,
    error: null,
    discussionData: data,
    listOf: isDiscussionDetails ? (isListKept ? state.listOf : null) : name,
    postId: payload.postId || 0,
    postSeo: payload.postSeo ?? null,
    urlToken: told.isDiscussionDetails ? state.urlToken : (told.payload.response.url_token ?? null),
  };
};

/**
 * Keeps `askedFor` and the questions loaded so far. As `askedFor` still names the failed subject,
 * `isWanted` returns false for it until the status is `IDLE` again.
 */
const failFetch: Reduce<Action<typeof actions.DISCUSSION_FETCH_FAILED>> = (state, { error, payload }) =>
  subjectOf(payload) === state.askedFor
    ? { fetchStatus: fetchStatus.FAILED, loadingType: flatListLoadType.NO_LOAD, error }
    : {};

/**
 * An action without `lastRequestId`, such as `DELETE_REPLY`, overwrites the stored id with
 * undefined, so a caller doesn't take the new status for that of its own earlier request.
 */
const startWrite: Reduce<{ type: ActionType; lastRequestId?: number }> = (_state, { lastRequestId }) => ({
  disscussionLastRequestId: lastRequestId,
  disscussionLastRequestStatus: fetchStatus.IN_PROGRESS,
});
/**
 * If a question or reply can't be saved, only `disscussionLastRequestStatus` changes, so the loaded questions stay
 * visible. The form shows the error.
 */
const failWrite: Reduce<unknown> = () => ({ disscussionLastRequestStatus: fetchStatus.FAILED });

/**
 * Turns a function that changes the questions into one that also reports the success of the write.
 * `change` gets null if no questions are loaded.
 */
const written =
  <Told>(change: (held: Discussiondata | null, told: Told) => Discussiondata | null): Reduce<Told> =>
  (state, told) => ({
    discussionData: change(state.discussionData, told),
    disscussionLastRequestStatus: fetchStatus.SUCCESS,
  });

/**
 * Adds a new question to the list, unless the learner has opened another lesson in the meantime. If the list has failed
 * to load, it is fetched again.
 */
const addQuestion: Reduce<Action<typeof actions.POST_QUESTION_SUCCESS>> = (state, { response, payload }) => {
  const { lesson_id: lessonId, post_id: postId, course_id: courseId } = payload.requestPayLoadData;
  // The lesson id from the server takes precedence over the sent one. A response with lesson 7
  // gives `lesson:7` even if a course id was sent, too, because `subjectOf` checks the lesson
  // first.
  const name = subjectOf({ lessonId: response.lesson_id ?? lessonId, postId, courseId });
  const isHere = state.listOf === name;
  const isMissing = !isHere && state.askedFor === name && state.fetchStatus === fetchStatus.FAILED;
  return {
    ...written((held) => (isHere ? addNewDiscussion(held, response) : held))(state, undefined),
    ...(isMissing && { fetchStatus: fetchStatus.IDLE }),
  };
};

const changeLesson: Reduce<{ lessonId?: number }> = (state, told) => {
  const lessonId = told.lessonId || state.lessonId;
  if (lessonId === state.lessonId) return {};
  // `subjectOf` never returns null, so a response that is still on its way no longer matches
  // `askedFor` and is ignored. The old list stays until `startFetch` runs for the new lesson.
  return { lessonId, fetchStatus: fetchStatus.IDLE, askedFor: null };
};

/**
 * A like of any other content type gives an empty change.
 */
const changeLike: Reduce<LikeChange> = (state, change) =>
  change.contentType === likeContentTypes.DISCUSSION_BOARD || change.contentType === likeContentTypes.COMMENT
    ? { discussionData: updateLikeIdForDiscussion(state.discussionData, change) }
    : {};

/**
 * The lesson list of a course is tracked with the status fields of the writes, not with
 * `fetchStatus`, so loading it doesn't affect the question list.
 */
const changes: Changes<AllDiscussiondata, Partial<AllDiscussiondata>> = {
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
  [notifications.NAVIGATION_CHANGED]: resetDiscussionData,
  [notifications.NEW_USER_LIKE_ADDED]: changeLike,
  [notifications.USER_LIKE_REMOVED]: changeLike,
};

export function reducer(state: AllDiscussiondata = initial, action: Action): AllDiscussiondata {
  const change = changeBy(changes, state, action);
  // Returns the same object if nothing changed, so that a comparison by reference finds no
  // difference, for example after an outdated response.
  return change && Object.keys(change).length ? { ...state, ...change } : state;
}
