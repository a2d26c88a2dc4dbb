import { segmentQuery } from "@/catalog";
import { deleteOnce, type Operation, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { newsfeedPaths as paths, navigatorScreens as screens, uploadTypes, urls } from "@/core/constants";
import { PostContentTypes } from "@/core/enums";
import { sendMark } from "@/core/services";
import type { ActionContext, Bundle } from "@/core/store";
import { slugInAddress } from "../feeds/slugs";
import { type Kept, type KeptPost, keepPost } from "../keepPost";
import { newsfeedActions as actions, BOOKMARK_TYPE_POST } from "./constants";
import type { PostsPage, SentPost } from "./conversion/posts";

type Requests = Pick<
  Bundle,
  | "doFetchQuizQuestionSignedUrl"
  | "doAnswerNewsfeedQuestion"
  | "doFetchNewsfeedPosts"
  | "doFetchAllPromosPosts"
  | "doFetchNewsfeedPost"
  | "doFetchAllCategories"
  | "doFetchAllPostTypes"
  | "doFetchNewsfeedBookmarks"
  | "doAddNewsfeedBookmark"
  | "doDeleteNewsfeedBookmark"
  | "doUpdateDownloadCount"
>;

const school = () => ({ school_id: getCustomerConfig().SCHOOL_ID });

/** Empty lists are left out of the query, because the platform would find no matches for them. */
const isGiven = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value));
const given = (query: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(query).filter(([, value]) => isGiven(value)));

/** Adds the current screen visit to the result, so that the reducer can ignore results for an earlier screen. */
function ofScreen<Reply>(context: ActionContext, operation: Operation<Reply>): Operation<Reply> {
  const { visit } = context.getState().newsfeedData;
  const { key, succeed, fail } = operation;
  return {
    ...operation,
    key: key === undefined ? undefined : [visit, key],
    succeed: async (reply) => ({ ...(await succeed(reply)), visit }),
    fail: (error) => ({ ...fail(error), visit }),
  };
}

const ask = <Reply>(context: ActionContext, operation: Operation<Reply>) =>
  run(context, ofScreen(context, operation));

const change = <Reply>(context: ActionContext, operation: Operation<Reply>) =>
  sendMark(context, ofScreen(context, operation));

const withBookmarks: readonly unknown[] = [
  screens.NEWSFEED_BOOKMARKS,
  screens.NEWSFEED_DETAILS,
  screens.NEWSFEED_POST_DETAILS,
  screens.NEWSFEED_ANSWER_EXPLANATION,
  screens.COMMUNITY_BOOKMARKS,
];

const lists: Pick<Requests, "doFetchNewsfeedPosts" | "doFetchAllPromosPosts"> = {
  doFetchNewsfeedPosts:
    (category_id, newsfeedState, page, tag_ids, screen, post_type_id, segmentId, start_date, end_date) =>
    (context) => {
      const query = {
        ...school(),
        ...given({ category_id, page, tag_ids, post_type_id }),
        ...segmentQuery(segmentId),
        ...(start_date && end_date && { start_date, end_date }),
      };
      return ask<PostsPage>(context, {
        start: { type: actions.POSTS_FETCH_REQUEST },
        key: JSON.stringify(query),
        isFollowed: !page,
        request: () => context.httpApi.get(paths.NEWSFEED_API, query),
        succeed: (page) => ({ type: actions.POSTS_FETCH_SUCCESS, data: { ...page, newsfeedState }, screen }),
        fail: (data) => ({ type: actions.POSTS_FETCH_FAILURE, data }),
      });
    },
  doFetchAllPromosPosts:
    (category_id, newsfeedState, page, tag_ids, screen, isSkipped, postTypes, segmentId) =>
    async (context) => {
      const start = { type: actions.PROMOS_POSTS_FETCH_REQUEST };
      const promos = (postTypes ?? []).filter(({ contentType }) => contentType === PostContentTypes.PROMO);
      if (isSkipped || !promos.length) {
        context.dispatch(start);
        context.dispatch({ type: actions.PROMOS_POSTS_FETCH_SUCCESS });
        return;
      }
      const query = {
        ...school(),
        ...given({ category_id, page, tag_ids }),
        post_type_id: promos.map(({ id }) => id),
        ...segmentQuery(segmentId),
      };
      await ask<PostsPage>(context, {
        start,
        key: JSON.stringify(query),
        request: () => context.httpApi.get(paths.NEWSFEED_API, query),
        succeed: (page) => ({
          type: actions.PROMOS_POSTS_FETCH_SUCCESS,
          data: { ...page, newsfeedState },
          screen,
        }),
        fail: (data) => ({ type: actions.PROMOS_POSTS_FETCH_FAILURE, data }),
      });
    },
};

const bookmarks: Pick<
  Requests,
  "doFetchNewsfeedBookmarks" | "doAddNewsfeedBookmark" | "doDeleteNewsfeedBookmark"
