import { getCustomerConfig } from "@/core/config-state";
import { paymentType } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import { showToast } from "@/core/services";
import { type StoreError, type StorePurchase, storeErrors, storePurchases } from "@/platform/store-purchases";

interface Listener {
  onPurchase?(purchase: StorePurchase): void;
  onError?(error: StoreError): void;
}

const LOG_NAME = "In-App Payment";

/** One entry for each open purchase screen. Only the newest entry gets the events of the phone's app store. */
const listeners: Listener[] = [];
let stopListening: (() => void) | undefined;

const isSoldElsewhere = () =>
  Number.parseInt(String(getCustomerConfig().PAYMENT_TYPE), 10) === paymentType.WEB_OR_SDK_PAYMENT;

const disconnect = () =>
  storePurchases.disconnect().catch((error) => KvoLogger.warn(LOG_NAME, "disconnect", JSON.stringify(error)));

/** If no listener handles a purchase, it isn't marked as finished, so the phone's app store reports it again. */
async function takePurchase(purchase: StorePurchase): Promise<void> {
  const onPurchase = listeners.at(-1)?.onPurchase;
  if (!purchase.transactionReceipt || !onPurchase) return;
  try {
    KvoLogger.log(LOG_NAME, "ackResult", await storePurchases.finish(purchase, false));
  } catch (error) {
    return KvoLogger.error(LOG_NAME, "ackErr", JSON.stringify(error));
  }
  onPurchase(purchase);
}

function takeError(error: StoreError): void {
  KvoLogger.error(LOG_NAME, "purchaseErrorListener", JSON.stringify(error));
  if (error.debugMessage && error.code !== storeErrors.USER_CANCELLED) showToast(error.debugMessage);
  listeners.at(-1)?.onError?.(error);
}

/**
 * Listens to the phone's app store while a purchase screen is open. If several screens are open, only the newest gets
 * the events. The connection is closed when the last screen closes.
 */
export async function addPurchaseListner(
  onPurchase?: Listener["onPurchase"],
  onError?: Listener["onError"],
): Promise<void> {
  if (isSoldElsewhere()) return;
  listeners.push({ onPurchase, onError });
  try {
    await storePurchases.connect();
  } catch (error) {
    const { code, message } = error as StoreError;
    onError?.(error as StoreError);
    KvoLogger.error(LOG_NAME, "init and clear failed  Purchases from queue error", `${code} ${message}`);
  }
  // The screen may have closed while the app was connecting to the phone's app store.
  if (listeners.length) stopListening ??= storePurchases.listen(takePurchase, takeError);
  else await disconnect();
}

export async function removePurchaseListner(): Promise<void> {
  if (isSoldElsewhere()) return;
  listeners.pop();
  if (listeners.length) return;
  stopListening?.();
  stopListening = undefined;
  await disconnect();
}
