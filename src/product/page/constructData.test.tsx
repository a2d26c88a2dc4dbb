/*
 * Checks how the page data follows from store values, route parameters and school settings. The
 * app's store is composed and rendered once to get a snapshot of its resting state. The tests then
 * lay a few values over that snapshot and call constructData directly, without running store
 * actions.
 */
import { render } from "@testing-library/react-native";
import { firstBundles } from "@/app/store/bundles";
import { laterBundles } from "@/app/store/laterBundles";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { fetchStatus } from "@/core/constants";
import { composeStore, StoreProvider, useStore } from "@/core/store";
import { constructData } from "./constructData";
import type { ProductPageData } from "./model";
import { type PageStore, pageNames } from "./storeNames";

// Replaces the device's network with one that is offline and never reports a change. The state is
// created inside the factory because Jest moves this call above the imports, where outer variables
// don't have their values yet.
jest.mock("@/platform/network", () => {
  const state = { type: "none", isConnected: false };
  return { network: { getState: async () => state, subscribe: () => () => undefined } };
});

let atRest: PageStore;
beforeAll(() => {
  jest.spyOn(console, "info").mockImplementation();
  const store = composeStore([...firstBundles({}), ...laterBundles()], { mayReact: () => false });
  // A hook can run only inside a component, so this one exists just to hand the snapshot out.
  const Reader = () => {
    atRest = useStore(...pageNames);
    return null;
  };
  render(
    <StoreProvider store={store}>
      <Reader />
    </StoreProvider>,
  );
});

/**
 * Later values win, so a test names only the fields that it is about.
 */
const build = (store: object = {}, params?: Record<string, string>) =>
  constructData({ ...atRest, ...store } as PageStore, params);

test("without a product, there are no details and no access", () => {
  const data = build();
  const { SHOW_TSERIES_ANAYTICS: showTestSeriesAnalytics } = getCustomerConfig();
  // Ownership isn't checked here, and the analytics flag comes from the school's settings, so both
  // are taken out. What remains has to be false without exception, including flags that are added
  // later.
  const { showTestSeriesAnalytics: shown, ownership: _, ...access } = data.courseAccessData;
  const { IDLE } = fetchStatus;
  expect(data).toMatchObject({ backText: "", courseFetchStatus: IDLE, bundleFetchStatus: IDLE });
  expect(Object.values(access).filter((flag) => flag !== false)).toEqual([]);
  expect(shown).toBe(showTestSeriesAnalytics);
  expect(data.courseData).toMatchObject({ courseDetails: null, bundleDetails: null, coursePricing: null });
  expect(data.courseData).toMatchObject({ currentLessonId: 0, courseSections: { sectionIds: [] } });
  // Without prices the answer is unknown, which is undefined and not false.
  expect(data.courseData.isSelectedPlanIsInstalment).toBeUndefined();
});

const plan = (priceId: number, pricingType: string) => ({ priceId, pricingType });
/**
 * Plan 2 is the one with instalments, so an ID of 2 gives true and an ID of 1 gives false.
 */
const renewedBy = (selectedPricingPlanId: number) => ({
  currentCourseDetails: { selectedPricingPlanId },
  currentCoursePricing: { variablePrices: [plan(1, "otp"), plan(2, "instalment")] },
});
const wantsToBuy = { sharedIsUserLoggedIn: true, autoEnrollmentData: { userEnrollActionType: 2 } };

test.each<[string, object, (data: ProductPageData) => unknown, unknown]>([
  ["renewed by instalments", renewedBy(2), ({ courseData }) => courseData.isSelectedPlanIsInstalment, true],
  [
    "renewed with a single payment",
    renewedBy(1),
    ({ courseData }) => courseData.isSelectedPlanIsInstalment,
    false,
  ],
  ["about to be bought", wantsToBuy, (data) => data.courseAccessData.isUserActionBuyNotPurchased, true],
  [
    "bought in the meantime",
    { ...wantsToBuy, userEnrollmentState: 2 },
    (data) => data.courseAccessData.isUserActionBuyNotPurchased,
    false,
  ],
  [
    "a free bundle",
    { currentBundleDetails: { courseId: 4003 }, isBundleFree: true },
    (data) => data.courseAccessData.isCourseFree,
    true,
  ],
])("the data of a product that is %s", (_, store, read, expected) =>
  expect(read(build(store))).toBe(expected),
);

const free = plan(1, "free");
/**
 * It comes second among the paid plans below, so its selection shows that the default flag counts
 * and not the position.
 */
const usual = { ...plan(3, "otp"), isDefaultPlan: true };

test.each([
  ["can be bought", [plan(2, "instalment"), usual], usual, { isCourseExpired: false, isCourseFree: false }],
  ["can't be got again if there is no paid plan", [], free, { isCourseExpired: true, isCourseFree: true }],
])("a product with an expired free plan %s", (_, variablePrices, selctedVariablePrice, expected) => {
  // The values still describe a free product that the learner has and could try. The expiry has to
  // outweigh them.
  const isOver = { isTrialOver: true, isCourseExpired: true, isCourseAvailableForTrial: true };
  const { courseAccessData, courseData } = build({
    ...isOver,
    userEnrollmentState: 2,
    showEnrollButton: true,
    currentCourseDetails: { courseId: 1002 },
    isCourseFree: true,
    currentCoursePricing: { variablePrices: [free, ...variablePrices], selctedVariablePrice: free },
  });
  expect(courseAccessData).toMatchObject({
    isCoursePurchased: false,
    isCourseEnrolled: false,
    isCourseAvailableForTrial: false,
    showEnrollButton: expected.isCourseFree,
    ...expected,
  });
  expect(courseData.coursePricing).toEqual({ variablePrices, selctedVariablePrice });
});

// Tax needs the value 2 in both settings, and the second and third rows each miss one. A
// combined_type school is in neither of the two pricing modes.
test.each([
  [{ pricing_model: "one_time_payment", tax: 2, CURRENCY: 2 }, [true, false, true]],
  [{ pricing_model: "subscription_type", tax: 2, CURRENCY: 1 }, [false, true, false]],
  [{ pricing_model: "combined_type", tax: 1, CURRENCY: 2 }, [false, false, false]],
] as const)("pricing and tax of a school with %j", (school, expected) => {
  // The settings stay in place after a row, but each row sets all three again, so the order of the
  // rows doesn't matter.
  replaceConfig({ customerConfig: { ...getCustomerConfig(), ...school } });
  const { isOTPMode, isSubscriptionMode, isTaxEnabled } = build();
  expect([isOTPMode, isSubscriptionMode, isTaxEnabled]).toEqual(expected);
});

test("the back button's label and the kind of product come from the route until the product has loaded", () => {
  expect(build({}, { backName: "Shelf", courseType: "3" })).toMatchObject({
    backText: "Shelf",
    courseType: 3,
  });
});
