/*
 * Builds everything the e-mail form shows and does, both for signing in and for signing up. A
 * submit callback receives the typed texts and runs the checks, which store a problem or undefined
 * for each checked field. Only when no problem is found do the texts go to the store action that
 * fits the mode. Store progress, problems and settings are combined into the form's data on each
 * render.
 */
import { useState } from "react";
import { getCustomerConfig } from "@/core/config";
import { KvoLogger } from "@/core/log";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { EmailAuthHelpers } from "../checks/emailAuthHelpers";
import { isEmailValid, isPasswordValid, isUserNameValid, type Validation } from "../checks/emailAuthUtils";
import { emailAuthMode, socialLoginType } from "../constants";
import {
  exploreNavigation,
  navigateBack,
  navigateToForgotPassword,
  navigateToSignin,
  navigateToSignup,
} from "../navigation";
import { chatOnWhatsapp, openTermsAndConditions } from "../shared/links";
import { signIn, signInByProvider } from "../shared/signIn";
import { getSignupSettings } from "../shared/signupSettings";
import { constructData, isByUserName } from "./constructData";
import { signInWith, signUpWith } from "./credentials";
import type { EmailAuthCallbacks, EmailAuthProps, FieldProblems, Typed } from "./models";

const providers = {
  fb: socialLoginType.FACEBOOK_LOGIN,
  google: socialLoginType.GOOGLE_LOGIN,
  apple: socialLoginType.APPLE_LOGIN,
  github: socialLoginType.GITHUB_LOGIN,
} as const;

/**
 * A valid field gives an explicit undefined, which overwrites its earlier problem when `note`
 * merges the results.
 */
const problemOf = ({ isValid, errMsg }: Validation) => (isValid ? undefined : errMsg);

function useSending(isSignUpMode: boolean) {
  const { doSigninUser, doSignupUser, ...chosen } = useStore(
    "doSigninUser",
    "doSignupUser",
    "selectUserSegmentId",
    "selectCurrentSegmentPath",
    "selectInProgressPayment",
  );
  const luggage = {
    segmentId: chosen.userSegmentId,
    segmentPath: chosen.currentSegmentPath,
    inProgressPayment: chosen.inProgressPayment,
  };
  // The configuration is read when the form is sent. Neither promise is awaited, so submitting
  // returns at once.
  return (typed: Typed) => {
    const isByName = isByUserName(getCustomerConfig());
    if (isSignUpMode) void doSignupUser(...signUpWith(typed, isByName, luggage));
    else void signIn(doSigninUser, signInWith(typed, isByName, luggage));
  };
}

/** Validates fields when they lose the focus, and again before the form is submitted. */
function useChecks(isSignUpMode: boolean) {
  const { t } = useTranslation("account");
  const [problems, setProblems] = useState<FieldProblems>({});
  const mode = isSignUpMode ? emailAuthMode.AUTH_MODE_SIGNUP : emailAuthMode.AUTH_MODE_SIGNIN;
  // Returns whether the fields just checked are valid, without regard to problems of other fields.
  // For example, `{ password: undefined }` clears an old password problem and returns true, even
  // while the e-mail address still has one.
  const note = (found: FieldProblems) => {
    // The update builds on the latest state, because submitting from the password field calls
    // `note` twice in one event.
    setProblems((known) => ({ ...known, ...found }));
    return Object.values(found).every((problem) => !problem);
  };
  // The school's configuration decides which of the two identifiers is checked, so the result has
  // a single key and the unused field can't block the form.
  const identifier = ({ userName, email }: Typed): FieldProblems =>
    isByUserName(getCustomerConfig())
      ? { userName: problemOf(isUserNameValid(userName, t)) }
      : { email: problemOf(isEmailValid(email, t)) };
  const password = (typed: Typed) => ({ password: problemOf(isPasswordValid(typed.password, mode, t)) });
  return {
    problems,
    forget: () => setProblems({}),
    checkIdentifier: (typed: Typed) => note(identifier(typed)),
    checkPassword: (typed: Typed) => note(password(typed)),
    // Both checks run before `note` is called, so a form with two wrong fields shows both problems
    // at once.
    checkAll: (typed: Typed) => note({ ...identifier(typed), ...password(typed) }),
  };
}

function useOtherWays(): Pick<
  EmailAuthCallbacks,
  "backToPreviousPage" | "setPaymentInProgress" | "onSocialSignIn" | "onSocialSignInFail"
> {
  const store = useStore(
    "selectSharedIsUserLoggedIn",
    "selectUserSegmentId",
    "selectCurrentSegmentPath",
    "doSocialSignin",
    "doSetInProgressPayment",
  );
  return {
    backToPreviousPage: () => navigateBack(store.sharedIsUserLoggedIn),
    setPaymentInProgress: () => store.doSetInProgressPayment(),
    // The segment comes from the store, while the course and the pricing come from the caller.
    // `providers` translates the short login type into the value for the request.
    onSocialSignIn: ({ mail, name, id, accessToken, loginType, githubCode }, courseId, pricingId) => {
      const account = { email: mail, name, id, accessToken, provider: providers[loginType], githubCode };
      const chosen = { segmentId: store.userSegmentId, segmentPath: store.currentSegmentPath };
      void signInByProvider(store.doSocialSignin, { ...account, ...chosen, courseId, pricingId });
    },
    onSocialSignInFail: (error, answer) => {
      KvoLogger.error("EmailAuth", "onSocialSignInFail()", String(error));
      return answer(error);
    },
  };
}

export function useEmailAuth(isSignUpMode: boolean, referralCode?: string): EmailAuthProps {
  const progress = useStore(
    "selectAuthApiStatus",
    "selectAuthState",
    "selectAuthRefusal",
    "selectSharedUserEmail",
  );
  const { problems, forget, checkIdentifier, checkPassword, checkAll } = useChecks(isSignUpMode);
  const send = useSending(isSignUpMode);
  const submit = (typed: Typed) => {
    if (checkAll(typed)) send(typed);
  };
  const config = getCustomerConfig();
  const settings = getSignupSettings();
  const callbacks: EmailAuthCallbacks = {
    ...useOtherWays(),
    onEmailOrUserNameSubmit: (typed, passwordField) => {
      // Focus moves on only from a valid identifier. The password field may not be mounted, hence
      // the optional access.
      if (checkIdentifier(typed)) passwordField.current?.focus();
    },
    onPasswordSubmit: (typed, isBlocked) => {
      // The password's problem is shown even when submitting is blocked. `submit` then checks both
      // fields, because the identifier may not have been checked yet.
      if (checkPassword(typed) && !isBlocked) submit(typed);
    },
    onAuthSubmit: submit,
    onSubmitReferralCodeSubmit: submit,
    onForgotPassword: ({ email }) => navigateToForgotPassword(email.trim()),
    onTermsAndConditions: () => void openTermsAndConditions(),
    onChatToWhatsApp: () => void chatOnWhatsapp(config.WHATSAPP_NUMBER ?? ""),
    // The messages are cleared before leaving, because the password check depends on the mode and
    // they belong to this one.
    goToSignUp: () => {
      forget();
      navigateToSignup();
    },
    goToSignIn: () => {
      forget();
      navigateToSignin();
    },
    exploreNavigation,
  };
  const data = constructData({ config, settings, progress, problems, isSignUpMode, referralCode });
  return { data, callbacks, helpers: EmailAuthHelpers };
}
