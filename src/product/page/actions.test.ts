import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import type { AppStore } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import { setTopLevelNavigator } from "@/navigation";
import { fakeNavigator } from "@/navigation/testing/fakeNavigator";
import { createCallbacks } from "./createCallbacks";

const plan = (priceId: number, more: object = {}) => ({
  priceId,
  pricingType: "otp",
  actualPrice: 2400,
  ...more,
});
const pricing = {
  selctedVariablePrice: plan(502, { discountPrice: 1920 }),
  variablePrices: [plan(501), plan(502, { discountPrice: 1920 }), plan(503, { pricingType: "instalment" })],
};
const series = {
  courseId: 3001,
  courseType: 4,
  enrollmentState: 2,
  mockTests: { mockTestIds: [42], mockTestDetails: { 42: { mockTestId: 42, mockTestTitle: "Cells" } } },
};

const values = {
  selectCurrentCourseId: 1002,
  selectCurrentBundleId: 0,
  selectCurrentCourseFetchStatus: 2,
  selectCurrentBundleFetchStatus: 0,
  selectCurrentCourseDetails: { courseId: 1002, courseType: 1, enrollmentState: 0 } as object | null,
  selectAllBundleCourseIds: [],
  selectCurrentCoursePricing: pricing as object | null,
  selectSharedIsUserLoggedIn: true,
  selectPaymentFetchStatus: 3,
  selectCurrentPaymentState: 0,
  selectIsEnrolling: false,
  selectAutoEnrollmentData: { userEnrollActionType: null as number | null },
  selectSignedInLearner: { userName: "A&B", authToken: "secret" },
  selectCurrentCourseSeoTitle: "night-sky-alerts" as string | null,
  selectUserEnrollmentState: 0,
  selectHasAccessToPlay: true,
  selectProducts: { courses: {} },
};

/**
 * Creates the page's callbacks with a mocked store. The store returns the given values and records all calls of
 * its actions.
 */
function open(given: Partial<typeof values> = {}) {
  const told: [string, ...unknown[]][] = [];
  const known: Record<string, unknown> = { ...values, ...given };
  const app = new Proxy({} as AppStore, {
    get: (_, name: string) =>
      name.startsWith("do") ? (...args: unknown[]) => void told.push([name, ...args]) : () => known[name],
  });
  const navigator = fakeNavigator("home", "courseDetails");
  setTopLevelNavigator(navigator.container);
  const route = { name: "courseDetails", params: { postId: 9 } };
  return { told, known, navigator, callbacks: createCallbacks(app, () => route) };
}

const config = getCustomerConfig();
const sell = (more: object) =>
  replaceConfig({
    customerConfig: { ...config, pricing_model: "one_time_payment", PAYMENT_TYPE: 1, ...more },
  });

beforeAll(loadPageTexts);
beforeEach(() => sell({ is_fast_checkout_enabled: true }));

test("a purchase opens the checkout as the session that its report names, by one plan's price and kind", () => {
  const { callbacks, told, navigator } = open();
  callbacks.paymentCallbacks.onSetVariablePricing(plan(503));
  callbacks.paymentCallbacks.checkSigninAndGoToCheckout();
  const time = expect.any(Number);
  expect(told).toEqual([["doSendPaymentInitiatedEvent", 1002, 1, 2400, 503, "instalment", time]]);
  const params = navigator.front.params ?? {};
  expect(navigator.front.name).toBe("fastCheckout");
  expect(params).toMatchObject({ courseId: 1002, priceId: 503, navigateToDashboardAfterPurchase: false });
  expect([params.navigationId, params.paymentSessionTs]).toEqual([told[0][6], told[0][6]]);
});

test("a plan that was picked for another product doesn't count", () => {
  const { callbacks, navigator } = open();
  callbacks.paymentCallbacks.onSetVariablePricing(plan(999));
  callbacks.paymentCallbacks.onBuyNow();
  expect(navigator.front.params?.priceId).toBe(502);
});

test("a visitor who looked at one plan and then bought by another goes on by that one after signing in", () => {
  const { callbacks, navigator, known } = open({ selectSharedIsUserLoggedIn: false });
  callbacks.paymentCallbacks.onSetVariablePricing(plan(503));
  callbacks.paymentCallbacks.onBuyNow(null, 501);
  known.selectSharedIsUserLoggedIn = true;
  callbacks.paymentCallbacks.onBuyNow();
  expect(navigator.front.params?.priceId).toBe(501);
});

test.each([
  ["while a payment is verified", { selectCurrentPaymentState: 7, selectPaymentFetchStatus: 1 }],
  ["while an enrolment runs", { selectIsEnrolling: true }],
])("nobody enrols again %s", (_, state) => {
  const { callbacks, told } = open(state);
  callbacks.paymentCallbacks.checkSinginAndEnrolUserToCourse();
  expect(told).toEqual([]);
});

test("nobody leaves or pays again while a payment is verified", () => {
  const { callbacks, told, navigator } = open({ selectCurrentPaymentState: 7, selectPaymentFetchStatus: 1 });
  expect(callbacks.goBack()).toBe(true);
  callbacks.paymentCallbacks.onBuyNow();
  expect([told, navigator.moves]).toEqual([[], []]);
});

