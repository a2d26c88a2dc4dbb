/*
 * Checks the purchase rules, the charged price and the order of plans as plain functions, without
 * rendering anything. The cases for the rules start from a course that is sold on its own for a
 * one-time payment and change just what matters to them.
 */
import { pickPlans } from "@/ui-mobile/plans/planTexts";
import { chargedPrice } from "@/ui-mobile/product-page";
import type { PurchaseData, PurchaseMode } from "./models";
import { purchaseRules } from "./purchaseRules";

const free = {
  showEnrollButton: false,
  hasAccessToPlay: false,
  isCourseExpired: false,
  isCoursePrivate: false,
  isCourseAvailableForTrial: false,
  isUserActionBuyNotPurchased: false,
};

/**
 * The entries of `given` replace whole top-level fields, so `courseData: {}` also removes
 * `isSellIndividualEnabled`, and the course no longer counts as sold on its own. Access flags are
 * merged one by one instead, and must be passed in `access`, because `courseAccessData` is set
 * after `given`.
 */
function rules(given: object, access: object = {}, mode: PurchaseMode = "page") {
  const { buyLabel, isDisabled, notice } = purchaseRules(
    {
      schoolPricingModel: "one_time_payment",
      sharedIsUserLoggedIn: true,
      courseData: { courseDetails: { courseId: 1, courseType: 1 }, isSellIndividualEnabled: true },
      paymentData: { isEnrolling: false, showIosRedirectModal: false },
      paymentDataFetchStatus: 0,
      ...given,
      courseAccessData: { ...free, ...access },
    } as PurchaseData,
    mode,
  );
  return [buyLabel, isDisabled, notice];
}
const plansOnly = { schoolPricingModel: "subscription_type" };
const inBundle = (courseType: number) => ({
  courseData: { bundleDetails: { courseId: 2, courseType }, isSellIndividualEnabled: true },
});

// The rules run while this table is being built, so an exception in them stops the whole file from
// loading instead of failing one case. The same `courseData: {}` is refused for a one-time payment
// and in the mode "single", but not on the page of a school with plans. A learner who is already
// enrolled isn't refused, even if the group is private.
test.each([
  ["a course", rules({}), ["buyNow", false, undefined]],
  ["a bundle", rules(inBundle(3)), ["buyBundle", false, undefined]],
  ["a batch", rules(inBundle(17)), ["buyBatch", false, undefined]],
  ["a course in a plan", rules({ ...plansOnly, courseData: {} }), ["goPremium", false, undefined]],
  [
    "a course that isn't sold on its own",
    rules({ courseData: {} }),
    ["buyNow", true, "courseNotAvailableForPurchase"],
  ],
  [
    "a course that isn't sold on its own, in a school with plans",
    rules({ ...plansOnly, courseData: {} }, {}, "single"),
    ["buyNow", true, "courseNotAvailableForPurchase"],
  ],
  ["a private course", rules({}, { isCoursePrivate: true }), ["buyNow", true, "privateCourse"]],
  ["a course that has ended", rules({}, { isCourseExpired: true }), ["buyNow", true, "courseHasExpired"]],
  [
    "a private group that the learner is in",
    rules({ enrollmentState: 2, courseData: {} }, { isCoursePrivate: true }),
    ["goToDashboard", false, undefined],
  ],
])("the button of %s", (_, found, expected) => {
  expect(found).toEqual(expected);
});

const price = (actualPrice: number, discountPrice: number) => ({
  actualPrice,
  discountPrice,
  localizedActualPrice: `${actualPrice}`,
  localizedDiscountPrice: `${discountPrice}`,
});

// The selected plan's prices win over the product's, and an empty plan falls back to them. From
// 1000 to 875 is 12.5 percent, which is expected as 13. From 1000 to 998 is 0.2 percent, which is
// expected as 0 although 998 is still charged. A discount price of 0 means that there is no
// discount, not that the product is free.
test.each([
  [{ ...price(9, 0), selctedVariablePrice: price(1000, 875) }, ["875", 13]],
  [{ ...price(0, 0), selctedVariablePrice: price(1000, 0) }, ["1000", 0]],
  [{ ...price(1000, 0), selctedVariablePrice: price(1000, 998) }, ["998", 0]],
  [{ ...price(1000, 1000), selctedVariablePrice: {} }, ["1000", 0]],
])("the charged price and the discount of %j", (pricing, expected) => {
  const { text, percentage } = chargedPrice(pricing);
  expect([text, percentage]).toEqual(expected);
});

test("the default plan comes first, or is left out if the page already shows it", () => {
  const plans = [1, 2, 3, 4, 5].map((priceId) => ({ priceId, isDefaultPlan: priceId === 3 }));
  const idsOf = (options?: object) => pickPlans(plans, options).map(({ priceId }) => priceId);
  expect(idsOf()).toEqual([3, 1, 2, 4, 5]);
  // The default plan has to be dropped before the plans are counted. Cutting the list to three
  // first would leave just 1 and 2.
  expect(idsOf({ withoutDefault: true, count: 3 })).toEqual([1, 2, 4]);
});
