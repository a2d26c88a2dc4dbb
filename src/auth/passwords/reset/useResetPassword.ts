/*
 * Checks a new password and its confirmation, sends them to the store and then ends the old
 * session. The error texts of both fields live in one state object, which the checks update
 * through note. submitPassword runs its steps in a fixed order: check, reset, success message,
 * sign-out and navigation. A rejection at one step skips all those after it.
 */
import { useState } from "react";
import { type AppStore, useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { useSnackbar } from "@/ui-mobile/overlay";
import { EmailAuthHelpers } from "../../checks/emailAuthHelpers";
import { isPasswordValid } from "../../checks/emailAuthUtils";
import { emailAuthMode } from "../../constants";
import { navigateBack, navigateToAdminSignin, navigateToSplashScreen } from "../../navigation";
import { outcomeOf } from "../../shared/outcome";

export interface TypedPasswords {
  newPassword: string;
  confirmPassword: string;
}

/**
 * An empty text means that the field has no problem. The type of this object also fixes the names
 * that note accepts.
 */
const nothing = { newPasswordErrorMsg: "", confirmPasswordErrorMsg: "" };

/**
 * Signs the learner out, so that they have to sign in with the new password. Then opens the next screen, which is
 * different for admins, signed-in learners and visitors.
 */
function signInAgain(store: AppStore): void {
  // Both flags are read before the sign-out starts, so the choice of the next screen rests on the
  // state from before it.
  const [isAdmin, isUserLoggedIn] = [store.selectIsAdmin(), store.selectSharedIsUserLoggedIn()];
  // Not awaited, so the next screen opens without waiting for the sign-out to end.
  if (store.selectAuthToken()) void store.doSignoutUser(true);
  if (isAdmin) navigateToAdminSignin();
  else if (isUserLoggedIn) navigateBack(true);
  else navigateToSplashScreen();
}

export function useResetPassword() {
  const store = useAppStore();
  const { t } = useTranslation("account");
  const [showSnackbar] = useSnackbar();
  const [problems, setProblems] = useState(nothing);
  const problemOf = (text: string) => isPasswordValid(text, emailAuthMode.AUTH_MODE_NONE, t).errMsg ?? "";
  // Merges new messages into the known ones, so that checking one field keeps the other field's
  // message. The result is true if none of the new messages has a text; older messages don't
  // count.
  const note = (found: Partial<typeof nothing>) => {
    setProblems((known) => ({ ...known, ...found }));
    return Object.values(found).every((problem) => !problem);
  };
  const checkAll = ({ newPassword, confirmPassword }: TypedPasswords) => {
    // A difference takes priority over the password rules. With "abc" and "abd", the confirmation
    // gets the message about passwords that aren't identical, whatever the rules say about "abd".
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
      /** Rejects with an empty message if the fields already show their errors. */
      submitPassword: async (typed: TypedPasswords) => {
        if (!checkAll(typed)) throw new Error("");
        // Read from the store at the time of the submit, so the values are current even if they
        // changed after the page was drawn.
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

export type ResetPasswordProps = ReturnType<typeof useResetPassword>;
