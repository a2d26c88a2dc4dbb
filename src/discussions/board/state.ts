import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { DiscussionTypes, type FlatListLoadType, flatListLoadType } from "@/core/enums";
import type { Discussiondata } from "../models";

export interface AllDiscussiondata {
  fetchStatus: FetchStatus;
  loadingType: FlatListLoadType;
  discussionData: Discussiondata | null;
  /**
   * Names the subject whose list is loaded, as `subjectOf` does. Null if no list is loaded, or only a single
   * question.
   */
  listOf: string | null;
  /** Names the subject of the latest request. */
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
  /** Id that the caller gave to its latest change. */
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

/** Names the subject of a request, so that responses and new questions are only added to the matching list. */
export const subjectOf = ({ boardId, lessonId, postId, courseId }: Subject): string => {
  if (boardId) return `board:${boardId}`;
  if (lessonId) return `lesson:${lessonId}`;
  return postId ? `post:${postId}` : `course:${courseId || 0}`;
};

/**
 * Whether a list must be fetched. Lists that are loaded or were requested last are not, so a failed request is not
 * repeated in a loop.
 */
export const isWanted = (state: AllDiscussiondata, subject: Subject): boolean => {
  const name = subjectOf(subject);
  return state.fetchStatus === fetchStatus.IDLE || ![state.listOf, state.askedFor].includes(name);
};
