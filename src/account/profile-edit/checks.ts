import { isValidPan } from "@/checkout";
import { t } from "@/i18n";

export const MAX_NAME_LENGTH = 25;

export function problemOfName(name: string): string {
  if (!name) return t("invalid_name");
  return name.length > MAX_NAME_LENGTH ? t("invalid_name_max") : "";
}

export const problemOfPan = (pan: string): string =>
  !pan || isValidPan(pan) ? "" : t("common:panErrorMessage");
