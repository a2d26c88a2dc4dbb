import { openSignedIn } from "../learner";
import { type App, test } from "../support";
import { places, type Way } from "./places";

const windows = [
  { width: 360, height: 800 },
  { width: 800, height: 360 },
  { width: 1280, height: 800 },
];

/** Nothing turns any more, and the pictures have come. What never ends is drawn as it stands then. */
async function settle({ page }: App): Promise<void> {
  await page.waitForLoadState("networkidle", { timeout: 10_000 }).catch(() => undefined);
  const isStill = () =>
    [...document.querySelectorAll("[role=progressbar]:not([aria-valuenow])")].every(
      (one) => !one.getClientRects().length,
    );
  await page.waitForFunction(isStill, null, { timeout: 10_000 }).catch(() => undefined);
}

async function go(app: App, site: string, { path, press = [] }: Way): Promise<void> {
  const link = path && new URL(path, `${site}/learn/`).href;
  await app.open(link ? `/?launchLink=${encodeURIComponent(link)}` : "/");
  for (const name of press) {
    const { page } = app;
    const named = page.getByRole("button", { name, exact: true }).or(page.getByText(name, { exact: true }));
    await named.last().click();
  }
  await settle(app);
}

for (const [route, way] of Object.entries(places)) {
  if (!way) continue;
  for (const mode of ["light", "dark"])
    test(`${route}, ${mode}`, async ({ app, school, page }) => {
      if (mode === "dark") school.scene("dark-colours");
      if (way.scene) school.scene(way.scene);
      if (way.as !== "visitor") await openSignedIn(app, school, way.as);
      for (const size of windows) {
        await page.setViewportSize(size);
        await go(app, school.settings.WEB_URL, way);
        await page.screenshot({ path: `dist/pictures/${route}-${mode}-${size.width}.png` });
      }
    });
}
