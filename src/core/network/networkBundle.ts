/*
 * Keeps track of the phone's connection and tests it with HEAD requests. Platform events become
 * ONLINE or OFFLINE actions, and a test ends in GOOD_SPEED or POOR_SPEED. These actions pass
 * through the middleware, which updates the probe clock in `probes`, before the reducer stores
 * them. The reactor compares that clock with the store's time and starts the next test when it is
 * due, while `doDoubtNetwork` can start one earlier.
 */
import { network_actions } from "@/core/constants";
import { describeError, KvoLogger } from "@/core/log";
import { APP_IDLE, type AppStore, type Bare, type Bundle, type Middleware } from "@/core/store";
import { isWebPlatformBasedApp } from "@/core/utils";
import { appState } from "@/platform/app-state";
import { buildValues } from "@/platform/build";
import { network } from "@/platform/network";
import { getNetworkState, listenNetworkEvents, type NetworkState } from "./platformState";
import { advanceProbeClock, createProbeAlarm, isProbeDue, startProbeClock } from "./probeClock";
import { type NetworkStatusState, nwSpeed, nwState, reduceNetworkStatus } from "./state";

declare global {
  interface StoreStates {
    networkStatus: NetworkStatusState;
  }
  interface StoreSelectors {
    selectIsOnline: boolean;
    selectCanInternetFetchApiData: boolean;
    selectNetworkReturnedAt: number;
  }
  interface StoreActions {
    doCheckNetworkSpeed(): Promise<void>;
    /** Tests the connection after a request got no response. */
    doDoubtNetwork(): void;
  }
  interface StoreMessages {
    [network_actions.ONLINE]: { connType: string };
    [network_actions.OFFLINE]: Bare;
    [network_actions.POOR_SPEED]: Bare;
    [network_actions.GOOD_SPEED]: Bare;
    [network_actions.CHECKING_SPEED]: Bare;
  }
}

const PROBE_TIMEOUT = 5000;
/**
 * A cached answer would make a dead connection look good, so caches are told not to reply without
 * asking the server.
 */
const PROBE_HEADERS = { "cache-control": "no-cache, must-revalidate, max-age=0", pragma: "no-cache" };

/** Longer than the timeout of requests, so that a server that never responds isn't asked without a pause. */
const DOUBT_PAUSE = 60_000;

/**
 * Kept outside the store's state. The first test is due 15 seconds after this module loads, and
 * after three good results in a row the interval grows to 15 minutes.
 */
let probes = startProbeClock(Date.now());
let doubtedAt = 0;

const keepProbeClock: Middleware = (store) => {
  // The connection isn't checked while the app is in the background.
  const setAlarm = createProbeAlarm(() => {
    if (appState.getPhase() === "active") store.dispatch({ type: APP_IDLE });
  });
  return (next) => (action) => {
    // The clock must move before the action reaches the reducer. Otherwise the state change of
    // CHECKING_SPEED could run the reactor while the old test time still counts as due, and a
    // second test would start.
    probes = advanceProbeClock(probes, action.type, store.getState().appTime);
    setAlarm(probes);
    return next(action);
  };
};

function follow(store: AppStore): void {
  const report = ({ type, isConnected }: NetworkState) => {
    KvoLogger.info("networkBundle", "report", `${type} ${isConnected}`);
    store.dispatch(
      isConnected ? { type: network_actions.ONLINE, connType: type } : { type: network_actions.OFFLINE },
    );
  };
  getNetworkState()
    .then(report)
    .catch((error) => KvoLogger.error("networkBundle", "init", describeError(error)));
  listenNetworkEvents(report);
}

/** Stores whether the phone is connected, and whether the connection is good enough to fetch data. */
export const networkBundle: Bundle = {
  name: "networkStatus",
  getReducer: () => reduceNetworkStatus,
  getMiddleware: () => keepProbeClock,
  init: follow,
  selectIsOnline: (state) => state.networkStatus.nwState === nwState.ONLINE,
  selectCanInternetFetchApiData: (state) => state.networkStatus.nwSpeed === nwSpeed.GOOD,
  selectNetworkReturnedAt: (state) => state.networkStatus.returnedAt,
  reactorShouldCheckInternetSpeed: (state) => {
    if (isWebPlatformBasedApp || !isProbeDue(probes, state.appTime)) return undefined;
    KvoLogger.info("networkBundle", "reactor", "Network bundle checking speed");
    return { actionCreator: "doCheckNetworkSpeed" };
  },
  doDoubtNetwork:
    () =>
    ({ dispatch, store }) => {
      // A doubt matters only while the connection counts as good, and at most once per 60 seconds:
      // after a doubt at 100,000 ms, one at 130,000 is ignored and one at 160,000 passes.
      const isDue = store.selectCanInternetFetchApiData() && Date.now() - doubtedAt >= DOUBT_PAUSE;
      if (!network.hasUnseenOutages || !isDue) return;
      doubtedAt = Date.now();
      // If the test succeeds, the connection counts as returned, because it may have been lost until just now.
      dispatch({ type: network_actions.POOR_SPEED });
      // The POOR_SPEED above has also reset the count of good results, so tests are due every 15
      // seconds again until three in a row succeed.
      void store.doCheckNetworkSpeed();
    },
  doCheckNetworkSpeed:
    () =>
    async ({ dispatch, httpApi }) => {
      dispatch({ type: network_actions.CHECKING_SPEED });
      try {
        const url = buildValues.PROBE_URL ?? "";
        await httpApi.head(url, undefined, "text", PROBE_HEADERS, false, PROBE_TIMEOUT);
        dispatch({ type: network_actions.GOOD_SPEED });
      } catch (error) {
        const message = `checkInternetAccess exception, ${describeError(error)}`;
        KvoLogger.info("networkBundle", "doCheckNetworkSpeed", message);
        dispatch({ type: network_actions.POOR_SPEED });
      }
    },
};
