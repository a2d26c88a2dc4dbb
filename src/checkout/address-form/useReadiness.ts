import { fetchStatus } from "@/core/constants";
import { AddressBundleState as step } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";

/** Whether there is what the form needs, or why not. Without the learner's addresses it would add one more. */
export function useReadiness() {
  const app = useAppStore();
  const { addressesBundle, sharedIsUserLoggedIn } = useStore(
    "selectAddressesBundle",
    "selectSharedIsUserLoggedIn",
  );
  const { countryList, lastFetchTime, fetchStatus: status, addressBundleState, error } = addressesBundle;
  const isReady = Boolean(countryList && (lastFetchTime || !sharedIsUserLoggedIn));
  return {
    isAddressFormLoading: !isReady && status !== fetchStatus.FAILED,
    isVerifyingGstin: status === fetchStatus.IN_PROGRESS && addressBundleState === step.VERIFY_GSTIN,
    isAddressFormFailed: !isReady && status === fetchStatus.FAILED,
    /** What the form shows is there, but from another day. */
    isRefreshFailed: isReady && status === fetchStatus.FAILED && addressBundleState === step.FETCH_ADDRESS,
    addressErrorMessage: error?.errorMessage || error?.errorHead || "",
    retry: () => (countryList ? app.doFetchAddresses() : app.doFetchCountryList()),
  };
}
