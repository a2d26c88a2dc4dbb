/*
 * Provides the action creators that load newsfeed data or save the learner's changes, and report
 * the outcome to the reducer as actions. Most describe an operation: a start action, a request,
 * and functions that turn the reply or the error into an action. `ask` runs reads and `change`
 * runs bookmark changes; both pass through `ofScreen`, which marks the outcome with the visit.
 * Steps that a screen doesn't need still dispatch a start and an end action, because the reactors
 * wait for the state to move on.
 */
import { type Operation, run } from "@/core/app-state";
import { navigatorScreens as screens } from "@/core/constants";
import { PostContentTypes } from "@/core/enums";
import { sendMark } from "@/core/services";
import type { ActionContext, Bundle } from "@/core/store";
import { reads, writes } from "../api/requests";
import { newsfeedActions as actions, BOOKMARK_TYPE_POST } from "./constants";

/** Adds the current screen visit to the result, so that the reducer can ignore results for an earlier screen. */
function ofScreen<Reply>(context: ActionContext, operation: Operation<Reply>): Operation<Reply> {
  // The visit is read before the request starts. Read on arrival, it would be that of the screen
  // open by then, and late results would pass as current.
  const { visit } = context.getState().newsfeedData;
  const { key, succeed, fail } = operation;
  // With the visit in the key, the same question has different keys in visits 3 and 4. An
  // operation without a key stays without one.
  return {
    ...operation,
    key: key === undefined ? undefined : [visit, key],
    // `succeed` may return an action or a promise of one; `await` accepts both.
    succeed: async (reply) => ({ ...(await succeed(reply)), visit }),
    fail: (error) => ({ ...fail(error), visit }),
  };
}

const ask = <Reply>(context: ActionContext, operation: Operation<Reply>) =>
  run(context, ofScreen(context, operation));

const change = <Reply>(context: ActionContext, operation: Operation<Reply>) =>
  sendMark(context, ofScreen(context, operation));

/**
 * On other screens the bookmarks step is skipped, even for a signed-in learner.
 */
const withBookmarks: readonly unknown[] = [
  screens.NEWSFEED_BOOKMARKS,
  screens.NEWSFEED_DETAILS,
  screens.NEWSFEED_POST_DETAILS,
  screens.NEWSFEED_ANSWER_EXPLANATION,
  screens.COMMUNITY_BOOKMARKS,
];

