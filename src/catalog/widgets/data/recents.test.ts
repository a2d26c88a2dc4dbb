/*
 * Tests the list of recently opened products through a composed store, from the dispatched action
 * to the selectors and the stored text. Calling start() again within a test builds a new store
 * over the same storage, which plays the part of an app restart. Storage is emptied before each
 * test, so nothing carries over from one test to the next.
 */
import { notifications, widgetNotifications } from "@/core/constants";
import { persistBundle } from "@/core/persist";
import { storage } from "@/core/storage";
import { type Action, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import type { RecentAccess } from "@/courses";
import { recentsBundle } from "../../bundles/recentsBundle";

/**
 * Merges the test's own message into the store's message types, so that `action.learner`
 * type-checks in the reducer below.
 */
declare global {
  interface StoreMessages {
    "test/signIn": { learner: number };
  }
}

const SIGN_IN = "test/signIn";
const who: Bundle = {
  name: "who",
  getReducer:
    () =>
    (id = 101, action) =>
      action.type === SIGN_IN ? action.learner : id,
  getLearner: (id: number) => id,
};

/** Creates the store as it is after a start of the app. */
function start() {
  const store = composeStore([who, recentsBundle, appTimeBundle, persistBundle]);
  const open = (courseId: number, more: object = {}) => {
    const payload: RecentAccess = {
      courseId,
      bundleId: 0,
      currentCourseDetails: null,
      courseCompletionStats: null,
      isCourseExpired: false,
      ...more,
    };
    store.dispatch({ type: notifications.UPDATE_RECENTLY_ACCESSED_PRODUCT, payload });
  };
  // The short wait uses real timers and lets work that follows the dispatch finish before a test
  // goes on.
  const showWidget = async (widgetParams = {}) => {
    store.dispatch({ type: widgetNotifications.RECENTS_LOADED, payload: { widgetParams } });
    await new Promise((resolve) => setTimeout(resolve, 5));
  };
  return { store, open, showWidget, order: () => store.selectRecentlyAccessedProductsOrder() };
}

beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation();
  storage.clearAll();
});

test("the latest product comes first, even before a widget is shown and after a restart", async () => {
  const first = start();
  await first.showWidget();
  // Opening 1, 2 and 3 gives [3, 2, 1]. Opening 1 again moves it to the front, and 4 pushes out 2,
  // which is then the oldest.
  for (const id of [1, 2, 3, 1, 4]) first.open(id);
  expect(first.order()).toEqual([4, 1, 3]);
  // Integer-like keys are enumerated in ascending order, so this checks which products are kept,
  // not their order.
  expect(Object.keys(first.store.selectRecentlyAccessedProducts())).toEqual(["1", "3", "4"]);

  const second = start();
  // Product 5 is opened before the stored [4, 1, 3] is needed by a widget. Both must be joined,
  // and 3 drops off the end.
  second.open(5);
  await second.showWidget();
  expect(second.order()).toEqual([5, 4, 1]);
});

test("a widget with a higher limit keeps more products, even if they are opened before it is shown", async () => {
  const first = start();
  await first.showWidget({ numOfRecentCourseShown: 5 });
  for (const id of [1, 2, 3, 4, 5]) first.open(id);
  // These two stores show no widget and so get no limit of 5, yet they must not cut the stored
  // list down to the default length.
  start().open(6);
  start().open(7);
  const last = start();
  await last.showWidget({ numOfRecentCourseShown: 5 });
  expect(last.order()).toEqual([7, 6, 5, 4, 3]);
});

test("a course in a product bundle is listed as the bundle, and any other course as itself", async () => {
  const { open, order } = start();
  open(1, { bundleId: 4001, currentCourseDetails: { bundleType: "product_bundle" } });
  // Only a product bundle replaces the course id as the key, so this second opening of course 1 is
  // listed under 1, next to 4001.
  open(1, { bundleId: 602, currentCourseDetails: { bundleType: "subscription_bundle" } });
  expect(order()).toEqual([1, 4001]);
});

test("neither signed URLs nor the progress of other courses are stored", () => {
  const { store, open } = start();
  const currentCourseDetails = {
    courseTitle: "Moss",
    paidContentSignedUrl: "secret-1",
    signedUrlAuthToken: "secret-2",
  };
  const courseCompletionStats = { courseCompletionData: { 1: [11], 2: [21] } };
  open(1, { currentCourseDetails, courseCompletionStats });
  expect(store.selectRecentlyAccessedProducts()[1]).toMatchObject({
    currentCourseDetails: { courseTitle: "Moss" },
    courseCompletionStats: { courseCompletionData: { 1: [11] } },
  });
  const stored = storage.getString("widgets:recentsBundle::recents");
  expect(stored).toContain("Moss");
  // The pattern also looks for the key of course 2, whose progress was part of the dispatched
  // data.
  expect(stored).not.toMatch(/secret|"2":/);
});

test.each<[string, Action]>([
  ["the sign-in of another learner", { type: SIGN_IN, learner: 102 }],
  ["a sign-out", { type: SIGN_IN, learner: 0 }],
  ["a change of the segment", { type: notifications.CLEAR_CACHE }],
])("%s removes the stored products", async (_, action) => {
  const { store, open, showWidget, order } = start();
  await showWidget();
  open(1);
  // A snapshot of the storage keys, so that the refresh is shown to leave both list and storage as
  // they were.
  const kept = storage.getAllKeys();
  // Pull to refresh keeps the recent products, because they are stored only on the phone.
  store.dispatch({ type: notifications.CLEAR_CACHE, isRefresh: true });
  expect([order(), storage.getAllKeys()]).toEqual([[1], kept]);
  store.dispatch(action);
  expect([order(), storage.getAllKeys()]).toEqual([[], []]);
});
