import type { NewsfeedPost, NewsfeedPostType } from "@/catalog";
import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import type { NewsfeedAllPosts, NewsfeedBookmarks, NewsfeedCategories, NewsfeedLikes } from "../models";
import { NewsfeedStates, type NewsfeedStep } from "./constants";

export interface NewsfeedData {
  /** Of the list that the route shows. */
  currentPostType: number | null;
  currentContentTypeId: string | null;
  /** As the route names the post: its slug or its id. */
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
  /** Of every request but the one for a single post. */
  fetchStatus: FetchStatus;
  newsfeedPostFetchStatus: FetchStatus;
  error: RequestFailure | null;
  /** Counts the screens: what one of them asked for is no answer for the next. */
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
  visit: 0,
});
