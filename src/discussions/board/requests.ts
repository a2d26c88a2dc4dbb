/*
 * Defines the requests that load, create, edit and delete questions and replies, along with the
 * types of their actions. A call returns a function that takes the store's context and hands `run`
 * or `send` a request with the actions for its start, success and failure. Fetches of questions
 * repeat their subject in all three actions, because the reducer compares it with the latest
 * request before it accepts a result. New entries go through `sendQuestion` and `sendReply`, which
 * can look up whether an entry has already arrived.
 */
import { deleteOnce, type Failed, type RequestFailure, run, send } from "@/core/app-state";
import { DiscussionTypes, type FlatListLoadType } from "@/core/enums";
import { showToast } from "@/core/services";
import type { SentNote } from "@/core/storage";
import type { Action, Bare, Bundle, Sent } from "@/core/store";
import { API_URLS, discussionActions as actions } from "@/courses";
import type { BoardAnswer, BoardReply, BoardsAnswer, CommentAnswer } from "./records";
import { ofSchool, sendQuestion, sendReply } from "./sendEntry";
import type { Subject } from "./state";

/** Request body of a new question. */
export interface NewQuestion {
  attachment_url: string | null;
  /**
   * The three ids decide to which list the question belongs. `subjectOf` checks the lesson first,
   * then the post, then the course.
   */
  course_id?: number;
  post_id?: number;
  lesson_id?: number;
  /** Link to the place where the question was asked. */
  discussion_link: string | null;
  /**
   * Also compared with the learner's existing questions to find one that has already been saved.
   */
  message: string;
  tag: string | null;
}

/**
 * Request body of a new reply. `sendReply` posts it unchanged, so a field added here is also sent
 * to the server.
 */
export interface NewReply {
  attachment_url: string | null;
  /**
   * `sendReply` falls back on this id when it looks up the question and the state contains neither
   * a post nor a course.
   */
  course_id?: number;
  discussion_board_id: number;
  reply_text: string;
}

/**
 * `data` becomes part of the request body, whereas `discussionId` goes into the URL.
 */
interface QuestionChange {
  data: { message: string; attachment_url: string | null };
  discussionId: number;
}

interface ReplyChange {
  data: { reply_text: string; attachment_url: string | null };
  commentId: number;
}

/** The course, lesson or post whose questions are requested. */
type Asked = Subject & { postSeo?: string | null };
/** Id with which the caller recognizes the result of its own request in the state. */
type Named = { lastRequestId?: number };

/**
 * Adds the actions and functions to the store's global interfaces by declaration merging. The
 * reducer reads the fields declared here, so a change to an action must be made in both places.
 */
