import { getKvoStore } from "../store/kvoStore";

/** Loads the pages and the bundles that come after the first screen. */
export async function loadLater() {
  const { rooms, laterBundles } = await import("./rooms/later");
  getKvoStore().join(laterBundles());
  return rooms;
}
