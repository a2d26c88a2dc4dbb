import { useEffect, useState } from "react";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { useCall } from "@/ui-mobile/calls";
import { useSnackbar } from "@/ui-mobile/overlay";
import { userLoginStatus } from "../constants";
import { outcomeOf } from "../shared/outcome";
import { useGoOn } from "../shared/useGoOn";
import { useReturnToChooser } from "../shared/useReturnToChooser";

/** The parameters of a link from a confirmation mail. */
export interface ConfirmationLink {
  emailVerificationToken: string;
  emailVerificationLink: string;
  /** Identifies the navigation, because the same link can be opened more than once. */
  emailVerificationNavigationId: unknown;
}

/**
 * Checks whether the e-mail address is confirmed. If a confirmation link has opened the screen, the link's URL is
 * requested first. Opening the same link again repeats the request.
 */
function useCheck(link: ConfirmationLink | undefined) {
  const store = useAppStore();
  const { t } = useTranslation("account");
  const [showSnackbar] = useSnackbar();
  const goOn = useGoOn();
  /**
   * Shows the result of a link to a visitor. Visitors are sent on to another screen immediately, so the result is shown
   * in a snackbar.
   */
  const tellVisitor = (words: string) => {
    if (store.selectUserLoginStatus() === userLoginStatus.NOT_LOGGED_IN) showSnackbar(words);
  };
  const check = useCall(async (token: string, address: string) => {
    await outcomeOf(store, store.doCheckEmailConfirmationStatus(token, address));
    goOn();
  });
  const [followed, setFollowed] = useState<unknown>();
  const isLinkNew = link !== undefined && link.emailVerificationNavigationId !== followed;
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each link
  useEffect(() => {
    if (!link || !isLinkNew) return;
    setFollowed(link.emailVerificationNavigationId);
    void check
      .start(link.emailVerificationToken, link.emailVerificationLink)
      .then(({ state, message }) => tellVisitor(state === "success" ? t("emailVerified") : message));
  }, [isLinkNew]);
  return { ...check, isLoading: check.isLoading || isLinkNew };
}

export function useEmailConfirmation(link?: ConfirmationLink) {
  const store = useAppStore();
  const { userEmail, userLoginStatus: status } = useStore("selectUserEmail", "selectUserLoginStatus");
  const { t } = useTranslation("account");
  const [showSnackbar] = useSnackbar();
  const check = useCheck(link);
  const resend = useCall(() => outcomeOf(store, store.doRequestConfirmationEmail(userEmail ?? "")));
  const leave = useReturnToChooser(check.isLoading);

  const failure = check.state === "error" ? check.message : "";
  // biome-ignore lint/correctness/useExhaustiveDependencies: shown once for each failure
  useEffect(() => {
    if (failure && failure !== t("verifyEmailAgain")) showSnackbar(failure);
  }, [failure]);

  return {
    data: {
      /**
       * Whether nobody is signed in. Visitors only see this screen while their confirmation link is
       * being checked.
       */
      isVisitor: status === userLoginStatus.NOT_LOGGED_IN,
      userEmail: userEmail ?? "",
      isChecking: check.isLoading,
      isCheckFailed: check.state === "error",
      isResending: resend.isLoading,
    },
    callbacks: {
      onExitFromEmailVerification: leave,
      onEmailVerificationComplete: async () => {
        const { state } = await check.start("", "");
        if (state === "success") showSnackbar(t("emailVerified"));
      },
      onResendEmail: async () => {
        const { state, message } = await resend.start();
        if (state === "loading") return;
        const isSent = state === "success";
        showSnackbar(isSent ? t("reSendConfirmationMail", { userEmail: userEmail ?? "" }) : message);
      },
    },
  };
}

export type EmailConfirmProps = ReturnType<typeof useEmailConfirmation>;
