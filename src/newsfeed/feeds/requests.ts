/*
 * Builds the store actions that load newsfeed posts, one post's details and the bookmarks, and
 * that add or remove a bookmark. Each action creator returns a function of the context, which
 * hands `run` or `sendMark` a request together with the actions to dispatch at the start, on
 * success and on failure. The two post lists share `readPage` and differ in the post type filter
 * and the action types. Both the post pages and the bookmark list also fetch the post types while
 * their status is idle, so that posts and their types arrive in the same success action.
 */
import { run, together } from "@/core/app-state";
import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import type { ApiResult } from "@/core/http";
import { sendMark } from "@/core/services";
import type { ActionContext, Bundle } from "@/core/store";
import type { PostsAnswer } from "../api/answers";
import { reads, writes } from "../api/requests";
import { BOOKMARK_TYPE_POST } from "../newsfeed-data/constants";
import { FEEDS_ACTIONS as actions, fetchType } from "./constants";
import type { PageArgs } from "./declarations";
import type { Page } from "./lists";

/** Request for a page of posts, and for the school's post types if they haven't been requested yet. */
function readPage(context: ActionContext, args: PageArgs, post_type_id?: number) {
  // The arguments are read by position, so this order has to match `PageArgs`. The skipped sixth
  // entry is the screen, which isn't part of the request; the callers put it into their success
  // action.
  const [page, category_id, tag_ids, segmentId, kind, , typesStatus, start_date, end_date] = args;
  const filter = { page, category_id, tag_ids, segmentId, post_type_id, start_date, end_date };
  // For the list of all posts, `post_type_id` is undefined here.
  const { key, request } = reads.posts(context, filter);
  return {
    key,
    isFollowed: kind !== fetchType.LOAD_MORE,
    // Posts and types are requested side by side, so the types don't delay the start of the posts.
    // If the types' status isn't idle, `null` takes their place.
    request: async () => {
      const [posts, types] = await together(
        request(),
        typesStatus === fetchStatus.IDLE ? reads.postTypes(context).request() : Promise.resolve(null),
      );
      // Brings an answer into the `Page` shape. It's applied to the first answer and to the
      // renewed one, so `succeed` gets the same shape from both, with the same types.
      const withTypes = ({ response }: ApiResult<PostsAnswer>) => ({
        response: { posts: response, types: types?.response ?? null },
      });
      return { ...withTypes(posts), renewed: posts.renewed?.then(withTypes) };
    },
  };
}

