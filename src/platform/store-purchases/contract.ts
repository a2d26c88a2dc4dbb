/** A product in the phone's store. Its other members are kept unread. */
export interface StoreProduct {
  productId: string;
  /** With its currency, as the store shows it. */
  localizedPrice: string;
}

export interface StorePurchase {
  productId: string;
  /** By this the platform asks the store whether the purchase is real. */
  transactionReceipt?: string | null;
}

export interface StoreError {
  code?: string;
  message?: string;
  /** For the learner to read. */
  debugMessage?: string;
}

/** Codes and messages that the app tells apart. */
export const storeErrors = Object.freeze({
  USER_CANCELLED: "E_USER_CANCELLED",
  NOT_AVAILABLE: "E_IAP_NOT_AVAILABLE",
  INVALID_PRODUCT: "Invalid product ID.",
} as const);

/** Purchases through the phone's store. A failed call rejects with a `StoreError`. */
export interface StorePurchases {
  connect(): Promise<void>;
  disconnect(): Promise<void>;
  getProducts(ids: string[]): Promise<StoreProduct[]>;
  /** Settles once the store has taken the request; the purchase itself is reported later. */
  requestSubscription(id: string): Promise<void>;
  /** Tells the store that the purchase has reached the app. A consumable can be bought again. */
  finish(purchase: StorePurchase, isConsumable: boolean): Promise<unknown>;
  /** Returns the way to stop listening. */
  listen(onPurchase: (purchase: StorePurchase) => void, onError: (error: StoreError) => void): () => void;
}
