/*
 * Tests the products' bundle together with prices and segments, in a store whose server is
 * simulated. The tests control when each request for the list is answered, and so reproduce
 * purchases, segment changes and failures that happen in between. `settle` lets pending work
 * finish before the next step or check. Most checks compare the ids of products and prices, or
 * count the requests for the list.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { fetchStatus, notifications } from "@/core/constants";
import type { Action, Bundle } from "@/core/store";
import { segmentActions } from "@/courses";
import { openCourses, settle } from "@/courses/testing/openCourses";
import { pricingBundle } from "../bundles/pricingBundle";
import { productsBundle } from "../bundles/productsBundle";
import { segmentBundle } from "../bundles/segmentBundle";
import { onReFetchProducts } from "./refetchProducts";

const list = (...ids: number[]) => ({
  courses: ids.map((id) => ({ id, course_type: 1, lesson_count: 2, title: `Course ${id}`, price: id })),
  enrolled_courses: [],
});
/**
 * Tells requests for the list from all others, such as those for prices, which `openCatalogue`
 * answers at once with an empty object.
 */
const isList = (url: string) => url.endsWith("/courses/");

/**
 * Creates a store in which the screens "store" and "home" show products. Each request for the list stays
 * pending until the test calls the next function in `lists`.
 */
function openCatalogue() {
  // Holds the resolvers in the order of the requests: `lists[0]` answers the first one. Its length
  // is thus also the number of requests so far.
  const lists: ((answer: unknown) => void)[] = [];
  const reply = (url: string) => (isList(url) ? new Promise((resolve) => lists.push(resolve)) : {});
  const opened = openCourses([productsBundle(), pricingBundle(), segmentBundle], reply);
  for (const screen of ["store", "home"]) opened.store.doShowProductsOn(screen);
  // An idle app is the moment at which the store fetches products that a registered screen needs.
  const refresh = () => opened.store.dispatch({ type: "APP_IDLE" });
  const asked = () => opened.sent.filter(({ url }) => isList(url)).map(({ params }) => params);
  return { ...opened, lists, refresh, asked };
}

// `segment_enabled` is necessary for the last test, since `segmentQuery` otherwise leaves out
// `segment_id`.
beforeEach(() => {
  const config = { ...getCustomerConfig(), SCHOOL_ID: 7, segment_enabled: true, PAYMENT_TYPE: 1 };
  replaceConfig({ customerConfig: config as never });
});

test("products are fetched again if the learner has bought one while the request was pending", async () => {
  const { store, lists, refresh } = openCatalogue();
  refresh();
  await settle();
  // The first request is still pending here, so its answer may lack the purchase. That answer must
  // lead to a second request.
  store.dispatch({ type: notifications.COURSE_PURCHASED });
  lists[0](list(1));
  await settle();
  expect(lists).toHaveLength(2);
  lists[1](list(1, 2));
  await settle();
  expect(store.selectAllProductIds()).toEqual([1, 2]);
  // The second request began after the purchase, so its answer is final and no third request
  // follows.
  expect(lists).toHaveLength(2);
});

test("products that failed to load before a screen shows them are fetched again by this screen, but only once", async () => {
  const { store, sent } = openCourses([productsBundle(), pricingBundle(), segmentBundle], () => {
    throw "Down";
  });
  const asked = () => sent.filter(({ url }) => isList(url));
  // No screen is registered yet, so the failed request is not repeated when the app becomes idle.
  // The count stays at 1 until "store" shows products.
  await store.doFetchProducts(true, null, true);
  store.dispatch({ type: "APP_IDLE" });
  await settle();
  expect(asked()).toHaveLength(1);
  store.doShowProductsOn("store");
  await settle();
  // One request before the screen and one because of it. The second one fails too, and a count
  // above 2 would mean that the store keeps retrying.
  expect(asked()).toHaveLength(2);
  expect(store.selectProductsFetchStatus()).toBe(fetchStatus.FAILED);
});

test("the learner's own products are known even if the request for prices has failed", async () => {
  const own = {
    ...list(1),
    enrolled_courses: [{ course_id: 4, activation_type: 2, course: list(4).courses[0] }],
  };
  const { store } = openCourses([productsBundle(), pricingBundle(), segmentBundle], (url) => {
    if (isList(url)) return own;
    throw "The server rests";
  });
  await store.doFetchProducts(true);
  expect(store.selectProductsFetchStatus()).toBe(fetchStatus.FAILED);
  // Product 4 comes from the learner's list and keeps its state. Product 1 is merely on offer, so
  // without prices the list of products stays empty.
  expect(store.selectProductsList()).toMatchObject({ 4: { enrollmentState: 2 } });
  expect([store.selectAllProductIds(), store.selectPricing()]).toEqual([[], {}]);
});

