/*
 * Tracks one settings operation at a time, plus the learner's invoices. A started action records
 * its operation and sets the status to IN_PROGRESS; the matching success or failure then passes
 * through `end`, which applies it only if that operation is still the recorded one. The table
 * `changes` maps action types to these steps, and the reducer looks up the incoming action there.
 */
import type { Failed } from "@/core/app-state";
import { type FetchStatus, fetchStatus, notifications } from "@/core/constants";
import { SettingsState } from "@/core/enums";
import { type Action, type Changes, changeBy } from "@/core/store";
import type { Invoice } from "../../models";
import { EDIT_PROFILE_INIT, operations, type SettingsOperation } from "./operations";

export interface SettingsData {
  /** The operation that was started last. `apiStatus` and `currentErrorString` belong to this operation. */
  settingsState: SettingsState;
  apiStatus: FetchStatus;
  currentErrorString: string | null;
  invoices: Invoice[];
}

/**
 * Holds the members that describe an operation, without the invoices. Spreading it over the state
 * therefore resets the status but keeps a loaded list.
 */
const atRest = { settingsState: SettingsState.IDLE, apiStatus: fetchStatus.IDLE, currentErrorString: null };
export const initial: SettingsData = { ...atRest, invoices: [] };

const { IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

const start =
  ({ state: settingsState }: SettingsOperation) =>
  (state: SettingsData): SettingsData => ({
    ...state,
    settingsState,
    apiStatus: IN_PROGRESS,
    currentErrorString: null,
  });

/**
 * Stores the result of an operation. The result of an earlier operation is ignored, because the current page would
 * take it for the result of its own request.
 */
const end = (state: SettingsData, operation: SettingsOperation, outcome: Partial<SettingsData>) =>
  state.settingsState === operation.state ? { ...state, ...outcome } : state;

const succeed = (operation: SettingsOperation) => (state: SettingsData) =>
  end(state, operation, { apiStatus: SUCCESS, currentErrorString: null });

const fail =
  (operation: SettingsOperation) =>
  (state: SettingsData, { error }: Failed) =>
    end(state, operation, { apiStatus: FAILED, currentErrorString: error.errorMessage });

const { password, profile, schoolMails, invoices } = operations;

const changes: Changes<SettingsData> = {
  [notifications.NAVIGATION_CHANGED]: (state) => ({ ...state, ...atRest }),
  // Selects the profile operation without starting a request: the status is IDLE and an old error
  // is gone.
  [EDIT_PROFILE_INIT]: (state) => ({ ...state, ...atRest, settingsState: SettingsState.EDITING_PROFILE }),
  [password.started]: start(password),
  [password.succeeded]: succeed(password),
  [password.failed]: fail(password),
  [profile.started]: start(profile),
  [profile.succeeded]: succeed(profile),
  [profile.failed]: fail(profile),
  [schoolMails.started]: start(schoolMails),
  [schoolMails.succeeded]: succeed(schoolMails),
  [schoolMails.failed]: fail(schoolMails),
  [invoices.started]: start(invoices),
  // The list is put into the state before `succeed` compares the operations. If a password change
  // has started in the meantime, its status stays untouched but the invoices are still stored.
  [invoices.succeeded]: (state, { data }) => succeed(invoices)({ ...state, invoices: data }),
  [invoices.failed]: fail(invoices),
};

/**
 * An action without an entry in `changes` leaves the state object itself in place, so its
 * reference doesn't change.
 */
export const reducer = (state: SettingsData = initial, action: Action): SettingsData =>
  changeBy(changes, state, action) ?? state;
