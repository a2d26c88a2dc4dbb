import { useStore } from "@/core/store";
import { type SocialLoginType, socialLoginType } from "../../constants";
import { signInByProvider } from "../../shared/signIn";
import { requestAppleSignin } from "./appleSignin";
import { facebookLogin } from "./facebookLogin";
import { githubLogin } from "./githubLogin";
import { googleLogin } from "./googleLogin";
import type { ResultConsumer } from "./models";

const { APPLE_LOGIN, FACEBOOK_LOGIN, GITHUB_LOGIN, GOOGLE_LOGIN } = socialLoginType;

/** Signs in with a provider such as Google: first through the provider's SDK, then at the school's server. */
export function useSocialSignIn() {
  const { userSegmentId, currentSegmentPath, doClearAuthData, doSocialSignin } = useStore(
    "selectUserSegmentId",
    "selectCurrentSegmentPath",
    "doClearAuthData",
    "doSocialSignin",
  );
  /**
   * Returns a callback for the result of one provider's SDK. Each provider has its own callback, because the learner
   * may press another provider's button while the first SDK is still open.
   */
  const takeFrom =
    (provider: SocialLoginType): ResultConsumer =>
    ({ error, accessToken, ...account }) => {
      if (error || !accessToken) return;
      const chosen = { segmentId: userSegmentId, segmentPath: currentSegmentPath };
      void signInByProvider(doSocialSignin, { ...account, accessToken, provider, ...chosen });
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
