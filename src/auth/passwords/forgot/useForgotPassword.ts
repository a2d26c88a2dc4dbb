/*
 * Supplies the forgot-password page with its data and callbacks. The customer configuration
 * decides which of the two forms is shown. A submitted address is checked locally first and only
 * then handed to the store, and either step can make the promise reject.
 */
import { useState } from "react";
import { getCustomerConfig } from "@/core/config";
import { useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { openContact } from "@/ui-mobile/overlay";
import { isEmailValid } from "../../checks/emailAuthUtils";
import { authenticationType } from "../../constants";
import { navigateBack, navigateToSignin } from "../../navigation";
import { outcomeOf } from "../../shared/outcome";

export function useForgotPassword(typedEmail: string) {
  const store = useAppStore();
  const { t } = useTranslation("account");
  const [isEmailNotValid, setEmailNotValid] = useState(false);
  const { authentication_types: way, SUPPORT_EMAIL, test_recaptcha } = getCustomerConfig();
  return {
    data: {
      isAuthTypeEmail: way === authenticationType.EMAIL,
      isAuthTypeUserName: way === authenticationType.USER_NAME,
      isEmailNotValid,
      /** The e-mail address that the learner has typed on the sign-in screen. */
      typedEmail,
      supportEmail: SUPPORT_EMAIL,
      testRecaptcha: test_recaptcha,
    },
    callbacks: {
      // The login state is read when the learner goes back, not when the page was drawn.
      navigateBack: () => navigateBack(store.selectSharedIsUserLoggedIn()),
      openSupportEmailContact: () => void openContact(`mailto:${SUPPORT_EMAIL}`),
      navigateToSignIn: navigateToSignin,
      /** Resolves when the mail has been sent. Rejects with an error whose message can be shown. */
      submitEmail: async (email: string) => {
        const { isValid, errMsg } = isEmailValid(email, t);
        // Set on each attempt, so that a valid address clears the flag that an earlier one has
        // raised.
        setEmailNotValid(!isValid);
        // Stops here, so that an invalid address never reaches the store.
        if (!isValid) throw new Error(errMsg);
        await outcomeOf(store, store.doChangePassword(email));
      },
    },
  };
}

/**
 * Derived from the hook, so a member added to its result also appears in the template's props.
 */
export type ForgotPasswordProps = ReturnType<typeof useForgotPassword>;
