import { cacheVersions, urls } from "@/core/constants";
import { persist } from "@/core/storage";
import { type Action, type Bundle, createSelector } from "@/core/store";
import { courseAnalyticsActions } from "@/courses";
import {
  MOST_HELD,
  nextBatch,
  nextId,
  noPlayTime,
  type PlayTimeEvent,
  type PlayTimeState,
  settle,
  toPlayTimeEvent,
} from "../sending/playTime";
import { listenToActions } from "./recorderBundle";

declare global {
  interface StoreStates {
    analyticsData: PlayTimeState;
  }
  interface StoreSelectors {
    selectAnalyticsData: PlayTimeState;
  }
  interface StoreActions {
    doRestoreAnalyticsDataFromCache(): void;
    doReportAnalytics(): Promise<void>;
  }
  interface StoreMessages {
    [actions.GATHERED]: { event: PlayTimeEvent };
    [actions.REPORTING]: { now: number };
    [actions.SUCCESS]: { batch: PlayTimeEvent[] };
    [actions.FAILED]: { batch: PlayTimeEvent[]; shouldRetry: boolean };
    [actions.RESTORED]: { data?: PlayTimeState | null };
  }
}

const STORED = "analyticsData:data";
const VERSION = cacheVersions.ANALYTICS_VERSION;
const RETRY = 300_000;

const actions = Object.freeze({
  GATHERED: "@analytics/playTimeGathered",
  REPORTING: "@analytics/reportingAnalytics",
  SUCCESS: "@analytics/reportingAnalyticsSuccess",
  FAILED: "@analytics/reportingAnalyticsFailed",
  RESTORED: "@analytics/initWithRestoredData",
});

function reducer(state: PlayTimeState = noPlayTime, action: Action): PlayTimeState {
  switch (action.type) {
    case actions.GATHERED:
      return { ...state, events: [...state.events, action.event].slice(-MOST_HELD) };
    case actions.REPORTING:
      return { ...state, isSending: true, lastSentAt: action.now };
    case actions.SUCCESS:
      return settle(state, action.batch, false);
    case actions.FAILED:
      return settle(state, action.batch, action.shouldRetry);
    case actions.RESTORED:
      return {
        ...state,
        isRestored: true,
        events: [...(action.data?.events ?? []), ...state.events],
        eventsToRetry: [...(action.data?.eventsToRetry ?? []), ...state.eventsToRetry],
      };
    default:
      return state;
  }
}

/** Reports the watch time of courses with a play time limit. */
export const analyticsBundle: Bundle = {
  name: "analyticsData",
  getReducer: () => reducer,
  // When another learner signs in, the unsent events stay in the state, because each event contains the id of the
  // learner who caused it.
  learnerState: { members: [], stored: [STORED] },
  persistActions: [actions.GATHERED, actions.SUCCESS, actions.FAILED],
  persistVersion: VERSION,
  persistFunc: (_name, state) => [{ key: STORED, value: state }],
  init: (store) =>
    listenToActions(store, (action, before) => {
      if (action.type !== courseAnalyticsActions.COURSE_TIME_CONSUMED) return;
      if (!action.data?.hasCourseTimeRestriction) return;
      const event = toPlayTimeEvent(action.data, before, nextId(store.selectAnalyticsData()));
      store.dispatch({ type: actions.GATHERED, event });
    }),
  selectAnalyticsData: (state) => state.analyticsData,
  doRestoreAnalyticsDataFromCache:
    () =>
    ({ dispatch }) =>
      void dispatch({
        type: actions.RESTORED,
        data: persist.getValueSync<PlayTimeState>(STORED, VERSION, 0),
      }),
  doReportAnalytics:
    () =>
    async ({ dispatch, getState, httpApi }) => {
      const batch = nextBatch(getState().analyticsData);
      dispatch({ type: actions.REPORTING, now: Date.now() });
      try {
        await httpApi.post(`${urls.PLAY_TIME_EVENTS}/events`, batch);
        dispatch({ type: actions.SUCCESS, batch });
      } catch (reason) {
        const code = Number((reason as { error?: { errorCode?: number } } | null)?.error?.errorCode);
        dispatch({ type: actions.FAILED, batch, shouldRetry: !(code >= 400 && code < 500) });
      }
    },
  reactorShouldRestoreAnalyticsDataFromCache: createSelector("selectAnalyticsData", ({ isRestored }) =>
    isRestored ? undefined : { actionCreator: "doRestoreAnalyticsDataFromCache" },
  ),
  reactorShouldReportAnalytics: createSelector(
    "selectAnalyticsData",
    "selectAppTime",
    ({ isRestored, isSending, events, eventsToRetry, lastSentAt }, now) => {
      if (!urls.PLAY_TIME_EVENTS || !isRestored || isSending) return undefined;
      const isDue = events.length > 0 || (eventsToRetry.length > 0 && now - lastSentAt >= RETRY);
      return isDue ? { actionCreator: "doReportAnalytics" } : undefined;
    },
  ),
};
