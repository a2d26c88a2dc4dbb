import { notifications } from "@/core/constants";
import { setPersistDataToDirty } from "@/core/http";
import { type Bundle, stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    productsData: Record<string, unknown>;
  }
  interface StoreActions {
    /** Has everything fetched anew; what is stored still serves where the network does not. */
    doClearCache(): Promise<void>;
  }
}

/** The school's products. */
export const productsBundle = (): Bundle => ({
  ...stateBundle("productsData", {}),
  doClearCache:
    () =>
    async ({ dispatch }) => {
      await setPersistDataToDirty();
      dispatch({ type: notifications.CLEAR_CACHE });
    },
});
