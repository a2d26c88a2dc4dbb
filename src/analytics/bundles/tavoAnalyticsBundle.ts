import type { RequestFailure } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { cacheVersions, type FetchStatus, fetchStatus, urls } from "@/core/constants";
import { learnerOf } from "@/core/identity";
import { persist } from "@/core/storage";
import {
  type Action,
  type ActionType,
  type Bare,
  type Bundle,
  type Changes,
  changeBy,
  createSelector,
} from "@/core/store";
import type { WatchTimeReport } from "@/courses";
import { buildEvents } from "../building/builders";
import { addWatchTime, type WatchTimes } from "../building/learning";
import { limits } from "../events/names";
import type { AnalyticsEvent } from "../events/record";
import { sendingActions as actions } from "../sending/actions";
import { leave } from "../sending/leavers";
import { prepareEvents } from "../sending/prepare";
import {
  type AnalyticsState,
  initialState,
  mergeStored,
  putBack,
  queueVisits,
  queueWatchTime,
} from "../sending/queue";
import { listenToActions } from "./recorderBundle";

interface BookmarkVisit {
  post_id: number;
  bookmark_id: number;
  category_id: number;
  product_type: number | undefined;
  subProduct_id?: number;
}

declare global {
  interface StoreStates {
    tavoAnalyticsData: AnalyticsState;
  }
  interface StoreSelectors {
    selectTavoAnalyticsData: AnalyticsState;
    selectTavoAnalyticsFetchStatus: FetchStatus;
  }
  interface StoreActions {
    doStoreWatchTimeAnalyticsEvents(report: WatchTimeReport): void;
    /** Adds the event for a bookmark that the learner has opened. Missing ids are sent as 0. */
    doSendBookmarkVisitedEvent(visit: BookmarkVisit): void;
    doSendPaymentInitiatedEvent(
      courseId: number,
      courseType: number,
      amount: number,
      pricingId: number,
      pricingPlanType: string,
      paymentSessionTs: number,
    ): void;
    doRestoreTavoAnalyticsData(): void;
    doSendContentConsumedEvent(): void;
    doSendPageVisitedEventsToQueue(): void;
    doSendTAVOAnalyticsEvent(): Promise<void>;
  }
  interface StoreMessages {
    [actions.RECORDED]: { events: AnalyticsEvent[] };
    [actions.STORE_WATCH_TIME]: { data: WatchTimeReport };
    [actions.WATCH_TIME_GATHERED]: { contentConsumedEvents: WatchTimes };
    [actions.WATCH_TIME_QUEUED]: { now: number };
    [actions.VISITS_QUEUED]: { now: number };
    [actions.LEARNER_LEFT]: { learnerId: number; now: number };
    "@tavoAnalytics/prepareTAVOEvent": { now: number };
    [actions.SEND]: { taken: AnalyticsEvent[]; batch: AnalyticsEvent[] };
    [actions.SENT]: Bare;
    [actions.SENDING_FAILED]: { error?: RequestFailure; batch: AnalyticsEvent[] };
    [actions.RESTORED]: { data?: AnalyticsState | null };
    [actions.BOOKMARK_VISITED]: { data: BookmarkVisit };
    [actions.PAYMENT_INITIATED]: {
      courseId: number;
      courseType: number;
      amount: number;
      pricingId: number;
      pricingPlanType: string;
      paymentSessionTs: number;
      currency: number;
    };
  }
}

