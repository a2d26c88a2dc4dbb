/*
 * Checks reviews from the form to the server and back, mainly when a request fails or is slow.
 * Faults are registered just before the click that triggers the request, and they apply once, so
 * that repeating the action succeeds. Tests about timing hold the answer with holdBack, change
 * what is on screen, and then call letGo. The last test uses the same means to compare a layout
 * before and after the reviews arrive.
 */
import type { Page } from "@playwright/test";
import type { SampleSchool } from "../sample-school/index";
import { expectInFront, follow, holdBack, visit } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, expectMessage, test } from "./support";

const lesson = "home/field-biology/section/10031/lesson/1003001";
const problem = "The school's server has a problem. Please try again.";

/**
 * Leaves the app on the full list of reviews, signed in, which is where edit expects to find the
 * learner's review.
 */
async function openReviews(app: App, school: SampleSchool) {
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  await app.page.getByRole("tab", { name: "More" }).click();
  await app.page.getByText("VIEW ALL REVIEWS").click();
}

/**
 * Takes the first match, since a click on a locator with several matches is an error in
 * Playwright.
 */
async function edit(page: Page) {
  await page.getByRole("button", { name: "Maya Fernandes" }).first().click();
  await page.getByRole("button", { name: "edit" }).click();
}

test("a review stays visible until it is deleted on the server, and a new one stays in its field until it is stored", async ({
  app,
  school,
  page,
}) => {
  const button = (name: string) => page.getByRole("button", { name });
  await openReviews(app, school);
  // Only approved reviews are counted.
  await expect(page.getByRole("heading", { name: "Reviews (3)" })).toBeVisible();
  await button("Maya Fernandes").first().click();
  await button("delete").click();
  // The first confirmation fails and the dialog has to stay, because the same button is pressed
  // again below without reopening it.
  school.fault({ kind: "status", method: "DELETE", path: "/reviews", status: 500, times: 1 });
  await button("YES, DELETE").click();
  await expect(page.getByText(problem)).toBeVisible();
  await button("YES, DELETE").click();
  await expectMessage(page, "Review Deleted Successfully.");

  await button("RATE US").click();
  await page.getByRole("radio", { name: "4 / 5" }).click();
  const field = page.getByPlaceholder("Write your review");
  // Contains a percent sign, a tag, an ampersand and an angle bracket, so any escaping or decoding
  // that isn't undone would change the text.
  const typed = "50% <b>moss</b> & <3";
  await field.fill(typed);
  school.fault({ kind: "status", method: "POST", path: "/reviews", status: 500, times: 1 });
  await button("SUBMIT").click();
  await expect(page.getByText(problem)).toBeVisible();
  await expect(field).toHaveValue(typed);
  school.fault({ kind: "half", method: "POST", path: "/reviews", times: 1 });
  await button("SUBMIT").click();
  await expectMessage(page, "Review Added Successfully.");
  // Two clicks on "SUBMIT" make two requests: the one answered with 500 and the one under the
  // "half" fault. The app must reach its success message without sending the review a third time.
  expect(school.requests({ method: "POST", path: "/reviews" })).toHaveLength(2);
  // The stored review is found by its text and opened again, which shows that the characters also
  // survived the way through the server.
  await button(typed).first().click();
  await button("edit").click();
  await expect(field).toHaveValue(typed);
});

test("the school's reviews can be loaded again after an error", async ({ app, school, page }) => {
  school.scene("school-reviews");
  // Set before the app opens, so that the first request for reviews is the one that fails.
  school.fault({ kind: "status", path: "/reviews", status: 500, times: 1 });
  await app.open();
  await page.getByRole("tab", { name: "schoolReview" }).click();
  await expect(page.getByText(problem)).toBeVisible();
  await page.getByRole("button", { name: "Try Again" }).click();
  await expect(page.getByText("More on mushrooms, please.")).toBeVisible();
});

test("a changed review is still sent after its form is closed, and is restored if it is rejected", async ({
  app,
  school,
  page,
}) => {
  const button = (name: string) => page.getByRole("button", { name });
  const field = page.getByPlaceholder("Write your review");
  await openReviews(app, school);
  await edit(page);
  await field.fill("Moss, at last");
  school.fault({ kind: "status", method: "PATCH", path: "/reviews", message: problem, times: 1 });
  // Keeps the request pending, so the form can be closed while the outcome is still unknown.
  const letGo = await holdBack(page, "**/reviews/*");
  await button("SAVE").click();
  await page.keyboard.press("Escape");
  // The answer is released after the form is gone. Otherwise the rejection could arrive while the
  // form is still open, and the test would check the wrong case.
  await expect(field).toBeHidden();
  letGo();
  await expectMessage(page, problem);
  // Opening the form again must bring back the rejected text and not the review as the server has
  // it. The fault is used up by now, so the next save goes through.
  await edit(page);
  await expect(field).toHaveValue("Moss, at last");
  await button("SAVE").click();
  await expectMessage(page, "Changes Saved Successfully.");
  await expect(button("Moss, at last")).toBeVisible();
});

test("a page that was opened above the review form stays open when the review is stored", async ({
  app,
  school,
  page,
}) => {
  await openReviews(app, school);
  await edit(page);
  await page.getByPlaceholder("Write your review").fill("Moss, at last");
  // The save has to be unanswered while the link opens another page on top of the form.
  const letGo = await holdBack(page, "**/reviews/*");
  await page.getByRole("button", { name: "SAVE" }).click();
  await follow(app, `${school.settings.WEB_URL}/learn/pages/about`);
  await expect(page.getByTestId("web-page")).toBeVisible();
  letGo();
  await expectMessage(page, "Changes Saved Successfully.");
  // Checked after the message, because the app has handled the answer by then and any page it
  // closes in response would be gone.
  await expectInFront(app, "deepLinkWeb");
});

test("the buttons of a product stay in place when its rating appears", async ({ app, school, page }) => {
  // Without the answer there is no rating yet, so the position measured below is the one before it
  // appears.
  const letGo = await holdBack(page, /\/reviews\?/);
  await visit(app, school, "home/sky-and-weather");
  const buy = page.getByRole("button", { name: "BUY BUNDLE" });
  await expect(page.getByRole("button", { name: "START A FREE TRIAL" })).toBeVisible();
  const place = await buy.boundingBox();
  letGo();
  await expect(page.getByText("(12)").first()).toBeVisible();
  // Compares position and size exactly, so a shift by a single pixel fails the test.
  expect(await buy.boundingBox()).toEqual(place);
});
