import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { DiscussionTypes, type FlatListLoadType, flatListLoadType } from "@/core/enums";
import type { Discussiondata } from "../models";

export interface AllDiscussiondata {
  fetchStatus: FetchStatus;
  loadingType: FlatListLoadType;
  discussionData: Discussiondata | null;
  /**
   * Key of the lesson, course or post whose list is loaded, as returned by `subjectOf`. Null if no list is loaded. A
   * single question can be loaded without a list.
   */
  listOf: string | null;
  /** Key of the latest request, as returned by `subjectOf`. */
  askedFor: string | null;
  courseId: number;
  bundleId: number;
  lessonId: number;
  postId: number;
  postSeo: string | null;
  /** Link to the post on the school's web pages. */
  postLink: string | null;
  discussionBoardId: number;
  discussionType: DiscussionTypes;
  /** Upload token for attachments of comments on a post. */
  urlToken: string | null;
  error: RequestFailure | null;
  disscussionLastRequestStatus: FetchStatus;
  /** Request id that the caller passed to the latest action that changed a question or reply. */
  disscussionLastRequestId: number | undefined;
  courseLessons: { lessons: unknown[] };
}

export const initial: AllDiscussiondata = Object.freeze({
  fetchStatus: fetchStatus.IDLE,
  loadingType: flatListLoadType.NO_LOAD,
  discussionData: null,
  listOf: null,
  askedFor: null,
  courseId: 0,
  bundleId: 0,
  lessonId: 0,
  postId: 0,
  postSeo: null,
  postLink: null,
  discussionBoardId: 0,
  discussionType: DiscussionTypes.COURSE_DISCUSSION,
  urlToken: null,
  error: null,
  disscussionLastRequestStatus: fetchStatus.IDLE,
  disscussionLastRequestId: 0,
  courseLessons: { lessons: [] },
});

export interface Subject {
  boardId?: number;
  lessonId?: number;
  postId?: number;
  courseId?: number;
}

/**
 * Returns a key for the question, lesson, post or course of a request, so that responses and new questions are only
 * added to the matching list.
 */
export const subjectOf = ({ boardId, lessonId, postId, courseId }: Subject): string => {
  if (boardId) return `board:${boardId}`;
  if (lessonId) return `lesson:${lessonId}`;
  return postId ? `post:${postId}` : `course:${courseId || 0}`;
};

/**
 * Whether a list must be fetched. This is always the case after a reset (`IDLE`). Otherwise, a list isn't fetched if it
 * is already loaded or was requested last, so that a failed request isn't repeated in a loop.
 */
export const isWanted = (state: AllDiscussiondata, subject: Subject): boolean => {
  const name = subjectOf(subject);
  return state.fetchStatus === fetchStatus.IDLE || ![state.listOf, state.askedFor].includes(name);
};
