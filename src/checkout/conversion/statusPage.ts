import { decodeEscapes } from "@/core/utils";
import type { VerificationAnswer } from "./answers";

const FIELD = /[?&]([^=#]+)=([^&#]*)/g;

/** Decodes a URL parameter. Returns undefined if it is malformed, so that the others are still read. */
function read(value: string): string | undefined {
  if (value === "undefined") return "";
  try {
    return decodeURI(value);
  } catch (error) {
    console.error(error);
    return undefined;
  }
}

/** Reads the payment details from the URL of the web page to which a gateway sends the learner after the payment. */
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

/** Whether the URL of the web page that the learner sees after a payment says that the payment has failed. */
export const tellsFailure = (address: string): boolean => /status=false|errormsg/i.test(address);
