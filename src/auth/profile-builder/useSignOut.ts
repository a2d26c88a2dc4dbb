import { useEffect, useState } from "react";
import { useAppStore } from "@/core/store";
import { getNavigationConfigs } from "@/navigation";
import { navigateBack } from "../navigation";

/**
 * Signs out, and navigates after the navigator has rendered for a visitor: to the previous screen, or to the
 * sign-in screen if sign-in is mandatory.
 */
export function useSignOut() {
  const store = useAppStore();
  const [isOut, setOut] = useState(false);
  useEffect(() => {
    if (isOut) navigateBack(!getNavigationConfigs(false).isUserLoggedInWithMandatory);
  }, [isOut]);
  const signOut = () => {
    void store.doSignoutUser();
    setOut(true);
  };
  return { isSigningOut: isOut, signOut };
}
