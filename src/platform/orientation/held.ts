import { useSyncExternalStore } from "react";
import { Dimensions } from "react-native";
import { device } from "../device";
import type { Orientation, OrientationLock } from "./contract";

interface Holder {
  lock: (to: OrientationLock) => Promise<void>;
  /** Whether the system rotates the window when the app requests it. */
  isObeyed: boolean;
  /** Whether the device is a phone or a tablet, which the learner can rotate. */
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
      // If the window is still wide after portrait was requested, it can't be rotated. Examples are a split screen, and
      // a tablet that ignores such requests.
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
