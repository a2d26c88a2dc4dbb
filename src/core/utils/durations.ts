import { parseStringToFloat } from "./numbers";

const MINUTE = 60;
const HOUR = 3600;
const DAY = 86400;

export type DurationUnit = "hr" | "min" | "sec";

/** Splits a duration into full hours, full minutes and the remaining seconds, which may have a fraction. */
export function convertSecToTime(seconds: number) {
  const hours = Math.floor(seconds / HOUR);
  const minutes = Math.floor((seconds - hours * HOUR) / MINUTE);
  return { hours, minutes, seconds: seconds - hours * HOUR - minutes * MINUTE };
}

/** Adds a leading zero to numbers below 10, such as "07". Other numbers are returned unchanged. */
export const AppendSuffixZero = (n: number): string | number => (n < 10 ? `0${n}` : n);

/** Returns a short text such as "1h 2m 5s ", including the trailing space. There is no unit above hours. */
export function getDisplayTimeInMinSec(
  seconds: number | string | null | undefined,
  excludedUnits: readonly DurationUnit[] = [],
): string {
  const time = convertSecToTime(Math.trunc(Number(seconds)) || 0);
  const show = (value: number, unit: DurationUnit, letter: string) =>
    value !== 0 && !excludedUnits.includes(unit) ? `${value}${letter} ` : "";
  return (
    show(time.hours, "hr", "h") + show(time.minutes, "min", "m") + show(time.seconds, "sec", "s") || "0s"
  );
}

const clockFields = (seconds: number) => {
  const { hours, minutes, seconds: rest } = convertSecToTime(seconds);
  return [hours, minutes, Math.floor(rest)].map(AppendSuffixZero);
};

/** Formats seconds as "01:02:05", or as "00:00" if the value isn't a number. */
export function convertSecondsToDisplayFormat(value: unknown): string {
  const seconds = typeof value === "number" || typeof value === "string" ? Number(value) : Number.NaN;
  return Number.isNaN(seconds) ? "00:00" : clockFields(seconds).join(":");
}

function largestUnit(seconds: number): string {
  const { hours, minutes } = convertSecToTime(seconds);
  if (hours > 0) return hours === 1 ? "hr" : "hrs";
  if (minutes > 0) return minutes === 1 ? "min" : "mins";
  return seconds === 1 ? "sec" : "secs";
}

/** Formats seconds as "00 : 02 : 05 mins", with the name of the largest unit that isn't 0. */
export const secondsToHHMMSS = (seconds: number): string =>
  seconds > 0 ? `${clockFields(seconds).join(" : ")} ${largestUnit(seconds)}` : "00h : 00m : 00s";

/** Converts seconds to minutes with two decimals, to hours and to a short text. */
export function convertTimeInSec(value: number | string | null | undefined) {
  const seconds = parseStringToFloat(value) ?? 0;
  return {
    toMin: parseStringToFloat(seconds / MINUTE) as number,
    toHour: seconds / HOUR,
    displayTime: getDisplayTimeInMinSec(value),
  };
}

/** Rounds a duration to its largest unit, for example "2 hrs". */
export function secondsToHours(seconds: number): string {
  if (!(seconds > 0)) return "0 Hrs";
  if (seconds >= HOUR) return `${Math.round(seconds / HOUR)} hrs`;
  if (seconds >= MINUTE) return `${Math.round(seconds / MINUTE)} mins`;
  return `${Math.round(seconds)} secs`;
}

export const timeWithDays = (seconds: number) => ({
  days: Math.floor(seconds / DAY),
  hours: Math.floor((seconds % DAY) / HOUR),
  minutes: Math.floor((seconds % HOUR) / MINUTE),
  seconds: Math.floor(seconds % MINUTE),
});
