/*
 * Drives the app against a sample school server that records requests, to check push registration,
 * pressed push messages and the list of notifications. Several checks count recorded requests or
 * visited screens, because a duplicate registration or a link opened twice could leave the final
 * screen unchanged. A pressed message arrives through the server's push control, in the background
 * or by starting the app, and ends on the same course screen. The local sign-in helper presses a
 * button that must already be on the page, so a test first has to get there.
 */
import type { SampleSchool } from "../sample-school/index";
import { expectInFront, pressInBackground, pressShown, startByPress, visited } from "./device";
import { openSignedIn, typeSignIn } from "./learner";
import { type App, expect, test } from "./support";

/**
 * The pair keeps its order, installs first and pushes second: [1, 0] means one install request and
 * no push request. Comparing both at once also catches an unwanted rise in the other count.
 */
const registrations = (school: SampleSchool) =>
  ["/learner/v4/app_install", "/learner/v4/pushes"].map((path) => school.requests({ path }).length);

async function signIn({ page }: App) {
  await page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await typeSignIn(page);
}

test("the platform registers a device once for a visitor, and once after the sign-in", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.scene("few-features");
  await app.open();
  await expect.poll(() => registrations(school)).toEqual([1, 0]);
  await page.getByRole("button", { name: "Menu" }).click();
  await page.getByRole("button", { name: "Sign in" }).click();
  await signIn(app);
  await page.getByRole("tab", { name: "Tests" }).click();
  await expect.poll(() => registrations(school)).toEqual([1, 1]);
  await page.getByRole("tab", { name: "Learn" }).click();

  await app.open();
  await page.getByRole("tab", { name: "Tests" }).click();
  await page.getByRole("tab", { name: "Learn" }).click();
  // A poll would pass at once on the old counts and miss a late extra request. The network
  // therefore has to be idle before the plain comparison.
  await page.waitForLoadState("networkidle");
  expect(registrations(school)).toEqual([1, 1]);
});

/**
 * This link is absolute, while sendAndPress posts the same course as a path without a host. Both
 * forms have to lead to the course screen.
 */
const link = (school: SampleSchool) => `${school.settings.WEB_URL}/learn/field-biology`;
const message = (school: SampleSchool) => ({ title: "New lesson", message_id: "5", link: link(school) });

async function sendAndPress(app: App, school: SampleSchool) {
  const body = JSON.stringify({ title: "New lesson", link: "/learn/field-biology" });
  const headers = { "Content-Type": "application/json" };
  const send = async () =>
    (await fetch(`${school.url}/control/push`, { method: "POST", headers, body })).json();
  // The poll repeats the POST itself until the answer equals { apps: 1 }, so nothing is pressed
  // before a send has succeeded.
  await expect.poll(send).toEqual({ apps: 1 });
  await pressShown(app);
}

for (const [situation, press] of Object.entries({
  "the app in front": async (app: App, school: SampleSchool) => {
    await openSignedIn(app, school);
    await expectInFront(app, "home");
    await sendAndPress(app, school);
  },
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
  test(`with ${situation}, pressing a push message opens its link once, and back returns to the dashboard`, async ({
    app,
    school,
  }) => {
    await press(app, school);
    await expectInFront(app, "courseDetails");
    await app.page.keyboard.press("Escape");
    await expect(app.page.getByRole("tab", { name: "Learn" })).toBeVisible();
    // Changing the tab makes the app check for unopened links. The notification's link must not open again.
    for (const [name, screen] of [
      ["Tests", "tests"],
      ["Learn", "home"],
    ]) {
      await app.page.getByRole("tab", { name }).click();
      await expectInFront(app, screen);
    }
    // One opening gives a length of 1. If a tab change had opened the link again, the list would
    // hold a second "courseDetails", even with the dashboard back in front.
    expect((await visited(app)).filter((screen) => screen === "courseDetails")).toHaveLength(1);
  });

test("if sign-in is mandatory, the link of a pressed message opens after the sign-in", async ({
  app,
  school,
}) => {
  school.scene("mandatory-sign-in");
  await app.open();
  await expectInFront(app, "signin");
  await sendAndPress(app, school);
  // The press must not get past the sign-in, yet the link has to be kept until signIn has
  // finished.
  await expectInFront(app, "signin");
  await signIn(app);
  await expectInFront(app, "courseDetails");
});

test("the list of notifications marks new ones, opens their links, and can be reloaded after an error", async ({
  app,
  school,
}) => {
  const { page } = app;
  const path = "/learner/v2/in_app_notifications";
  const open = async () => {
    await page.getByRole("button", { name: "Menu" }).click();
    await page.getByRole("button", { name: "Notifications" }).click();
  };
  await openSignedIn(app, school);
  await open();
  await expect(page.getByText("Night sky live at eight")).toBeVisible();
  await expect(page.getByText("2 hours ago")).toBeVisible();
  await expect(page.getByTestId("new").first()).toBeVisible();
  await page.keyboard.press("Escape");
  await open();
  // A list that is still loading has no marks either, so its text must appear before a count of 0
  // proves anything.
  await expect(page.getByText("Night sky live at eight")).toBeVisible();
  await expect(page.getByTestId("new")).toHaveCount(0);
  await page.getByRole("button", { name: "Visit Link" }).first().click();
  await expectInFront(app, "courseDetails");
  await page.keyboard.press("Escape");

  // With times: 1, the first load fails and the request after "Try Again" gets a normal answer.
  school.fault({ kind: "status", path, status: 500, times: 1 });
  await open();
  await page.getByRole("button", { name: "Try Again" }).click();
  await expect(page.getByText("Night sky live at eight")).toBeVisible();
  // The last request is the retry. Its time must have a space between day and hour, with no "T"
  // and no zone after the seconds.
  expect(school.requests({ path }).at(-1)?.query).toMatchObject({
    resource_type: "0",
    last_general_access_time: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/),
  });
});
