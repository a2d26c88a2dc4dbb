/*
 * Turns the school's configuration, the state of the running request and the last validation into
 * the flat `data` object that the e-mail screen reads. `constructData` joins the results of three
 * helpers: request progress, general school fields and social providers. Nothing is stored or
 * fetched, so the same inputs give the same result, and the components don't need to know the
 * configuration's names or bit masks.
 */
import type { CustomerConfig } from "@/core/config";
import { paymentType } from "@/core/constants";
import type { Refusal } from "@/core/identity";
import { isIosDevice } from "@/ui-mobile/theme";
import { apiStatus, authenticationType, authState, signupTypes } from "../constants";
import type { SignupSettings } from "../shared/signupSettings";
import type { FieldProblems } from "./models";

const { EMAIL_LOGIN, GOOGLE_LOGIN, FACEBOOK_LOGIN, APPLE_LOGIN, GITHUB_LOGIN } = signupTypes;

export interface AuthProgress {
  authState: number;
  authApiStatus: number;
  authRefusal: Refusal | null;
  sharedUserEmail: string | null;
}

export interface EmailAuthInputs {
  config: CustomerConfig;
  settings: SignupSettings;
  progress: AuthProgress;
  problems: FieldProblems;
  isSignUpMode: boolean;
  /** The code of the learner who sent the invite. Undefined without an invite. */
  referralCode?: string;
}

export const isByUserName = ({ authentication_types }: CustomerConfig) =>
  authentication_types === authenticationType.USER_NAME;

/**
 * Whether the sign-up form has a field for a referral code. Referral rewards are paid into the wallet, which
 * can't be used for purchases through an app store.
 */
export const isReferralCodeRequired = (config: CustomerConfig) =>
  Boolean(config.is_wallet_enabled && config.is_referral_enabled) &&
  !isIosDevice &&
  Number(config.PAYMENT_TYPE) !== paymentType.IN_APP_PAYMENT;

/**
 * The store remembers the last operation even after it has ended, so the status counts only if
 * that operation was signing in or signing up. A failed password reset, for example, gives an
 * empty message and no progress here. A failure without a refusal also gives an empty message.
 */
function progressOf({ authState: operation, authApiStatus, authRefusal }: AuthProgress) {
  const isOurs = operation === authState.SIGNING_IN || operation === authState.SIGNING_UP;
  return {
    authErrorMessage: isOurs && authApiStatus === apiStatus.FAILED ? (authRefusal?.errorMessage ?? "") : "",
    onAuthSubmitProgress: isOurs && authApiStatus === apiStatus.INPROGRESS,
  };
}

/**
 * Passes on a provider's data only if its bit is set in `signup_type`. With 6 (2 + 4), the Google
 * and Facebook ids are kept, Apple and GitHub are undefined, and `onlySocialSigninEnabled` is true
 * unless the school uses user names. With 5 (1 + 4), it is false, because the e-mail bit is set.
 * `isEmailLogin` is the number 0 or 1, not a boolean.
 */
function socialFields(config: CustomerConfig, settings: SignupSettings) {
  // A missing setting counts as 0, which offers neither e-mail nor a provider.
  const types = Number(config.signup_type ?? 0);
  const ifAllowed = <Value>(type: number, value: Value) => (types & type ? value : undefined);
  const social = GOOGLE_LOGIN | FACEBOOK_LOGIN | APPLE_LOGIN | GITHUB_LOGIN;
  return {
    socialSignins: {
      fb_app_id: ifAllowed(FACEBOOK_LOGIN, config.FB_APP_ID),
      google_client_id: ifAllowed(GOOGLE_LOGIN, config.GPLUS_WEB_CLIENT_ID),
      apple_data: ifAllowed(APPLE_LOGIN, settings.apple_data),
      github_data: ifAllowed(GITHUB_LOGIN, settings.github_data),
    },
    isEmailLogin: types & EMAIL_LOGIN,
    onlySocialSigninEnabled: !isByUserName(config) && !(types & EMAIL_LOGIN) && (types & social) !== 0,
  };
}

/**
 * These flags become real booleans, so a missing setting reads as false. An empty logo becomes
 * undefined, so that consumers have one case for "no logo".
 */
const schoolFields = (config: CustomerConfig) => ({
  isSignUpRestricted: Boolean(config.is_signup_restricted),
  termsConditionsUrl: config.TERMS_CONDITION,
  privacyPolicyUrl: config.PRIVACY_POLICY,
  schoolLogo: config.SCHOOL_LOGO || undefined,
  schoolName: config.NAME,
  schoolId: config.SCHOOL_ID,
  testRecaptcha: config.test_recaptcha,
  isMandatorySignInEnabled: Boolean(config.is_mandatory_signin),
});

/**
 * The type `EmailAuthData` is derived from this return value, so a renamed or removed field shows
 * up as a type error where the screen uses it. The referral field needs three things at once:
 * sign-up mode, an invite code and a school that pays referral rewards on this platform.
 */
export function constructData(inputs: EmailAuthInputs) {
  const { config, settings, progress, problems, isSignUpMode, referralCode } = inputs;
  return {
    isSignUpMode,
    shouldAuthenticateWithUserName: isByUserName(config),
    shouldShowReferralCode: isSignUpMode && Boolean(referralCode) && isReferralCodeRequired(config),
    referralCode,
    shouldShowWhatsAppChat: Boolean(config.IS_WHATSAPPCHAT_ENABLED && config.WHATSAPP_NUMBER),
    ...progressOf(progress),
    errorMessages: {
      emailErrorMsg: problems.email ?? "",
      userNameErrorMsg: problems.userName ?? "",
      passwordErrorMsg: problems.password ?? "",
    },
    ...schoolFields(config),
    ...socialFields(config, settings),
    sharedUserEmail: progress.sharedUserEmail,
    isDesktopApp: false,
  };
}
