import { formatDate, timeAtSchool, toDate } from "@/core/utils";
import type { DripData, PlatformTime } from "../models/times";

export interface MarketingEvent {
  magnet_id: number;
  occurs_at: PlatformTime;
}

type Unlocking = Record<number, PlatformTime> | null;

/** When a marketing event lets tests and lessons go, by their ids. */
export const getMarketingEventsForLessons = (events?: MarketingEvent[] | null): Unlocking =>
  events ? Object.fromEntries(events.map(({ magnet_id, occurs_at }) => [magnet_id, occurs_at])) : null;

/** "Mar 13 '26" of the phone's own day. */
const releaseDateOf = (time: number) => formatDate(time, "MMM DD 'YY");

/** When something is let go, by the server's clock. */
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
