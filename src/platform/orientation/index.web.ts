import type { OrientationLock } from "./contract";
import { createHook, createOrientation } from "./held";

export type { OrientationName } from "./contract";

let asked: OrientationLock = "any";

export const orientation = createOrientation({
  lock: async (to) => {
    asked = to;
  },
  isObeyed: false,
  isInHand: () => window.matchMedia("(pointer: coarse)").matches,
});

document.addEventListener("fullscreenchange", () => {
  // A phone's browser turns what fills the screen, and nothing else.
  if (document.fullscreenElement) window.screen.orientation?.lock?.(asked).catch(() => undefined);
  // The browser's own ways out of the full screen are the learner's, too.
  else if (asked === "landscape" || orientation.get() === "landscape") void orientation.lock("portrait");
});

export const useOrientation = createHook(orientation);
