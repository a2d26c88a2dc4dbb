import type { ValueOf } from "@/core/constants";

/** Actions of the older store bundle, `newsfeedData`. Those of the newer `feedsData` are `FEEDS_ACTIONS`. */
export const newsfeedActions = Object.freeze({
  POSTS_FETCH_REQUEST: "@newsfeed/postsFetchRequest",
  POSTS_FETCH_SUCCESS: "@newsfeed/postsFetchSuccess",
  POSTS_FETCH_FAILURE: "@newsfeed/postsFetchFailure",
  CATEGORIES_FETCH_REQUEST: "@newsfeed/categoriesFetchRequest",
  CATEGORIES_FETCH_SUCCESS: "@newsfeed/categoriesFetchSuccess",
  CATEGORIES_FETCH_FAILURE: "@newsfeed/categoriesFetchFailure",
  POST_TYPES_FETCH_REQUEST: "@newsfeed/postTypesFetchRequest",
  POST_TYPES_FETCH_SUCCESS: "@newsfeed/postTypesFetchSuccess",
  POST_TYPES_FETCH_FAILURE: "@newsfeed/postTypesFetchFailure",
  BOOKMARKS_FETCH_REQUEST: "@newsfeed/bookmarksFetchRequest",
  BOOKMARKS_FETCH_SUCCESS: "@newsfeed/bookmarksFetchSuccess",
  BOOKMARKS_FETCH_FAILURE: "@newsfeed/bookmarksFetchFailure",
  BOOKMARKS_FETCH_SKIP: "@newsfeed/bookmarksFetchSkip",
  ADD_BOOKMARK_REQUEST: "@newsfeed/addBookmarkRequest",
  ADD_BOOKMARK_SUCCESS: "@newsfeed/addBookmarkSuccess",
  ADD_BOOKMARK_FAILED: "@newsfeed/addBookmarkFailed",
  DELETE_BOOKMARK_REQUEST: "@newsfeed/deleteBookmarkRequest",
  DELETE_BOOKMARK_SUCCESS: "@newsfeed/deleteBookmarkSuccess",
  DELETE_BOOKMARK_FAILED: "@newsfeed/deleteBookmarkFailed",
  POST_DETAIL_FETCH_REQUEST: "@newsfeed/postDetailFetchRequest",
  POST_DETAIL_FETCH_SUCCESS: "@newsfeed/postDetailFetchSuccess",
  POST_DETAIL_FETCH_FAILURE: "@newsfeed/postDetailFetchFailure",
  SET_CURRENT_CATEGORY: "@newsfeed/setCurrentCategory",
  SET_CURRENT_TAG: "@newsfeed/setNewsfeedTag",
  SET_CURRENT_TAG_AND_CATEGORY: "@newsfeed/setNewsfeedTagAndCategory",
  PROMOS_POSTS_FETCH_REQUEST: "@newsfeed/promosPostsFetchRequest",
  PROMOS_POSTS_FETCH_SUCCESS: "@newsfeed/promosPostsFetchSuccess",
  PROMOS_POSTS_FETCH_FAILURE: "@newsfeed/promosPostsFetchFailure",
  ANSWER_NEWSFEED_QUESTION: "@newsfeed/answerNewsfeedQuestion",
  FETCH_SIGNED_URL_REQUEST: "@newsfeed/fetchQuestionSignedUrlRequest",
  FETCH_SIGNED_URL_SUCCESS: "@newsfeed/fetchQuestionSignedUrlSuccess",
  FETCH_SIGNED_URL_FAILURE: "@newsfeed/fetchQuestionSignedUrlFailure",
} as const);

/** The steps in which a screen loads its data. The state contains the current step. */
export const NewsfeedStates = Object.freeze({
  /** Despite its name, this isn't the first step. It is reached when the post types have been loaded. */
  INITIAL: 0,
  /** The screen was opened, and its bookmarks are fetched first. */
  FETCH_BOOKMARKS: 1,
  FETCH_ALL_POSTS: 2,
  /** The categories have been loaded, and the posts are fetched next. */
  FETCH_CATEGORIES: 3,
  CHANGE_CATEGORY: 4,
  FETCH_POST_DETAIL: 5,
  CHANGE_TAG: 6,
  /** The bookmarks have been loaded, and the post types are fetched next. */
  FETCH_POST_TYPES: 7,
  CHANGE_POST_TYPE: 8,
  FETCH_PROMOS_POSTS: 9,
  CHANGE_TAG_AND_CATEGORY: 10,
} as const);
export type NewsfeedStep = ValueOf<typeof NewsfeedStates>;

/** Maps the server's names for the content of a post to the numbers that the app uses. */
export const CONTENT_TYPES: Readonly<Record<string, number | undefined>> = Object.freeze({
  lesson_content: 1,
  course_content: 2,
  quiz_content: 3,
});

/** The server's `product_type` of bookmarked posts. Other bookmarks, such as lessons, have other values. */
export const BOOKMARK_TYPE_POST = 2;
export const BOOKMARK_TYPE_COMMUNITY = 3;
