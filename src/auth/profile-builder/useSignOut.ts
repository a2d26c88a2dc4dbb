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
  const [state, setState] = useState<"in" | "leaving" | "out">("in");
  useEffect(() => {
    if (state === "out") navigateBack(!getNavigationConfigs(false).isUserLoggedInWithMandatory);
  }, [state]);
  const signOut = () => {
    setState("leaving");
    void store.doSignoutUser().finally(() => setState("out"));
  };
  return { isSigningOut: state !== "in", signOut };
}
