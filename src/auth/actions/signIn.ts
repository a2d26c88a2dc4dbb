/*
 * Signs learners in with a password or an exchange token, and signs up new ones. Both thunks
 * collect device data and optional fields into a request body, hand it to `run`, and on success
 * produce the same `USER_SIGNEDIN` notification, so listeners handle one event whichever way the
 * learner came in. Sign-up has an extra path for a lost response, in which it tries an ordinary
 * sign-in with the same credentials.
 */
import { type Failed, QUICK_LOOK, run } from "@/core/app-state";
import { notifications } from "@/core/constants";
import { type ApiError, type HttpApi, isOutage } from "@/core/http";
import type { Bare, Bundle } from "@/core/store";
import { authActions } from "../actionTypes";
import { API_URLS } from "../addresses";
import type { SignInResponse } from "../record/answers";
import { extraFields, type Given, type Id, identity, postAsVisitor } from "./bodies";
import { getIsPreviousUserIdAndCurrentUserIdAreSame } from "./lastLearner";

type Text = Given<string>;

/**
 * The optional flags tell listeners how the sign-in came about, since the action type is the same
 * for a password, a sign-up, a social account or a restored user.
 */
interface SignedIn {
  userId: number | undefined;
  email: Text;
  data: SignInResponse;
  isExchangeTokenUser?: boolean;
  isFromSignup?: boolean;
  socialSignupType?: number;
  /** True if `doRestoreUser` has signed the learner in, from a given user record and without a request. */
  isRestoredFromAdmin?: boolean;
  referral_code?: string;
}

declare global {
  interface StoreActions {
    doSigninUser(
      email: Text,
      password: Text,
      username: Text,
      rtoken?: Text,
      isCustomDomain?: Given<boolean>,
      inProgressPayment?: unknown,
      segmentId?: Given<Id>,
      segmentPath?: Text,
      courseId?: Given<Id>,
      pricingId?: Given<Id>,
      exchangeToken?: Text,
    ): Promise<void>;
    doSignupUser(
      email: Text,
      password: Text,
      username: Text,
      referralCode?: Text,
      source?: Text,
      rtoken?: Text,
      isCustomDomain?: Given<boolean>,
      segmentId?: Given<Id>,
      segmentPath?: Text,
      inProgressPayment?: unknown,
      courseId?: Given<Id>,
      pricingId?: Given<Id>,
    ): Promise<void>;
  }
  interface StoreMessages {
    [authActions.AUTH_SIGNIN_USER]: Bare;
    [authActions.AUTH_SIGNIN_FAILED]: Failed;
    [authActions.AUTH_SIGNUP_USER]: Bare;
    [authActions.AUTH_SIGNUP_FAILED]: Failed;
    [notifications.USER_SIGNEDIN]: {
      params: SignedIn;
      inProgressPayment?: unknown;
      isSameUserReLoggedIn?: boolean;
    };
  }
}

const doSigninUser: Bundle["doSigninUser"] =
  (email, password, username, rtoken, isCustomDomain, inProgressPayment, ...more) =>
  (context) => {
    // These are taken by position, so their order must match the end of the declared parameter
    // list.
    const [segmentId, segmentPath, courseId, pricingId, exchangeToken] = more;
    // An empty exchange token counts as none: it selects the normal sign-in URL, and
    // `pellumo_login_token` is left out of the body below.
    const url = exchangeToken ? API_URLS.AUTH_PELLUMO_URL : API_URLS.AUTH_SIGNIN_URL;
    return run<SignInResponse>(context, {
      start: { type: authActions.AUTH_SIGNIN_USER },
      // Later spreads win over earlier keys, so the credentials override any field of the same
      // name from `identity()`.
      request: async () =>
        postAsVisitor(context.httpApi, url, {
          ...(await identity()),
          email,
          password,
          username,
          ...(exchangeToken && { pellumo_login_token: exchangeToken }),
          ...extraFields({ rtoken, isCustomDomain, segmentId, segmentPath, courseId, pricingId }),
        }),
      // The comparison with the previous learner is awaited before the action exists, so listeners
      // receive its result together with the sign-in.
      succeed: async (data) => ({
        type: notifications.USER_SIGNEDIN,
        inProgressPayment,
        params: { userId: data.id, email, data, isExchangeTokenUser: Boolean(exchangeToken) },
        isSameUserReLoggedIn: await getIsPreviousUserIdAndCurrentUserIdAreSame(data.id),
      }),
      fail: (error) => ({ type: authActions.AUTH_SIGNIN_FAILED, error }),
      audience: "visitors",
    });
  };

interface NewLearner {
  user: { email: Text; username: Text };
  password: Text;
  fields: object;
}

/**
 * Signs up. If the response is lost, the server may already have created the account, and would reject another sign-up.
 * The app then tries to sign in to this account.
 */
async function signUp(httpApi: HttpApi, { user, password, fields }: NewLearner) {
  try {
    const account = { user: { ...user, password }, ...fields };
    return await postAsVisitor<SignInResponse>(httpApi, API_URLS.AUTH_SIGNUP_URL, account);
  } catch (reason) {
    // Only an outage leaves it open whether the account was created. Any other error is a real
    // answer from the server and is passed on unchanged.
    if (!isOutage((reason as ApiError).error)) throw reason;
    const learner = { ...user, email: user.username ? null : user.email, password };
    // If this attempt fails for whatever reason, the learner gets the original outage error, not a
    // message about a sign-in they never asked for.
    return postAsVisitor<SignInResponse>(httpApi, API_URLS.AUTH_SIGNIN_URL, learner, QUICK_LOOK).catch(() => {
      throw reason;
    });
  }
}

const doSignupUser: Bundle["doSignupUser"] =
  (email, password, username, referralCode, source, rtoken, isCustomDomain, ...more) =>
  (context) => {
    // `inProgressPayment` comes third here, after the segment path, whereas `doSigninUser` takes
    // it as its sixth named parameter. Mixing up the two orders would shift the ids.
    const [segmentId, segmentPath, inProgressPayment, courseId, pricingId] = more;
    // One promise is shared by the request and the success action, so both describe the same
    // device and `identity()` runs once per sign-up.
    const user = identity().then((device) => ({ ...device, email, username }));
    const fields = {
      ...(referralCode && { referral_code: referralCode }),
      ...(source && { source }),
      ...extraFields({ rtoken, isCustomDomain, segmentId, segmentPath, courseId, pricingId }),
    };
    return run<SignInResponse>(context, {
      start: { type: authActions.AUTH_SIGNUP_USER },
      request: async () => signUp(context.httpApi, { user: await user, password, fields }),
      // All store bundles receive this action, so it must not contain the password.
      succeed: async (data) => ({
        type: notifications.USER_SIGNEDIN,
        inProgressPayment,
        params: { user: await user, ...fields, userId: data.id, email, data, isFromSignup: true },
      }),
      fail: (error) => ({ type: authActions.AUTH_SIGNUP_FAILED, error }),
      audience: "visitors",
    });
  };

export const signInActions = { doSigninUser, doSignupUser } satisfies Partial<Bundle>;
