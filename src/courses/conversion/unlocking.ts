import { formatDate, timeAtSchool, toDate } from "@/core/utils";
import type { DripData, PlatformTime } from "../models/times";

export interface MarketingEvent {
  magnet_id: number;
  occurs_at: PlatformTime;
}

type Unlocking = Record<number, PlatformTime> | null;

/** The times at which marketing events unlock tests and lessons, by the id of the test or lesson. */
export const getMarketingEventsForLessons = (events?: MarketingEvent[] | null): Unlocking =>
  events ? Object.fromEntries(events.map(({ magnet_id, occurs_at }) => [magnet_id, occurs_at])) : null;

/** Formats a date like "Mar 13 '26", in the phone's time zone. */
const releaseDateOf = (time: number) => formatDate(time, "MMM DD 'YY");

/** The release date of a lesson or test, and whether it has passed according to the server's clock. */
export function dripDataOf(releaseTime: number, serverTime: number): DripData {
  return {
    lessonReleaseDateInMiliSeconds: releaseTime,
    releaseDate: releaseDateOf(releaseTime),
    isReleased: releaseTime <= serverTime,
  };
}

export function getUnlockAtData(
  product: { current_time?: PlatformTime },
  id: number,
  unlocking: Unlocking,
): DripData | null {
  const time = unlocking?.[id];
  if (!time) return null;
  const serverTime = product.current_time ? toDate(product.current_time).getTime() : timeAtSchool();
  return dripDataOf(toDate(time).getTime(), serverTime);
}
