import { formatDate } from "@/core/utils";
import type { OrderSummaryData, VerifyData } from "../models/fastCheckoutModels";
import type { VerificationAnswer } from "./answers";

const INVALID = "Invalid date";

const inWords = (time: string | number | Date, pattern: string) => formatDate(time, pattern) || INVALID;
const longDate = (day: string | number | Date) => inWords(day, "MMMM D, YYYY");
const shortTime = (time: string | number | Date) => inWords(time, "h:mm A");

const toNumber = (amount?: number | string): number | undefined => {
  const number = Number.parseFloat(String(amount));
  return Number.isNaN(number) ? undefined : number;
};

function timeOf({ time, payment_time }: VerificationAnswer): string {
  const raw = time || payment_time;
  if (!raw) return shortTime(new Date());
  const text = shortTime(raw);
  return text === INVALID ? String(raw) : text;
}

/**
 * Converts a receipt. It comes from the server, or from the URL of the web page that the learner sees after a payment.
 * The two sources have different field names.
 */
export const setSuccessVerifyData = (answer: VerificationAnswer): Partial<VerifyData> => ({
  amount: answer.paidPrice || toNumber(answer.amount),
  courseTitle: answer.courseName || answer.course_title,
  paymentDate: longDate(answer.paymentDate || answer.payment_date || new Date()),
  paymentTime: timeOf(answer),
  receiptNumber: answer.receiptNumber || answer.receipt_number,
  seoTitle: answer.seo_title || answer.courseSeoTitle || "",
  redirectionUrl: answer.redirection_url,
  isAdmin: Boolean(answer.redirection_url),
});

/**
 * If a receipt lacks fields, their values are taken from the order. Without the order's amount, the receipt would show
 * a price of 0.
 */
export const completeReceipt = (
  told: Partial<VerifyData> | null,
  order: OrderSummaryData | null,
  courseTitle?: string,
): Partial<VerifyData> => ({
  ...told,
  amount: told?.amount ?? order?.checkoutPriceDetails.amountPayable,
  courseTitle: told?.courseTitle || courseTitle,
  receiptNumber: told?.receiptNumber || String(order?.transactionId ?? ""),
});

/** The known details of a payment that could not be verified. */
export function setFailedVerifyData(
  order: OrderSummaryData | null | undefined,
  payload: VerificationAnswer | null | undefined,
  userPaymentSuccess: boolean,
): Partial<VerifyData> | null {
  const now = new Date();
  if (order)
    return {
      amount: order.checkoutPriceDetails.amountPayable,
      courseTitle: order.courseData.courseTitle,
      paymentDate: longDate(now),
      paymentTime: shortTime(now),
      receiptNumber: order.transactionId as string,
      status: "",
      userPaymentSuccess,
    };
  if (!payload) return null;
  const { paymentDate } = payload;
  return {
    amount: payload.paidPrice || toNumber(payload.amount) || 0,
    courseTitle: payload.courseName || payload.course_title || payload.courseTitle || "",
    paymentDate: longDate(paymentDate && paymentDate !== "undefined" ? paymentDate : now),
    paymentTime: payload.paymentTime || shortTime(payload.time || now),
    receiptNumber: payload.receiptNumber || payload.receipt_number || "",
    status: payload.status || "",
    userPaymentSuccess: payload.userPaymentSuccess || false,
  };
}