> = {
  doFetchNewsfeedBookmarks:
    (isSignedIn, page, screen, postId, productType = BOOKMARK_TYPE_POST) =>
    async (context) => {
      const start = { type: actions.BOOKMARKS_FETCH_REQUEST };
      if (!isSignedIn || !withBookmarks.includes(screen)) {
        context.dispatch(start);
        context.dispatch({ type: actions.BOOKMARKS_FETCH_SKIP });
        return;
      }
      const post_id = screen === screens.NEWSFEED_DETAILS ? postId : undefined;
      const query = { product_type: productType, ...given({ page, post_id }) };
      await ask(context, {
        start,
        key: JSON.stringify(query),
        isFollowed: !page && screen === screens.COMMUNITY_BOOKMARKS,
        // The list requests the next page as soon as it shows the cached first page. This must not cancel the refresh
        // of the first page, after which the next page is requested again.
        isFurther: Boolean(page),
        request: () => context.httpApi.get(paths.NOTEBOOKS_API, query),
        succeed: (data) => ({ type: actions.BOOKMARKS_FETCH_SUCCESS, data, isFurther: Boolean(page) }),
        fail: (data) => ({ type: actions.BOOKMARKS_FETCH_FAILURE, data }),
      });
    },
  doAddNewsfeedBookmark: (postId, notes) => (context) =>
    change<Kept>(context, {
      start: { type: actions.ADD_BOOKMARK_REQUEST },
      request: () => keepPost(context, "newsfeedData", postId, notes),
      succeed: (response) => ({
        type: actions.ADD_BOOKMARK_SUCCESS,
        data: { postId, notes, bookmarkId: response.notebook.id },
        response,
      }),
      fail: (data) => ({ type: actions.ADD_BOOKMARK_FAILED, data }),
    }),
  doDeleteNewsfeedBookmark: (bookmarkId, postId) => (context) =>
    change<KeptPost>(context, {
      start: { type: actions.DELETE_BOOKMARK_REQUEST },
      request: () => deleteOnce(bookmarkId, context.httpApi.delete(`${paths.NOTEBOOKS_API}/${bookmarkId}`)),
      succeed: (response) => ({ type: actions.DELETE_BOOKMARK_SUCCESS, data: postId, response }),
      fail: (data) => ({ type: actions.DELETE_BOOKMARK_FAILED, data }),
    }),
};

export const requests: Requests = {
  ...lists,
  ...bookmarks,
  doFetchNewsfeedPost: (slug) => (context) =>
    ask(context, {
      start: { type: actions.POST_DETAIL_FETCH_REQUEST },
      key: slug,
      request: () =>
        context.httpApi.get(`${paths.NEWSFEED_SLUG_API}/${slugInAddress(String(slug))}`, school()),
      succeed: (data) => ({ type: actions.POST_DETAIL_FETCH_SUCCESS, data }),
      fail: (data) => ({ type: actions.POST_DETAIL_FETCH_FAILURE, data }),
    }),
  doFetchAllCategories: (segmentId) => (context) =>
    ask(context, {
      start: { type: actions.CATEGORIES_FETCH_REQUEST },
      key: segmentId,
      request: () => context.httpApi.get(paths.CATEGORIES_API, { ...school(), ...segmentQuery(segmentId) }),
      succeed: (data) => ({ type: actions.CATEGORIES_FETCH_SUCCESS, data }),
      fail: (data) => ({ type: actions.CATEGORIES_FETCH_FAILURE, data }),
    }),
  doFetchAllPostTypes: (isSkipped) => async (context) => {
    const start = { type: actions.POST_TYPES_FETCH_REQUEST };
    if (isSkipped) {
      context.dispatch(start);
      context.dispatch({ type: actions.POST_TYPES_FETCH_SUCCESS });
      return;
    }
    await ask(context, {
      start,
      key: "all",
      request: () => context.httpApi.get(paths.NEWSFEED_POST_TYPES_API, school()),
      succeed: (data) => ({ type: actions.POST_TYPES_FETCH_SUCCESS, data }),
      fail: (data) => ({ type: actions.POST_TYPES_FETCH_FAILURE, data }),
    });
  },
  doFetchQuizQuestionSignedUrl: (user_id, token, question_id) => (context) => {
    const lastFetchId = Date.now();
    return ask<{ content_signed_url: string }>(context, {
      start: { type: actions.FETCH_SIGNED_URL_REQUEST, lastFetchId },
      key: question_id,
      request: () =>
        context.httpApi.post(
          urls.PRE_SIGNED_URL,
          { token, action: uploadTypes.ANSWER_EXPLANATION, user_id, question_id },
          undefined,
          lastFetchId,
        ),
      succeed: ({ content_signed_url: data }) => ({ type: actions.FETCH_SIGNED_URL_SUCCESS, data }),
      fail: (data) => ({ type: actions.FETCH_SIGNED_URL_FAILURE, data }),
    });
  },
  doAnswerNewsfeedQuestion:
    (postId, answer_option) =>
    async ({ httpApi, dispatch }) => {
      try {
        const vote = { answer_option, ...school() };
        const { response } = await httpApi.patch<{ post: SentPost }>(`${paths.NEWSFEED_API}/${postId}`, vote);
        dispatch({ type: actions.ANSWER_NEWSFEED_QUESTION, data: response.post });
      } catch (error) {
        console.log("answer update failed ", error);
      }
    },
  doUpdateDownloadCount:
    (postId) =>
    async ({ httpApi }) => {
      const query = { is_downloaded: true };
      await httpApi.patch(`${paths.NEWSFEED_API}/${postId}`, undefined, query).catch(() => undefined);
    },
};
