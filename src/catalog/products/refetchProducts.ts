import type { AppStore } from "@/core/store";

/** Repeats the request for products with the learner's segment, after it has failed. */
export const onReFetchProducts = (store: AppStore): Promise<void> =>
  store.doFetchProducts(store.selectSharedIsUserLoggedIn(), store.selectProductsSegmentId() ?? undefined);
