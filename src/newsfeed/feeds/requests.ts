import { deleteOnce, run, together } from "@/core/app-state";
import { getCustomerConfig, getSchoolConfig, isSwitchedOn } from "@/core/config";
import { fetchStatus, newsfeedPaths as paths, navigatorScreens as screens } from "@/core/constants";
import type { ApiResult } from "@/core/http";
import { sendMark } from "@/core/services";
import type { ActionContext, Bundle } from "@/core/store";
import { type Kept, type KeptPost, keepPost } from "../keepPost";
import type { BookmarksAnswer, PostDetailsAnswer, PostsAnswer, PostTypesAnswer } from "./answers";
import { FEEDS_ACTIONS as actions, fetchType } from "./constants";
import type { PageArgs } from "./declarations";
import type { Page } from "./lists";
import { slugInAddress } from "./slugs";

type Requests = Pick<
  Bundle,
  | "doFetchFeedsAllPosts"
  | "doFetchFeedsAllPostsFromSelectedPostTypes"
  | "doFetchFeedPostDetails"
  | "doFetchFeedsBookmarks"
  | "doAddFeedsBookmark"
  | "doDeleteFeedsBookmark"
>;

/** The platform's product type for bookmarked posts. Bookmarks of lessons and others have their own types. */
const BOOKMARK_TYPE_POST = 2;

const school = () => ({ school_id: getCustomerConfig().SCHOOL_ID });
const hasSegments = () =>
  isSwitchedOn(getCustomerConfig().segment_enabled) || isSwitchedOn(getSchoolConfig().segment_enabled);

const toQuery = (
  [page, categoryId, tagIds, segmentId, , , , startDate, endDate]: PageArgs,
  type?: number,
) => ({
  ...school(),
  ...(categoryId && { category_id: categoryId }),
  ...(page && { page }),
  ...(tagIds?.length && { tag_ids: tagIds }),
  ...(segmentId && hasSegments() && { segment_id: segmentId }),
  ...(type && { post_type_id: type }),
  ...(startDate && endDate && { start_date: startDate, end_date: endDate }),
});

const fetchTypes = ({ httpApi }: ActionContext) =>
  httpApi.get<PostTypesAnswer>(paths.NEWSFEED_POST_TYPES_API, school());

/** Fetches a page of posts, and the school's post types unless they were requested before. */
async function fetchPage(context: ActionContext, filters: PageArgs, type?: number) {
  const areTypesDue = filters[6] === fetchStatus.IDLE;
  const [posts, types] = await together(
    context.httpApi.get<PostsAnswer>(paths.NEWSFEED_API, toQuery(filters, type)),
    areTypesDue ? fetchTypes(context) : Promise.resolve(null),
  );
  const withTypes = ({ response }: ApiResult<PostsAnswer>) => ({
    response: { posts: response, types: types?.response ?? null },
  });
  return { ...withTypes(posts), renewed: posts.renewed?.then(withTypes) };
}

const keyOf = ([page = 0, categoryId = 0, tagIds = [], segmentId = 0, , , , start, end]: PageArgs) =>
  [page, categoryId, tagIds, segmentId, start, end] as const;

export const requests: Requests = {
  doFetchFeedsAllPosts:
    (...filters) =>
    (context) => {
      const [, , , , fetchRequestType, screen] = filters;
      return run<Page>(context, {
        start: { type: actions.FEEDS_ALL_POST_FETCH_REQUEST, fetchRequestType },
        key: keyOf(filters),
        isFollowed: fetchRequestType !== fetchType.LOAD_MORE,
        request: () => fetchPage(context, filters),
        succeed: (data) => ({ type: actions.FEEDS_ALL_POST_FETCH_SUCCESS, data, screen, fetchRequestType }),
        fail: (error) => ({ type: actions.FEEDS_ALL_POST_FETCH_FAILURE, error, fetchRequestType }),
      });
    },
  doFetchFeedsAllPostsFromSelectedPostTypes:
    (currentPostTypeId, ...filters) =>
    (context) => {
      const [, , , , fetchRequestType, screen] = filters;
      const asked = { currentPostTypeId, fetchRequestType };
      return run<Page>(context, {
        start: { type: actions.FEEDS_POST_TYPE_FEEDS_FETCH_REQUEST, ...asked },
        key: keyOf(filters),
        place: currentPostTypeId,
        isFollowed: fetchRequestType !== fetchType.LOAD_MORE,
        request: () => fetchPage(context, filters, currentPostTypeId),
        succeed: (data) => ({ type: actions.FEEDS_POST_TYPE_FEEDS_FETCH_SUCCESS, data, screen, ...asked }),
        fail: (error) => ({ type: actions.FEEDS_POST_TYPE_FEEDS_FETCH_FAILURE, error, ...asked }),
      });
    },
  doFetchFeedPostDetails: (slug) => (context) =>
    run<PostDetailsAnswer>(context, {
      start: { type: actions.FEEDS_DETAIL_FETCH_REQUEST, slug },
      key: slug,
      place: slug,
      request: () => context.httpApi.get(`${paths.NEWSFEED_SLUG_API}/${slugInAddress(slug)}`, school()),
      succeed: (data) => ({ type: actions.FEEDS_DETAIL_FETCH_SUCCESS, slug, data }),
      fail: (error) => ({ type: actions.FEEDS_DETAIL_FETCH_FAILURE, slug, error }),
    }),
  doFetchFeedsBookmarks: (isSignedIn, page, screen) => async (context) => {
    const start = { type: actions.FEEDS_BOOKMARKS_FETCH_REQUEST };
    if (!isSignedIn || screen !== screens.NEWSFEED_BOOKMARKS) {
      context.dispatch(start);
      context.dispatch({ type: actions.FEEDS_BOOKMARKS_FETCH_SKIP });
      return;
    }
    const query = { product_type: BOOKMARK_TYPE_POST, ...(page && { page }) };
    // The bookmark list shows the post types, which aren't loaded yet if it is opened before the rest of the
    // newsfeed.
    const areTypesDue = context.store.selectPostTypesDetailsFetchStatus() === fetchStatus.IDLE;
    const types = areTypesDue ? fetchTypes(context).catch(() => null) : null;
    await run<BookmarksAnswer>(context, {
      start,
      key: page ?? 0,
      isFollowed: !page,
      // The list requests the next page as soon as it shows the cached first page. This must not cancel the refresh
      // of the first page, after which the next page is requested again.
      isFurther: Boolean(page),
      request: () => context.httpApi.get(paths.NOTEBOOKS_API, query),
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
    sendMark<Kept>(context, {
      start: { type: actions.FEEDS_ADD_BOOKMARK },
      request: () => keepPost(context, "feedsData", postId, notes),
      succeed: (response) => ({
        type: actions.FEEDS_ADD_BOOKMARK_SUCCESS,
        data: { postId, notes, bookmarkId: response.notebook.id },
        response,
      }),
      fail: (error) => ({ type: actions.FEEDS_ADD_BOOKMARK_FAILURE, error }),
    }),
  doDeleteFeedsBookmark: (bookmarkId, postId) => (context) =>
    sendMark<KeptPost>(context, {
      start: { type: actions.FEEDS_DELETE_BOOKMARK },
      request: () => deleteOnce(bookmarkId, context.httpApi.delete(`${paths.NOTEBOOKS_API}/${bookmarkId}`)),
      succeed: (response) => ({ type: actions.FEEDS_DELETE_BOOKMARK_SUCCESS, postId, response }),
      fail: (error) => ({ type: actions.FEEDS_DELETE_BOOKMARK_FAILURE, error }),
    }),
};
