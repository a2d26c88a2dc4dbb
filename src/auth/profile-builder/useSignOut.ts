import { useEffect, useState } from "react";
import { useAppStore } from "@/core/store";
import { getNavigationConfigs } from "@/navigation";
import { navigateBack } from "../navigation";

/**
 * Signs out and then leads on, once the navigator knows of it: to the screen before, which visitors can see, or to
 * signing in where nothing is shown without it.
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
