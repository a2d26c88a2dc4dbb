/*
 * Runs the store's like actions against a scripted server. The function passed to `openCourses`
 * answers each request or throws to make it fail, and `sent` collects the requests in order. The
 * tests read the outcome from the boolean that an action resolves to and from the map of liked
 * contents.
 */
import { fetchStatus, likeContentTypes } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { openCourses } from "@/courses/testing/openCourses";
import { userLikesData } from "../bundles/userLikesBundle";

const { COMMUNITY } = likeContentTypes;
const like = (content_id: number) => ({ id: 55, user_id: 101, content_id, content_type: COMMUNITY });

test("stores an added like and removes it again", async () => {
  const { store, sent } = openCourses([userLikesData], () => ({ user_like: like(8) }));
  expect(await store.doAddLike(8, COMMUNITY)).toBe(true);
  expect(sent[0].body).toEqual({ user_like: { content_id: 8, content_type: 2 } });
  expect(store.selectLikedContentsMap()[COMMUNITY]).toEqual({ 8: like(8) });

  expect(await store.doRemoveLike(55, 8, COMMUNITY)).toBe(true);
  expect(sent[1]).toMatchObject({
    url: expect.stringMatching("/learner/v9/user_likes/55$"),
    body: { content_type: 2 },
  });
  // The key stays with null instead of disappearing, so the content counts as fetched and not
  // liked.
  expect(store.selectLikedContentsMap()[COMMUNITY]).toEqual({ 8: null });
});

test("removes a like that no longer exists on the server", async () => {
  // A 404 means that the like is already gone, which is the state that the learner wanted, so the
  // removal counts as successful.
  const { store } = openCourses([userLikesData], () => {
    throw { error: { errorCode: 404, errorMessage: "Gone" } };
  });
  expect(await store.doRemoveLike(55, 8, COMMUNITY)).toBe(true);
  expect(store.selectLikedContentsMap()[COMMUNITY]).toEqual({ 8: null });
});

test("treats a response without the like as a failure, and leaves the fetch status unchanged", async () => {
  const { store } = openCourses([userLikesData], () => ({}));
  expect(await store.doAddLike(8, COMMUNITY)).toBe(false);
  expect(store.selectUserLikesFetchStatus()).toBe(fetchStatus.IDLE);
  // The map has no key for the content type at all, so no undefined like was stored.
  expect(store.selectLikedContentsMap()).toEqual({});
});

test("finds a like whose response was lost, so that the next tap can remove it", async () => {
  const { store } = openCourses([userLikesData], (url, body) => {
    // The null entry checks that a gap in the server's list doesn't break the lookup.
    if (url.includes("liked_contents")) return { liked_contents: [null, like(8)] };
    // The request that adds the like has a body and fails here, while the lookup above still gets
    // its answer.
    if (body) throw { error: { errorCode: 601, errorMessage: "Lost" } };
    return {};
  });
  expect(await store.doAddLike(8, COMMUNITY)).toBe(true);
  expect(store.selectLikedContentsMap()[COMMUNITY]).toEqual({ 8: like(8) });
});

test("stores null for contents that the learner doesn't like, and keeps this after navigation", async () => {
  const { store } = openCourses([userLikesData], () => ({ liked_contents: [like(8)] }));
  await store.doFetchLikedContents([7, 8], COMMUNITY);
  store.dispatch(navigated());
  expect(store.selectLikedContentsMap()[COMMUNITY]).toEqual({ 7: null, 8: like(8) });
});

test("requests the likes only once if the request fails", async () => {
  const { store, facts, sent } = openCourses([userLikesData], () => {
    throw "Down for a moment";
  });
  facts.selectNavigationCurrentScreen = "communityLikes";
  store.dispatch(navigated());
  // The test doesn't call a fetch itself, because opening the screen starts it. The wait gives a
  // repeated request time to appear in `sent`.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(store.selectUserLikesError()?.errorMessage).toBe("Down for a moment");
  expect(sent).toHaveLength(1);
});
