import { isDenied } from "@/core/http";
import { showToast } from "@/core/services";
import type { AppStore } from "@/core/store";
import { t } from "@/i18n";
import { alert } from "@/ui-mobile/overlay";
import { announcePurchase, soldWith } from "../bundles/payment/product";
import type { Buyer, OrderRequest } from "../models/paymentModels";
import { leadToProduct, navigateToSignin } from "../navigation";
import type { CheckoutColours } from "./gateways";
import { payOrder } from "./paymentMethods";
import { dueInstalment, money } from "./prices";

/** Differences below half a cent are rounding errors. */
const isDearer = (amount = 0, shown = 0) => amount - shown > 0.005;

interface Purchase {
  order: OrderRequest & { buyer: Buyer };
  colours: CheckoutColours;
  /** Called when the learner declines a higher price. */
  cancel: () => void;
}

/**
 * An order can cost more than the checkout showed, because the school has raised the price or the address adds a tax.
 * The learner then has to confirm the new amount.
 */
function payFor(app: AppStore, { order, colours, cancel }: Purchase, shown?: number) {
  const amount = app.selectOrderSummaryData()?.checkoutPriceDetails.amountPayable;
  const pay = () => payOrder(app, order.buyer, colours);
  if (!isDearer(amount, shown)) return pay();
  return alert(
    `${t("payment:total").toUpperCase()} ${money(amount)}`,
    t("payment:paymentCheck"),
    [
      { text: t("payment:cancel"), style: "cancel", onPress: cancel },
      { text: t("payment:paySecurely"), onPress: () => void pay() },
    ],
    { cancelable: false },
  );
}

/** Asks buyers who already have the product whether they want to pay for it again. */
function askWhetherAgain(app: AppStore, payAgain: () => unknown) {
  const isSignedIn = app.selectSharedIsUserLoggedIn();
  const leadToIt = () => {
    announcePurchase(app, soldWith(app.selectCurrentPaymentCourseId(), app.selectAllBundleCourseIds()));
    leadToProduct(app);
  };
  alert(
    t("payment:alreadyPurchased"),
    t(isSignedIn ? "payment:rebuyDescriptionForLoggedIn" : "payment:rebuyDescription"),
    [
      { text: t("payment:paySecurely"), style: "cancel", onPress: () => void payAgain() },
      isSignedIn
        ? { text: t("payment:goToEnrollments"), onPress: leadToIt }
        : { text: t("payment:signIn"), onPress: navigateToSignin },
    ],
    { cancelable: false },
  );
}

/** Creates an order for the product that the checkout shows, and pays it. */
export async function buy(app: AppStore, purchase: Purchase): Promise<void> {
  const shown = app.selectCheckoutCourseData().amount;
  await app.doFetchOrderSummary(purchase.order);
  const stage = app.selectPurchaseStage();
  const error = stage === "orderRefused" && app.selectOrderSummaryError();
  // The response to a free order may be lost although the learner got the product, so the app looks for the product.
  if (error && !shown && !isDenied(error)) {
    const hasIt = await app.doLookForPurchase(app.selectCurrentPaymentCourseId());
    if (!hasIt) showToast(error.errorMessage ?? t("payment:tryAgain"));
    return;
  }
  if (stage !== "ordered") return;
  const pay = () => payFor(app, purchase, shown);
  const isHeld = app.selectOrderSummaryData()?.isActiveRebuy;
  if (isHeld && !dueInstalment(app.selectCheckoutCourseData())) return askWhetherAgain(app, pay);
  await pay();
}
