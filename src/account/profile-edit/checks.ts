import { isValidPan } from "@/checkout";
import { t } from "@/i18n";

export const MAX_NAME_LENGTH = 25;

// Stored values can break these rules. They are accepted, so that the learner can still change something else.

export function problemOfName(name: string, stored?: string | null): string {
  if (!name) return t("invalid_name");
  return name.length > MAX_NAME_LENGTH && name !== stored ? t("invalid_name_max") : "";
}

export const problemOfPan = (pan: string, stored?: string | null): string =>
  !pan || pan === stored || isValidPan(pan) ? "" : t("common:panErrorMessage");
