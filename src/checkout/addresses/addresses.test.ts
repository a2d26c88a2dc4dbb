/*
 * Tests the helpers behind the checkout's addresses: currency and country, tax numbers, the
 * one-line text of an address, and which addresses a product requires. Most cases are tables of
 * inputs with exact results. Those that depend on the currency set it in the customer's config
 * first.
 */
import { type CustomerConfig, getCustomerConfig, replaceConfig } from "@/core/config-state";
import { fetchStatus } from "@/core/constants";
import { loadPageTexts } from "@/i18n";
import type { Address } from "../models/addresses";
import { currencyFormatter, getDefaultCountry } from "../money";
import { getAddressType } from "./needs";
import { writePlace } from "./places";
import { constructAddressData, showCurrentAddress } from "./summary";
import { isValidGstin, isValidPan } from "./taxIdentifiers";

beforeAll(loadPageTexts);

const sellIn = (CURRENCY: CustomerConfig["CURRENCY"]) =>
  replaceConfig({ customerConfig: { ...getCustomerConfig(), CURRENCY } });

// A missing currency and the value 7 both fall back to India. The digit grouping follows the
// currency: 100000.5 is written 1,00,000.5 in rupees but 100,000.5 in dollars.
test.each([
  [undefined, "IN", "₹ 1,00,000.5"],
  [7, "IN", "₹ 1,00,000.5"],
  ["1", "US", "$ 100,000.5"],
  ["32", "EU", "€ 100,000.5"],
])("with currency %s, the country is %s and an amount is formatted as %s", (CURRENCY, country, text) => {
  sellIn(CURRENCY);
  expect([getDefaultCountry(), currencyFormatter(100000.5)]).toEqual([country, text]);
});

test("only complete tax numbers are valid", () => {
  // Lower case, surrounding spaces and a digit in place of the last letter all make a number
  // invalid. Null gives false and doesn't throw.
  const pans = ["ABCDE1234F", "abcde1234f", "ABCDE1234 ", " ABCDE1234F", "ABCDE12345", "", null];
  expect(pans.map(isValidPan)).toEqual([true, false, false, false, false, false, false]);
  const gstins = ["27BQWPK5912H2ZX", "27BQWPK5912H2Z", "27BQWPK5912H2ZXX", "27bqwpk5912h2zx", undefined];
  expect(gstins.map(isValidGstin)).toEqual([true, false, false, false, false]);
});

const state = writePlace({ key: "IN-KL", value: "Kerala" });
const country = writePlace({ key: "IN", value: "India" });
const gstin = "27BQWPK5912H2ZX";

// Spaces, commas and the line break are part of the expected text, because `AddressNavigator`
// tidies them only for display. A state that wasn't written with `writePlace`, such as the plain
// "Kerala", leaves a gap between two commas. With a GSTIN the country is omitted.
test.each<[Address | null, string]>([
  [null, ""],
  [
    { street_address1: "1 Mill", city: "Kochi", state, country, gstin },
    `GSTIN: ${gstin},  1 Mill, Kochi, Kerala,\n        `,
  ],
  [{ street_address1: "1 Mill", state, country }, " 1 Mill, Kerala, India"],
  [{ street_address1: "1 Mill", state: "Kerala", country }, " 1 Mill, , India"],
  [{ city: "Kochi", state, country }, " Kochi, Kerala, India"],
  [{ state, country }, " Kerala, India"],
])("formats the address %j as %j", (address, text) => {
  expect(showCurrentAddress(address, true)).toBe(text);
});

// The second column is a set of bits, so `2 | 8` is 10 and contains both. Together with the
// address configuration in the third column it determines the address type.
test.each([
  ["a billing address", 2, 1, { billingAddressEnabled: true, shippingAddressEnabled: false }],
  ["both for a memory card", 2 | 8, 4, { billingAddressEnabled: true, shippingAddressEnabled: true }],
  ["a shipping address", 2, 3, { billingAddressEnabled: false, shippingAddressEnabled: true }],
  ["a state", 2, 2, { onlyGstAddressEnabled: true, billingAddressEnabled: false }],
  ["nothing", 2, 0, { isAddressNotAvailable: true }],
])("a product can require %s", (_what, access, addressConfig, expected) => {
  sellIn(2);
  const data = constructAddressData({
    addresses: { billing: null, shipping: null },
    status: fetchStatus.SUCCESS,
    areKnown: true,
    addressType: getAddressType(access, addressConfig),
    addressConfig,
    showsGstin: false,
  });
  // `expected` is spread last, so the row for "nothing" can override the default of
  // `isAddressNotAvailable`.
  expect(data).toMatchObject({ isAddressNotAvailable: false, ...expected });
});
