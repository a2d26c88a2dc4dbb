import { getCustomerConfig } from "@/core/config";
import { PaymentGatewayId as gateways } from "@/core/enums";
import type { AppStore } from "@/core/store";
import { setExtraParamsForNativeWebView } from "@/core/webview";
import { appState } from "@/platform/app-state";
import type { KitError } from "@/platform/payment-kits";
import { askForAll, noteGatewayReport, noteOrder } from "../bundles/payment/ledger";
import { payedProductId } from "../bundles/payment/product";
import type { OrderSummaryData } from "../models/fastCheckoutModels";
import { navigateToPaymentWebView } from "../navigation";
import { getStateDetails } from "./buyerState";
import { getWebviewSource } from "./forms";
import {
  type CheckoutColours,
  type GatewayBuyer,
  payWithCashfree,
  payWithRazorpay,
  unlessSilent,
} from "./gateways";

export type KnownBuyer = Pick<GatewayBuyer, "name" | "email" | "mobile">;

/**
 * Asks the server again whether a payment has arrived. If the purchase has no order, the learner bought on the school's
 * website.
 */
export async function retryVerifyPayment(app: AppStore): Promise<void> {
  const order = app.selectOrderSummaryData();
  const productId = payedProductId(app);
  if (!order) return void (await app.doLookForPurchase(productId));
  await app.doVerifyPayment({
    purchase: app.selectPurchaseData(),
    productId,
    courseIds: app.selectAllBundleCourseIds(),
    order,
    buyer: app.selectFastCheckoutUser(),
  });
}

const leaving = new WeakSet<AppStore>();

/** Lets `payOnWebsite` open the website again once the browser covers the app, or after one second. */
function stayUntilCovered(app: AppStore): void {
  const stop = appState.subscribe((phase) => {
    if (phase === "background") end();
  });
  const timer = setTimeout(end, 1000);
  function end() {
    stop();
    clearTimeout(timer);
    leaving.delete(app);
  }
}

/** Continues the purchase on the school's website, in the phone's browser. A double tap opens the website only once. */
export async function payOnWebsite(app: AppStore, walletCredits?: number | string): Promise<void> {
  if (leaving.has(app)) return;
  leaving.add(app);
  try {
    await openWebsite(app, walletCredits);
  } finally {
    stayUntilCovered(app);
  }
}

function openWebsite(app: AppStore, walletCredits?: number | string): Promise<void> {
  const { userEmail, mobileNumber, userName, profilePic, authToken, userId, segmentId } =
    app.selectSignedInLearner();
  const known = [userEmail, mobileNumber, userName, profilePic, authToken, userId, segmentId] as const;
  return app.doRedirectWebPayment({
    productId: payedProductId(app),
    bundleCourseIds: app.selectAllBundleCourseIds(),
    website: getCustomerConfig().WEB_URL ?? "",
    priceId: app.selectCurrentPriceId(),
    couponCode: app.selectCouponData()?.couponCode,
    walletCredits,
    learner: setExtraParamsForNativeWebView("", ...known),
  });
}

type Kit = (
  order: OrderSummaryData,
  buyer: GatewayBuyer,
  colours: CheckoutColours,
) => Promise<Record<string, unknown>>;

const kits: Partial<Record<number, Kit>> = {
  [gateways.RAZORPAY_PAYMENT_GATEWAY]: payWithRazorpay,
  [gateways.HDFC_PAYMENT_GATEWAY]: payWithRazorpay,
  [gateways.CASHFREE_PAYMENTS_PAYMENT_GATEWAY]: (order, _, colours) => payWithCashfree(order, colours),
};

/** Whether the checkout is still waiting for the payment of this order. */
function isOpen(app: AppStore, order: OrderSummaryData): boolean {
  const stage = app.selectPurchaseStage();
  return app.selectOrderSummaryData() === order && stage !== "none" && stage !== "paid";
}

function openGateway(app: AppStore, order: OrderSummaryData): void {
  app.dispatch(noteOrder(order));
  app.doPaymentInitiated({ orderId: order.orderId });
}

/** Pays with a payment SDK. `reactShouldVerifyPaymentData` then asks the server to confirm the payment. */
async function payWithKit(
  app: AppStore,
  kit: Kit,
  buyer: GatewayBuyer,
  colours: CheckoutColours,
): Promise<void> {
  const order = app.selectOrderSummaryData() as OrderSummaryData;
  const isCashfree = order.gatewayCredentials.gatewayId === gateways.CASHFREE_PAYMENTS_PAYMENT_GATEWAY;
  openGateway(app, order);
  try {
    const payment = kit(order, buyer, colours);
    let purchase = await unlessSilent(payment);
    if (!purchase) {
      if (isOpen(app, order)) await retryVerifyPayment(app);
      // The SDK hasn't responded in time, but it may still respond later.
      purchase = await payment;
    }
    if (!purchase) return;
    // Cashfree also reports success for payments that never arrived.
    noteGatewayReport(order, isCashfree ? "paying" : "charged", purchase);
    if (!isOpen(app, order)) return void app.dispatch(askForAll);
    app.doPaymentSuccess(isCashfree ? { ...purchase, productId: payedProductId(app) } : purchase);
  } catch (error) {
    // Cashfree's SDK can report an error although the learner has paid, so the server is asked for the outcome.
    const isUncertain = isCashfree && Boolean((error as KitError).code);
    if (!isUncertain) noteGatewayReport(order, "closed");
    if (!isOpen(app, order)) return;
    if (isUncertain) await retryVerifyPayment(app);
    else app.doPaymentFailure(error);
  }
}

// To add a gateway, add its SDK to `kits` or its payment page to forms.ts. Each way of paying stores the order before
// the gateway opens, and then what the gateway reports. With these records, ledger.ts finds unconfirmed payments and
// decides when a learner may pay for the same product again. e2e/ways-to-pay.spec.ts covers all ways of paying.
/** Pays the current order through its gateway. Free orders are already `paid` and are skipped. */
export async function payOrder(app: AppStore, buyer: KnownBuyer, colours: CheckoutColours): Promise<void> {
  const order = app.selectOrderSummaryData();
  if (!order || app.selectPurchaseStage() !== "ordered") return;
  const kit = kits[order.gatewayCredentials.gatewayId];
  const id = app.selectFastCheckoutUser()?.id ?? app.selectSharedUserId();
  if (kit) return payWithKit(app, kit, { ...buyer, id, state: getStateDetails(app) }, colours);
  if (!getWebviewSource(order)) return payOnWebsite(app, order.checkoutPriceDetails.walletCreditsUsed);
  openGateway(app, order);
  navigateToPaymentWebView();
}
