/** An address as the API returns it. `country` and `state` are strings that contain a code and a name. */
export interface StoredAddress {
  id: number;
  /** 0 is a billing address, 1 a shipping address. */
  address_type: number;
  user_id: number;
  [member: string]: unknown;
}

const place = (key: string, value: string) => JSON.stringify({ key, value });

const common = { landmark: null, gstin: null, company: null, school_id: 7, is_set_default: true };

const maya = {
  ...common,
  name: "Maya Fernandes",
  mobile: "9822012345",
  street_address1: "14 Banyan Road",
  street_address2: "Fort Kochi",
  city: "Kochi",
  state: place("IN-KL", "Kerala"),
  country: place("IN", "India"),
  pincode: "682001",
};

const sam = {
  ...common,
  name: "Sam Okafor",
  mobile: "9845098450",
  street_address1: "3 Observatory Lane",
  street_address2: "Near the lake",
  city: "Bengaluru",
  state: place("IN-KA", "Karnataka"),
  country: place("IN", "India"),
  pincode: "560001",
};

export const createAddresses = (): StoredAddress[] => [
  { id: 59_001, address_type: 0, user_id: 101, ...maya },
  { id: 59_002, address_type: 0, user_id: 110, ...sam },
  { id: 59_003, address_type: 1, user_id: 110, ...sam, street_address1: "Lumen School, Gate 2" },
];

/** The only company whose tax number can be looked up. */
export const company = {
  gstin: "27BQWPK5912H2ZX",
  company: "Fernweh Instruments Pvt Ltd",
  name: "Fernweh Instruments",
  mobile: "9820098200",
  street_address1: "Unit 5, Mill Compound",
  street_address2: "Lower Parel",
  city: "Mumbai",
  state: place("IN-MH", "Maharashtra"),
  country: place("IN", "India"),
  pincode: "400013",
};
