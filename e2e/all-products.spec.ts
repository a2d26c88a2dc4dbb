/*
 * Checks the full lists of products that open from "View All", and their filters. The first test
 * combines a tag with a search text and then clears both; the second switches a category on and
 * off. Both wait for a product that must be listed before they check that another is gone.
 */
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

test("the list of all courses can be filtered by tag and title", async ({ app, school, page }) => {
  const button = (name: string) => page.getByRole("button", { name });
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Explore" }).click();
  // Wait for all widgets, because they move the list when they load. The categories load last.
  await expect(page.getByText("Living things").filter({ visible: true })).toBeVisible();
  // Several widgets have a "View All" link, so the right one is found by its position beside the
  // heading.
  await page.locator(':text-is("View All"):visible:right-of(:text-is("Courses"):visible)').first().click();
  await expect(page.getByText("Reading the Weather").last()).toBeVisible();

  await button("Search & Filters").click();
  await page.getByRole("checkbox", { name: "Biology" }).click();
  await page.getByPlaceholder("Search").fill("botany");
  await button("APPLY & SEARCH").click();
  await expect(page.getByText("Search results for 'botany'")).toBeVisible();
  await expect(page.getByText("Advanced Botany").last()).toBeVisible();
  // This text is also hidden while the list is loading, so the check comes after a result has
  // appeared.
  await expect(page.getByText("Mentoring with Ada")).toBeHidden();

  await button("Search & Filters").click();
  // Clearing takes effect at once, without another press of "APPLY & SEARCH".
  await button("Clear").click();
  await expect(page.getByText("Search results for 'botany'")).toBeHidden();
  await expect(page.getByText("Reading the Weather").last()).toBeVisible();
});

test("each section of a list has a link to all its products, which can be filtered by category", async ({
  app,
  school,
  page,
}) => {
  school.scene("narrowed-lists");
  await app.open();
  const title = page.getByText("Courses (16)");
  await expect(title).toBeVisible();
  await page.locator(':text-is("View All"):right-of(:text("Courses (16)"))').first().click();
  await expect(page.getByText("Reading the Weather").last()).toBeVisible();
  const category = page.getByText("Living things").last();
  await category.click();
  await expect(page.getByText("Field Biology").last()).toBeVisible();
  await expect(page.getByText("Reading the Weather").last()).toBeHidden();
  // A second click on the same category removes the filter.
  await category.click();
  await expect(page.getByText("Reading the Weather").last()).toBeVisible();
});
