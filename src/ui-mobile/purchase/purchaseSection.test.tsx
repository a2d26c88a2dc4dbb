import { fireEvent, render, screen } from "@testing-library/react-native";
import { getOverallValidity, validityCheck } from "@/courses";
import { loadPageTexts } from "@/i18n";
import { usePlanChooser } from "@/ui-mobile/plans";
import { EnrollmentButton } from "./EnrollmentButton";
import type { PurchaseCallbacks, PurchaseData, PurchaseMode } from "./models";
import { PurchaseSection } from "./PurchaseSection";

beforeAll(loadPageTexts);

const selected = { priceId: 501, validity: 30, actualPrice: 900 };
const two = [selected, { priceId: 502, validity: 60 }];
const pricing = { actualPrice: 900, courseValidityDays: 90, selctedVariablePrice: selected };

interface Given {
  pricing?: object;
  access?: object;
  more?: object;
}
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

const callbacks = () =>
  ({
    ...{ addPurchaseListner: jest.fn(), removePurchaseListner: jest.fn(), onBuyNow: jest.fn() },
    ...{ checkSigninAndGoToCheckout: jest.fn(), checkSinginAndEnrolUserToCourse: jest.fn() },
    onResumePurchase: jest.fn((resume: () => void) => resume()),
  }) as unknown as jest.Mocked<PurchaseCallbacks>;

const withPlans = { schoolPricingModel: "combined_type" };

test.each<[string, Given, boolean, string | undefined, boolean]>([
  ["a school that sells single products", { pricing: { variablePrices: two } }, false, undefined, false],
  ["the other layout there", { pricing: { variablePrices: two } }, true, "Valid for 30 days", true],
  ["a school with plans", { more: withPlans }, false, "Valid for 90 days", false],
  [
    "a product without an end",
    { pricing: { courseValidityDays: 0 }, more: withPlans },
    false,
    undefined,
    false,
  ],
  [
    "plans without an end",
    { pricing: { courseValidityDays: 0, selctedVariablePrice: { priceId: 501 }, variablePrices: two } },
    true,
    undefined,
    true,
  ],
])("for how long something is sold: %s", (_, given, isFromCustomSalesDashboard, text, hasChoice) => {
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
  expect(screen.queryByText(/^Valid for/)?.props.children).toBe(text);
  expect(screen.queryAllByText("Change")).toHaveLength(hasChoice ? 1 : 0);
});

const resumed = { isUserActionBuyNotPurchased: true };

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
])("%s: %j reads %s", (mode, given, label, called) => {
  const calls = callbacks();
  render(<EnrollmentButton mode={mode} data={dataOf(given)} callbacks={calls} currentPriceId={501} />);
  fireEvent.press(screen.getByText(label));
  expect(calls[called]).toHaveBeenCalledTimes(1);
});

test.each<PurchaseMode>(["page", "bar"])("%s: the button buys by the plan whose price it shows", (mode) => {
  const calls = callbacks();
  render(<EnrollmentButton mode={mode} data={dataOf({})} callbacks={calls} />);
  fireEvent.press(screen.getByText("BUY NOW"));
  expect(calls.checkSigninAndGoToCheckout.mock.calls[0][2]).toBe(501);
});

test("a purchase goes on after signing in as a press on the button, by the plan that the page or the button knows", () => {
  const [page, single] = [callbacks(), callbacks()];
  const data = dataOf({ access: resumed, more: withPlans });
  render(<EnrollmentButton data={data} callbacks={page} currentPriceId={501} />);
  render(<EnrollmentButton mode="single" data={data} callbacks={single} currentPriceId={502} />);
  expect(page.checkSigninAndGoToCheckout.mock.calls[0][2]).toBeUndefined();
  expect(single.onBuyNow.mock.calls).toEqual([[null, 502]]);
});

test("what this device can't play is not sold on it", () => {
  const data = dataOf({ access: { currentCourseHasAccessToPlayOnCurrentDevice: false } });
  render(<EnrollmentButton data={data} callbacks={callbacks()} />);
  screen.getByText("This course is not available on Android device");
  expect(screen.queryAllByRole("button")).toHaveLength(0);
});
