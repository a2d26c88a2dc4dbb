/*
 * Checks which configuration the app runs on when the request for it fails or the school's
 * template changes. Tests fail that request or switch the server's scene at a chosen moment, then
 * read the title, the tabs and the stored data. Tabs show that the earlier template is in force,
 * and their absence shows the "one-screen" template. The old configuration has to be in place
 * before the scene changes, which is why some tests first wait for configuration requests.
 */
import type { SampleSchool } from "../sample-school/index";
import { openCheckout } from "./buying";
import { expectInFront, follow, leaveAndReturn, visit } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, test } from "./support";

const CONFIG = "/config/school_config";

test("the app keeps the settings of its own school if the first request fails", async ({ app, school }) => {
  const { page } = app;
  app.buildFor("harbour");
  // Just one request is closed, so the app has to start from its build, while later requests get
  // through.
  school.fault({ kind: "closed", path: CONFIG, times: 1 });
  await app.open();
  await expect(page).toHaveTitle("Harbour Street Music School");
  await page.getByRole("button", { name: "Menu" }).click();
  await page.getByRole("button", { name: "Sign in" }).click();
  await page.getByRole("button", { name: "SIGN UP" }).click();
  await page.getByRole("textbox", { name: "Email" }).fill("zoe@example.org");
  await page.getByRole("textbox", { name: "Password" }).fill("quiet-owl-9");
  await page.getByRole("button", { name: "SIGN UP", exact: true }).click();
  await expect(page.getByRole("button", { name: "SEND OTP" })).toBeVisible();

  const schoolsIn = (path: string) => {
    // The requests are searched as text, so an id is found wherever it occurs, as "school_id":"42"
    // or as "school_id":42. The Set reduces repeats to one entry.
    const named = JSON.stringify(school.requests({ path })).matchAll(/"school_id":"?(\d+)/g);
    return [...new Set([...named].map(([, id]) => id))];
  };
  // The sign-up is checked on its own, because a missing id there would give [] and go unnoticed
  // among the other requests. A request for another school would add a second id.
  expect([schoolsIn("/v4/signup"), schoolsIn("")]).toEqual([["42"], ["42"]]);
});

test("without a bundled configuration, the app doesn't show another school's", async ({ app, school }) => {
  app.build({ SCHOOL_ID: "42" });
  // Without a times limit, this fault lasts until clearFaults, which must therefore come before
  // the restart is pressed.
  school.fault({ kind: "closed", path: CONFIG });
  await app.open();
  await expect(app.page.getByRole("button", { name: "Restart the app" })).toBeVisible();
  school.clearFaults();
  await app.page.getByRole("button", { name: "Restart the app" }).click();
  await expect(app.page).toHaveTitle("Harbour Street Music School");
});

test("a new learner isn't asked to reopen the app if the template is newer than the build", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.scene("one-screen");
  school.fault({ kind: "closed", path: CONFIG, times: 1 });
  await app.open();
  await expect(page.getByRole("tab", { name: "Explore" })).toBeVisible();
  // The app has received and stored the new configuration, but the learner can go on as before.
  const isKept = () => page.evaluate(() => JSON.stringify(localStorage).includes("Lumen Academy Online"));
  await expect.poll(isKept).toBe(true);
  for (const name of ["Learn", "Explore"]) {
    await page.getByRole("tab", { name }).click();
    await expect(page.getByRole("tab", { name, selected: true })).toBeVisible();
  }
  await app.open();
  // The heading comes first, because a page that is still blank would also have no tabs.
  await expect(page.getByRole("heading", { name: /^Courses/ })).toBeVisible();
  await expect(page.getByRole("tab")).toHaveCount(0);
});

// Each row holds the words for the title, the way back and the screen expected after the reload.
// "as const" keeps the rows as tuples, so comeBack stays callable and arrival stays a string.
for (const [way, comeBack, arrival] of [
  ["by itself", leaveAndReturn, "store"],
  [
    "by a link",
    (app: App, school: SampleSchool) => follow(app, `${school.settings.WEB_URL}/learn/field-biology`),
    "courseDetails",
  ],
] as const)
  test(`an app that returns to the front ${way} gets the school's new template`, async ({
    app,
    school,
    page,
  }) => {
    // A link starts the app. After the reload at the end of this test, the app must not open this link again.
    await visit(app, school, "aboutus");
    await expectInFront(app, "institutePage");
    // At least two configuration requests must be recorded before the scene changes. An earlier
    // change could let the start itself pick up the new template.
    await expect.poll(() => school.requests({ path: CONFIG }).length).toBeGreaterThan(1);
    school.scene("one-screen");
    await visit(app, school, "aboutus");
    await expectInFront(app, "institutePage");
    await page.keyboard.press("Escape");
    await expect(page.getByText("Please close and reopen the app")).toBeVisible();
    // The page reloads during this call, which therefore may fail.
    await Promise.all([page.waitForEvent("load"), comeBack(app, school).catch(() => undefined)]);
    // In the row with a link, this is "courseDetails". "institutePage" would mean that the link
    // from the start had been opened again.
    await expectInFront(app, arrival);
    await expect(page.getByText("Please close and reopen the app")).toBeHidden();
    await expect(page.getByRole("tab")).toHaveCount(0);
  });

/**
 * Starts the app with its cached template, although the server already has a new one. Waits until the app has
 * received the new template.
 */
async function startBeforeChange({ page }: App, school: SampleSchool, start: () => Promise<void>) {
  // The caller must have opened the app already, since nothing here does so before this wait for
  // at least two requests.
  await expect.poll(() => school.requests({ path: CONFIG }).length).toBeGreaterThan(1);
  school.scene("one-screen");
  // The wait is set up before start, or a quick response could be missed. It isn't awaited here,
  // because the request comes only with start.
  const told = page.waitForResponse((answer) => answer.url().includes(CONFIG));
  await start();
  // The first await gives the response, and finished() then waits for its body.
  await (await told).finished();
}

test("a new template doesn't interrupt the learner, and is announced on the dashboard", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await startBeforeChange(app, school, () => openCheckout(app, school, 1002));
  const pay = page.getByRole("button", { name: "PAY SECURELY" });
  for (const _ of ["first", "second"]) {
    await expect(pay).toBeVisible();
    await leaveAndReturn(app);
  }
  // The loop checks the button before each departure, so the second return needs this check.
  await expect(pay).toBeVisible();
  await page.getByRole("button", { name: "Back" }).click();
  await expect(page.getByText("Please close and reopen the app")).toBeVisible();
});

test("the app can be used if the phone's storage is full", async ({ app, school, page }) => {
  await app.open();
  // An init script takes effect at the next page load. The first opening can therefore still store
  // its data, and the second can read it but not write.
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException("No room", "QuotaExceededError");
    };
  });
  await startBeforeChange(app, school, () => app.open());
  for (const name of ["Learn", "Explore"]) {
    await page.getByRole("tab", { name }).click();
    await expect(page.getByRole("tab", { name, selected: true })).toBeVisible();
  }
});
