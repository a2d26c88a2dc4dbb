import { openSignedIn } from "./learner";
import { expect, test } from "./support";

test("a learner sees all courses and narrows them by tag and title", async ({ app, school, page }) => {
  const button = (name: string) => page.getByRole("button", { name });
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Explore" }).click();
  await page.getByRole("link", { name: "View All" }).first().click();
  await expect(page.getByText("Reading the Weather").last()).toBeVisible();

  await button("Search & Filters").click();
  await page.getByRole("checkbox", { name: "Biology" }).click();
  await page.getByPlaceholder("Search").fill("botany");
  await button("APPLY & SEARCH").click();
  await expect(page.getByText("Search results for 'botany'")).toBeVisible();
  await expect(page.getByText("Advanced Botany").last()).toBeVisible();
  await expect(page.getByText("Mentoring with Ada")).toBeHidden();

  await button("Search & Filters").click();
  await button("Clear").click();
  await expect(page.getByText("Search results for 'botany'")).toBeHidden();
  await expect(page.getByText("Reading the Weather").last()).toBeVisible();
});
