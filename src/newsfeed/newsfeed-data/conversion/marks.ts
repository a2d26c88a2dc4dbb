/*
 * Turns server answers about bookmarks, likes and categories into the stored form: a record by id
 * plus a list of ids. The functions change nothing in place but return new objects built from the
 * held ones. For bookmarks and likes, the id list alone decides what counts as marked, so removals
 * shorten the list and leave the record's entry behind. Bookmark changes all go through
 * `withBookmarks`, except for removal, which also adjusts the page number.
 */
import type { NewsfeedPost } from "@/catalog";
import { appendNew, entriesOf, pageAfterRemoval } from "@/core/utils";
import type { BookmarksAnswer, CategoriesAnswer, PostsAnswer } from "../../api/answers";
import { toNewsfeedPost, toSummary, withPosts } from "../../api/posts";
import type { NewsfeedBookmarks, NewsfeedCategories, NewsfeedLikes, PostBookmark } from "../../models";

/**
 * Entries in `more` overwrite held ones of the same post, so a post that is bookmarked again gets
 * its new `bookmarkId`. Without `summary`, the held one is kept.
 */
const withBookmarks = (
  held: NewsfeedBookmarks,
  more: readonly PostBookmark[],
  summary = held.summary,
): NewsfeedBookmarks => ({
  bookmarks: { ...held.bookmarks, ...Object.fromEntries(more.map((one) => [one.postId, one])) },
  bookmarkIds: appendNew(
    held.bookmarkIds,
    more.map(({ postId }) => postId),
  ),
  summary,
});

/**
 * Stores a page of bookmarks. The first page replaces the list. If further pages are already loaded when the newer
 * response for the first page arrives, it only adds its new bookmarks at the top.
 */
export function setNewsfeedBookmarks(
  page: BookmarksAnswer,
  held: NewsfeedBookmarks,
  isFurther: boolean,
  isNewer = false,
): NewsfeedBookmarks {
  // An empty summary counts as page 0, meaning that no page has been loaded.
  const { pageNumber = 0 } = held.summary;
  // For a first page, only the ids are cleared. The old entries stay in `bookmarks`, where they do
  // no harm because `bookmarkIds` is what counts.
  const next = withBookmarks(
    isFurther ? held : { ...held, bookmarkIds: [] },
    withPosts(page).map(({ id, post_id, notes }) => ({ postId: post_id, bookmarkId: id, notes })),
    page.summary ? toSummary(page.summary) : {},
  );
  if (!isNewer || pageNumber <= 1) return next;
  // With `[5, 4, 3]` held from two pages and a newer first page of `[6, 5]`, only 6 is added,
  // which gives `[6, 5, 4, 3]`. The page number stays 2, so loading goes on after the pages
  // already held.
  const added = next.bookmarkIds.filter((id) => !held.bookmarkIds.includes(id));
  return {
    ...next,
    bookmarkIds: [...added, ...held.bookmarkIds],
    summary: { ...next.summary, pageNumber },
  };
}

/**
 * Keeps the posts themselves, by post id, apart from the bookmarks. Posts of earlier pages remain.
 */
export const setNewsfeedBookmarkPosts = (
  page: BookmarksAnswer,
  held: Record<number, NewsfeedPost>,
): Record<number, NewsfeedPost> => ({
  ...held,
  ...Object.fromEntries(
    withPosts(page).map(({ post }) => [post.id, { ...toNewsfeedPost(post), community: post.community }]),
  ),
});

/**
 * Takes the bookmarks that come with a page of posts. The summary is emptied because this is no
 * page of the bookmark list, so the next first page replaces the ids even if it is a newer
 * response.
 */
export const setAllNewsfeedBookmarks = (page: PostsAnswer, held: NewsfeedBookmarks): NewsfeedBookmarks =>
  withBookmarks(
    held,
    entriesOf(page.bookmarked_posts)
      .filter(({ post_id }) => post_id)
      .map(({ id, post_id }) => ({ postId: post_id, bookmarkId: id })),
    {},
  );

export const updateAddBookmark = (held: NewsfeedBookmarks, bookmark: PostBookmark): NewsfeedBookmarks =>
  withBookmarks(held, [bookmark]);

export function updateDeleteBookmark(held: NewsfeedBookmarks, postId: number): NewsfeedBookmarks {
  // The page number is recomputed from the held page and the total, since the list has become
  // shorter.
  const { pageNumber = 0, totalMatchedPages = 0 } = held.summary;
  return {
    ...held,
    bookmarkIds: held.bookmarkIds.filter((id) => id !== postId),
    summary: { ...held.summary, pageNumber: pageAfterRemoval(pageNumber, totalMatchedPages) },
  };
}

/**
 * Liking a post again replaces the `likeId` left over from an earlier like.
 */
export const updateAddLike = (held: NewsfeedLikes, contentId: number, likeId: number): NewsfeedLikes => ({
  likedIds: appendNew(held.likedIds, [contentId]),
  likedPosts: { ...held.likedPosts, [contentId]: { likeId } },
});

export const updateDeleteLike = (held: NewsfeedLikes, contentId: number): NewsfeedLikes => ({
  ...held,
  likedIds: held.likedIds.filter((id) => id !== contentId),
});

/** Adds the likes that a page of posts contains. Likes that are already stored keep their id. */
export const setAllNewsfeedLikes = (page: PostsAnswer, held: NewsfeedLikes): NewsfeedLikes =>
  entriesOf(page.liked_posts)
    .filter(({ content_id: id }) => id && !held.likedIds.includes(id))
    .reduce((likes, { id, content_id }) => updateAddLike(likes, content_id, id), held);

export function setNewsfeedCategories({ categories }: CategoriesAnswer): NewsfeedCategories {
  // Categories without posts are left out of both the record and the ids.
  const used = entriesOf(categories)
    .filter(({ post_count }) => post_count)
    .map((sent) => ({
      id: sent.id,
      categoryName: sent.category_name ?? "",
      postCount: sent.post_count,
      categoryImageSrc: sent.category_img_src,
    }));
  return {
    categories: Object.fromEntries(used.map((category) => [category.id, category])),
    categoryIds: used.map(({ id }) => id),
  };
}
