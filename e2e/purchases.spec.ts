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
