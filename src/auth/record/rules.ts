/*
 * Joins all rules for the sign-in data into one table, which the reducer searches by the action's
 * type. Actions without a rule leave the record as it is. The rules return new records and never
 * change the one they get. A completed sign-in isn't in the table, because it also needs the time
 * and the school's settings, so the reducer handles it before looking here.
 */
import { notifications } from "@/core/constants";
import { type AuthData, isSignedIn } from "@/core/identity";
import type { Changes } from "@/core/store";
import { authActions, PAN_VERIFY_SUCCESS, pellumoActions, profileFieldsActions } from "../actionTypes";
import { apiStatus, userLoginStatus, userLoginType } from "../constants";
import { afterNavigation } from "./afterNavigation";
import { createAuthData } from "./createAuthData";
import { abandonSignIn, restart } from "./leaving";
import { operations } from "./operations";
import type { Rule } from "./outcomes";
import { setUserDataFromWebViewRedirect, takeProfileUpdate, updateProfileData, withTaxId } from "./updates";

const { NOT_LOGGED_IN, SIGNUP_TO_PAY_INPROGRESS } = userLoginStatus;

const setSegment: Rule<{ data: number }> = (record, { data }) => ({ ...record, segmentId: data });

/** Restores the learner's real login status. A sign-in during a purchase sets a temporary one. */
const restoreLoginStatus: Rule = (record) => {
  // Without a temporary status there is nothing to restore, so sending the action again has no
  // effect.
  if (record.userLoginStatus !== SIGNUP_TO_PAY_INPROGRESS) return record;
  // Taking the field out of the record also removes it from the result. For example, status 5 with
  // the real status 1 becomes status 1 without the extra field. If no real status was stored, the
  // learner counts as not logged in.
  const { realUserLoginStatus = NOT_LOGGED_IN, ...others } = record;
  return { ...others, userLoginStatus: realUserLoginStatus };
};

/**
 * When the data is cleared, `abandonSignIn` is spread first, because the fields after it must
 * replace values that it keeps. Signed-in learners lose only the request status and the refusal,
 * but others also lose their login type and segment.
 */
const changes: Changes<AuthData> = {
  [authActions.AUTH_SET_TOKEN]: (record, { authToken }) => ({ ...record, authToken }),
  [authActions.AUTH_CLEAR_AUTH_DATA]: (record) => ({
    ...abandonSignIn(record),
    apiStatus: apiStatus.IDLE,
    refusal: null,
    ...(!isSignedIn(record) && { userLoginType: userLoginType.INVALID, segmentId: 0 }),
  }),
  [authActions.AUTH_RESET_TO_INITIAL_STATE]: restart,
  [authActions.SET_USER_SEGMENT_ID]: setSegment,
  [authActions.SET_VISITOR_SEGMENT]: setSegment,
  [authActions.SET_USER_LANGUAGE_ID]: (record, { data }) => ({ ...record, userLanguageId: data }),
  [authActions.SET_REAL_USER_LOGIN_STATUS]: restoreLoginStatus,
  [authActions.SET_USER_DETAILS]: setUserDataFromWebViewRedirect,
  [authActions.SET_WEB_VIEW_INFO]: (record, { data }) => ({
    ...record,
    currentAccessingWebViewDeviceType: data.deviceType,
    isUserAccessedFromNativeApp: data.isUserAccessedFromNativeApp,
  }),
  [authActions.SHOW_GLOBAL_MODAL]: (record, { data }) => ({ ...record, isGlobalModalEnabled: data }),
  [authActions.SET_CONSENT_DETAILS]: (record, { data }) => ({ ...record, consentDetails: data }),
  [pellumoActions.GET_PELLUMO_TOKEN_SUCCESS]: (record, { response }) => ({
    ...record,
    pellumoExchangeToken: response?.pellumo_login_token,
  }),
  // Only the message is stored, in a field of its own. `apiStatus` and `refusal` stay untouched,
  // so the failure doesn't look like a failed sign-in.
  [pellumoActions.GET_PELLUMO_TOKEN_FAILED]: (record, { error }) => ({
    ...record,
    pellumoExchangeTokenError: error?.errorMessage,
  }),
};

const announcements: Changes<AuthData> = {
  [profileFieldsActions.UPDATE_PROFILE_FIELDS_DATA_SUCCESS]: takeProfileUpdate,
  [PAN_VERIFY_SUCCESS]: (record, { response }) => withTaxId(record, response.data),
  [notifications.PROFILE_UPDATED]: (record, { response }) => updateProfileData(record, response),
  [notifications.MARKETING_EMAIL_SUBSCRIPTION_CHANGED]: (record, { params }) => ({
    ...record,
    isNewsLetterSubscribed: params.isSubscribed,
  }),
  // The learner's other data stays in the record. `afterNavigation` clears the flag when the
  // learner leaves the sign-in screens.
  [notifications.AUTH_TOKEN_EXPIRED]: (record) => ({
    ...record,
    userLoginStatus: NOT_LOGGED_IN,
    isAuthTokenExpired: true,
  }),
  [notifications.PASSWORD_CHANGED]: (record) => ({ ...record, userLoginStatus: NOT_LOGGED_IN }),
  // `isAuthTokenExpired` is kept, because the first sign-in screen shows that the session has expired.
  [notifications.USER_SIGNEDOUT]: ({ segmentId, isAuthTokenExpired }) => ({
    ...createAuthData(),
    segmentId,
    isAuthTokenExpired,
  }),
  [notifications.REMOVE_LOCAL_SEGMENT]: (record) => ({ ...record, segmentId: 0 }),
  [notifications.NAVIGATION_CHANGED]: afterNavigation,
};

/**
 * If two groups had a rule for the same action, the later group would win.
 */
export const rules: Changes<AuthData> = { ...operations, ...changes, ...announcements };
