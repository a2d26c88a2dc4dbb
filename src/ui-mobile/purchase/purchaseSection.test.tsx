/*
 * Renders the purchase section and its button with mocked callbacks, and checks what the learner
 * sees and which callback a press reaches. `dataOf` builds the product data from a few overrides,
 * and `callbacks` supplies fresh mocks, so calls counted in one test don't leak into another. The
 * validity helpers and the plan chooser are the real ones, so the expected texts depend on them
 * too.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { getOverallValidity, validityCheck } from "@/courses";
import { loadPageTexts } from "@/i18n";
import { usePlanChooser } from "@/ui-mobile/plans";
import { EnrollmentButton } from "./EnrollmentButton";
import type { PurchaseCallbacks, PurchaseData, PurchaseMode } from "./models";
import { PurchaseSection } from "./PurchaseSection";

// The tests look up buttons and notices by their English text, so the translations must be loaded
// before the first render.
beforeAll(loadPageTexts);

/**
 * The plan's 30 days differ from the product's 90 on purpose, so the text on the screen shows
 * which of the two was used.
 */
const selected = { priceId: 501, validity: 30, actualPrice: 900 };
const two = [selected, { priceId: 502, validity: 60 }];
const pricing = { actualPrice: 900, courseValidityDays: 90, selctedVariablePrice: selected };

interface Given {
  pricing?: object;
  access?: object;
  more?: object;
}
/**
 * Pricing and access are merged field by field, while `more` replaces whole top-level fields.
 * `ownership` is left out: as it is then neither "awaited" nor "unknown", the button goes straight
 * to the sale buttons.
 */
const dataOf = ({ pricing: price, access, more }: Given): PurchaseData =>
  ({
    schoolPricingModel: "one_time_payment",
    sharedIsUserLoggedIn: true,
    courseData: {
      courseDetails: { courseId: 1, courseType: 1 },
      coursePricing: { ...pricing, variablePrices: [selected], ...price },
      isSellIndividualEnabled: true,
    },
    courseAccessData: { showEnrollButton: false, ...access },
    paymentData: { isEnrolling: false, showIosRedirectModal: false },
    ...more,
  }) as unknown as PurchaseData;

/**
 * `onResumePurchase` runs the function it gets at once, so a resumed purchase reaches the checkout
 * mock during the render, without a press.
 */
const callbacks = () =>
  ({
    ...{ addPurchaseListner: jest.fn(), removePurchaseListner: jest.fn(), onBuyNow: jest.fn() },
    ...{ checkSigninAndGoToCheckout: jest.fn(), checkSinginAndEnrolUserToCourse: jest.fn() },
    onResumePurchase: jest.fn((resume: () => void) => resume()),
  }) as unknown as jest.Mocked<PurchaseCallbacks>;

const withPlans = { schoolPricingModel: "combined_type" };

// The columns after the name are the data, whether the sales layout is used, the expected validity
// text and whether "Change" is shown. The first two rows share their data: the layout flag alone
// makes the row with the validity appear.
test.each<[string, Given, boolean, string | undefined, boolean]>([
  ["a school with one-time payments", { pricing: { variablePrices: two } }, false, undefined, false],
  [
    "a school with one-time payments, in the sales layout",
    { pricing: { variablePrices: two } },
    true,
    "Valid for 30 days",
    true,
  ],
  ["a school with plans", { more: withPlans }, false, "Valid for 90 days", false],
  [
    "a product without a limit",
    { pricing: { courseValidityDays: 0 }, more: withPlans },
    false,
    undefined,
    false,
  ],
  [
    "plans without a limit",
    { pricing: { courseValidityDays: 0, selctedVariablePrice: { priceId: 501 }, variablePrices: two } },
    true,
    undefined,
    true,
  ],
])("validity and plan button for %s", (_, given, isFromCustomSalesDashboard, text, hasChoice) => {
  // `usePlanChooser` is a hook and may only be called while a component renders, hence this
  // wrapper.
  const Section = () => (
    <PurchaseSection
      {...{ isFromCustomSalesDashboard }}
      data={dataOf(given)}
      callbacks={callbacks()}
      helper={{ getOverallValidity, validityCheck }}
      plans={{ chooser: usePlanChooser(), currency: "₹", onChoose: jest.fn() }}
    />
  );
  render(<Section />);
  // Without a match the query returns null, and the optional chaining turns that into the
  // undefined that the table expects.
  expect(screen.queryByText(/^Valid for/)?.props.children).toBe(text);
  expect(screen.queryAllByText("Change")).toHaveLength(hasChoice ? 1 : 0);
});

