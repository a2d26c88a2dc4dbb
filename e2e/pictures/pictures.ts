import { visited } from "../device";
import { openSignedIn } from "../learner";
import { type App, expect, test } from "../support";
import { places, type Way } from "./places";

const windows = [
  { width: 360, height: 800 },
  { width: 800, height: 360 },
  { width: 1280, height: 800 },
];

/** Waits until nothing is loading. A loading indicator that never disappears is visible in the screenshot. */
async function settle({ page }: App): Promise<void> {
  await page.waitForLoadState("networkidle", { timeout: 10_000 }).catch(() => undefined);
  const isStill = () =>
    [...document.querySelectorAll("[role=progressbar]:not([aria-valuenow])")].every(
      (one) => !one.getClientRects().length,
    );
  await page.waitForFunction(isStill, null, { timeout: 10_000 }).catch(() => undefined);
}

/** Presses the control or text with this name, in the app or in an embedded web page. */
async function press({ page }: App, name: string): Promise<void> {
  const named = [page, page.frameLocator("iframe").last()].flatMap((root) => [
    root.getByRole("tab", { name, exact: true }).last(),
    root.getByRole("button", { name, exact: true }).last(),
    root.getByText(name, { exact: root === page }).last(),
  ]);
  const find = async () => {
    const isSeen = await Promise.all(named.map((one) => one.isVisible()));
    return named[isSeen.indexOf(true)];
  };
  await expect.poll(async () => Boolean(await find())).toBe(true);
  await (await find()).click();
}

async function go(app: App, site: string, { path, search, press: names = [], scan }: Way): Promise<void> {
  const { page } = app;
  const link = path && new URL(path, `${site}/learn/`).href;
  await app.open(link ? `/?launchLink=${encodeURIComponent(link)}` : "/");
  if (search) {
    await page.getByPlaceholder("Search").fill(search);
    await page.getByPlaceholder("Search").press("Enter");
  }
  for (const name of names) await press(app, name);
  if (scan) {
    await page.getByRole("button", { name: "Go Back" }).waitFor();
    await page.evaluate((code) => globalThis.__device?.camera?.scan?.(code), scan);
  }
}

for (const [route, way] of Object.entries(places)) {
  if (typeof way === "string") continue;
  for (const mode of ["light", "dark"])
    test(`${route}, ${mode}`, async ({ app, school, page }) => {
      if (mode === "dark") school.scene("dark-colours");
      if (way.scene) school.scene(way.scene);
      for (const path of way.refused ?? []) school.fault({ kind: "status", path });
      if (way.build) app.build(way.build);
      await page.addInitScript(() => {
        globalThis.__device ??= {};
        globalThis.__device.permissions = { states: { camera: "granted" } };
      });
      if (way.as !== "visitor") await openSignedIn(app, school, way.as);
      for (const size of windows) {
        await page.setViewportSize(size);
        await go(app, school.settings.WEB_URL, way);
        await settle(app);
        await page.screenshot({ path: `dist/pictures/${route}-${mode}-${size.width}.png` });
      }
      // Checks that the steps in `places.ts` still lead to this screen. If no screen was recorded, the app
      // shows the page where learners choose a school, which isn't checked.
      await expect.poll(async () => (await visited(app)).at(-1) ?? route).toBe(route);
    });
}
