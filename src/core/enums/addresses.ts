import { twoWay, type ValueOf } from "./table";

/** Which types of address the learner can enter, as a bit mask. */
export const AddressTypeConst = Object.freeze({
  NONE: 0,
  BILLING: 1,
  SHIPPING: 2,
  SHIPPING_AND_BILLING: 3,
} as const);
export type AddressTypeConst = ValueOf<typeof AddressTypeConst>;

/**
 * Which address the buyer of a product has to enter. `FULL` is a complete billing address, and `GST` only the buyer's
 * state, which the tax depends on.
 */
export const AddressConfiguration = Object.freeze({
  NONE: 0,
  FULL: 1,
  GST: 2,
  ONLY_SHIPPING: 3,
  BOTH: 4,
} as const);
export type AddressConfiguration = ValueOf<typeof AddressConfiguration>;

/** The type of a stored address, which the server calls `address_type`. */
export const ServerAddressType = Object.freeze({
  SERVER_BILLING: 0,
  SERVER_SHIPPING: 1,
} as const);
export type ServerAddressType = ValueOf<typeof ServerAddressType>;

/** Keys of the address form's fields. */
export const CurrentAddressInputType = Object.freeze({
  name: "name",
  address1: "address1",
  address2: "address2",
  city: "city",
  zip: "zip",
  mobile: "mobile",
  gstin: "gstin",
  company: "company",
} as const);
export type CurrentAddressInputType = ValueOf<typeof CurrentAddressInputType>;

/** The current or last operation on the learner's addresses. */
export const AddressBundleState = twoWay({
  INITIAL: 0,
  FETCH_ADDRESS: 1,
  UPDATE_ADDRESS: 2,
  FETCH_COUNTRY_LIST: 3,
  RESTORE_TEMP_ADDRESS: 4,
  VERIFY_GSTIN: 5,
});
export type AddressBundleState = Extract<ValueOf<typeof AddressBundleState>, number>;
