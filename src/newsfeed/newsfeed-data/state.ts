import type { NewsfeedPost, NewsfeedPostType } from "@/catalog";
import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import type { NewsfeedAllPosts, NewsfeedBookmarks, NewsfeedCategories, NewsfeedLikes } from "../models";
import { NewsfeedStates, type NewsfeedStep } from "./constants";

export interface NewsfeedData {
  /** The post type whose posts the current route lists. */
  currentPostType: number | null;
  currentContentTypeId: string | null;
  /** The slug or id of the post in the current route. */
  currentPostId: string | number | null;
  currentNewsfeedTagIds: readonly number[] | null;
  currentNewsfeedCategoryId: number | null;
  newsfeedPostTypes: NewsfeedPostType[];
  newsfeedCategories: NewsfeedCategories;
  newsfeedAllPosts: NewsfeedAllPosts;
  newsfeedPromosPosts: NewsfeedAllPosts | null;
  currentNewsfeedPost: NewsfeedPost | null;
  newsfeedBookmarks: NewsfeedBookmarks;
  newsfeedBookmarkPosts: Record<number, NewsfeedPost>;
  newsfeedLikes: NewsfeedLikes;
  contentSignedUrl: string | null;
  newsfeedState: NewsfeedStep;
  /** Status of the latest request. Requests for a single post have their own status, `newsfeedPostFetchStatus`. */
  fetchStatus: FetchStatus;
  newsfeedPostFetchStatus: FetchStatus;
  error: RequestFailure | null;
  /** Error of the request for a single post. Unlike `error`, other failed requests don't replace it. */
  newsfeedPostError: RequestFailure | null;
  /** Counts the visited screens, so that responses to requests of an earlier screen can be ignored. */
  visit: number;
}

export const noPosts: NewsfeedAllPosts = Object.freeze({
  allPosts: {},
  postIds: [],
  sliderPosts: {},
  sliderPostIds: [],
  summary: {},
});
export const noBookmarks: NewsfeedBookmarks = Object.freeze({ bookmarks: {}, bookmarkIds: [], summary: {} });
export const noLikes: NewsfeedLikes = Object.freeze({ likedIds: [], likedPosts: {} });

export const NewsFeedInitialState: NewsfeedData = Object.freeze({
  currentPostType: null,
  currentContentTypeId: null,
  currentPostId: 0,
  currentNewsfeedTagIds: null,
  currentNewsfeedCategoryId: 0,
  newsfeedPostTypes: [],
  newsfeedCategories: { categories: {}, categoryIds: [] },
  newsfeedAllPosts: noPosts,
  newsfeedPromosPosts: null,
  currentNewsfeedPost: null,
  newsfeedBookmarks: noBookmarks,
  newsfeedBookmarkPosts: {},
  newsfeedLikes: noLikes,
  contentSignedUrl: null,
  newsfeedState: NewsfeedStates.FETCH_BOOKMARKS,
  fetchStatus: fetchStatus.IDLE,
  newsfeedPostFetchStatus: fetchStatus.IDLE,
  error: null,
  newsfeedPostError: null,
  visit: 0,
});
