import { getCustomerConfig } from "@/core/config";
import {
  API_URLS,
  appConfigApiActions,
  FETCH_TIME_INTERVAL,
  fetchStatus,
  navigatorScreens,
  notifications,
} from "@/core/constants";
import { setPersistDataToDirty } from "@/core/http";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";
import { isWebPlatformBasedApp } from "@/core/utils";
import { type AppConfigInitialData, initialAppConfig, setAppConfigDataOnSuccess } from "./appVersions";
import { assertRecord, attempt, type Failed } from "./attempt";

declare global {
  interface StoreStates {
    appConfigBundle: AppConfigInitialData;
  }
  interface StoreSelectors {
    selectAppConfigData: AppConfigInitialData;
  }
  interface StoreActions {
    doFetchVersionData(): Promise<void>;
  }
  interface StoreMessages {
    [appConfigApiActions.APP_CONFIG_API_REQUEST]: Bare;
    [appConfigApiActions.APP_CONFIG_API_SUCCESS]: { response: Record<string, unknown> };
    [appConfigApiActions.APP_CONFIG_API_FAILURE]: Partial<Failed>;
  }
}

const { APP_CONFIG_API_REQUEST, APP_CONFIG_API_SUCCESS, APP_CONFIG_API_FAILURE } = appConfigApiActions;

function reduce(state: AppConfigInitialData, action: Action, now: number): AppConfigInitialData {
  switch (action.type) {
    case APP_CONFIG_API_REQUEST:
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS };
    case APP_CONFIG_API_SUCCESS:
      return { ...state, ...setAppConfigDataOnSuccess(action.response, now) };
    case APP_CONFIG_API_FAILURE:
      return { ...state, fetchStatus: fetchStatus.FAILED, lastFetchTime: now };
    // On the screen where learners choose an institute, the previous institute's version limits no longer apply.
    case notifications.NAVIGATION_CHANGED:
      return action.currentScreen === navigatorScreens.PELLUMO_STARTUP_SCREEN ? initialAppConfig : state;
    default:
      return state;
  }
}

/**
 * The first fetch of the supported versions starts at once. Later fetches happen daily and wait for a good
 * connection.
 */
const isFetchDue = (
  { fetchStatus: status, lastFetchTime }: AppConfigInitialData,
  isGood: boolean,
  now: number,
) =>
  status === fetchStatus.IDLE ||
  (status === fetchStatus.SUCCESS && isGood && now - lastFetchTime > FETCH_TIME_INTERVAL);

/** Which app versions the school still supports. */
export const appConfigBundle: Bundle = {
  name: "appConfigBundle",
  getReducer:
    () =>
    (state = initialAppConfig, action) =>
      reduce(state, action, Date.now()),
  selectAppConfigData: (state) => state.appConfigBundle,
  reactShouldFetchappConfigBundleData: createSelector(
    "selectAppConfigData",
    "selectCanInternetFetchApiData",
    "selectAppTime",
    (data, isGood, now) =>
      !isWebPlatformBasedApp && isFetchDue(data, isGood, now)
        ? { actionCreator: "doFetchVersionData" }
        : undefined,
  ),
  doFetchVersionData:
    () =>
    async ({ dispatch, httpApi }) => {
      const { SCHOOL_ID } = getCustomerConfig();
      dispatch({ type: APP_CONFIG_API_REQUEST });
      // Marks the cached response as stale, because it may list an app version that the school no longer supports.
      void setPersistDataToDirty(API_URLS.APP_CONFIG);
      const outcome = await attempt("doFetchVersionData", async () => {
        const { response } = await httpApi.get(API_URLS.APP_CONFIG + SCHOOL_ID);
        assertRecord(response);
        return response;
      });
      // The response is ignored if the learner has left this institute since the request was sent.
      if (getCustomerConfig().SCHOOL_ID !== SCHOOL_ID) return;
      dispatch(
        "value" in outcome
          ? { type: APP_CONFIG_API_SUCCESS, response: outcome.value }
          : { type: APP_CONFIG_API_FAILURE, error: outcome.error },
      );
    },
};
