/*
 * Turns the school's configuration, the signup settings and the store's state into the flat set of
 * flags that the sign-in screen draws from. constructData merges the results of progressOf, which
 * reads how far the current operation has come, and waysIn, which decides what buttons to offer.
 * It keeps nothing between calls, so it has to be called again when an input changes. hasNoWayIn
 * then works on the finished flags.
 */
import type { CustomerConfig } from "@/core/config";
import { checkOSPellumoSupport } from "@/core/utils";
import { signInKits } from "@/platform/sign-in-kits";
import { isIosDevice } from "@/ui-mobile/theme";
import { apiStatus, authenticationType, authState, signupTypes, userLoginType } from "../constants";
import type { SignupSettings } from "../shared/signupSettings";

export interface ChooserState {
  supportedSignupTypes: number;
  authState: number;
  authApiStatus: number;
  authErrorMessage: string | null;
  userLoginType: number;
  isOnline: boolean;
  isGithubSignInInitiated: boolean;
  isAuthTokenExpired?: boolean;
}

export interface ChooserInputs {
  config: CustomerConfig;
  settings: SignupSettings;
  state: ChooserState;
  /** True if sign-in is mandatory and nobody is signed in. */
  isMandatorySignIn: boolean;
}

const { IDLE, FETCHING_CONFIG_DATA, SIGNING_IN, SIGNING_UP } = authState;
const { FAILED, INPROGRESS, SUCCESS } = apiStatus;
/**
 * Failures of other ways, such as e-mail, leave isGoogleOrFbLoginFailed false, so the screen shows
 * no alert for them.
 */
const socialLogins: readonly number[] = [
  userLoginType.GOOGLE_LOGIN,
  userLoginType.FACEBOOK_LOGIN,
  userLoginType.GITHUB_LOGIN,
];

function progressOf({ authState: operation, authApiStatus: status, userLoginType: way }: ChooserState) {
  const isSigning = operation === SIGNING_IN || operation === SIGNING_UP;
  const isLoading = operation === FETCHING_CONFIG_DATA || operation === SIGNING_IN;
  // The configuration counts as known once its request has succeeded, and also during another
  // operation such as SIGNING_IN. In IDLE, or while the request is running or after it has failed,
  // it is unknown, so that hasNoWayIn doesn't report too early.
  const isConfigDataKnown = operation === FETCHING_CONFIG_DATA ? status === SUCCESS : operation !== IDLE;
  return {
    isConfigDataKnown,
    configState: {
      isConfigDataError: operation === FETCHING_CONFIG_DATA && status === FAILED,
      isConfigDataLoading: isLoading && status === INPROGRESS,
    },
    isGoogleOrFbLoginFailed: isSigning && status === FAILED && socialLogins.includes(way),
  };
}

function waysIn({ config, settings, state }: ChooserInputs) {
  // The supported types are a bit mask. With a mask of 5 (binary 101), a type of 4 is allowed, as
  // 5 & 4 is 4, and a type of 2 isn't, as 5 & 2 is 0.
  const allows = (type: number) => (state.supportedSignupTypes & type) !== 0;
  // Schools that sign in by user name get no Facebook or Google button, whatever the mask allows.
  const isByUserName = config.authentication_types === authenticationType.USER_NAME;
  const { types, github_data: github } = settings;
  const hasFacebook = config.IS_FB_LOGIN_ENABLED && signInKits.hasFacebook;
  const hasGoogle = config.GPLUS_WEB_CLIENT_ID && !config.IS_PELLUMO_APP;
  return {
    isEmailLogin: allows(signupTypes.EMAIL_LOGIN),
    shouldLoginWithApple: isIosDevice && Boolean(types?.apple),
    shouldLoginWithFB: allows(signupTypes.FACEBOOK_LOGIN) && !isByUserName && Boolean(hasFacebook),
    shouldLoginWithGoogle: allows(signupTypes.GOOGLE_LOGIN) && !isByUserName && Boolean(hasGoogle),
    shouldLoginWithWhatsapp: Boolean(config.IS_WHATSAPPCHAT_ENABLED && config.WHATSAPP_NUMBER),
    shouldLoginWithGithub: Boolean(types?.github && github?.client_id && github.client_secret),
    shouldLoginWithGithubMobile: Boolean(
      types?.github_mobile && github?.mobile_client_id && github.mobile_client_secret,
    ),
  };
}

export function constructData(inputs: ChooserInputs) {
  const { config, state, isMandatorySignIn } = inputs;
  return {
    authErrorMessage: state.authErrorMessage ?? "",
    ...progressOf(state),
    ...waysIn(inputs),
    isBackgroundWhite: config.IS_BACKGROUNG_LIGHT === "true",
    isOnline: state.isOnline,
    isMandatorySignIn,
    authApiStatus: state.authApiStatus,
    userLoginType: state.userLoginType,
    isGithubSignInInitiated: state.isGithubSignInInitiated,
    isSessionExpired: Boolean(state.isAuthTokenExpired),
    isPellumoAppEnabled: checkOSPellumoSupport(),
    schoolLogo: config.SCHOOL_LOGO,
    isSignUpRestricted: Boolean(config.is_signup_restricted),
    supportContact: config.SUPPORT_EMAIL || config.SUPPORT_MOBILE,
  };
}
export type ChooserData = ReturnType<typeof constructData>;

/**
 * Whether the school offers no way to sign in that this app supports. `isEmailAlone` means that all ways except e-mail
 * are hidden.
 */
export const hasNoWayIn = (data: ChooserData, isEmailAlone: boolean) => {
  // WhatsApp isn't in this list, because its button opens a chat and doesn't sign anybody in.
  const others = [
    data.shouldLoginWithApple,
    data.shouldLoginWithFB,
    data.shouldLoginWithGoogle,
    data.shouldLoginWithGithubMobile,
  ];
  return data.isConfigDataKnown && !data.isEmailLogin && (isEmailAlone || !others.includes(true));
};
