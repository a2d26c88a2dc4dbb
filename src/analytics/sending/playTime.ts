import { getCustomerConfig } from "@/core/config";
import { OS } from "@/core/constants";
import { getEventTimeStamp } from "@/core/utils";
import type { WatchTimeReport } from "@/courses";
import type { Before } from "../building/state";

/** The watch time of a course with a play time limit. */
export interface PlayTimeEvent {
  eventId: number;
  eventType: number;
  [fact: string]: unknown;
}

export interface PlayTimeState {
  isRestored: boolean;
  isSending: boolean;
  lastSentAt: number;
  events: PlayTimeEvent[];
  /** Events whose sending failed. They are sent again with the next new event, or after a while. */
  eventsToRetry: PlayTimeEvent[];
}

export const noPlayTime: PlayTimeState = {
  isRestored: false,
  isSending: false,
  lastSentAt: 0,
  events: [],
  eventsToRetry: [],
};

/** Maximum number of stored events. It applies separately to new events and to those that are sent again. */
export const MOST_HELD = 1000;
const OF_A_GROUP = 10_000;

/** Event types by media type. */
const types: Record<number, number> = { 1: 30_001, 3: 30_003, 4: 30_004, 6: 30_002, 8: 30_006 };

export function toPlayTimeEvent(data: WatchTimeReport, state: Before, eventId: number): PlayTimeEvent {
  const { studentId, userEmail, userMobileNum } = state.authenticationData ?? {};
  const { bundleId, courseId, lessonId, isTrial, timeWatched } = data;
  return {
    eventId,
    eventType: types[data.mediaType ?? 0] ?? 0,
    schoolId: getCustomerConfig().SCHOOL_ID,
    deviceType: OS,
    eventHappenedTime: getEventTimeStamp().completeString.replace(" ", "T"),
    userProperties: { userId: studentId, email: userEmail, mobile: userMobileNum },
    eventProperties: { bundleId, courseId, lessonId, isTrial, timeWatched },
  };
}

/** Returns a unique event id, even if several events occur in the same millisecond. */
export const nextId = ({ events, eventsToRetry }: PlayTimeState, now = Date.now()): number =>
  Math.max(now, ...[...eventsToRetry, ...events].map(({ eventId }) => eventId + 1));

const groupOf = ({ eventType }: PlayTimeEvent) => Math.floor(eventType / OF_A_GROUP);

/** Returns the events of the next request. Their types are in the same group, such as 30,000 to 39,999. */
export function nextBatch({ events, eventsToRetry }: PlayTimeState): PlayTimeEvent[] {
  const all = [...eventsToRetry, ...events];
  return all.filter((event) => groupOf(event) === groupOf(all[0]));
}

export function settle(
  state: PlayTimeState,
  batch: readonly PlayTimeEvent[],
  isRetried: boolean,
): PlayTimeState {
  const ids = new Set(batch.map(({ eventId }) => eventId));
  const others = (list: PlayTimeEvent[]) => list.filter(({ eventId }) => !ids.has(eventId));
  const repeated = isRetried ? batch : [];
  return {
    ...state,
    isSending: false,
    events: others(state.events),
    eventsToRetry: [...others(state.eventsToRetry), ...repeated].slice(-MOST_HELD),
  };
}
