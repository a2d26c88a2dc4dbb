/*
 * Tests the community store against a simulated server, along with the helpers for discounts,
 * links, slugs and summaries. Most store tests open the community through `openCommunity`, then
 * navigate, dispatch notifications or call `do…` methods, and read the outcome through selectors.
 * Each passes a reply function that picks its response by URL and often reads variables that the
 * test changes later, so such a variable must be set before the request that should see it. The
 * short waits let requests finish that no promise in the test stands for.
 */
import { type LikeContentType, likeContentTypes, notifications } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { openCourses } from "@/courses/testing/openCourses";
import { communityBundle } from "../bundles/communityBundle";
import { userLikesData } from "../bundles/userLikesBundle";
import { getDiscountPercentage } from "../dashboard/CommunityProducts";
import { communityCallbacks } from "../parts/communityCallbacks";
import { linkAddresses, slugOf, summaryOf } from "../parts/links";

const community = { id: 801, slug: "night-sky", title: "Night sky", member_count: 14, post_count: 3 };
const post = (id: number) => ({ id, title: `Post ${id}`, like_count: 1, user: { id: 5, name: "Lena" } });

/**
 * The default server. The order of posts is 3, then 2, and any URL not recognized gets post 3.
 */
function answer(url: string) {
  if (url.includes("community_detail")) return { community, member_detail: { status: "is_permitted" } };
  if (url.includes("fetch_consecutive_post")) return { community_content: post(2) };
  // The null record checks that the store leaves out empty entries: the list becomes 3, 2.
  if (url.endsWith("community_contents"))
    return { records: [post(3), null, post(2)], summary: { page_number: 1, total_matched_pages: 2 } };
  return { community_content: post(3) };
}

/**
 * Opens the community's dashboard and resolves when loading is over. A `reply` that throws makes
 * the request fail.
 */
async function openCommunity(reply: (url: string, body?: unknown, query?: unknown) => object = answer) {
  const opened = openCourses([userLikesData, communityBundle], reply);
  const go = (currentScreen: string, params: object = {}) => {
    // Has to be read before the next line overwrites it, or the action would name the new screen
    // as the previous one.
    const prevScreen = opened.facts.selectNavigationCurrentScreen ?? null;
    opened.facts.selectNavigationCurrentScreen = currentScreen;
    opened.store.dispatch(navigated(currentScreen, { prevScreen, params: { ...params } }));
  };
  go("communityDashboard", { communityTitle: "Night-Sky" });
  // Responses trigger further requests, so the app has finished loading when no new ones are sent.
  for (let seen = -1; seen !== opened.sent.length; ) {
    // Taken before the wait, so the loop ends once 150 ms pass without a new request. The start
    // value of -1 forces at least one wait.
    seen = opened.sent.length;
    await new Promise((resolve) => setTimeout(resolve, 150));
  }
  return { ...opened, go };
}

test("opens a community whose link spells the slug differently, and sends each request only once", async () => {
  const { store, sent, go } = await openCommunity();
  go("communityPostDetails", { communityTitle: "night-sky", postId: 3 });
  go("communityDashboard", { communityTitle: "Night-Sky" });
  await new Promise((resolve) => setTimeout(resolve, 150));
  // The current id is the slug as the server spells it, not the spelling of the link or the number
  // 801.
  expect(store.selectCurrentCommunityId()).toBe("night-sky");
  expect(store.selectCurrentCommunityContents().contentList.map(({ id }) => id)).toEqual([3, 2]);
  const asked = sent.map(({ url }) => url);
  // A set drops duplicates, so equal lengths mean that no URL was requested twice.
  expect(asked).toHaveLength(new Set(asked).size);
});

test("fetches the newest posts when a community is opened again from the list", async () => {
  let newest = 3;
  const { store, go } = await openCommunity((url) =>
    url.endsWith("community_contents") ? { records: [post(newest)], summary: null } : answer(url),
  );
  const listed = () => store.selectCurrentCommunityContents().contentList.map(({ id }) => id);
  newest = 4;
  go("communities");
  go("communityDashboard", { communityTitle: "night-sky" });
  // Checked without waiting: the old list stays visible until the new response replaces it.
  expect(listed()).toEqual([3]);
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(listed()).toEqual([4]);
});

