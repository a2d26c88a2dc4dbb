/*
 * Copies text with `expo-clipboard`, which is imported when something is copied.
 */
import type { Clipboard } from "./contract";

export const clipboard: Clipboard = {
  copy: async (text) => {
    const { setStringAsync } = await import("expo-clipboard");
    await setStringAsync(text);
  },
};
