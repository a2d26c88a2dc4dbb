import type { FetchStatus } from "@/core/constants";
import { fetchStatus } from "@/core/constants";
import { type TimeValue, toDate } from "@/core/utils";

export interface LiveClassFacts {
  /** Undefined if no details have to be fetched. */
  liveDetailsFetchStatus?: FetchStatus;
  isLessonIsReady: boolean;
  isLiveCancelled: boolean;
  liveStartTime: unknown;
  liveEndTime: unknown;
  /** True if learners join in the meeting provider's own app. */
  isExternalZoomApp?: boolean;
  isExternalLive?: boolean;
  /** False if this version of the app, or this phone, can't open the class. Undefined counts as true. */
  isCurrentVersionSupportsZoomApp?: boolean;
  isRegistered?: boolean;
  /**
   * True once the countdown to the start has ended. The class then counts as started, even if the phone's clock is
   * slow.
   */
  isCountDownTimeOver: boolean;
}

export type LiveClassState =
  | "fetching"
  | "unreachable"
  | "unready"
  | "unsupported"
  | "unregistered"
  | "cancelled"
  | "over"
  | "live"
  | "scheduled";

/** State of a live class for this learner. If several states apply, the one that is checked first is returned. */
export function liveClassStateOf(facts: LiveClassFacts, now: number): LiveClassState {
  const { liveDetailsFetchStatus: fetched, isExternalZoomApp, isExternalLive } = facts;
  if (fetched === fetchStatus.IDLE || fetched === fetchStatus.IN_PROGRESS) return "fetching";
  if (fetched === fetchStatus.FAILED) return "unreachable";
  if (!facts.isLessonIsReady) return "unready";
  if (!isExternalZoomApp && !isExternalLive && facts.isCurrentVersionSupportsZoomApp === false)
    return "unsupported";
  if (isExternalZoomApp && !facts.isRegistered) return "unregistered";
  if (facts.isLiveCancelled) return "cancelled";
  const start = toDate(facts.liveStartTime as TimeValue).getTime();
  const end = toDate(facts.liveEndTime as TimeValue).getTime();
  if (now > end) return "over";
  return (start <= now && now <= end) || facts.isCountDownTimeOver ? "live" : "scheduled";
}
