import type { NewsfeedPost } from "@/catalog";
import { appendNew, entriesOf, pageAfterRemoval } from "@/core/utils";
import type { NewsfeedBookmarks, NewsfeedCategories, NewsfeedLikes, PostBookmark } from "../../models";
import { type PostsPage, type SentPost, toPost, toSummary } from "./posts";

export interface BookmarksPage {
  records?: { id: number; post_id: number; notes?: string | null; post?: SentPost | null }[] | null;
  summary?: PostsPage["summary"];
}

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

const whole = ({ records }: BookmarksPage) => entriesOf(records).filter(({ post }) => post);

/** The first page begins the list anew, unless it comes once more because rows were taken off the list. */
export const setNewsfeedBookmarks = (
  page: BookmarksPage,
  held: NewsfeedBookmarks,
  isFurther: boolean,
): NewsfeedBookmarks =>
  withBookmarks(
    isFurther ? held : { ...held, bookmarkIds: [] },
    whole(page).map(({ id, post_id, notes }) => ({ postId: post_id, bookmarkId: id, notes })),
    toSummary(page.summary),
  );

export const setNewsfeedBookmarkPosts = (
  page: BookmarksPage,
  held: Record<number, NewsfeedPost>,
): Record<number, NewsfeedPost> => ({
  ...held,
  ...Object.fromEntries(
    whole(page).map(({ post }) => {
      const sent = post as SentPost;
      return [sent.id, { ...toPost(sent), community: sent.community }];
    }),
  ),
});

/** A page of posts tells which of them the learner has kept. */
export const setAllNewsfeedBookmarks = (page: PostsPage, held: NewsfeedBookmarks): NewsfeedBookmarks =>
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
  const { pageNumber = 0, totalMatchedPages = 0 } = held.summary;
  return {
    ...held,
    bookmarkIds: held.bookmarkIds.filter((id) => id !== postId),
    summary: { ...held.summary, pageNumber: pageAfterRemoval(pageNumber, totalMatchedPages) },
  };
}

export const updateAddLike = (held: NewsfeedLikes, contentId: number, likeId: number): NewsfeedLikes => ({
  likedIds: appendNew(held.likedIds, [contentId]),
  likedPosts: { ...held.likedPosts, [contentId]: { likeId } },
});

export const updateDeleteLike = (held: NewsfeedLikes, contentId: number): NewsfeedLikes => ({
  ...held,
  likedIds: held.likedIds.filter((id) => id !== contentId),
});

/** A page of posts tells which of them the learner likes. What is known of a like stays. */
export const setAllNewsfeedLikes = (page: PostsPage, held: NewsfeedLikes): NewsfeedLikes =>
  entriesOf(page.liked_posts)
    .filter(({ content_id: id }) => id && !held.likedIds.includes(id))
    .reduce((likes, { id, content_id }) => updateAddLike(likes, content_id, id), held);

export interface CategoriesAnswer {
  categories?:
    | { id: number; category_name?: string | null; post_count: number; category_img_src?: string | null }[]
    | null;
}

/** Categories without posts are left out. */
export function setNewsfeedCategories({ categories }: CategoriesAnswer): NewsfeedCategories {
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
