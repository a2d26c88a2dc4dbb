import { openFeed } from "../feed";
import type { Clipboard } from "./contract";

const feed = openFeed("clipboard", { text: "" });

export const clipboard: Clipboard = {
  copy: async (text) => {
    feed.text = text;
    await navigator.clipboard.writeText(text);
  },
};
