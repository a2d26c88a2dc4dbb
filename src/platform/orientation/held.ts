import { useSyncExternalStore } from "react";
import { Dimensions } from "react-native";
import { device } from "../device";
import type { Orientation, OrientationLock } from "./contract";

interface Holder {
  lock: (to: OrientationLock) => Promise<void>;
  /** Whether the system turns the window for the app. */
  isObeyed: boolean;
  /** Whether somebody has it in their hands. */
  isInHand: () => boolean;
}

export function createOrientation({ lock, isObeyed, isInHand }: Holder): Orientation {
  let asked: OrientationLock = "any";
  let canTurn = isInHand();
  const listeners = new Set<() => void>();
  const isWide = () => {
    const { width, height } = device.getWindowSize();
    return width > height;
  };
  const isLying = () => isWide() && (asked === "landscape" || (canTurn && (isObeyed || asked === "any")));
  return {
    lock: async (to) => {
      // Asked to stand upright before, and still wide: so is half a screen, or a tablet whose system turns no app.
      if (asked === "portrait") canTurn = isInHand() && !isWide();
      asked = to;
      for (const listener of [...listeners]) listener();
      await lock(to);
    },
    get: () => (isLying() ? "landscape" : "portrait"),
    subscribe: (listener) => {
      listeners.add(listener);
      const size = Dimensions.addEventListener("change", listener);
      return () => {
        listeners.delete(listener);
        size.remove();
      };
    },
  };
}

export const createHook = (orientation: Orientation) => () =>
  useSyncExternalStore(orientation.subscribe, orientation.get);
