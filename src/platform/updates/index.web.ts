import { openFeed } from "../feed";
import type { Updates } from "./contract";

export type { RunningUpdate } from "./contract";

const feed = openFeed("updates", { running: null });

/** In browsers, reloading the page loads the newest code, so there are no over-the-air updates. */
export const updates: Updates = {
  getRunning: () => feed.running,
  watch: () => () => undefined,
  restart: async () => location.reload(),
};
