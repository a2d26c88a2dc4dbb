import type { Purchase } from "expo-iap";
import { type StoreError, type StorePurchase, type StorePurchases, storeErrors } from "./contract";

// The library is only loaded when the app needs prices from the app store for the first time.
const load = (): typeof import("expo-iap") => require("expo-iap");

interface KitError extends StoreError {
  code?: string;
}

/**
 * Converts the library's codes, such as "user-cancelled", to codes such as "E_USER_CANCELLED", which the app and the
 * school's server use.
 */
function readError({ code = "unknown", message, debugMessage }: KitError): StoreError {
  return {
    code: `E_${code.toUpperCase().replaceAll("-", "_")}`,
    message: code === "sku-not-found" ? storeErrors.INVALID_PRODUCT : message,
    debugMessage: debugMessage ?? message,
  };
}

async function asked<T>(answer: Promise<T>): Promise<T> {
  try {
    return await answer;
  } catch (error) {
    throw readError(error as KitError);
  }
}

/**
 * Adds the receipt to a purchase. After the very first purchase, the phone may not have stored a receipt yet, so the
 * receipt is requested from the app store.
 */
async function withReceipt(purchase: Purchase): Promise<StorePurchase> {
  const { getReceiptDataIOS, requestReceiptRefreshIOS } = load();
  const receipt = (await getReceiptDataIOS()) || (await requestReceiptRefreshIOS());
  return { ...purchase, transactionReceipt: receipt };
}

export const storePurchases: StorePurchases = {
  connect: async () => void (await asked(load().initConnection())),
  disconnect: async () => void (await asked(load().endConnection())),
  getProducts: async (ids) => {
    const products = (await asked(load().fetchProducts({ skus: ids, type: "all" }))) ?? [];
    return products.map((product) => ({
      ...product,
      productId: product.id,
      localizedPrice: product.displayPrice,
    }));
  },
  requestSubscription: async (id) =>
    void (await asked(load().requestPurchase({ request: { apple: { sku: id } }, type: "subs" }))),
  finish: (purchase, isConsumable) =>
    asked(load().finishTransaction({ purchase: purchase as unknown as Purchase, isConsumable })),
  listen: (onPurchase, onError) => {
    const { purchaseErrorListener, purchaseUpdatedListener } = load();
    const report = (error: unknown) => onError(readError(error as KitError));
    const subscriptions = [
      purchaseUpdatedListener((purchase) => void withReceipt(purchase).then(onPurchase, report)),
      purchaseErrorListener(report),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};
