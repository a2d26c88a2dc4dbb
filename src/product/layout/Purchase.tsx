import type { SetVariablePriceSummary } from "@/catalog";
import type { CourseDetails } from "@/courses";
import { EnrollmentState, PricingPlanType } from "@/ui-mobile/enums";
import { OtherPricingPlans, type PricingPlansProps, usePlanChooser } from "@/ui-mobile/plans";
import { PurchaseSection, type PurchaseSectionProps } from "@/ui-mobile/purchase";
import type { ProductViewProps } from "../page/model";

type Plans = Pick<PricingPlansProps<SetVariablePriceSummary>, "chooser" | "currency" | "onChoose">;

/** The ways to pay for a product, of which a press takes one: it enrols, or leads to the checkout. */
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
  /** What is sold, where that is not the course in view: the bundle around it. */
  sold?: CourseDetails | null;
  /** Of a course that is sold on its own. A learner who has it gets a button that opens it. */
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

/** Further ways to pay than the one beside the button; nothing for those who have the product. */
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
