import type { Failed } from "@/core/app-state";
import type { AuthData } from "@/core/identity";
import { type AuthState, apiStatus, authState } from "../constants";

/**
 * Returns the sign-in data after an action. If the action can't be applied, the rule throws an error, and the data
 * stays unchanged.
 */
export type Rule<Brought = unknown> = (record: AuthData, brought: Brought) => AuthData;

export const start =
  (operation: AuthState, changes?: Partial<AuthData>) =>
  (record: AuthData): AuthData => ({
    ...record,
    authState: operation,
    apiStatus: apiStatus.INPROGRESS,
    ...changes,
  });

/**
 * Whether a response belongs to the current operation. A late response must not change the status of a newer
 * operation.
 */
const isAwaited = (record: AuthData, operation: AuthState) =>
  record.authState === operation || record.authState === authState.IDLE;

export const succeed =
  <Brought>(operation: AuthState, apply: Rule<Brought> = (record) => record): Rule<Brought> =>
  (record, brought) =>
    apply(isAwaited(record, operation) ? { ...record, apiStatus: apiStatus.SUCCESS } : record, brought);

export const fail =
  (operation: AuthState, changes?: Partial<AuthData>): Rule<Failed> =>
  (record, { error }) =>
    isAwaited(record, operation)
      ? {
          ...record,
          apiStatus: apiStatus.FAILED,
          refusal: error ?? null,
          ...changes,
        }
      : record;