export const requests = {
  doFetchFeedsAllPosts:
    (...args) =>
    (context) => {
      // The fifth entry is the same value that `readPage` calls `kind`. It goes into all three
      // actions, while the screen goes only into the success action.
      const [, , , , fetchRequestType, screen] = args;
      return run<Page>(context, {
        ...readPage(context, args),
        start: { type: actions.FEEDS_ALL_POST_FETCH_REQUEST, fetchRequestType },
        succeed: (data) => ({ type: actions.FEEDS_ALL_POST_FETCH_SUCCESS, data, screen, fetchRequestType }),
        fail: (error) => ({ type: actions.FEEDS_ALL_POST_FETCH_FAILURE, error, fetchRequestType }),
      });
    },
  // The post type ID comes before the page arguments, so the rest can be passed to `readPage`
  // unchanged.
  doFetchFeedsAllPostsFromSelectedPostTypes:
    (currentPostTypeId, ...args) =>
    (context) => {
      const [, , , , fetchRequestType, screen] = args;
      // Spread into all three actions, so that a late answer still names the post type it was
      // asked for, even if another type has been selected since.
      const asked = { currentPostTypeId, fetchRequestType };
      return run<Page>(context, {
        ...readPage(context, args, currentPostTypeId),
        place: currentPostTypeId,
        start: { type: actions.FEEDS_POST_TYPE_FEEDS_FETCH_REQUEST, ...asked },
        succeed: (data) => ({ type: actions.FEEDS_POST_TYPE_FEEDS_FETCH_SUCCESS, data, screen, ...asked }),
        fail: (error) => ({ type: actions.FEEDS_POST_TYPE_FEEDS_FETCH_FAILURE, error, ...asked }),
      });
    },
  // The slug stands in all three actions, because a failure brings no post from which it could be
  // told.
  doFetchFeedPostDetails: (slug) => (context) =>
    run(context, {
      ...reads.post(context, slug),
      place: slug,
      start: { type: actions.FEEDS_DETAIL_FETCH_REQUEST, slug },
      succeed: (data) => ({ type: actions.FEEDS_DETAIL_FETCH_SUCCESS, slug, data }),
      fail: (error) => ({ type: actions.FEEDS_DETAIL_FETCH_FAILURE, slug, error }),
    }),
  doFetchFeedsBookmarks: (isSignedIn, page, screen) => async (context) => {
    const start = { type: actions.FEEDS_BOOKMARKS_FETCH_REQUEST };
    // Guests and other screens cause no network request. The start action is still dispatched and
    // then followed by the skip action.
    if (!isSignedIn || screen !== screens.NEWSFEED_BOOKMARKS) {
      context.dispatch(start);
      context.dispatch({ type: actions.FEEDS_BOOKMARKS_FETCH_SKIP });
      return;
    }
    // The bookmark list shows the post types, which aren't loaded yet if the learner opens this list before any other
    // page of the newsfeed.
    const areTypesDue = context.store.selectPostTypesDetailsFetchStatus() === fetchStatus.IDLE;
    // Started before the bookmarks and not awaited here, so both requests overlap. The `catch`
    // turns a failure into `null`, so missing types can't make the bookmark list fail.
    const types = areTypesDue
      ? reads
          .postTypes(context)
          .request()
          .catch(() => null)
      : null;
    // A missing page or page 0 is a first load: `isFollowed` is true and `isFurther` is false.
    // With page 2, it's the other way round.
    await run(context, {
      ...reads.bookmarks(context, BOOKMARK_TYPE_POST, page),
      start,
      isFollowed: !page,
      // Waits for the types, so that they're in the same action as the bookmarks. If they weren't
      // due or have failed, `types` is undefined.
      succeed: async (data) => ({
        type: actions.FEEDS_BOOKMARKS_FETCH_SUCCESS,
        data,
        isFurther: Boolean(page),
        types: (await types)?.response,
      }),
      fail: (data) => ({ type: actions.FEEDS_BOOKMARKS_FETCH_FAILURE, data }),
    });
  },
  doAddFeedsBookmark: (postId, notes) => (context) =>
    sendMark(context, {
      start: { type: actions.FEEDS_ADD_BOOKMARK },
      request: () => writes.addBookmark(context, postId, notes),
      // The bookmark's own ID is taken from the answer, because `doDeleteFeedsBookmark` needs it
      // and not the post's ID.
      succeed: (response) => ({
        type: actions.FEEDS_ADD_BOOKMARK_SUCCESS,
        data: { postId, notes, bookmarkId: response.notebook.id },
        response,
      }),
      fail: (error) => ({ type: actions.FEEDS_ADD_BOOKMARK_FAILURE, error }),
    }),
  // Only `bookmarkId` is sent. `postId` goes into the success action, to tell which post has lost
  // its bookmark.
  doDeleteFeedsBookmark: (bookmarkId, postId) => (context) =>
    sendMark(context, {
      start: { type: actions.FEEDS_DELETE_BOOKMARK },
      request: () => writes.removeBookmark(context, bookmarkId),
      succeed: (response) => ({ type: actions.FEEDS_DELETE_BOOKMARK_SUCCESS, postId, response }),
      fail: (error) => ({ type: actions.FEEDS_DELETE_BOOKMARK_FAILURE, error }),
    }),
} satisfies Partial<Bundle>;
