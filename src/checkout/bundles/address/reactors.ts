/*
 * Three selectors decide from the current screen and the state whether a request is due, and
 * return the name of the action to run or undefined. Both fetches depend on the same
 * `fetchStatus`: while one is in progress, the other waits. A failure blocks both until a change
 * of screen makes the reducer set the status back to `IDLE`.
 */
import {
  cacheRestoreState,
  FETCH_TIME_INTERVAL,
  fetchStatus,
  navigatorScreens as screens,
} from "@/core/constants";
import { type Bundle, createSelector } from "@/core/store";

const { ADDRESS_FORM, CHECKOUT, FAST_CHECKOUT, SETTINGS, PROFILE_EDIT } = screens;
const showsCountries = (screen: string | null) =>
  screen === ADDRESS_FORM || screen === CHECKOUT || screen === FAST_CHECKOUT;
const showsAddresses = (screen: string | null) =>
  showsCountries(screen) || screen === SETTINGS || screen === PROFILE_EDIT;

type Reactors = Pick<
  Bundle,
  "reactShouldFetchCountryList" | "reactShouldFetchAddress" | "reactShouldRestoreTempAddress"
>;

/**
 * Only one request runs at a time. Addresses are fetched before countries, because a purchase doesn't always need the
 * list of countries.
 */
export const reactors: Reactors = {
  reactShouldFetchAddress: createSelector(
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    "selectAddressesBundle",
    "selectAppTime",
    "selectCanInternetFetchApiData",
    (screen, isSignedIn, { fetchStatus: status, lastFetchTime }, now, isNetworkGood) => {
      if (!isSignedIn || !showsAddresses(screen)) return undefined;
      // Outdated addresses are refreshed only on a good network, since there is something to show
      // meanwhile. If `lastFetchTime` is 0, as after the cache was cleared, the quality of the
      // network doesn't matter.
      const isOld = now - lastFetchTime > FETCH_TIME_INTERVAL && (isNetworkGood || !lastFetchTime);
      const isDue = status === fetchStatus.IDLE || (status === fetchStatus.SUCCESS && isOld);
      return isDue ? { actionCreator: "doFetchAddresses" } : undefined;
    },
  ),
  reactShouldFetchCountryList: createSelector(
    "selectNavigationCurrentScreen",
    "selectAddressesBundleFetchStatus",
    "selectCountryList",
    (screen, status, countries) => {
      // `IDLE` has to count as due: no address request runs for visitors, so nothing else would
      // bring their status to `SUCCESS`. After a success, a loaded list is not fetched again,
      // however old it is.
      const isDue = status === fetchStatus.IDLE || (status === fetchStatus.SUCCESS && !countries);
      return showsCountries(screen) && isDue ? { actionCreator: "doFetchCountryList" } : undefined;
    },
  ),
  reactShouldRestoreTempAddress: createSelector(
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    "selectTemAddrressCacheRestoreState",
    (screen, isSignedIn, state) =>
      !isSignedIn &&
      (screen === FAST_CHECKOUT || screen === ADDRESS_FORM) &&
      state === cacheRestoreState.NOT_RESTORED
        ? { actionCreator: "doRestorePersistAddressData" }
        : undefined,
  ),
};
