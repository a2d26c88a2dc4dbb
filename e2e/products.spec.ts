/*
 * These tests follow learners and visitors from a product to its use: opening and leaving sales
 * pages, enrolling, buying, searching a test series and recovering from failed requests. Learners
 * start with openSignedIn, while visitors go straight to a link and sign in halfway through
 * signInHere. After that sign-in, the action they had begun must continue without a second press.
 * Scenes and faults set on the school decide how it answers, and its recorded requests show
 * whether an enrolment was sent.
 */
import type { Page } from "@playwright/test";
import { visit } from "./device";
import { openSignedIn, typeSignIn } from "./learner";
import { expect, test } from "./support";

/**
 * Signs in on the screen that interrupts an action, so the page must already be showing SIGN IN or
 * be about to. The exact match matters, because Playwright otherwise accepts any button whose name
 * contains these words in upper or lower case.
 */
async function signInHere(page: Page) {
  await page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await typeSignIn(page);
}

test("a product opens from the store on its sales page, and back returns to the store", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openSignedIn(app, school);
  await page.getByText("Explore", { exact: true }).click();
  await page.getByText("Sky and Weather").first().click();
  await expect(page.getByRole("button", { name: "BUY BUNDLE" })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole("button", { name: "BUY BUNDLE" })).toBeHidden();
  // The selected tab shows that back led to the store and not to the tab where the app starts.
  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");
});

test("a product that failed to load can be retried, or left", async ({ app, school }) => {
  const { page } = app;
  const explore = page.getByRole("tab", { name: "Explore" });
  // Both faults are set before the app opens. The first leaves a product loading, so the test can
  // leave it in that state. The second fails only once, so Try Again succeeds without the fault
  // being cleared.
  school.fault({ kind: "silent", path: "/courses/4002" });
  school.fault({ kind: "status", path: "/courses/1002", status: 500, times: 1 });
  await openSignedIn(app, school);
  await explore.click();
  await page.getByText("Field Astronomy").first().click();
  await expect(page.getByText("The school's server has a problem. Please try again.")).toBeVisible();
  await page.getByRole("button", { name: "Try Again" }).click();
  await expect(page.getByRole("button", { name: "BUY NOW" }).first()).toBeVisible();
  await page.goBack();

  await page.getByText("Sky and Weather").first().click();
  await expect(page.getByRole("progressbar").last()).toBeVisible();
  await page.getByRole("button", { name: "back" }).last().click();
  await expect(explore).toBeVisible();
});

test("a bundle keeps its scroll position when the learner returns from one of its courses", async ({
  app,
  school,
}) => {
  const { page } = app;
  const title = page.getByRole("heading", { name: "The Naturalist's Shelf" });
  await openSignedIn(app, school);
  await visit(app, school, "the-naturalist-s-shelf");
  // Scrolls to the last match of either title, far enough down to move the bundle's heading out of
  // view. The check after it matters: if the page hadn't scrolled, the same check after the return
  // would prove nothing.
  await page
    .getByText("A Small Book of Mosses")
    .or(page.getByText("Moss of the Day"))
    .last()
    .scrollIntoViewIfNeeded();
  await expect(title).not.toBeInViewport();
  await page.getByText("Kitchen Chemistry").last().click();
  await expect(page.getByRole("heading", { name: "Why It Rises" })).toBeVisible();
  await page.goBack();
  // A page that had started again at the top would show the heading, so both checks together show
  // that the position was kept.
  await expect(page.getByText("Cells Practice").last()).toBeInViewport();
  await expect(title).not.toBeInViewport();
});

test("a visitor who enrols in a free bundle signs in and is enrolled without another press", async ({
  app,
  school,
}) => {
  const { page } = app;
  await visit(app, school, "first-steps");
  await page.getByRole("button", { name: "Enroll Now" }).click();
  await signInHere(page);
  // The request goes out some time after the sign-in, so the test polls for it. Enroll Now was
  // pressed only before the sign-in, so this request comes from the remembered action.
  await expect.poll(() => school.requests({ method: "PATCH", path: "/courses/4003" }).length).toBe(1);
  await expect(page.getByText("First Steps").first()).toBeVisible();
  await expect(page.getByRole("button", { name: "Enroll Now" })).toBeHidden();
});

