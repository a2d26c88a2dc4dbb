import { type Bundle, fetchNothing, stateBundle } from "@/core/store";
import type { WalletData } from "../models";

declare global {
  interface StoreStates {
    walletBundle: { walletDataSummary: Partial<WalletData> };
  }
  interface StoreSelectors {
    /** Empty until it is fetched. */
    selectWalletDataSummary: Partial<WalletData>;
  }
  interface StoreActions {
    doFetchWalletSummary(userId: number): Promise<void>;
  }
}

/** The learner's wallet. */
export const walletBundle: Bundle = {
  ...stateBundle("walletBundle", { walletDataSummary: {} }),
  selectWalletDataSummary: (state) => state.walletBundle.walletDataSummary,
  doFetchWalletSummary: fetchNothing,
};
