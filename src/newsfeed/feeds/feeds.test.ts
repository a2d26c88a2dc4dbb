/*
 * Exercises the feeds bundle through its store, with a function in place of the server that maps a
 * URL to a response. Most of the checks concern order: responses that arrive late or reversed,
 * paging after the list has changed, and navigation back to a post. A typical test opens a store,
 * awaits its `do…` actions or dispatches an event, and then reads selectors. The last tests cover
 * the grouping by day, the escaping of slugs, and incomplete responses.
 */
import {
  fetchStatus,
  type LikeContentType,
  likeContentTypes,
  navigatorScreens,
  notifications,
} from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { openCourses } from "@/courses/testing/openCourses";
import { slugInAddress } from "../api/requests";
import { FeedsBundle } from "../bundles/feedsBundle";
import { newsfeedData } from "../bundles/newsfeedBundle";
import { feedsCallbacks } from "./feedsCallbacks";
import { dayLabel, getSectionalList } from "./feedsHelper";
import type { AllPostDetailedData } from "./models";

/**
 * The order 5, 2, 9, 3 differs from the positions that `answer` sends, so a test can tell which of
 * the two decided the result.
 */
const types = [
  { id: 5, type_name: "Articles", content_type: "article_type" },
  { id: 2, type_name: "Highlights", content_type: "promo_type" },
  { id: 9, type_name: "Films", content_type: "video_type" },
  { id: 3, type_name: "Quizzes", content_type: "quiz_type" },
];
const post = (id: number, post_type_id = 5) => ({
  id,
  post_type_id,
  slug: `post-${id}`,
  title: `Post ${id}`,
});

/**
 * Picks the response by a part of the URL. A URL that matches neither check gets a page of posts,
 * so the list is the default.
 */
function answer(url: string, page = 1) {
  if (url.includes("look_by_slug")) return { post: post(1), content_details: {} };
  if (url.includes("post_types"))
    return {
      post_types: types,
      post_counts: types.map(({ id }) => ({ id, status: 1, total_posts: 2 })),
      post_type_positions: [9, 2, 7],
    };
  return {
    // The second page repeats a post, as happens when a newer post has pushed it down.
    all_posts: page === 1 ? [post(1), null, post(2)] : [post(2), post(3)],
    summary: { page_number: page, total_matched_pages: 2, total_matched_records: 3 },
  };
}

/**
 * The callback refers to `opened` before it is assigned. That works because it runs when a request
 * is sent, which is after `openCourses` has returned. The page number is read from the latest
 * recorded request, so a test that needs page numbers should await one request before it starts
 * the next.
 */
function open() {
  const opened = openCourses([FeedsBundle()], (url) =>
    answer(url, (opened.sent.at(-1)?.params as { page?: number } | undefined)?.page),
  );
  return opened;
}

test("post types are in the school's order, followed by those without a position", async () => {
  const { store } = open();
  await store.doFetchFeedsAllPosts(0, 0, [], null, 1, "newsfeed", 0);
  // Positions [9, 2, 7] come first, then the types in the order sent, which gives 9, 2, 7, 5, 3
  // without repeats. Id 7 drops out because no type, and so no published post, belongs to it.
  expect(store.selectPostTypesDetailsAllIds()).toEqual([9, 2, 5, 3]);
});

test("a further page adds only posts that are new to the list", async () => {
  const { store } = open();
  await store.doFetchFeedsAllPosts(0, 0, [], null, 1);
  await store.doFetchFeedsAllPosts(2, 0, [], null, 3);
  // The second page holds posts 2 and 3. Post 2 is skipped and 3 is appended; replacing the list
  // would have left [2, 3].
  expect(store.selectFeedsAllPostPostIds()).toEqual([1, 2, 3]);
});

