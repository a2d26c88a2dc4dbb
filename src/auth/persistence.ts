/*
 * Decides what is stored of the auth record, and for which actions. When a session ends,
 * persistFunc returns keys without values, so no record is passed on. For other actions it returns
 * the record with the reset token and its user id blanked by toKeep.
 */
import { cacheVersions, notifications } from "@/core/constants";
import type { AuthData } from "@/core/identity";
import type { Action, ActionType, Bundle, PersistItem } from "@/core/store";
import { authActions, PAN_VERIFY_SUCCESS, profileFieldsActions } from "./actionTypes";

const { USER_SIGNEDIN, USER_SIGNEDOUT, AUTH_TOKEN_EXPIRED } = notifications;

const persistActions: readonly ActionType[] = [
  authActions.AUTH_REQUEST_OTP_SUCCESS,
  authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS_SUCCESS,
  authActions.AUTH_UPDATE_PROFILE_SUCCESS,
  authActions.AUTH_RESET_TO_INITIAL_STATE,
  profileFieldsActions.UPDATE_PROFILE_FIELDS_DATA_SUCCESS,
  AUTH_TOKEN_EXPIRED,
  USER_SIGNEDIN,
  USER_SIGNEDOUT,
  notifications.MARKETING_EMAIL_SUBSCRIPTION_CHANGED,
  notifications.PROFILE_UPDATED,
  notifications.NAVIGATION_CHANGED,
  authActions.SET_USER_SEGMENT_ID,
  authActions.SET_VISITOR_SEGMENT,
  authActions.SET_USER_DETAILS,
  authActions.SET_REAL_USER_LOGIN_STATUS,
  PAN_VERIFY_SUCCESS,
  authActions.SHOW_GLOBAL_MODAL,
  authActions.SET_CONSENT_DETAILS,
];

/** The reset token is never stored, because anybody who reads it could set a new password. */
const toKeep = (record: AuthData) => ({ ...record, passwordResetToken: null, passwordResetUserId: 0 });

/**
 * The key contains the bundle's name, so the name "x" gives "x:auth".
 */
function persistFunc(name: string, record: AuthData, { type }: Action): PersistItem[] {
  const key = `${name}:auth`;
  if (type === USER_SIGNEDOUT || type === AUTH_TOKEN_EXPIRED)
    return [{ key: "sessionId" }, { key }, { key: "user" }];
  // A new session puts a sessionId item without a value before the record. A profile update, for
  // example, returns the record alone.
  const isNewSession = type === USER_SIGNEDIN || type === authActions.SET_USER_DETAILS;
  return [...(isNewSession ? [{ key: "sessionId" }] : []), { key, value: toKeep(record) }];
}

/**
 * satisfies checks the members against Bundle but keeps their own types, so persistFunc doesn't
 * become optional for code that uses this object.
 */
export const persistence = {
  persistActions,
  persistVersion: cacheVersions.AUTHENTICATION_VERSION,
  persistFunc,
} satisfies Partial<Bundle>;
