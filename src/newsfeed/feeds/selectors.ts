/*
 * Reads the newsfeed's part of the store for screens and actions. Plain selectors return a field
 * of `feedsData`, and derived ones combine them by name through `createSelector`. Lists hold only
 * post IDs, while the posts themselves stand once in a shared table, so a lookup goes from list to
 * ID to post. The open post is found in steps: its slug gives the detail entry, the entry gives
 * the post, and the post gives its type. Where a step finds nothing, derived selectors return
 * `null` or a fixed default.
 */
import { fetchStatus } from "@/core/constants";
import { type Bundle, createSelector, type SelectorName } from "@/core/store";
import { fetchType } from "./constants";
import { toError } from "./initial";

const { IDLE } = fetchStatus;
/**
 * One shared array for all empty results. A new `[]` at each call would be a different reference
 * each time and look like a change to code that compares by identity. It must not be mutated,
 * since several selectors return it.
 */
const none: number[] = [];
/**
 * Built once for the same reason. It stands in if there's no entry or list that could hold an
 * error.
 */
const unknownError = toError();

/**
 * The type demands every selector that `FeedsSelectors` and `SelectorName` have in common, so one
 * that's forgotten or misspelt here fails type checking.
 */
export const selectors: Pick<Bundle, Extract<SelectorName, keyof FeedsSelectors>> = {
  // The whole slice. A reader of this one depends on every change in it, so the narrower selectors
  // suit components better.
  selectFeedsRaw: (state) => state.feedsData,
  // Posts by ID, shared by the list of all posts, the lists by type and the open post.
  selectFeedsAllPostDetailedData: (state) => state.feedsData.allPostDetailedData,
  selectFeedsBookMarksData: (state) => state.feedsData.feedBookMarksData,
  // Keyed by post ID: a card counts as bookmarked if there's an entry for its post.
  selectFeedsBookMarkedPosts: (state) => state.feedsData.feedBookMarksData.bookMarkedPosts,
  // Keyed by post ID as well. The entry's own `id` is that of the like, which is needed to take
  // the like back.
  selectFeedsUserLikedPosts: (state) => state.feedsData.userLikedPosts,
  selectFeedsAllFeeds: (state) => state.feedsData.allFeeds,
  // One list for each post type ID. A type that has no list yet has no entry, which the derived
  // selectors below turn into an idle status, zero pages and no IDs.
  selectFeedsPostTypesFeeds: (state) => state.feedsData.postTypesFeeds,
  // Keyed by slug, unlike the posts, because a post's details are requested by slug.
  selectFeedsFeedsDetails: (state) => state.feedsData.feedsDetails,
  selectFeedsCategoryDetails: (state) => state.feedsData.categoryDetails,
  selectFeedsTagDetails: (state) => state.feedsData.tagDetails,
  selectFeedsPostTypesDetails: (state) => state.feedsData.postTypesDetails,
  // Decides which entry of `postTypesFeeds` the `selectCurrentPostTypeFeeds…` selectors read. With
  // 3, they read `postTypesFeeds[3]`.
  selectFeedsCurrentPostTypeId: (state) => state.feedsData.currentPostTypeId,
  selectFeedsCurrentPostContentTypeId: (state) => state.feedsData.currentPostContentTypeId,
  selectFeedsCurrentFeedId: (state) => state.feedsData.currentFeedId,
  // The start of the chain for the open post. If the entry under this slug has `feedId` 12, the
  // post is `allPostDetailedData[12]`; if that has `postTypeId` 3, its type is `postTypeById[3]`.
  // Without an entry, the chain goes on with ID 0, and gives `null` if nothing is stored there.
  selectFeedsCurrentFeedSlugId: (state) => state.feedsData.currentFeedSlugId,
  selectFeedsUpdateBookMarkPostFetchStatus: (state) => state.feedsData.updateBookMarkPostFetchStatus,
  selectFeedsBookmarksFetchStatus: (state) => state.feedsData.feedsBookmarksFetchStatus,
  selectFeedsBookMarkedPostDetails: (state) => state.feedsData.feedsBookMarkedPostDetails,
  selectShouldFetchBookmarks: (state) => state.feedsData.shouldFetchBookmarks,
  // A falsy value means that no category is selected; the empty list then shows its general
  // message.
  selectFeedsCurrentSelectedCategoryId: (state) => state.feedsData.currentSelectedCategoryId,
  selectFeedsCurrentSelectedTagIds: (state) => state.feedsData.currentSelectedTagIds,

  // `doFetchFeedsBookmarks` reads this to decide whether the types still have to be requested: it
  // does so only while the status is idle.
  selectPostTypesDetailsFetchStatus: (state) => state.feedsData.postTypesDetails.fetchStatus,
  selectPostTypesDetailsById: (state) => state.feedsData.postTypesDetails.postTypeById,
  selectPostTypesDetailsAllIds: (state) => state.feedsData.postTypesDetails.postTypeAllIds,
  selectFeedsAllPostFetchStatus: (state) => state.feedsData.allFeeds.fetchStatus,
  // Tells a first load from a refresh or a further page, which share the same `fetchStatus`.
  selectFeedsAllPostFetchType: (state) => state.feedsData.allFeeds.fetchType,
  selectFeedsAllPostTotalPages: (state) => state.feedsData.allFeeds.totalPages,
  // Compared with `totalPages`: while it's lower, there are further pages to ask for.
  selectFeedsAllPostCurrentPage: (state) => state.feedsData.allFeeds.currentPage,
  // The IDs in list order. Promos may be among them; `FeedsList` filters them out before it draws.
  selectFeedsAllPostPostIds: (state) => state.feedsData.allFeeds.postIds,
  selectFeedsAllPostPinnedPostIds: (state) => state.feedsData.allFeeds.pinnedPostIds,
  selectFeedsAllPostError: (state) => state.feedsData.allFeeds.error,

  selectCurrentFeedDetails: createSelector(
    "selectFeedsCurrentFeedSlugId",
    "selectFeedsFeedsDetails",
    (slug, details) => (slug && details[slug]) || null,
  ),
  selectCurrentFeedsPostError: createSelector("selectCurrentFeedDetails", (entry) =>
    entry ? entry.error : unknownError,
  ),
  selectCurrentFeedsPostFetchStatus: createSelector(
    "selectCurrentFeedDetails",
    (entry) => entry?.fetchStatus ?? IDLE,
  ),
  selectCurrentFeedsPostCategoryIds: createSelector("selectCurrentFeedDetails", (entry) =>
    entry ? entry.categoryIds : none,
  ),
  selectCurrentFeedsPostTagIds: createSelector("selectCurrentFeedDetails", (entry) =>
    entry ? entry.tagIds : none,
  ),
  selectCurrentFeedDetailedData: createSelector(
    "selectCurrentFeedDetails",
    "selectFeedsAllPostDetailedData",
    (entry, posts) => posts[entry?.feedId ?? 0] ?? null,
  ),
  selectCurrentFeedsPostTypeDetails: createSelector(
    "selectCurrentFeedDetailedData",
    "selectPostTypesDetailsById",
    (post, types) => types[post?.postTypeId ?? 0] ?? null,
  ),
  selectCurrentFeedsPostContentType: createSelector(
    "selectCurrentFeedsPostTypeDetails",
    (type) => type?.contentType ?? "invalid",
  ),
  selectCurrentFeedsPostContentDetail: createSelector(
    "selectCurrentFeedDetails",
    (entry) => entry?.contentDetails ?? null,
  ),
  selectCurrentFeedCourseContent: createSelector(
    "selectCurrentFeedsPostContentDetail",
    (content) => content?.course ?? null,
  ),
  selectCurrentFeedLessonContent: createSelector(
    "selectCurrentFeedsPostContentDetail",
    (content) => content?.lesson ?? null,
  ),
  selectCurrentFeedQuizContent: createSelector(
    "selectCurrentFeedsPostContentDetail",
    (content) => content?.quizzes ?? null,
  ),
  selectCurrentFeedQuestionContent: createSelector(
    "selectCurrentFeedsPostContentDetail",
    (content) => content?.question ?? null,
  ),

  selectFeedsFeedsListDataForSelectedPostTypes: createSelector(
    "selectFeedsCurrentPostTypeId",
    "selectFeedsPostTypesFeeds",
    (id, lists) => lists[id] ?? null,
  ),
  selectCurrentPostTypeFeedsFetchStatus: createSelector(
    "selectFeedsFeedsListDataForSelectedPostTypes",
    (list) => list?.fetchStatus ?? IDLE,
  ),
  selectCurrentPostTypeFeedsFetchType: createSelector(
    "selectFeedsFeedsListDataForSelectedPostTypes",
    (list) => list?.fetchType ?? fetchType.NO_LOAD,
  ),
  selectCurrentPostTypeFeedsTotalPages: createSelector(
    "selectFeedsFeedsListDataForSelectedPostTypes",
    (list) => list?.totalPages ?? 0,
  ),
  selectCurrentPostTypeFeedsCurrentPages: createSelector(
    "selectFeedsFeedsListDataForSelectedPostTypes",
    (list) => list?.currentPage ?? 0,
  ),
  selectCurrentPostTypeFeedsPostIds: createSelector(
    "selectFeedsFeedsListDataForSelectedPostTypes",
    (list) => list?.postIds ?? none,
  ),
  selectCurrentPostTypeFeedsPinnedPosts: createSelector(
    "selectFeedsFeedsListDataForSelectedPostTypes",
    (list) => list?.pinnedPostIds ?? none,
  ),
  selectCurrentPostTypeFeedsError: createSelector(
    "selectFeedsFeedsListDataForSelectedPostTypes",
    (list) => list?.error ?? unknownError,
  ),
};
