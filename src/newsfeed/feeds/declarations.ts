/*
 * Types the feeds store by merging its state, messages, selectors and action creators into the
 * global store interfaces. Dispatches and selector calls elsewhere are checked against these
 * entries without importing them. A fetch is described as a request message followed by a success
 * or failure message; those for a single post repeat its slug and those for a post type repeat its
 * id, so that an answer can be matched to its own entry in the state.
 */
import type { Failed, RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { Bare } from "@/core/store";
import type { BookmarkAnswer, BookmarksAnswer, PostDetailsAnswer, PostTypesAnswer } from "../api/answers";
import type { PostBookmark } from "../models";
import type { FEEDS_ACTIONS as actions, LoadKind } from "./constants";
import type { Page } from "./lists";
import type {
  AllPostDetailedData,
  FeedBookMarksData,
  FeedContentDetails,
  FeedsDetailsData,
  FeedsError,
  FeedsState,
  PostTypeDetailedData,
  PostTypesFeedsData,
} from "./models";

/**
 * Shared by the two list actions, which take these arguments by position. To set a later one, the
 * earlier ones must be filled in: loading page 2 with just a kind is `(2, undefined, undefined,
 * undefined, kind)`.
 */
export type PageArgs = [
  page?: number,
  categoryId?: number | null,
  tagIds?: number[],
  segmentId?: number | null,
  kind?: LoadKind,
  screen?: string | null,
  /** If this status is idle, the school's post types are loaded as well. */
  postTypesStatus?: FetchStatus,
  startDate?: string,
  endDate?: string,
];

/**
 * The kind is optional, so a reducer has to cope with messages that lack it.
 */
type Joining = { fetchRequestType?: LoadKind };
/**
 * The post type is required in request, success and failure alike, so a late answer still names
 * its own list after the learner has switched to another type.
 */
type OfType = Joining & { currentPostTypeId: number };

declare global {
  interface StoreStates {
    feedsData: FeedsState;
  }
  interface StoreMessages {
    [actions.FEEDS_ALL_POST_FETCH_REQUEST]: Joining;
    [actions.FEEDS_ALL_POST_FETCH_SUCCESS]: Joining & { data: Page; screen?: string | null };
    [actions.FEEDS_ALL_POST_FETCH_FAILURE]: Joining & Failed;
    [actions.FEEDS_POST_TYPE_FEEDS_FETCH_REQUEST]: OfType;
    [actions.FEEDS_POST_TYPE_FEEDS_FETCH_SUCCESS]: OfType & { data: Page; screen?: string | null };
    [actions.FEEDS_POST_TYPE_FEEDS_FETCH_FAILURE]: OfType & Failed;
    /**
     * The slug goes with all three detail messages, which keeps the loading state and error of one
     * post apart from those of another.
     */
    [actions.FEEDS_DETAIL_FETCH_REQUEST]: { slug: string };
    [actions.FEEDS_DETAIL_FETCH_SUCCESS]: { slug: string; data: PostDetailsAnswer };
    [actions.FEEDS_DETAIL_FETCH_FAILURE]: { slug: string } & Failed;
    [actions.FEEDS_BOOKMARKS_FETCH_REQUEST]: Bare;
    [actions.FEEDS_BOOKMARKS_FETCH_SUCCESS]: {
      data: BookmarksAnswer;
      /**
       * Optional, so a handler must accept bookmarks that arrive without post types and leave the
       * known types usable.
       */
      types?: PostTypesAnswer;
      isFurther: boolean;
    };
    /**
     * Here the failure sits under `data`, whereas the other failure messages in this interface mix
     * in the members of `Failed` directly.
     */
    [actions.FEEDS_BOOKMARKS_FETCH_FAILURE]: { data: RequestFailure };
    [actions.FEEDS_BOOKMARKS_FETCH_SKIP]: Bare;
    [actions.FEEDS_ADD_BOOKMARK]: Bare;
    /**
     * The server's answer is nested under `notebook` here, while the message for a deleted
     * bookmark has it directly in `response`.
     */
    [actions.FEEDS_ADD_BOOKMARK_SUCCESS]: { data: PostBookmark; response: { notebook: BookmarkAnswer } };
    [actions.FEEDS_ADD_BOOKMARK_FAILURE]: Failed;
    [actions.FEEDS_DELETE_BOOKMARK]: Bare;
    /**
     * Carries the post's id besides the answer, so the bookmark can be found by its post.
     */
    [actions.FEEDS_DELETE_BOOKMARK_SUCCESS]: { postId: number; response: BookmarkAnswer };
    [actions.FEEDS_DELETE_BOOKMARK_FAILURE]: Failed;
    /**
     * `null` is accepted here for no category, although the matching selector reports that case as
     * a number.
     */
    [actions.SET_FEEDS_CATEGORY_ID]: { data: number | null };
    [actions.SET_FEEDS_CURRENT_SLUG_ID]: { data: string };
  }
  // Kept apart from `StoreSelectors` so that the selectors of this bundle can be referred to as a
  // type of their own.
  interface FeedsSelectors {
    selectFeedsRaw: FeedsState;
    /**
     * Types taken by index from `FeedsState` follow a change of that member without an edit here.
     */
    selectFeedsAllPostDetailedData: FeedsState["allPostDetailedData"];
    selectFeedsBookMarksData: FeedBookMarksData;
    selectFeedsBookMarkedPosts: FeedBookMarksData["bookMarkedPosts"];
    selectFeedsUserLikedPosts: FeedsState["userLikedPosts"];
    selectFeedsAllFeeds: FeedsState["allFeeds"];
    selectFeedsPostTypesFeeds: FeedsState["postTypesFeeds"];
    selectFeedsFeedsDetails: FeedsState["feedsDetails"];
    selectFeedsCategoryDetails: FeedsState["categoryDetails"];
    selectFeedsTagDetails: FeedsState["tagDetails"];
    selectFeedsPostTypesDetails: FeedsState["postTypesDetails"];
    selectFeedsCurrentPostTypeId: number;
    selectFeedsCurrentPostContentTypeId: FeedsState["currentPostContentTypeId"];
    selectFeedsCurrentFeedId: number;
    selectFeedsCurrentFeedSlugId: string | null;
    selectFeedsUpdateBookMarkPostFetchStatus: FetchStatus;
    selectFeedsBookmarksFetchStatus: FetchStatus;
    selectFeedsBookMarkedPostDetails: FeedsState["feedsBookMarkedPostDetails"];
    selectShouldFetchBookmarks: boolean;
    /** 0 if no category is selected. */
    selectFeedsCurrentSelectedCategoryId: number;
    selectFeedsCurrentSelectedTagIds: number[];

    selectPostTypesDetailsFetchStatus: FetchStatus;
    selectPostTypesDetailsById: Record<number, PostTypeDetailedData>;
    selectPostTypesDetailsAllIds: number[];
    selectFeedsAllPostFetchStatus: FetchStatus;
    selectFeedsAllPostFetchType: LoadKind;
    selectFeedsAllPostTotalPages: number;
    selectFeedsAllPostCurrentPage: number;
    selectFeedsAllPostPostIds: number[];
    selectFeedsAllPostPinnedPostIds: number[];
    selectFeedsAllPostError: FeedsError;

    /**
     * The details of the current post can be null, so callers have to handle the time before a
     * post is available.
     */
    selectCurrentFeedDetails: FeedsDetailsData | null;
    selectCurrentFeedsPostError: FeedsError | undefined;
    selectCurrentFeedsPostFetchStatus: FetchStatus;
    /**
     * Undefined is distinct from an empty array here: the first means there are no ids to read,
     * the second a post without categories.
     */
    selectCurrentFeedsPostCategoryIds: number[] | undefined;
    selectCurrentFeedsPostTagIds: number[] | undefined;
    selectCurrentFeedDetailedData: AllPostDetailedData | null;
    selectCurrentFeedsPostTypeDetails: PostTypeDetailedData | null;
    selectCurrentFeedsPostContentType: string;
    selectCurrentFeedsPostContentDetail: FeedContentDetails | null;
    selectCurrentFeedCourseContent: FeedContentDetails["course"];
    selectCurrentFeedLessonContent: FeedContentDetails["lesson"];
    selectCurrentFeedQuizContent: FeedContentDetails["quizzes"];
    selectCurrentFeedQuestionContent: FeedContentDetails["question"];

    selectFeedsFeedsListDataForSelectedPostTypes: PostTypesFeedsData | null;
    /**
     * The list object above may be null, but this status and the members after it may not. The
     * selectors therefore have to supply a value even when the selected type has no list yet.
     */
    selectCurrentPostTypeFeedsFetchStatus: FetchStatus;
    selectCurrentPostTypeFeedsFetchType: LoadKind;
    selectCurrentPostTypeFeedsTotalPages: number;
    selectCurrentPostTypeFeedsCurrentPages: number;
    selectCurrentPostTypeFeedsPostIds: number[];
    selectCurrentPostTypeFeedsPinnedPosts: number[];
    selectCurrentPostTypeFeedsError: FeedsError;
  }
  // Empty on purpose: extending `FeedsSelectors` is enough to merge its members into the global
  // interface.
  interface StoreSelectors extends FeedsSelectors {}
  interface StoreActions {
    /**
     * The fetching actions resolve without a value, so a caller learns the outcome from the state,
     * through the status and error selectors.
     */
    doFetchFeedsAllPosts(...page: PageArgs): Promise<void>;
    /**
     * The post type comes first and shifts the shared arguments by one, so the page number is the
     * second argument here.
     */
    doFetchFeedsAllPostsFromSelectedPostTypes(postTypeId: number, ...page: PageArgs): Promise<void>;
    doFetchFeedPostDetails(slug: string): Promise<void>;
    /**
     * Only `isSignedIn` is required. The page, screen and post accept null as well as undefined,
     * but `kind` accepts only undefined or a number.
     */
    doFetchFeedsBookmarks(
      isSignedIn: boolean,
      page?: number | null,
      screen?: string | null,
      postId?: number | null,
      kind?: number,
    ): Promise<void>;
    /** `doAddFeedsBookmark` and `doDeleteFeedsBookmark` resolve to whether the server accepted the change. */
    doAddFeedsBookmark(postId: number, notes?: string): Promise<boolean>;
    /**
     * Both ids are plain numbers, so the compiler does not notice if they are swapped: the
     * bookmark comes first, then its post.
     */
    doDeleteFeedsBookmark(bookmarkId: number, postId: number): Promise<boolean>;
    /**
     * Unlike the fetching actions, the two setters return nothing to wait for.
     */
    doSetCurrentFeedsSelectedCategory(categoryId: number | null): void;
    doSetCurrentFeedsSlugId(slug: string): void;
  }
}
