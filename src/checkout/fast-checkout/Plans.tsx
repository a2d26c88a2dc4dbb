/*
 * Shows the plans of the product and lets the buyer switch between them. `sellsSubscriptions`
 * decides which of the two views the checkout renders: `PlanCard` with its dialogs, or the
 * full-screen `PlanList`. Neither keeps the choice itself. Both hand the price id to
 * `doSetCurrentPriceId` and read the chosen plan from the `checkout` they are given.
 */
import { getCustomerConfig } from "@/core/config";
import { SCHOOL_PRICING_MODELS } from "@/core/constants";
import { PricingPlanType } from "@/core/enums";
import { useStore } from "@/core/store";
import { getLocalisedCurrency } from "@/core/utils";
import { isTrialOver } from "@/courses";
import { Modal } from "@/ui-mobile/overlay";
import { PlanDialogs, usePlanChooser } from "@/ui-mobile/plans";
import { PricingPlanChangeCard } from "../parts/PricingPlanChangeCard";
import { PricingPlanSelectList } from "../parts/PricingPlanSelectList";
import { dueInstalment } from "../payment/prices";
import type { Checkout } from "../payment/useCheckout";

export const sellsSubscriptions = (): boolean =>
  getCustomerConfig().pricing_model === SCHOOL_PRICING_MODELS.SUBSCRIPTION_TYPE;

export function chosenPlan({ checkoutCourseData }: Checkout) {
  // Before the price has been fetched there is no pricing, so the list is empty and the result is
  // undefined.
  const { variablePrices = [], selctedVariablePrice } = checkoutCourseData.currentCoursePricing ?? {};
  return variablePrices.find((plan) => plan.priceId === selctedVariablePrice?.priceId);
}

/**
 * A plan without a `pricingType` counts as paid.
 */
const isPaid = ({ pricingType }: { pricingType?: string }) => pricingType !== PricingPlanType.FREE;

interface PlanCardProps {
  checkout: Checkout;
  /** True while a request or a payment is pending. The plan can't be changed then. */
  isBusy: boolean;
}

/** The chosen plan, with a dialog to choose another one. */
export function PlanCard({ checkout, isBusy }: PlanCardProps) {
  const chooser = usePlanChooser();
  const { app, checkoutCourseData, isCodeFromAffiliateUrl } = checkout;
  const { allCoursesDetails } = useStore("selectAllCoursesDetails");
  // A product that isn't in the store gives undefined, and then the plans aren't filtered.
  const product = allCoursesDetails[checkoutCourseData.courseId ?? 0]?.courseDetails;
  const listed = checkoutCourseData.currentCoursePricing?.variablePrices ?? [];
  // If the learner's trial or free plan for this product has expired, only paid plans are offered.
  const plans = product && isTrialOver(product) ? listed.filter(isPaid) : listed;
  // Searches the unfiltered list, so an expired free plan can still be shown as the current one
  // although `plans` no longer offers it.
  const plan = chosenPlan(checkout);
  // A single plan that isn't chosen leaves nothing to show. With two or more the card stays, so
  // that the buyer can pick one.
  if (!plan && plans.length < 2) return null;
  return (
    <>
      <PricingPlanChangeCard
        plan={plan}
        planCount={plans.length}
        isInstalmentDue={Boolean(dueInstalment(checkoutCourseData))}
        isCodeFromAffiliateUrl={isCodeFromAffiliateUrl}
        onChange={() => !isBusy && chooser.openList()}
        onExplain={chooser.explain}
      />
      <PlanDialogs
        plans={plans}
        currentPriceId={plan?.priceId}
        currency={getLocalisedCurrency()}
        chooser={chooser}
        onChoose={({ priceId = 0 }) => app.doSetCurrentPriceId(priceId)}
      />
    </>
  );
}

interface PlanListProps {
  checkout: Checkout;
  isOpen: boolean;
  onClose: () => void;
}

/**
 * If the school sells subscriptions, the checkout shows the plans in this full-screen list and doesn't render
 * `PlanCard`.
 */
export function PlanList({ checkout, isOpen, onClose }: PlanListProps) {
  // A plan without an id is sent as 0, which stands for the default price.
  const { app, checkoutCourseData } = checkout;
  return (
    <Modal visible={isOpen} isFullScreen onClose={onClose}>
      <PricingPlanSelectList
        variables={checkoutCourseData.currentCoursePricing?.variablePrices ?? []}
        currentPriceId={checkoutCourseData.currentCoursePricing?.selctedVariablePrice.priceId}
        onPress={({ priceId = 0 }) => app.doSetCurrentPriceId(priceId)}
        close={onClose}
      />
    </Modal>
  );
}
