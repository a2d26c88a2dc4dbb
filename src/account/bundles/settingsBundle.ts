/*
 * Assembles the store bundle of the settings screens from the reducer and the requests, and adds
 * selectors and a few actions that need no server. The request creators dispatch actions that the
 * reducer turns into a status, an error text and the invoices. A reaction fetches the invoices
 * when the invoices screen is open, as main or sub screen, and the status is IDLE. That status is
 * shared by all settings requests, so one that is running or has ended holds the fetch back until
 * the status is reset.
 */
import { type FetchStatus, fetchStatus, navigatorScreens, notifications } from "@/core/constants";
import type { DownloadQuality, SettingsState } from "@/core/enums";
import { type Bare, type Bundle, createSelector } from "@/core/store";
import type { Invoice } from "../models";
import { EDIT_PROFILE_INIT } from "./settings/operations";
import { reducer, type SettingsData } from "./settings/reducer";
import { requests } from "./settings/requests";

declare global {
  interface StoreStates {
    /**
     * The key must equal the bundle's `name`, since the selectors read the state under it.
     */
    settingsData: SettingsData;
  }
  interface StoreSelectors {
    selectSettingsState: SettingsState;
    selectSettingsApiStatus: FetchStatus;
    selectSettingsErrorMessage: string | null;
    selectInvoices: Invoice[];
  }
  interface StoreActions {
    doEditProfileInit(): void;
    /**
     * This action and the next only broadcast the new value. The reducer of this bundle has no
     * entry for either notification, so its own state stays as it is.
     */
    doUpdateDownloadLocation(path: string): void;
    doUpdateDownloadQuality(downloadQuality: DownloadQuality): void;
  }
  interface StoreMessages {
    [notifications.STORAGE_DIR_CHANGED]: { params: { path: string } };
    [notifications.DOWNLOAD_QUALITY_CHANGED]: { params: { downloadQuality: DownloadQuality } };
    [EDIT_PROFILE_INIT]: Bare;
  }
}

/**
 * The status of the requests that the settings screens send, and the learner's invoices. The settings
 * themselves are stored by other store bundles.
 */
export const settingsBundle: Bundle = {
  name: "settingsData",
  getReducer: () => reducer,
  learnerState: "all",
  selectSettingsState: (state) => state.settingsData.settingsState,
  selectSettingsApiStatus: (state) => state.settingsData.apiStatus,
  selectSettingsErrorMessage: (state) => state.settingsData.currentErrorString,
  selectInvoices: (state) => state.settingsData.invoices,
  ...requests,
  // Clears the outcome of an earlier operation before the profile is edited. No request is sent.
  doEditProfileInit:
    () =>
    ({ dispatch }) => {
      dispatch({ type: EDIT_PROFILE_INIT });
    },
  doUpdateDownloadLocation:
    (path) =>
    ({ dispatch }) => {
      dispatch({ type: notifications.STORAGE_DIR_CHANGED, params: { path } });
    },
  doUpdateDownloadQuality:
    (downloadQuality) =>
    ({ dispatch }) => {
      dispatch({ type: notifications.DOWNLOAD_QUALITY_CHANGED, params: { downloadQuality } });
    },
  reactShouldFetchInvoices: createSelector(
    "selectSettingsApiStatus",
    "selectNavigationCurrentScreen",
    "selectNavigationCurrentSubScreen",
    (status, screen, subScreen) =>
      status === fetchStatus.IDLE && [screen, subScreen].includes(navigatorScreens.INVOICES)
        ? { actionCreator: "doFetchInvoices" }
        : undefined,
  ),
};
