import { type TimeValue, toDate } from "./dates";
import { timeAtSchool } from "./schoolTime";

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const MONTH = 30.436875 * DAY;
const YEAR = 12 * MONTH;

/** The units of time. `one` is the text for a single unit. From `end` units on, the next larger unit is used. */
const UNITS = [
  { size: MINUTE, one: "a minute", many: "minutes", end: 45 },
  { size: HOUR, one: "an hour", many: "hours", end: 22 },
  { size: DAY, one: "a day", many: "days", end: 26 },
  { size: MONTH, one: "a month", many: "months", end: 11 },
  { size: YEAR, one: "a year", many: "years", end: Number.POSITIVE_INFINITY },
];

function inWords(seconds: number): string {
  if (Math.round(seconds) < 45) return "a few seconds";
  for (const { size, one, many, end } of UNITS) {
    const count = Math.round(seconds / size);
    if (count <= 1) return one;
    if (count < end) return `${count} ${many}`;
  }
  return "";
}

/** Describes a time relative to now, in English: "2 hours ago", "in 20 minutes". */
export function getTimeFromNow(time: TimeValue, now = timeAtSchool()): string {
  const seconds = (toDate(time).getTime() - now) / 1000;
  if (Number.isNaN(seconds)) return "";
  return seconds > 0 ? `in ${inWords(seconds)}` : `${inWords(-seconds)} ago`;
}