declare global {
  interface StoreMessages {
    [actions.DISCUSSION_FETCH]: { payload: Asked & { typeOfRequest: FlatListLoadType } };
    /**
     * `isDiscussionDetails` tells the two kinds of response apart. `endFetch` has to check it on
     * the action itself, so that TypeScript narrows `response` to a page or a single question.
     */
    [actions.DISCUSSION_FETCH_SUCCESS]:
      | { isDiscussionDetails: false; payload: Asked & { response: BoardsAnswer } }
      | { isDiscussionDetails: true; payload: Asked & { response: BoardReply } };
    /**
     * The payload names the subject of the failed request, so that `failFetch` can ignore the
     * failure of an outdated one.
     */
    [actions.DISCUSSION_FETCH_FAILED]: Failed & { payload: Asked };
    [actions.POST_QUESTION]: Named & { payload: { requestPayLoadData: NewQuestion } };
    /**
     * Repeats the sent question, because `addQuestion` needs its post and course ids, and its
     * lesson id if the response has none, to find the matching list.
     */
    [actions.POST_QUESTION_SUCCESS]: Named & {
      payload: { requestPayLoadData: NewQuestion };
      response: BoardAnswer;
    };
    [actions.POST_QUESTION_FAILED]: Failed;
    [actions.EDIT_QUESTION]: Named & { payload: QuestionChange };
    [actions.EDIT_QUESTION_SUCCESS]: Named & { response: BoardAnswer };
    [actions.EDIT_QUESTION_FAILED]: Failed;
    [actions.DELETE_QUESTION]: Named & { discussionId: number };
    /**
     * The id is the one that was passed to the request. The reducer removes the question by this
     * id and doesn't read the response.
     */
    [actions.DELETE_QUESTION_SUCCESS]: { discussionId: number; response: BoardAnswer };
    [actions.DELETE_QUESTION_FAILED]: Failed;
    [actions.POST_REPLY]: Named & { payload: { requestPayLoadData: NewReply } };
    [actions.POST_REPLY_SUCCESS]: Named & { response: CommentAnswer };
    [actions.POST_REPLY_FAILED]: Failed;
    [actions.EDIT_REPLY]: Named & { payload: ReplyChange };
    [actions.EDIT_REPLY_SUCCESS]: Named & { response: CommentAnswer };
    [actions.EDIT_REPLY_FAILED]: Failed;
    [actions.DELETE_REPLY]: { commentId: number };
    [actions.DELETE_REPLY_SUCCESS]: { commentId: number; response: CommentAnswer };
    [actions.DELETE_REPLY_FAILED]: Failed;
    [actions.COURSE_LESSON_FETCH]: Bare;
    [actions.COURSE_LESSON_FETCH_SUCCESS]: { response: { lessons: unknown[] } };
    [actions.COURSE_LESSON_FETCH_FAILED]: Failed;
  }
  interface StoreActions {
    /**
     * `discussionType` decides whether the post or the course is queried. For a post, `courseId`
     * and `isOfAllCourses` have no effect.
     */
    doFetchCourseLevelDiscussion(
      courseId: number,
      bundleId: number,
      typeOfRequest: FlatListLoadType,
      page: number,
      userId: number,
      discussionType?: DiscussionTypes,
      postId?: number,
      postSeo?: string | null,
      isChronological?: boolean,
      /** Requests the questions of all courses in the bundle, not only those of `courseId`. */
      isOfAllCourses?: boolean,
      filterType?: number | null,
    ): Promise<void>;
    doFetchLessonLevelDiscussion(
      lessonId: number,
      typeOfRequest: FlatListLoadType,
      page: number,
      isChronological?: boolean,
      userId?: number,
      bundleId?: number,
    ): Promise<void>;
    /**
     * Loads one question with its replies. `courseId` or `postId` tells where it belongs,
     * depending on `discussionType`.
     */
    doFetchDiscussionBoardData(
      boardId: number,
      typeOfRequest: FlatListLoadType,
      courseId: number,
      bundleId: number,
      postId: number,
      postSeo?: string | null,
      discussionType?: DiscussionTypes,
    ): Promise<void>;
    /** If the response is lost, `note` remembers the sent entry, so that a retry creates no duplicate. */
    doPostQuestion(payload: { requestPayLoadData: NewQuestion }, requestId?: number, note?: SentNote): Sent;
    doPostReply(payload: { requestPayLoadData: NewReply }, requestId?: number, note?: SentNote): Sent;
    doEditQuestion(payload: QuestionChange, requestId?: number): Sent;
    doEditReply(payload: ReplyChange, requestId?: number): Sent;
    doDeleteQuestion(discussionId: number, requestId?: number): Sent;
    doDeleteComment(commentId: number): Sent;
    doFetchLessonListForCourse(courseId: number): Promise<void>;
  }
}

/**
 * `Pick` with these names makes the compiler report a function that is declared above but not
 * implemented in its group. A new function must be added to one of them.
 */
type Names = "doFetchCourseLevelDiscussion" | "doFetchLessonLevelDiscussion" | "doFetchDiscussionBoardData";
type Writes = "doPostQuestion" | "doPostReply" | "doEditQuestion" | "doEditReply";
type Deletes = "doDeleteQuestion" | "doDeleteComment" | "doFetchLessonListForCourse";

/** The actions contain `subject`, so that the reducer can ignore responses to outdated requests. */
const asked = (subject: Asked, typeOfRequest: FlatListLoadType) => ({
  start: { type: actions.DISCUSSION_FETCH, payload: { ...subject, typeOfRequest } },
  // Without the subject, `failFetch` couldn't tell whether the failure belongs to the latest
  // request.
  fail: (error: RequestFailure) => ({ type: actions.DISCUSSION_FETCH_FAILED, payload: subject, error }),
});
/**
 * Extends `asked` for requests that return a page of a list. A single question uses `asked`
 * directly, as its success action has another form.
 */
const pageOf = (subject: Asked, typeOfRequest: FlatListLoadType) => ({
  ...asked(subject, typeOfRequest),
  succeed: (response: BoardsAnswer): Action => ({
    type: actions.DISCUSSION_FETCH_SUCCESS,
    payload: { ...subject, response },
    isDiscussionDetails: false,
  }),
});