test("selecting a category empties the list and resets its paging", async () => {
  const { store } = open();
  await store.doFetchFeedsAllPosts(0, 0, [], null, 1);
  store.doSetCurrentFeedsSelectedCategory(91);
  // The page number has to return to 0 together with the ids, or the next load would continue in
  // the middle of the new category's posts.
  expect(store.selectFeedsAllFeeds()).toMatchObject({ postIds: [], currentPage: 0, totalPages: 0 });
});

test("a day can be chosen while other posts are still loading", async () => {
  // Holds one function per pending posts request. Calling it lets that response arrive, so the
  // test controls the order.
  const arrivals: (() => void)[] = [];
  const { store, facts } = openCourses([FeedsBundle()], async (url) => {
    if (url.includes("post_types")) return answer(url);
    // The id is fixed before the wait, so it reflects the order of sending: the first request
    // yields post 1 and the second yields post 2, whichever is answered first.
    const id = arrivals.length + 1;
    await new Promise<void>((resolve) => void arrivals.push(resolve));
    return { all_posts: [post(id)], summary: { page_number: 1, total_matched_pages: 1 } };
  });
  const screen = navigatorScreens.NEWSFEED_POSTS;
  store.dispatch(navigated(screen, { params: { postType: 5 }, isForwardNavigation: true }));
  facts.selectNavigationCurrentScreen = screen;
  const callbacks = feedsCallbacks(store as never, jest.fn());
  const newest = callbacks.fetchFeedsListForSelectedPostTypes(false, false);
  // Neither call is awaited yet, so the second one starts while the first is pending. The
  // in-progress check of the first callback would have blocked it; the date range callback has no
  // such check.
  const ofDay = callbacks.fetchPostsTypesFeedsByDateRange("2026-11-01", "2026-12-03");
  // Answers the day's request first and the older one last. The copy is needed because `reverse`
  // changes an array in place.
  for (const arrive of [...arrivals].reverse()) arrive();
  await Promise.all([newest, ofDay]);
  // Post 2 belongs to the later request. If the last arrival won, the list would be [1].
  expect(store.selectCurrentPostTypeFeedsPostIds()).toEqual([2]);
});

test("likes of lessons are ignored", () => {
  const { store } = open();
  // The two events differ in nothing but the content type, so the same id, 7, can stand for a
  // lesson or a post.
  const like = (contentType: LikeContentType) =>
    store.dispatch({
      type: notifications.NEW_USER_LIKE_ADDED,
      contentType,
      contentId: 7,
      likeId: 50,
      data: { user_like: { id: 50, user_id: 1, content_id: 7, content_type: contentType } },
    });
  like(likeContentTypes.LESSON);
  expect(store.selectFeedsUserLikedPosts()).toEqual({});
  like(likeContentTypes.NEWSFEED);
  expect(store.selectFeedsUserLikedPosts()).toEqual({ 7: { id: 50, postId: 7 } });
});

test("a bookmark that was already removed on another phone can be removed", async () => {
  const { store } = openCourses([FeedsBundle()], (url) => {
    if (url.endsWith("notebooks")) return { notebook: { id: 70, post_id: 1 } };
    // Requests other than the one that adds the bookmark fail with 404, which includes the
    // removal.
    throw { error: { errorCode: 404, errorMessage: "Gone" } };
  });
  await store.doAddFeedsBookmark(1);
  // A 404 on removal means that the bookmark is already gone, so the action resolves to true and
  // the local mark is dropped as well.
  expect(await store.doDeleteFeedsBookmark(70, 1)).toBe(true);
  expect(store.selectFeedsBookMarkedPosts()).toEqual({});
});

test("likes that arrive after the learner has signed out are ignored", async () => {
  // A placeholder that is replaced once the request is sent. Calling it earlier would leave the
  // response pending and the test would hang.
  let arrive = () => undefined as unknown;
  const { store } = openCourses([FeedsBundle()], async () => {
    await new Promise((resolve) => {
      arrive = () => resolve(undefined);
    });
    return { ...answer("post"), liked_posts: [{ id: 50, content_id: 1 }] };
  });
  // Not awaited, so that the sign-out happens between the request and its response.
  const page = store.doFetchFeedsAllPosts(0, 0, [], null, 1);
  store.dispatch({ type: notifications.USER_SIGNEDOUT });
  arrive();
  await page;
  expect(store.selectFeedsUserLikedPosts()).toEqual({});
});

