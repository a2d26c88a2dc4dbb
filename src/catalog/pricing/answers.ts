import type { PlanAnswer, ProductAnswer } from "../products/answers";

/** A pricing plan that learners can choose for a product. */
export interface PlanDetails extends PlanAnswer {
  title?: string | null;
  instalment_count?: number;
  instalment_price?: number | null;
  validity_type?: string;
  recurring_duration?: number | string | null;
  discount_duration?: number | string | null;
  is_triall?: boolean;
  is_default_plan?: boolean;
  long_description?: string;
  allow_re_enroll?: boolean;
  pricing_plan_short_description?: string | null;
}

/** A product in the phone's app store that stands for one of the school's products. */
export interface InAppEntry {
  course_id?: number;
  product_id?: string | null;
  price?: number | string | null;
}

/** A product with all its pricing plans, from the request for a single product. */
export interface PricedProduct
  extends Pick<ProductAnswer, "id" | "price" | "discount_price" | "validity" | "end_date"> {
  in_app_purchases?: InAppEntry | null;
  variable_prices?: PlanDetails[] | null;
  renew_pricing_plan?: PlanDetails | null;
  allow_renew_plan?: boolean | number | null;
  default_pricing_id?: number | null;
}
