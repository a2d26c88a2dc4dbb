import { getCustomerConfig } from "@/core/config";
import { currencyCodes, type FetchStatus, fetchStatus } from "@/core/constants";
import { AddressTypeConst, AddressConfiguration as needs } from "@/core/enums";
import { t } from "@/i18n";
import type { Address, Addresses } from "../models/addresses";
import { readPlace } from "./places";

/** The learner's addresses as the checkout and the settings show them. */
export interface CheckoutAddressData {
  /** True if the purchase needs no address. */
  isAddressNotAvailable: boolean;
  isAddressBundleFetching: boolean;
  /** True until the addresses have loaded. Until then, it is unknown whether the learner has any. */
  isAddressUnknown: boolean;
  billingAddressEnabled: boolean;
  shippingAddressEnabled: boolean;
  /** Whether only the state is needed, because nothing but the tax depends on the address. */
  onlyGstAddressEnabled: boolean;
  isBillingAndShippingDisabled: boolean;
  /** The learner's billing address as formatted text. Empty if the learner has none. */
  billingAddressText: string;
  shippingAddressText: string;
}

/** Formats an address as one text. The text contains the country only if the street or the city is missing. */
export function showCurrentAddress(address: Address | null, showsGstin = false): string {
  if (!address) return "";
  const { street_address1: street, city, gstin } = address;
  const prefix = showsGstin && gstin ? `${t("account:gstin")}: ${gstin}, ` : "";
  const state = readPlace(address.state).value;
  if (street && city) return `${prefix} ${street}, ${city}, ${state},\n        `;
  const parts = [street || city, state, readPlace(address.country).value];
  return `${prefix} ${parts.slice(street || city ? 0 : 1).join(", ")}`;
}

interface Inputs {
  addresses: Addresses;
  status: FetchStatus;
  /** Whether the addresses have loaded. Always true for visitors, who have none on the school's server. */
  areKnown: boolean;
  /** Whether a billing or a shipping address is needed, or both: one of `AddressTypeConst`. */
  addressType: number;
  /** Which address the buyer has to enter: one of `AddressConfiguration`. */
  addressConfig?: number;
  showsGstin: boolean;
}

export function constructAddressData(inputs: Inputs): CheckoutAddressData {
  const { addresses, status, areKnown, addressType, addressConfig, showsGstin } = inputs;
  const { billing, shipping } = addresses;
  const isGst = addressConfig === needs.GST;
  return {
    isAddressNotAvailable: addressType === AddressTypeConst.NONE || !addressConfig,
    isAddressBundleFetching:
      status === fetchStatus.IN_PROGRESS || (!areKnown && status !== fetchStatus.FAILED),
    isAddressUnknown: !areKnown,
    billingAddressEnabled: addressConfig === needs.BOTH || addressConfig === needs.FULL,
    shippingAddressEnabled: addressConfig === needs.BOTH || addressConfig === needs.ONLY_SHIPPING,
    onlyGstAddressEnabled: isGst && Number(getCustomerConfig().CURRENCY) === currencyCodes.CURRENCY_INR,
    isBillingAndShippingDisabled: isGst,
    billingAddressText: showCurrentAddress(billing, showsGstin),
    shippingAddressText: showCurrentAddress(shipping),
  };
}
