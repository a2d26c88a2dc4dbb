/*
 * Converts the server's product and coupon responses into the models that the checkout works with.
 * Amounts go through one parser, which keeps "missing" (undefined) apart from 0. Missing or null
 * sections of a response are replaced by empty objects, so a sparse response yields a sparse model
 * instead of an exception.
 */
import { setVariablePriceData } from "@/catalog";
import type { CheckoutCourse, CouponData } from "../models/paymentModels";
import type { Amount, CouponAnswer, OrderDetailsAnswer } from "./answers";

/**
 * Returns undefined unless the whole string is a number. `Number` alone would read an empty string as 0, and
 * `parseFloat` would accept a string that only starts with digits.
 */
export function toAmount(sent?: Amount): number | undefined {
  // An empty or blank string becomes undefined here, and `Number(undefined)` is NaN. A null turns
  // into the text "null", which is NaN too. So "499.50" gives 499.5 and "0.0" gives 0, but
  // "4,248.00" gives undefined because of the comma.
  const amount = Number(String(sent).trim() || undefined);
  return Number.isFinite(amount) ? amount : undefined;
}

export function setDeepLinkUrlPriceId(
  { variable_prices }: OrderDetailsAnswer,
  priceId?: number | null,
): number | undefined {
  // A `priceId` of 0 or null counts as not chosen. If several plans are marked as default, the
  // last one wins; if none is, the result is undefined.
  return priceId || variable_prices?.findLast((plan) => plan.is_default_plan)?.id;
}

export function setCheckoutCourseData(answer: OrderDetailsAnswer, priceId?: number | null): CheckoutCourse {
  const course = answer.course ?? {};
  const settings = answer.checkout_settings ?? {};
  const invoice = answer.amount_data?.invoice_data ?? {};
  // Stored twice below, at the top level and in `invoice_data`, so both places get the same
  // fallback of 0.
  const courseAcessType = invoice.course_access_type || 0;
  // The validity is the one of the priced invoice, whereas the end date below is read from the
  // course.
  const { validity } = invoice;
  const coursePrice = toAmount(invoice.course_price);
  return {
    courseId: course.id,
    courseImage: course.image_url,
    courseTitle: course.title,
    coursePrice,
    validity,
    endDate: course.end_date,
    courseType: course.course_type,
    courseAcessType,
    courseSeoTitle: course.seo_title,
    isCouponCodeEnabled: answer.is_coupon_code_enabled,
    isCourseCouponCodeEnabled: course.is_course_coupon_code_enabled,
    amount: toAmount(answer.amount_data?.amount),
    invoice_data: {
      course_access_type: courseAcessType,
      course_price: coursePrice,
      tax_amount: toAmount(invoice.tax_amount),
      validity,
    },
    couponDiscount: toAmount(invoice.coupon_discount),
    gatewayId: answer.gateway_id,
    discountPrice: toAmount(invoice.discount_price),
    currency: course.currency,
    currentCoursePricing: {
      selctedVariablePrice: { priceId: setDeepLinkUrlPriceId(answer, priceId) },
      variablePrices: (answer.variable_prices ?? []).map((plan) =>
        setVariablePriceData(plan, plan.validity, { isListed: true }),
      ),
    },
    addressConfig: answer.address_config,
    walletCreditsUsed: toAmount(invoice.wallet_credits_used),
    paidInstalmentCount: toAmount(invoice.paid_instalment_count),
    totalInstalmentCount: toAmount(invoice.total_instalment_count),
    isDobRequired: answer.is_dob_req,
    isPanRequired: answer.is_pan_req,
    isGstinRequired: answer.is_gst_req,
    enablePanVerification: settings.pan_verification ?? false,
    enableCheckoutTermsAndConditions: settings.user_consent ?? false,
    termsAndConditionsPageId: settings.consent_page_id ?? "",
    termsAndConditionsDescription: settings.consent_page?.data ?? "",
  };
}

/**
 * Reads the discount of a coupon. A price that was calculated with the coupon contains the discount in `invoice_data`.
 * Otherwise, the discount is the `coupon_price` from the response to the coupon request.
 */
export function setCouponData(answer: CouponAnswer, couponCode?: string | null): CouponData | null {
  // Without a code there is no coupon, even if the response contains a discount.
  if (!couponCode) return null;
  const discount = toAmount(answer.amount_data?.invoice_data?.coupon_discount);
  // A discount of 0 is falsy and falls through to `coupon_price`. With a `coupon_discount` of 192
  // and a `coupon_price` of 1, the result is 192.
  if (discount) return { couponCode, couponPrice: discount, message: "successful" };
  return { couponCode, couponPrice: toAmount(answer.coupon_price), message: answer.message };
}