test("if the session expires while enrolling, the learner is enrolled after the next sign-in", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openSignedIn(app, school);
  await visit(app, school, "first-steps");
  const enrol = page.getByRole("button", { name: "Enroll Now" });
  // Waits until the product has loaded with a valid session. Only then do the tokens expire, so
  // that the enrolment is the step that meets the expired session.
  await expect(enrol).toBeVisible();
  school.scene("expired-tokens");
  await enrol.click();
  await signInHere(page);
  await expect(page.getByText("About Course")).toBeVisible();
  // The pattern covers every button whose name begins with "Enroll", not just "Enroll Now".
  await expect(page.getByRole("button", { name: /^Enroll/ })).toBeHidden();
});

test("a visitor who has selected a price plan gets to its checkout after signing in", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.scene("no-guest-checkout");
  await visit(app, school, "letters-and-ink");
  await expect(page.getByText("Step by step")).toBeVisible();
  // `nth` counts from zero, so this is the second BUY NOW button. The instalment text after the
  // sign-in shows that the choice of plan was kept.
  await page.getByRole("button", { name: "BUY NOW" }).nth(1).click();
  await signInHere(page);
  await expect(page.getByText("Instalment 1 of 3")).toBeVisible();
  // Back must lead from the checkout to the product, not to the sign-in screen in between.
  await page.goBack();
  await expect(page.getByRole("heading", { name: "Letters and Ink" })).toBeVisible();
});

test("a visitor can buy a course from a locked lesson after signing in", async ({ app, school }) => {
  const { page } = app;
  school.scene("no-guest-checkout");
  await visit(app, school, "field-astronomy");
  await page.getByText("North", { exact: true }).click();
  await expect(page.getByText("Premium Content")).toBeVisible();
  await page.getByRole("button", { name: "BUY NOW" }).last().click();
  await signInHere(page);
  await expect(page.getByRole("button", { name: "PAY SECURELY" })).toBeVisible();
});

test("a test of a series can be found by title and taken", async ({ app, school }) => {
  const { page } = app;
  await openSignedIn(app, school);
  await visit(app, school, "entrance-biology-series");
  // Goes from the "Tests" label to its parent element, so that the Search button beside the label
  // is pressed and not another one on the page.
  await page
    .getByText("Tests", { exact: true })
    .locator("..")
    .getByRole("button", { name: "Search" })
    .click();
  // The missing letter is deliberate: the search must still find "Animals 5".
  await page.getByPlaceholder("Search Tests").fill("animls 5");
  await page.keyboard.press("Enter");
  await page.getByText("Animals 5").click();
  await page.getByRole("menuitem", { name: "Retake Test" }).click();
  await expect(page.frameLocator("iframe").getByText("Question 1 of 100")).toBeVisible();
});

test("a rejected enrolment shows a message above the product, and can be repeated", async ({
  app,
  school,
}) => {
  const { page } = app;
  const enrol = page.getByRole("button", { name: "Enroll Now" });
  // The fault applies to one PATCH request only, so the second press reaches the school normally.
  // `as const` keeps the literal types that a fault needs when the object is spread below.
  const refusal = { kind: "status", method: "PATCH", path: "/courses/4003", status: 403, times: 1 } as const;
  school.fault({ ...refusal, message: "All places are taken." });
  await openSignedIn(app, school);
  await visit(app, school, "first-steps");
  await enrol.click();
  const notice = page.getByRole("alertdialog");
  await expect(notice).toContainText("All places are taken.");
  // The product must stay on the page while the message is shown.
  await expect(page.getByText("Reading the Weather")).toBeVisible();
  await notice.getByRole("button", { name: "Go Back" }).click();
  await enrol.click();
  await expect(enrol).toBeHidden();
  // One request was refused and one accepted.
  expect(school.requests({ method: "PATCH", path: "/courses/4003" })).toHaveLength(2);
});

test("a link to a batch opens its page on the school's website, and back leaves it", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openSignedIn(app, school);
  await visit(app, school, "spring-field-school");
  await expect(page.frameLocator("iframe").getByText("Coming classes")).toBeVisible();
  await page.goBack();
  await expect(page.getByRole("tab", { name: "Explore" })).toBeVisible();
});

test("a podcast without a page in the app shows a message and a way back", async ({ app, school }) => {
  // The link is built from the school's own data, so the test still works if the podcast's title
  // in links changes.
  const podcast = school.data().catalog.products.find(({ id }) => id === 1301);
  await visit(app, school, String(podcast?.seo_title));
  await expect(app.page.getByText("This can't be opened in the app")).toBeVisible();
  await app.page.getByRole("button", { name: "Go Back" }).last().click();
  await expect(app.page.getByRole("tab", { name: "Explore" })).toBeVisible();
});
