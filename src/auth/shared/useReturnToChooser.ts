import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useAppStore, useStore } from "@/core/store";
import { authState, userLoginStatus } from "../constants";
import { navigateBack } from "../navigation";

/**
 * Returns the handler for the back button of a screen that waits for a confirmation. The handler signs the learner out.
 * When nobody is signed in, this hook closes the screen and returns to the first sign-in screen.
 */
export function useReturnToChooser(isBusy = false) {
  const store = useAppStore();
  const isInFront = useIsFocused();
  const { userLoginStatus: status } = useStore("selectUserLoginStatus");
  const isSignedOut = status === userLoginStatus.NOT_LOGGED_IN;

  useEffect(() => {
    if (!isInFront || !isSignedOut || isBusy) return;
    // The first sign-in screen only fetches the ways to sign in if `authState` is `IDLE`.
    if (store.selectAuthState() !== authState.IDLE) store.doRestartAuthentication();
    navigateBack(false);
  }, [isInFront, isSignedOut, isBusy, store]);

  return () => {
    // An old link can open a confirmation screen when nothing is left to confirm. The learner then stays
    // signed in.
    if (store.selectSharedIsUserLoggedIn()) navigateBack(true);
    else void store.doSignoutUser();
    return true;
  };
}
