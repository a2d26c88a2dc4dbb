import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { newsfeedNavigation as ways } from "@/catalog";
import { useAppStore } from "@/core/store";

/** Asks a visitor to sign in above a page that needs it. Whoever comes back without having done so leaves that as well. */
export function useSignInFirst(isDue: boolean): void {
  const app = useAppStore();
  const isInFront = useIsFocused();
  const hasAsked = useRef(false);
  useEffect(() => {
    // A page that comes back to the front still knows what held before.
    if (!isDue || !isInFront || app.selectSharedIsUserLoggedIn()) return;
    if (hasAsked.current) return void ways.navigateBack();
    hasAsked.current = true;
    ways.navigateToSignIn();
  }, [isDue, isInFront, app]);
}
