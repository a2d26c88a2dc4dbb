/*
 * Loads the sign-up settings, updates the learner's profile and deletes the account. Each action
 * returns a function that takes the store's context and hands `run` a request with the store
 * actions for its start, success and failure. Fetching and updating get these from `family`, while
 * the deletion builds its own, because its success is the app-wide sign-out and its callers can
 * pass listeners.
 */
import { deleteOnce, type Failed, run } from "@/core/app-state";
import { notifications } from "@/core/constants";
import { type ApiError, isOutage } from "@/core/http";
import { describeError, KvoLogger } from "@/core/log";
import type { ActionContext, Bare, Bundle } from "@/core/store";
import { authActions } from "../actionTypes";
import { API_URLS } from "../addresses";
import type { ProfileUpdateResponse, SignupSettingsResponse } from "../record/answers";
import { schoolAndDevice } from "./bodies";
import { family } from "./family";

declare global {
  interface StoreActions {
    doFetchAuthConfigData(): Promise<void>;
    doUpdateProfileData(isProfileSkipped: boolean, user?: object): Promise<void>;
    doDeleteUser(userId: number, onSuccess?: () => void, onFailure?: () => void): Promise<void>;
  }
  interface StoreMessages {
    [authActions.AUTH_FETCH_CONFIG_DATA]: Bare;
    [authActions.AUTH_FETCH_CONFIG_DATA_SUCCESS]: { data: SignupSettingsResponse };
    [authActions.AUTH_FETCH_CONFIG_DATA_FAILED]: Failed;
    [authActions.AUTH_UPDATE_PROFILE]: Bare;
    /**
     * `family` spreads its additional fields next to `data`, so `isProfileSkipped` arrives beside
     * the response and not inside it.
     */
    [authActions.AUTH_UPDATE_PROFILE_SUCCESS]: {
      data?: ProfileUpdateResponse | null;
      isProfileSkipped?: boolean;
    };
    [authActions.AUTH_UPDATE_PROFILE_FAILED]: Failed;
    [authActions.USER_DELETE_REQUEST]: Bare;
    [authActions.USER_DELETE_FAILURE]: Failed;
  }
}

const doFetchAuthConfigData: Bundle["doFetchAuthConfigData"] = () => (context) =>
  run<SignupSettingsResponse>(context, {
    ...family(
      authActions.AUTH_FETCH_CONFIG_DATA,
      authActions.AUTH_FETCH_CONFIG_DATA_SUCCESS,
      authActions.AUTH_FETCH_CONFIG_DATA_FAILED,
    ),
    request: () => context.httpApi.get(API_URLS.AUTH_CONFIG_URL, schoolAndDevice()),
    key: "settings",
    audience: "everyone",
  });

const doUpdateProfileData: Bundle["doUpdateProfileData"] = (isProfileSkipped, user) => (context) =>
  run<ProfileUpdateResponse>(context, {
    ...family(
      authActions.AUTH_UPDATE_PROFILE,
      authActions.AUTH_UPDATE_PROFILE_SUCCESS,
      authActions.AUTH_UPDATE_PROFILE_FAILED,
      { isProfileSkipped },
    ),
    // A skipped profile sends only `{ skip: true }`, so a `user` passed along with it is dropped.
    request: () =>
      context.httpApi.post(API_URLS.AUTH_USER_PROFILE_URL, isProfileSkipped ? { skip: true } : { user }),
  });

/**
 * Calls `listener` and catches its errors, because an error would prevent the sign-out after the account was deleted.
 */
function tell(listener?: () => void): void {
  try {
    listener?.();
  } catch (error) {
    KvoLogger.error("auth", "doDeleteUser", describeError(error));
  }
}

/**
 * Deletes the account, and repeats the request if its response was lost. The lost request may already have deleted the
 * account, so the repeated request also counts as successful if the account doesn't exist.
 */
async function deleteAccount({ httpApi }: ActionContext, userId: number) {
  // This is a function and not a promise, because each call must send a new DELETE request.
  const ask = () => deleteOnce(userId, httpApi.delete(`${API_URLS.USER_DELETE}/${userId}`));
  try {
    return await ask();
  } catch (reason) {
    // Only an outage leaves open whether the account was deleted. Other errors are passed on
    // without a second request.
    if (!isOutage((reason as ApiError).error)) throw reason;
    // There is no third attempt: if this one fails too, its error reaches `fail` in
    // `doDeleteUser`.
    return ask();
  }
}

const doDeleteUser: Bundle["doDeleteUser"] = (userId, onSuccess, onFailure) => (context) =>
  run(context, {
    start: { type: authActions.USER_DELETE_REQUEST },
    request: () => deleteAccount(context, userId),
    // The listener runs before the sign-out action is returned. `tell` catches what it throws, so
    // the action is returned in any case.
    succeed: () => {
      tell(onSuccess);
      return { type: notifications.USER_SIGNEDOUT };
    },
    fail: (error) => {
      tell(onFailure);
      return { type: authActions.USER_DELETE_FAILURE, error };
    },
  });

export const accountActions = {
  doFetchAuthConfigData,
  doUpdateProfileData,
  doDeleteUser,
} satisfies Partial<Bundle>;
