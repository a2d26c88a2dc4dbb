import { whenQuiet } from "@/core/http";
import { loadPageTexts } from "@/i18n";
import { interactions } from "@/platform/interactions";
import { getKvoStore } from "../store/kvoStore";

const PAUSE_BEFORE_RETRY = 2000;
/** Long enough for the first screen's data on a slow line. */
const PATIENCE = 8000;

/** What may wait neither shares the line nor the processor with the first screen. */
export const whenFirstScreenIsThere = () => whenQuiet(PATIENCE);

/** What the first screen shows once its data came. It loads while that is asked for. */
export const loadContent = () => import("@/catalog/main-screen/content");

const importEarly = () => import("./rooms/early");

let areAhead = false;

/** For a start that has to fetch these files: they travel while the first screen is drawn, as nothing else does. */
export function fetchAhead(): void {
  areAhead = true;
  Promise.all([loadContent(), importEarly()]).catch(() => console.log("Nothing came ahead"));
}

/**
 * What stands above the first screen's lists, and the search. Its file comes beside that of the lists; nothing of it runs
 * until both are there, because they share code.
 */
export async function loadEarly() {
  const [{ early }] = await Promise.all([importEarly(), loadContent()]);
  getKvoStore().join(early.bundles());
  return early;
}

/** Loads all other pages, their texts and their bundles. They share code with what came before. */
export async function loadLater() {
  await loadEarly();
  const [{ later }] = await Promise.all([import("./rooms/later"), loadPageTexts()]);
  getKvoStore().join(later.bundles());
  return later;
}

/** The first screen stays as long as the app, and waits for its parts: a lost connection only delays them. */
async function untilThere<Part>(load: () => Promise<Part>): Promise<Part> {
  for (;;)
    try {
      return await load();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE_BEFORE_RETRY));
    }
}

/** Parts of the first screen that come after it. */
export async function loadLateViews(name: keyof LateViews) {
  if (name === "mainProductsList" || name === "widgetsRoom") {
    const { MainProductsContent, WidgetsRoom } = await untilThere(loadContent);
    return { mainProductsList: MainProductsContent, widgetsRoom: WidgetsRoom };
  }
  // They never share the line with that screen.
  if (!areAhead) await new Promise<void>((resolve) => interactions.runAfter(resolve));
  return (await untilThere(loadEarly)).views();
}
