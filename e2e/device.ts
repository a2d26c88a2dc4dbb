import type { Page } from "@playwright/test";
import type { SampleSchool } from "../sample-school/index";
import type { DeviceControls } from "../src/platform/simulated-device/controls";
import { type App, expect } from "./support";

type DevicePage = typeof globalThis & { __device: DeviceControls };

/** Opens a link while the app is running. */
export const follow = (app: App, link: string) =>
  app.page.evaluate((url) => (globalThis as unknown as DevicePage).__device.links.send(url), link);

/** Starts the app by a link to a page of the school. */
export const visit = (app: App, school: SampleSchool, path: string): Promise<void> =>
  app.open(`/?launchLink=${encodeURIComponent(`${school.settings.WEB_URL}/learn/${path}`)}`);

export const leaveAndReturn = (app: App) =>
  app.page.evaluate(() => {
    const { appState } = (globalThis as unknown as DevicePage).__device;
    appState.set("background");
    appState.set("active");
  });

/** Moves the clocks forward without running any timers. */
export const passTime = ({ page }: App, seconds: number) =>
  page.evaluate((ms) => {
    for (const clock of [Date, performance]) {
      const now = clock.now.bind(clock);
      clock.now = () => now() + ms;
    }
  }, seconds * 1000);

/** Holds requests back. Returns a function that lets them continue. */
export async function holdBack(page: Page, address: string | RegExp, method?: string): Promise<() => void> {
  let letGo = () => {};
  const isLetGo = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  await page.route(address, async (route) => {
    if (!method || route.request().method() === method) await isLetGo;
    await route.continue();
  });
  return letGo;
}

export const setNetwork = (app: App, state: { type: string; isConnected: boolean }) =>
  app.page.evaluate((given) => (globalThis as unknown as DevicePage).__device.network.set(given), state);

/** Names of the screens shown so far, read from the breadcrumbs for crash reports. */
export const visited = (app: App): Promise<string[]> =>
  app.page.evaluate(() =>
    (globalThis as unknown as DevicePage).__device.crash.breadcrumbs.flatMap(
      (line) => / to (\w+) with/.exec(line)?.[1] ?? [],
    ),
  );

export const expectInFront = (app: App, screen: string) =>
  expect.poll(async () => (await visited(app)).at(-1)).toBe(screen);

/** Simulates a press on a notification while the app is in the background. */
export const pressInBackground = (app: App, data: Record<string, string>) =>
  app.page.evaluate(
    (given) => (globalThis as unknown as DevicePage).__device.push.open({ data: given }),
    data,
  );

/** Simulates a press on a notification that the app itself has shown. */
export const pressShown = async (app: App) => {
  const countShown = () =>
    app.page.evaluate(() => (globalThis as unknown as DevicePage).__device.localNotifications.shown.length);
  await expect.poll(countShown).toBe(1);
  await app.page.evaluate(() => (globalThis as unknown as DevicePage).__device.localNotifications.press(0));
};

/** Makes every later start look as if the learner had started the app by pressing this notification. */
export const startByPress = (app: App, data: Record<string, string>) =>
  app.page.addInitScript((given) => {
    Object.assign(globalThis, { __device: { push: { initialMessage: { data: given } } } });
  }, data);
