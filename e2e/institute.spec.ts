/*
 * Checks how the app connects to an institute by typed code, launch link or QR code, and how it
 * switches to another one. The build is configured before each test, and ui, start and scan wrap
 * the screens and ways in that the tests share. Faults and held-back responses disturb the
 * school's side, while the simulated device supplies camera and network. The welcome message names
 * the institute that was reached.
 */
import type { DeviceControls } from "../src/platform/simulated-device/controls";
import { follow, holdBack, setNetwork } from "./device";
import { type App, expect, expectMessage, test } from "./support";

/**
 * Type of the page's global object, which carries the controls of the simulated device. It is
 * meant for code that runs inside evaluate.
 */
type DevicePage = typeof globalThis & { __device: DeviceControls };

const PAGE = "https://institutes.test/startup";

test.beforeEach(({ app }) => app.build({ IS_PELLUMO_APP: "true", PELLUMO_DOMAIN: "institutes.test" }));

const ui = ({ page }: App) => ({
  code: page.getByPlaceholder("Enter Institute code here"),
  connect: page.getByRole("button", { name: "Connect" }),
  menu: page.getByRole("button", { name: "Menu" }),
  expectWelcome: (school: string) => expectMessage(page, `Welcome To, ${school}`),
});

/**
 * The link has its own "?" and "&". Without the encoding, exchange_token would become a parameter
 * of the app's address and be cut off from the link.
 */
const start = (app: App, link: string) => app.open(`/?launchLink=${encodeURIComponent(link)}`);

async function scan(app: App, text: string) {
  await app.page.getByRole("button", { name: "Scan QR" }).click();
  // Waits until the scanner's page is open, so that the text isn't scanned while the previous page
  // is still shown.
  await expect(app.page.getByRole("button", { name: "Go Back" })).toBeVisible();
  await app.page.evaluate((read) => (globalThis as unknown as DevicePage).__device.camera.scan(read), text);
}

test("a learner connects to an institute by code, stays connected after a restart, and switches to another one", async ({
  app,
  school,
}) => {
  const { code, connect, menu, expectWelcome } = ui(app);
  await app.open();
  await expect(connect).toBeDisabled();
  // Before the learner has chosen a school, the app must not send any requests to the server.
  await app.page.waitForLoadState("networkidle");
  expect(school.requests()).toEqual([]);

  // The characters are typed one by one, and the field must drop the letter: "4a711" becomes
  // "4711".
  await code.pressSequentially("4a711");
  await expect(code).toHaveValue("4711");
  await connect.click();
  await expect(app.page.getByRole("alert")).toHaveText(/The code you entered is incorrect/);
  await expect(code).toHaveValue("4711");
  await code.fill("42");
  // Both faults must lead to the same message and leave the code in the field, so that Enter alone
  // succeeds once they are cleared.
  for (const kind of ["closed", "html"] as const) {
    school.fault({ kind });
    await connect.click();
    await expect(app.page.getByRole("alert")).toHaveText(/check your internet connection/);
    await expect(code).toHaveValue("42");
    school.clearFaults();
  }
  await code.press("Enter");
  await expectWelcome("Harbour Street Music School");
  await expect(menu).toBeVisible();

  // No code is entered after this restart, so the menu can only appear if the app has kept the
  // connection.
  await app.open();
  await menu.click();
  await app.page.getByRole("button", { name: "Switch Institute" }).click();
  await app.page.getByRole("button", { name: "Yes" }).click();
  await expect(connect).toBeVisible();
  await code.fill("8");
  await connect.click();
  await expectWelcome("Tidewater Evening College");
  await expect(menu).toBeVisible();
  await expect(app.page).toHaveTitle("Tidewater Evening College");
});

test("a late response about the previous institute doesn't bring it back", async ({ app }) => {
  const { page } = app;
  const { code, connect, menu, expectWelcome } = ui(app);
  await start(app, `${PAGE}?school_id=42`);
  await expect(menu).toBeVisible();
  // Responses must be held back, and the wait for the request must have begun, before the app
  // restarts. Otherwise the answer could arrive before the switch.
  const letGo = await holdBack(page, /school_config/);
  const asked = page.waitForRequest(/school_config/);
  await app.open();
  await menu.click();
  await asked;
  await page.getByRole("button", { name: "Switch Institute" }).click();
  await page.getByRole("button", { name: "Yes" }).click();
  await expect(connect).toBeVisible();
  // The wait is set up before the response is let go, or the response could slip through
  // unnoticed.
  const answered = page.waitForResponse(/school_config/);
  letGo();
  await answered;
  await page.waitForLoadState("networkidle");
  // If the late response had restored the institute with the id 42, this start would not show the
  // field for the code.
  await app.open();
  await code.fill("8");
  await connect.click();
  await expectWelcome("Tidewater Evening College");
});

test("the launch link connects to its institute and signs in, only once", async ({ app, school }) => {
  const { connect, menu, expectWelcome } = ui(app);
  await start(app, `${PAGE}?school_id=42&exchange_token=welcome-maya`);
  await expectWelcome("Harbour Street Music School");
  await menu.click();
  await expect(app.page.getByRole("button", { name: "Sign out" })).toBeVisible();
  // The link carries the id as text, but the request must contain the number 42.
  const [signIn] = school.requests({ path: "/learner/v4/pellumo_login" });
  expect(signIn.body).toMatchObject({ school_id: 42, pellumo_login_token: "welcome-maya" });

  await app.page.getByRole("button", { name: "Switch Institute" }).click();
  await app.page.getByRole("button", { name: "Yes" }).click();
  await expect(connect).toBeVisible();
  await follow(app, `${PAGE}?school_id=8`);
  await expectWelcome("Tidewater Evening College");
  await menu.click();
  // This link has no token. If the app used "welcome-maya" again, the menu would offer "Sign out"
  // here.
  await expect(app.page.getByRole("button", { name: "Sign in" })).toBeVisible();
});

test("an invitation that was opened offline is used when the network is back", async ({
  app,
  school,
  page,
}) => {
  school.fault({ kind: "closed" });
  await start(app, `${PAGE}?school_id=42&exchange_token=welcome-maya`);
  await expect(page.getByRole("alert")).toHaveText(/check your internet connection/);
  // The fault is cleared while the app is offline, so the change to wifi is what must trigger the
  // new attempt. The link isn't opened a second time.
  await setNetwork(app, { type: "none", isConnected: false });
  school.clearFaults();
  await setNetwork(app, { type: "wifi", isConnected: true });
  await ui(app).expectWelcome("Harbour Street Music School");
  await ui(app).menu.click();
  await expect(page.getByRole("button", { name: "Sign out" })).toBeVisible();
});

test("a QR code connects only if it contains an institute", async ({ app, school }) => {
  const { menu, expectWelcome } = ui(app);
  await app.page.addInitScript(() => {
    // Init scripts run before the page's own code, so the permission is already set when the app
    // starts.
    Object.assign(globalThis, { __device: { permissions: { states: { camera: "granted" } } } });
  });
  await app.open();
  // This text has a token but no school_id, so it must be refused without any request to the
  // school.
  await scan(app, "https://harbour.test/?exchange_token=welcome-maya");
  await expect(app.page.getByRole("alert")).toHaveText(/The code you entered is incorrect/);
  expect(school.requests()).toEqual([]);

  await scan(app, "harbour.test/?school_id=42");
  await expectWelcome("Harbour Street Music School");
  await expect(menu).toBeVisible();
});
