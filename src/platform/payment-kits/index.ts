import { payWithCashfree } from "./cashfree";
import type { PaymentKits, RazorpayOrder } from "./contract";

export type { CashfreeOrder, KitError, RazorpayOrder } from "./contract";

let last = 0;

/**
 * A kit tells its answer to every payment that still waits, also to one for which it never opened. It belongs to the last
 * one alone.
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

/** Each kit is loaded when the first learner pays through it. */
export const paymentKits: PaymentKits = {
  razorpay: (order) => pay(payWithRazorpay(order)),
  cashfree: (order) => pay(payWithCashfree(order)),
};
