import { timeAtSchool, toDate } from "@/core/utils";
import type { DripData, PlatformTime } from "../models/times";
import type { ProductAnswer, UnlockedContent } from "./answers";
import { readJson } from "./readJson";
import { dripDataOf } from "./unlocking";

type Dripping = Pick<ProductAnswer, "drip_data" | "dripping_start_date" | "current_time">;

/**
 * Returns a function that tells when a lesson is released: a number of calendar days after the course's start, at the
 * same time of day. A lesson that is missing in the schedule stays locked, without a date. If the course has no
 * schedule, the returned function returns null for every lesson.
 */
export function setDripData(product: Dripping): (lessonId: number) => DripData | null {
  const { drip_data: drip, dripping_start_date, current_time } = product;
  if (!drip) return () => null;
  const schedule = readJson<Record<string, number | string>>(drip.dripping_data, "dripping_data", {});
  const start = drip.start_time || dripping_start_date || Number.NaN;
  const now = current_time ? toDate(current_time).getTime() : timeAtSchool();
  return (lessonId) => {
    const release = toDate(start);
    release.setDate(release.getDate() + Number.parseInt(String(schedule[lessonId]), 10));
    return dripDataOf(release.getTime(), now);
  };
}

/** Unlock times by lesson id, if lessons must be completed in order. Null if the response has none. */
export const getUnlockedContentForCourse = (
  contents?: UnlockedContent[] | null,
): Record<number, PlatformTime | null | undefined> | null =>
  contents
    ? Object.fromEntries(contents.map(({ content_id, unlocks_at }) => [content_id, unlocks_at]))
    : null;

export const isLocked = (
  lessonId: number,
  unlocked: ReturnType<typeof getUnlockedContentForCourse>,
): boolean => Boolean(unlocked && !unlocked[lessonId]);
