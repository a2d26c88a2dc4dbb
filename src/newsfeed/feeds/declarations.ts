import type { FetchStatus } from "@/core/constants";
import type { LoadKind } from "./constants";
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

type PageArgs = [
  page?: number,
  categoryId?: number | null,
  tagIds?: number[],
  segmentId?: number | null,
  kind?: LoadKind,
  screen?: string | null,
  /** Idle asks for the school's post types as well. */
  postTypesStatus?: FetchStatus,
  startDate?: string,
  endDate?: string,
];

declare global {
  interface StoreStates {
    feedsData: FeedsState;
  }
  interface FeedsSelectors {
    selectFeedsRaw: FeedsState;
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
    /** 0 for all. */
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

    selectCurrentFeedDetails: FeedsDetailsData | null;
    selectCurrentFeedsPostError: FeedsError | undefined;
    selectCurrentFeedsPostFetchStatus: FetchStatus;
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
    selectCurrentPostTypeFeedsFetchStatus: FetchStatus;
    selectCurrentPostTypeFeedsFetchType: LoadKind;
    selectCurrentPostTypeFeedsTotalPages: number;
    selectCurrentPostTypeFeedsCurrentPages: number;
    selectCurrentPostTypeFeedsPostIds: number[];
    selectCurrentPostTypeFeedsPinnedPosts: number[];
    selectCurrentPostTypeFeedsError: FeedsError;
  }
  interface StoreSelectors extends FeedsSelectors {}
  interface StoreActions {
    doFetchFeedsAllPosts(...page: PageArgs): Promise<void>;
    doFetchFeedsAllPostsFromSelectedPostTypes(postTypeId: number, ...page: PageArgs): Promise<void>;
    doFetchFeedPostDetails(slug: string): Promise<void>;
    doFetchFeedsBookmarks(
      isSignedIn: boolean,
      page?: number | null,
      screen?: string | null,
      postId?: number | null,
      kind?: number,
    ): Promise<void>;
    /** Both answer whether the server took the change. */
    doAddFeedsBookmark(postId: number, notes?: string): Promise<boolean>;
    doDeleteFeedsBookmark(bookmarkId: number, postId: number): Promise<boolean>;
    doSetCurrentFeedsSelectedCategory(categoryId: number | null): void;
    doSetCurrentFeedsSlugId(slug: string): void;
  }
}