export const requests = {
  // `newsfeedState` is the step at the time of the call. It isn't sent to the server but travels
  // with the reply to the conversion of the posts.
  doFetchNewsfeedPosts:
    (category_id, newsfeedState, page, tag_ids, screen, post_type_id, segmentId, start_date, end_date) =>
    (context) =>
      ask(context, {
        ...reads.posts(context, {
          category_id,
          page,
          tag_ids,
          post_type_id,
          segmentId,
          start_date,
          end_date,
        }),
        start: { type: actions.POSTS_FETCH_REQUEST },
        isFollowed: !page,
        // `page` is the reply here and hides the page number of the outer function.
        succeed: (page) => ({ type: actions.POSTS_FETCH_SUCCESS, data: { ...page, newsfeedState }, screen }),
        fail: (data) => ({ type: actions.POSTS_FETCH_FAILURE, data }),
      }),
  doFetchAllPromosPosts:
    (category_id, newsfeedState, page, tag_ids, screen, isSkipped, postTypes = [], segmentId) =>
    async (context) => {
      const start = { type: actions.PROMOS_POSTS_FETCH_REQUEST };
      const type = actions.PROMOS_POSTS_FETCH_SUCCESS;
      // There is no fixed promo type: a school can have several or none, and all their ids go into
      // one request.
      const promos = postTypes.filter(({ contentType }) => contentType === PostContentTypes.PROMO);
      // Without this check, a school without promo types would send an empty list of types as the
      // filter.
      if (isSkipped || !promos.length) {
        context.dispatch(start);
        // No `data` is given, which tells the reducer to keep the present promos.
        context.dispatch({ type });
        return;
      }
      const post_type_id = promos.map(({ id }) => id);
      await ask(context, {
        ...reads.posts(context, { category_id, page, tag_ids, post_type_id, segmentId }),
        start,
        succeed: (page) => ({ type, data: { ...page, newsfeedState }, screen }),
        fail: (data) => ({ type: actions.PROMOS_POSTS_FETCH_FAILURE, data }),
      });
    },
  // The post is looked up by its slug, and the id from the navigation is passed as that slug.
  doFetchNewsfeedPost: (slug) => (context) =>
    ask(context, {
      ...reads.post(context, slug),
      start: { type: actions.POST_DETAIL_FETCH_REQUEST },
      succeed: (data) => ({ type: actions.POST_DETAIL_FETCH_SUCCESS, data }),
      fail: (data) => ({ type: actions.POST_DETAIL_FETCH_FAILURE, data }),
    }),
  doFetchAllCategories: (segmentId) => (context) =>
    ask(context, {
      ...reads.categories(context, segmentId),
      start: { type: actions.CATEGORIES_FETCH_REQUEST },
      succeed: (data) => ({ type: actions.CATEGORIES_FETCH_SUCCESS, data }),
      fail: (data) => ({ type: actions.CATEGORIES_FETCH_FAILURE, data }),
    }),
  doFetchAllPostTypes: (isSkipped) => async (context) => {
    const start = { type: actions.POST_TYPES_FETCH_REQUEST };
    const type = actions.POST_TYPES_FETCH_SUCCESS;
    // The start and success actions move the state to INITIAL with status IDLE, just as a real
    // reply would, so categories or posts can follow.
    if (isSkipped) {
      context.dispatch(start);
      context.dispatch({ type });
      return;
    }
    await ask(context, {
      ...reads.postTypes(context),
      start,
      succeed: (data) => ({ type, data }),
      fail: (data) => ({ type: actions.POST_TYPES_FETCH_FAILURE, data }),
    });
  },
  doFetchNewsfeedBookmarks:
    (isSignedIn, page, screen, postId, productType = BOOKMARK_TYPE_POST) =>
    async (context) => {
      const start = { type: actions.BOOKMARKS_FETCH_REQUEST };
      // A learner who isn't signed in gets no bookmarks request, but the skip still opens the post
      // types step.
      if (!isSignedIn || !withBookmarks.includes(screen)) {
        context.dispatch(start);
        context.dispatch({ type: actions.BOOKMARKS_FETCH_SKIP });
        return;
      }
      // Only the details screen limits the bookmarks to one post. Elsewhere the id is left out and
      // the list isn't narrowed.
      const post_id = screen === screens.NEWSFEED_DETAILS ? postId : undefined;
      await ask(context, {
        ...reads.bookmarks(context, productType, page, post_id),
        start,
        isFollowed: !page && screen === screens.COMMUNITY_BOOKMARKS,
        // Page 2 gives `isFurther` true; a missing page number means the first page and gives
        // false.
        succeed: (data) => ({ type: actions.BOOKMARKS_FETCH_SUCCESS, data, isFurther: Boolean(page) }),
        fail: (data) => ({ type: actions.BOOKMARKS_FETCH_FAILURE, data }),
      });
    },
  // The new bookmark's id is known only from the reply, so the state changes after the server has
  // answered, not before.
  doAddNewsfeedBookmark: (postId, notes) => (context) =>
    change(context, {
      start: { type: actions.ADD_BOOKMARK_REQUEST },
      request: () => writes.addBookmark(context, postId, notes),
      succeed: (response) => ({
        type: actions.ADD_BOOKMARK_SUCCESS,
        data: { postId, notes, bookmarkId: response.notebook.id },
        response,
      }),
      fail: (data) => ({ type: actions.ADD_BOOKMARK_FAILED, data }),
    }),
  // The server needs the bookmark's id, but the reducer removes the mark by post, so `data` is the
  // post's id.
  doDeleteNewsfeedBookmark: (bookmarkId, postId) => (context) =>
    change(context, {
      start: { type: actions.DELETE_BOOKMARK_REQUEST },
      request: () => writes.removeBookmark(context, bookmarkId),
      succeed: (response) => ({ type: actions.DELETE_BOOKMARK_SUCCESS, data: postId, response }),
      fail: (data) => ({ type: actions.DELETE_BOOKMARK_FAILED, data }),
    }),
  doFetchQuizQuestionSignedUrl: (user_id, token, question_id) => (context) => {
    // Taken once, so that the start action and the request carry the same value.
    const lastFetchId = Date.now();
    return ask(context, {
      start: { type: actions.FETCH_SIGNED_URL_REQUEST, lastFetchId },
      key: question_id,
      request: () => writes.signExplanationUrl(context, { user_id, token, question_id }, lastFetchId),
      succeed: ({ content_signed_url: data }) => ({ type: actions.FETCH_SIGNED_URL_SUCCESS, data }),
      fail: (data) => ({ type: actions.FETCH_SIGNED_URL_FAILURE, data }),
    });
  },
  // No start action is dispatched, so the list status doesn't change while the answer is being
  // saved.
  doAnswerNewsfeedQuestion: (postId, option) => async (context) => {
    try {
      const { response } = await writes.answerQuestion(context, postId, option);
      // This action has no `visit`. The reducer compares the post's id instead and ignores the
      // answer if another post is open.
      context.dispatch({ type: actions.ANSWER_NEWSFEED_QUESTION, data: response.post });
    } catch (error) {
      // The failure ends here: the promise still resolves and the open post keeps its content.
      console.log("answer update failed ", error);
    }
  },
  doUpdateDownloadCount: (postId) => async (context) => {
    // A failed count is dropped, so a caller that waits for this never gets an error from the
    // request.
    await writes.countDownload(context, postId).catch(() => undefined);
  },
} satisfies Partial<Bundle>;
