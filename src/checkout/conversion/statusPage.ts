import { decodeEscapes } from "@/core/utils";
import type { VerificationAnswer } from "./answers";

const FIELD = /[?&]([^=#]+)=([^&#]*)/g;

/** If a value can't be decoded, only this field is missing. */
function read(value: string): string | undefined {
  if (value === "undefined") return "";
  try {
    return decodeURI(value);
  } catch (error) {
    console.error(error);
    return undefined;
  }
}

/** Reads the payment details from the URL of a status page. */
export function getDataFromUrl(address = ""): VerificationAnswer {
  const fields: Record<string, string | undefined> = {};
  for (const [, name, value] of address.matchAll(FIELD)) fields[name] = read(value);
  const date = decodeEscapes(fields.paymentDate ?? "");
  const when = fields.paymentTime
    ? { paymentDate: date, time: decodeEscapes(fields.paymentTime) }
    : { paymentDate: date.split(" ", 1)[0], time: Date.now() };
  return {
    ...fields,
    ...when,
    courseName: decodeEscapes(fields.courseName ?? ""),
    courseSeoTitle: decodeEscapes(fields.courseSeoTitle ?? ""),
  };
}

/** After a failed payment, the URL contains an error message or a negative status. */
export const tellsFailure = (address: string): boolean => /status=false|errormsg/i.test(address);
