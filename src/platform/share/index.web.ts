import { exposeControls } from "../simulated-device";
import type { Sharing } from "./contract";

const controls = exposeControls("share", { shared: [] });

export const sharing: Sharing = {
  share: async (message, title) => {
    controls.shared.push({ message, title });
    if (!navigator.share) return false;
    try {
      await navigator.share({ text: message, title });
    } catch (error) {
      // Closing the share dialog without a choice is no error.
      return (error as Error).name === "AbortError";
    }
    return true;
  },
};
