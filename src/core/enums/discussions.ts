import type { ValueOf } from "./table";

/** What a discussion belongs to. */
export const DiscussionTypes = Object.freeze({
  COURSE_DISCUSSION: 0,
  POST_DISCUSSION: 1,
} as const);
export type DiscussionTypes = ValueOf<typeof DiscussionTypes>;

export const DiscussionFilterTypes = Object.freeze({
  ALL_DISCUSSION: 0,
  LESSON_DISCUSSION: 1,
  COURSE_DISCUSSION: 2,
  MY_DISCUSSION: 3,
} as const);
export type DiscussionFilterTypes = ValueOf<typeof DiscussionFilterTypes>;

/** Purpose of the text input sheet. */
export const askType = Object.freeze({
  NONE: 0,
  DISCUSSION_ASK: 1,
  DISCUSSION_REPLY: 2,
  NOTES_CREATE: 3,
  REVIEW_CREATE: 4,
  DISCUSSION_EDIT: 5,
  COMMENT_EDIT: 6,
  NOTES_EDIT: 7,
} as const);
export type AskType = ValueOf<typeof askType>;

export const commentUpdateTypes = Object.freeze({
  IDLE: 0,
  NEW_REPLY: 1,
  EDIT_REPLY: 2,
  DELETE_REPLY: 3,
  DELETE_QUESTION: 4,
  DISCUSSION_EDIT: 5,
  DISCUSSION_ASK: 6,
} as const);

/** Entries of the action menu for a discussion or a note. */
export const DiscussionAndBookmarkAction = Object.freeze({
  EDIT: 1,
  DELETE: 2,
} as const);
export type DiscussionAndBookmarkAction = ValueOf<typeof DiscussionAndBookmarkAction>;

/** Role of a user. Everyone but students counts as faculty. */
export const userRole = Object.freeze({
  SCHOOL_ADMIN: 2,
  TEACHER: 3,
  STUDENT: 4,
  ROOT_ADMIN: 6,
} as const);
