import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useAppStore, useStore } from "@/core/store";
import { authState, userLoginStatus } from "../constants";
import { navigateBack } from "../navigation";

/**
 * The way out of a screen that holds a learner until something is confirmed: it signs them out, and whoever is signed
 * out there belongs on the chooser.
 */
export function useReturnToChooser(isBusy = false) {
  const store = useAppStore();
  const isInFront = useIsFocused();
  const { userLoginStatus: status } = useStore("selectUserLoginStatus");
  const isSignedOut = status === userLoginStatus.NOT_LOGGED_IN;

  useEffect(() => {
    if (!isInFront || !isSignedOut || isBusy) return;
    // The chooser fetches the ways to sign in only while no other request of signing in runs.
    if (store.selectAuthState() !== authState.IDLE) store.doRestartAuthentication();
    navigateBack(false);
  }, [isInFront, isSignedOut, isBusy, store]);

  return () => {
    // Whoever has nothing left to confirm came by an old link.
    if (store.selectSharedIsUserLoggedIn()) navigateBack(true);
    else void store.doSignoutUser();
    return true;
  };
}
