import {
  addOrientationChangeListener,
  getOrientationAsync,
  lockAsync,
  OrientationLock,
  type Orientation as SystemOrientation,
} from "expo-screen-orientation";
import type { Orientation, OrientationName } from "./contract";

export type { OrientationName } from "./contract";

const locks = {
  portrait: OrientationLock.PORTRAIT_UP,
  landscape: OrientationLock.LANDSCAPE,
  any: OrientationLock.DEFAULT,
};
// The system counts unknown 0, portrait 1 and 2, landscape 3 and 4.
const read = (orientation: SystemOrientation): OrientationName =>
  orientation > 2 ? "landscape" : "portrait";

export const orientation: Orientation = {
  lock: (to) => lockAsync(locks[to]),
  get: async () => read(await getOrientationAsync()),
  subscribe: (listener) => {
    const subscription = addOrientationChangeListener(({ orientationInfo }) =>
      listener(read(orientationInfo.orientation)),
    );
    return () => subscription.remove();
  },
};
