/*
 * Runs the store bundles for alerts, categories, post types and promoted posts against a mocked
 * server, and checks both the requests sent and the resulting state. A test passes a `reply`
 * function that returns an answer, throws to make the request fail, or returns a promise that the
 * test resolves later. Fake timers are on in all tests, so time moves on only through `settle`,
 * which `show` and `goTo` call after dispatching. The last test calls the functions that convert
 * responses directly, without a store.
 */
import { replaceConfig } from "@/core/config-state";
import { fetchStatus, notifications, widgetNotifications } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { openCourses } from "@/courses/testing/openCourses";
import { alertsBundle } from "../../bundles/alertsBundle";
import { categoryBundle } from "../../bundles/categoryBundle";
import { postTypesBundle } from "../../bundles/postTypesBundle";
import { promoBundle } from "../../bundles/promoBundle";
import { type PostsAnswer, type PostTypesAnswer, setNewsfeedPostTypes, setWidgetPosts } from "./posts";

const { SUCCESS, FAILED } = fetchStatus;

/**
 * Waits until requests that trigger each other are done. Fake timers make this independent of the machine's
 * speed.
 */
const settle = () => jest.advanceTimersByTimeAsync(50);

const bundles = [alertsBundle, categoryBundle, postTypesBundle, promoBundle];

/**
 * Opens a store with the widgets' store bundles and a mocked server. `show` requests the data of widgets as
 * if they were mounted.
 */
function openWidgets(reply: (url: string) => unknown) {
  const opened = openCourses(bundles, reply);
  const { store, facts, sent } = opened;
  // All widgets of one call are dispatched before any waiting, as if mounted together. Widgets of
  // a later call find the results of the earlier ones.
  const show = async (...widgets: [kind: keyof typeof widgetNotifications, widgetParams?: object][]) => {
    for (const [kind, widgetParams = {}] of widgets)
      store.dispatch({ type: widgetNotifications[kind], payload: { widgetParams } });
    await settle();
  };
  const goTo = async (currentScreen: string, params = {}) => {
    // The facts change before the dispatch, so that whatever reacts to the navigation already
    // reads the new screen and its parameters.
    Object.assign(facts, { selectNavigationCurrentScreen: currentScreen, selectNavigationData: params });
    store.dispatch(navigated(currentScreen));
    await settle();
  };
  // Matching the end of the URL keeps similar requests apart: "post" doesn't match a URL that ends
  // with "post_types".
  const asked = (end: string) => sent.filter(({ url }) => url.endsWith(end)).map(({ params }) => params);
  return { ...opened, show, goTo, asked };
}

beforeEach(() => {
  jest.useFakeTimers();
  for (const name of ["log", "warn"] as const) jest.spyOn(console, name).mockImplementation();
  replaceConfig({ customerConfig: { SCHOOL_ID: 7 } as never, schoolConfig: {} });
});

afterEach(() => jest.useRealTimers());

