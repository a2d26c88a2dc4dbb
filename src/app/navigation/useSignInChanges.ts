import { useEffect, useRef } from "react";
import { navigatorScreens } from "@/core/constants";
import { useAppStore } from "@/core/store";
import { I18n } from "@/i18n";
import {
  forgetLearner,
  getCurrentRouteName,
  isAtStart,
  isSignInScreen,
  resetNavigationState,
} from "@/navigation";
import { Toast } from "@/ui-mobile/overlay";

const { APP_REFRESH_SCREEN, DEEPLINK_PUSH } = navigatorScreens;

/** Nobody stays on a learner's screens after signing out. Screens for signing in again do stay. */
function leaveLearnersScreens(): void {
  const signedOut = { isUserLoggedIn: false };
  const front = getCurrentRouteName();
  const isOpenToAll = isSignInScreen(front) || front === APP_REFRESH_SCREEN || front === DEEPLINK_PUSH;
  if (!isOpenToAll && !isAtStart(signedOut)) resetNavigationState(signedOut);
}

export function useSignInChanges(isUserLoggedIn: boolean): void {
  const store = useAppStore();
  const known = useRef(isUserLoggedIn);
  useEffect(() => {
    if (known.current === isUserLoggedIn) return;
    known.current = isUserLoggedIn;
    if (!isUserLoggedIn) {
      forgetLearner();
      leaveLearnersScreens();
    } else if (store.selectSharedIsExchangeTokenUser())
      Toast.showToast(I18n.getValue("welcomeNameText", { userName: store.selectSharedUserName() ?? "" }));
  }, [isUserLoggedIn, store]);
}
