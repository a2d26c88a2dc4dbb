import { useMemo } from "react";
import { useAppStore, useStore } from "@/core/store";
import { constructData } from "./constructData";
import { createPaymentCallbacks } from "./purchase";
import { pageNames } from "./storeNames";

/** What a learner can do to get the product in view. */
export function usePaymentCallbacks() {
  const app = useAppStore();
  return useMemo(() => createPaymentCallbacks(app).paymentCallbacks, [app]);
}

/** All that a button needs which sells the product in view on a page of another room. */
export function usePurchase() {
  const store = useStore(...pageNames);
  const callbacks = usePaymentCallbacks();
  return { data: useMemo(() => constructData(store), [store]), callbacks };
}