describe("categories", () => {
  const order = { product_order: { courses: [3], test_series: [8] }, post_order: [91] };
  const categories = [
    { id: 61, category_name: "Moss", slug: "moss", product_count: 2, content_order: JSON.stringify(order) },
    { id: 62, category_name: "Owls", slug: "owls", product_count: 0, content_order: JSON.stringify(order) },
    { id: 63, category_name: "Rain", slug: null, product_count: 1, content_order: "{broken" },
  ];
  // No category has the id 69. It must be left out of the order, while the other ids keep their
  // places.
  const answer = { categories, category_order: [62, 69, 61, 63] };

  test("are fetched once for each content type, and have the school's order", async () => {
    const { store, show, asked } = openWidgets(() => answer);
    // The second widget names no content type and is expected to request type 0. The next call
    // repeats both widgets in reverse and must send nothing new.
    await show(["CATEGORY_LOADED", { content_type: 1 }], ["CATEGORY_LOADED"]);
    await show(["CATEGORY_LOADED"], ["CATEGORY_LOADED", { content_type: 1 }]);
    const sent = { school_id: 7, responseType: "widget" };
    expect(asked("categories")).toEqual([
      { ...sent, content_type: 1 },
      { ...sent, content_type: 0 },
    ]);
    const { 0: products, 1: posts } = store.selectAllCategories();
    expect(posts?.fetchStatus).toBe(SUCCESS);
    expect(products?.data.categoryOrder).toEqual([62, 61, 63]);
    // Object.values goes through integer-like keys in ascending order, so the lists belong to 61,
    // 62 and 63. Category 62, with a product count of 0, has null, and the unreadable content
    // order of 63 results in empty lists instead of a failure.
    const lists = Object.values(products?.data.categoryList ?? {}).map((one) => one.products);
    expect(lists).toMatchObject([{ courses: [3], testSeries: [8], postOrder: [91] }, null, { courses: [] }]);
  });

  test("are requested again by the next widget after a failure", async () => {
    let isDown = true;
    const { store, show } = openWidgets(() => {
      if (isDown) throw "down";
      return answer;
    });
    await show(["CATEGORY_LOADED"]);
    expect(store.selectAllCategories()[0]).toMatchObject({
      fetchStatus: FAILED,
      data: { categoryOrder: [] },
    });
    isDown = false;
    await show(["CATEGORY_LOADED"]);
    expect(store.selectAllCategories()[0]?.fetchStatus).toBe(SUCCESS);
  });

  test("ignore the response to a request from before a reset", async () => {
    // Collects the resolvers of the requests in the order of sending, so that the test decides
    // when each response arrives.
    const answers: ((value: unknown) => void)[] = [];
    const { store, facts, show } = openWidgets(() => new Promise((resolve) => answers.push(resolve)));
    await show(["CATEGORY_LOADED"]);
    facts.selectUserSegmentId = 21;
    store.dispatch({ type: notifications.CLEAR_CACHE });
    // The first request is answered only after the reset, so its categories must not appear in the
    // state.
    answers[0](answer);
    await settle();
    expect(store.selectAllCategories()).toEqual({});
    await show(["CATEGORY_LOADED"]);
    // The order differs from that of the first answer, which shows that the state comes from the
    // second response.
    answers[1]({ ...answer, category_order: [61] });
    await settle();
    expect(store.selectAllCategories()[0]?.data.categoryOrder).toEqual([61]);
  });
});

describe("alerts", () => {
  const upcoming_events = [{ id: 1, start_time: "", end_time: "", alert_data: '{"title":"Owls"}' }];

  test("are the same for the widgets on all screens", async () => {
    const { show, goTo, asked } = openWidgets(() => ({ upcoming_events }));
    await goTo("bundleDashboard", { bundleId: "4001" });
    await show(["ALERT_LOADED"]);
    await goTo("newsfeedWidgetDashboard");
    await show(["ALERT_LOADED"]);
    // A single request serves both screens, and the bundle id of the first screen isn't part of
    // its parameters.
    expect(asked("alerts")).toEqual([{ school_id: 7, no_of_upcoming_events: 3 }]);
  });

  test("are limited to three in widgets, and fetched completely on each visit of the page with all alerts", async () => {
    const { store, show, goTo, asked } = openWidgets(() => ({ upcoming_events }));
    await show(["ALERT_LOADED"]);
    await goTo("home", { bundleId: 12 });
    await goTo("viewAllAlerts");
    await goTo("lessonPlayer");
    await goTo("viewAllAlerts");
    // The first request comes from the widget, and the two without a limit come from the two
    // visits of viewAllAlerts. The screens home and lessonPlayer cause none.
    expect(asked("alerts")).toEqual([
      { school_id: 7, no_of_upcoming_events: 3 },
      { school_id: 7 },
      { school_id: 7 },
    ]);
    expect(store.selectAlertsData()).toHaveLength(1);
  });

  test("fail to load if the response contains no list", async () => {
    const { store, show } = openWidgets(() => ({}));
    await show(["ALERT_LOADED"]);
    expect(store.selectAlertsFetchStatus()).toBe(FAILED);
  });

  test("lead to their lesson, unless another alert was pressed or the request has failed", async () => {
    const answers: Record<string, (value: unknown) => void> = {};
    // The list is answered at once and the id 404 fails. Other requests stay open, with their
    // resolver stored under the last character of the URL, so a second open request for the same
    // id would replace the first resolver.
    const { store, show } = openWidgets((url) => {
      if (url.endsWith("alerts")) return { upcoming_events };
      if (url.endsWith("404")) throw "gone";
      return new Promise((resolve) => {
        answers[url.slice(-1)] = resolve;
      });
    });
    const target = (id: number) => ({
      courses: [{ id, seo_title: "owls" }],
      lesson: { id: 88, section_id: 5 },
    });
    await show(["ALERT_LOADED"]);
    // Alert 2 is pressed twice after alert 1, so the first press is outdated and the other two
    // wait for the same lesson.
    const pressed = [1, 2, 2].map((id) => store.doFetchActualAlertId(id));
    await settle();
    // The answers arrive in reverse order. The late one for alert 1 must neither win over alert 2
    // nor lead to a lesson.
    answers[2](target(1002));
    answers[1](target(1001));
    const found = {
      courseId: 1002,
      courseSeo: "owls",
      bundleId: 0,
      bundleSeo: null,
      lessonId: 88,
      sectionId: 5,
    };
    expect(await Promise.all(pressed)).toEqual([null, found, found]);
    expect(await store.doFetchActualAlertId(404)).toBeNull();
    // The failed lesson request sets the status that the list uses too, but the alert that had
    // already loaded stays.
    expect([store.selectAlertsFetchStatus(), store.selectAlertsData().length]).toEqual([FAILED, 1]);

    const empty = store.doFetchActualAlertId(3);
    await settle();
    // An answer without a course has no lesson to lead to, so the result is null, as after a
    // failure.
    answers[3]({ courses: [] });
    expect(await empty).toBeNull();
  });
});

