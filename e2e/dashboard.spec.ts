/*
 * Drives the app in a browser through its start screen: tabs, drawer, dark mode, refresh, sign-out
 * and the screens that can take the place of the tabs. A test shapes the simulated school through
 * scenes, faults or changes of its data, starts the app, and checks what the learner sees. Opening
 * the app again within a test stands for a restart. Where the school changes while the app runs,
 * the order matters: the requests of the first start have to be through before the change is made.
 */
import { expectInFront, follow, holdBack } from "./device";
import { openSignedIn } from "./learner";
import { expect, expectMessage, test } from "./support";

test("tabs and the pages of the drawer open, and back returns from them", async ({ app, school }) => {
  const { page } = app;
  await openSignedIn(app, school);
  await expect(page.getByRole("tab", { name: "Learn" })).toHaveAttribute("aria-selected", "true");
  // A double click on a label would normally select its text in a browser. The empty selection
  // checked below shows that the tab bar behaves like a native control.
  await page.getByText("Tests", { exact: true }).last().dblclick();
  await expect(page.getByRole("tab", { name: "Tests" })).toHaveAttribute("aria-selected", "true");
  expect(await page.evaluate(() => getSelection()?.toString())).toBe("");

  const menu = page.getByRole("button", { name: "Menu" });
  await menu.click();
  // The Menu button is hidden while the drawer is open, so its visibility tells whether the drawer
  // is open or closed. Going back has to close the drawer and leave the Tests tab selected.
  await expect(menu).toBeHidden();
  await page.goBack();
  await expect(menu).toBeVisible();
  await expect(page.getByRole("tab", { name: "Tests" })).toHaveAttribute("aria-selected", "true");
  await menu.click();
  await page.getByRole("button", { name: "Notifications" }).click();
  await expect(page.getByRole("tab", { name: "Tests" })).toBeHidden();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("tab", { name: "Tests" })).toHaveAttribute("aria-selected", "true");
  // The first press on the back button opens the start tab. On a phone, the second press would close the app.
  for (const _ of [1, 2]) {
    await page.keyboard.press("Escape");
    await expect(page.getByRole("tab", { name: "Learn" })).toHaveAttribute("aria-selected", "true");
  }

  await page.getByRole("button", { name: "Menu" }).click();
  await page.getByRole("button", { name: "Sign out" }).click();
  await page.getByRole("button", { name: "Menu" }).click();
  await expect(page.getByRole("button", { name: "Sign in" })).toBeVisible();
  expect(school.requests({ path: "/learner/v4/signout" })).toHaveLength(1);
});

test("dark mode applies to all surfaces at once and is kept after a restart", async ({ app, school }) => {
  const { page } = app;
  const darkMode = page.getByRole("switch", { name: "Dark mode" });
  // The second reading happens while the drawer is still open. An element outside the
  // accessibility tree isn't found by its role unless includeHidden is set.
  const barColour = () =>
    page
      .getByRole("tablist", { includeHidden: true })
      .evaluate((bar) => getComputedStyle(bar).backgroundColor);
  await openSignedIn(app, school);
  const light = await barColour();
  await page.getByRole("button", { name: "Menu" }).click();
  await darkMode.click();
  await expect(darkMode).toBeChecked();
  // Read once and not polled: the bar must have its new colour by the time the switch is checked.
  expect(await barColour()).not.toBe(light);
  await app.open();
  expect(await barColour()).not.toBe(light);
});

test("after a change of the pricing model, the app asks to be reopened, and starts normally afterwards", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openSignedIn(app, school);
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  // A first start requests the configuration twice. Wait for both responses, so that only the refresh below
  // can fetch the changed configuration.
  const answered = () =>
    page.evaluate(
      () =>
        performance.getEntriesByType("resource").filter(({ name }) => name.includes("/school_config")).length,
    );
  // The browser adds a resource entry when a response has ended, so this counts answers and not
  // just requests. With two of them in, the scene can change without the first start picking up
  // the new pricing model.
  await expect.poll(answered).toBeGreaterThan(1);
  school.scene("subscriptions");
  await page.getByRole("button", { name: "Menu" }).click();
  await page.getByRole("button", { name: "Refresh" }).click();
  await page.getByRole("button", { name: "Yes, Refresh Now" }).click();
  await expect(page.getByText(/has updated the purchase mode/)).toBeVisible();
  await app.open();
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
});

