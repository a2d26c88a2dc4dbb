import { getCustomerConfig } from "@/core/config";
import { SCHOOL_PRICING_MODELS } from "@/core/constants";
import type { Bundle } from "@/core/store";

export type SelectorMembers = Pick<Bundle, Extract<keyof Bundle, `select${string}`>>;

/** Whether the school sells its products only for one-time payments, and has no subscriptions. */
export const isSoldSingly = () =>
  getCustomerConfig().pricing_model === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT;
