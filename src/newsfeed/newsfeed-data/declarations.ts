/*
 * Declares the types through which the rest of the app sees the `newsfeedData` bundle. TypeScript
 * merges these interfaces with the global ones of the store, so state, messages, selectors and
 * actions are checked wherever the store is used. Requests are described by a request message
 * followed by a success or a failure message, whose outcome is then read through the selectors.
 * The message keys are computed from `newsfeedActions`, which works only because its values have
 * literal types.
 */
import type { NewsfeedPost, NewsfeedPostType } from "@/catalog";
import type { RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { Bare } from "@/core/store";
import type {
  BookmarkAnswer,
  BookmarksAnswer,
  CategoriesAnswer,
  PostAnswer,
  PostDetailsAnswer,
  PostsAnswer,
  PostTypesAnswer,
} from "../api/answers";
import type { PostBookmark } from "../models";
import type { newsfeedActions as actions, NewsfeedStep } from "./constants";
import type { NewsfeedData } from "./state";

/**
 * Derived from the state, so that messages, selectors and actions follow if the form of the tag
 * ids changes there.
 */
type TagIds = NewsfeedData["currentNewsfeedTagIds"];
type Id = number | null | undefined;

/** `visit` is the number of the screen visit during which the request was sent. */
type Answer<More = unknown> = { visit?: number } & More;
/**
 * `data` holds the failure here and the server's answer in success messages, so the message type
 * must be known before `data` is read.
 */
type Failure = Answer<{ data: RequestFailure }>;
/**
 * The step and screen travel with the page because `setNewsfeedPosts` needs both to choose between
 * extending and replacing the list.
 */
type Page = { data: PostsAnswer & { newsfeedState: NewsfeedStep }; screen?: string | null };

declare global {
  interface StoreStates {
    newsfeedData: NewsfeedData;
  }
  /** If a request is skipped, its success action is dispatched without `data`. */
  interface StoreMessages {
    [actions.POSTS_FETCH_REQUEST]: Bare;
    [actions.POSTS_FETCH_SUCCESS]: Answer<Page>;
    [actions.POSTS_FETCH_FAILURE]: Failure;
    [actions.PROMOS_POSTS_FETCH_REQUEST]: Bare;
    /**
     * `Partial` allows for a skipped request, so `data` has to be checked before use.
     */
    [actions.PROMOS_POSTS_FETCH_SUCCESS]: Answer<Partial<Page>>;
    [actions.PROMOS_POSTS_FETCH_FAILURE]: Failure;
    [actions.CATEGORIES_FETCH_REQUEST]: Bare;
    [actions.CATEGORIES_FETCH_SUCCESS]: Answer<{ data: CategoriesAnswer }>;
    [actions.CATEGORIES_FETCH_FAILURE]: Failure;
    [actions.POST_TYPES_FETCH_REQUEST]: Bare;
    [actions.POST_TYPES_FETCH_SUCCESS]: Answer<{ data?: PostTypesAnswer }>;
    [actions.POST_TYPES_FETCH_FAILURE]: Failure;
    [actions.BOOKMARKS_FETCH_REQUEST]: Bare;
    /**
     * `isFurther` tells `setNewsfeedBookmarks` to extend the list. If it is false, the page counts
     * as the first one.
     */
    [actions.BOOKMARKS_FETCH_SUCCESS]: Answer<{ data: BookmarksAnswer; isFurther: boolean }>;
    /**
     * Bookmarks have a message of their own for a skipped request, since their success message
     * requires `data`.
     */
    [actions.BOOKMARKS_FETCH_SKIP]: Bare;
    [actions.BOOKMARKS_FETCH_FAILURE]: Failure;
    [actions.POST_DETAIL_FETCH_REQUEST]: Bare;
    [actions.POST_DETAIL_FETCH_SUCCESS]: Answer<{ data: PostDetailsAnswer }>;
    [actions.POST_DETAIL_FETCH_FAILURE]: Failure;
    [actions.FETCH_SIGNED_URL_REQUEST]: { lastFetchId: number };
    [actions.FETCH_SIGNED_URL_SUCCESS]: Answer<{ data: string }>;
    [actions.FETCH_SIGNED_URL_FAILURE]: Failure;
  }
  // Merges with the interface of the same name above. A key may not appear in both with different
  // types.
  interface StoreMessages {
    [actions.ADD_BOOKMARK_REQUEST]: Bare;
    /**
     * `data` is the bookmark in the app's form, as `updateAddBookmark` takes it, and `response` is
     * the server's answer.
     */
    [actions.ADD_BOOKMARK_SUCCESS]: Answer<{ data: PostBookmark; response: { notebook: BookmarkAnswer } }>;
    [actions.ADD_BOOKMARK_FAILED]: Failure;
    [actions.DELETE_BOOKMARK_REQUEST]: Bare;
    /** `data` is the id of the post. */
    [actions.DELETE_BOOKMARK_SUCCESS]: Answer<{ data: number; response: BookmarkAnswer }>;
    [actions.DELETE_BOOKMARK_FAILED]: Failure;
    /**
     * Carries only the part of the post that a vote changes, in the server's spelling.
     */
    [actions.ANSWER_NEWSFEED_QUESTION]: { data: Pick<PostAnswer, "id" | "published_content"> };
    /**
     * Null clears the selection, which happens when the selected category is chosen again.
     */
    [actions.SET_CURRENT_CATEGORY]: { data: number | null };
    [actions.SET_CURRENT_TAG]: { data: TagIds };
    /**
     * Sets both filters in one message, so there is no state in between with only one of them
     * changed.
     */
    [actions.SET_CURRENT_TAG_AND_CATEGORY]: { data: { category: number | null; tagId: TagIds } };
  }
  // Each type is that of the selector's result: `app.selectNewsfeedState()` returns a
  // `NewsfeedStep`.
  interface StoreSelectors {
    selectCurrentNewsfeedTagIds: TagIds;
    selectNewsfeedBookmarks: NewsfeedData["newsfeedBookmarks"];
    /**
     * Holds the posts by id. Which of them are bookmarked is known only from
     * `selectNewsfeedBookmarks`.
     */
    selectNewsfeedBookmarkPosts: NewsfeedData["newsfeedBookmarkPosts"];
    selectNewsfeedLikes: NewsfeedData["newsfeedLikes"];
    selectNewsfeedAllPosts: NewsfeedData["newsfeedAllPosts"];
    selectNewsfeedPromosPosts: NewsfeedData["newsfeedPromosPosts"];
    selectCurrentNewsfeedPost: NewsfeedPost | null;
    selectNewsfeedCategories: NewsfeedData["newsfeedCategories"];
    /** Status of the latest request. Requests for a single post have `selectNewsfeedPostFetchStatus`. */
    selectNewsfeedNewFetchStatus: FetchStatus;
    selectNewsfeedPostFetchStatus: FetchStatus;
    /**
     * The status alone doesn't tell what was loaded, so callers such as `onHandleChangeCategory`
     * read it together with this step.
     */
    selectNewsfeedState: NewsfeedStep;
    selectNewsfeedNewError: RequestFailure | null;
    selectNewsfeedPostError: RequestFailure | null;
    selectCurrentNewsfeedCategoryId: number | null;
    selectCurrentNewsfeedPostId: NewsfeedData["currentPostId"];
    selectCurrentContentTypeId: string | null;
    selectCurrentPostType: number | null;
    selectNewsfeedPostTypes: NewsfeedPostType[];
    selectQuestionContentSignedUrl: string | null;
  }
  // The fetching actions resolve to nothing, so callers learn the outcome from the status and
  // error selectors.
  interface StoreActions {
    doFetchQuizQuestionSignedUrl(userId: number, token: string, questionId: number): Promise<void>;
    /** Sends the learner's vote in a question post. A failure is only logged. */
    doAnswerNewsfeedQuestion(postId: number, option: number): Promise<void>;
    /** `startDate` and `endDate` are the first and the last day whose posts are fetched. */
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
    /**
     * The first five parameters match `doFetchNewsfeedPosts`, but the sixth is `isSkipped` here
     * and `postTypeId` there.
     */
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
    /**
     * The caller passes the login state. `productType` takes one of the `BOOKMARK_TYPE_`
     * constants, as in `onLoadMoreBookmarks`.
     */
    doFetchNewsfeedBookmarks(
      isSignedIn: boolean,
      page?: number,
      screen?: string | null,
      postId?: string | number | null,
      productType?: number,
    ): Promise<void>;
    /** `doAddNewsfeedBookmark` and `doDeleteNewsfeedBookmark` resolve to whether the server accepted the change. */
    doAddNewsfeedBookmark(postId: number, notes?: string): Promise<boolean>;
    /**
     * The bookmark's id comes first and the post's second. Both are numbers, so the compiler
     * doesn't notice if they are swapped.
     */
    doDeleteNewsfeedBookmark(bookmarkId: number, postId: number): Promise<boolean>;
    doSetCurrentNewsfeedCategory(categoryId: number | null): void;
    doSetNewsfeedTag(tagIds: TagIds): void;
    /**
     * Takes the category before the tags. Null stands for no category.
     */
    doSetNewsfeedTagAndCategory(categoryId: number | null, tagIds: TagIds): void;
    doUpdateDownloadCount(postId: number): Promise<void>;
  }
}
