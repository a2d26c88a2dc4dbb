/** What the Razorpay checkout shows. Money comes in the smallest unit of the order's currency. */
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

/** The payment gateways' own checkouts that the app brings along. What one reports is no proof: whether money has come says the platform alone. */
export interface PaymentKits {
  /** Rejects with a `KitError`. It may also stay silent for good. */
  razorpay(order: RazorpayOrder): Promise<Record<string, unknown>>;
  /** Resolves with the order once the learner is through, rejects with a `KitError`; without a code it never opened. */
  cashfree(order: CashfreeOrder): Promise<{ orderId: string }>;
}
