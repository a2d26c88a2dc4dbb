import { demoPassword } from "../sample-school/account/data";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

test("a product opens from the store on the page that offers it, and leads back", async ({ app, school }) => {
  const { page } = app;
  await openSignedIn(app, school);
  await page.getByText("Explore", { exact: true }).click();
  await page.getByText("Sky and Weather").first().click();
  await expect(page.getByRole("button", { name: "BUY BUNDLE" })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole("button", { name: "BUY BUNDLE" })).toBeHidden();
  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");
});

test("a visitor who wants a free bundle signs in and is enrolled without asking again", async ({
  app,
  school,
}) => {
  const { page } = app;
  const link = `${school.settings.WEB_URL}/learn/first-steps`;
  await app.open(`/?launchLink=${encodeURIComponent(link)}`);
  await page.getByRole("button", { name: "Enroll Now" }).click();
  await page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await page.getByRole("textbox", { name: "Email" }).fill("learner@lumen.school");
  await page.getByRole("textbox", { name: "Password" }).fill(demoPassword);
  await page.getByRole("textbox", { name: "Password" }).press("Enter");
  await expect.poll(() => school.requests({ method: "PATCH", path: "/courses/4003" }).length).toBe(1);
  await expect(page.getByText("First Steps").first()).toBeVisible();
  await expect(page.getByRole("button", { name: "Enroll Now" })).toBeHidden();
});
