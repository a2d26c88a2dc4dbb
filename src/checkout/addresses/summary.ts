import { getCustomerConfig } from "@/core/config";
import { currencyCodes, type FetchStatus, fetchStatus } from "@/core/constants";
import { AddressTypeConst, AddressConfiguration as needs } from "@/core/enums";
import { t } from "@/i18n";
import type { Address, Addresses } from "../models/addresses";
import { readPlace } from "./places";

/** The learner's addresses as a purchase or the settings show them. */
export interface CheckoutAddressData {
  /** The learner has no address. */
  isAddressNotAvailable: boolean;
  isAddressBundleFetching: boolean;
  /** The learner may have addresses: they could not be fetched. */
  isAddressUnknown: boolean;
  billingAddressEnabled: boolean;
  shippingAddressEnabled: boolean;
  /** Only the state is asked for, by which the tax is reckoned. */
  onlyGstAddressEnabled: boolean;
  isBillingAndShippingDisabled: boolean;
  /** Empty without an address, as is the next. */
  billingAddressText: string;
  shippingAddressText: string;
}

/** An address in one text. With a street and a town the country goes without saying. */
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
  /** The platform has told them, or the learner is a visitor. */
  areKnown: boolean;
  /** See `AddressTypeConst`. */
  addressType: number;
  /** See `AddressConfiguration`. */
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
