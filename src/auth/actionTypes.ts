/**
 * Actions of the sign-in. A successful sign-in or sign-out has no action in this list, because it is dispatched as the
 * app-wide notification `USER_SIGNEDIN` or `USER_SIGNEDOUT`.
 */
export const authActions = Object.freeze({
  AUTH_FETCH_CONFIG_DATA: "@auth/fetchConfigData",
  AUTH_FETCH_CONFIG_DATA_SUCCESS: "@auth/fetchConfigDataSuccess",
  AUTH_FETCH_CONFIG_DATA_FAILED: "@auth/fetchConfigDataFailed",
  AUTH_SIGNUP_USER: "@auth/signupUser",
  AUTH_SIGNUP_FAILED: "@auth/signupFailed",
  AUTH_SIGNIN_USER: "@auth/signinUser",
  AUTH_SIGNIN_FAILED: "@auth/signinFailed",
  AUTH_SOCIAL_SIGNIN: "@auth/socialSignin",
  AUTH_SOCIAL_SIGNIN_FAILED: "@auth/socialSigninFailed",
  AUTH_REQUEST_OTP: "@auth/requestOtp",
  AUTH_REQUEST_OTP_SUCCESS: "@auth/requestOtpSuccess",
  AUTH_REQUEST_OTP_FAILED: "@auth/requestOtpFailed",
  AUTH_RESEND_CONFIRM_EMAIL: "@auth/resendConfirmEmail",
  AUTH_RESEND_CONFIRM_EMAIL_SUCCESS: "@auth/resendConfirmEmailSuccess",
  AUTH_RESEND_CONFIRM_EMAIL_FAILED: "@auth/resendConfirmEmailFailed",
  AUTH_CHECK_EMAIL_VERIFY_STATUS: "@auth/checkEmailVerifyStatus",
  AUTH_CHECK_EMAIL_VERIFY_STATUS_SUCCESS: "@auth/checkEmailVerifyStatusSuccess",
  AUTH_CHECK_EMAIL_VERIFY_STATUS_FAILED: "@auth/checkEmailVerifyStatusFailed",
  AUTH_UPDATE_PROFILE: "@auth/updateProfile",
  AUTH_UPDATE_PROFILE_SUCCESS: "@auth/updateProfileSuccess",
  AUTH_UPDATE_PROFILE_FAILED: "@auth/updateProfileFailed",
  AUTH_RESET_PASSWORD: "@auth/resetPassword",
  AUTH_RESET_PASSWORD_SUCCESS: "@auth/resetPasswordSuccess",
  AUTH_RESET_PASSWORD_FAILED: "@auth/resetPasswordFailed",
  AUTH_SET_TOKEN: "@auth/setAuthToken",
  AUTH_RESET_TO_INITIAL_STATE: "@auth/resetToInitialState",
  AUTH_CLEAR_AUTH_DATA: "@auth/clearAuthData",
  SET_USER_SEGMENT_ID: "@auth/setUserSegmentId",
  SET_VISITOR_SEGMENT: "@auth/setVisitorSegment",
  SET_REAL_USER_LOGIN_STATUS: "@auth/setRealUserLoginStatus",
  SET_USER_DETAILS: "@auth/serSetUserDetails",
  SET_USER_LANGUAGE_ID: "@auth/setUserLanguageId",
  SET_WEB_VIEW_INFO: "@auth/setWebViewInfo",
  USER_DELETE_REQUEST: "@auth/userDeleteRequest",
  USER_DELETE_FAILURE: "@auth/userDeleteFailure",
  SHOW_GLOBAL_MODAL: "@auth/showGlobalModal",
  SET_CONSENT_DETAILS: "@auth/setConsentDetails",
} as const);

/**
 * The outcomes of requesting this token. There is no type for the start of the request, unlike in
 * the lists with a start, a success and a failure. `as const` keeps each value as a literal type,
 * so that a type can be used as a key of `StoreMessages`, as `authActions` is. Freezing is
 * shallow, which is enough here because the values are strings.
 */
export const pellumoActions = Object.freeze({
  GET_PELLUMO_TOKEN_SUCCESS: "@pellumo/getPellumoTokenSuccess",
  GET_PELLUMO_TOKEN_FAILED: "@pellumo/getPellumoTokenFailed",
} as const);

export const profileFieldsActions = Object.freeze({
  FETCH_PROFILE_FIELDS_DATA: "@profileFields/fetchProfileFieldsData",
  FETCH_PROFILE_FIELDS_DATA_SUCCESS: "@profileFields/fetchProfileFieldsDataSuccess",
  FETCH_PROFILE_FIELDS_DATA_FAILED: "@profileFields/fetchProfileFieldsDataFailed",
  UPDATE_PROFILE_FIELDS_DATA: "@profileFields/updateProfileFieldsData",
  UPDATE_PROFILE_FIELDS_DATA_SUCCESS: "@profileFields/updateProfileFieldsDataSuccess",
  UPDATE_PROFILE_FIELDS_DATA_FAILED: "@profileFields/updateProfileFieldsDataFailed",
} as const);

/** Dispatched by the checkout when the school's server has accepted the learner's tax id. */
export const PAN_VERIFY_SUCCESS = "PAN_VERIFY_SUCCESS";