const resumed = { isUserActionBuyNotPurchased: true };

// The last column names the callback that a press must reach. Labels for buying are in upper case
// because the button converts them, whereas those for enrolling and for an overdue payment are
// shown as translated. With access to play, the player offers buying even though
// `showEnrollButton` is set.
test.each<[PurchaseMode, Given, string, keyof PurchaseCallbacks]>([
  ["page", {}, "BUY NOW", "checkSigninAndGoToCheckout"],
  ["bar", { access: { showEnrollButton: true } }, "Enroll Now", "checkSinginAndEnrolUserToCourse"],
  ["single", { more: withPlans }, "BUY NOW", "onBuyNow"],
  ["player", { more: { instalmentDueExpired: true } }, "Pay Now", "checkSigninAndGoToCheckout"],
  [
    "player",
    { access: { showEnrollButton: true, hasAccessToPlay: true } },
    "BUY NOW",
    "checkSigninAndGoToCheckout",
  ],
  [
    "player",
    { access: { showEnrollButton: true }, pricing: { actualPrice: 0 } },
    "Enroll For Free",
    "checkSinginAndEnrolUserToCourse",
  ],
])('in the mode "%s" with %j, the button is labelled %s', (mode, given, label, called) => {
  const calls = callbacks();
  render(<EnrollmentButton mode={mode} data={dataOf(given)} callbacks={calls} currentPriceId={501} />);
  // `getByText` throws unless exactly one element has the label, so a missing or doubled button
  // also fails here.
  fireEvent.press(screen.getByText(label));
  expect(calls[called]).toHaveBeenCalledTimes(1);
});

// No `currentPriceId` is passed, so the id has to come from the selected plan in the pricing. The
// price id is the third argument of the checkout callback, hence index 2.
test.each<PurchaseMode>(["page", "bar"])("%s: the button buys the plan whose price is shown", (mode) => {
  const calls = callbacks();
  render(<EnrollmentButton mode={mode} data={dataOf({})} callbacks={calls} />);
  fireEvent.press(screen.getByText("BUY NOW"));
  expect(calls.checkSigninAndGoToCheckout.mock.calls[0][2]).toBe(501);
});

test("a purchase that was started before signing in continues with the same plan", () => {
  const [page, single] = [callbacks(), callbacks()];
  const data = dataOf({ access: resumed, more: withPlans });
  render(<EnrollmentButton data={data} callbacks={page} currentPriceId={501} />);
  render(<EnrollmentButton mode="single" data={data} callbacks={single} currentPriceId={502} />);
  // On the page, the id 501 is deliberately not passed on: undefined tells the checkout to
  // continue with the plan stored when "Buy" was pressed. The mode "single" passes its own id
  // instead.
  expect(page.checkSigninAndGoToCheckout.mock.calls[0][2]).toBeUndefined();
  expect(single.onBuyNow.mock.calls).toEqual([[null, 502]]);
});

// The flag must be exactly false to block the sale. In the other tests it is undefined, and the
// buttons appear.
test("a course that can't be played on this device can't be bought on it", () => {
  const data = dataOf({ access: { currentCourseHasAccessToPlayOnCurrentDevice: false } });
  render(<EnrollmentButton data={data} callbacks={callbacks()} />);
  screen.getByText("This course is not available on Android device");
  expect(screen.queryAllByRole("button")).toHaveLength(0);
});
