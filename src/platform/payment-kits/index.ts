import { NativeModules } from "react-native";
import { payWithCashfree } from "./cashfree";
import type { KitError, PaymentKits } from "./contract";

export type { CashfreeOrder, EasebuzzOrder, KitError, PaymentKits, RazorpayOrder } from "./contract";

const unsupported = { message: "This app has no such checkout" } satisfies KitError;

/** Each kit is loaded when the first learner pays through it. */
export const paymentKits: PaymentKits = {
  razorpay: async (order) => {
    const { default: checkout } = await import("react-native-razorpay");
    return checkout.open(order);
  },
  cashfree: payWithCashfree,
  easebuzz: async (order) => {
    const kit = NativeModules.EasebuzzCheckout as { open?: PaymentKits["easebuzz"] } | undefined;
    if (!kit?.open) throw unsupported;
    return kit.open(order);
  },
};
