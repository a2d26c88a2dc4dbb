/*
 * Checks the callbacks of a product page against a mocked store and a fake navigator. A test opens
 * a page with some state, calls callbacks and compares the recorded store actions and the
 * navigator's front screen or moves with what it expects. Some tests change the state between two
 * calls, which is how signing in is simulated. The school's settings are global, so they are set
 * again before each test.
 */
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
/**
 * Plan 502 is the preselected one. The three IDs differ, so the ID in the checkout shows whether a
 * test's own choice or the preselected plan was used.
 */
const pricing = {
  selctedVariablePrice: plan(502, { discountPrice: 1920 }),
  variablePrices: [plan(501), plan(502, { discountPrice: 1920 }), plan(503, { pricingType: "instalment" })],
};
/**
 * Its ID isn't the 1002 of the default values, so a test that uses the series has to replace
 * selectCurrentCourseId as well.
 */
const series = {
  courseId: 3001,
  courseType: 4,
  enrollmentState: 2,
  mockTests: { mockTestIds: [42], mockTestDetails: { 42: { mockTestId: 42, mockTestTitle: "Cells" } } },
};

/**
 * The state unless a test says otherwise: a signed-in learner on course 1002, outside a bundle,
 * with no enrolment under way. The keys are names of selectors. The casts widen the types, so that
 * a test can pass null or a differently shaped object.
 */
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
  // A copy, so a test can change known without affecting the next test. Selectors look their value
  // up when they are called, so a change counts from the next call on.
  const known: Record<string, unknown> = { ...values, ...given };
  // Names that start with "do" become recording actions, and all others become selectors. A
  // selector without a value returns undefined instead of failing, as
  // selectIsCourseNotInSubscription does until a test sets it.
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
/**
 * Starts from the settings read when the file was loaded, not from the current ones, so the
 * settings of several calls don't add up.
 */
const sell = (more: object) =>
  replaceConfig({
    customerConfig: { ...config, pricing_model: "one_time_payment", PAYMENT_TYPE: 1, ...more },
  });

beforeAll(loadPageTexts);
beforeEach(() => sell({ is_fast_checkout_enabled: true }));

test("the checkout and the analytics event of a purchase have the same session and plan", () => {
  const { callbacks, told, navigator } = open();
  callbacks.paymentCallbacks.onSetVariablePricing(plan(503));
  callbacks.paymentCallbacks.checkSigninAndGoToCheckout();
  // The time can't be known beforehand, so the first check accepts any number. The last check then
  // requires this same number twice in the checkout's parameters.
  const time = expect.any(Number);
  expect(told).toEqual([["doSendPaymentInitiatedEvent", 1002, 1, 2400, 503, "instalment", time]]);
  const params = navigator.front.params ?? {};
  expect(navigator.front.name).toBe("fastCheckout");
  expect(params).toMatchObject({ courseId: 1002, priceId: 503, navigateToDashboardAfterPurchase: false });
  // Index 0 of a record is the action's name, so index 6 is the sixth argument, the time.
  expect([params.navigationId, params.paymentSessionTs]).toEqual([told[0][6], told[0][6]]);
});

test("a plan that was selected for another product is ignored", () => {
  const { callbacks, navigator } = open();
  // No plan of this course has the ID 999, so the purchase falls back to the preselected 502.
  callbacks.paymentCallbacks.onSetVariablePricing(plan(999));
  callbacks.paymentCallbacks.onBuyNow();
  expect(navigator.front.params?.priceId).toBe(502);
});

test("a visitor who has bought with a plan continues with the same plan after signing in", () => {
  const { callbacks, navigator, known } = open({ selectSharedIsUserLoggedIn: false });
  callbacks.paymentCallbacks.onSetVariablePricing(plan(503));
  // The plan given in the call, 501, outranks the 503 selected before. The call after signing in
  // names no plan and must use 501 again, neither 503 nor the preselected 502.
  callbacks.paymentCallbacks.onBuyNow(null, 501);
  known.selectSharedIsUserLoggedIn = true;
  callbacks.paymentCallbacks.onBuyNow();
  expect(navigator.front.params?.priceId).toBe(501);
});

test.each([
  ["while a payment is being verified", { selectCurrentPaymentState: 7, selectPaymentFetchStatus: 1 }],
  ["while an enrolment is pending", { selectIsEnrolling: true }],
])("the learner can't enrol again %s", (_, state) => {
  const { callbacks, told } = open(state);
  callbacks.paymentCallbacks.checkSinginAndEnrolUserToCourse();
  expect(told).toEqual([]);
});

test("the learner can neither leave nor pay again while a payment is being verified", () => {
  const { callbacks, told, navigator } = open({ selectCurrentPaymentState: 7, selectPaymentFetchStatus: 1 });
  // ProductTemplate also hands goBack to useBackKey, so its return value matters here as well as
  // the missing navigation.
  expect(callbacks.goBack()).toBe(true);
  callbacks.paymentCallbacks.onBuyNow();
  expect([told, navigator.moves]).toEqual([[], []]);
});

test.each([
  ["as a guest", { is_fast_checkout_enabled: true }, "fastCheckout"],
  ["after signing in", { is_fast_checkout_enabled: false }, "signin"],
])("a visitor can buy %s, and the purchase is remembered", (_, settings, screen) => {
  sell(settings);
  const { callbacks, told, navigator } = open({ selectSharedIsUserLoggedIn: false });
  callbacks.paymentCallbacks.onBuyNow();
  // Only the last action is compared, so earlier ones may differ between the two ways. The 2
  // stands for buying, and the empty list shows that no bundle is involved.
  expect(told.at(-1)).toEqual(["doSetUserEnrollAction", 1002, 2, []]);
  expect(navigator.front.name).toBe(screen);
});

