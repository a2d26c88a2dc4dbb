/*
 * Turns the responses for a single post and for the learner's bookmarks into changes of the feeds
 * state. The exported functions take the current state, leave it untouched, and return just the
 * top-level fields to replace, so the caller has to merge the result. Details are kept by slug
 * while posts, likes and bookmarks are kept by post id, and a successful details response fills
 * both sides in one step. The bookmark functions keep three things in line with each other: the
 * marks by post, the ordered id list, and the paging summary.
 */
import { fetchStatus } from "@/core/constants";
import { entriesOf, pageAfterRemoval } from "@/core/utils";
import type { BookmarksAnswer, PostDetailsAnswer } from "../api/answers";
import { toContent } from "../api/contents";
import { toPost, toSummary, withPosts } from "../api/posts";
import { setNewsfeedBookmarks } from "../newsfeed-data/conversion/marks";
import { toError } from "./initial";
import { bookmarksByPost, likesByPost, toPostType } from "./lists";
import type { FeedsDetailsData, FeedsState, PostTypesDetails } from "./models";

const { IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

/**
 * Layers three sources: the entry held for the slug, the slug itself, then the change, which wins.
 * A slug without an entry gets a new one, so a first fetch starts with little more than
 * `feedSlugId` and a status. The cast hides this, so readers must expect the other fields to be
 * absent until a fetch has succeeded.
 */
export const withDetails = (
  { feedsDetails }: FeedsState,
  slug: string,
  change: Partial<FeedsDetailsData>,
): Pick<FeedsState, "feedsDetails"> => ({
  feedsDetails: {
    ...feedsDetails,
    [slug]: { ...feedsDetails[slug], feedSlugId: slug, ...change } as FeedsDetailsData,
  },
});

/**
 * Just the status changes, so content from an earlier fetch stays readable while the post is
 * loaded again.
 */
export const setCurrentPostDetailsFetchInProgress = (state: FeedsState, slug: string) =>
  withDetails(state, slug, { fetchStatus: IN_PROGRESS });

/** The response for a post contains its type, but not the post counts of the type. The known counts are kept. */
function mergeType(known: PostTypesDetails, type: PostDetailsAnswer["post_type"]): PostTypesDetails {
  if (!type) return known;
  // A type that isn't known yet starts with both counts at 0.
  const { totalPublishedPosts = 0, totalDraftPosts = 0 } = known.postTypeById[type.id] ?? {};
  return {
    ...known,
    postTypeById: {
      ...known.postTypeById,
      [type.id]: toPostType(type, { totalPublishedPosts, totalDraftPosts }),
    },
    postTypeAllIds: [...new Set([...known.postTypeAllIds, type.id])],
  };
}

/**
 * Spreads the parts of one answer over the maps that share them. Categories, tags, likes and the
 * post are merged by id, so entries from other posts stay, while the details entry for the slug
 * keeps ids that point into these maps.
 */
export function setCurrentPostDetailsFetchSuccess(
  state: FeedsState,
  slug: string,
  answer: PostDetailsAnswer,
): Partial<FeedsState> {
  const { post, post_type, category, tag, user_like } = answer;
  const categories = entriesOf(category).map((one) => ({
    categoryId: one.id,
    publishedStatus: one.status,
    categoryName: one.category_name,
  }));
  const tags = entriesOf(tag).map((one) => ({ tagId: one.id, tagType: one.tag_type, tagTitle: one.title }));
  // Compares with the slug held when the response is processed, not with the one at the time of
  // the request. The details are stored in either case; just `currentFeedId` depends on this.
  const isCurrent = state.currentFeedSlugId === slug;
  return {
    categoryDetails: {
      ...state.categoryDetails,
      ...Object.fromEntries(categories.map((one) => [one.categoryId, one])),
    },
    tagDetails: { ...state.tagDetails, ...Object.fromEntries(tags.map((one) => [one.tagId, one])) },
    postTypesDetails: mergeType(state.postTypesDetails, post_type),
    allPostDetailedData: {
      ...state.allPostDetailedData,
      [post.id]: { ...state.allPostDetailedData[post.id], ...toPost(post, post_type?.content_type) },
    },
    userLikedPosts: { ...state.userLikedPosts, ...likesByPost(user_like?.content_id ? [user_like] : []) },
    ...withDetails(state, slug, {
      feedId: post.id,
      categoryIds: categories.map(({ categoryId }) => categoryId),
      tagIds: tags.map(({ tagId }) => tagId),
      contentDetails: toContent(answer.content_details),
      fetchStatus: SUCCESS,
    }),
    // If the learner has left the post before the response arrived, the post must not become the current one again.
    ...(isCurrent && { currentFeedId: post.id }),
  };
}

/**
 * Content, category ids and tag ids from an earlier success stay in the entry, because the change
 * holds nothing but the status and the error.
 */
export const setCurrentPostDetailsFetchFailure = (state: FeedsState, slug: string, error: object) =>
  withDetails(state, slug, { fetchStatus: FAILED, error: toError(error) });

/**
 * Stores one page of bookmarks. `setNewsfeedBookmarks` works out the new id order and summary from
 * the held ones, and `isFurther` and `isNewer` are passed through to it. The marks are merged
 * rather than replaced, so posts that were marked by other responses keep their mark even if this
 * page lacks them.
 */
export function setFeedsBookmarks(
  state: FeedsState,
  page: BookmarksAnswer,
  isFurther: boolean,
  isNewer?: boolean,
): Partial<FeedsState> {
  const whole = withPosts(page);
  const { bookMarkedPosts, bookMarkIds, bookMarksSummary } = state.feedBookMarksData;
  // The marks are passed as an empty object because just the ids and the summary are taken from
  // the result. The marks themselves are merged below.
  const held = { bookmarks: {}, bookmarkIds: bookMarkIds, summary: bookMarksSummary };
  const { bookmarkIds, summary } = setNewsfeedBookmarks(page, held, isFurther, isNewer);
  return {
    feedsBookmarksFetchStatus: SUCCESS,
    shouldFetchBookmarks: false,
    feedBookMarksData: {
      bookMarkedPosts: { ...bookMarkedPosts, ...bookmarksByPost(whole) },
      bookMarkIds: bookmarkIds,
      bookMarksSummary: { ...toSummary(page.summary), ...summary },
    },
    feedsBookMarkedPostDetails: {
      ...state.feedsBookMarkedPostDetails,
      ...Object.fromEntries(whole.map(({ post_id, post }) => [post_id, toPost(post)])),
    },
  };
}

/**
 * Puts the post at the front of the id list. The `Set` drops its older position, so adding 2 to
 * [1, 2] gives [2, 1] and not a duplicate. A pending need to fetch the list survives the change,
 * since one added bookmark doesn't make the list complete.
 */
export function onAddBookmarkSucceeded(state: FeedsState, postId: number, id: number): Partial<FeedsState> {
  const { feedBookMarksData, feedsBookMarkedPostDetails, allPostDetailedData } = state;
  // The copy from the bookmark list is preferred, and the general post data is the fallback.
  const post = feedsBookMarkedPostDetails[postId] ?? allPostDetailedData[postId];
  return {
    updateBookMarkPostFetchStatus: SUCCESS,
    // If the post isn't loaded, the bookmark list has to be fetched again to contain it.
    shouldFetchBookmarks: state.shouldFetchBookmarks || !post,
    ...(post && { feedsBookMarkedPostDetails: { ...feedsBookMarkedPostDetails, [postId]: post } }),
    feedBookMarksData: {
      ...feedBookMarksData,
      bookMarkedPosts: { ...feedBookMarksData.bookMarkedPosts, [postId]: { postId, id } },
      bookMarkIds: [...new Set([postId, ...feedBookMarksData.bookMarkIds])],
    },
  };
}

/**
 * Removes the mark and the id, and leaves the post's own data in place. Removing a row moves the
 * later rows one place forward on the server, so the page number has to be adjusted too. With an
 * unchanged number, the next page would start one row too late and a bookmark would be missed.
 */
export function onDeleteBookmarkSucceeded(state: FeedsState, postId: number): Partial<FeedsState> {
  // The rest pattern copies the marks without this post, so the held object isn't modified.
  const { [postId]: _, ...bookMarkedPosts } = state.feedBookMarksData.bookMarkedPosts;
  const { bookMarksSummary: summary } = state.feedBookMarksData;
  return {
    updateBookMarkPostFetchStatus: SUCCESS,
    feedBookMarksData: {
      ...state.feedBookMarksData,
      bookMarkedPosts,
      bookMarkIds: state.feedBookMarksData.bookMarkIds.filter((id) => id !== postId),
      bookMarksSummary: {
        ...summary,
        pageNumber: pageAfterRemoval(summary.pageNumber, summary.totalMatchedPages),
      },
    },
  };
}
