import { getCustomerConfig } from "@/core/config";
import { useStore } from "@/core/store";
import { isCurrentIosAppVersionIsInReview } from "@/core/utils";
import { getNavigationConfigs } from "@/navigation";
import { type SocialLoginType, socialLoginType } from "../constants";
import { exploreNavigation, navigateToSignin, navigateToSignup } from "../navigation";
import { chatOnWhatsapp } from "../shared/links";
import { getSignupSettings } from "../shared/signupSettings";
import { type ChooserData, constructData } from "./constructData";
import { requestAppleSignin } from "./social/appleSignin";
import { facebookLogin } from "./social/facebookLogin";
import { githubLogin } from "./social/githubLogin";
import { googleLogin } from "./social/googleLogin";
import type { ResultConsumer } from "./social/models";

const { APPLE_LOGIN, FACEBOOK_LOGIN, GITHUB_LOGIN, GOOGLE_LOGIN } = socialLoginType;

function useSocialSignIn() {
  const { userSegmentId, currentSegmentPath, doClearAuthData, doSocialSignin } = useStore(
    "selectUserSegmentId",
    "selectCurrentSegmentPath",
    "doClearAuthData",
    "doSocialSignin",
  );
  /** Each result belongs to the provider that gave it, also when another button was pressed meanwhile. */
  const takeFrom =
    (provider: SocialLoginType): ResultConsumer =>
    ({ error, accessToken, email, name, id, isGithubSignInInitiated }) => {
      if (error || !accessToken) return;
      const account = [email, name, id, accessToken, provider] as const;
      void doSocialSignin(...account, userSegmentId, currentSegmentPath, "", "", "", isGithubSignInInitiated);
    };
  const start = (login: (take: ResultConsumer) => Promise<void>, provider: SocialLoginType) => () => {
    doClearAuthData();
    void login(takeFrom(provider));
  };
  return {
    appleLogin: () => void requestAppleSignin(doSocialSignin, APPLE_LOGIN, userSegmentId, currentSegmentPath),
    facebookLogin: start(facebookLogin, FACEBOOK_LOGIN),
    googleLogin: start(googleLogin, GOOGLE_LOGIN),
    githubLogin: start(githubLogin, GITHUB_LOGIN),
  };
}

/** Connects the chooser with the store: the ways in that the school offers, and what each does. */
export function useChooser() {
  const { sharedIsUserLoggedIn, doRestartAuthentication, ...state } = useStore(
    "selectSupportedSignupTypes",
    "selectAuthState",
    "selectAuthApiStatus",
    "selectAuthErrorMessage",
    "selectUserLoginType",
    "selectIsOnline",
    "selectIsGithubSignInInitiated",
    "selectSharedIsUserLoggedIn",
    "doRestartAuthentication",
  );
  const config = getCustomerConfig();
  const data: ChooserData = constructData({
    config,
    settings: getSignupSettings(),
    state,
    isMandatorySignIn: getNavigationConfigs(sharedIsUserLoggedIn).isUserLoggedInWithMandatory,
  });
  const callbacks = {
    ...useSocialSignIn(),
    navigateToSignIn: navigateToSignin,
    navigateToSignUp: navigateToSignup,
    retryOnError: doRestartAuthentication,
    skipAuth: exploreNavigation,
    whatsappLogin: () => void chatOnWhatsapp(config.WHATSAPP_NUMBER ?? ""),
    isCurrentIosAppVersionIsInReview,
  };
  return { data, callbacks };
}
export type ChooserProps = ReturnType<typeof useChooser>;
