import { type CDPSession, chromium, type Page } from "@playwright/test";
import { findChromium } from "../scripts/lib/chromium.mjs";

/**
 * What the browser compiles as it warms up, for the app and for this bench, would be counted as the app's memory: more
 * than anything that the app could keep by mistake.
 */
const WITHOUT_COMPILING = "--js-flags=--no-opt --no-maglev --no-sparkplug";

/** What the screen closed last leaves behind goes a moment later. */
const REST = 1000;

/** Opens a tab, a page over it, and goes back: four changes of route. */
async function wander(page: Page) {
  await page.getByRole("tab").nth(1).click();
  await page.getByRole("tab").nth(0).click();
  await page.getByRole("button", { name: "Menu" }).click();
  await page.getByRole("button", { name: "Sign in" }).click();
  await page.getByRole("button", { name: "SIGN UP" }).waitFor();
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "Menu" }).waitFor();
}

async function heapOf(page: Page, session: CDPSession): Promise<number> {
  await page.waitForTimeout(REST);
  for (let round = 0; round < 3; round++) await session.send("HeapProfiler.collectGarbage");
  return (await session.send("Runtime.getHeapUsage")).usedSize;
}

/** Memory after 500 changes of route, against that after 50. */
export async function memoryOfRoutes(app: string, settings: Record<string, string>) {
  const browser = await chromium.launch({ executablePath: findChromium(), args: [WITHOUT_COMPILING] });
  const page = await browser.newPage({ viewport: { width: 400, height: 800 } });
  await page.addInitScript((build) => {
    (globalThis as { __BUILD_VALUES__?: object }).__BUILD_VALUES__ = build;
  }, settings);
  await page.goto(app);
  const session = await page.context().newCDPSession(page);
  const heap: number[] = [];
  for (let changes = 4; changes <= 500; changes += 4) {
    await wander(page);
    if (changes === 52 || changes === 500) heap.push(await heapOf(page, session));
  }
  await browser.close();
  console.log(`       ${heap.map((bytes) => `${(bytes / 1e6).toFixed(1)} MB`).join(", then ")}`);
  return heap[1] / heap[0];
}
