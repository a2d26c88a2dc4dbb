import type { PlanDetails } from "@/catalog";

// Server responses of the checkout. Any field can be missing.

/** Some servers send amounts as strings. */
export type Amount = number | string | null;

interface InvoiceAnswer {
  validity?: number | null;
  end_date?: string | null;
  course_access_type?: number;
  course_price?: Amount;
  discount_price?: Amount;
  coupon_discount?: Amount;
  tax_amount?: Amount;
  wallet_credits_used?: Amount;
  wallet_amount?: Amount;
  tier_discount?: Amount;
  paid_instalment_count?: Amount;
  total_instalment_count?: Amount;
  pricing_id?: number;
  pricing_type?: string;
}

interface CourseAnswer {
  id?: number;
  image_url?: string | null;
  title?: string;
  validity?: number | null;
  end_date?: string | null;
  course_type?: number;
  seo_title?: string;
  is_course_coupon_code_enabled?: boolean | number;
  currency?: number;
  new_course_access_type?: number;
}

/** A product, and its price with the chosen plan, coupon and wallet credits. */
export interface OrderDetailsAnswer {
  course?: CourseAnswer | null;
  /** Older servers send the currency in this field instead of in `course`. */
  currency?: number;
  amount_data?: { amount?: Amount; invoice_data?: InvoiceAnswer | null } | null;
  is_coupon_code_enabled?: boolean | number;
  gateway_id?: number;
  address_config?: number;
  is_dob_req?: boolean;
  is_pan_req?: boolean;
  is_gst_req?: boolean;
  checkout_settings?: {
    pan_verification?: boolean;
    user_consent?: boolean;
    consent_page_id?: number | string;
    consent_page?: { data?: string } | null;
  } | null;
  variable_prices?: PlanDetails[] | null;
}

export interface CredentialsAnswer {
  gateway_id?: number;
  merchant_key?: string;
  publishable_key?: string;
  hashValue?: string;
  client_id?: string;
  CHECKSUM?: string;
  PAY_REQUEST_ID?: string;
  account_number?: string;
  client_secret?: string;
  payment_session_id?: string;
  access_key?: string;
  api_key?: string;
  order_id?: string;
  redirect_url?: string;
  callback_url?: string;
  enc_data?: string;
  access_code?: string;
}

export interface OrderAnswer {
  id?: number;
  user_id?: number;
  course?: CourseAnswer;
  credentials?: CredentialsAnswer | null;
  is_coupon_code_enabled?: boolean | number;
  transaction_id?: string | number;
  invoice?: { amount?: Amount; invoice_data?: InvoiceAnswer } | null;
  user_access_type?: number;
  address_config?: number;
  currency?: number;
  amount?: number;
  coupon_code?: string;
  is_zelquo?: boolean;
  is_active_rebuy?: boolean;
  /** Sent only for free orders. */
  redirection_url?: string;
}

export interface CouponAnswer extends OrderDetailsAnswer {
  coupon_price?: Amount;
  message?: string;
}

/**
 * A verified payment. The data comes from the server, or from the URL of the school's web page to which gateways send
 * the learner after the payment (the status page).
 */
export interface VerificationAnswer {
  payment_time?: string;
  payment_date?: string;
  amount?: number | string;
  course_title?: string;
  receipt_number?: string;
  seo_title?: string;
  redirection_url?: string;
  /** Set only for free orders. */
  course_type?: number;
  paidPrice?: string;
  courseName?: string;
  courseTitle?: string;
  courseSeoTitle?: string;
  paymentDate?: string;
  paymentTime?: string;
  time?: string | number;
  receiptNumber?: string;
  status?: string;
  userPaymentSuccess?: boolean | string;
}
