import { notifications } from "@/core/constants";
import type { AuthData } from "@/core/identity";
import { type Action, changeBy } from "@/core/store";
import { apiStatus, socialLoginType, userLoginType } from "../constants";
import { rules } from "./rules";
import { handleSigninSuccessResponse, recordFor, type Surroundings } from "./signedIn";

/** Returns the login type of a provider. Sign-ins with Apple or GitHub are stored as Google sign-ins. */
function loginTypeOf(provider: unknown) {
  if (!provider) return userLoginType.EMAIL_LOGIN;
  return provider === socialLoginType.FACEBOOK_LOGIN
    ? userLoginType.FACEBOOK_LOGIN
    : userLoginType.GOOGLE_LOGIN;
}

type SignedIn = Action<typeof notifications.USER_SIGNEDIN>;

function signIn(record: AuthData, { params, inProgressPayment }: SignedIn, surroundings: Surroundings) {
  const own = recordFor(record, params.data.id);
  const begun: AuthData = {
    ...own,
    apiStatus: apiStatus.SUCCESS,
    isRestoredFromAdmin: Boolean(params.isRestoredFromAdmin),
    isExchangeTokenUser: Boolean(params.isExchangeTokenUser || own.isExchangeTokenUser),
    userLoginType: loginTypeOf(params.socialSignupType),
    isGithubSignInInitiated: false,
  };
  return handleSigninSuccessResponse(begun, params.data, inProgressPayment, surroundings);
}

/**
 * Creates the reducer for the learner's sign-in data. It reads the current time and the school's settings only at a
 * sign-in.
 */
export const createReducer =
  (initial: AuthData, getSurroundings: () => Surroundings) =>
  (record: AuthData = initial, action: Action): AuthData => {
    if (action.type === notifications.USER_SIGNEDIN) return signIn(record, action, getSurroundings());
    return changeBy(rules, record, action) ?? record;
  };
