import { KvoLogger } from "@/core/log";
import { showToast } from "@/core/services";
import { I18n } from "@/i18n";
import { type StoreError, storeErrors, storePurchases } from "@/platform/store-purchases";
import { getInAppPurchaseData } from "./products";

export interface PurchaseRefusal {
  errorCode: string;
  errorMessage?: string;
}

/** Rejects with the error, and shows its message to the learner. */
function refuse(errorCode: string, errorMessage?: string): Promise<never> {
  if (errorMessage) showToast(errorMessage);
  return Promise.reject({ errorCode, errorMessage } satisfies PurchaseRefusal);
}

/**
 * Starts a purchase in the phone's app store, always as a subscription. Resolves when the app store has accepted the
 * request, or rejects with a `PurchaseRefusal`. The result of the purchase reaches the purchase listeners.
 */
export async function requestInappPurchase(sku?: string | null): Promise<void> {
  if (!sku) return refuse(storeErrors.NOT_AVAILABLE, I18n.t("IN_APP_LOADING"));
  // The app store only sells products that were fetched since the connection was opened.
  await getInAppPurchaseData([sku], true);
  try {
    await storePurchases.requestSubscription(sku);
  } catch (error) {
    KvoLogger.error("In-App Payment", "requestInappPurchase Failed", JSON.stringify(error));
    const { code, message } = error as StoreError;
    return message === storeErrors.INVALID_PRODUCT
      ? refuse(storeErrors.NOT_AVAILABLE, I18n.t("Admin_has_not_configured_inApp_purchase"))
      : refuse(code ?? "UNKNOWN", message);
  }
}
