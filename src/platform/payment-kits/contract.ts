/** Options of the Razorpay checkout. Amounts are in the smallest unit of the currency. */
export interface RazorpayOrder {
  key: string;
  amount: number;
  name: string;
  description: string;
  image: unknown;
  prefill: { name?: string | null; email?: string | null; contact?: string | null };
  theme: { color: string };
  order_id?: string | number;
  notes?: Record<string, unknown>;
}

export interface CashfreeOrder {
  sessionId: string;
  orderId: string;
  isSandbox: boolean;
  theme: { color: string; textColor: string; secondaryTextColor: string };
}

export interface KitError {
  code?: number | string;
  message?: string;
  description?: string;
}

/**
 * The payment gateways' native checkouts. Their results don't prove a payment: only the school's server knows whether
 * the money has arrived.
 */
export interface PaymentKits {
  /** Rejects with a `KitError`. If the checkout can't open, the promise may stay pending forever. */
  razorpay(order: RazorpayOrder): Promise<Record<string, unknown>>;
  /**
   * Resolves when the learner has finished the checkout. Rejects with a `KitError`, which has no code if the checkout
   * didn't open.
   */
  cashfree(order: CashfreeOrder): Promise<{ orderId: string }>;
}
