export const monthNames = [
  "January",
  "February",
  "March",
  "April",
  "May",
  "June",
  "July",
  "August",
  "September",
  "October",
  "November",
  "December",
] as const;
export const weekdayNames = [
  "Sunday",
  "Monday",
  "Tuesday",
  "Wednesday",
  "Thursday",
  "Friday",
  "Saturday",
] as const;

export const dayOf = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

export const isSameDay = (one: Date | undefined, other: Date) =>
  one !== undefined && dayOf(one).getTime() === dayOf(other).getTime();

export const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

/** Returns the same day of another month. If that month is too short, returns its last day. */
export function addMonths(date: Date, months: number): Date {
  const first = new Date(date.getFullYear(), date.getMonth() + months, 1);
  const length = new Date(first.getFullYear(), first.getMonth() + 1, 0).getDate();
  return new Date(first.getFullYear(), first.getMonth(), Math.min(date.getDate(), length));
}

/** All weeks with days of this month, each from Sunday to Saturday. */
export function weeksOf(month: Date): Date[][] {
  const first = new Date(month.getFullYear(), month.getMonth(), 1);
  const length = new Date(month.getFullYear(), month.getMonth() + 1, 0).getDate();
  const weeks = Math.ceil((first.getDay() + length) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => addDays(first, week * 7 + day - first.getDay())),
  );
}

export interface Range {
  min?: Date;
  max?: Date;
}

/** Whether the days from `start` to `end` overlap the range. */
export const isInRange = ({ min, max }: Range, start: Date, end: Date = start) =>
  (!min || addDays(end, 1) > min) && (!max || dayOf(start) <= max);

export const clampDate = (date: Date, { min, max }: Range) => {
  if (min && date < min) return min;
  return max && date > max ? max : date;
};

const twoDigits = (value: number) => String(value).padStart(2, "0");

/** Formats a date as day, month and year, for example "24/06/2026". */
export const formatDay = (date: Date) =>
  `${twoDigits(date.getDate())}/${twoDigits(date.getMonth() + 1)}/${date.getFullYear()}`;

/** Formats a date for screen readers, for example "24 June 2026". */
export const spokenDay = (date: Date) =>
  `${date.getDate()} ${monthNames[date.getMonth()]} ${date.getFullYear()}`;
