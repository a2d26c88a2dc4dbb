import { timeAtSchool } from "./schoolTime";

/** Milliseconds since the epoch, a date string from the server or a `Date`. */
export type TimeValue = number | string | Date;
type MaybeTime = TimeValue | null | undefined;

const MONTHS = "January February March April May June July August September October November December".split(
  " ",
);
const WEEKDAYS = "Sunday Monday Tuesday Wednesday Thursday Friday Saturday".split(" ");

const DATE_ONLY = /^(\d{4})-(\d{2})-(\d{2})$/;

/**
 * Converts a time value to a `Date`. A date without a time of day becomes local midnight. Date and time may be
 * separated by a space instead of "T".
 */
export function toDate(time: TimeValue): Date {
  if (typeof time !== "string") return new Date(time);
  const day = DATE_ONLY.exec(time);
  if (day) return new Date(Number(day[1]), Number(day[2]) - 1, Number(day[3]));
  return new Date(time.replace(/^(\S+) (?=\d)/, "$1T").replace(/([+-]\d{2})(\d{2})$/, "$1:$2"));
}

const DAY_MS = 86_400_000;

/**
 * Converts a calendar day, such as a date of birth. It must be the same day in every time zone, so midnight UTC becomes
 * local midnight. Returns undefined for 0 and other values that aren't a day.
 */
export function toCalendarDay(value: MaybeTime): Date | undefined {
  if (value === null || value === undefined) return undefined;
  if (!(value instanceof Date) && Number(value) === 0) return undefined;
  const date = toDate(value);
  if (Number.isNaN(date.getTime())) return undefined;
  const isInGreenwich = date.getTime() % DAY_MS === 0 && !DATE_ONLY.test(String(value));
  return isInGreenwich ? new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate()) : date;
}

const two = (n: number) => String(n).padStart(2, "0");
const hour12 = (date: Date) => date.getHours() % 12 || 12;

function ordinal(n: number): string {
  const isTeen = n % 100 > 10 && n % 100 < 14;
  return `${n}${(!isTeen && ["th", "st", "nd", "rd"][n % 10]) || "th"}`;
}

const TOKENS: Record<string, (date: Date) => string | number> = {
  YYYY: (date) => date.getFullYear(),
  YY: (date) => two(date.getFullYear() % 100),
  MMMM: (date) => MONTHS[date.getMonth()],
  MMM: (date) => MONTHS[date.getMonth()].slice(0, 3),
  MM: (date) => two(date.getMonth() + 1),
  M: (date) => date.getMonth() + 1,
  DD: (date) => two(date.getDate()),
  Do: (date) => ordinal(date.getDate()),
  D: (date) => date.getDate(),
  dddd: (date) => WEEKDAYS[date.getDay()],
  ddd: (date) => WEEKDAYS[date.getDay()].slice(0, 3),
  HH: (date) => two(date.getHours()),
  H: (date) => date.getHours(),
  hh: (date) => two(hour12(date)),
  h: hour12,
  mm: (date) => two(date.getMinutes()),
  ss: (date) => two(date.getSeconds()),
  A: (date) => (date.getHours() < 12 ? "AM" : "PM"),
  a: (date) => (date.getHours() < 12 ? "am" : "pm"),
};

/**
 * Formats a time in the phone's time zone with a pattern such as "Do MMM YY" (5th Mar 24). Text in square brackets is
 * copied unchanged. An invalid time results in the empty string.
 */
export function formatDate(time: TimeValue, pattern: string): string {
  const date = toDate(time);
  if (Number.isNaN(date.getTime())) return "";
  return pattern.replace(/\[([^\]]*)\]|YYYY|YY|M{1,4}|DD|Do|D|d{3,4}|HH?|hh?|mm|ss|A|a/g, (token, literal) =>
    literal === undefined ? String(TOKENS[token](date)) : literal,
  );
}

/** Splits a time into the local date and time fields that analytics events and payment records contain. */
export function getEventTimeStamp(time?: MaybeTime, now: number = Date.now()) {
  const date = toDate(time || now);
  const yearStr = String(date.getFullYear());
  const [monthStr, dateStr, hourStr, minStr, secStr] = [
    date.getMonth() + 1,
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
    date.getSeconds(),
  ].map(two);
  const completeString = `${yearStr}-${monthStr}-${dateStr} ${hourStr}:${minStr}:${secStr}`;
  return { yearStr, monthStr, dateStr, hourStr, minStr, secStr, completeString };
}

/**
 * Full seconds between two times. A missing time means now. If `offset` isn't 0, it is subtracted from the difference,
 * and a negative result becomes 0.
 */
export function getTimeDifference(
  from?: MaybeTime,
  to?: MaybeTime,
  offset = 0,
  now = timeAtSchool(),
): number {
  const difference = Math.trunc((toDate(to ?? now).getTime() - toDate(from ?? now).getTime()) / 1000);
  return offset ? Math.max(0, difference - offset) : difference;
}

export interface DatePatterns {
  date?: string;
  time?: string;
  day?: string;
}

export const getDateTimeDayFromTimestamp = (time: TimeValue, patterns: DatePatterns = {}) => ({
  date: formatDate(time, patterns.date ?? "Do MMM YY"),
  time: formatDate(time, patterns.time ?? "h:mm a"),
  day: formatDate(time, patterns.day ?? "dddd"),
});

export const convertDateToISO = (time?: MaybeTime): string | null =>
  time === null || time === undefined ? null : toDate(time).toISOString();

/** The time left until `endTime`. Both times are rounded down to full seconds first. */
export function getTimeRemaining(endTime: TimeValue, now = timeAtSchool()) {
  const wholeSeconds = (ms: number) => Math.floor(ms / 1000) * 1000;
  const total = wholeSeconds(toDate(endTime).getTime()) - wholeSeconds(now);
  return {
    remainingTotalTime: total,
    days: Math.floor(total / 86_400_000),
    hours: Math.floor(total / 3_600_000) % 24,
    minutes: Math.floor(total / 60_000) % 60,
    seconds: Math.floor(total / 1000) % 60,
  };
}
