/*
 * Feeds texts to the app's QR scanner through a simulated camera and follows what they open. Tests
 * that scan call allowCamera first, then sign in, then pass a text to scan. The last test leaves
 * the permission out and expects a message in place of the scanner.
 */
import { openSignedIn } from "./learner";
import { type App, expect, test, testInHand } from "./support";

interface DevicePage {
  __device: { camera: { scan(text: string): void } };
}

/**
 * Waits for "Go Back" before sending the text, so that the scanner page is open by then. The text
 * is passed as an argument because the callback runs in the browser and can't see this function's
 * variables.
 */
async function scan({ page }: App, text: string): Promise<void> {
  await page.getByRole("button", { name: "Menu" }).click();
  await page.getByRole("button", { name: "Qr Code" }).click();
  await expect(page.getByRole("button", { name: "Go Back" })).toBeVisible();
  await page.evaluate((code) => (globalThis as unknown as DevicePage).__device.camera.scan(code), text);
}

/**
 * Has to run before the app is opened: an init script takes effect from the next page load on,
 * ahead of the page's own scripts.
 */
const allowCamera = ({ page }: App) =>
  page.addInitScript(() => {
    Object.assign(globalThis, { __device: { permissions: { states: { camera: "granted" } } } });
  });

testInHand(
  "a QR code plays its video from the given position, and back skips the camera",
  async ({ app, school, page }) => {
    await allowCamera(app);
    await openSignedIn(app, school);
    const time = () => page.locator("video").evaluate((video: HTMLVideoElement) => video.currentTime);
    const home = page.getByRole("tab", { name: "Learn" });

    await scan(app, "http://leaf-5");
    await expect.poll(time).toBeGreaterThan(120);
    // A video that began at 0 couldn't reach 120 seconds while the poll lasts, so passing it
    // proves the jump. This upper bound catches a jump that goes too far.
    expect(await time()).toBeLessThan(150);
    await page.goBack();
    await expect(home).toBeVisible();

    // The app caches what a QR code leads to, so scanning the code again sends no second request.
    await scan(app, "leaf-5");
    await expect.poll(time).toBeGreaterThan(120);
    expect(school.requests({ path: "/learner/v5/qr_codes/leaf-5" })).toHaveLength(1);
    await page.setViewportSize({ width: 800, height: 400 });
    // The first back happens in landscape, and the video must still be playing afterwards. It
    // takes the second back, in portrait, to reach the start.
    await page.goBack();
    await page.setViewportSize({ width: 400, height: 800 });
    await expect.poll(time).toBeGreaterThan(120);
    await page.goBack();
    await expect(home).toBeVisible();

    await scan(app, "abc?x=1");
    await expect.poll(time).toBeGreaterThan(25);
  },
);

test("a PDF from a QR code opens automatically, and doesn't open again after it was closed", async ({
  app,
  school,
  page,
}) => {
  await allowCamera(app);
  await openSignedIn(app, school);
  await scan(app, "moss/1");
  await expect(page.getByText("1 of 3")).toBeVisible();
  await page.getByText("Close").first().click();
  await expect(page.getByText("OPEN PDF")).toBeVisible();
  await page.goBack();
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
});

test("a device without a camera shows a message and a way back", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  await page.getByRole("button", { name: "Menu" }).click();
  await page.getByRole("button", { name: "Qr Code" }).click();
  await expect(page.getByText("No camera found")).toBeVisible();
  await page.getByRole("button", { name: "Go Back" }).click();
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
});
