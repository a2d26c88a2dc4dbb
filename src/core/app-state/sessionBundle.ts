/*
 * Connects the session state to the store. Reactors watch the state and name an action creator,
 * the action creator dispatches a message, and `reduceSession` turns the message into new state,
 * which in turn ends the reactor's condition. The steps build on each other: `isSessionDue` waits
 * for an activation type, and `sessionToLocate` waits for a session id. An action creator that
 * left the watched state unchanged would therefore be requested again.
 */
import {
  API_URLS,
  appConfigApiActions,
  type FetchStatus,
  User_Activation_persistKey,
  type UserActivationType,
} from "@/core/constants";
import { type ActionContext, type Bare, type Bundle, createSelector } from "@/core/store";
import { getUserActivationTypeFromPersist, keepActivationType } from "./activationStorage";
import { assertRecord, type Failed } from "./attempt";
import { run } from "./run";
import {
  type EnrolmentFlags,
  initialSession,
  reduceSession,
  type SessionDataInitialData,
  type UserDetails,
  type UserPropertiesReply,
} from "./session";
import type { SessionDetails } from "./sessionDetails";
import { generateVisitorId } from "./sessionIds";
import { isSessionDue, sessionToLocate, visitorIdSource } from "./sessionReactors";
import { arePricesStale } from "./userAndSchool";

declare global {
  interface StoreStates {
    sessionBundle: SessionDataInitialData;
  }
  interface StoreSelectors {
    selectSessionInfoRaw: SessionDataInitialData;
    selectSessionInfoFetchStatus: FetchStatus;
    selectSessionInfoError: SessionDataInitialData["error"];
    selectCurrentSessionDetails: SessionDetails | null;
    selectCurrentSessionUserDetails: UserDetails | null;
    selectUpdateLatestUserActivationType: boolean;
    selectSessionInfoCurrentSessionId: number | null;
    selectCurrentVisitorId: number | null;
    selectSessionInfoLastFetchTime: number;
    selectSessionInfoLastLocationFetchedSessionId: number | null;
    /**
     * Undefined until the visitor id is updated for the first time.
     */
    selectIsVisitorIdUpdatedFromNotification: boolean | undefined;
  }
  interface StoreActions {
    doFetchSessionInfo(sessionId: number): Promise<void>;
    /**
     * Both arguments only travel in the message. The reducer derives the id from the time and the
     * last id.
     */
    doCreateNewSessionId(userSegmentId: number | null | undefined, sharedUserId: number): void;
    doUpdateVisitorId(
      userId: number,
      navigationParams: Record<string, unknown>,
      isVisitorFromNotification?: boolean,
    ): void;
    doUpdateUserActivationTypeFromPersist(): void;
  }
  interface StoreMessages {
    [appConfigApiActions.SESSION_LOCATION_INFO_FETCH]: Bare;
    /**
     * `reduceSession` ignores this message, so the fetch stays in progress and a late response is
     * still accepted.
     */
    [appConfigApiActions.SESSION_LOCATION_INFO_LATE]: Bare;
    [appConfigApiActions.SESSION_LOCATION_INFO_FETCH_SUCCESS]: {
      data: UserPropertiesReply;
      sessionInfoCurrentSessionId: number;
      /** If true, all loaded prices are stale. They stay visible until the new prices arrive. */
      arePricesStale: boolean;
    };
    [appConfigApiActions.SESSION_LOCATION_INFO_FETCH_FAILURE]: Failed;
    [appConfigApiActions.CREATE_NEW_SESSION_ID]: {
      data: { userSegmentId: number | null | undefined; sharedUserId: number };
    };
    [appConfigApiActions.UPDATE_NEW_VISITOR_ID]: {
      payload: { visitorId: number; isVisitorFromNotification?: boolean };
    };
    /**
     * Without `data`, the reducer returns the state unchanged.
     */
    [appConfigApiActions.UPDATE_USER_ACTIVATION_TYPE]: { data?: EnrolmentFlags };
    [appConfigApiActions.UPDATE_USER_ACTIVATION_TYPE_FROM_PERSIST]: {
      userActivationType: UserActivationType | null | undefined;
    };
  }
}

const actions = appConfigApiActions;

/**
 * Milliseconds from the start of the fetch until `SESSION_LOCATION_INFO_LATE` is dispatched.
 */
const PATIENCE = 5000;

/**
 * At the app's first start, no products are shown before the viewer's location is known. If the response with the
 * location takes too long, the default location is used until the response arrives. Returns a function that cancels the
 * timeout.
 */
function limitWait({ dispatch, store }: ActionContext): () => void {
  // With a known location there is nothing to wait for. The empty function lets the caller cancel
  // in either case without a check.
  if (store.selectViewerLocation() !== undefined) return () => undefined;
  const timer = setTimeout(() => dispatch({ type: actions.SESSION_LOCATION_INFO_LATE }), PATIENCE);
  return () => clearTimeout(timer);
}