test("a cached list is replaced by the newer one, and products with changed access are fetched again", async () => {
  // Each tuple is a product that the learner holds, with an optional end of access.
  const own = (...held: [id: number, end?: string][]) => ({
    ...list(1),
    enrolled_courses: held.map(([id, exam_date]) => ({
      course_id: id,
      activation_type: 2,
      exam_date,
      course: list(id).courses[0],
    })),
  });
  const dispatched: Action[] = [];
  // Replaces the HTTP client by one that answers from a cache, and records each action that passes
  // its reducer.
  const cache = {
    name: "cache",
    getReducer: () => (_state: null, action: Action) => {
      dispatched.push(action);
      return null;
    },
    getExtraArgs: () => ({
      httpApi: {
        // `response` is the cached list, and `renewed` promises the newer one from the server.
        // Requests other than the list have nothing newer.
        get: async (url: string) =>
          isList(url)
            ? {
                response: own([4], [5], [6, "2020-01-01"]),
                renewed: Promise.resolve({ response: own([4], [6], [7]) }),
              }
            : { response: {} },
      },
    }),
  } as unknown as Bundle;
  const { store } = openCourses([productsBundle(), pricingBundle(), segmentBundle, cache]);
  const fetched = store.doFetchProducts(true);
  await fetched;
  // The fetch resolves with the cached list. The newer one takes over only after `settle`.
  expect(store.selectAllEnrolledIds()).toEqual([4, 5, 6]);
  await settle();
  expect(store.selectAllEnrolledIds()).toEqual([4, 6, 7]);
  const sent = (type: string) => dispatched.filter((action) => action.type === type);
  // Product 5 is gone, 6 no longer has an end date and 7 is new. Product 4 is the same in both
  // lists and must not be fetched again.
  expect(sent(notifications.DATA_EXPIRED)).toEqual([
    { type: notifications.DATA_EXPIRED, courseIds: [5, 6, 7], isNewer: true },
  ]);
  // Two lists have arrived, but the segment's products are fetched just once.
  expect(sent(segmentActions.FETCH_SEGMENT_PRODUCTS)).toHaveLength(1);
});

test("a late response for another segment changes neither products nor prices", async () => {
  const { store, lists } = openCatalogue();
  // Not awaited, because the promise can't resolve before the test answers the request.
  void store.doFetchProducts(true, 21);
  await settle();
  store.dispatch({ type: notifications.CLEAR_CACHE });
  void store.doFetchProducts(true, 22);
  await settle();
  // The newer request, for segment 22, is answered first. The answer for segment 21 then arrives
  // late and must be ignored.
  lists.at(-1)?.(list(5));
  await settle();
  lists[0](list(1));
  await settle();
  expect(store.selectAllProductIds()).toEqual([5]);
  expect(Object.keys(store.selectPricing())).toEqual(["5"]);
});

test("products stay visible during a refresh, and are removed when the segment changes", async () => {
  const { store, lists, refresh } = openCatalogue();
  refresh();
  await settle();
  lists[0](list(1));
  await settle();
  const shown = () => [store.selectAllProductIds(), Object.keys(store.selectPricing())];
  // A refresh keeps product 1 and its price until the new list arrives. The `CLEAR_CACHE` action
  // below removes both at once, which is why no `settle` stands before that check.
  await store.doClearCache();
  await settle();
  expect(shown()).toEqual([[1], ["1"]]);
  lists[1](list(2));
  await settle();
  expect(store.selectAllProductIds()).toEqual([2]);
  store.dispatch({ type: notifications.CLEAR_CACHE });
  expect(shown()).toEqual([[], []]);
});

test("a missing entry in the response affects neither the other products nor their prices", async () => {
  const { store, lists, refresh } = openCatalogue();
  refresh();
  await settle();
  const { courses } = list(1);
  // Has a gap in each list: a null product, a null enrolment, an enrolment whose course is null,
  // and a null category. Only product 1 is left.
  lists[0]({
    courses: [null, ...courses],
    enrolled_courses: [null, { course_id: 9, course: null }],
    category: { category_list: [null], category_order: null },
  });
  await settle();
  expect(store.selectAllProductIds()).toEqual([1]);
  expect(Object.keys(store.selectPricing())).toEqual(["1"]);
});

test("an invalid response keeps the known products, and a retry uses the learner's segment", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  const { store, lists, refresh, facts, asked } = openCatalogue();
  facts.selectUserSegmentId = 21;
  refresh();
  await settle();
  lists[0](list(1));
  await settle();
  store.dispatch({ type: notifications.COURSE_PURCHASED });
  await settle();
  // Unlike a null entry within a list, a null list makes the whole response invalid. The products
  // of the first answer stay.
  lists[1]({ courses: null });
  await settle();
  expect(store.selectProductsFetchStatus()).toBe(fetchStatus.FAILED);
  expect(store.selectAllProductIds()).toEqual([1]);
  // Not awaited, since this third request is never answered and the test would hang.
  void onReFetchProducts(store);
  await settle();
  expect(asked()).toHaveLength(3);
  // The retry passes the segment from the store, so it asks for the same products as the requests
  // before it.
  expect(asked()[2]).toMatchObject({ segment_id: 21, school_id: 7 });
});
