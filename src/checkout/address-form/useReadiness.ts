import { fetchStatus } from "@/core/constants";
import { AddressBundleState as step } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";

/**
 * Whether the data of the address form is loading, has loaded or has failed to load. The form waits for the learner's
 * stored addresses, because saving without them would create a duplicate.
 */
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
    /** The form shows cached data, because refreshing the addresses has failed. */
    isRefreshFailed: isReady && status === fetchStatus.FAILED && addressBundleState === step.FETCH_ADDRESS,
    addressErrorMessage: error?.errorMessage || error?.errorHead || "",
    retry: () => (countryList ? app.doFetchAddresses() : app.doFetchCountryList()),
  };
}
