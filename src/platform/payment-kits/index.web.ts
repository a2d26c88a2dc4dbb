import { exposeControls, isRemoteControlled } from "../simulated-device";
import type { KitError, PaymentKits } from "./contract";

export type { CashfreeOrder, KitError, RazorpayOrder } from "./contract";

const unsupported: KitError = { code: "unsupported", message: "Payments are made on the phone" };
const controls = exposeControls("paymentKits", {
  opened: [],
  refusal: isRemoteControlled ? null : unsupported,
  isSilent: false,
});

/** The SDKs only exist on phones. In browsers, tests set the result of a payment. */
async function pay<Answer>(kit: keyof PaymentKits, order: object, answer: Answer): Promise<Answer> {
  controls.opened.push({ kit, order });
  if (controls.isSilent) return new Promise(() => undefined);
  if (controls.refusal) throw controls.refusal;
  return answer;
}

export const paymentKits: PaymentKits = {
  razorpay: (order) => pay("razorpay", order, { razorpay_payment_id: `pay_${order.order_id}` }),
  cashfree: (order) => pay("cashfree", order, { orderId: order.orderId }),
};
