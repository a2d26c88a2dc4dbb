/*
 * Computes the next state of the addresses, the country list and the progress of their requests.
 * The functions from `placing` decide whether a record becomes the billing or the shipping
 * address, and the reducer combines their result with the status fields. These fields steer the
 * reactors, so a changed status here can start or hold back a request. `addressBundleState` tells
 * which step was last under way, until a change of screen or a cleared cache resets it.
 */
import { cacheRestoreState, fetchStatus, notifications } from "@/core/constants";
import { AddressBundleState as step } from "@/core/enums";
import type { Action } from "@/core/store";
import { addressActions as actions } from "./actions";
import type { DefaultAddressData } from "./declarations";
import {
  noAddresses,
  setAddressFromGstin,
  setAddressList,
  setVisitorAddressData,
  updateAddress,
} from "./placing";

const initial: DefaultAddressData = {
  fetchStatus: fetchStatus.IDLE,
  error: null,
  addresses: noAddresses,
  countryList: null,
  IsUpdating: false,
  IsUpdated: false,
  lastFetchTime: 0,
  temAddrressCacheRestoreState: cacheRestoreState.NOT_RESTORED,
  addressBundleState: step.INITIAL,
};

const succeeded = { fetchStatus: fetchStatus.SUCCESS, error: null };
const saved = { IsUpdating: false, IsUpdated: true };

export function reducer(state = initial, action: Action): DefaultAddressData {
  const { addresses } = state;
  switch (action.type) {
    case actions.REQUESTING_DATA:
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS, addressBundleState: step.FETCH_ADDRESS };
    case actions.GET_ADDRESSES_SUCCESS: {
      // The age of the addresses counts from the response, not from the request. A failed fetch
      // doesn't get here, so the earlier time stays valid.
      const lastFetchTime = Date.now();
      return { ...state, ...succeeded, addresses: setAddressList(action.response), lastFetchTime };
    }
    case actions.GET_COUNTRY_LIST_SUCCESS: {
      const { response: countryList } = action;
      return { ...state, ...succeeded, countryList, addressBundleState: step.FETCH_COUNTRY_LIST };
    }
    case actions.VERIFY_GSTIN_REQUEST:
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS, addressBundleState: step.VERIFY_GSTIN };
    case actions.VERIFY_GSTIN_SUCCESS:
      // If the response has no details, the addresses stay as they are, but the request still
      // counts as successful.
      return { ...state, ...succeeded, addresses: setAddressFromGstin(addresses, action.response.details) };
    case actions.FETCHING_FAILED:
    case actions.VERIFY_GSTIN_FAILED:
      // The addresses and `lastFetchTime` are kept, so a failed refresh doesn't take away what the
      // learner already sees.
      return {
        ...state,
        fetchStatus: fetchStatus.FAILED,
        IsUpdating: false,
        IsUpdated: false,
        error: { ...action.error, errorHead: action.errorHead },
      };
    case actions.ADDRESS_UPDATE_POST:
      // Unlike a fetch, saving leaves `fetchStatus` alone and is marked by `IsUpdating` instead,
      // so it doesn't hold back the reactors.
      return { ...state, addressBundleState: step.UPDATE_ADDRESS, IsUpdating: true };
    case actions.ADDRESS_UPDATE_SUCCESS: {
      const { response, kind } = action;
      // `kind` comes from the request. If neither it nor the response named the type, the address
      // would be placed as the shipping address, because everything but `SERVER_BILLING` is.
      return { ...state, ...succeeded, ...saved, addresses: updateAddress(addresses, response, kind) };
    }
    case actions.VISITOR_UPDATE_SUCCESS:
      // No request was made, so `fetchStatus` and `error` still describe the last real one.
      return { ...state, ...saved, addresses: setVisitorAddressData(addresses, action.address) };
    case actions.ADDRESS_UPDATE_INIT:
      return { ...state, IsUpdated: false };
    case actions.ADDRESS_UPDATE_CLOSE:
      return { ...state, IsUpdated: true };
    case actions.RESTORING_TEMP_ADDRESS:
      return {
        ...state,
        addressBundleState: step.RESTORE_TEMP_ADDRESS,
        temAddrressCacheRestoreState: cacheRestoreState.RESTORING,
      };
    case actions.RESTORE_TEMP_ADDRESS: {
      const { billing, shipping } = action.addresses;
      // Each address is decided separately. If the visitor has entered a billing address and both
      // kinds are stored, the entered billing address stays and the stored shipping address is
      // added.
      return {
        ...state,
        // Addresses that were entered before the restore are newer than the stored ones.
        addresses: { billing: addresses.billing ?? billing, shipping: addresses.shipping ?? shipping },
        temAddrressCacheRestoreState: cacheRestoreState.RESTORED,
      };
    }
    case notifications.NAVIGATION_CHANGED: {
      // Resets a failed request, so that the next screen tries it again.
      const status = state.fetchStatus === fetchStatus.FAILED ? fetchStatus.IDLE : state.fetchStatus;
      // Returning the same object tells selectors that nothing has changed, so most changes of
      // screen cause no recalculation.
      if (status === state.fetchStatus && state.addressBundleState === step.INITIAL) return state;
      return { ...state, fetchStatus: status, addressBundleState: step.INITIAL };
    }
    case notifications.CLEAR_CACHE:
      // The addresses themselves stay. With the time at 0 and the status `IDLE`, they are fetched
      // again on the next screen that needs them.
      return { ...state, addressBundleState: step.INITIAL, fetchStatus: fetchStatus.IDLE, lastFetchTime: 0 };
    default:
      return state;
  }
}
