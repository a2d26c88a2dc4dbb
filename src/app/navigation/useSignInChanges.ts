import { useEffect, useRef } from "react";
import { useAppStore } from "@/core/store";
import { I18n } from "@/i18n";
import {
  AuthenticationStackScreens,
  getCurrentRouteName,
  isAtStart,
  type RegisteredRoute,
  resetNavigationState,
} from "@/navigation";
import { Toast } from "@/ui-mobile/overlay";

/** Nobody stays on a learner's screens after signing out. Screens for signing in again do stay. */
function leaveLearnersScreens(): void {
  const signedOut = { isUserLoggedIn: false };
  const isSigningIn = AuthenticationStackScreens.includes(getCurrentRouteName() as RegisteredRoute);
  if (!isSigningIn && !isAtStart(signedOut)) resetNavigationState(signedOut);
}

export function useSignInChanges(isUserLoggedIn: boolean): void {
  const store = useAppStore();
  const known = useRef(isUserLoggedIn);
  useEffect(() => {
    if (known.current === isUserLoggedIn) return;
    known.current = isUserLoggedIn;
    if (!isUserLoggedIn) leaveLearnersScreens();
    else if (store.selectSharedIsExchangeTokenUser())
      Toast.showToast(I18n.getValue("welcomeNameText", { userName: store.selectSharedUserName() ?? "" }));
  }, [isUserLoggedIn, store]);
}
