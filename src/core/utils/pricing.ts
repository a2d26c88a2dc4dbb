import { PricingPlanValidityTye } from "@/core/enums";
import { formatDate, type TimeValue } from "./dates";

export interface PricingPlanValidity {
  validity_type?: string | null;
  validity?: number | string | null;
  end_date?: TimeValue | null;
}

/** The translation key of the text about a plan's validity, and the date or number of days to insert into the text. */
export const constructPricingValidity = (plan: PricingPlanValidity, now: number = Date.now()) =>
  plan.validity_type === PricingPlanValidityTye.FIXED
    ? { key: "planFixedValidity", value: formatDate(plan.end_date ?? now, "MMM DD, YYYY") }
    : { key: "planRelativeValidity", value: plan.validity };
