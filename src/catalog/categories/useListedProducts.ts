/*
 * Provides two hooks for pages that list products: one reads the catalogue, prices and completion
 * figures from the store and adds the school's pricing mode, the other supplies the callbacks for
 * leaving the page and opening a product.
 */
import { useMemo } from "react";
import { getCustomerConfig } from "@/core/config";
import { SCHOOL_PRICING_MODELS } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { navigateBack } from "@/navigation";
import { openListed } from "./openListed";

/** The catalogue and what its cards read, for the pages that list a part of it. */
export function useListedProducts() {
  const { products, pricing, courseCompletionStatsRaw } = useStore(
    "selectProducts",
    "selectPricing",
    "selectCourseCompletionStatsRaw",
  );
  const { pricing_model } = getCustomerConfig();
  return {
    products,
    pricing,
    isOTPMode: pricing_model === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT,
    isSubscriptionMode: pricing_model === SCHOOL_PRICING_MODELS.SUBSCRIPTION_TYPE,
    coursesData: { courseCompletionStatsRaw },
  };
}
export type ListedProducts = ReturnType<typeof useListedProducts>;

export function useListCallbacks() {
  const store = useAppStore();
  // The callbacks stay the same objects while the store does, so they don't by themselves make
  // memoised children render again.
  return useMemo(() => ({ navigateBack, navigateToCourse: openListed(store) }), [store]);
}
export type ListCallbacks = ReturnType<typeof useListCallbacks>;
