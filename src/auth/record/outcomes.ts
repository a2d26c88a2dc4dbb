import type { AuthData } from "@/core/identity";
import type { Action } from "@/core/store";
import { type AuthState, apiStatus, authState } from "../constants";

/** What an action makes of the record. It throws when it can't be applied, and then nothing has changed. */
export type Rule = (record: AuthData, action: Action) => AuthData;

export const start =
  (operation: AuthState, changes?: Partial<AuthData>) =>
  (record: AuthData): AuthData => ({
    ...record,
    authState: operation,
    apiStatus: apiStatus.INPROGRESS,
    ...changes,
  });

/** A late outcome says nothing about the operation that was started after its own. */
const isAwaited = (record: AuthData, operation: AuthState) =>
  record.authState === operation || record.authState === authState.IDLE;

export const succeed =
  (operation: AuthState, apply: Rule = (record) => record): Rule =>
  (record, action) =>
    apply(isAwaited(record, operation) ? { ...record, apiStatus: apiStatus.SUCCESS } : record, action);

export const fail =
  (operation: AuthState, changes?: Partial<AuthData>): Rule =>
  (record, { error }) =>
    isAwaited(record, operation)
      ? {
          ...record,
          apiStatus: apiStatus.FAILED,
          refusal: error ?? null,
          ...changes,
        }
      : record;
