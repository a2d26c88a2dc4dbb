import { openSignedIn } from "./learner";
import { expect, test } from "./support";

test("a test is taken from its page, which then shows the new attempt", async ({ app, school }) => {
  const { page } = app;
  await openSignedIn(app, school);
  const link = `${school.settings.WEB_URL}/learn/cells-practice`;
  await app.open(`/?launchLink=${encodeURIComponent(link)}`);
  await page.getByRole("button", { name: "RETAKE QUIZ" }).first().click();
  const paper = page.frameLocator("iframe");
  await paper.getByRole("button", { name: "The nucleus" }).click();
  await paper.getByRole("button", { name: "Submit test" }).click();
  await expect(paper.getByText("2 of 40")).toBeVisible();
  await paper.getByRole("button", { name: "Back to the app" }).click();
  await expect(page.getByText("Latest Attempt (Retakes 3 of 3)")).toBeVisible();
  await expect(page.getByText("2.00 of 40")).toBeVisible();
});
