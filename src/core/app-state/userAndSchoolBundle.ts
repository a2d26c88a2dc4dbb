/*
 * Holds the school's configuration and the viewer's location in the store and passes the currency
 * on to the shared configuration. A reactor starts the configuration fetch once the connection and
 * the screen allow it, `run` carries it out, and its actions go through `reduceUserAndSchool`.
 * Location actions are only received here; the middleware sets their currency before the reducer
 * stores it. A restored state supplies the last known location and currency at the next start.
 */
import { setCurrency } from "@/core/config";
import {
  appConfigApiActions,
  cacheVersions,
  fetchStatus,
  navigatorScreens,
  notifications,
  userAndSchoolActions,
} from "@/core/constants";
import { crashReporterSetUser } from "@/core/log";
import { type Bare, type Bundle, createSelector, type Middleware } from "@/core/store";
import { askForSchool, takeSchool } from "./refetchSchoolConfig";
import { run } from "./run";
import {
  type RefetchedSchool,
  reduceUserAndSchool,
  type SchoolConfigData,
  type UserAndSchoolInitialData,
  userAndSchoolAtStart,
} from "./userAndSchool";

declare global {
  interface StoreStates {
    userAndSchoolData: UserAndSchoolInitialData;
  }
  interface StoreSelectors {
    selectHasUserDismissedStorageConfigAlert: boolean;
    selectSchoolConfigData: SchoolConfigData;
    selectIsPricingModelChanged: boolean;
    selectIsThemeConfigChanged: boolean;
    selectIsSegmentConfigChanged: boolean;
    /**
     * Undefined until a location response, a failure or the end of the waiting time sets it. From
     * then on it is a number, 1 by default.
     */
    selectViewerLocation: number | undefined;
  }
  interface StoreActions {
    doDisableStorageConfigAlert(): void;
    doFetchSchoolConfigData(): Promise<void>;
  }
  interface StoreMessages {
    [userAndSchoolActions.DISABLE_STORAGE_CONFIG_ALERT]: Bare;
    [appConfigApiActions.SCHOOL_CONFIG_FETCH]: Bare;
    /**
     * The fields of `RefetchedSchool` lie directly on the action, because the reducer passes the
     * whole action to `afterRefetch`.
     */
    [appConfigApiActions.SCHOOL_CONFIG_FETCH_SUCCESS]: RefetchedSchool;
    [appConfigApiActions.SCHOOL_CONFIG_FETCH_FAILURE]: Bare;
  }
}

const {
  SCHOOL_CONFIG_FETCH,
  SCHOOL_CONFIG_FETCH_SUCCESS,
  SCHOOL_CONFIG_FETCH_FAILURE,
  SESSION_LOCATION_INFO_FETCH_SUCCESS,
} = appConfigApiActions;
const { DISABLE_STORAGE_CONFIG_ALERT } = userAndSchoolActions;

function tagCrashReports(params?: { userId?: number | string; email?: string | null }): void {
  // Without a user ID, the tag stays as it was. A missing email is passed as an empty string.
  if (params?.userId) crashReporterSetUser(params.userId, params.email ?? "", params.email ?? "");
}

/** Runs before the reducers, so that views rendered with the new state already use the viewer's currency. */
const tellOthers: Middleware = () => (next) => (action) => {
  if (action.type === notifications.USER_SIGNEDIN) tagCrashReports(action.params);
  // The response may lack a currency. The reducer then keeps the previous one in the state.
  if (action.type === SESSION_LOCATION_INFO_FETCH_SUCCESS)
    setCurrency(action.data.location_properties.currency);
  // Passing the action on comes last, because `next` leads to the reducers and then to the
  // subscribers.
  return next(action);
};

/** The school's configuration and the viewer's location. */
export const userAndSchoolBundle = (restored?: UserAndSchoolInitialData | null): Bundle => {
  // Computed once per bundle, so the reducer's initial state and the currency set below come from
  // the same restored data.
  const atStart = userAndSchoolAtStart(restored, Date.now());
  // Done while the bundle is created, so a restored currency applies before the first action or
  // request.
  setCurrency(atStart.schoolConfigData.currency);
  return {
    name: "userAndSchoolData",
    getReducer:
      () =>
      (state = atStart, action) =>
        reduceUserAndSchool(state, action, Date.now()),
    getMiddleware: () => tellOthers,
    persistActions: [DISABLE_STORAGE_CONFIG_ALERT, SESSION_LOCATION_INFO_FETCH_SUCCESS],
    persistVersion: cacheVersions.USER_AND_SCHOOL_VERSION,
    // This entry has to stay small, because the next start of the app waits until it has been read. The configuration
    // document is therefore left out.
    persistFunc: (name, { schoolConfigData, ...state }) => [
      {
        key: `${name}:userAndSchoolData`,
        value: { ...state, schoolConfigData: { ...schoolConfigData, data: null } },
      },
    ],

    selectHasUserDismissedStorageConfigAlert: (state) =>
      state.userAndSchoolData.hasUserDismissedStorageConfigAlert,
    selectSchoolConfigData: (state) => state.userAndSchoolData.schoolConfigData,
    // This flag and the two below can turn true during a run but not false again. The next start
    // clears them.
    selectIsPricingModelChanged: (state) => state.userAndSchoolData.schoolConfigData.pricingModelChanged,
    selectIsThemeConfigChanged: (state) => state.userAndSchoolData.schoolConfigData.themeConfigChanged,
    selectIsSegmentConfigChanged: (state) => state.userAndSchoolData.schoolConfigData.isSegmentConfigChanged,
    selectViewerLocation: (state) => state.userAndSchoolData.schoolConfigData.vl,

    reactorShouldFetchSchoolConfigData: createSelector(
      "selectSchoolConfigData",
      "selectCanInternetFetchApiData",
      "selectNavigationCurrentScreen",
      (school, isGood, screen) =>
        isGood &&
        screen &&
        screen !== navigatorScreens.PELLUMO_STARTUP_SCREEN &&
        school.fetchStatus === fetchStatus.IDLE
          ? { actionCreator: "doFetchSchoolConfigData" }
          : undefined,
    ),

    doDisableStorageConfigAlert:
      () =>
      ({ dispatch }) => {
        // This action is listed in `persistActions`, so the dismissal is still known after a
        // restart.
        dispatch({ type: DISABLE_STORAGE_CONFIG_ALERT });
      },
    // The start action sets the status to `IN_PROGRESS`, which stops the reactor from asking
    // again. After a failure the status is `FAILED`, so the reactor stays quiet until the cache is
    // cleared or the app is restarted.
    doFetchSchoolConfigData: () => (context) =>
      run(context, {
        start: { type: SCHOOL_CONFIG_FETCH },
        key: "school",
        // Clearing the cache resets `fetchStatus`. A request that was sent before may still be pending and return old
        // data, so a new request replaces it.
        isAnew: context.store.selectSchoolConfigData().fetchStatus !== fetchStatus.IN_PROGRESS,
        audience: "everyone",
        request: () => askForSchool(context.httpApi),
        // `takeSchool` supplies the document and the three change flags. The success action is
        // built only after it has finished, so the state never shows a success without its
        // document.
        succeed: async (answer) => ({ type: SCHOOL_CONFIG_FETCH_SUCCESS, ...(await takeSchool(answer)) }),
        fail: () => ({ type: SCHOOL_CONFIG_FETCH_FAILURE }),
      }),
  };
};
