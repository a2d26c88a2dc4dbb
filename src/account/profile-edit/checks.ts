import { isPhoneNumber } from "@/auth";
import { isValidPan } from "@/checkout";
import { t } from "@/i18n";

export const MAX_NAME_LENGTH = 25;

// What is stored already passes, whatever its form: other ways to a name or number have other rules, and the learner
// may have come to change something else.

/** What is wrong with a name, in words for the learner. */
export function problemOfName(name: string, known?: string | null): string {
  if (!name) return t("invalid_name");
  return name.length > MAX_NAME_LENGTH && name !== known ? t("invalid_name_max") : "";
}

export const problemOfMobile = (number = "", known?: string | null): string =>
  !number || number === known || isPhoneNumber(number)
    ? ""
    : `${t("account:mobileNumber")} ${t("account:notValidNumberCountryCode")}`;

export const problemOfPan = (pan: string, known?: string | null): string =>
  !pan || pan === known || isValidPan(pan) ? "" : t("common:panErrorMessage");