/** The session for learner analytics: its ids, its location and the type of learner. */
export const sessionBundle: Bundle = {
  name: "sessionBundle",
  // The clock is read here, so that `reduceSession` itself can be run with a fixed time.
  getReducer:
    () =>
    (state = initialSession, action) =>
      reduceSession(state, action, Date.now()),
  getMiddleware: () => keepActivationType,
  // For a signed-in learner, `currentVisitorId` is the user id, so it is reset when the learner changes.
  learnerState: {
    members: ["fetchStatus", "userDetails", "currentVisitorId"],
    stored: [User_Activation_persistKey],
  },

  selectSessionInfoRaw: (state) => state.sessionBundle,
  selectSessionInfoFetchStatus: (state) => state.sessionBundle.fetchStatus,
  selectSessionInfoError: (state) => state.sessionBundle.error,
  selectCurrentSessionDetails: (state) => state.sessionBundle.sessionDetails,
  selectCurrentSessionUserDetails: (state) => state.sessionBundle.userDetails,
  selectUpdateLatestUserActivationType: (state) => state.sessionBundle.updateLatestUserActivationType,
  selectSessionInfoCurrentSessionId: (state) => state.sessionBundle.currentSessionId,
  selectCurrentVisitorId: (state) => state.sessionBundle.currentVisitorId,
  selectSessionInfoLastFetchTime: (state) => state.sessionBundle.lastFetchTime,
  selectSessionInfoLastLocationFetchedSessionId: (state) => state.sessionBundle.lastLocationFetchedSessionId,
  selectIsVisitorIdUpdatedFromNotification: (state) => state.sessionBundle.isVisitorIdUpdatedFromNotification,

  reactShouldUpdateUserActivationTypeFromPersist: createSelector(
    "selectCurrentSessionUserDetails",
    (details) =>
      details?.userActivationType ? undefined : { actionCreator: "doUpdateUserActivationTypeFromPersist" },
  ),
  reactShouldUpdateSessionId: createSelector(
    "selectSessionInfoRaw",
    "selectLastInactivityCapturedTS",
    "selectAppTime",
    "selectUserSegmentId",
    "selectSharedUserId",
    (session, inactiveSince, now, userSegmentId, sharedUserId) =>
      isSessionDue(session, inactiveSince, now)
        ? { actionCreator: "doCreateNewSessionId", args: [userSegmentId, sharedUserId] }
        : undefined,
  ),
  reactShouldFetchLocationInformation: createSelector(
    "selectSessionInfoRaw",
    "selectAppTime",
    "selectNavigationCurrentScreen",
    "selectNetworkReturnedAt",
    (session, now, screen, networkReturnedAt) => {
      // The app time is an input, so a failed fetch becomes due without any other change in the
      // state. After a failure at 1,000,000 ms, the id is returned from 1,180,000 ms on, or
      // earlier if the network has returned since the failure. While a fetch is in progress the
      // result is undefined, which prevents a second request.
      const sessionId = sessionToLocate(session, { now, networkReturnedAt, screen });
      return sessionId ? { actionCreator: "doFetchSessionInfo", args: [sessionId] } : undefined;
    },
  ),
  reactShouldUpdateVisitorId: createSelector(
    "selectSharedUserId",
    "selectSessionInfoRaw",
    "selectNavigationParams",
    (userId, session, params) => {
      // The source is undefined if the current id is kept, and `&&` then passes undefined on, so
      // no action is requested. The source doesn't decide the id alone: `generateVisitorId`
      // prefers the learner's user id even for a notification. The third argument then records
      // that the notification was handled, which stops this reactor from asking again.
      const source = visitorIdSource(session, params);
      return (
        source && { actionCreator: "doUpdateVisitorId", args: [userId, params, source === "notification"] }
      );
    },
  ),

  doFetchSessionInfo: (sessionInfoCurrentSessionId) => (context) => {
    // The wait starts before the request and ends when the promise from `run` settles, whether it
    // resolves or rejects. Otherwise the late message could still be dispatched after a response.
    const endWait = limitWait(context);
    return run<UserPropertiesReply>(context, {
      start: { type: actions.SESSION_LOCATION_INFO_FETCH },
      key: sessionInfoCurrentSessionId,
      request: () => context.httpApi.get(API_URLS.USER_AND_LOCATION_URL),
      succeed: (data) => {
        // Checked before the success action is built, because `arePricesStale` here and
        // `readSessionDetails` in the reducer both expect an object.
        assertRecord(data?.location_properties);
        // Read when the response arrives and not when the request is sent, so the comparison uses
        // the school data loaded by then.
        const { schoolConfigData } = context.getState().userAndSchoolData;
        return {
          type: actions.SESSION_LOCATION_INFO_FETCH_SUCCESS,
          data,
          sessionInfoCurrentSessionId,
          arePricesStale: arePricesStale(schoolConfigData, data.location_properties),
        };
      },
      fail: (error) => ({ type: actions.SESSION_LOCATION_INFO_FETCH_FAILURE, error }),
    }).finally(endWait);
  },
  doCreateNewSessionId:
    (userSegmentId, sharedUserId) =>
    ({ dispatch }) => {
      dispatch({ type: actions.CREATE_NEW_SESSION_ID, data: { userSegmentId, sharedUserId } });
    },
  doUpdateVisitorId:
    (userId, navigationParams, isVisitorFromNotification) =>
    ({ dispatch }) => {
      // A nonzero user id wins, then a valid id from the notification's link, and otherwise the
      // time in seconds: 1,700,000,000,500 ms gives 1,700,000,000.
      const visitorId = generateVisitorId(userId, navigationParams, Date.now());
      dispatch({ type: actions.UPDATE_NEW_VISITOR_ID, payload: { visitorId, isVisitorFromNotification } });
    },
  // The stored type is read synchronously, because this action is repeated until the state contains a type.
  doUpdateUserActivationTypeFromPersist:
    () =>
    ({ dispatch }) => {
      // If nothing is stored, the action is dispatched all the same, and the reducer then falls
      // back to the current type or to visitor.
      const userActivationType = getUserActivationTypeFromPersist();
      dispatch({ type: actions.UPDATE_USER_ACTIVATION_TYPE_FROM_PERSIST, userActivationType });
    },
};
