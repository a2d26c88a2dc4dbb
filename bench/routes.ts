import type { Browser, CDPSession, Page } from "@playwright/test";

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

async function heapOf(session: CDPSession): Promise<number> {
  for (let round = 0; round < 3; round++) await session.send("HeapProfiler.collectGarbage");
  return (await session.send("Runtime.getHeapUsage")).usedSize;
}

/** Memory after 500 changes of route, against that after 50. */
export async function memoryOfRoutes(browser: Browser, app: string, settings: Record<string, string>) {
  const page = await browser.newPage({ viewport: { width: 400, height: 800 } });
  await page.addInitScript((build) => {
    (globalThis as { __BUILD_VALUES__?: object }).__BUILD_VALUES__ = build;
  }, settings);
  await page.goto(app);
  const session = await page.context().newCDPSession(page);
  const heap: number[] = [];
  for (let changes = 4; changes <= 500; changes += 4) {
    await wander(page);
    if (changes === 52 || changes === 500) heap.push(await heapOf(session));
  }
  await page.close();
  console.log(`       ${heap.map((bytes) => `${(bytes / 1e6).toFixed(1)} MB`).join(", then ")}`);
  return heap[1] / heap[0];
}
