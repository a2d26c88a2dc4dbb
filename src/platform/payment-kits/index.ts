import { payWithCashfree } from "./cashfree";
import type { PaymentKits } from "./contract";

export type { CashfreeOrder, KitError, PaymentKits, RazorpayOrder } from "./contract";

/** Each kit is loaded when the first learner pays through it. */
export const paymentKits: PaymentKits = {
  razorpay: async (order) => {
    const { default: checkout } = await import("react-native-razorpay");
    return checkout.open(order);
  },
  cashfree: payWithCashfree,
};
