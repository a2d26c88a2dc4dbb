import { getCustomerConfig } from "@/core/config";
import type { Address, NewAddressRequest, ServerAddressRecord } from "../models/addresses";
import { readPlace } from "./places";

/** The fields of an address that the form can change. */
export type AddressValues = Pick<
  ServerAddressRecord,
  | "name"
  | "mobile"
  | "street_address1"
  | "street_address2"
  | "landmark"
  | "city"
  | "state"
  | "country"
  | "pincode"
  | "gstin"
  | "company"
>;

interface Slot {
  /** Billing or shipping address: one of `ServerAddressType`. */
  kind: number;
  /** The stored address of this kind, if there is one. */
  current: Address | null;
  userId: number;
}

/**
 * Builds the request that saves an address: an update if the school's server already has an address of this kind,
 * or else a new address.
 */
export function constructFormObject(
  values: AddressValues,
  { kind, current, userId }: Slot,
): NewAddressRequest | ServerAddressRecord {
  const { name, mobile, street_address1, street_address2, state, country, pincode } = values;
  const { landmark, city, gstin, company } = values;
  const texts = {
    name,
    mobile,
    street_address1,
    street_address2,
    landmark: landmark ?? "",
    city: city ?? "",
  };
  const places = { state, country, pincode };
  if (current?.id) {
    const { id, created_at, is_set_default, school_id, updated_at, user_id } = current;
    return {
      ...{ id, address_type: kind, created_at, is_set_default, school_id, updated_at, user_id },
      ...texts,
      ...places,
      ...{ state_name: readPlace(state).value, country_name: readPlace(country).value },
      ...{ gstin, company },
    };
  }
  const company_details = { ...(gstin && { gstin }), ...(company && { company }) };
  const { SCHOOL_ID: school_id } = getCustomerConfig();
  return {
    address: {
      ...{ address_type: kind, school_id, user_id: userId },
      ...texts,
      ...places,
      ...company_details,
    },
    ...{ name, mobile, address_type: kind },
  };
}