test("repeats a failed request only after the learner has navigated", async () => {
  const { sent, go } = await openCommunity(() => {
    throw "Closed for the night";
  });
  // The helper has already waited at least 150 ms, so a repetition without navigation would show
  // up here as a second request.
  expect(sent).toHaveLength(1);
  go("communityDashboard", { communityTitle: "Night-Sky" });
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(sent).toHaveLength(2);
});

test("counts a repeated like once, and ignores likes of other content", async () => {
  const { store } = await openCommunity();
  const like = (contentType: LikeContentType) =>
    store.dispatch({
      type: notifications.NEW_USER_LIKE_ADDED,
      contentType,
      contentId: 3,
      likeId: 55,
      data: { user_like: { id: 55, user_id: 1, content_id: 3, content_type: contentType } },
    });
  const first = () => store.selectCurrentCommunityContents().contentList[0];
  // The content id 3 matches the post, so only the content type can tell this like apart.
  like(likeContentTypes.NEWSFEED);
  expect(first().isLiked).toBe(false);
  like(likeContentTypes.COMMUNITY);
  like(likeContentTypes.COMMUNITY);
  // The count starts at 1 and ends at 2, not 3, because the second notification carries the same
  // like.
  expect(first()).toMatchObject({ isLiked: true, likeId: 55, likeCount: 2 });
});

test("keeps the other fields of a post if the response only contains the changed one", async () => {
  // Only the URL ending in `/2` gets an empty response, so title and pinned state must come from
  // what the store already holds and from the change itself.
  const { store } = await openCommunity((url) => (url.endsWith("/2") ? {} : answer(url)));
  expect(await store.doUpdateCommunityPost(801, 2, { pinned: true })).toBeUndefined();
  const [first] = store.selectCurrentCommunityContents().contentList;
  // Post 2 was second in the list. Pinning it has also moved it to the front.
  expect(first).toMatchObject({ id: 2, title: "Post 2", isPinned: true });
});

test("ignores likes and bookmarks of other posts in the response for a single post", async () => {
  // For post 3 the like belongs to content 9 and is ignored, while the bookmark names post 3 and
  // counts.
  const marks = { student_likes: [{ id: 5, content_id: 9 }], student_bookmarks: [{ id: 6, post_id: 3 }] };
  const { store, go } = await openCommunity((url) =>
    url.endsWith("/3") ? { community_content: { ...post(3), ...marks } } : answer(url),
  );
  go("communityPostDetails", { communityTitle: "night-sky", postId: 3 });
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(store.selectCurrentCommunityPost()).toMatchObject({ isLiked: false, isBookmarked: true });
});

test("loads members page by page, and updates them when somebody joins, is banned or is removed", async () => {
  // Page 2 repeats member 5 without a status. The expected list holds this member once, still
  // banned from status 1 on page 1, and reads the missing status of member 6 as permitted.
  const pages = { 1: [{ id: 5, name: "Lena", status: 1 }, null], 2: [{ id: 5 }, { id: 6, name: "Tom" }] };
  const { store } = await openCommunity((url) => {
    if (!url.includes("community_users")) return answer(url);
    return { records: pages[page], summary: { page_number: page, total_matched_pages: 2 } };
  });
  // The reply function reads this only when members are requested. A request before this line has
  // run would throw, as `let` can't be read before its declaration.
  let page: keyof typeof pages = 1;
  const members = () =>
    store.selectCommunityMembers().communityMembersList.map(({ id, status }) => [id, status]);
  await store.doFetchCommunityMembersList(801);
  page = 2;
  await store.doFetchCommunityMembersList(801, 2);
  expect(members()).toEqual([
    [5, "is_banned"],
    [6, "is_permitted"],
  ]);
  await store.doJoinCommunity(801, 101);
  await store.doBanUser(801, 6, "is_banned");
  await store.doRemoveUser(801, 5);
  expect(members()).toEqual([
    [6, "is_banned"],
    [101, "is_permitted"],
  ]);
});

