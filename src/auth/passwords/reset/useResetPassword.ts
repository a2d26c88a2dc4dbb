import { useState } from "react";
import { type AppStore, useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { useSnackbar } from "@/ui-mobile/overlay";
import { EmailAuthHelpers } from "../../checks/emailAuthHelpers";
import { isPasswordValid } from "../../checks/emailAuthUtils";
import { emailAuthMode } from "../../constants";
import { navigateBack, navigateToAdminSignin, navigateToSplashScreen } from "../../navigation";
import { outcomeOf } from "../../shared/outcome";

/** What stands in the two fields. */
export interface TypedPasswords {
  newPassword: string;
  confirmPassword: string;
}

const nothing = { newPasswordErrorMsg: "", confirmPasswordErrorMsg: "" };

/** The new password has to be used at once. Where that happens depends on who has been here. */
function signInAgain(store: AppStore): void {
  const [isAdmin, isUserLoggedIn] = [store.selectIsAdmin(), store.selectSharedIsUserLoggedIn()];
  if (store.selectAuthToken()) void store.doSignoutUser(true);
  if (isAdmin) navigateToAdminSignin();
  else if (isUserLoggedIn) navigateBack(true);
  else navigateToSplashScreen();
}

/** Connects the screen that a link from a password mail opens. */
export function useResetPassword() {
  const store = useAppStore();
  const { t } = useTranslation("account");
  const [showSnackbar] = useSnackbar();
  const [problems, setProblems] = useState(nothing);
  const problemOf = (text: string) => isPasswordValid(text, emailAuthMode.AUTH_MODE_NONE, t).errMsg ?? "";
  const note = (found: Partial<typeof nothing>) => {
    setProblems((known) => ({ ...known, ...found }));
    return Object.values(found).every((problem) => !problem);
  };
  const checkAll = ({ newPassword, confirmPassword }: TypedPasswords) => {
    const isSame = newPassword === confirmPassword;
    return note({
      newPasswordErrorMsg: problemOf(newPassword),
      confirmPasswordErrorMsg: isSame ? problemOf(confirmPassword) : t("errorPasswordNotIdentical"),
    });
  };
  return {
    data: problems,
    callbacks: {
      navigateBack: () => navigateBack(store.selectSharedIsUserLoggedIn()),
      checkNewPassword: ({ newPassword }: TypedPasswords) =>
        note({ newPasswordErrorMsg: problemOf(newPassword) }),
      checkConfirmPassword: ({ confirmPassword }: TypedPasswords) =>
        note({ confirmPasswordErrorMsg: problemOf(confirmPassword) }),
      /** Fails without a message where the fields have one. */
      submitPassword: async (typed: TypedPasswords) => {
        if (!checkAll(typed)) throw new Error("");
        const [passwordResetUserId, token] = [
          store.selectPasswordResetUserId(),
          store.selectPasswordResetToken(),
        ];
        await outcomeOf(store, store.doResetPassword({ passwordResetUserId, token, ...typed }));
        showSnackbar(t("passwordHasBeenChangedSuccessfully"));
        signInAgain(store);
      },
    },
    helpers: EmailAuthHelpers,
  };
}

/** What a template of this screen is given. */
export type ResetPasswordProps = ReturnType<typeof useResetPassword>;