test("a post is loaded again when the learner returns to it after buying its course", async () => {
  const { store } = open();
  // Describes one step of navigation. With `isForwardNavigation` set to false, it is a return to
  // an earlier screen.
  const go = (currentScreen: string, prevScreen: string, params: object, isForwardNavigation = true) =>
    store.dispatch(navigated(currentScreen, { prevScreen, params: { ...params }, isForwardNavigation }));
  const { NEWSFEED_POST_DETAILS: details, FAST_CHECKOUT: checkout, DISCUSSION: comments } = navigatorScreens;
  go(details, "newsfeed", { postId: "post-1" });
  await store.doFetchFeedPostDetails("post-1");
  go(comments, details, { postId: 1 });
  go(details, comments, { postId: "post-1" }, false);
  // Returning from the comments keeps the loaded details, so nothing has to be fetched again.
  expect(store.selectCurrentFeedsPostFetchStatus()).toBe(fetchStatus.SUCCESS);
  go(checkout, details, { courseId: 1001 });
  store.dispatch({ type: notifications.COURSE_PURCHASED });
  go(details, checkout, { postId: "post-1" }, false);
  // The same way back, but after a purchase, resets the status to IDLE, which lets the screen load
  // the post again.
  expect(store.selectCurrentFeedsPostFetchStatus()).toBe(fetchStatus.IDLE);
});

test("a post that was opened by a link shows whether it is bookmarked", async () => {
  // Both bundles are needed: the action that loads the bookmarks and the selector that is checked
  // afterwards have to work on one store.
  const { store } = openCourses([FeedsBundle(), newsfeedData], () => ({
    records: [{ id: 57, post_id: 7, post: post(7) }],
    summary: { page_number: 1, total_matched_pages: 1, total_matched_records: 1 },
  }));
  await store.doFetchNewsfeedBookmarks(true, undefined, navigatorScreens.NEWSFEED_POST_DETAILS, "post-7");
  expect(store.selectFeedsBookMarkedPosts()).toEqual({ 7: { id: 57, postId: 7 } });
});

test("adding a bookmark before the list was opened does not keep the list from loading", async () => {
  const { store } = openCourses([FeedsBundle()], (url, body) => {
    if (!url.endsWith("notebooks")) return answer(url);
    // Adding and listing use the same address, and the presence of a body tells them apart.
    if (body) return { notebook: { id: 52, post_id: 2 } };
    return {
      records: [null, ...[2, 1].map((id) => ({ id: id + 50, post_id: id, post: post(id) }))],
      summary: { page_number: 1, total_matched_pages: 1, total_matched_records: 2 },
    };
  });
  await store.doFetchFeedsAllPosts(0, 0, [], null, 1);
  await store.doAddFeedsBookmark(2);
  // Post 2 is already loaded, so adding it gives no reason of its own to fetch the list. The flag
  // has to stay true because the list itself has not been loaded.
  expect(store.selectShouldFetchBookmarks()).toBe(true);
  await store.doFetchFeedsBookmarks(true, null, navigatorScreens.NEWSFEED_BOOKMARKS);
  expect(store.selectFeedsBookMarksData().bookMarkIds).toEqual([2, 1]);
  expect(store.selectShouldFetchBookmarks()).toBe(false);
});

