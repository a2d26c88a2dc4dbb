import type { FetchStatus } from "@/core/constants";
import { fetchStatus } from "@/core/constants";
import { type TimeValue, toDate } from "@/core/utils";

/** What the state of a live class is told from. */
export interface LiveClassFacts {
  /** Missing where nothing has to be fetched first. */
  liveDetailsFetchStatus?: FetchStatus;
  isLessonIsReady: boolean;
  isLiveCancelled: boolean;
  liveStartTime: unknown;
  liveEndTime: unknown;
  /** The learner joins in an app of their own. */
  isExternalZoomApp?: boolean;
  isExternalLive?: boolean;
  /** Missing where no meeting is joined. */
  isCurrentVersionSupportsZoomApp?: boolean;
  isRegistered?: boolean;
  /** The countdown has ended, even if the phone's clock is behind. */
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

/** How a live class stands for this learner: the first that applies. */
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
