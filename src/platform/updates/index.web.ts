import { exposeControls } from "../simulated-device";
import type { Updates } from "./contract";

export type { RunningUpdate } from "./contract";

const controls = exposeControls("updates", { running: null });

/** In browsers, reloading the page loads the newest code, so there are no over-the-air updates. */
export const updates: Updates = {
  getRunning: () => controls.running,
  watch: () => () => undefined,
  restart: async () => location.reload(),
};
