import { openFeed } from "../feed";
import type { Referrer } from "./contract";

const feed = openFeed("referrer", { text: "", failure: null });

export const referrer: Referrer = {
  read: async () => {
    const { failure, text } = feed;
    if (failure) throw Object.assign(new Error(failure.message), { code: failure.code });
    return text;
  },
};
