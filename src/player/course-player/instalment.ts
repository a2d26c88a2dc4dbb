import { timeAtSchool, toDate } from "@/core/utils";
import type { PlatformTime } from "@/courses";

const DAY = 86_400_000;
const REMINDER_DAYS = 3;

/** Days until the next instalment is due, or undefined if there is no next instalment. */
const daysUntil = (date: PlatformTime | null | undefined, now = timeAtSchool()): number | undefined =>
  date ? (toDate(date).getTime() - now) / DAY : undefined;

export const isOverdue = (date: PlatformTime | null | undefined): boolean => {
  const days = daysUntil(date);
  return days !== undefined && days <= 0;
};

export const isDueSoon = (date: PlatformTime | null | undefined): boolean => {
  const days = daysUntil(date);
  return days !== undefined && days >= 0 && days < REMINDER_DAYS;
};

const dayFormat = { weekday: "short", month: "short", day: "2-digit", year: "numeric" } as const;

/** Returns a text such as "Tue Mar 05 2024". */
export const dueDateText = (date: PlatformTime): string =>
  toDate(date).toLocaleDateString("en-US", dayFormat).replaceAll(",", "");