test("a refresh reports whether it succeeded", async ({ app, school }) => {
  const { page } = app;
  await openSignedIn(app, school);
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  const refresh = async () => {
    await page.getByRole("button", { name: "Menu" }).click();
    await page.getByRole("button", { name: "Refresh" }).click();
    await page.getByRole("button", { name: "Yes, Refresh Now" }).click();
  };
  const letGo = await holdBack(page, "**/school_config*");
  // The listener is set up before the refresh and awaited after it. Started later, it could miss
  // the request and wait in vain.
  const asked = page.waitForRequest("**/school_config*");
  await refresh();
  await asked;
  await expect(page.getByRole("button", { name: "Yes, Refresh Now" })).toBeHidden();
  await expect(page.getByText("Cache Cleared")).toBeHidden();
  // The route stays in place, but its promise is now resolved. Requests of the second refresh
  // therefore pass without a stop.
  letGo();
  await expectMessage(page, "Cache Cleared");
  school.fault({ kind: "status" });
  await refresh();
  await expectMessage(page, "Failed to load. Please try again later");
});

test("if the school disables communities while the app is running, their tab works until the restart, and their links open the start", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openSignedIn(app, school);
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  Object.assign(school.data().configurations.get(7)?.school_config ?? {}, { community_enabled: false });
  await page.getByRole("button", { name: "Menu" }).click();
  await page.getByRole("button", { name: "Refresh" }).click();
  await page.getByRole("button", { name: "Yes, Refresh Now" }).click();
  await expectMessage(page, "Cache Cleared");
  // A first start asks for the configuration twice, so a third request must come from the refresh.
  await expect.poll(() => school.requests({ path: "/config/school_config" }).length).toBeGreaterThan(2);
  await page.getByRole("tab", { name: "Community" }).click();
  await expect(page.getByRole("tab", { name: "Community" })).toHaveAttribute("aria-selected", "true");
  // The tab is still there, but a link to the communities already follows the new setting and ends
  // on the start tab.
  await follow(app, `${school.settings.WEB_URL}/learn/communities`);
  await expect(page.getByRole("tab", { name: "Learn" })).toHaveAttribute("aria-selected", "true");
  await app.open();
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  await expect(page.getByRole("tab", { name: "Community" })).toHaveCount(0);
});

test("visitors see no products if sign-in is mandatory", async ({ app, school }) => {
  school.scene("mandatory-sign-in");
  await app.open();
  // A blank page would have no tabs either. Waiting for a button first makes the two counts of
  // zero meaningful.
  await expect(app.page.getByRole("button").first()).toBeVisible();
  await expect(app.page.getByRole("tab")).toHaveCount(0);
  await expect(app.page.getByText("Explore")).toHaveCount(0);
  await openSignedIn(app, school);
  await expect(app.page.getByRole("tab", { name: "Explore" })).toBeVisible();
});

test("an optional update is offered and can be declined", async ({ app, school }) => {
  const { page } = app;
  school.scene("optional-update");
  await openSignedIn(app, school);
  await expect(page.getByText("Update Available")).toBeVisible();
  await page.getByRole("button", { name: "Cancel" }).click();
  await expect(page.getByText("Update Available")).toBeHidden();
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
});

test("an outdated app shows only the update screen", async ({ app, school }) => {
  const { page } = app;
  const notice = page.getByText("Upgrade Required");
  await openSignedIn(app, school);
  // The version request of the first start has to be out before the scene changes, so that the
  // forced update takes effect at the restart and not earlier.
  await expect.poll(() => school.requests({ path: "app_versions" }).length).toBeGreaterThan(0);
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  school.scene("forced-update");
  await app.open();
  await expect(notice).toBeVisible();
  await expect(page.getByRole("tab")).toHaveCount(0);
  // Neither a link into a course nor the back button may lead away from the notice. The last
  // breadcrumb confirms that no other screen has come to the front.
  await follow(app, `${school.settings.WEB_URL}/learn/field-biology`);
  await page.keyboard.press("Escape");
  await expect(notice).toBeVisible();
  await expectInFront(app, "appUpdate");
});

test("a locked school shows only a way to sign out, which leads back to the start", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.scene("locked-school");
  await openSignedIn(app, school);
  await expect(page.getByText(/You can't access your contents right now/)).toBeVisible();
  await page.getByRole("button", { name: "Sign Out" }).click();
  await expect(page.getByRole("tab", { name: "Explore" })).toBeVisible();
});

test("the app starts with default screens if the template contains only unknown ones", async ({
  app,
  school,
}) => {
  school.scene("unknown-screen");
  await openSignedIn(app, school);
  await expect(app.page.getByRole("button", { name: "Menu" })).toBeVisible();
});
