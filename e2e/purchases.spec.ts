import type { SampleSchool } from "../sample-school/index";
import { spendTimeElsewhere, visit } from "./device";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

test("a school that sells subscriptions now leads to what was bought one by one", async ({ app, school }) => {
  const { page } = app;
  school.scene("subscriptions");
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Learn" }).click();
  await page.getByRole("button", { name: "OLD PURCHASES" }).click();
  await expect(page.getByText("Earlier purchased")).toBeVisible();
  for (const title of ["Field Biology", "Everyday Portuguese", "Paper Engineering", "Kitchen Chemistry"])
    await expect(page.getByRole("link", { name: title })).toBeVisible();
  await expect(page.getByRole("link", { name: "Drawing from Nature" })).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
});

test("what was bought one by one is there when its link opens the app", async ({ app, school, page }) => {
  school.scene("subscriptions");
  await openSignedIn(app, school);
  await visit(app, school, "enrollments");
  await page.getByRole("button", { name: "OLD PURCHASES" }).click();
  await expect(page.getByRole("link", { name: "Field Biology" })).toBeVisible();
});

const buyOnTheWeb = (school: SampleSchool) =>
  school.data().holds.push({ learner: 101, product: 1002, as: "purchased", endsAt: null });

test("what was bought elsewhere is there at the next start, and after a while in another app", async ({
  app,
  school,
  page,
}) => {
  const bought = page.getByRole("link", { name: "Field Astronomy" });
  const openLearn = async () => {
    await page.getByRole("tab", { name: "Learn" }).click();
    await expect(page.getByRole("link", { name: "Field Biology" })).toBeVisible();
  };
  await openSignedIn(app, school);
  await openLearn();
  await expect(bought).toHaveCount(0);
  buyOnTheWeb(school);
  await spendTimeElsewhere(app);
  await expect(bought).toBeVisible();

  school.data().holds.pop();
  await app.open();
  await openLearn();
  await expect(bought).toHaveCount(0);
});

test("the page that offered a course opens it once it was bought elsewhere", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await Promise.all([page.waitForResponse(/v17\/courses\/\?/), visit(app, school, "field-astronomy")]);
  await expect(page.getByRole("button", { name: "BUY NOW" }).first()).toBeVisible();
  buyOnTheWeb(school);
  await spendTimeElsewhere(app);
  await expect(page.getByRole("button", { name: "Search Syllabus" })).toBeVisible();
  await expect(page.getByRole("button", { name: "BUY NOW" })).toHaveCount(0);
});
