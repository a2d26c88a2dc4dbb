import type { AppStore } from "@/core/store";

/** Repeats a failed request for products, with the learner's segment. */
export const onReFetchProducts = (store: AppStore): Promise<void> =>
  store.doFetchProducts(store.selectSharedIsUserLoggedIn(), store.selectProductsSegmentId() ?? undefined);
