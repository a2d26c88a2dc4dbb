import { fetchStatus } from "@/core/constants";
import { PostContentTypes } from "@/core/enums";
import { appendNew, entriesOf } from "@/core/utils";
import type { PostAnswer, PostsAnswer, PostTypesAnswer } from "./answers";
import { fetchType, type LoadKind, POST_PUBLISH_STATUS } from "./constants";
import { noPostTypeList } from "./initial";
import type { AllPostDetailedData, FeedsState, PostTypesDetails, PostTypesFeedsData } from "./models";
import { toError, toPost, toPostType } from "./records";

const { IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

/** A page of posts, and the post types if they were requested, too. */
export interface Page {
  posts: PostsAnswer;
  types: PostTypesAnswer | null;
}

export function getPostTypeDetailedData(
  known: PostTypesDetails,
  answer?: PostTypesAnswer | null,
): PostTypesDetails {
  if (!answer) return known;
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
  const ids = [...(answer.post_type_positions ?? []), ...types.map(({ id }) => id)];
  const postTypeAllIds = [...new Set(ids)].filter((id) => (postTypeById[id]?.totalPublishedPosts ?? 0) > 0);
  return { ...known, fetchStatus: SUCCESS, postTypeById, postTypeAllIds, postTypePositions: postTypeAllIds };
}

const isPdf = (state: FeedsState, id?: number) =>
  state.postTypesDetails.postTypeById[id ?? 0]?.contentType === PostContentTypes.PDF;

/** Merges posts by id. The URL of a PDF post is only in its details, so a list must not overwrite it. */
function mergePosts(state: FeedsState, sent: readonly PostAnswer[]): FeedsState["allPostDetailedData"] {
  const posts = { ...state.allPostDetailedData };
  for (const one of sent) {
    const known: AllPostDetailedData | undefined = posts[one.id];
    const next = { ...known, ...toPost(one) };
    const isKeptPdf = known?.publishedContent && isPdf(state, one.post_type_id);
    posts[one.id] = isKeptPdf ? { ...next, publishedContent: known.publishedContent } : next;
  }
  return posts;
}

/** Merges the posts, bookmarks and likes of a page. Known bookmarks and likes are kept if the page lacks them. */
function mergePage(state: FeedsState, { posts, types }: Page) {
  const marks = entriesOf(posts.bookmarked_posts).map(({ id, post_id }) => [
    post_id,
    { postId: post_id, id },
  ]);
  const likes = entriesOf(posts.liked_posts).map(({ id, content_id }) => [
    content_id,
    { postId: content_id, id },
  ]);
  const { feedBookMarksData } = state;
  return {
    allPostDetailedData: mergePosts(state, entriesOf([...posts.all_posts, ...(posts.slider_posts ?? [])])),
    postTypesDetails: getPostTypeDetailedData(state.postTypesDetails, types),
    feedBookMarksData: {
      ...feedBookMarksData,
      bookMarkedPosts: { ...feedBookMarksData.bookMarkedPosts, ...Object.fromEntries(marks) },
    },
    userLikedPosts: { ...state.userLikedPosts, ...Object.fromEntries(likes) },
  };
}

const idsOf = (posts?: readonly PostAnswer[] | null) => entriesOf(posts).map(({ id }) => id);
/** Skips posts that are already in the list, because newer posts can push them down to the next page. */
const join = (known: number[], ids: number[], kind?: LoadKind) =>
  kind === fetchType.LOAD_MORE ? appendNew(known, ids) : ids;

const listOf = ({ summary }: PostsAnswer, kind?: LoadKind) => ({
  fetchStatus: SUCCESS,
  fetchType: kind ?? fetchType.FIRST_LOAD,
  totalPages: summary.total_matched_pages || 0,
  currentPage: summary.page_number || 0,
});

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

export const setFeedsListForSelectedPostTypesFailure = (state: FeedsState, id: number, error: object) =>
  withList(state, id, { fetchStatus: FAILED, error: toError(error) });
