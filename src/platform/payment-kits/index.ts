import { payWithCashfree } from "./cashfree";
import type { PaymentKits, RazorpayOrder } from "./contract";

export type { CashfreeOrder, KitError, RazorpayOrder } from "./contract";

let last = 0;

/**
 * An SDK sends its result to all pending payments, even to one whose checkout never opened. The result only belongs to
 * the latest payment.
 */
function pay<Answer>(payment: Promise<Answer>): Promise<Answer> {
  last += 1;
  const own = last;
  return new Promise((resolve, reject) => {
    payment.then(
      (answer) => own === last && resolve(answer),
      (error) => own === last && reject(error),
    );
  });
}

async function payWithRazorpay(order: RazorpayOrder) {
  const { default: checkout } = await import("react-native-razorpay");
  return checkout.open(order);
}

/** Each SDK is only loaded when a payment uses it. */
export const paymentKits: PaymentKits = {
  razorpay: (order) => pay(payWithRazorpay(order)),
  cashfree: (order) => pay(payWithCashfree(order)),
};
