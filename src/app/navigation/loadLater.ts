import { whenQuiet } from "@/core/http";
import { loadPageTexts } from "@/i18n";
import { interactions } from "@/platform/interactions";
import { getKvoStore } from "../store/kvoStore";

const PAUSE_BEFORE_RETRY = 2000;
/** Maximum time to wait for the first screen's data, long enough for a slow network. */
const PATIENCE = 8000;

/** Waits until the first screen's requests are done, so that less important code doesn't compete with them. */
export const whenFirstScreenIsThere = () => whenQuiet(PATIENCE);

/** Loads the code of the first screen's lists while the lists' data is being fetched. */
export const loadContent = () => import("@/catalog/main-screen/content");

const importEarly = () => import("./rooms/early");

let areAhead = false;

/**
 * On a first start, downloads the files for `loadContent` and `loadEarly` while the first screen is still rendering,
 * because the network is idle during this time.
 */
export function fetchAhead(): void {
  areAhead = true;
  Promise.all([loadContent(), importEarly()]).catch(() => console.log("Nothing came ahead"));
}

/**
 * Loads the code of the search, and of the widgets above the first screen's lists. This code imports modules from the
 * file that `loadContent` loads, so it can only run when both files have loaded. They are fetched in parallel.
 */
export async function loadEarly() {
  const [{ early }] = await Promise.all([importEarly(), loadContent()]);
  getKvoStore().join(early.bundles());
  return early;
}

/**
 * Loads all other pages with their texts and store bundles. They use modules from the files that `loadEarly` loads, so
 * those files are loaded first.
 */
export async function loadLater() {
  await loadEarly();
  const [{ later }] = await Promise.all([import("./rooms/later"), loadPageTexts()]);
  getKvoStore().join(later.bundles());
  return later;
}

/**
 * Retries until the code is loaded. If the connection is lost, the first screen stays visible and its missing parts
 * appear later.
 */
async function untilThere<Part>(load: () => Promise<Part>): Promise<Part> {
  for (;;)
    try {
      return await load();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE_BEFORE_RETRY));
    }
}

/** Loads the code chunk that contains the given view, and returns all views of this chunk. */
export async function loadLateViews(name: keyof LateViews) {
  if (name === "mainProductsList" || name === "widgetsRoom") {
    const { MainProductsContent, WidgetsRoom } = await untilThere(loadContent);
    return { mainProductsList: MainProductsContent, widgetsRoom: WidgetsRoom };
  }
  // Loading starts after the first screen is rendered, so that it doesn't slow down the screen's own requests.
  if (!areAhead) await new Promise<void>((resolve) => interactions.runAfter(resolve));
  return (await untilThere(loadEarly)).views();
}
