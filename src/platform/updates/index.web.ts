import { openFeed } from "../feed";
import type { Updates } from "./contract";

export type { RunningUpdate } from "./contract";

const feed = openFeed("updates", { running: null });

/** Browsers load the newest code by themselves. */
export const updates: Updates = {
  getRunning: () => feed.running,
  watch: () => () => undefined,
  restart: async () => location.reload(),
};