test("removing a bookmark before the next page loads does not skip another one", async () => {
  // Plays the server's list of bookmarked posts, and shrinks when a bookmark is removed.
  const kept = [1, 2, 3, 4];
  const opened = openCourses([FeedsBundle()], (url) => {
    // For a removal, the URL ends in the bookmark id: 52 - 50 is post 2, at index 1. A last
    // segment that isn't a number gives NaN, which `indexOf` doesn't find, so requests for a page
    // fall through to the code below.
    const removed = kept.indexOf(Number(url.split("/").at(-1)) - 50);
    if (removed >= 0) return kept.splice(removed, 1);
    const { page = 1 } = (opened.sent.at(-1)?.params ?? {}) as { page?: number };
    return {
      records: kept.slice(page * 2 - 2, page * 2).map((id) => ({ id: id + 50, post_id: id, post: post(id) })),
      summary: { page_number: page, total_matched_pages: 2, total_matched_records: kept.length },
    };
  });
  const { store } = opened;
  const pages = () => store.selectFeedsBookMarksData().bookMarksSummary;
  const fetchNext = () =>
    store.doFetchFeedsBookmarks(true, pages().pageNumber + 1, navigatorScreens.NEWSFEED_BOOKMARKS, null);
  await fetchNext();
  await store.doDeleteFeedsBookmark(52, 2);
  // After the removal the server holds [1, 3, 4], in pages [1, 3] and [4]. Continuing with page 2
  // would give just 4 and lose 3, so page 1 has to be read again before page 2.
  while (pages().pageNumber < pages().totalMatchedPages) await fetchNext();
  expect(store.selectFeedsBookMarksData().bookMarkIds).toEqual([1, 3, 4]);
});

test("posts are grouped by the day of publication", () => {
  const today = (hours: number) => new Date(new Date().setHours(hours, 0, 0, 0)).toISOString();
  const yesterday = new Date(Date.now() - 24 * 3_600_000).toISOString();
  // The posts are listed from newest to oldest, because the grouping compares a post with the
  // section before it and doesn't sort.
  const posts = [today(9), today(8), yesterday, "2024-03-03T12:00:00"].map(
    (publishedAt) => ({ publishedAt }) as AllPostDetailedData,
  );
  expect(getSectionalList(posts).map(({ title, data }) => [title, data.length])).toEqual([
    ["Today", 2],
    ["Yesterday", 1],
    ["03 Mar 2024", 1],
  ]);
  // With a pattern, the year can be left out of the heading.
  expect(dayLabel("2024-03-05T12:00:00", "DD MMM")).toBe("05 Mar");
});

// The second slug has a percent sign that doesn't start an escape, so the sign itself is escaped.
// The third is partly escaped already: its valid escapes are kept rather than escaped twice, and
// just the slash changes.
test.each([
  ["how-moss-drinks", "how-moss-drinks"],
  ["100%-rye?", "100%25-rye%3F"],
  ["caf%C3%A9/2", "caf%C3%A9%2F2"],
])("the slug %s is escaped for a URL", (slug, expected) => {
  expect(slugInAddress(slug)).toBe(expected);
});

test("an incomplete response is a failure, and keeps the loaded posts", async () => {
  let isWhole = true;
  // One broken response serves both requests: the list fails for lack of a summary, and the post
  // fails for lack of its content details.
  const { store } = openCourses([FeedsBundle()], (url) =>
    isWhole ? answer(url) : { ...(answer(url) as object), content_details: undefined, summary: null },
  );
  const page = store.selectFeedsAllFeeds;
  await store.doFetchFeedsAllPosts(0, 0, [], null, 1);
  isWhole = false;
  await store.doFetchFeedsAllPosts(2, 0, [], null, 3);
  const failed = { fetchStatus: fetchStatus.FAILED, error: { errorCode: 602 } };
  // The failed request for page 2 leaves the ids and `currentPage` as page 1 set them, so the same
  // page can be requested again.
  expect(page()).toMatchObject({ ...failed, postIds: [1, 2], currentPage: 1, totalPages: 2 });
  await store.doFetchFeedPostDetails("post-1");
  expect(store.selectFeedsFeedsDetails()["post-1"]).toMatchObject(failed);
});
