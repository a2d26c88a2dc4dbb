/*
 * Renders the list of plans and the page of one plan with made-up views, and checks headings,
 * prices, buttons and callbacks. `viewOf` builds the view from the ids that the learner holds,
 * where 1 is the master plan and 5 and 6 are its tiers. Tests override single fields through
 * `more` and then read the screen by role or text. No store or server takes part, so a press is
 * checked by the mock callback that it reaches.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { fetchStatus } from "@/core/constants";
import { loadPageTexts } from "@/i18n";
import type { Plan } from "../plans/planFacts";
import type { SubscriptionsView } from "../plans/useSubscriptions";
import { SubscriptionPlan } from "../subscription-plans/SubscriptionPlan";
import { Subscription } from "./Subscription";

beforeAll(loadPageTexts);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const master: Plan = { id: 1, title: "Everything", courses: [41, 42] };
const usual = { localizedActualPrice: "₹600", actualPrice: 600, courseValidityDays: 365 };
/**
 * `more` is spread last, so a test can replace one of the usual fields. The empty selected price
 * stands for a learner who hasn't chosen a duration.
 */
const priceOf = (more: object = {}) => ({ ...usual, variablePrices: [], selctedVariablePrice: {}, ...more });

/** The data of a subscription screen. Tier 5 is the most popular one. */
function viewOf(held: number[], more: object = {}): SubscriptionsView {
  const tiersData = { 5: { id: 5, title: "Week", courses: [41] }, 6: { id: 6, title: "Weekend" } };
  // Holding `[1, 6]` gives subscribed tier 6, unsubscribed tier 5 and a subscribed master plan.
  // `more` comes last and can override even these derived fields.
  const data = {
    subscriptionFetchStatus: fetchStatus.SUCCESS,
    subscriptionDetails: { ...master, tiersData },
    subscribedTierIds: [5, 6].filter((id) => held.includes(id)),
    unSubscribedTierIds: [5, 6].filter((id) => !held.includes(id)),
    mostPopularPlanId: 5,
    isMasterPlanSubscribed: held.includes(1),
    pricing: { 1: priceOf(), 5: priceOf(), 6: priceOf() },
    currentCourseId: 0,
    customerConfig: {},
    ...more,
  };
  const names = ["navigateToSubscriptionPlans", "doSetVariablePrice", "onSubscribe"];
  const listeners = ["addPurchaseListner", "removePurchaseListner"];
  // Only the listed callbacks exist. A test that triggers another one must add its name here, as
  // the cast below hides the gap from the type checker.
  const callbacks = Object.fromEntries([...names, ...listeners].map((name) => [name, jest.fn()]));
  return { data, callbacks } as unknown as SubscriptionsView;
}

/**
 * The children of a heading can be one string or several pieces, so both forms are joined into one
 * text.
 */
const headings = () => screen.getAllByRole("heading").map(({ props }) => [props.children].flat().join(""));
const subscribe = () => screen.getAllByRole("button", { name: "SUBSCRIBE" });

// For the last row, tier 6 is held and tier 5 is still offered as popular. Nothing is left for the
// other plans, because the master plan is held too, so their heading is missing.
test.each([
  ["nothing", [], ["Popular Plan", "Other Premium Plans"]],
  ["the most popular plan", [5], ["All Plans", "Premium Plans"]],
  ["all tiers", [5, 6], ["All Plans", "Premium Plans"]],
  ["everything", [1, 6], ["All Plans", "Popular Plan"]],
])("with %s bought, the screen shows the learner's own plans before the others", (_, held, expected) => {
  render(<Subscription {...viewOf(held)} />);
  expect(headings().filter((text) => text.includes("Plan"))).toEqual(expected);
});

test("a card shows the price that was chosen, and opens its plan even if subscribing is disabled", () => {
  // This price belongs to the master plan, which is held in the first render and therefore isn't
  // offered. Its amount and end date are checked after the second render, where nothing is held.
  const chosen = { priceId: 7, localizedActualPrice: "₹90", courseEndDate: "2025-01-05" };
  const pricing = { 1: priceOf({ selctedVariablePrice: chosen }), 5: priceOf({ courseValidityDays: 1 }) };
  const view = viewOf([1, 6], { pricing, isMasterPlanSubscribed: true });
  render(<Subscription {...view} />);
  screen.getByText("1 Day validity");
  expect(subscribe()[0]).toBeDisabled();
  fireEvent.press(screen.getByText("Week"));
  // The title is undefined because the sample tiers have no `seoTitle`.
  expect(view.callbacks.navigateToSubscriptionPlans).toHaveBeenCalledWith(undefined, 5);
  screen.rerender(<Subscription {...viewOf([], { pricing })} />);
  screen.getByText("Expires On Jan 05, 2025");
  screen.getByText("₹90");
});

describe("the page of a plan", () => {
  const season = { priceId: 7, validity: 90, localizedActualPrice: "₹200", actualPrice: 200 };
  // Opens the page with a default price of 365 days and one variable price of 90 days. It returns
  // the callbacks, so that a test can check what a press has called.
  const open = (plan: object, selctedVariablePrice: object = {}, more: object = {}) => {
    const price = priceOf({ variablePrices: [season], selctedVariablePrice });
    const details = { currentSubscriptionDetails: plan, currentSubscriptionPricing: price, ...more };
    const view = viewOf([], details);
    render(<SubscriptionPlan {...view} />);
    return view.callbacks;
  };

  test("lists the default duration with the others, and subscribes to the selected one", () => {
    const { doSetVariablePrice, onSubscribe } = open({ id: 5 }, season);
    expect(screen.getByRole("radio", { name: "90 Days validity" })).toBeChecked();
    fireEvent.press(subscribe()[0]);
    expect(onSubscribe).toHaveBeenCalledWith(5, 7);
    fireEvent.press(screen.getByRole("radio", { name: "365 Days validity" }));
    // The default duration isn't among the variable prices, so the page has to offer it as an
    // extra choice, with price id 0.
    expect(doSetVariablePrice).toHaveBeenCalledWith(expect.objectContaining({ priceId: 0 }), 5);
  });

  test.each([
    ["has ended", { id: 5, endDate: "2025-01-05" }, {}],
    ["is part of what the learner has", { id: 5 }, { isMasterPlanSubscribed: true }],
  ])("disables the subscribe button if the plan %s", (_, plan, more) => {
    open(plan, {}, more);
    expect(subscribe()[0]).toBeDisabled();
  });

  test("has no subscribe button for an unknown plan", () => {
    open({});
    expect(screen.queryByRole("button", { name: "SUBSCRIBE" })).toBeNull();
  });
});
