import { loadPageTexts } from "@/i18n";
import { interactions } from "@/platform/interactions";
import { getKvoStore } from "../store/kvoStore";

/** Loads the pages and the bundles that come after the first screen. */
export async function loadLater() {
  const { rooms, laterBundles } = await import("./rooms/later");
  getKvoStore().join(laterBundles());
  return rooms;
}

/** Parts of the first screen that come with the pages after it. */
export async function loadLateViews() {
  // They never share the line with that screen.
  await new Promise<void>((resolve) => interactions.runAfter(resolve));
  const [rooms] = await Promise.all([loadLater(), loadPageTexts()]);
  return rooms.views();
}
