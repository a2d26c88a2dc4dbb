import { useEffect, useState } from "react";
import { useAppStore } from "@/core/store";
import { getNavigationConfigs } from "@/navigation";
import { navigateBack } from "../navigation";

/**
 * Returns a function that signs the learner out. When the navigator has rendered the screens for visitors, the previous
 * screen opens, or the sign-in screen if sign-in is mandatory.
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
