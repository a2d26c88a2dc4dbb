import { SupportTypes } from "@/core/enums";
import type { SourceDetails } from "@/support";
import type { Checkout } from "../payment/useCheckout";

const supportType = SupportTypes.SUPPORT_TYPE_PAYMENT;

/** The details about an order that are sent with a support ticket. */
export function orderDetails({ app, orderSummaryData: order }: Checkout): SourceDetails {
  if (!order) return { supportType, title: "" };
  return {
    supportType,
    title: order.courseData.courseTitle ?? "",
    courseId: app.selectCurrentBundleId() || app.selectCurrentCourseId(),
    transactionId: order.transactionId,
  };
}

/**
 * The details about a payment that are sent with a support ticket. Unlike in `orderDetails`, `transactionId` is the
 * number of the receipt.
 */
export const paymentDetails = (checkout: Checkout): SourceDetails => ({
  ...orderDetails(checkout),
  courseId: checkout.orderSummaryData?.courseData.courseId,
  transactionId: checkout.paymentVerifyData?.receiptNumber,
});