test("refreshes the post count of a community after a post was created or deleted", async () => {
  let post_count = 2;
  const { store } = await openCommunity((url) => {
    if (url.includes("community_detail")) return { community: { ...community, post_count } };
    // Creating a post is answered under `post`, unlike the single posts elsewhere, which come
    // under `community_content`. The longer URL ending keeps the request for the list out of this
    // branch.
    return url.endsWith("v4/communities/801/community_contents") ? { post: post(4) } : answer(url);
  });
  const known = async () => {
    await new Promise((resolve) => setTimeout(resolve, 150));
    const { contentList } = store.selectCurrentCommunityContents();
    return [store.selectCurrentCommunityDetails()?.postCount, contentList.map(({ id }) => id)];
  };
  // Set before the post is created, so that details requested afterwards already carry the new
  // count.
  post_count = 3;
  await store.doCreateCommunityPost(801, 71, { title: "Post 4", content: "New" });
  expect(await known()).toEqual([3, [4, 3, 2]]);
  post_count = 2;
  await store.doDeleteCommunityPost(801, 2);
  expect(await known()).toEqual([2, [4, 3]]);
});

test("keeps all posts in the list and skips none if some are deleted between two pages", async () => {
  let ids = [7, 6, 5, 4, 3, 2, 1];
  const { store } = await openCommunity((url, _, query) => {
    if (!url.endsWith("community_contents")) return answer(url);
    const { page } = query as { page: number };
    // Pages hold two posts: page 1 is 7 and 6, page 2 is 5 and 4, and seven posts make four pages.
    const records = ids.slice(2 * (page - 1), 2 * page).map(post);
    return { records, summary: { page_number: page, total_matched_pages: Math.ceil(ids.length / 2) } };
  });
  const held = store.selectCurrentCommunityContents;
  const listed = () => held().contentList.map(({ id }) => id);
  // Asks for the page after the last one held, as scrolling to the end of the list would.
  const scrollOn = () => communityCallbacks(store as never).fetchPosts((held().pageNumber ?? 0) + 1);
  await scrollOn();
  await scrollOn();
  // Pages 1 to 3 are loaded by now, so the list holds 7 to 2. Three deletions leave 4, 3, 2, 1 on
  // the server, where post 1 has moved from page 4 to page 2.
  for (const gone of [7, 6, 5]) {
    ids = ids.filter((id) => id !== gone);
    await store.doDeleteCommunityPost(801, gone);
  }
  expect(listed()).toEqual([4, 3, 2]);
  // Going on with page 4 would miss post 1. The loop reaches it only if the page number held has
  // dropped below the new total of two pages.
  while ((held().pageNumber ?? 0) < held().totalMatchedPages) {
    await scrollOn();
    // Pages loaded again must neither duplicate nor reorder the posts already listed.
    expect(listed().slice(0, 3)).toEqual([4, 3, 2]);
  }
  expect(listed()).toEqual([4, 3, 2, 1]);
});

test("shows the learner as a member after joining, even if the response was lost", async () => {
  let isMember = false;
  const { store } = await openCommunity((url) => {
    if (url.includes("community_detail")) return { community, member_detail: isMember ? {} : null };
    if (!url.includes("community_users")) return answer(url);
    // The server records the membership before the request fails, as when only the response gets
    // lost.
    isMember = true;
    throw { error: { errorCode: 600, errorMessage: "No answer" } };
  });
  // A failed request resolves to the error instead of rejecting.
  expect(await store.doJoinCommunity(801, 101)).toMatchObject({ message: "No answer" });
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(store.selectCurrentCommunityDetails()?.isMember).toBe(true);
});

test("checks the membership again after a purchase", async () => {
  let isMember = false;
  const { store, go } = await openCommunity((url) =>
    url.includes("community_detail") ? { community, member_detail: isMember ? {} : null } : answer(url),
  );
  go("courseDetails");
  isMember = true;
  store.dispatch({ type: notifications.COURSE_PURCHASED });
  // The purchase alone doesn't change the membership at once. It is true only after the return to
  // the dashboard and a new response.
  expect(store.selectCurrentCommunityDetails()?.isMember).toBe(false);
  go("communityDashboard", { communityTitle: "night-sky" });
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(store.selectCurrentCommunityDetails()?.isMember).toBe(true);
  // Loading again has not added the same two posts a second time.
  expect(store.selectCurrentCommunityContents().contentList).toHaveLength(2);
});

