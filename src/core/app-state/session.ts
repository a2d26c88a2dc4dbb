/*
 * Holds the state of the learner-analytics session and computes the next state from each action.
 * `reduceSession` gets the current time as an argument, so its result depends only on what is
 * passed in. A location fetch moves `fetchStatus` to in progress and then to success or failed,
 * and signing in or out sets it back to idle. A server response that changes the learner's type
 * raises `updateLatestUserActivationType`, and the next `CREATE_NEW_SESSION_ID` lowers it.
 */
import {
  appConfigApiActions,
  type FetchStatus,
  fetchStatus,
  notifications,
  USER_ACTIVATION_TYPE,
  type UserActivationType,
} from "@/core/constants";
import type { Action } from "@/core/store";
import type { RequestFailure } from "./attempt";
import { type LocationProperties, readSessionDetails, type SessionDetails } from "./sessionDetails";
import { createNewSessionId } from "./sessionIds";

export interface UserDetails {
  userActivationType: UserActivationType;
  isLatestActivationTypeIsReportedToServer?: boolean;
}

export interface SessionDataInitialData {
  fetchStatus: FetchStatus;
  error: { errorCode: number; errorMessage: string | null };
  sessionDetails: SessionDetails | null;
  userDetails: UserDetails | null;
  currentSessionId: number | null;
  /**
   * A failed fetch leaves this unchanged, so while it differs from `currentSessionId`, the current
   * session has no location of its own.
   */
  lastLocationFetchedSessionId: number | null;
  /**
   * Milliseconds at the end of the last fetch, whether it succeeded or failed. The wait before a
   * retry is measured from here.
   */
  lastFetchTime: number;
  currentVisitorId: number | null;
  /** True after the learner's type has changed, for example from trial to paid. A new session then starts. */
  updateLatestUserActivationType: boolean;
  isVisitorIdUpdatedFromNotification?: boolean;
}

export interface UserPropertiesReply {
  location_properties: LocationProperties;
  user_properties?: { enrollment_status?: UserActivationType } | null;
}

/** What the response to a course request says about the learner. */
export interface EnrolmentFlags {
  isTrialUser?: boolean;
  isPaidUser?: boolean;
}

export const initialSession: SessionDataInitialData = {
  fetchStatus: fetchStatus.IDLE,
  error: { errorCode: 0, errorMessage: null },
  sessionDetails: null,
  userDetails: null,
  currentSessionId: null,
  lastLocationFetchedSessionId: null,
  lastFetchTime: 0,
  currentVisitorId: null,
  updateLatestUserActivationType: false,
};

type State = SessionDataInitialData;
const { PAID, TRIAL, VISITOR } = USER_ACTIVATION_TYPE;

/**
 * `id` belongs to the session for which the request was sent, even if another one has begun since.
 * The type in the reply is compared with the one in the old state: a visitor who turns out to be
 * on trial raises the flag, and an equal type lowers it. A missing `userDetails` counts as a
 * difference.
 */
function setSessionInfoOnSuccess(state: State, reply: UserPropertiesReply, id: number, now: number): State {
  // `||` makes an empty status count as a visitor, just like a missing one.
  const userActivationType = reply.user_properties?.enrollment_status || VISITOR;
  return {
    ...state,
    fetchStatus: fetchStatus.SUCCESS,
    sessionDetails: readSessionDetails(reply.location_properties),
    userDetails: { userActivationType, isLatestActivationTypeIsReportedToServer: false },
    updateLatestUserActivationType: userActivationType !== state.userDetails?.userActivationType,
    lastFetchTime: now,
    lastLocationFetchedSessionId: id,
  };
}

/**
 * The location and learner details from earlier fetches stay in the state. Only the status, the
 * error and the time change.
 */
const setSessionInfoOnFailure = (state: State, error: RequestFailure | undefined, now: number): State => ({
  ...state,
  fetchStatus: fetchStatus.FAILED,
  error: {
    errorCode: error?.errorCode || 0,
    errorMessage: error?.errorMessage || "Something went wrong",
  },
  lastFetchTime: now,
});

/** The response to a course request can only upgrade the activation type, for example from trial to paid. */
function updateUserDetails(state: State, flags?: EnrolmentFlags): State {
  const current = state.userDetails?.userActivationType;
  // Without a known type there is nothing to upgrade, and no type ranks above paid.
  if (!flags || !current || current === PAID) return state;
  // Paid wins if both flags are set. `{ isTrialUser: true }` turns a visitor into a trial learner,
  // and `{}` leaves the type as it is.
  const userActivationType = flags.isPaidUser ? PAID : flags.isTrialUser ? TRIAL : current;
  if (userActivationType === current) return state;
  return { ...state, userDetails: { userActivationType }, updateLatestUserActivationType: true };
}

/**
 * The stored type wins over the current one. The result is never null, which ends the repetition
 * of `doUpdateUserActivationTypeFromPersist`.
 */
const updateUserDetailsFromPersist = (current: UserDetails | null, stored?: UserActivationType | null) =>
  stored ? { userActivationType: stored } : (current ?? { userActivationType: VISITOR });

export function reduceSession(state: State, action: Action, now: number): State {
  // A function, so that an id is computed only for the actions that need one. At 5000 ms with a
  // last id of 5, the new id is 6.
  const newId = () => createNewSessionId(now, state.currentSessionId);
  switch (action.type) {
    case appConfigApiActions.SESSION_LOCATION_INFO_FETCH:
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS };
    case appConfigApiActions.SESSION_LOCATION_INFO_FETCH_SUCCESS:
      return setSessionInfoOnSuccess(state, action.data, action.sessionInfoCurrentSessionId, now);
    case appConfigApiActions.SESSION_LOCATION_INFO_FETCH_FAILURE:
      return setSessionInfoOnFailure(state, action.error, now);
    case appConfigApiActions.CREATE_NEW_SESSION_ID:
      // The flag has to be lowered here, because `isSessionDue` would otherwise ask for another
      // session at once.
      return { ...state, currentSessionId: newId(), updateLatestUserActivationType: false };
    case appConfigApiActions.UPDATE_NEW_VISITOR_ID: {
      const { visitorId, isVisitorFromNotification = false } = action.payload;
      return {
        ...state,
        currentVisitorId: visitorId,
        isVisitorIdUpdatedFromNotification: isVisitorFromNotification,
      };
    }
    case appConfigApiActions.UPDATE_USER_ACTIVATION_TYPE:
      return updateUserDetails(state, action.data);
    case appConfigApiActions.UPDATE_USER_ACTIVATION_TYPE_FROM_PERSIST:
      return {
        ...state,
        userDetails: updateUserDetailsFromPersist(state.userDetails, action.userActivationType),
      };
    case notifications.USER_SIGNEDIN:
    case notifications.USER_SIGNEDOUT:
    case notifications.AUTH_TOKEN_EXPIRED:
      // The idle status lets `sessionToLocate` request the location for the new id. After
      // `CREATE_NEW_SESSION_ID` the status stays at success, so such a session keeps the location
      // that was fetched before.
      return { ...state, currentSessionId: newId(), fetchStatus: fetchStatus.IDLE };
    default:
      return state;
  }
}
