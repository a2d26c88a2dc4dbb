import { useMemo } from "react";
import { useAppStore, useStore } from "@/core/store";
import { constructData } from "./constructData";
import { createPaymentCallbacks } from "./purchase";
import { pageNames } from "./storeNames";

export function usePaymentCallbacks() {
  const app = useAppStore();
  return useMemo(() => createPaymentCallbacks(app).paymentCallbacks, [app]);
}

/**
 * Data and callbacks for a button that sells the current product. Such a button can be on any page, for example in the
 * lesson player.
 */
export function usePurchase() {
  const store = useStore(...pageNames);
  const callbacks = usePaymentCallbacks();
  return { data: useMemo(() => constructData(store), [store]), callbacks };
}
