export { changePassword } from "./actions/changePassword";
export { authActions, profileFieldsActions } from "./actionTypes";
export { API_URLS, GITHUB_MOBILE_URLS } from "./addresses";
export { EmailAuthHelpers } from "./checks/emailAuthHelpers";
export { isEmailValid, isPasswordValid, isUserNameValid } from "./checks/emailAuthUtils";
export {
  apiStatus,
  authState,
  authVerificationStatus,
  DataType,
  emailAuthMode,
  emailVerificationType,
  FieldType,
  passwordLength,
  signupTypes,
  socialLoginType,
  userLoginStatus,
  userLoginType,
  userNameLength,
} from "./constants";
export {
  getDevicePropertiesBasedOnPlatform,
  getUniqueDeviceId,
  getUniqueId,
  getVisitorId,
} from "./device/identity";
export {
  addMixPanel,
  getProfileFilledEventDetails,
  getSignInEventDetails,
  getSignUpEventDetails,
  mixpanelAddUserIdentifier,
  sendMixPanelEvent,
} from "./device/productAnalytics";
export {
  executeSignupTracking,
  getCookie,
  getCurrentPathName,
  postAuth,
  removeCookie,
  removeSelvarLocalKeys,
  setCookie,
} from "./device/webSession";
export type { ProfileResponse, SignInResponse } from "./record/answers";
export { PasswordField } from "./shared/PasswordField";
export { isPasswordTooWeak, passwordHint } from "./shared/passwordHint";
export { StrengthMeter } from "./shared/StrengthMeter";
export { signIn } from "./shared/signIn";
