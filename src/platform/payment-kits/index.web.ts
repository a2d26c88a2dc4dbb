import { isFed, openFeed } from "../feed";
import type { KitError, PaymentKits } from "./contract";

export type { CashfreeOrder, KitError, RazorpayOrder } from "./contract";

const unsupported: KitError = { code: "unsupported", message: "Payments are made on the phone" };
const feed = openFeed("paymentKits", { opened: [], refusal: isFed ? null : unsupported, isSilent: false });

/** The SDKs only exist on phones. In browsers, tests set the result of a payment. */
async function pay<Answer>(kit: keyof PaymentKits, order: object, answer: Answer): Promise<Answer> {
  feed.opened.push({ kit, order });
  if (feed.isSilent) return new Promise(() => undefined);
  if (feed.refusal) throw feed.refusal;
  return answer;
}

export const paymentKits: PaymentKits = {
  razorpay: (order) => pay("razorpay", order, { razorpay_payment_id: `pay_${order.order_id}` }),
  cashfree: (order) => pay("cashfree", order, { orderId: order.orderId }),
};
