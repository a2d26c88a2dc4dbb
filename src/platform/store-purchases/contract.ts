/**
 * A product in the phone's app store. At run time, the objects contain all fields that the store returns, not only
 * these.
 */
export interface StoreProduct {
  productId: string;
  /** The price with its currency, as the app store shows it. */
  localizedPrice: string;
}

export interface StorePurchase {
  productId: string;
  /** The school's server uses this receipt to verify the purchase with the app store. */
  transactionReceipt?: string | null;
}

export interface StoreError {
  code?: string;
  message?: string;
  /** Despite its name, this text is shown to the learner. */
  debugMessage?: string;
}

/** The error codes and messages that the app handles. */
export const storeErrors = Object.freeze({
  USER_CANCELLED: "E_USER_CANCELLED",
  NOT_AVAILABLE: "E_IAP_NOT_AVAILABLE",
  INVALID_PRODUCT: "Invalid product ID.",
} as const);

/** Purchases through the phone's app store. Failed calls reject with a `StoreError`. */
export interface StorePurchases {
  connect(): Promise<void>;
  disconnect(): Promise<void>;
  getProducts(ids: string[]): Promise<StoreProduct[]>;
  /** Resolves when the app store accepts the request. The purchase itself is reported to `listen` later. */
  requestSubscription(id: string): Promise<void>;
  /** Confirms the purchase to the app store. Consumable products can then be bought again. */
  finish(purchase: StorePurchase, isConsumable: boolean): Promise<unknown>;
  /** Returns a function to stop listening. */
  listen(onPurchase: (purchase: StorePurchase) => void, onError: (error: StoreError) => void): () => void;
}
