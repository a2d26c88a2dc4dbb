import { SupportTypes } from "@/core/enums";
import type { SourceDetails } from "@/support";
import type { Checkout } from "../payment/useCheckout";

const supportType = SupportTypes.SUPPORT_TYPE_PAYMENT;

/** What support needs to know of an order. */
export function orderDetails({ app, orderSummaryData: order }: Checkout): SourceDetails {
  if (!order) return { supportType, title: "" };
  return {
    supportType,
    title: order.courseData.courseTitle ?? "",
    courseId: app.selectCurrentBundleId() || app.selectCurrentCourseId(),
    transactionId: order.transactionId,
  };
}

/** And of its payment, once the gateway has answered. */
export const paymentDetails = (checkout: Checkout): SourceDetails => ({
  ...orderDetails(checkout),
  courseId: checkout.orderSummaryData?.courseData.courseId,
  transactionId: checkout.paymentVerifyData?.receiptNumber,
});
