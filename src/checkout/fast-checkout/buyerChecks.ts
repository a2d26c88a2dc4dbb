/*
 * Decides whether the buyer's details are good enough for an order. `checksFor` turns the needs of
 * the product into one check per field, and a detail that isn't needed passes even if empty. The
 * phone number is checked in the form that `toSentMobile` gives it.
 */
import { PaymentGatewayId as gateways } from "@/core/enums";
import { checkIsValidEmail } from "@/core/utils";
import type { Country } from "@/ui-mobile/phone-input";
import { isValidPan } from "../addresses";
import type { StateItem } from "../payment/buyerRecord";

export interface BuyerInput {
  name: string;
  email: string;
  /** The phone number as typed. It can contain spaces, and usually has no calling code. */
  mobile: string;
  country?: Country;
  gstState?: StateItem;
  pan: string;
  dob: string;
}

export interface BuyerNeeds {
  isMobileNeeded: boolean;
  isStateNeeded: boolean;
  isPanNeeded: boolean;
  isDobNeeded: boolean;
}

export type BuyerField = "name" | "email" | "mobile" | "gstState" | "pan" | "dob";

const callers: readonly number[] = [
  gateways.HDFC_PAYMENT_GATEWAY,
  gateways.CASHFREE_PAYMENTS_PAYMENT_GATEWAY,
];
export const needsMobile = (gatewayId = 0): boolean => callers.includes(gatewayId);

const MOBILE = /^\+?\d+$/;
const SHORTEST_MOBILE = 7;

const isValidMobile = (number: string): boolean => MOBILE.test(number) && number.length >= SHORTEST_MOBILE;

/**
 * The phone number for the order. A calling code is added only if the buyer has picked another country than the
 * preselected one (`firstCountry`).
 */
export function toSentMobile(
  { mobile, country }: Pick<BuyerInput, "mobile" | "country">,
  known?: string | null,
  firstCountry?: string,
): string {
  // A number from the profile is used unchanged.
  if (known) return known;
  const digits = mobile.replace(/\s/g, "");
  // With "IN" preselected, "12 34 567" is sent as "1234567". If the buyer picks a country with the
  // calling code "+44", it becomes "+441234567". A typed "+" prevents a second code.
  const isPicked = country && country.cca2 !== firstCountry && !digits.startsWith("+");
  return digits && isPicked ? `${country.callingCode}${digits}` : digits;
}

export const checksFor = (needs: BuyerNeeds, toSent: (buyer: BuyerInput) => string) =>
  ({
    name: ({ name }) => name !== "",
    // Trimmed because the order sends the trimmed address too.
    email: ({ email }) => checkIsValidEmail(email.trim()),
    mobile: (buyer) => !needs.isMobileNeeded || isValidMobile(toSent(buyer)),
    gstState: ({ gstState }) => !needs.isStateNeeded || Boolean(gstState),
    pan: ({ pan }) => !needs.isPanNeeded || isValidPan(pan),
    dob: ({ dob }) => !needs.isDobNeeded || Boolean(dob),
  }) satisfies Record<BuyerField, (buyer: BuyerInput) => boolean>;
