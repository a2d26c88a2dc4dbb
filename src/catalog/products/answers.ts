/*
 * Describes the server's responses from which product lists and prices are built. These are types
 * without runtime checks, so code that reads the optional fields has to handle both null and a
 * missing value. `CatalogAnswer` has the products, and `PricingsAnswer` has their default plans,
 * which are matched by product id.
 */
import type { EnrollmentState } from "@/core/enums";
import type { MemberAnswer } from "@/courses";

/** A product in the server's list. */
export type ProductAnswer = MemberAnswer &
  Pick<PlanAnswer, "price" | "discount_price" | "validity" | "end_date">;

export interface EnrolmentAnswer {
  course_id: number;
  activation_type?: EnrollmentState | null;
  /**
   * Serves as the end of the learner's access when the lists are built.
   */
  exam_date?: string | null;
  course: ProductAnswer;
}

export interface CategoryAnswer {
  id: number;
  category_name?: string | null;
  slug?: string | null;
  seo_description?: string | null;
  product_count?: number | null;
  /** JSON text with the ids of the category's products, by kind. */
  content_order?: string | null;
}

export interface CatalogAnswer {
  courses: ProductAnswer[];
  enrolled_courses: EnrolmentAnswer[];
  /**
   * If a course occurs twice, the price code in `pricing` uses the first entry.
   */
  in_app_purchases?:
    | { course_id: number; product_id?: string | null; price?: number | string | null }[]
    | null;
  category?: { category_list?: CategoryAnswer[] | null; category_order?: number[] | null } | null;
  segment?: {
    product_order?: Record<string, number[]> | null;
    segment?: { id: number; product_type?: unknown } | null;
  } | null;
}

/** The default pricing plan of a product. */
export interface PlanAnswer {
  id?: number;
  pricing_type?: string | null;
  price?: number | string | null;
  /**
   * The reduced price itself, not the amount saved. 0 means no discount.
   */
  discount_price?: number | string | null;
  validity?: number | null;
  end_date?: string | null;
  offer_start_date?: string | null;
  offer_end_date?: string | null;
  short_description?: string | null;
}

export interface PricingsAnswer {
  in_app_purchases?: { product_id?: string | null }[] | null;
  /**
   * The keys are product ids, not plan ids.
   */
  default_product_pricings?: Record<number, PlanAnswer> | null;
}
