import { getCustomerConfig, isSwitchedOn } from "@/core/config";
import { CASHFREE_NOT_WHITELABELED } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import { showToast } from "@/core/services";
import { t } from "@/i18n";
import { type AppPhase, appState } from "@/platform/app-state";
import { type KitError, paymentKits } from "@/platform/payment-kits";
import { alert } from "@/ui-mobile/overlay";
import type { OrderSummaryData } from "../models/fastCheckoutModels";

export interface GatewayBuyer {
  id: number;
  name?: string | null;
  email?: string | null;
  mobile?: string | null;
  /** The region (`state` in the buyer's address) that the tax depends on. */
  state: string;
}

export interface CheckoutColours {
  primary: string;
  text: string;
  secondaryText: string;
}

/** Gateways expect amounts in the smallest unit of the currency, as integers. */
const inSmallestUnit = (amount: number) => Math.round(amount * 100);
const isSandbox = () => isSwitchedOn(getCustomerConfig().enable_sandbox_payment);

/** Razorpay's error code for an unsupported device. */
const UNSUPPORTED = 6;

export async function payWithRazorpay(order: OrderSummaryData, buyer: GatewayBuyer, theme: CheckoutColours) {
  try {
    return await paymentKits.razorpay({
      key: order.gatewayCredentials.merchantKey,
      amount: inSmallestUnit(order.checkoutPriceDetails.amountPayable),
      name: getCustomerConfig().NAME ?? "",
      description: order.courseData.courseTitle,
      image: { uri: "logo" },
      prefill: { name: buyer.name, email: buyer.email, contact: buyer.mobile },
      theme: { color: theme.primary },
      order_id: order.razorPayAndHdfcOrderId,
      notes: {
        transaction_id: order.transactionId,
        user_id: buyer.id,
        course_id: order.courseData.courseId,
        state: buyer.state,
        name: buyer.name,
      },
    });
  } catch (error) {
    if ((error as KitError).code === UNSUPPORTED)
      alert("Sorry! RazorpayCheckout is not supported in this device");
    KvoLogger.error("RazorpayCheckout", "open error", JSON.stringify(error));
    throw error;
  }
}

export async function payWithCashfree(order: OrderSummaryData, { primary, ...texts }: CheckoutColours) {
  try {
    return await paymentKits.cashfree({
      sessionId: order.gatewayCredentials.sessionId,
      orderId: String(order.orderId),
      isSandbox: isSandbox(),
      theme: { color: primary, textColor: texts.text, secondaryTextColor: texts.secondaryText },
    });
  } catch (error) {
    const { code, message } = error as KitError;
    if (code === CASHFREE_NOT_WHITELABELED) showToast(t("payment:cashFreeWhiteLabledError"));
    // An error without a code means that the SDK never opened. Errors with a code were already shown by the
    // SDK itself.
    else if (!code && message) showToast(message);
    throw error;
  }
}

const PATIENCE_MS = 20_000;

/**
 * Resolves to undefined if the payment SDK hasn't responded after the app has been in the foreground for
 * `PATIENCE_MS`. The learner has then left the payment page, because the app stays in the background while
 * this page is open. The caller has to ask the server whether the learner has paid.
 */
export function unlessSilent<Answer>(payment: Promise<Answer>): Promise<Answer | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stop: () => void = () => undefined;
  const silence = new Promise<undefined>((resolve) => {
    const follow = (phase: AppPhase) => {
      clearTimeout(timer);
      if (phase === "active") timer = setTimeout(() => resolve(undefined), PATIENCE_MS);
    };
    stop = appState.subscribe(follow);
    follow(appState.getPhase());
  });
  return Promise.race([payment, silence]).finally(() => {
    stop();
    clearTimeout(timer);
  });
}
