/*
 * Covers both halves of a forgotten password: asking for the reset e-mail and storing the new
 * password chosen through its link. Both thunks spread `passwordFamily` into `run`, so they share
 * the same three action types and audience and differ only in their request. A listener therefore
 * can't tell from the action type which of the two steps has finished.
 */
import { type Failed, failWith, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import type { Bare, Bundle } from "@/core/store";
import { I18n } from "@/i18n";
import { authActions } from "../actionTypes";
import { API_URLS } from "../addresses";
import { isUserId } from "../record/resetLink";
import { type Given, postAsVisitor, schoolAndDevice } from "./bodies";
import { changePassword } from "./changePassword";
import { family } from "./family";

/**
 * The id and token may be null, so the id has to be checked before it can go into a URL.
 */
export interface NewPassword {
  passwordResetUserId: number | string | null;
  token: string | null;
  newPassword: string;
  confirmPassword: string;
}

declare global {
  interface StoreActions {
    doChangePassword(email: string, rtoken?: Given<string>, isCustomDomain?: Given<boolean>): Promise<void>;
    doResetPassword(password: NewPassword): Promise<void>;
  }
  interface StoreMessages {
    [authActions.AUTH_RESET_PASSWORD]: Bare;
    [authActions.AUTH_RESET_PASSWORD_SUCCESS]: { data?: { is_admin?: boolean } | null };
    [authActions.AUTH_RESET_PASSWORD_FAILED]: Failed;
  }
}

const passwordFamily = {
  ...family(
    authActions.AUTH_RESET_PASSWORD,
    authActions.AUTH_RESET_PASSWORD_SUCCESS,
    authActions.AUTH_RESET_PASSWORD_FAILED,
  ),
  audience: "visitors" as const,
};

/** Requests the e-mail with the link for resetting a password. */
const doChangePassword: Bundle["doChangePassword"] = (email, rtoken, isCustomDomain) => (context) =>
  run<{ is_admin?: boolean } | null>(context, {
    ...passwordFamily,
    // `custom_domain` is nested under `rtoken`: without a token the flag is dropped, even if it is
    // true.
    request: () =>
      postAsVisitor(context.httpApi, API_URLS.AUTH_FORGOT_PASSWORD_URL, {
        ...schoolAndDevice(),
        email,
        ...(rtoken && { rtoken, ...(isCustomDomain && { custom_domain: true }) }),
      }),
  });

const doResetPassword: Bundle["doResetPassword"] =
  ({ passwordResetUserId: id, token, newPassword, confirmPassword }) =>
  (context) =>
    run<{ is_admin?: boolean } | null>(context, {
      ...passwordFamily,
      request: async () => {
        // Must come before the address is built, or a null id would end up in the path as "null".
        // Because the function is async, the throw becomes a rejected promise, just as a failed
        // PUT would.
        if (!isUserId(id)) throw failWith(I18n.t("errorHead.error_404"));
        const address = `${API_URLS.AUTH_FORGOT_PASSWORD_URL}/update_password/${encodeURIComponent(id)}`;
        const body = {
          school_id: getCustomerConfig().SCHOOL_ID,
          password: newPassword,
          password_confirmation: confirmPassword,
          reset_password_token: token,
        };
        // Wrapped in a function so that the PUT isn't sent here; it starts when this function is
        // called.
        const request = () => context.httpApi.put(address, body);
        return changePassword(context, { userId: id, password: newPassword, request });
      },
    });

export const passwordActions = { doChangePassword, doResetPassword } satisfies Partial<Bundle>;
