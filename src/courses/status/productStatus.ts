import { EnrollmentState, MockTestStatus } from "@/core/enums";
import { formatDate, type TimeValue, timeAtSchool, toDate } from "@/core/utils";
import { I18n, type TextKey } from "@/i18n";

type MaybeTime = TimeValue | null | undefined;

const isPast = (time: TimeValue) => timeAtSchool() >= toDate(time).getTime();

export const checkIsExpired = (date: TimeValue) => isPast(date);

function daysText(days: number): string {
  const years = Math.round((days * 10) / 365) / 10;
  if (years === 1) return `${I18n.t("common:validFor")} 1 ${I18n.t("Year")}`;
  if (days > 365) return I18n.t("common:validForObj.yearPlural", { count: years });
  return I18n.t(days > 1 ? "common:validForObj.dayPlural" : "common:validForObj.day", { count: days });
}

/** A text that tells until when, or for how many days, a product can be used. */
export function validityCheck(value: TimeValue, isDate: boolean): string {
  if (!isDate) return daysText(Number(value));
  // The product can be used until the end of its last day.
  const isOver = toDate(value).setHours(23, 59, 59, 999) < timeAtSchool();
  const label = I18n.t(isOver ? "common:expiresOn_past" : "common:expiresOn");
  return `${label} ${formatDate(value, "MMM Do YYYY")}`;
}

/** A text that tells how long the product can be used. Empty for a product that doesn't expire. */
export function getOverallValidity(
  date: MaybeTime,
  days: number | null | undefined,
  _type?: unknown,
): string {
  if (date) return validityCheck(date, true);
  return days === null || days === undefined ? "" : validityCheck(days, false);
}

/**
 * Whether a test can be taken now. A test without a start time has started, and a test without an end time
 * stays open. `isForced` skips the check of the start time, for screens whose own countdown has ended.
 */
export function FindMockTestStatus(
  start: MaybeTime,
  end: MaybeTime,
  status?: MockTestStatus | null,
  isForced = false,
): MockTestStatus {
  if (status === MockTestStatus.COMINGSOON) return MockTestStatus.COMINGSOON;
  if (end && isPast(end)) return MockTestStatus.EXPIRED;
  const hasStarted = !start || isPast(start) || isForced;
  return hasStarted ? MockTestStatus.PUBLISHED : MockTestStatus.SCHEDULED;
}

const statusTexts: Partial<Record<MockTestStatus, TextKey>> = {
  [MockTestStatus.COMINGSOON]: "product:comingSoon",
  [MockTestStatus.PUBLISHED]: "Live",
  [MockTestStatus.EXPIRED]: "Expired",
  [MockTestStatus.SCHEDULED]: "Scheduled",
};

export function findTestStatus(...args: Parameters<typeof FindMockTestStatus>) {
  const found = FindMockTestStatus(...args);
  const key = statusTexts[found];
  const status = key ? I18n.t(key) : "";
  return found === MockTestStatus.COMINGSOON ? { status } : { status, testStatus: found };
}

export const isEnrollmentStateFreeOrPurchased = (state: EnrollmentState) =>
  state === EnrollmentState.PURCHASED || state === EnrollmentState.FREE_PURCHASE;

export const isProductEnrolledOrPurchased = (state: EnrollmentState) =>
  state === EnrollmentState.ENROLLED || isEnrollmentStateFreeOrPurchased(state);
