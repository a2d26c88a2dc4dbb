/*
 * Checks what a learner sees and can press: the prices on a card and in the details, the closing
 * of the list after a choice, and the contrast of the header's title. `Plans` joins the short list
 * and the dialogs through the real chooser, so a press in one can open the other. The prices are
 * compared as finished texts, so a changed translation can break these tests.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { StyleSheet, View } from "react-native";
import { loadPageTexts } from "@/i18n";
import { ColorThemeProvider, contrast, getDarkColorTheme } from "@/ui-mobile/theme";
import type { Plan } from "./models";
import { OtherPricingPlans, PlanDialogs } from "./PricingPlans";
import { SubscriptionTopCard } from "./SubscriptionTopCard";
import { usePlanChooser } from "./usePlanChooser";

beforeAll(loadPageTexts);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The amounts agree with each other: 2000 less 500 is 1500, and 500 is 25% of 2000.
 */
const oneTime: Plan = {
  ...{ priceId: 1, title: "Full access", pricingType: "otp", isDefaultPlan: true },
  ...{ actualPrice: 2000, discountPrice: 1500, discountedPrice: 500, discountPercentage: 25 },
  ...{ payableAmount: 1500, formattedValidity: { key: "planRelativeValidity", value: 365 } },
};
const inParts: Plan = {
  ...{ priceId: 2, title: "Step by step", pricingType: "instalment", actualPrice: 3000 },
  ...{ InstallmentCount: 3, instalmentPrice: 1000, recurringDuration: 30 },
};
/**
 * Has neither an instalment amount nor an interval, so no text about instalments may appear.
 */
const halfKnown: Plan = { priceId: 3, title: "Half known", pricingType: "instalment", actualPrice: 900 };
const free: Plan = { priceId: 4, title: "Look around", pricingType: "free", actualPrice: 0 };

function Plans({ plans, onChoose }: { plans: Plan[]; onChoose: (plan: Plan) => void }) {
  // Both components get the same chooser, otherwise a press in the list wouldn't open a dialog. Id
  // 1 marks `oneTime` as selected.
  const given = { chooser: usePlanChooser(), currency: "₹", currentPriceId: 1, plans, onChoose };
  return (
    <>
      <OtherPricingPlans {...given} />
      <PlanDialogs {...given} />
    </>
  );
}

/**
 * Collects the texts about prices in the order of the tree and drops others, such as "Details".
 * `children` may be an array of pieces, so they are joined before the filter.
 */
const texts = () =>
  screen
    .queryAllByText(/./)
    .map(({ props }) => [props.children].flat().join(""))
    .filter((text) => /₹|%|FREE|\/\(/.test(text));

test.each<[string, Plan, string[], string[]]>([
  [
    "a discounted plan",
    oneTime,
    ["₹ 1,500", "₹ 2,000", "25% off"],
    [": ₹ 2,000", ": ₹ 500 (25%)", ": ₹ 1,500"],
  ],
  [
    "a plan with instalments",
    inParts,
    ["₹ 3,000", "/(1000 every 30 Days)"],
    [": ₹ 1,000 x 3", ": ₹ 3,000/(1000 every 30 Days)"],
  ],
  ["an instalment plan without amounts", halfKnown, ["₹ 900"], [": ₹ 900"]],
])("the card and the details show the price of %s", (_, plan, onCard, inFull) => {
  // The product's page shows the default plan itself, so the list must leave it out.
  const own = { ...free, priceId: 9, isDefaultPlan: true };
  render(<Plans plans={[own, { ...plan, isDefaultPlan: false }]} onChoose={jest.fn()} />);
  expect(texts()).toEqual(onCard);
  fireEvent.press(screen.getByText("Details"));
  // The details put " : " before each value, hence the added space. Other price texts may be in
  // the tree too, so the expected ones need only be included.
  expect(texts()).toEqual(expect.arrayContaining(inFull.map((text) => ` ${text}`)));
  expect(texts().join()).not.toContain("NaN");
});

test("selecting a plan in the list of all plans closes the list", () => {
  const choose = jest.fn();
  render(<Plans plans={[inParts, oneTime, free, halfKnown]} onChoose={choose} />);
  fireEvent.press(screen.getByText("View All"));
  // The selected plan is the default one, which the short list leaves out, so this text exists
  // only while the dialog is open.
  screen.getByText("SELECTED");
  // The short list has three plans and the dialog four. The free plan has no details in either,
  // which leaves 2 + 3 = 5.
  expect(screen.getAllByText("Details")).toHaveLength(5);
  // The dialogs come after the short list, so the last button belongs to the dialog.
  fireEvent.press(screen.getAllByText("ENROLL FOR FREE").at(-1) as never);
  expect(choose).toHaveBeenCalledWith(free);
  expect(screen.queryByText("SELECTED")).toBeNull();
});

test.each([
  [
    "a school's primary colours that run from dark to light in dark mode",
    {
      "color-primary-100": "#0C3B39",
      "color-primary-200": "#115552",
      "color-primary-700": "#A8ECE4",
      "color-primary-900": "#E7FBF8",
    },
  ],
  ["the standard primary colours", undefined],
])("the title of a plan's page is readable with %s", (_, colors) => {
  const nothing = jest.fn();
  render(
    <ColorThemeProvider theme={getDarkColorTheme(colors)}>
      <SubscriptionTopCard
        title="Evening college"
        customerConfig={{}}
        navigateBack={nothing}
        navigateToSignIn={nothing}
        onSignOut={nothing}
      />
    </ColorThemeProvider>,
  );
  // Without a `source` the header's ground is a plain `View` with the background colour. It must
  // stay the first `View` in the tree to be found here.
  const { backgroundColor } = StyleSheet.flatten(screen.UNSAFE_root.findAllByType(View)[0].props.style);
  const { color } = StyleSheet.flatten(screen.getByText("Evening college").props.style);
  expect(contrast(color, String(backgroundColor))).toBeGreaterThan(4.5);
});
