import type { ValueOf } from "./valueOf";

/** What can be liked. Sent with a like as `content_type`. */
export const likeContentTypes = Object.freeze({
  PRODUCT: 0,
  NEWSFEED: 1,
  COMMUNITY: 2,
  LESSON: 3,
  DISCUSSION_BOARD: 4,
  COMMENT: 5,
} as const);
export type LikeContentType = ValueOf<typeof likeContentTypes>;

/** Whether a fetched page replaces the list or is appended to it. */
export const fetchType = Object.freeze({
  reload: 0,
  infinite: 1,
} as const);
export type FetchType = ValueOf<typeof fetchType>;
