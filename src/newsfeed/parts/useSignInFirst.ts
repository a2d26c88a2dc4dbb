import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { newsfeedNavigation as ways } from "@/catalog";
import { useAppStore } from "@/core/store";

/** Opens the sign-in page for visitors. If a visitor returns without signing in, the page with this hook closes. */
export function useSignInFirst(isDue: boolean): void {
  const app = useAppStore();
  const isInFront = useIsFocused();
  const hasAsked = useRef(false);
  useEffect(() => {
    // When the learner returns from the sign-in page, `isDue` still has its old value, so the current sign-in
    // state is read from the store.
    if (!isDue || !isInFront || app.selectSharedIsUserLoggedIn()) return;
    if (hasAsked.current) return void ways.navigateBack();
    hasAsked.current = true;
    ways.navigateToSignIn();
  }, [isDue, isInFront, app]);
}
