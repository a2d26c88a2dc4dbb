import type { Failed } from "@/core/app-state";
import type { AuthData } from "@/core/identity";
import { type AuthState, apiStatus, authState } from "../constants";

/** What an action makes of the record. It throws when it can't be applied, and then nothing has changed. */
export type Rule<Brought = unknown> = (record: AuthData, brought: Brought) => AuthData;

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
