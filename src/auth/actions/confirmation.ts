import { failWith, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import type { HttpApi } from "@/core/http";
import type { Bundle } from "@/core/store";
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

/** Its outcome does not count; the status that is asked for next tells what the platform made of it. */
async function followLink(httpApi: HttpApi, link: string): Promise<void> {
  const address = confirmationAddress(link);
  const outcome = await (address ? httpApi.get(address) : Promise.reject()).then(
    () => "success",
    () => "returned error",
  );
  console.log(`doCheckEmailConfirmationStatus: email verification link ${outcome}`);
}

const doCheckEmailConfirmationStatus: Bundle["doCheckEmailConfirmationStatus"] =
  (verificationToken, link) => (context) => {
    const { start, succeed, fail } = family(
      authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS,
      authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS_SUCCESS,
      authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS_FAILED,
    );
    return run<EmailStatusResponse>(context, {
      start,
      key: [verificationToken, link],
      request: async () => {
        if (verificationToken && link) await followLink(context.httpApi, link);
        return context.httpApi.get(API_URLS.AUTH_EMAIL_STATUS_URL);
      },
      // The platform answers also when nothing is confirmed yet; only the new token tells.
      succeed: (data) => {
        if (mustVerifyEmail(data.jwt)) throw failWith(I18n.t("account:verifyEmailAgain"));
        return succeed(data);
      },
      fail,
    });
  };

export const confirmationActions = {
  doRequestConfirmationEmail,
  doCheckEmailConfirmationStatus,
} satisfies Partial<Bundle>;
