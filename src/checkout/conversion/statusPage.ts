import { decodeEscapes } from "@/core/utils";
import type { VerificationAnswer } from "./answers";

const FIELD = /[?&]([^=#]+)=([^&#]*)/g;

/** A value that can't be read costs that field alone. */
function read(value: string): string | undefined {
  if (value === "undefined") return "";
  try {
    return decodeURI(value);
  } catch (error) {
    console.error(error);
    return undefined;
  }
}

/** What the address of a status page says of a payment. */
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

/** A status page that tells of a failure names its error or its status. */
export const tellsFailure = (address: string): boolean => /status=false|errormsg/i.test(address);
