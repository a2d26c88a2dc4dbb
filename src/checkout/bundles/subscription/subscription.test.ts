/*
 * Tests the subscription bundle together with the pricing bundle, against a mocked server.
 * `openPlans` builds the store, and its `go` simulates a visit to a screen, which makes the bundle
 * fetch by itself; no test calls the fetch directly. A complete fetch takes two requests, first
 * the prices and then the plans, and the expected lengths of `sent` build on this. Tests change
 * `answers` between visits to delay or fail the server.
 */
import { pricingBundle } from "@/catalog/bundles/pricingBundle";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { fetchStatus, notifications } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { openCourses, settle } from "@/courses/testing/openCourses";
import { subscriptionData } from "../subscriptionBundle";

beforeEach(() => {
  // Failed fetches are logged with `console.log`, which would clutter the test output.
  jest.spyOn(console, "log").mockImplementation();
  replaceConfig({ customerConfig: { ...getCustomerConfig(), SCHOOL_ID: 8, PAYMENT_TYPE: 1 } });
});
afterEach(() => jest.restoreAllMocks());

/**
 * A negative number gives a time in the future.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();
const usual = { id: 1, price: 600, is_default_plan: true };
const season = { id: 2, price: 200, validity: 90 };

interface Tier {
  id: number;
  most_popular?: boolean;
  end_or_expiry_date?: string;
  courses?: { id: number; course_type?: number }[];
}

/**
 * Creates a store with a mocked server that offers the subscription with the id 1 and the given tiers. Each plan has a
 * price, except the plan with the id `unpriced`.
 */
function openPlans(tiers: Tier[], { bought = {}, unpriced = 0 } = {}) {
  const subscription = { id: 1, title: "Everything", user_course_detail: [bought] };
  const priced = [1, ...tiers.map(({ id }) => id)].filter((id) => id !== unpriced);
  // The null for 9 comes last and so overrides its prices. Tier 9 thus has an empty entry, while
  // the `unpriced` tier has no entry at all; both must be left out.
  const variable_pricings = { ...Object.fromEntries(priced.map((id) => [id, [usual, season]])), 9: null };
  const answers = { isDown: false, before: async () => {} };
  const app = openCourses([subscriptionData, pricingBundle()], async (url) => {
    await answers.before();
    if (answers.isDown) throw "The school is closed";
    // The address of the second request ends in the plan id, so only the request for the prices
    // matches.
    return url.endsWith("/subscriptions") ? { subscription, variable_pricings } : { subscription, tiers };
  });
  app.facts.selectCurrentCourseId = 0;
  const go = async (currentScreen: string, params: object = {}) => {
    // The reactor reads the screen from this selector and the reducer reads it from the action, so
    // both have to change. The selector comes first, so that the new screen is known when the
    // dispatch resets the fetch status.
    app.facts.selectNavigationCurrentScreen = currentScreen;
    app.store.dispatch(navigated(currentScreen, { params: { ...params } }));
    for (let turn = 0; turn < 3; turn++) await settle();
  };
  return { ...app, answers, go };
}

test("plans have their prices, the most popular ones come first, and plans without a price are left out", async () => {
  const tiers = [
    { id: 5, most_popular: true },
    { id: 6 },
    { id: 7, most_popular: true },
    { id: 8 },
    { id: 9 },
  ];
  const { store, go } = openPlans(tiers, { unpriced: 8 });
  await go("subscriptions");
  expect(store.selectSubscriptionDetails().tierIds).toEqual([5, 6, 7]);
  // Popular tiers are reversed here, whereas `selectMostPopularPlanId` takes the first one in the
  // server's order, which is 5.
  expect(store.selectUnSubscribedTierIds()).toEqual([7, 5, 6]);
  expect(store.selectMostPopularPlanId()).toBe(5);
  // The master plan 1 is sent to the pricing bundle along with its tiers.
  expect(Object.keys(store.selectPricing())).toEqual(["1", "5", "6", "7"]);
  const { actualPrice, variablePrices } = store.selectPricing()[6];
  expect([actualPrice, variablePrices.map(({ priceId }) => priceId)]).toEqual([600, [2]]);
});

test("a plan is valid until one day after its end, and gives access to its courses", async () => {
  // Product 42 has no type, so it ends up in none of the tier's lists.
  const courses = [{ id: 41, course_type: 1 }, { id: 42 }];
  // With the extra day, tier 5 has about four hours left and tier 6 ended about an hour ago. The
  // invalid date of tier 7 makes both comparisons false.
  const tiers = [
    { id: 5, end_or_expiry_date: hoursAgo(20), courses },
    { id: 6, end_or_expiry_date: hoursAgo(25) },
    { id: 7, end_or_expiry_date: "some day" },
  ];
  const { store, go, facts } = openPlans(tiers, { bought: { exam_date: hoursAgo(-9) } });
  facts.selectCurrentCourseId = 41;
  await go("subscriptions");
  const { tiersData } = store.selectSubscriptionDetails();
  expect(store.selectSubscribedTierIds()).toEqual([5]);
  expect([5, 6, 7].map((id) => tiersData?.[id].isUserExpired)).toEqual([false, true, false]);
  // An end date without a purchase doesn't mean that the learner is subscribed.
  expect(store.selectIsMasterPlanSubscribed()).toBe(false);
  // The master plan isn't subscribed, so this is true only because tier 5 contains product 41.
  expect(store.selectIsCurrentCourseAvailableInPurchasedPlans()).toBe(true);
  expect(store.selectPlansContainingCurrentCourse()).toEqual([5]);
});

test("the current plan comes from the route, and stays the same while the checkout is open", async () => {
  const { store, go } = openPlans([{ id: 5 }]);
  // The route gives the id as a string; the reducer converts it, since plans are compared with
  // `===`.
  await go("subscriptionPlans", { subscriptionId: "5" });
  expect(store.selectCurrentSubscriptionDetails()?.id).toBe(5);
  await go("fastCheckout");
  expect(store.selectCurrentSubscriptionId()).toBe(5);
  await go("subscriptionPlans", { subscriptionId: 99 });
  expect(store.selectCurrentSubscriptionDetails()).toBeUndefined();
  await go("subscriptions");
  // A plans screen without the parameter resets the id to 0.
  expect(store.selectCurrentSubscriptionId()).toBe(0);
});

test("a purchase during a pending request fetches the plans again, but a failed request is retried only at the next visit", async () => {
  const { store, go, sent, answers } = openPlans([{ id: 5 }]);
  // Replaces itself on its first call, so that the plans become stale only once, while the first
  // request is pending.
  answers.before = async () => {
    answers.before = async () => {};
    store.dispatch({ type: notifications.DATA_EXPIRED });
  };
  await go("subscriptions");
  // Two requests for the fetch that became stale and two for its repetition.
  expect(sent).toHaveLength(4);
  answers.isDown = true;
  await go("subscriptions");
  store.dispatch({ type: notifications.DATA_EXPIRED });
  await settle();
  // The prices request failed, so the plans were not requested: 4 + 1 = 5. Stale plans alone
  // trigger no fetch while the status is FAILED.
  expect([store.selectSubscriptionFetchStatus(), sent.length]).toEqual([fetchStatus.FAILED, 5]);
  expect(store.selectSubscriptionError().errorMessage).toBe("The school is closed");
  answers.isDown = false;
  // Navigation sets the status back to IDLE, which allows the retry.
  await go("subscriptionPlans", { subscriptionId: 5 });
  expect(store.selectSubscriptionFetchStatus()).toBe(fetchStatus.SUCCESS);
});