/**
 * Leaves the parameter out for a missing id and for 0, the state's value for "no bundle".
 */
const bundleOf = (bundleId?: number) => (bundleId ? { bundle_id: bundleId } : {});
const orderOf = (isChronological?: boolean) => (isChronological ? { chrono: true } : {});

export const reads: Pick<Bundle, Names> = {
  doFetchCourseLevelDiscussion:
    (courseId, bundleId, typeOfRequest, page, userId, ...rest) =>
    (context) => {
      // The optional arguments come in the order declared in `StoreActions`. Inserting one in the
      // middle would shift all that follow.
      const [type, postId = 0, postSeo, isChronological, isOfAllCourses, filterType] = rest;
      const isPost = type === DiscussionTypes.POST_DISCUSSION;
      // With a filter or for all courses, `course_id` is left out of the query, but the subject
      // below still contains it. With course 3 and filter 2, the server gets `filter_type` 2
      // without a course, and the list is stored as `course:3`.
      const course = {
        ...(!isOfAllCourses && !filterType && { course_id: courseId }),
        is_enrolment_required: true,
      };
      const query = {
        ...(isPost ? { post_id: postId } : course),
        student_id: userId,
        page,
        ...orderOf(isChronological),
        ...bundleOf(bundleId),
        ...(filterType && { filter_type: filterType }),
      };
      // The key is built from the whole query, with entries such as `page,2`, so requests that
      // differ in page, order, filter or bundle have different keys.
      return run<BoardsAnswer>(context, {
        ...pageOf(isPost ? { postId, postSeo } : { courseId }, typeOfRequest),
        key: Object.entries(query).map((entry) => String(entry)),
        request: () => context.httpApi.get(API_URLS.DISCUSSION_BOARD, query),
      });
    },
  // The subject is the lesson alone. `userId` and `bundleId` affect the query and the key, but not
  // the name under which the list is stored.
  doFetchLessonLevelDiscussion:
    (lessonId, typeOfRequest, page, isChronological, userId, bundleId) => (context) => {
      const choices = { ...orderOf(isChronological), ...bundleOf(bundleId) };
      return run<BoardsAnswer>(context, {
        ...pageOf({ lessonId }, typeOfRequest),
        key: ["lesson", lessonId, page, userId, isChronological, bundleId],
        request: () =>
          context.httpApi.get(API_URLS.DISCUSSION_BOARD, {
            lesson_id: lessonId,
            page,
            student_id: userId,
            ...choices,
          }),
      });
    },
  // `boardId` takes precedence in `subjectOf`, so the request is named `board:9` for question 9,
  // whatever course or post it belongs to. The course or post id is still passed on, because
  // `startFetch` copies it to the state, where `sendReply` reads it.
  doFetchDiscussionBoardData:
    (boardId, typeOfRequest, courseId, bundleId, postId, postSeo, type) => (context) => {
      const isPost = type === DiscussionTypes.POST_DISCUSSION;
      const subject = isPost ? { boardId, postId, postSeo } : { boardId, courseId };
      return run<BoardReply>(context, {
        ...asked(subject, typeOfRequest),
        key: ["board", boardId],
        request: () =>
          context.httpApi.get(`${API_URLS.DISCUSSION_BOARD}/${boardId}`, {
            ...(isPost ? { post_id: postId } : { course_id: courseId }),
            is_enrolment_required: !postId,
            ...bundleOf(bundleId),
          }),
        // `subject` is the same object as in the start action, so both give the same key in
        // `subjectOf`.
        succeed: (response) => ({
          type: actions.DISCUSSION_FETCH_SUCCESS,
          payload: { ...subject, response },
          isDiscussionDetails: true,
        }),
      });
    },
};

