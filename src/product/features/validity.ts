import { type TimeValue, timeAtSchool, toDate } from "@/core/utils";
import type { Translate } from "@/i18n";

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/**
 * Returns the text for the remaining time of the learner's access. The access lasts until midnight at the end of the
 * day that contains `end`.
 */
export function validityText(end: TimeValue | null | undefined, t: Translate, now = timeAtSchool()): string {
  if (!end) return "";
  const left = toDate(end).setHours(24, 0, 0, 0) - now;
  const days = Math.floor(left / DAY);
  const hours = Math.floor(left / HOUR);
  if (days > 0) return t("product:validFor.day", { count: days });
  return hours > 0 ? t("product:validFor.hour", { count: hours }) : "";
}