describe("promoted posts", () => {
  const type = (id: number, content_type = "promo_type") => ({ id, type_name: `Type ${id}`, content_type });
  const postTypes = {
    post_types: [type(9), type(7), type(2, "article_type")],
    post_counts: [9, 7, 2].map((id) => ({ id, status: 1, total_posts: 3 })),
  };
  // "%E9" alone isn't valid UTF-8, and decodeURIComponent throws on it. The posts must still end
  // up as SUCCESS with such a title.
  const posts = { all_posts: [{ id: 9001, post_type_id: 7, title: "Caf%E9", slug: "cafe" }] };
  const answer = (url: string) => (url.endsWith("post_types") ? postTypes : posts);
  const statuses = ({ store }: ReturnType<typeof openWidgets>) =>
    Object.entries(store.selectPromoPosts()).map(([key, { fetchStatus: status }]) => [Number(key), status]);

  // The last two columns are the requested post type ids and the keys of the stored posts. All
  // promoted types share one request and the key 0. In the second row `postTypeIds` takes
  // precedence over `idx`, so 4 is not requested. The id 3 of the last row isn't among the
  // school's post types, but a single id is requested without looking it up.
  test.each([
    ["all promoted post types together", {}, [[7, 9]], [0]],
    ["the post types in the widget's settings", { postTypeIds: [7, 9], idx: 4 }, [7, 9], [7, 9]],
    ["the widget's own post type", { idx: "3" }, [3], [3]],
  ])("are requested for %s", async (_, widgetParams, kinds, keys) => {
    const widgets = openWidgets(answer);
    await widgets.show(["PROMO_LOADED", widgetParams]);
    expect(widgets.asked("post")).toEqual(kinds.map((post_type_id) => ({ school_id: 7, post_type_id })));
    expect(statuses(widgets)).toEqual(keys.map((key) => [key, SUCCESS]));
  });

  test("are shared between widgets, and only missing posts are requested", async () => {
    const widgets = openWidgets(answer);
    await widgets.show(["PROMO_LOADED", { postTypeIds: [7] }], ["PROMO_LOADED"]);
    expect(statuses(widgets)).toEqual([
      [0, SUCCESS],
      [7, SUCCESS],
    ]);
    // Posts for 7 are already loaded, so only 9 is missing. With the earlier requests for 7 and
    // for all promoted types, that makes three.
    await widgets.show(["PROMO_LOADED", { postTypeIds: [7, 9] }]);
    expect(widgets.asked("post").at(-1)).toEqual({ school_id: 7, post_type_id: 9 });
    expect(widgets.asked("post")).toHaveLength(3);
  });

  test.each([
    ["post types", "post_types"],
    ["posts", "post"],
  ])("stop loading after a failed request for %s, until the next widget needs them", async (_, end) => {
    let isDown = true;
    const widgets = openWidgets((url) => {
      // Only one of the two requests fails in each row, because a URL ending with "post_types"
      // doesn't end with "post".
      if (isDown && url.endsWith(end)) throw "down";
      return answer(url);
    });
    await widgets.show(["PROMO_LOADED", { postTypeIds: [7] }], ["POST_TYPES_LOADED"]);
    // If the post types fail, the posts for 7 are never requested and take over the status FAILED.
    // Otherwise their own request fails.
    expect(statuses(widgets)).toEqual([[7, FAILED]]);
    isDown = false;
    // FAILED counts as missing in the reducer, so the same widget can request its posts again.
    await widgets.show(["PROMO_LOADED", { postTypeIds: [7] }], ["POST_TYPES_LOADED"]);
    expect(statuses(widgets)).toEqual([[7, SUCCESS]]);
    expect(widgets.store.selectPostTypes().map(({ id }) => id)).toEqual([2, 7, 9]);
  });

  // Without post types there is nothing to wait for, which counts as a success with no posts. If
  // there are post types but none is promoted, the status is FAILED. Neither case may send a
  // request for posts.
  test.each([
    ["has no post types", { post_types: [] }, SUCCESS],
    ["promotes no post type", { ...postTypes, post_types: [type(2, "article_type")] }, FAILED],
  ])("stop loading if the school %s", async (_, types, status) => {
    const widgets = openWidgets((url) => (url.endsWith("post_types") ? types : posts));
    await widgets.show(["PROMO_LOADED"]);
    expect([statuses(widgets), widgets.asked("post")]).toEqual([[[0, status]], []]);
  });
});

