import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { DiscussionTypes, type FlatListLoadType, flatListLoadType } from "@/core/enums";
import type { Discussiondata } from "../models";

export interface AllDiscussiondata {
  fetchStatus: FetchStatus;
  loadingType: FlatListLoadType;
  discussionData: Discussiondata | null;
  /** Whose questions are held; null while there is none, or one question alone. */
  listOf: string | null;
  /** What was asked for last. */
  askedFor: string | null;
  courseId: number;
  bundleId: number;
  lessonId: number;
  postId: number;
  postSeo: string | null;
  /** Where the post stands in the web classroom. */
  postLink: string | null;
  discussionBoardId: number;
  discussionType: DiscussionTypes;
  /** Lets attachments of a post's comments be uploaded. */
  urlToken: string | null;
  error: RequestFailure | null;
  disscussionLastRequestStatus: FetchStatus;
  /** What the caller named its last change. */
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

/** Names what is asked about, so that answers and new questions reach their own list. */
export const subjectOf = ({ boardId, lessonId, postId, courseId }: Subject): string => {
  if (boardId) return `board:${boardId}`;
  if (lessonId) return `lesson:${lessonId}`;
  return postId ? `post:${postId}` : `course:${courseId || 0}`;
};

/** Whether a list has still to be fetched: it isn't held, and wasn't asked for in vain. */
export const isWanted = (state: AllDiscussiondata, subject: Subject): boolean => {
  const name = subjectOf(subject);
  return state.fetchStatus === fetchStatus.IDLE || ![state.listOf, state.askedFor].includes(name);
};
