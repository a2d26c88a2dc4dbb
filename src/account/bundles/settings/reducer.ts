import { type FetchStatus, fetchStatus, notifications } from "@/core/constants";
import type { Action, ActionType } from "@/core/store";
import { SettingsState } from "@/ui-mobile/enums";
import type { Invoice } from "../../models";
import { EDIT_PROFILE_INIT, operations, type SettingsOperation } from "./operations";

export interface SettingsData {
  /** What was started last. The status and the error are this operation's. */
  settingsState: SettingsState;
  apiStatus: FetchStatus;
  currentErrorString: string | null;
  invoices: Invoice[];
}

const atRest = { settingsState: SettingsState.IDLE, apiStatus: fetchStatus.IDLE, currentErrorString: null };
export const initial: SettingsData = { ...atRest, invoices: [] };

const stepsOf = ({ started, succeeded, failed }: SettingsOperation): readonly ActionType[] => [
  started,
  succeeded,
  failed,
];

function follow(state: SettingsData, operation: SettingsOperation, action: Action): SettingsData {
  const { IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;
  if (action.type === operation.started)
    return { ...state, settingsState: operation.state, apiStatus: IN_PROGRESS, currentErrorString: null };
  const hasInvoices = action.type === operations.invoices.succeeded;
  const taken = hasInvoices ? { ...state, invoices: action.data } : state;
  // Another page would take the late answer for its own.
  if (state.settingsState !== operation.state) return taken;
  return action.type === operation.succeeded
    ? { ...taken, apiStatus: SUCCESS, currentErrorString: null }
    : { ...taken, apiStatus: FAILED, currentErrorString: action.error.errorMessage };
}

export function reducer(state: SettingsData = initial, action: Action): SettingsData {
  if (action.type === notifications.NAVIGATION_CHANGED) return { ...state, ...atRest };
  if (action.type === EDIT_PROFILE_INIT)
    return { ...state, ...atRest, settingsState: SettingsState.EDITING_PROFILE };
  const operation = Object.values(operations).find((one) => stepsOf(one).includes(action.type));
  return operation ? follow(state, operation, action) : state;
}
