import { mapPricingDetailsToCourse, type PlanDetails } from "@/catalog";

export interface ListedProduct {
  id: number;
  course_type?: number | null;
}

/** Fields that the server sends for the master plan, which includes all tiers, and for each tier. */
export interface PlanAnswer {
  id: number;
  title: string;
  description: string | null;
  course_type: number;
  image_url: string | null;
  is_reviews_enabled?: boolean;
  seo_description?: string | null;
  seo_page_title?: string | null;
  seo_title: string;
  short_description: string | null;
  end_date?: string | null;
}

export interface MasterAnswer extends PlanAnswer {
  no_of_faqs?: number | null;
  /** The first entry is the learner's purchase. The app ignores all other entries. */
  user_course_detail?: { exam_date?: string | null; bought_on?: string | null }[] | null;
}

export interface TierAnswer extends PlanAnswer {
  most_popular?: boolean | null;
  /** The end of the learner's access. Missing if the learner never bought the tier. */
  end_or_expiry_date?: string | null;
  courses?: ListedProduct[] | null;
}

export interface StoreEntry {
  course_id: number;
  product_id?: string | null;
}

/** `variable_pricings` contains the prices of each plan, by plan id. */
export interface PricesAnswer {
  subscription: { id: number };
  variable_pricings: Record<number, PlanDetails[] | null>;
}

export interface PlansAnswer {
  subscription: MasterAnswer;
  tiers: TierAnswer[];
  subscription_courses?: ListedProduct[] | null;
  in_app_purchases?: StoreEntry[] | null;
  amount_details?: { invoice_data?: { tier_discount?: number | null } | null } | null;
}

/**
 * Adds the prices to a plan. The default price becomes the price of the plan, and all other prices are listed in
 * `variable_prices`.
 */
function withPrices<Answer extends PlanAnswer>(answer: Answer, listed?: PlanDetails[] | null) {
  const plans = listed ?? [];
  const usual = plans.findLast((plan) => plan.is_default_plan);
  const variable_prices = plans.filter((plan) => !plan.is_default_plan);
  return { ...answer, ...mapPricingDetailsToCourse(usual), variable_prices };
}

/** Adds the prices to each tier, and leaves out tiers without a price. */
export function filterSubscriptionDataByVariablePrices(
  answer: PlansAnswer,
  { variable_pricings }: PricesAnswer,
) {
  const isPriced = ({ id }: TierAnswer) => Boolean(variable_pricings[id]);
  return {
    ...answer,
    subscription: withPrices(answer.subscription, variable_pricings[answer.subscription.id]),
    tiers: answer.tiers.filter(isPriced).map((tier) => withPrices(tier, variable_pricings[tier.id])),
  };
}

export type PricedPlans = ReturnType<typeof filterSubscriptionDataByVariablePrices>;
