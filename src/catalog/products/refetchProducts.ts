import type { AppStore } from "@/core/store";

/** "Try Again" where the products failed to come: asks for what the learner would have seen. */
export const onReFetchProducts = (store: AppStore): Promise<void> =>
  store.doFetchProducts(store.selectSharedIsUserLoggedIn(), store.selectProductsSegmentId() ?? undefined);
