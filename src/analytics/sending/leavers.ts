import { VISITOR_EMAIL } from "@/core/constants";
import { UNAVAILABLE } from "../events/names";
import type { AnalyticsEvent, UserProperties } from "../events/record";
import { type AnalyticsState, queueVisits, queueWatchTime } from "./queue";

export const VISITOR = 1;
export const LEARNER = 2;

/** The user data in unsent events of a learner who has signed out. The id is the only personal data in it. */
const leaver = (learnerId: number): UserProperties => ({
  s_name: UNAVAILABLE,
  n_id: learnerId,
  n_user_type: LEARNER,
  e_email: VISITOR_EMAIL,
  s_mobile_num: UNAVAILABLE,
});

/** Whether the event belongs to a learner who is not the current user. */
const isOfAnother = (known: UserProperties | undefined, { n_id }: UserProperties): known is UserProperties =>
  known?.n_user_type === LEARNER && known.n_id !== n_id;

export const doerOf = ({ o_user_properties: known }: AnalyticsEvent, now: UserProperties): UserProperties =>
  isOfAnother(known, now) ? leaver(known.n_id) : now;

export function leave(state: AnalyticsState, learnerId: number, now: number): Partial<AnalyticsState> {
  const learner = leaver(learnerId);
  const mark = (event: AnalyticsEvent) => ({ ...event, o_user_properties: doerOf(event, learner) });
  const queued = { ...state, ...queueWatchTime(state, now) };
  const { otherTAVOEvents = [], pageVisitedEvents = {}, ...more } = queueVisits(queued, now);
  const visits = Object.entries(pageVisitedEvents).map(([id, visit]) => [
    id,
    { ...visit, event: mark(visit.event) },
  ]);
  return {
    ...queued,
    ...more,
    otherTAVOEvents: otherTAVOEvents.map(mark),
    allProcessingEvents: state.allProcessingEvents.map(mark),
    pageVisitedEvents: Object.fromEntries(visits),
  };
}
