import { lockAsync, OrientationLock } from "expo-screen-orientation";
import { createHook, createOrientation } from "./held";

export type { OrientationName } from "./contract";

const locks = {
  portrait: OrientationLock.PORTRAIT_UP,
  landscape: OrientationLock.LANDSCAPE,
  any: OrientationLock.DEFAULT,
};

export const orientation = createOrientation({
  lock: (to) => lockAsync(locks[to]),
  isObeyed: true,
  isInHand: () => true,
});

export const useOrientation = createHook(orientation);