test("replaces the open post with the next one", async () => {
  const { store, go } = await openCommunity();
  // The id is a string here, as in an address, and still finds the post with the number 3.
  go("communityPostDetails", { communityTitle: "night-sky", postId: "3" });
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(store.selectCurrentCommunityPost()?.id).toBe(3);
  await store.doFetchNextCommunityPost(801, 3);
  expect(store.selectCurrentCommunityPost()?.id).toBe(2);
  go("discussion", { postId: 2 });
  go("communityPostDetails", { communityTitle: "night-sky", postId: 2 });
  // No wait before this check: post 2 has to be held still after the visit to the discussion.
  expect(store.selectCurrentCommunityPost()?.id).toBe(2);
});

test.each([
  [404, true],
  [500, false],
  [602, false],
])("treats error %d on opening the next post as the end of the posts: %s", async (errorCode, isEnd) => {
  const { store, go } = await openCommunity((url) => {
    if (url.includes("fetch_consecutive_post")) throw { error: { errorCode, errorMessage: "No" } };
    return answer(url);
  });
  go("communityPostDetails", { communityTitle: "night-sky", postId: "3" });
  await new Promise((resolve) => setTimeout(resolve, 50));
  // Only 404 means that there is no further post. Other errors give false, and in each case post 3
  // stays open.
  expect(await communityCallbacks(store as never).showNextPost()).toBe(isEnd);
  expect(store.selectCurrentCommunityPost()?.id).toBe(3);
});

// From 8 to 7 is 12.5 percent, rounded up to 13. A price of 0 gives 0 instead of a division by
// zero, and a reduced price of 0 counts as no discount, not as 100 percent.
test.each([
  [8, 7, 13],
  [0, 500, 0],
  [999, 0, 0],
  [1000, 750, 25],
])("computes the discount for price %d and reduced price %d as %d percent", (price, reduced, expected) => {
  expect(getDiscountPercentage(price, reduced)).toBe(expected);
});

test("turns URLs in a post into links, except in existing links and tags", () => {
  const kept = '<a href="https://a.org/1">https://a.org/1</a>';
  expect(linkAddresses(`<p>${kept} and https://a.org/1 here</p>`)).toBe(
    `<p>${kept} and <a href="https://a.org/1">https://a.org/1</a> here</p>`,
  );
  expect(linkAddresses("see&nbsp;a.org/?x=1&amp;y=2 now")).toBe(
    'see&nbsp;<a href="http://a.org/?x=1&amp;y=2">a.org/?x=1&amp;y=2</a> now',
  );
});

test("creates the slug and the plain text summary of a post", () => {
  expect(slugOf("Look: Saturn!", 7)).toBe("look-saturn-7");
  // The underscore and each of the two spaces become a hyphen of their own, so hyphens are not
  // merged.
  expect(slugOf("a_b  c", 7)).toBe("a-b--c-7");
  expect(summaryOf(`<p>${"x".repeat(277)}</p>`)).toHaveLength(277);
  // The limit is 277 characters including the dots: 274 + 3.
  expect(summaryOf(`<p>${"x".repeat(278)}</p>`)).toBe(`${"x".repeat(274)}...`);
  // Escaped characters stay escaped, while a new block and `&nbsp;` each become a space.
  expect(summaryOf("3 &lt; 4<div>so it&nbsp;is</div>")).toBe("3 &lt; 4 so it is");
  // Cutting at 274 would split the entity or the emoji, which takes two UTF-16 units, so the cut
  // moves back to 273.
  for (const cut of ["&amp; so on", "🔭 so on"])
    expect(summaryOf(`<p>${"x".repeat(273)}${cut}</p>`)).toBe(`${"x".repeat(273)}...`);
});
