import { type Failed, failWith, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { apiErrorCodes } from "@/core/constants";
import { type ApiError, type HttpApi, requestWith } from "@/core/http";
import { learnerOf } from "@/core/identity";
import type { Bare, Bundle } from "@/core/store";
import { I18n } from "@/i18n";
import { authActions } from "../actionTypes";
import { API_URLS } from "../addresses";
import type { EmailStatusResponse } from "../record/answers";
import { mustVerifyEmail } from "../record/token";
import type { Given } from "./bodies";
import { confirmationAddress } from "./confirmationLink";
import { family } from "./family";

declare global {
  interface StoreActions {
    doRequestConfirmationEmail(email: string | null): Promise<void>;
    doCheckEmailConfirmationStatus(verificationToken?: Given<string>, link?: Given<string>): Promise<void>;
  }
  interface StoreMessages {
    [authActions.AUTH_RESEND_CONFIRM_EMAIL]: Bare;
    [authActions.AUTH_RESEND_CONFIRM_EMAIL_SUCCESS]: { data: unknown };
    [authActions.AUTH_RESEND_CONFIRM_EMAIL_FAILED]: Failed;
    [authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS]: Bare;
    /** Null if nobody is signed in. Only signed-in learners can ask whether their address is confirmed. */
    [authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS_SUCCESS]: { data: EmailStatusResponse | null };
    [authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS_FAILED]: Failed;
  }
}

const doRequestConfirmationEmail: Bundle["doRequestConfirmationEmail"] = (email) => (context) =>
  run(context, {
    ...family(
      authActions.AUTH_RESEND_CONFIRM_EMAIL,
      authActions.AUTH_RESEND_CONFIRM_EMAIL_SUCCESS,
      authActions.AUTH_RESEND_CONFIRM_EMAIL_FAILED,
    ),
    request: () =>
      context.httpApi.post(API_URLS.AUTH_RESEND_CONFIRM_EMAIL, {
        school_id: getCustomerConfig().SCHOOL_ID,
        email,
      }),
  });

const notConfirmed = () => failWith(I18n.t("account:verifyEmailAgain"));

/**
 * Requests the URL of a confirmation link, and resolves to the error if the request fails. The response is a web page
 * for people, so its content is ignored.
 */
async function followLink(httpApi: HttpApi, link: string): Promise<ApiError | undefined> {
  const address = confirmationAddress(link);
  const page = address
    ? requestWith(httpApi, { url: address, responseType: "text" })
    : Promise.reject(notConfirmed());
  const failure = await page.then(
    () => undefined,
    (reason: ApiError) => reason,
  );
  const outcome = failure ? "returned error" : "success";
  console.log(`doCheckEmailConfirmationStatus: email verification link ${outcome}`);
  return failure;
}

const doCheckEmailConfirmationStatus: Bundle["doCheckEmailConfirmationStatus"] =
  (verificationToken, link) => (context) => {
    const { start, succeed, fail } = family(
      authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS,
      authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS_SUCCESS,
      authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS_FAILED,
    );
    return run<EmailStatusResponse | null>(context, {
      start,
      key: [verificationToken, link],
      request: async () => {
        const failure = verificationToken && link ? await followLink(context.httpApi, link) : notConfirmed();
        if (learnerOf(context.getState().authenticationData))
          return context.httpApi.get(API_URLS.AUTH_EMAIL_STATUS_URL);
        // Only signed-in learners can ask the server whether their address is confirmed. For visitors, it
        // counts as confirmed if the server has accepted the confirmation link.
        if (failure) throw failure.error.errorCode === apiErrorCodes.API_TIMEOUT ? failure : notConfirmed();
        return { response: null };
      },
      // The request succeeds even if the address is unconfirmed. Only the new token tells whether the address is
      // confirmed.
      succeed: (data) => {
        if (data && mustVerifyEmail(data.jwt)) throw notConfirmed();
        return succeed(data);
      },
      fail,
    });
  };

export const confirmationActions = {
  doRequestConfirmationEmail,
  doCheckEmailConfirmationStatus,
} satisfies Partial<Bundle>;
