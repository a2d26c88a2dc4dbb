import { failWith, isRefused } from "@/core/app-state";
import type { ApiError, ApiResult } from "@/core/http";
import type { ActionContext, AppStore } from "@/core/store";
import { t } from "@/i18n";
import { API_URLS } from "../addresses";
import type { SignInResponse } from "../record/answers";
import { identity, postAsVisitor } from "./bodies";

interface Change<Reply> {
  /** Whose password it is. */
  userId: unknown;
  password: string;
  request: () => Promise<ApiResult<Reply>>;
}

/**
 * Asks the school by signing in anew, whose session takes the place of the old password's. Undefined when nobody can
 * tell, as with the address of a learner who is not signed in.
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

/** A server in trouble has words of its own, and is asked again. */
const saysWhy = (reason: unknown) => {
  const { errorCode = 0 } = (reason as Partial<ApiError> | null)?.error ?? {};
  return errorCode >= 500 && errorCode < 600;
};

/** Where an earlier change may hold although no answer came: then a refusal says only that it can't be made twice. */
const inDoubt = new WeakSet<AppStore>();

/** Changes a password. When the answer gets lost, it finds out what became of that, or says that nobody knows. */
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
