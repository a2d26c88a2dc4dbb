import { EnrollmentState, MockTestStatus } from "@/core/enums";
import { formatDate, type TimeValue, timeAtSchool, toDate } from "@/core/utils";
import { I18n } from "@/i18n";

type MaybeTime = TimeValue | null | undefined;

const isPast = (time: TimeValue) => timeAtSchool() >= toDate(time).getTime();

export const checkIsExpired = (date: TimeValue) => isPast(date);

const say = (key: string, values?: object) => I18n.t(key as never, values as never) as string;

function daysText(days: number): string {
  const years = Math.round((days * 10) / 365) / 10;
  if (years === 1) return `${say("common:validFor")} 1 ${say("Year")}`;
  if (days > 365) return say("common:validForObj.yearPlural", { count: years });
  return say(days > 1 ? "common:validForObj.dayPlural" : "common:validForObj.day", { count: days });
}

/** Until when, or for how long, a product may be used. */
export function validityCheck(value: TimeValue, isDate: boolean): string {
  if (!isDate) return daysText(Number(value));
  // The last day belongs to the learner.
  const isOver = toDate(value).setHours(23, 59, 59, 999) < timeAtSchool();
  const label = say(isOver ? "common:expiresOn_past" : "common:expiresOn");
  return `${label} ${formatDate(value, "MMM Do YYYY")}`;
}

/** Empty for a product without an end. */
export function getOverallValidity(
  date: MaybeTime,
  days: number | null | undefined,
  _type?: unknown,
): string {
  if (date) return validityCheck(date, true);
  return days === null || days === undefined ? "" : validityCheck(days, false);
}

/**
 * Whether a test can be taken now. One without a start has started, one without an end stays open. `isForced` counts
 * it as started, for screens whose own countdown has ended.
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

const statusTexts: Partial<Record<MockTestStatus, string>> = {
  [MockTestStatus.COMINGSOON]: "product:comingSoon",
  [MockTestStatus.PUBLISHED]: "Live",
  [MockTestStatus.EXPIRED]: "Expired",
  [MockTestStatus.SCHEDULED]: "Scheduled",
};

export function findTestStatus(...args: Parameters<typeof FindMockTestStatus>) {
  const found = FindMockTestStatus(...args);
  const status = say(statusTexts[found] ?? "");
  return found === MockTestStatus.COMINGSOON ? { status } : { status, testStatus: found };
}

export const isEnrollmentStateFreeOrPurchased = (state: EnrollmentState) =>
  state === EnrollmentState.PURCHASED || state === EnrollmentState.FREE_PURCHASE;

export const isProductEnrolledOrPurchased = (state: EnrollmentState) =>
  state === EnrollmentState.ENROLLED || isEnrollmentStateFreeOrPurchased(state);
