import { visit } from "./device";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

test("a course that a held bundle contains is open when it is found by a search, and without a network", async ({
  app,
  school,
  page,
}) => {
  const lesson = page.getByRole("button", { name: /Moths and What They Visit/ }).first();
  const offer = page.getByRole("button", { name: "BUY NOW" }).filter({ visible: true });
  await openSignedIn(app, school);
  await visit(app, school, "global-search");
  await page.getByPlaceholder("Search").fill("botany");
  await page.getByPlaceholder("Search").press("Enter");
  await page.getByText("Advanced Botany").last().click();
  await lesson.click();
  await expect(page.getByText("Moths and What They Visit").first()).toBeVisible();
  await expect(offer).toHaveCount(0);

  await school.close();
  await page.addInitScript(() => Object.defineProperty(navigator, "onLine", { get: () => false }));
  await app.open();
  await page.getByRole("tab", { name: "Explore" }).click();
  await page.getByText("Advanced Botany").filter({ visible: true }).first().click();
  await expect(lesson).toBeVisible();
  await expect(offer).toHaveCount(0);
});

test("a course that the learner has bought is open inside a bundle that they don't hold", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school, "buyer@lumen.school");
  await visit(app, school, "home/sky-and-weather");
  await page.getByText("Field Astronomy").first().click();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await page.getByText("North", { exact: true }).click();
  await page.getByRole("button", { name: /North: Finding it/ }).click();
  await expect(page.getByRole("button", { name: "Play", exact: true })).toBeVisible();
  await expect(page.getByRole("button", { name: /BUY/ }).filter({ visible: true })).toHaveCount(0);
});

test("an overdue instalment is what the learner is asked for", async ({ app, school, page }) => {
  await openSignedIn(app, school, "buyer@lumen.school");
  await visit(app, school, "home/field-biology/section/1/lesson/1");
  await page.getByRole("button", { name: "Pay Now" }).click();
  await expect(page.getByText("Instalment 2 of 3")).toBeVisible();
  await expect(page.getByText("₹ 1475").first()).toBeVisible();
});

test("a course whose time is over is renewed from the learner's list, and open again", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Learn" }).click();
  await page.getByRole("link", { name: "Drawing from Nature" }).click();
  await page.getByRole("button", { name: "RENEW NOW" }).click();
  await expect(page.getByText("Another year")).toBeVisible();
  await expect(page.getByText("₹ 1062")).toHaveCount(2);
  await page.getByRole("button", { name: "PAY SECURELY" }).click();
  await page.getByRole("button", { name: "START LEARNING" }).click();
  await expect(page.getByRole("button", { name: "Play", exact: true })).toBeVisible();
});
