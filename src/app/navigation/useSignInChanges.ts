/*
 * Runs when the learner signs in or out while the app is open: signing out clears what the app
 * remembers of the learner, and signing in with an exchange token shows a welcome message.
 */
import { useEffect, useRef } from "react";
import { useAppStore } from "@/core/store";
import { I18n } from "@/i18n";
import { entrance } from "@/navigation";
import { pickers } from "@/platform/pickers";
import { Toast } from "@/ui-mobile/overlay";

export function useSignInChanges(isUserLoggedIn: boolean): void {
  const store = useAppStore();
  const known = useRef(isUserLoggedIn);
  useEffect(() => {
    // The ref starts with the first value, so a learner who is already signed in isn't greeted at
    // mount.
    if (known.current === isUserLoggedIn) return;
    known.current = isUserLoggedIn;
    if (!isUserLoggedIn) {
      entrance().forgetLearner();
      pickers.forgetPhoto();
    } else if (store.selectSharedIsExchangeTokenUser())
      Toast.showToast(I18n.getValue("welcomeNameText", { userName: store.selectSharedUserName() ?? "" }));
  }, [isUserLoggedIn, store]);
}