test.each([
  ["as a guest", { is_fast_checkout_enabled: true }, "fastCheckout"],
  ["after signing in", { is_fast_checkout_enabled: false }, "signin"],
])("a visitor buys %s, and the wish is kept", (_, settings, screen) => {
  sell(settings);
  const { callbacks, told, navigator } = open({ selectSharedIsUserLoggedIn: false });
  callbacks.paymentCallbacks.onBuyNow();
  expect(told.at(-1)).toEqual(["doSetUserEnrollAction", 1002, 2, []]);
  expect(navigator.front.name).toBe(screen);
});

test("a visitor who takes a free plan is enrolled by that plan once signed in", () => {
  const { callbacks, told, navigator } = open({ selectSharedIsUserLoggedIn: false });
  callbacks.handleEnrollOrPurchaseToCourse(501, true);
  expect(told).toEqual([["doSetUserEnrollAction", 1002, 1, [], 501]]);
  expect(navigator.front.name).toBe("signin");
});

test("a school with plans leads to them, unless none holds the course, and sells courses alone", () => {
  sell({ pricing_model: "combined_type" });
  const { callbacks, known, navigator } = open({ selectCurrentBundleId: 4002 });
  const tellNoPlan = jest.fn();
  callbacks.paymentCallbacks.checkSigninAndGoToCheckout(null, tellNoPlan);
  expect(navigator.front).toMatchObject({ name: "subscriptions", params: { courseId: 1002 } });
  known.selectIsCourseNotInSubscription = true;
  callbacks.paymentCallbacks.checkSigninAndGoToCheckout(null, tellNoPlan);
  expect([tellNoPlan.mock.calls.length, navigator.moves.length]).toEqual([1, 1]);
  callbacks.paymentCallbacks.onBuyNow();
  const sold = { courseId: 1002, navigateToDashboardAfterPurchase: true };
  expect(navigator.front).toMatchObject({ name: "fastCheckout", params: sold });
});

test("nobody gets a second time what they have", () => {
  const { callbacks, told, navigator } = open({ selectUserEnrollmentState: 2 });
  callbacks.handleEnrollOrPurchaseToCourse(501, true);
  callbacks.handleEnrollOrPurchaseToCourse(502);
  expect([told, navigator.moves]).toEqual([[], []]);
});

test("a visitor's purchase goes on once, however many buttons see it", () => {
  const { callbacks, known, told } = open({ selectAutoEnrollmentData: { userEnrollActionType: 2 } });
  const resume = jest.fn();
  callbacks.paymentCallbacks.onResumePurchase(resume);
  expect(told).toEqual([["doUnsetUserEnrollAction"]]);
  known.selectAutoEnrollmentData = { userEnrollActionType: null };
  callbacks.paymentCallbacks.onResumePurchase(resume);
  expect(resume).toHaveBeenCalledTimes(1);
});

test("the page of a group learns who comes, whatever letters their name has", () => {
  sell({ WEB_URL: "https://school.test" });
  const { callbacks, navigator } = open({ selectCurrentCourseSeoTitle: "night-sky-alerts" });
  callbacks.paymentCallbacks.checkSigninAndGoToCheckout(null, null, 0, true);
  const uri = String(navigator.front.params?.uri);
  expect(uri).toContain("https://school.test/learn/night-sky-alerts?");
  expect(uri).toContain("userName=A%26B");
});

test("the player opens at the given lesson, else at the section's first", () => {
  const { callbacks, told } = open();
  const section = { lessonIds: [51, 52] } as never;
  callbacks.goToPlayer(52, 7, section);
  callbacks.goToPlayer(null, 7, section);
  expect(told.map(([, request, lessonId]) => [(request as { lessonId: number }).lessonId, lessonId])).toEqual(
    [
      [52, 52],
      [51, 51],
    ],
  );
});

test("a course without a test opens no test; leaving a series notes it among the recent products", () => {
  const { callbacks, navigator } = open({ selectCurrentCourseDetails: { mockTests: { mockTestIds: [] } } });
  callbacks.testCallbacks.onTakeQuizClickHandle();
  expect(navigator.moves).toEqual([]);
  const other = open({ selectCurrentCourseId: 3001, selectCurrentCourseDetails: series });
  other.callbacks.goBack();
  expect(other.told[0]).toMatchObject(["doUpdateRecentlyAccessedCourse", { courseId: 3001, bundleId: 0 }]);
  expect(other.navigator.moves).toEqual(["GO_BACK"]);
});

test.each([
  ["a course in a bundle", 3, 2, [1002]],
  ["a bundle", 0, 3, [4002]],
  ["both", 3, 3, [4002, 1002]],
])("trying again asks for %s that failed", (_, courseStatus, bundleStatus, ids) => {
  const { callbacks, told } = open({
    selectCurrentBundleId: 4002,
    selectCurrentCourseFetchStatus: courseStatus,
    selectCurrentBundleFetchStatus: bundleStatus,
  });
  callbacks.errorCallbacks.onHandleRefresh();
  expect(told).toEqual(ids.map((id) => ["doFetchCourseDetails", id]));
});
