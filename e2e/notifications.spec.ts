import { demoPassword } from "../sample-school/account/data";
import type { SampleSchool } from "../sample-school/index";
import { expectInFront, pressInBackground, pressShown, startByPress, visited } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, test } from "./support";

const registrations = (school: SampleSchool) =>
  ["/learner/v4/app_install", "/learner/v4/pushes"].map((path) => school.requests({ path }).length);

test("the platform hears once of a visitor's device and once whose it is then", async ({ app, school }) => {
  const { page } = app;
  school.scene("few-features");
  await app.open();
  await expect.poll(() => registrations(school)).toEqual([1, 0]);
  await page.getByRole("button", { name: "Menu" }).click();
  await page.getByRole("button", { name: "Sign in" }).click();
  await page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await page.getByRole("textbox", { name: "Email" }).fill("learner@lumen.school");
  await page.getByRole("textbox", { name: "Password" }).fill(demoPassword);
  await page.getByRole("textbox", { name: "Password" }).press("Enter");
  await page.getByRole("tab", { name: "Tests" }).click();
  await expect.poll(() => registrations(school)).toEqual([1, 1]);
  await page.getByRole("tab", { name: "Learn" }).click();

  await app.open();
  await page.getByRole("tab", { name: "Tests" }).click();
  await page.getByRole("tab", { name: "Learn" }).click();
  await page.waitForTimeout(1000);
  expect(registrations(school)).toEqual([1, 1]);
});

const link = (school: SampleSchool) => `${school.settings.WEB_URL}/learn/field-biology`;
const message = (school: SampleSchool) => ({ title: "New lesson", message_id: "5", link: link(school) });

async function pushFromSchool(app: App, school: SampleSchool) {
  await openSignedIn(app, school);
  await expectInFront(app, "home");
  const body = JSON.stringify({ ...message(school), link: "/learn/field-biology" });
  const headers = { "Content-Type": "application/json" };
  await fetch(`${school.url}/control/push`, { method: "POST", headers, body });
  await pressShown(app);
}

for (const [situation, press] of Object.entries({
  "the app in front": pushFromSchool,
  "the app in the background": async (app: App, school: SampleSchool) => {
    await openSignedIn(app, school);
    await expectInFront(app, "home");
    await pressInBackground(app, message(school));
  },
  "the app closed": async (app: App, school: SampleSchool) => {
    await openSignedIn(app, school);
    await startByPress(app, message(school));
    await app.open();
  },
}))
  test(`a push message opens its link once with ${situation}, and back leads to the dashboard`, async ({
    app,
    school,
  }) => {
    await press(app, school);
    await expectInFront(app, "courseDetails");
    await app.page.keyboard.press("Escape");
    await expect(app.page.getByRole("tab", { name: "Learn" })).toBeVisible();
    // Whatever changes for the learner makes the app look for links that still wait.
    await app.page.getByRole("tab", { name: "Tests" }).click();
    await app.page.waitForTimeout(500);
    expect((await visited(app)).filter((screen) => screen === "courseDetails")).toHaveLength(1);
  });