test("a refresh keeps the widgets' data until new data arrives, also if the requests fail", async () => {
  const postTypes = {
    post_types: [{ id: 7, type_name: "Promo", content_type: "promo_type" }],
    post_counts: [{ id: 7, status: 1, total_posts: 3 }],
  };
  // Answers by the last part of the URL. The current name is put into the alert, category and
  // post, so that old and new data can be told apart.
  const answers: Record<string, (name: string) => unknown> = {
    alerts: (title) => ({ upcoming_events: [{ id: 1, alert_data: JSON.stringify({ title }) }] }),
    categories: (name) => ({ categories: [{ id: 61, category_name: name }], category_order: [61] }),
    post_types: () => postTypes,
    post: (title) => ({ all_posts: [{ id: 9001, post_type_id: 7, title }] }),
  };
  let name = "Owls";
  const { store, show, asked } = openWidgets((url) => {
    if (!name) throw "down";
    return answers[url.split("/").at(-1) ?? ""](name);
  });
  const showAll = () => show(["ALERT_LOADED"], ["CATEGORY_LOADED"], ["PROMO_LOADED"], ["POST_TYPES_LOADED"]);
  const refresh = () => store.dispatch({ type: notifications.CLEAR_CACHE, isRefresh: true });
  const shown = () => [
    store.selectAlertsData().length,
    store.selectAllCategories()[0]?.data.categoryList?.[61]?.categoryName,
    store.selectPromoPosts()[0]?.data[0]?.title,
    store.selectPostTypes().length,
  ];
  await showAll();
  // After the reload, the first round still expects Owls and the second expects Moss in its place.
  for (const [next, expected] of [
    ["", "Owls"],
    ["Moss", "Moss"],
  ]) {
    name = next;
    const before = shown();
    refresh();
    // Compared before any widget asks again, so the refresh itself must leave the old data in
    // place.
    expect(shown()).toEqual(before);
    await showAll();
    expect(shown()).toEqual([1, expected, expected, 1]);
  }
  // One request for the first load and one for each of the two rounds, so a refresh does make the
  // alerts load again.
  expect(asked("alerts")).toHaveLength(3);
});

test("a missing entry in a response removes neither post types nor posts", () => {
  const type = { id: 2, type_name: "Articles", content_type: "article_type" };
  const counts = [null, { id: 2, status: 1, total_posts: 3 }];
  // The casts are needed because the lists contain null on purpose.
  const types = { post_types: [null, type], post_counts: counts } as PostTypesAnswer;
  const posts = { all_posts: [null, { id: 9001, post_type_id: 2 }] } as PostsAnswer;
  expect(setNewsfeedPostTypes(types)).toMatchObject([{ typeName: "Articles" }]);
  expect(setWidgetPosts(posts)).toMatchObject([{ id: 9001 }]);
});