export const writes: Pick<Bundle, Writes> = {
  // The success action gets `payload` as well as the response, as the response alone may not name
  // the lesson.
  doPostQuestion: (payload, lastRequestId, note) => (context) =>
    send<BoardAnswer>(context, {
      start: { type: actions.POST_QUESTION, payload, lastRequestId },
      request: () => sendQuestion(context, payload.requestPayLoadData, note),
      succeed: (response) => ({ type: actions.POST_QUESTION_SUCCESS, payload, response, lastRequestId }),
      fail: (error) => ({ type: actions.POST_QUESTION_FAILED, error }),
    }),
  // Unlike the other writes, this one waits for the result of `send`, so that a failure can also
  // be shown as a toast. The result is still returned to the caller, who would otherwise take the
  // failed reply for a sent one.
  doPostReply: (payload, lastRequestId, note) => async (context) => {
    const refusal = await send<CommentAnswer>(context, {
      start: { type: actions.POST_REPLY, payload, lastRequestId },
      request: () => sendReply(context, payload.requestPayLoadData, note),
      succeed: (response) => ({ type: actions.POST_REPLY_SUCCESS, response, lastRequestId }),
      fail: (error) => ({ type: actions.POST_REPLY_FAILED, error }),
    });
    if (refusal) showToast("failed to add reply");
    return refusal;
  },
  doEditQuestion: (payload, lastRequestId) => (context) =>
    send<BoardAnswer>(context, {
      start: { type: actions.EDIT_QUESTION, payload, lastRequestId },
      // `ofSchool` is spread last, so its `school_id` would replace one in `data`. The edited
      // reply below is sent without a school id.
      request: () =>
        context.httpApi.patch(`${API_URLS.DISCUSSION_BOARD}/${payload.discussionId}`, {
          ...payload.data,
          ...ofSchool(),
        }),
      succeed: (response) => ({ type: actions.EDIT_QUESTION_SUCCESS, response, lastRequestId }),
      fail: (error) => ({ type: actions.EDIT_QUESTION_FAILED, error }),
    }),
  doEditReply: (payload, lastRequestId) => (context) =>
    send<CommentAnswer>(context, {
      start: { type: actions.EDIT_REPLY, payload, lastRequestId },
      request: () =>
        context.httpApi.patch(`${API_URLS.DISCUSSION_COMMENTS}/${payload.commentId}`, payload.data),
      succeed: (response) => ({ type: actions.EDIT_REPLY_SUCCESS, response, lastRequestId }),
      fail: (error) => ({ type: actions.EDIT_REPLY_FAILED, error }),
    }),
};

export const deletes: Pick<Bundle, Deletes> = {
  // Passes `discussionId` to the start and success actions, so the reducer doesn't depend on the
  // content of the server's response.
  doDeleteQuestion: (discussionId, lastRequestId) => (context) =>
    send<BoardAnswer>(context, {
      start: { type: actions.DELETE_QUESTION, discussionId, lastRequestId },
      // The delete request is an argument, so it has already been started when `deleteOnce` is
      // called. `deleteOnce` gets its pending result and the id, and can't hold the request back.
      request: () =>
        deleteOnce(
          discussionId,
          context.httpApi.delete(`${API_URLS.DISCUSSION_BOARD}/${discussionId}`, ofSchool()),
        ),
      succeed: (response) => ({ type: actions.DELETE_QUESTION_SUCCESS, discussionId, response }),
      fail: (error) => ({ type: actions.DELETE_QUESTION_FAILED, error }),
    }),
  // Takes no request id. `startWrite` therefore stores undefined, and a caller can follow the
  // deletion only by its status or the returned result.
  doDeleteComment: (commentId) => (context) =>
    send<CommentAnswer>(context, {
      start: { type: actions.DELETE_REPLY, commentId },
      request: () =>
        deleteOnce(
          commentId,
          context.httpApi.delete(`${API_URLS.DISCUSSION_COMMENTS}/${commentId}`, ofSchool()),
        ),
      succeed: (response) => ({ type: actions.DELETE_REPLY_SUCCESS, commentId, response }),
      fail: (error) => ({ type: actions.DELETE_REPLY_FAILED, error }),
    }),
  // Uses `run` with the course as key, like the other reads, but its actions are handled by
  // `startWrite` and `failWrite`. The list of questions and its `fetchStatus` stay as they are.
  doFetchLessonListForCourse: (courseId) => (context) =>
    run<{ lessons: unknown[] }>(context, {
      start: { type: actions.COURSE_LESSON_FETCH },
      key: courseId,
      request: () => context.httpApi.get(API_URLS.COURSE_LESSON_URL, { course_id: courseId }),
      succeed: (response) => ({ type: actions.COURSE_LESSON_FETCH_SUCCESS, response }),
      fail: (error) => ({ type: actions.COURSE_LESSON_FETCH_FAILED, error }),
    }),
};
