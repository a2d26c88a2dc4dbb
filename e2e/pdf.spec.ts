/*
 * These browser tests follow a learner through the PDF viewer of one lesson. The first spans two
 * app starts, to show that the page position is kept and that the lesson completes only at the
 * last page. The others, one per fault, expect an error message in the lesson. Each test signs in
 * first, because openDocument starts from the signed-in app and ends with the press on OPEN PDF.
 */
import type { Page } from "@playwright/test";
import type { Fault, SampleSchool } from "../sample-school/index";
import { follow, passTime } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, test } from "./support";

async function openDocument(app: App, school: SampleSchool) {
  const lesson = "learn/home/field-biology/section/10031/lesson/1003002";
  await expect(app.page.getByRole("tab", { name: "Learn" })).toBeVisible();
  await follow(app, `${school.settings.WEB_URL}/${lesson}`);
  await app.page.getByRole("button", { name: "OPEN PDF" }).click();
}

async function scroll(page: Page, distance: number) {
  // A wheel event goes to whatever lies under the pointer, so the pointer must be over the
  // document first.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, distance);
}

test("a PDF opens at the last page, and reaching the end completes the lesson", async ({ app, school }) => {
  const { page } = app;
  await openSignedIn(app, school);
  await openDocument(app, school);
  await expect(page.getByText("1 of 3")).toBeVisible();
  await page.getByRole("link", { name: "field-notes" }).click();
  expect(await page.evaluate(() => globalThis.__device?.links?.opened)).toEqual([
    "https://example.org/field-notes",
  ]);
  // The app goes to the background and returns while the PDF is open. Scrolling must still work
  // afterwards.
  await page.evaluate(() => {
    globalThis.__device?.appState?.set?.("background");
    globalThis.__device?.appState?.set?.("active");
  });
  await scroll(page, 500);
  await expect(page.getByText("2 of 3")).toBeVisible();
  // The page number is stored together with the reading time, which is counted in whole seconds. So it is stored only
  // after a second has passed.
  await passTime(app, 1);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("button", { name: "OPEN PDF" })).toBeVisible();
  await expect(page.getByText("Lesson Completed")).toBeHidden();
  await page.keyboard.press("Escape");

  await app.open();
  await openDocument(app, school);
  await expect(page.getByText("2 of 3")).toBeVisible();
  await scroll(page, 2000);
  await expect(page.getByText("3 of 3")).toBeVisible();
  await page.getByRole("button", { name: "Close" }).click();
  await expect(page.getByText("Lesson Completed")).toBeVisible();
  // Revising a completed lesson starts at page 1, not at the stored last page.
  await page.getByRole("button", { name: "Revise" }).click();
  await expect(page.getByText("1 of 3")).toBeVisible();
});

const faults: Fault[] = [
  { kind: "status", path: "/lessons/signed_url" },
  { kind: "html", path: "_uenc.pdf" },
];
for (const fault of faults)
  test(`a PDF shows an error in its lesson if ${fault.path} fails with "${fault.kind}"`, async ({
    app,
    school,
  }) => {
    // The fault must be in place before the document is requested.
    school.fault(fault);
    await openSignedIn(app, school);
    await openDocument(app, school);
    await expect(app.page.getByText("Content Play Failed")).toBeVisible();
  });