const STORED = "tavoAnalytics:data";
const VERSION = cacheVersions.TAVO_ANALYTICS_VERSION;
const NO_AGE_LIMIT = 0;
const MOMENT = 300;
const { IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

const idIn = ({ authenticationData }: StoreStates) => learnerOf(authenticationData)?.studentId;

/** State changes by action type. Each change is stored, so that waiting events survive a restart. */
const changes: Changes<AnalyticsState, Partial<AnalyticsState>> = {
  [actions.RECORDED]: ({ otherTAVOEvents }, { events }) => ({
    otherTAVOEvents: [...otherTAVOEvents, ...events],
  }),
  [actions.WATCH_TIME_GATHERED]: (_, { contentConsumedEvents }) => ({ contentConsumedEvents }),
  [actions.VISIT_GATHERED]: (
    { pageVisitedEvents, otherTAVOEvents },
    { navigationId, pageVisit, opened },
  ) => ({
    pageVisitedEvents: { ...pageVisitedEvents, [navigationId]: pageVisit },
    otherTAVOEvents: opened ? [...otherTAVOEvents, opened] : otherTAVOEvents,
  }),
  [actions.WATCH_TIME_QUEUED]: (state, { now }) => queueWatchTime(state, now),
  [actions.VISITS_QUEUED]: (state, { now }) => queueVisits(state, now),
  [actions.LEARNER_LEFT]: (state, { learnerId, now }) => leave(state, learnerId, now),
  // New events may have been queued since the batch was taken, so only the taken ones are removed.
  [actions.SEND]: ({ otherTAVOEvents }, { taken, batch }) => ({
    otherTAVOEvents: otherTAVOEvents.filter((event) => !taken.includes(event)),
    allProcessingEvents: batch,
  }),
  [actions.SENT]: () => ({ allProcessingEvents: [], fetchStatus: SUCCESS }),
  [actions.SENDING_FAILED]: (state, { error, batch }) => ({
    ...putBack(state, batch, error),
    fetchStatus: FAILED,
  }),
  [actions.RESTORED]: (state, { data }) => mergeStored(state, data),
};

const gathering: readonly string[] = [actions.RECORDED, actions.WATCH_TIME_GATHERED, actions.VISIT_GATHERED];

/** Storing the state after every event would be too slow, so all changes within a short time are written together. */
function writingTogether(): Bundle["persistFunc"] {
  let newest: AnalyticsState;
  let isAboutToWrite = false;
  return async (_name: string, state: AnalyticsState, { type }: Action) => {
    newest = state;
    // The stored events of the previous start must not be overwritten before they have been read.
    if (!state.isRestored) return [];
    if (gathering.includes(type)) {
      if (isAboutToWrite) return [];
      isAboutToWrite = true;
      await new Promise((resolve) => setTimeout(resolve, MOMENT));
      isAboutToWrite = false;
    }
    return [{ key: STORED, value: newest }];
  };
}

function reducer(state: AnalyticsState = initialState(), action: Action): AnalyticsState {
  // No other batch is sent while the status is `IN_PROGRESS`.
  if (action.type === "@tavoAnalytics/prepareTAVOEvent")
    return { ...state, fetchStatus: IN_PROGRESS, lastSentAt: action.now };
  const change = changeBy(changes, state, action);
  if (!change) return state;
  const next = { ...state, ...change, changedAt: Date.now() };
  return { ...next, otherTAVOEvents: next.otherTAVOEvents.slice(-limits.HELD) };
}

/**
 * Sends events about the learner's activity to the school's event service in batches. Without a network, the events are
 * stored and sent later.
 */
export const tavoAnalyticsData = (): Bundle => ({
  name: "tavoAnalyticsData",
  getReducer: () => reducer,
  persistActions: Object.keys(changes) as ActionType[],
  persistVersion: VERSION,
  persistFunc: writingTogether(),
  init: (store) => {
    // `listenToActions` first reports the actions that were dispatched before the analytics code had loaded.
    // If one of them is a sign-out, it must also apply to the stored events, so these are restored earlier.
    store.doRestoreTavoAnalyticsData();
    listenToActions(store, (action, before) => {
      if (action.type === actions.STORE_WATCH_TIME) {
        if (!store.selectSharedIsUserIsActive()) return;
        const { contentConsumedEvents: held } = store.selectTavoAnalyticsData();
        const contentConsumedEvents = addWatchTime(held, action.data, before);
        store.dispatch({ type: actions.WATCH_TIME_GATHERED, contentConsumedEvents });
      }
      const events = buildEvents(action, before);
      if (events.length) store.dispatch({ type: actions.RECORDED, events });
      const learnerId = idIn(before);
      if (learnerId && idIn(store.getState()) !== learnerId)
        store.dispatch({ type: actions.LEARNER_LEFT, learnerId, now: Date.now() });
    });
  },
  selectTavoAnalyticsData: (state) => state.tavoAnalyticsData,
  selectTavoAnalyticsFetchStatus: (state) => state.tavoAnalyticsData.fetchStatus,

  doStoreWatchTimeAnalyticsEvents:
    (data) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.STORE_WATCH_TIME, data }),
  doSendBookmarkVisitedEvent:
    (data) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.BOOKMARK_VISITED, data }),
  doSendPaymentInitiatedEvent:
    (courseId, courseType, amount, pricingId, pricingPlanType, paymentSessionTs) =>
    ({ dispatch }) => {
      const bought = { courseId, courseType, amount, pricingId, pricingPlanType, paymentSessionTs };
      dispatch({
        type: actions.PAYMENT_INITIATED,
        ...bought,
        currency: Number(getCustomerConfig().CURRENCY),
      });
    },
  doRestoreTavoAnalyticsData:
    () =>
    ({ dispatch }) => {
      const data = persist.getValueSync<AnalyticsState>(STORED, VERSION, NO_AGE_LIMIT);
      dispatch({ type: actions.RESTORED, data });
    },
  doSendContentConsumedEvent:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: actions.WATCH_TIME_QUEUED, now: Date.now() }),
  doSendPageVisitedEventsToQueue:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: actions.VISITS_QUEUED, now: Date.now() }),
  doSendTAVOAnalyticsEvent:
    () =>
    async ({ dispatch, getState, httpApi }) => {
      const taken = getState().tavoAnalyticsData.otherTAVOEvents.slice(0, limits.BATCH);
      dispatch({ type: "@tavoAnalytics/prepareTAVOEvent", now: Date.now() });
      let batch = taken;
      try {
        batch = await prepareEvents(taken, getState());
        dispatch({ type: actions.SEND, taken, batch });
        await httpApi.post(`${urls.TAVO_EVENTS}/events`, batch);
      } catch (reason) {
        const { error } = (reason ?? {}) as { error?: RequestFailure };
        // If `prepareEvents` has failed, the events are still in the queue and needn't be put back.
        dispatch({ type: actions.SENDING_FAILED, error, batch: batch === taken ? [] : batch });
        return;
      }
      dispatch({ type: actions.SENT });
    },

  reactorShouldSendCourseAnalyticsEvent: createSelector(
    "selectTavoAnalyticsData",
    "selectAppTime",
    ({ contentConsumedEvents, watchTimeQueuedAt, fetchStatus: status }, now) =>
      status !== IN_PROGRESS &&
      now - watchTimeQueuedAt > limits.GATHERING &&
      Object.keys(contentConsumedEvents).length
        ? { actionCreator: "doSendContentConsumedEvent" }
        : undefined,
  ),
  reactorShouldSendPageVisitEventsEvent: createSelector(
    "selectTavoAnalyticsData",
    "selectAppTime",
    "selectSharedIsUserIsActive",
    ({ pageVisitedEvents, visitsQueuedAt, fetchStatus: status }, now, isActive) =>
      isActive &&
      status !== IN_PROGRESS &&
      now - visitsQueuedAt > limits.GATHERING &&
      Object.keys(pageVisitedEvents).length
        ? { actionCreator: "doSendPageVisitedEventsToQueue" }
        : undefined,
  ),
  reactorShouldSendTAVOAnalyticsEvent: createSelector(
    "selectTavoAnalyticsData",
    "selectAppTime",
    "selectSharedIsUserIsActive",
    "selectSessionInfoFetchStatus",
    "selectCanInternetFetchApiData",
    ({ otherTAVOEvents, lastSentAt, fetchStatus: status }, now, isActive, session, isOnline) => {
      if (!otherTAVOEvents.length || !isActive || session !== SUCCESS || status === IN_PROGRESS)
        return undefined;
      if (status === FAILED && (now - lastSentAt <= limits.RETRY || !isOnline)) return undefined;
      return { actionCreator: "doSendTAVOAnalyticsEvent" };
    },
  ),
});
