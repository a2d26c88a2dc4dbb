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
  // Browsers on phones only rotate an element that fills the screen.
  if (document.fullscreenElement) window.screen.orientation?.lock?.(asked).catch(() => undefined);
  // The learner can also leave the full screen with the browser's own controls.
  else if (asked === "landscape" || orientation.get() === "landscape") void orientation.lock("portrait");
});

export const useOrientation = createHook(orientation);
