/**
 * Text fields of an address. `country` and `state` are JSON texts with a code (`key`) and a name (`value`).
 */
interface AddressTexts {
  name?: string | null;
  mobile?: string | null;
  street_address1?: string | null;
  street_address2?: string | null;
  landmark?: string | null;
  city?: string | null;
  state?: string | null;
  country?: string | null;
  pincode?: string | number | null;
  gstin?: string | null;
  company?: string | null;
}

/** An address in the format that the school's server uses. */
export interface ServerAddressRecord extends AddressTexts {
  id?: number;
  /** Billing or shipping address: one of `ServerAddressType`. */
  address_type?: number;
  state_name?: string;
  country_name?: string;
  school_id?: number | string;
  user_id?: number;
  created_at?: string;
  updated_at?: string;
  is_set_default?: boolean;
}

/** An address in the app's state. A visitor's address has no id. */
export interface Address extends ServerAddressRecord {
  addressType?: number;
  schoolId?: number | string;
}

export interface Addresses {
  billing: Address | null;
  shipping: Address | null;
}

/** The request for an address that the school's server doesn't have yet. */
export interface NewAddressRequest {
  address: ServerAddressRecord;
  name?: string | null;
  mobile?: string | null;
  address_type: number;
}

export interface GstinVerifyRequest {
  gstin: string;
  school_id?: number | string;
  user: { email: string; name: string; mobile?: string };
  address: { name?: string; mobile?: string };
  course_id?: number;
}

/** By country code: the name of the country, and the names of its states by code. */
export type CountryList = Record<string, { name: string; divisions?: Record<string, string> | null }>;

/** A country or a state: its code, and its name. */
export interface Place {
  key: string;
  value: string;
}
