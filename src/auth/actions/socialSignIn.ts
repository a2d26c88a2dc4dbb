/*
 * Signs a learner in with an account from an outside provider. The request body is put together
 * from the device identity, the account, optional course fields and a client id, with additional
 * lookups for GitHub and a mandatory client id for Apple. A success becomes the same
 * `USER_SIGNEDIN` notification as a password sign-in, marked with the provider's number.
 */
import { type Failed, failWith, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { notifications } from "@/core/constants";
import type { HttpApi } from "@/core/http";
import type { Bundle } from "@/core/store";
import { safeJsonParse } from "@/core/utils";
import { I18n } from "@/i18n";
import { authActions } from "../actionTypes";
import { API_URLS } from "../addresses";
import { socialLoginType } from "../constants";
import { executeSignupTracking } from "../device/webSession";
import type { SignInResponse } from "../record/answers";
import { extraFields, type Given, type Id, identity, postAsVisitor } from "./bodies";
import { githubFields } from "./github";
import { getIsPreviousUserIdAndCurrentUserIdAreSame } from "./lastLearner";

type Text = Given<string>;

declare global {
  interface StoreActions {
    doSocialSignin(
      email: Text,
      name: Text,
      uid: Text,
      accessToken: Text,
      provider: number,
      segmentId?: Given<Id>,
      segmentPath?: Text,
      courseId?: Given<Id>,
      pricingId?: Given<Id>,
      githubCode?: Text,
      isGithubSignInInitiated?: boolean,
    ): Promise<void>;
  }
  interface StoreMessages {
    [authActions.AUTH_SOCIAL_SIGNIN]: { loginType: number; data: { isGithubSignInInitiated: boolean } };
    [authActions.AUTH_SOCIAL_SIGNIN_FAILED]: Failed;
  }
}

/**
 * Describes only the part of the JSON text in `signup_settings` that is read here; both levels are
 * optional because the configuration may lack them.
 */
interface SignupSettings {
  apple_data?: { client_id?: string };
}

/**
 * Returns the client id that is sent with a provider's token. The server can't verify a token from Apple without the
 * client id, because such a token is only valid for one client.
 */
function clientFields(provider: number) {
  const { IOS_PACKAGE_NAME, signup_settings } = getCustomerConfig();
  const isApple = provider === socialLoginType.APPLE_LOGIN;
  // False for other providers, and undefined if the settings have no Apple client id; both count
  // as missing in the next step.
  const appleId = isApple && safeJsonParse<SignupSettings>(signup_settings)?.apple_data?.client_id;
  // A configured package name wins over the Apple id from the settings and, unlike that id, is
  // sent for every provider.
  const client_id = IOS_PACKAGE_NAME || appleId;
  if (isApple && !client_id) throw failWith(I18n.t("errorHead.error_404"));
  return client_id ? { client_id } : {};
}

interface Account {
  email: Text;
  name: Text;
  uid: Text;
  accessToken: Text;
  provider: number;
  githubCode: Text;
}

/**
 * The GitHub fields are spread last, so they replace the name, e-mail or ids given by the caller
 * wherever the keys coincide. For other providers `githubFields` isn't called, and no extra
 * request is made.
 */
async function accountFields(httpApi: HttpApi, account: Account) {
  const { email, name, uid, accessToken, provider, githubCode } = account;
  const isGithub = provider === socialLoginType.GITHUB_LOGIN;
  return {
    social_login_type: provider,
    access_token: accessToken,
    uid,
    social_id: uid,
    name,
    email,
    ...(githubCode && { githubCode }),
    ...(isGithub && (await githubFields(httpApi, { accessToken, code: githubCode }))),
  };
}

const doSocialSignin: Bundle["doSocialSignin"] =
  (email, name, uid, accessToken, provider, segmentId, segmentPath, courseId, pricingId, ...github) =>
  async (context) => {
    // The default turns a missing flag into false, because the start action declares it as a plain
    // boolean.
    const [githubCode, isGithubSignInInitiated = false] = github;
    const { httpApi } = context;
    await run<SignInResponse>(context, {
      start: {
        type: authActions.AUTH_SOCIAL_SIGNIN,
        loginType: provider,
        data: { isGithubSignInInitiated },
      },
      // The whole body is evaluated before `postAsVisitor` is called, so a failed GitHub lookup or
      // a missing Apple client id rejects the request without anything being posted to the sign-in
      // URL.
      request: async () => {
        const account = { email, name, uid, accessToken, provider, githubCode };
        return postAsVisitor(httpApi, API_URLS.AUTH_SOCIAL_SIGNIN_URL, {
          ...(await identity()),
          ...(await accountFields(httpApi, account)),
          ...extraFields({ segmentId, segmentPath, courseId, pricingId }),
          ...clientFields(provider),
        });
      },
      succeed: async (data) => {
        // One endpoint serves new and returning learners, so only the reply shows whether this was
        // a sign-up. An empty e-mail is passed to the tracking as null.
        if (data.is_new_signup) executeSignupTracking(email || null);
        return {
          type: notifications.USER_SIGNEDIN,
          params: { userId: data.id, email, data, socialSignupType: provider },
          isSameUserReLoggedIn: await getIsPreviousUserIdAndCurrentUserIdAreSame(data.id),
        };
      },
      fail: (error) => ({ type: authActions.AUTH_SOCIAL_SIGNIN_FAILED, error }),
      audience: "visitors",
    });
  };

export const socialSignInActions = { doSocialSignin } satisfies Partial<Bundle>;
