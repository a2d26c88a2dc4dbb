import type { NewsfeedPost } from "@/catalog";

/** The current page and the totals of a list. The object is empty until the list's first page has loaded. */
export interface NewsfeedSummary {
  pageNumber?: number;
  totalMatchedPages?: number;
  totalMatchedRecords?: number;
}

export interface PostBookmark {
  postId: number;
  /** Id of the bookmark, needed to delete it. */
  bookmarkId: number;
  notes?: string | null;
}

/** `bookmarkIds` tells which posts are bookmarked. `bookmarks` may still contain removed bookmarks. */
export interface NewsfeedBookmarks {
  bookmarks: Record<number, PostBookmark>;
  bookmarkIds: number[];
  summary: NewsfeedSummary;
}

/** The loaded pages of a list. Live videos are only in `sliderPostIds`, not in `postIds`. */
export interface NewsfeedAllPosts {
  allPosts: Record<number, NewsfeedPost>;
  postIds: number[];
  sliderPosts: Record<number, NewsfeedPost>;
  sliderPostIds: number[];
  summary: NewsfeedSummary;
}

export interface NewsfeedCategory {
  id: number;
  categoryName: string;
  postCount: number;
  categoryImageSrc?: string | null;
}

export interface NewsfeedCategories {
  categories: Record<number, NewsfeedCategory>;
  categoryIds: number[];
}

/** `likedIds` tells which posts are liked. `likedPosts` may still contain removed likes. */
export interface NewsfeedLikes {
  likedIds: number[];
  likedPosts: Record<number, { likeId: number }>;
}

export interface Tags {
  tagIds: number[];
  tags: Record<number, { id: number; title: string }>;
}
