import { getLocalisedCurrency, reckoned } from "@/core/utils";
import type { CheckoutCourse } from "../models/paymentModels";

/** Adds the currency symbol. The amount isn't rounded, so that learners see exactly what they pay. */
export const money = (amount: number | string | null | undefined): string =>
  `${getLocalisedCurrency()} ${amount ?? 0}`;

export const unlessFree = (amount?: number | string | null): string => (amount ? money(amount) : "");

/** The formatted prices of a product. Prices with an empty text are not shown. */
export function pricesOf(course: CheckoutCourse) {
  const { coursePrice = 0, discountPrice, couponDiscount, walletCreditsUsed, amount } = course;
  const saved = discountPrice ? reckoned(coursePrice - discountPrice) : 0;
  const net = (discountPrice || coursePrice) - (couponDiscount ?? 0) - (walletCreditsUsed ?? 0);
  return {
    coursePrice: money(coursePrice),
    discountedPrice: saved > 0 ? money(saved) : "",
    couponPrice: unlessFree(couponDiscount),
    currentWalletCreditsUsed: walletCreditsUsed || "",
    taxAmount: unlessFree(course.invoice_data?.tax_amount),
    subTotal: money(Math.max(0, reckoned(net))),
    totalAmount: money(amount),
  };
}

/** The number of the next instalment. Undefined if the learner has paid none or all of them. */
export function dueInstalment({ paidInstalmentCount, totalInstalmentCount = 0 }: CheckoutCourse) {
  const isRunning = paidInstalmentCount && totalInstalmentCount > paidInstalmentCount;
  return isRunning ? paidInstalmentCount + 1 : undefined;
}
