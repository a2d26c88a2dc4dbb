import type { NewsfeedPost } from "@/catalog";

/** Paging of a list; empty before its first page. */
export interface NewsfeedSummary {
  pageNumber?: number;
  totalMatchedPages?: number;
  totalMatchedRecords?: number;
}

export interface PostBookmark {
  postId: number;
  /** Needed to delete the bookmark. */
  bookmarkId: number;
  notes?: string | null;
}

/** A post is bookmarked while its id is in the list; the map may still know it. */
export interface NewsfeedBookmarks {
  bookmarks: Record<number, PostBookmark>;
  bookmarkIds: number[];
  summary: NewsfeedSummary;
}

/** A list that grows page by page. Live posts stand apart from the others. */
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

/** A post is liked while its id is in the list; the map may still know it. */
export interface NewsfeedLikes {
  likedIds: number[];
  likedPosts: Record<number, { likeId: number }>;
}

export interface Tags {
  tagIds: number[];
  tags: Record<number, { id: number; title: string }>;
}