test("a free plan that a visitor selects is remembered until the visitor has signed in", () => {
  const { callbacks, told, navigator } = open({ selectSharedIsUserLoggedIn: false });
  // The second argument marks the plan as free. The remembered action therefore has type 1 instead
  // of 2, and the plan's ID follows as an extra argument.
  callbacks.handleEnrollOrPurchaseToCourse(501, true);
  expect(told).toEqual([["doSetUserEnrollAction", 1002, 1, [], 501]]);
  expect(navigator.front.name).toBe("signin");
});

test("a school with subscriptions shows its plans if one contains the course, and also sells single courses", () => {
  sell({ pricing_model: "combined_type" });
  // A bundle is set too, yet both the subscriptions page and the checkout must get the course's
  // ID, 1002.
  const { callbacks, known, navigator } = open({ selectCurrentBundleId: 4002 });
  const tellNoPlan = jest.fn();
  callbacks.paymentCallbacks.checkSigninAndGoToCheckout(null, tellNoPlan);
  expect(navigator.front).toMatchObject({ name: "subscriptions", params: { courseId: 1002 } });
  // From here on, no subscription contains the course. The second call therefore runs tellNoPlan
  // and doesn't navigate, which leaves the number of moves at 1.
  known.selectIsCourseNotInSubscription = true;
  callbacks.paymentCallbacks.checkSigninAndGoToCheckout(null, tellNoPlan);
  expect([tellNoPlan.mock.calls.length, navigator.moves.length]).toEqual([1, 1]);
  callbacks.paymentCallbacks.onBuyNow();
  // After this purchase the learner is to go to the dashboard, unlike in the one-time payment
  // school of the first test, where the same flag is false.
  const sold = { courseId: 1002, navigateToDashboardAfterPurchase: true };
  expect(navigator.front).toMatchObject({ name: "fastCheckout", params: sold });
});

test("learners can't get a product again that they already have", () => {
  const { callbacks, told, navigator } = open({ selectUserEnrollmentState: 2 });
  // Tries the free way and then the paid way, since the function has to stop both before it
  // records or opens anything.
  callbacks.handleEnrollOrPurchaseToCourse(501, true);
  callbacks.handleEnrollOrPurchaseToCourse(502);
  expect([told, navigator.moves]).toEqual([[], []]);
});

test("a visitor's purchase continues only once, even with several purchase buttons", () => {
  const { callbacks, known, told } = open({ selectAutoEnrollmentData: { userEnrollActionType: 2 } });
  const resume = jest.fn();
  callbacks.paymentCallbacks.onResumePurchase(resume);
  expect(told).toEqual([["doUnsetUserEnrollAction"]]);
  // The mocked store records doUnsetUserEnrollAction but doesn't carry it out, so the test clears
  // the value itself. The second button then finds no purchase to continue.
  known.selectAutoEnrollmentData = { userEnrollActionType: null };
  callbacks.paymentCallbacks.onResumePurchase(resume);
  expect(resume).toHaveBeenCalledTimes(1);
});

test("the web page of a messenger group gets the learner's name, escaped for a URL", () => {
  sell({ WEB_URL: "https://school.test" });
  const { callbacks, navigator } = open({ selectCurrentCourseSeoTitle: "night-sky-alerts" });
  callbacks.paymentCallbacks.checkSigninAndGoToCheckout(null, null, 0, true);
  const uri = String(navigator.front.params?.uri);
  expect(uri).toContain("https://school.test/learn/night-sky-alerts?");
  // Unescaped, the & would end the parameter, and the page would read the name as A.
  expect(uri).toContain("userName=A%26B");
});

test("the player opens the given lesson, or else the first lesson of the section", () => {
  const { callbacks, told } = open();
  const section = { lessonIds: [51, 52] } as never;
  callbacks.goToPlayer(52, 7, section);
  callbacks.goToPlayer(null, 7, section);
  // Each action carries the lesson's ID twice, inside the request and as a separate argument. Both
  // are picked out because they have to agree.
  expect(told.map(([, request, lessonId]) => [(request as { lessonId: number }).lessonId, lessonId])).toEqual(
    [
      [52, 52],
      [51, 51],
    ],
  );
});

test("a course without tests opens no test, and leaving a test series adds it to the recent products", () => {
  const { callbacks, navigator } = open({ selectCurrentCourseDetails: { mockTests: { mockTestIds: [] } } });
  callbacks.testCallbacks.onTakeQuizClickHandle();
  expect(navigator.moves).toEqual([]);
  // This call also makes a new navigator the top-level one, so goBack moves that one and not the
  // navigator of the first page.
  const other = open({ selectCurrentCourseId: 3001, selectCurrentCourseDetails: series });
  other.callbacks.goBack();
  expect(other.told[0]).toMatchObject(["doUpdateRecentlyAccessedCourse", { courseId: 3001, bundleId: 0 }]);
  expect(other.navigator.moves).toEqual(["GO_BACK"]);
});

// Status 3 marks the failed request. The bundle's ID is set in all three rows, so the statuses
// alone decide what is fetched again. If both failed, the bundle is requested before the course.
test.each([
  ["a course in a bundle", 3, 2, [1002]],
  ["a bundle", 0, 3, [4002]],
  ["a bundle and its course", 3, 3, [4002, 1002]],
])("a retry repeats the failed request for %s", (_, courseStatus, bundleStatus, ids) => {
  const { callbacks, told } = open({
    selectCurrentBundleId: 4002,
    selectCurrentCourseFetchStatus: courseStatus,
    selectCurrentBundleFetchStatus: bundleStatus,
  });
  callbacks.errorCallbacks.onHandleRefresh();
  expect(told).toEqual(ids.map((id) => ["doFetchCourseDetails", id]));
});
