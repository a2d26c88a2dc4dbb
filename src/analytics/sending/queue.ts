import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { isRecord, safeJsonParse } from "@/core/utils";
import type { WatchTimes } from "../building/learning";
import { limits } from "../events/names";
import type { AnalyticsEvent } from "../events/record";

/** A page on which the learner is or was. It is told once it is known what the page shows. */
export interface PageVisit {
  event: AnalyticsEvent;
  isKnown: boolean;
  capturedAt: number;
}

export interface AnalyticsState {
  fetchStatus: FetchStatus;
  isRestored: boolean;
  /** By lesson and file. */
  contentConsumedEvents: WatchTimes;
  watchTimeQueuedAt: number;
  /** By navigation. */
  pageVisitedEvents: Record<string, PageVisit>;
  visitsQueuedAt: number;
  /** The oldest first. */
  otherTAVOEvents: AnalyticsEvent[];
  allProcessingEvents: AnalyticsEvent[];
  lastSentAt: number;
  /** Of the last change that is worth storing. */
  changedAt: number;
}

export const initialState = (now = Date.now()): AnalyticsState => ({
  fetchStatus: fetchStatus.IDLE,
  isRestored: false,
  contentConsumedEvents: {},
  watchTimeQueuedAt: now,
  pageVisitedEvents: {},
  visitsQueuedAt: now,
  otherTAVOEvents: [],
  allProcessingEvents: [],
  lastSentAt: now,
  changedAt: 0,
});

export const queueWatchTime = (state: AnalyticsState, now: number): Partial<AnalyticsState> => ({
  otherTAVOEvents: [...state.otherTAVOEvents, ...Object.values(state.contentConsumedEvents)],
  contentConsumedEvents: {},
  watchTimeQueuedAt: now,
});

/** Visits of pages that never became known are given up after a while. */
export function queueVisits(state: AnalyticsState, now: number): Partial<AnalyticsState> {
  const visits = Object.entries(state.pageVisitedEvents);
  const waiting = visits.filter(
    ([, { isKnown, capturedAt }]) => !isKnown && now - capturedAt < limits.LONGEST_VISIT,
  );
  const known = visits.filter(([, { isKnown }]) => isKnown).map(([, { event }]) => event);
  return {
    otherTAVOEvents: [...state.otherTAVOEvents, ...known],
    pageVisitedEvents: Object.fromEntries(waiting),
    visitsQueuedAt: now,
  };
}

/** What of a refused batch is worth another try. */
function eventsToRepeat(batch: readonly AnalyticsEvent[], error?: RequestFailure): AnalyticsEvent[] {
  if (!error?.errorMessage || !String(error.errorCode).startsWith("4")) return [...batch];
  const reply = safeJsonParse(error.errorMessage);
  if (!isRecord(reply)) return [];
  const { failedEvents = [] } = reply as { failedEvents?: { s_event_id?: string }[] };
  if (!Array.isArray(failedEvents)) return [];
  const refused = new Set(failedEvents.map(({ s_event_id }) => s_event_id));
  return batch.filter(({ s_event_id }) => !refused.has(s_event_id));
}

/** The oldest give way when there are too many. */
export function putBack(
  state: AnalyticsState,
  batch: readonly AnalyticsEvent[],
  error?: RequestFailure,
): Partial<AnalyticsState> {
  const queue = [...eventsToRepeat(batch, error), ...state.otherTAVOEvents];
  return {
    otherTAVOEvents: queue.length > limits.QUEUE ? queue.slice(limits.BATCH) : queue,
    allProcessingEvents: [],
  };
}

/** What was gathered since the start stays, and goes before what was stored of the same. */
export const mergeStored = (
  state: AnalyticsState,
  stored?: Partial<AnalyticsState> | null,
): Partial<AnalyticsState> => ({
  isRestored: true,
  ...(stored && {
    contentConsumedEvents: { ...stored.contentConsumedEvents, ...state.contentConsumedEvents },
    pageVisitedEvents: { ...stored.pageVisitedEvents, ...state.pageVisitedEvents },
    otherTAVOEvents: [...(stored.otherTAVOEvents ?? []), ...state.otherTAVOEvents],
    // A clock that was ahead must not hold them back until then.
    watchTimeQueuedAt: Math.min(stored.watchTimeQueuedAt || 0, state.watchTimeQueuedAt),
    visitsQueuedAt: Math.min(stored.visitsQueuedAt || 0, state.visitsQueuedAt),
  }),
});
