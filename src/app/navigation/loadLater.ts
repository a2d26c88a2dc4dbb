import { loadPageTexts } from "@/i18n";
import { interactions } from "@/platform/interactions";
import { getKvoStore } from "../store/kvoStore";

const PAUSE_BEFORE_RETRY = 2000;

/** What the first screen shows once its data came. It loads while that is asked for. */
export const loadContent = () => import("@/catalog/main-screen/content");

/** Loads the pages and the bundles that come after the first screen. They share code with its content. */
export async function loadLater() {
  await loadContent();
  const { rooms, laterBundles } = await import("./rooms/later");
  getKvoStore().join(laterBundles());
  return rooms;
}

/** The first screen has nothing to show without it, so a lost connection only delays it. */
async function loadProductViews() {
  for (;;)
    try {
      const { MainProductsContent, WidgetsRoom } = await loadContent();
      return { mainProductsList: MainProductsContent, widgetsRoom: WidgetsRoom };
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE_BEFORE_RETRY));
    }
}

/** Parts of the first screen that come after it. */
export async function loadLateViews(name: keyof LateViews) {
  if (name === "mainProductsList" || name === "widgetsRoom") return loadProductViews();
  // They never share the line with that screen.
  await new Promise<void>((resolve) => interactions.runAfter(resolve));
  const [rooms] = await Promise.all([loadLater(), loadPageTexts()]);
  return rooms.views();
}
