import { exposeControls } from "../simulated-device";
import type { Links } from "./contract";

const listeners = new Set<(url: string) => void>();

// The URL of the page itself isn't used as the launch URL, because it only tells where the app is hosted.
const controls = exposeControls("links", {
  launchUrl: new URLSearchParams(location.search).get("launchLink"),
  opened: [],
  send: (url) => {
    for (const listener of [...listeners]) listener(url);
  },
});

export const links: Links = {
  open: async (url) => {
    controls.opened.push(url);
    window.open(url, "_blank", "noopener");
  },
  getLaunchUrl: async () => controls.launchUrl,
  subscribe: (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
