/*
 * Checks in the running app how a learner reaches products that are already theirs. The tests sign
 * in with openSignedIn and then look for links and buttons on the page. The first two switch the
 * school to its "subscriptions" scene before signing in, so the app starts with it. The third
 * changes the school's data between two visits and expects the second visit to show the change.
 */
import { visit } from "./device";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

test("a school that now sells subscriptions still lists earlier single purchases", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.scene("subscriptions");
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Learn" }).click();
  await page.getByRole("button", { name: "OLD PURCHASES" }).click();
  await expect(page.getByText("Earlier purchased")).toBeVisible();
  for (const title of ["Field Biology", "Everyday Portuguese", "Paper Engineering", "Kitchen Chemistry"])
    await expect(page.getByRole("link", { name: title })).toBeVisible();
  // A count of 0 would also pass while the list is still loading, so this comes after the four
  // titles are visible.
  await expect(page.getByRole("link", { name: "Drawing from Nature" })).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
});

test("earlier single purchases can be opened if a link has started the app", async ({
  app,
  school,
  page,
}) => {
  school.scene("subscriptions");
  await openSignedIn(app, school);
  await visit(app, school, "enrollments");
  await page.getByRole("button", { name: "OLD PURCHASES" }).click();
  await expect(page.getByRole("link", { name: "Field Biology" })).toBeVisible();
});

test("a course that was purchased on the website can be opened at the next start", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  // The wait is set up together with the visit, because a response that arrives before anything
  // waits for it is missed.
  await Promise.all([page.waitForResponse(/v17\/courses\/\?/), visit(app, school, "field-astronomy")]);
  await expect(page.getByRole("button", { name: "BUY NOW" }).first()).toBeVisible();
  // Written straight into the school's data, so no action in the app announces the purchase.
  school.data().holds.push({ learner: 101, product: 1002, as: "purchased", endsAt: null });
  await visit(app, school, "field-astronomy");
  await expect(page.getByRole("button", { name: "Search Syllabus" })).toBeVisible();
  await expect(page.getByRole("button", { name: "BUY NOW" })).toHaveCount(0);
  await page.goBack();
  await page.getByRole("tab", { name: "Learn" }).click();
  // "Continue Learning" also shows the course, but with "0 %".
  await expect(page.getByRole("link", { name: /^Field Astronomy .*Start$/ })).toBeVisible();
});
