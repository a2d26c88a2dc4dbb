import type { NewsfeedPost, NewsfeedPostType } from "@/catalog";
import type { RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { NewsfeedStep } from "./constants";
import type { NewsfeedData } from "./state";

type TagIds = NewsfeedData["currentNewsfeedTagIds"];
type Id = number | null | undefined;

declare global {
  interface StoreStates {
    newsfeedData: NewsfeedData;
  }
  interface StoreSelectors {
    selectCurrentNewsfeedTagIds: TagIds;
    selectNewsfeedBookmarks: NewsfeedData["newsfeedBookmarks"];
    selectNewsfeedBookmarkPosts: NewsfeedData["newsfeedBookmarkPosts"];
    selectNewsfeedLikes: NewsfeedData["newsfeedLikes"];
    selectNewsfeedAllPosts: NewsfeedData["newsfeedAllPosts"];
    selectNewsfeedPromosPosts: NewsfeedData["newsfeedPromosPosts"];
    selectCurrentNewsfeedPost: NewsfeedPost | null;
    selectNewsfeedCategories: NewsfeedData["newsfeedCategories"];
    /** The state of the request for the step that was last begun; that for a single post has its own. */
    selectNewsfeedNewFetchStatus: FetchStatus;
    selectNewsfeedPostFetchStatus: FetchStatus;
    selectNewsfeedState: NewsfeedStep;
    selectNewsfeedNewError: RequestFailure | null;
    selectCurrentNewsfeedCategoryId: number | null;
    selectCurrentNewsfeedPostId: NewsfeedData["currentPostId"];
    selectCurrentContentTypeId: string | null;
    selectCurrentPostType: number | null;
    selectNewsfeedPostTypes: NewsfeedPostType[];
    selectQuestionContentSignedUrl: string | null;
  }
  interface StoreActions {
    doFetchQuizQuestionSignedUrl(userId: number, token: string, questionId: number): Promise<void>;
    /** Answers whether the server took the vote in a question post. */
    doAnswerNewsfeedQuestion(postId: number, option: number): Promise<boolean>;
    /** The dates are days, both counted in. */
    doFetchNewsfeedPosts(
      categoryId: Id,
      step: NewsfeedStep,
      page?: number,
      tagIds?: TagIds,
      screen?: string | null,
      postTypeId?: Id,
      segmentId?: Id,
      startDate?: string,
      endDate?: string,
    ): Promise<void>;
    doFetchAllPromosPosts(
      categoryId: Id,
      step: NewsfeedStep,
      page?: number,
      tagIds?: TagIds,
      screen?: string | null,
      isSkipped?: boolean,
      postTypes?: readonly NewsfeedPostType[],
      segmentId?: Id,
    ): Promise<void>;
    doFetchNewsfeedPost(slug: string | number): Promise<void>;
    doFetchAllCategories(segmentId?: Id): Promise<void>;
    doFetchAllPostTypes(isSkipped?: boolean): Promise<void>;
    doFetchNewsfeedBookmarks(
      isSignedIn: boolean,
      page?: number,
      screen?: string | null,
      postId?: string | number | null,
      productType?: number,
    ): Promise<void>;
    /** Both answer whether the server took the change. */
    doAddNewsfeedBookmark(postId: number, notes?: string): Promise<boolean>;
    doDeleteNewsfeedBookmark(bookmarkId: number, postId: number): Promise<boolean>;
    doSetCurrentNewsfeedCategory(categoryId: number | null): void;
    doSetNewsfeedTag(tagIds: TagIds): void;
    doSetNewsfeedTagAndCategory(categoryId: number | null, tagIds: TagIds): void;
    doUpdateDownloadCount(postId: number): Promise<void>;
  }
}
