import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { isRecord, safeJsonParse } from "@/core/utils";
import type { WatchTimes } from "../building/learning";
import { limits } from "../events/names";
import type { AnalyticsEvent } from "../events/record";

/** A visit to a page. It isn't sent until the page's product is known. */
export interface PageVisit {
  event: AnalyticsEvent;
  isKnown: boolean;
  capturedAt: number;
}

export interface AnalyticsState {
  fetchStatus: FetchStatus;
  isRestored: boolean;
  /** Watch time by lesson and file. */
  contentConsumedEvents: WatchTimes;
  watchTimeQueuedAt: number;
  /** Page visits by navigation id. */
  pageVisitedEvents: Record<string, PageVisit>;
  visitsQueuedAt: number;
  /** Events that wait to be sent, oldest first. */
  otherTAVOEvents: AnalyticsEvent[];
  allProcessingEvents: AnalyticsEvent[];
  lastSentAt: number;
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

/**
 * Moves page visits to the queue if the page's product is known. Other visits wait until their product is known, and
 * are deleted if this takes too long.
 */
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

/**
 * Returns the events of a failed batch that should be sent again. Events that the server has rejected are not sent
 * again.
 */
function eventsToRepeat(batch: readonly AnalyticsEvent[], error?: RequestFailure): AnalyticsEvent[] {
  if (!error?.errorMessage || !String(error.errorCode).startsWith("4")) return [...batch];
  const reply = safeJsonParse(error.errorMessage);
  if (!isRecord(reply)) return [];
  const { failedEvents = [] } = reply as { failedEvents?: { s_event_id?: string }[] };
  if (!Array.isArray(failedEvents)) return [];
  const refused = new Set(failedEvents.map(({ s_event_id }) => s_event_id));
  return batch.filter(({ s_event_id }) => !refused.has(s_event_id));
}

/** Puts a failed batch back into the queue. If the queue gets too long, the oldest events are deleted. */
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

/**
 * Adds the stored events of the previous start. If the state already has data about the same file or page, the stored
 * data is dropped.
 */
export const mergeStored = (
  state: AnalyticsState,
  stored?: Partial<AnalyticsState> | null,
): Partial<AnalyticsState> => ({
  isRestored: true,
  ...(stored && {
    contentConsumedEvents: { ...stored.contentConsumedEvents, ...state.contentConsumedEvents },
    pageVisitedEvents: { ...stored.pageVisitedEvents, ...state.pageVisitedEvents },
    otherTAVOEvents: [...(stored.otherTAVOEvents ?? []), ...state.otherTAVOEvents],
    // If the phone's clock was ahead at the last start, the stored time may lie in the future and would delay sending.
    watchTimeQueuedAt: Math.min(stored.watchTimeQueuedAt || 0, state.watchTimeQueuedAt),
    visitsQueuedAt: Math.min(stored.visitsQueuedAt || 0, state.visitsQueuedAt),
  }),
});
