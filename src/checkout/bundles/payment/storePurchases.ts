/*
 * Keeps an App Store purchase on the device, so that it survives a restart before the server has
 * confirmed it. The persist functions write and clear the entry as payment actions pass, and
 * `doRestoreInappData` reads it back into the payment state.
 */
import { isSoldInApp } from "@/catalog";
import { cacheVersions } from "@/core/constants";
import type { Action, Bundle, PersistItem } from "@/core/store";
import { device } from "@/platform/device";
import { paymentActions as actions } from "../../constants";
import type { Purchase } from "../../models/paymentModels";

const NO_AGE_LIMIT = 0;
const keyOf = (productId: unknown) => `payment:iosInappProducts:${productId}`;

/** Stores an App Store purchase until the school's server has confirmed it. */
function toKeep(_name: string, _state: unknown, action: Action): PersistItem[] {
  if (!device.isIos) return [];
  if (action.type === actions.PAYMENT_SUCCESS)
    return [{ key: keyOf(action.purchase.productId), value: action.purchase }];
  // A confirmation without a `productId` can't be matched to an entry, so the stored purchase
  // stays.
  const isKnown = action.type === actions.PAYMENT_VERIFY_SUCCESS && action.productId;
  return isKnown ? [{ key: keyOf(action.productId) }] : [];
}

type Kept = Pick<Bundle, "persistActions" | "persistVersion" | "persistFunc" | "doRestoreInappData">;

export const storePurchases: Kept = {
  persistActions: [actions.PAYMENT_SUCCESS, actions.PAYMENT_VERIFY_SUCCESS],
  persistVersion: cacheVersions.IN_APP_PURCHASED_COURSES,
  persistFunc: toKeep,
  doRestoreInappData:
    (productId, pricing) =>
    async ({ dispatch, persist }) => {
      if (!isSoldInApp()) return;
      // `pricing` translates the app's product id into the store's, under which the purchase was
      // saved.
      const key = keyOf(pricing[productId]?.productId);
      const kept = await persist.getValue<Purchase>(
        key,
        cacheVersions.IN_APP_PURCHASED_COURSES,
        NO_AGE_LIMIT,
      );
      // A found purchase leads to the stage `charged`, none to `closed`. Both mark the restoring
      // as finished.
      if (kept) dispatch({ type: actions.RESTORE_DATA_FROM_CACHE, purchase: kept });
      else dispatch({ type: actions.RESTORE_DATA_FROM_CACHE_FAILED });
    },
};
