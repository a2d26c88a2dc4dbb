/*
 * Translates between the form's field names and the members of a stored address. One table drives
 * both directions: a stored address becomes a record of texts for the inputs, and the edited texts
 * become address values for saving. Error messages are kept in a record of the same shape, where
 * an empty string means that the field is valid.
 */
import type { CurrentAddressInputType } from "@/core/enums";
import { t } from "@/i18n";
import type { AddressValues } from "../addresses/constructFormObject";
import { isValidGstin } from "../addresses/taxIdentifiers";
import type { Address } from "../models/addresses";

export type Field = CurrentAddressInputType;
export type Texts = Record<Field, string>;

const members = {
  name: "name",
  mobile: "mobile",
  gstin: "gstin",
  company: "company",
  address1: "street_address1",
  address2: "street_address2",
  city: "city",
  zip: "pincode",
} as const satisfies Record<Field, keyof AddressValues>;

const toRecord = <Value>(give: (field: Field) => Value) =>
  Object.fromEntries(Object.keys(members).map((field) => [field, give(field as Field)])) as Record<
    Field,
    Value
  >;

/**
 * A missing address or member gives an empty string, and a number becomes text: a pincode of
 * 682001 is shown as "682001".
 */
export const textsOf = (address: Address | null): Texts =>
  toRecord((field) => String(address?.[members[field]] ?? ""));

export const toValues = (texts: Texts): AddressValues =>
  Object.fromEntries(Object.entries(members).map(([field, member]) => [member, texts[field as Field]]));

const labels = {
  name: "common:enterName",
  mobile: "common:enterMobile",
  address1: "common:enterAddress1",
  address2: "common:enterAddress2",
  city: "common:enterCity",
  zip: "common:enterZip",
} as const;

const LEAST = 3;

/** The error message for a field's text, or an empty string if the text is valid. */
export function messageFor(field: Field, text: string): string {
  // The two optional fields have to return before `labels` is read, because it has no entry for
  // them.
  if (field === "company") return "";
  if (field === "gstin") return !text || isValidGstin(text) ? "" : t("payment:invalidGstin");
  if (!text.trim())
    return t("payment:fieldMessage", { message: `${t("common:fieldRequired")} ${t(labels[field])}` });
  if (text.length >= LEAST) return "";
  return t("payment:fieldMessage", { message: t("payment:shouldHaveCharacters", { length: LEAST }) });
}

export const messagesFor = (texts: Texts): Texts => toRecord((field) => messageFor(field, texts[field]));

export const noMessages: Texts = toRecord(() => "");
