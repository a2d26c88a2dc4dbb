/*
 * Holds the action names of the feeds store, the kinds of page loading and the publish states of a
 * post. The action names double as the keys of the message types in `declarations.ts`, so each
 * name ties a dispatch to its payload type.
 */
import { type FlatListLoadType, flatListLoadType } from "@/core/enums";

/**
 * `as const` keeps each value as a literal type, which the computed keys in `declarations.ts`
 * require, and `Object.freeze` prevents changes at runtime. Each value has to stay unique, because
 * a reducer tells actions apart by this string alone.
 */
export const FEEDS_ACTIONS = Object.freeze({
  FEEDS_ALL_POST_FETCH_REQUEST: "@feeds/feedsAllPostFetchRequest",
  FEEDS_ALL_POST_FETCH_SUCCESS: "@feeds/feedsAllPostFetchSuccess",
  FEEDS_ALL_POST_FETCH_FAILURE: "@feeds/feedsAllPostFetchFailure",
  FEEDS_POST_TYPE_FEEDS_FETCH_REQUEST: "@feeds/feedsPostTypeFeedsFetchRequest",
  FEEDS_POST_TYPE_FEEDS_FETCH_SUCCESS: "@feeds/feedsPostTypeFeedsFetchSuccess",
  FEEDS_POST_TYPE_FEEDS_FETCH_FAILURE: "@feeds/feedsPostTypeFeedsFetchFailure",
  FEEDS_DETAIL_FETCH_REQUEST: "@feeds/feedsDetailFetchRequest",
  FEEDS_DETAIL_FETCH_SUCCESS: "@feeds/feedsDetailFetchSuccess",
  FEEDS_DETAIL_FETCH_FAILURE: "@feeds/feedsDetailFetchFailure",
  FEEDS_BOOKMARKS_FETCH_REQUEST: "@feeds/feedsBookmarksFetchRequest",
  FEEDS_BOOKMARKS_FETCH_SUCCESS: "@feeds/feedsBookmarksFetchSuccess",
  FEEDS_BOOKMARKS_FETCH_FAILURE: "@feeds/feedsBookmarksFetchFailure",
  FEEDS_BOOKMARKS_FETCH_SKIP: "@feeds/feedsBookmarksFetch",
  FEEDS_DELETE_BOOKMARK: "@feeds/feedsDeleteBookmark",
  FEEDS_DELETE_BOOKMARK_SUCCESS: "@feeds/feedsDeleteBookmarkSuccess",
  FEEDS_DELETE_BOOKMARK_FAILURE: "@feeds/feedsDeleteBookmarkFailure",
  FEEDS_ADD_BOOKMARK: "@feeds/feedsAddBookmark",
  FEEDS_ADD_BOOKMARK_SUCCESS: "@feeds/feedsAddBookmarkSuccess",
  FEEDS_ADD_BOOKMARK_FAILURE: "@feeds/feedsAddBookmarkFailure",
  SET_FEEDS_CATEGORY_ID: "@feeds/setCategoryId",
  SET_FEEDS_CURRENT_SLUG_ID: "@feeds/setFeedsCurrentSlugId",
} as const);

/** Whether a fetched page of posts replaces or extends the list, and which loading state is shown. */
export const fetchType = flatListLoadType;
/**
 * Shares its source with `fetchType`, so the values and their type can't drift apart.
 */
export type LoadKind = FlatListLoadType;

/**
 * A draft is 0 and therefore falsy, so a plain truth test can't tell a draft from a missing
 * status.
 */
export const POST_PUBLISH_STATUS = Object.freeze({ DRAFT: 0, PUBLISHED: 1 } as const);
