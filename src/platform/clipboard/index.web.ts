/*
 * Writes text to the browser's clipboard and shows it to the simulated device.
 */
import { exposeControls } from "../simulated-device";
import type { Clipboard } from "./contract";

const controls = exposeControls("clipboard", { text: "" });

export const clipboard: Clipboard = {
  copy: async (text) => {
    // Set first, so it is recorded even if the browser refuses the access.
    controls.text = text;
    await navigator.clipboard.writeText(text);
  },
};
