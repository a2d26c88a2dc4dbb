/*
 * Connects the rules of `reduceUserActivity` to the store. The reducer handles each action with
 * the current time, and a reactor compares the last activity with `appTime`. After a long enough
 * silence, the reactor requests `doUpdateUserInactivity(false)`, whose action goes through the
 * same reducer.
 */
import { appConfigApiActions } from "@/core/constants";
import type { Bundle } from "@/core/store";
import { activeSince, isSilent, reduceUserActivity, type UserActivityData } from "./userActivity";

declare global {
  interface StoreStates {
    userActivityData: UserActivityData;
  }
  interface StoreSelectors {
    selectIsUserActive: boolean;
    selectLastUserActivityCapturedTS: number;
    selectLastInactivityCapturedTS: number | null;
  }
  interface StoreActions {
    /** For both actions, `data` is true if the learner is active, and false if not. */
    doUpdateUserInactivity(data: boolean): void;
    doNotifyUserActiveState(data: boolean): void;
  }
  interface StoreMessages {
    [appConfigApiActions.UPDATE_USER_INACTIVE_STATE]: { data: boolean };
    [appConfigApiActions.NOTIFY_USER_ACTIVE_STATE]: { data: boolean };
  }
}

/** Whether somebody is using the app right now. */
export const userActivityData: Bundle = {
  name: "userActivityData",
  getReducer: () => (state, action) => {
    const now = Date.now();
    // Without a state, the learner counts as active from this moment, so a full inactivity period
    // must pass first.
    return reduceUserActivity(state ?? activeSince(now), action, now);
  },
  selectIsUserActive: (state) => state.userActivityData.isUserActive,
  selectLastUserActivityCapturedTS: (state) => state.userActivityData.lastUserActivityCapturedTS,
  selectLastInactivityCapturedTS: (state) => state.userActivityData.lastInactivityCapturedTS,
  // The requested update sets `isUserActive` to false. `isSilent` is then false too, so the same
  // silence is not reported twice.
  reactShouldUpdateUserActivity: (state) =>
    isSilent(state.userActivityData, state.appTime)
      ? { actionCreator: "doUpdateUserInactivity", args: [false] }
      : undefined,
  doUpdateUserInactivity:
    (data) =>
    ({ dispatch }) => {
      dispatch({ type: appConfigApiActions.UPDATE_USER_INACTIVE_STATE, data });
    },
  // Moves the time of the last activity forward but leaves `isUserActive` unchanged.
  doNotifyUserActiveState:
    (data) =>
    ({ dispatch }) => {
      dispatch({ type: appConfigApiActions.NOTIFY_USER_ACTIVE_STATE, data });
    },
};
