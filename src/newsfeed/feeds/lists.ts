/*
 * Merges pages of posts into the state, for the whole newsfeed and for the list of one post type.
 * A page first updates the shared maps of posts, types, bookmarks and likes, and then the list
 * that asked for it, which stores just ids and paging. The kind of load decides whether the ids
 * replace the list or extend it. Failures and new requests change the status of a type's list but
 * keep its ids.
 */
import { fetchStatus } from "@/core/constants";
import { PostContentTypes } from "@/core/enums";
import { appendNew, entriesOf } from "@/core/utils";
import { postKind } from "@/ui-mobile/lesson-icons";
import type { PostAnswer, PostsAnswer, PostTypeAnswer, PostTypesAnswer } from "../api/answers";
import { toPost } from "../api/posts";
import { fetchType, type LoadKind, POST_PUBLISH_STATUS } from "./constants";
import { noPostTypeList, toError } from "./initial";
import type {
  AllPostDetailedData,
  BookMarkedPostsData,
  FeedsState,
  PostTypeDetailedData,
  PostTypesDetails,
  PostTypesFeedsData,
} from "./models";

const { IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

/** A page of posts. `types` is null if the post types weren't fetched together with the posts. */
export interface Page {
  posts: PostsAnswer;
  types: PostTypesAnswer | null;
}

/**
 * Uses `||`, so empty strings are replaced by the defaults just like missing values. The counts
 * come from the caller because the type itself doesn't carry them.
 */
export const toPostType = (
  sent: PostTypeAnswer,
  counts: Pick<PostTypeDetailedData, "totalPublishedPosts" | "totalDraftPosts">,
): PostTypeDetailedData => ({
  contentType: sent.content_type || PostContentTypes.ARTICLE,
  icon: sent.icon || null,
  id: sent.id || 0,
  image: sent.image || null,
  name: sent.type_name || "ARTICLE",
  postViewType: sent.view_type || null,
  ...counts,
  belongsTo: sent.belongs_to || null,
  description: sent.description || null,
});

export function getPostTypeDetailedData(
  known: PostTypesDetails,
  answer?: PostTypesAnswer | null,
): PostTypesDetails {
  if (!answer) return known;
  // Rows count as published or not, so a row with any status other than PUBLISHED is a candidate
  // for the draft count. If several rows fit, the last one is used and they aren't added up. No
  // row means 0.
  const countOf = (id: number, isPublished: boolean) =>
    entriesOf(answer.post_counts).findLast(
      (row) => row.id === id && (row.status === POST_PUBLISH_STATUS.PUBLISHED) === isPublished,
    )?.total_posts ?? 0;
  const types = entriesOf(answer.post_types).map((sent) =>
    toPostType(sent, {
      totalPublishedPosts: countOf(sent.id, true),
      totalDraftPosts: countOf(sent.id, false),
    }),
  );
  const postTypeById = Object.fromEntries(types.map((type) => [type.id, type]));
  // Positions go first, and the `Set` below keeps the first occurrence of an id. Positions [9, 2]
  // with types 5, 2, 9 give 9, 2, 5. The filter then removes types without published posts, and
  // positions whose type wasn't sent.
  const ids = [...(answer.post_type_positions ?? []), ...types.map(({ id }) => id)];
  const postTypeAllIds = [...new Set(ids)].filter((id) => (postTypeById[id]?.totalPublishedPosts ?? 0) > 0);
  // The types are replaced as a whole, so one that the answer lacks disappears.
  return { ...known, fetchStatus: SUCCESS, postTypeById, postTypeAllIds, postTypePositions: postTypeAllIds };
}

/** Merges posts by id. The URL of a document is only in the details of its post, so a list must not overwrite it. */
function mergePosts(state: FeedsState, sent: readonly PostAnswer[]): FeedsState["allPostDetailedData"] {
  const posts = { ...state.allPostDetailedData };
  const { postTypeById: types } = state.postTypesDetails;
  for (const one of sent) {
    const known: AllPostDetailedData | undefined = posts[one.id];
    // Fields of the new answer win, and fields that it doesn't set are kept from the known post.
    const next = { ...known, ...toPost(one) };
    const isDocument = postKind(types[one.post_type_id ?? 0]?.contentType).page === "document";
    const { publishedContent } = known ?? {};
    // Restores the content for documents just if some was known. Otherwise the value from the list
    // stays.
    posts[one.id] = isDocument && publishedContent ? { ...next, publishedContent } : next;
  }
  return posts;
}

/**
 * If a post occurs twice, the later mark wins.
 */
const byPost = (marks: readonly BookMarkedPostsData[]) =>
  Object.fromEntries(marks.map((mark) => [mark.postId, mark]));
export const bookmarksByPost = (sent: PostsAnswer["bookmarked_posts"]) =>
  byPost(entriesOf(sent).map(({ id, post_id }) => ({ id, postId: post_id })));
export const likesByPost = (sent: PostsAnswer["liked_posts"]) =>
  byPost(entriesOf(sent).map(({ id, content_id }) => ({ id, postId: content_id })));

/** Marks posts as bookmarked without adding them to the bookmark list. */
export const addBookmarks = ({ feedBookMarksData }: FeedsState, sent: PostsAnswer["bookmarked_posts"]) => ({
  feedBookMarksData: {
    ...feedBookMarksData,
    bookMarkedPosts: { ...feedBookMarksData.bookMarkedPosts, ...bookmarksByPost(sent) },
  },
});

/** Merges the posts, bookmarks and likes of a page. Known bookmarks and likes are kept if the page lacks them. */
function mergePage(state: FeedsState, { posts, types }: Page) {
  return {
    allPostDetailedData: mergePosts(state, entriesOf([...posts.all_posts, ...(posts.slider_posts ?? [])])),
    postTypesDetails: getPostTypeDetailedData(state.postTypesDetails, types),
    ...addBookmarks(state, posts.bookmarked_posts),
    userLikedPosts: { ...state.userLikedPosts, ...likesByPost(posts.liked_posts) },
  };
}

const idsOf = (posts?: readonly PostAnswer[] | null) => entriesOf(posts).map(({ id }) => id);
/** Skips posts that are already in the list, because newer posts can push them down to the next page. */
const join = (known: number[], ids: number[], kind?: LoadKind) =>
  kind === fetchType.LOAD_MORE ? appendNew(known, ids) : ids;

/**
 * Needs a summary: reading the page counts from null would throw. Missing counts become 0.
 */
const listOf = ({ summary }: PostsAnswer, kind?: LoadKind) => ({
  fetchStatus: SUCCESS,
  fetchType: kind ?? fetchType.FIRST_LOAD,
  totalPages: summary.total_matched_pages || 0,
  currentPage: summary.page_number || 0,
});

/**
 * The old list is spread first, so fields that a page doesn't set, such as `pinnedPostIds`, are
 * kept.
 */
export function setFeedsAllPostData(state: FeedsState, page: Page, kind?: LoadKind): Partial<FeedsState> {
  const { posts } = page;
  return {
    ...mergePage(state, page),
    allFeeds: {
      ...state.allFeeds,
      ...listOf(posts, kind),
      postIds: join(state.allFeeds.postIds, idsOf(posts.all_posts), kind),
      totalMatchedRecords: posts.summary.total_matched_records,
    },
  };
}

/**
 * Starts from an empty list, so the first change for a type yields a complete entry. Held values
 * come next and the change wins.
 */
const withList = (
  state: FeedsState,
  id: number,
  change: Partial<PostTypesFeedsData>,
): Partial<FeedsState> => ({
  postTypesFeeds: {
    ...state.postTypesFeeds,
    [id]: { ...noPostTypeList(), ...state.postTypesFeeds[id], ...change },
  },
});

/**
 * The ids stay during the request, so the posts can remain visible, and an earlier error is reset.
 */
export const setFeedsListForSelectedPostTypesFetchRequest = (
  state: FeedsState,
  id: number,
  kind?: LoadKind,
) =>
  withList(state, id, { fetchStatus: IN_PROGRESS, fetchType: kind ?? fetchType.NO_LOAD, error: toError() });

export function setFeedsListForSelectedPostTypesSuccess(
  state: FeedsState,
  id: number,
  page: Page,
  kind?: LoadKind,
): Partial<FeedsState> {
  const { posts } = page;
  const known = state.postTypesFeeds[id] ?? noPostTypeList();
  // Pinned posts are listed in addition: their ids are also in `postIds`.
  const pinned = entriesOf(posts.all_posts).filter((post) => post.pinned);
  return {
    ...mergePage(state, page),
    ...withList(state, id, {
      ...listOf(posts, kind),
      postIds: join(known.postIds, idsOf(posts.all_posts), kind),
      pinnedPostIds: join(known.pinnedPostIds, idsOf(pinned), kind),
      sliderPostIds: join(known.sliderPostIds, idsOf(posts.slider_posts), kind),
      error: toError(),
    }),
  };
}

/**
 * Ids and page numbers are kept, so a failed further page doesn't cost the learner the posts
 * already loaded.
 */
export const setFeedsListForSelectedPostTypesFailure = (state: FeedsState, id: number, error: object) =>
  withList(state, id, { fetchStatus: FAILED, error: toError(error) });
