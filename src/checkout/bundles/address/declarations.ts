import type { RequestFailure } from "@/core/app-state";
import type { CacheRestoreState, FetchStatus } from "@/core/constants";
import type { AddressBundleState } from "@/core/enums";
import type { Bare, Sent } from "@/core/store";
import type {
  Addresses,
  CountryList,
  GstinVerifyRequest,
  NewAddressRequest,
  ServerAddressRecord,
} from "../../models/addresses";
import type { addressActions as actions } from "./actions";

export interface AddressError extends RequestFailure {
  errorHead: string;
}

interface Failure {
  error: RequestFailure;
  errorHead: string;
}

export interface DefaultAddressData {
  /** The status of the last request, no matter whether it was about addresses or countries. */
  fetchStatus: FetchStatus;
  error: AddressError | null;
  addresses: Addresses;
  countryList: CountryList | null;
  IsUpdating: boolean;
  /** True after the address form was saved or closed, until the form is changed or a request fails. */
  IsUpdated: boolean;
  /** When the addresses were last fetched; 0 if they never were. */
  lastFetchTime: number;
  temAddrressCacheRestoreState: CacheRestoreState;
  addressBundleState: AddressBundleState;
}

declare global {
  interface StoreMessages {
    [actions.REQUESTING_DATA]: Bare;
    [actions.GET_ADDRESSES_SUCCESS]: { response: ServerAddressRecord[] };
    [actions.GET_COUNTRY_LIST_SUCCESS]: { response: CountryList };
    [actions.FETCHING_FAILED]: Failure;
    [actions.ADDRESS_UPDATE_INIT]: Bare;
    [actions.ADDRESS_UPDATE_CLOSE]: Bare;
    [actions.ADDRESS_UPDATE_POST]: Bare;
    [actions.ADDRESS_UPDATE_SUCCESS]: { response: ServerAddressRecord; kind?: number };
    [actions.VISITOR_UPDATE_SUCCESS]: { address: ServerAddressRecord };
    [actions.VISITOR_PERSIST_ADDRESS_DATA]: Bare;
    [actions.RESTORING_TEMP_ADDRESS]: Bare;
    [actions.RESTORE_TEMP_ADDRESS]: { addresses: Addresses };
    [actions.VERIFY_GSTIN_REQUEST]: Bare;
    [actions.VERIFY_GSTIN_SUCCESS]: { response: { details?: ServerAddressRecord } };
    [actions.VERIFY_GSTIN_FAILED]: Failure;
  }
  interface StoreStates {
    address: DefaultAddressData;
  }
  interface StoreSelectors {
    selectAddressesBundle: DefaultAddressData;
    selectAddresses: Addresses;
    /** Null until the list has loaded. */
    selectCountryList: CountryList | null;
    selectAddressesError: AddressError | null;
    selectAddressesBundleFetchStatus: FetchStatus;
    selectAddressBundleIsUpdating: boolean;
    selectAddressBundleIsUpdated: boolean;
    selectTemAddrressCacheRestoreState: CacheRestoreState;
    selectAddressBundleState: AddressBundleState;
  }
  interface StoreActions {
    doFetchAddresses(): Promise<void>;
    doFetchCountryList(): Promise<void>;
    /** Saves an address on the school's server, or on the phone if the learner is a visitor. */
    doUpdateAddress(
      addressId: number | undefined,
      address: NewAddressRequest | ServerAddressRecord,
      isSignedIn: boolean,
    ): Sent;
    /** Sets `IsUpdated` to false. Call this when the learner changes the form after saving it. */
    doUpdateInitiaied(): void;
    /** Sets `IsUpdated` to true. Call this when the learner leaves the form. */
    doUpdateClosed(): void;
    doRestorePersistAddressData(): Promise<void>;
    /** Replaces the billing address with the tax office's data about a company. */
    doVerifyGstin(request: GstinVerifyRequest): Sent;
  }
}
