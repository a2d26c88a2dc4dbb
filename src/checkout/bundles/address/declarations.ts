import type { RequestFailure } from "@/core/app-state";
import type { CacheRestoreState, FetchStatus } from "@/core/constants";
import type { Sent } from "@/core/store";
import type { AddressBundleState } from "@/ui-mobile/enums";
import type {
  Addresses,
  CountryList,
  GstinVerifyRequest,
  NewAddressRequest,
  ServerAddressRecord,
} from "../../models/addresses";

export interface AddressError extends RequestFailure {
  errorHead: string;
}

export interface DefaultAddressData {
  /** Of the last request, whichever it was. */
  fetchStatus: FetchStatus;
  error: AddressError | null;
  addresses: Addresses;
  countryList: CountryList | null;
  /** An address is being saved. */
  IsUpdating: boolean;
  /** Nothing in the form waits to be saved: it was, or the form has been left. */
  IsUpdated: boolean;
  /** When the addresses last came from the platform; 0 before that. */
  lastFetchTime: number;
  temAddrressCacheRestoreState: CacheRestoreState;
  addressBundleState: AddressBundleState;
}

declare global {
  interface StoreStates {
    address: DefaultAddressData;
  }
  interface StoreSelectors {
    selectAddressesBundle: DefaultAddressData;
    selectAddresses: Addresses;
    /** Null until it has been fetched. */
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
    /** Saves one address: with the platform, or for a visitor on the phone. */
    doUpdateAddress(
      addressId: number | undefined,
      address: NewAddressRequest | ServerAddressRecord,
      isSignedIn: boolean,
    ): Sent;
    /** The learner changes what was saved. */
    doUpdateInitiaied(): void;
    /** The learner leaves the form. */
    doUpdateClosed(): void;
    doRestorePersistAddressData(): Promise<void>;
    /** Has the tax office's record of a company become the billing address. */
    doVerifyGstin(request: GstinVerifyRequest): Sent;
  }
}
