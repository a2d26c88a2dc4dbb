import { ServerAddressType as kinds } from "@/core/enums";
import type { Address, Addresses, ServerAddressRecord } from "../../models/addresses";

export const noAddresses: Addresses = { billing: null, shipping: null };

const toAddress = (record: ServerAddressRecord): Address => ({
  id: record.id,
  addressType: record.address_type,
  city: record.city,
  country: record.country,
  landmark: record.landmark,
  mobile: record.mobile,
  name: record.name,
  pincode: record.pincode,
  schoolId: record.school_id,
  state: record.state,
  street_address1: record.street_address1,
  street_address2: record.street_address2,
  user_id: record.user_id,
  gstin: record.gstin,
  company: record.company,
});

const slotOf = (kind: unknown): keyof Addresses =>
  Number(kind) === kinds.SERVER_BILLING ? "billing" : "shipping";

/**
 * Finds the billing and the shipping address in the response. If there are several addresses of one kind, the last one
 * in the list is used.
 */
export function setAddressList(records: readonly ServerAddressRecord[] | null | undefined): Addresses {
  const placed = (records ?? []).map((record) => [slotOf(record.address_type), toAddress(record)]);
  return { ...noAddresses, ...Object.fromEntries(placed) };
}

/** Replaces an address with the saved one. `kind` is the kind of address, in case the response doesn't contain it. */
export function updateAddress(held: Addresses, saved: ServerAddressRecord, kind?: number): Addresses {
  const address_type = saved.address_type ?? kind;
  return { ...held, [slotOf(address_type)]: toAddress({ ...saved, address_type }) };
}

/** Replaces a visitor's address, which is stored only on the phone. */
export function setVisitorAddressData(held: Addresses, given: ServerAddressRecord): Addresses {
  const slot = slotOf(given.address_type);
  const address_type = slot === "billing" ? kinds.SERVER_BILLING : kinds.SERVER_SHIPPING;
  return { ...held, [slot]: { ...given, address_type } };
}

/**
 * Uses the tax office's data as billing address. If the school's server already has a billing address, its id is
 * kept.
 */
export function setAddressFromGstin(held: Addresses, details?: ServerAddressRecord | null): Addresses {
  if (!details) return held;
  const id = details.id ?? held.billing?.id;
  return { ...held, billing: { ...details, id, address_type: kinds.SERVER_BILLING } };
}
