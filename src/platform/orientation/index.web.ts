import type { Orientation, OrientationName } from "./contract";

export type { OrientationName } from "./contract";

const landscape = window.matchMedia("(orientation: landscape)");
const current = (): OrientationName => (landscape.matches ? "landscape" : "portrait");

export const orientation: Orientation = {
  // A window keeps the shape that its user gave it.
  lock: async () => undefined,
  get: async () => current(),
  subscribe: (listener) => {
    const report = () => listener(current());
    landscape.addEventListener("change", report);
    return () => landscape.removeEventListener("change", report);
  },
};
