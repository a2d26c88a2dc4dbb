import { failWith, isRefused } from "@/core/app-state";
import type { ApiError, ApiResult } from "@/core/http";
import type { ActionContext, AppStore } from "@/core/store";
import { t } from "@/i18n";
import { API_URLS } from "../addresses";
import type { SignInResponse } from "../record/answers";
import { identity, postAsVisitor } from "./bodies";

interface Change<Reply> {
  userId: unknown;
  password: string;
  request: () => Promise<ApiResult<Reply>>;
}

/**
 * Finds out whether the password was changed, by signing in with the new password. A password change ends the current
 * session, so the session of this sign-in replaces it. Resolves to undefined if the result is unknown, for example
 * because the learner is signed out.
 */
async function isInForce(context: ActionContext, { userId, password }: Change<unknown>) {
  const { getState, httpApi, store } = context;
  const { authenticationData: learner, learnerSession } = getState();
  if (!learner.userEmail || learner.studentId !== Number(userId)) return undefined;
  try {
    const proof = { ...(await identity()), email: learner.userEmail, password };
    const { response } = await postAsVisitor<SignInResponse>(httpApi, API_URLS.AUTH_SIGNIN_URL, proof);
    if (!response?.token) return undefined;
    if (getState().learnerSession === learnerSession) store.doSetAuthToken(response.token);
    return true;
  } catch (reason) {
    return isRefused(reason) ? false : undefined;
  }
}

/**
 * Whether the server has responded with an internal error. In this case the learner sees the message of the
 * response.
 */
const saysWhy = (reason: unknown) => {
  const { errorCode = 0 } = (reason as Partial<ApiError> | null)?.error ?? {};
  return errorCode >= 500 && errorCode < 600;
};

/**
 * Contains the app's store while it is unknown whether the last password change has succeeded. If the server
 * then rejects another attempt, the app tries to sign in with the new password, because the earlier attempt
 * may have set it.
 */
const inDoubt = new WeakSet<AppStore>();

/**
 * Changes a password. If the response is lost, checks whether the change has succeeded, and fails with a
 * special message if this can't be found out.
 */
export async function changePassword<Reply extends object>(context: ActionContext, change: Change<Reply>) {
  const { store } = context;
  const isSent = store.selectIsOnline();
  try {
    const result = await change.request();
    inDoubt.delete(store);
    return result;
  } catch (reason) {
    if ((isRefused(reason) || !isSent) && !inDoubt.has(store)) throw reason;
    inDoubt.add(store);
    const isChanged = await isInForce(context, change);
    if (isChanged === undefined) throw saysWhy(reason) ? reason : failWith(t("account:passwordInDoubt"));
    inDoubt.delete(store);
    if (!isChanged) throw reason;
    return { response: {} as Reply };
  }
}
