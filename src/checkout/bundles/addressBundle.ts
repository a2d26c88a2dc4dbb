/*
 * Assembles the address part of the store from a reducer, persistence settings, plain selectors,
 * and the reactors and requests defined in their own modules. Those two are spread in last, so a
 * member there would replace one of the same name written above them.
 */
import type { Bundle } from "@/core/store";
import { FASTCHECKOUT_PERSIST_DATA as stored } from "../constants";
import { addressActions } from "./address/actions";
import { addedAddresses } from "./address/addAddress";
import type { DefaultAddressData } from "./address/declarations";
import { reactors } from "./address/reactors";
import { reducer } from "./address/reducer";
import { requests } from "./address/requests";

/** The learner's billing and shipping addresses, and the list of countries. */
export const address: Bundle = {
  name: "address",
  getReducer: () => reducer,
  learnerState: {
    members: [
      "fetchStatus",
      "error",
      "addresses",
      "IsUpdating",
      "IsUpdated",
      "lastFetchTime",
      "temAddrressCacheRestoreState",
      "addressBundleState",
    ],
    stored: [stored.VISITOR_ADDRESS_KEY, addedAddresses],
  },
  persistActions: [addressActions.VISITOR_PERSIST_ADDRESS_DATA],
  persistVersion: stored.CACHE_VERSION,
  // Only the address list is handed over for storage, under the key that `learnerState.stored`
  // also names. Fetch status, errors and the country list are left out.
  persistFunc: (_name, state: DefaultAddressData) => [
    { key: stored.VISITOR_ADDRESS_KEY, value: state.addresses },
  ],

  // The selectors return the slice's own objects without copying them, so callers must not mutate
  // what they get.
  selectAddressesBundle: (state) => state.address,
  selectAddresses: (state) => state.address.addresses,
  selectCountryList: (state) => state.address.countryList,
  selectAddressesError: (state) => state.address.error,
  selectAddressesBundleFetchStatus: (state) => state.address.fetchStatus,
  selectAddressBundleIsUpdating: (state) => state.address.IsUpdating,
  selectAddressBundleIsUpdated: (state) => state.address.IsUpdated,
  selectTemAddrressCacheRestoreState: (state) => state.address.temAddrressCacheRestoreState,
  selectAddressBundleState: (state) => state.address.addressBundleState,
  ...reactors,
  ...requests,
};
