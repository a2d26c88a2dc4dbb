import { openFeed } from "../feed";
import type { Sharing } from "./contract";

const feed = openFeed("share", { shared: [] });

export const sharing: Sharing = {
  share: async (message, title) => {
    feed.shared.push({ message, title });
    if (!navigator.share) return false;
    try {
      await navigator.share({ text: message, title });
    } catch (error) {
      // Closing the sheet without a choice is an answer too.
      return (error as Error).name === "AbortError";
    }
    return true;
  },
};
