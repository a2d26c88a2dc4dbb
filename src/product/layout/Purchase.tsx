import type { SetVariablePriceSummary } from "@/catalog";
import { EnrollmentState, PricingPlanType } from "@/core/enums";
import type { CourseDetails } from "@/courses";
import { OtherPricingPlans, type PricingPlansProps, usePlanChooser } from "@/ui-mobile/plans";
import { PurchaseSection, type PurchaseSectionProps } from "@/ui-mobile/purchase";
import type { ProductViewProps } from "../page/model";

type Plans = Pick<PricingPlansProps<SetVariablePriceSummary>, "chooser" | "currency" | "onChoose">;

/** Returns the props for the list of a product's plans. Pressing a plan enrols the learner or opens the checkout. */
export function usePlans({ callbacks }: ProductViewProps): Plans {
  const chooser = usePlanChooser<SetVariablePriceSummary>();
  return {
    chooser,
    currency: callbacks.paymentCallbacks.getLocalisedCurrency(),
    onChoose: (plan) => {
      callbacks.paymentCallbacks.onSetVariablePricing(plan);
      callbacks.handleEnrollOrPurchaseToCourse(plan.priceId, plan.pricingType === PricingPlanType.FREE);
    },
  };
}

type Passed = "onViewportEnter" | "onViewportLeave" | "isFromCustomSalesDashboard";

interface PurchaseProps extends Pick<PurchaseSectionProps<SetVariablePriceSummary>, Passed> {
  view: ProductViewProps;
  /** The bundle that contains the course, if the bundle is sold instead of the course. */
  sold?: CourseDetails | null;
  /** Only set for a messenger group that the learner has joined. The purchase button then opens the group. */
  enrollmentState?: EnrollmentState;
  plans?: Plans;
}

export function Purchase({ view, sold, enrollmentState, plans, ...passed }: PurchaseProps) {
  const { data, callbacks, helper } = view;
  const courseData = sold ? { ...data.courseData, courseDetails: sold } : data.courseData;
  return (
    <PurchaseSection
      {...passed}
      data={{ ...data, courseData, enrollmentState }}
      callbacks={callbacks.paymentCallbacks}
      helper={helper}
      plans={plans}
    />
  );
}

const held: readonly (EnrollmentState | undefined)[] = [
  EnrollmentState.PURCHASED,
  EnrollmentState.FREE_PURCHASE,
];

/**
 * All plans of the product except the selected one, which is shown beside the main button. Renders nothing for learners
 * who have bought the product.
 */
export function OtherPlans({ view, plans }: { view: ProductViewProps; plans: Plans }) {
  const { courseData, courseAccessData } = view.data;
  const { coursePricing: pricing, courseDetails, bundleDetails, isSelectedPlanIsInstalment } = courseData;
  const state = (bundleDetails ?? courseDetails)?.enrollmentState;
  const isHeld = held.includes(state) && courseAccessData.isCoursePurchased;
  const isSold = courseAccessData.ownership === "yes" || courseAccessData.ownership === "no";
  if (!pricing || !isSold || isHeld || isSelectedPlanIsInstalment) return null;
  return (
    <OtherPricingPlans
      {...plans}
      plans={pricing.variablePrices}
      currentPriceId={pricing.selctedVariablePrice.priceId}
    />
  );
}
