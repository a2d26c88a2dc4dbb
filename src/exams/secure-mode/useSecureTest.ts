/*
 * Ties the secure exam mode to the lifetime of a component: the setup starts on mount, its result
 * becomes React state, and unmounting ends it.
 */
import { useEffect, useState } from "react";
import { navigateBack } from "@/navigation";
import { type SetupResult, setupSecureTestEnv, stopSecureTestMode } from "./setup";

type SetupState = "inprogress" | Exclude<SetupResult, "cancelled">;

/** Keeps the phone muted and the app pinned while a test is open. */
export function useSecureTest() {
  const [setupState, setSetupState] = useState<SetupState>("inprogress");
  const [isExited, setExited] = useState(false);
  useEffect(() => {
    const leave = () => {
      console.log("SDT: Exited from secure test mode");
      setExited(true);
    };
    void setupSecureTestEnv(leave).then((result) => {
      // A setup that was stopped, for example by unmounting, has no result to show.
      if (!result) return;
      console.log("SDT: setupSecureTestEnv result is ", result);
      // "cancelled" never becomes a state, so the loading message stays until the page is left.
      if (result === "cancelled") navigateBack();
      else setSetupState(result);
    });
    return stopSecureTestMode;
  }, []);
  return { setupState, isExited };
}
