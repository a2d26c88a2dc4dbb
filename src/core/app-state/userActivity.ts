import {
  appConfigApiActions,
  MAX_USER_INACTIVE_PERIOD,
  network_actions,
  TIME_TO_FETCH_SESSION_INFO,
} from "@/core/constants";
import { type Action, APP_IDLE } from "@/core/store";

export interface UserActivityData {
  isUserActive: boolean;
  lastUserActivityCapturedTS: number;
  /**
   * Time at which the learner became inactive. Reset to null when the learner returns or, after a long
   * absence, when the new session starts.
   */
  lastInactivityCapturedTS: number | null;
}

/** Actions that the app dispatches by itself. They do not show that the learner is active. */
const backgroundActions = new Set<string>([
  APP_IDLE,
  ...Object.values(network_actions),
  "@page_visit_tracker/updateTimeSpentOnPage",
  "@tavoAnalytics/sendTAVOEvent",
  "@tavoAnalytics/sendTAVOEventSuccess",
  "@tavoAnalytics/sendTAVOEventFailed",
  "@tavoAnalytics/storeWatchTimeAnalytics",
  "@tavoAnalytics/sendContentWatchTimeToQueue",
]);

export const activeSince = (now: number): UserActivityData => ({
  isUserActive: true,
  lastUserActivityCapturedTS: now,
  lastInactivityCapturedTS: null,
});

/**
 * Returns the start of an absence that is long enough for a new session, or null. The phone may suspend the
 * app before the app detects the inactivity, so the time of the last activity is checked, too.
 */
const longAbsence = (state: UserActivityData, now: number): number | null =>
  [state.lastInactivityCapturedTS, state.lastUserActivityCapturedTS].find(
    (since) => since !== null && now - since >= TIME_TO_FETCH_SESSION_INFO,
  ) ?? null;

const active = (state: UserActivityData, now: number): UserActivityData => ({
  ...activeSince(now),
  lastInactivityCapturedTS: longAbsence(state, now),
});

const inactive = (state: UserActivityData, now: number): UserActivityData => ({
  ...state,
  isUserActive: false,
  lastInactivityCapturedTS: longAbsence(state, now) ?? now,
});

export function reduceUserActivity(state: UserActivityData, action: Action, now: number): UserActivityData {
  switch (action.type) {
    case appConfigApiActions.UPDATE_USER_INACTIVE_STATE:
      if (action.data) return active(state, now);
      return state.isUserActive ? inactive(state, now) : state;
    case appConfigApiActions.CREATE_NEW_SESSION_ID:
      return { ...state, lastInactivityCapturedTS: null, lastUserActivityCapturedTS: now };
    case appConfigApiActions.NOTIFY_USER_ACTIVE_STATE: {
      const lastInactivityCapturedTS = state.lastInactivityCapturedTS ?? longAbsence(state, now);
      return { ...state, lastInactivityCapturedTS, lastUserActivityCapturedTS: now };
    }
    default:
      return state.isUserActive || backgroundActions.has(action.type) ? state : active(state, now);
  }
}

export const isSilent = (
  { isUserActive, lastUserActivityCapturedTS }: UserActivityData,
  now: number,
): boolean => isUserActive && now - lastUserActivityCapturedTS >= MAX_USER_INACTIVE_PERIOD;
