/*
 * Drives the bundle through a store with a simulated server and checks both the visible posts and
 * the exact list of requests. The steps build on each other, so their order matters.
 */
import { replaceConfig } from "@/core/config-state";
import { fetchStatus, notifications, widgetNotifications } from "@/core/constants";
import { openCourses, settle } from "@/courses/testing/openCourses";
import { hallOfFameBundle } from "./hallOfFameBundle";

const { HALL_OF_FAME_LOADED } = widgetNotifications;
/**
 * The title is percent-encoded: %e9 is é, so the state is expected to hold "Renée".
 */
const post = { id: 9013, post_type_id: 8, title: "Ren%e9e", slug: "renee", featured_image: null };

test("the hall of fame is fetched once, and again after a failure or a reset, or for another post type or segment", async () => {
  replaceConfig({ customerConfig: { SCHOOL_ID: 7 } as never, schoolConfig: { segment_enabled: true } });
  let isDown = true;
  const { store, facts, sent } = openCourses([hallOfFameBundle], () => {
    if (isDown) throw { errorCode: 500, errorMessage: "Down" };
    return { all_posts: [post] };
  });
  facts.selectUserSegmentId = 4;
  // Acts as a widget that appears: it announces its parameters, waits for pending work and returns
  // the visible titles.
  const show = async (widgetParams: object) => {
    store.dispatch({ type: HALL_OF_FAME_LOADED, payload: { widgetParams } });
    await settle();
    return store.selectHallOfFamePosts().map(({ title }) => title);
  };

  // Without a post type the fetch fails before a request is sent.
  expect(await show({})).toEqual([]);
  expect(store.selectHallOfFameError()).toBe("Post type not available");
  expect(sent).toHaveLength(0);

  expect(await show({ postTypeId: 8 })).toEqual([]);
  expect(store.selectHallOfFameFetchStatus()).toBe(fetchStatus.FAILED);
  isDown = false;
  // The new demand resets the failed status, which allows another attempt. The repetition after it
  // finds the posts in place and sends nothing.
  expect(await show({ postTypeId: 8 })).toEqual(["Renée"]);
  expect(await show({ postTypeId: 8 })).toEqual(["Renée"]);
  store.dispatch({ type: notifications.CLEAR_CACHE });
  expect(await show({ postTypeId: 8 })).toEqual(["Renée"]);
  // After a refresh, the posts stay visible until they have been fetched again.
  store.dispatch({ type: notifications.CLEAR_CACHE, isRefresh: true });
  expect(store.selectHallOfFamePosts()).toHaveLength(1);
  expect(await show({ postTypeId: 8 })).toEqual(["Renée"]);
  // Another post type or another segment requires a new request.
  expect(await show({ postTypeId: 2 })).toEqual(["Renée"]);
  facts.selectUserSegmentId = 5;
  expect(await show({ postTypeId: 2 })).toEqual(["Renée"]);
  const params = { school_id: 7, post_type_id: 8, segment_id: 4 };
  // Six requests for eight demands: the one without a post type and the repeated one are missing.
  expect(sent.map((request) => request.params)).toEqual([
    params,
    params,
    params,
    params,
    { ...params, post_type_id: 2 },
    { ...params, post_type_id: 2, segment_id: 5 },
  ]);
});
