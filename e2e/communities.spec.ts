import { openSignedIn } from "./learner";
import { expect, test } from "./support";

test("a post that the school refuses at first stays in its form, and is there once", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  const link = `${school.settings.WEB_URL}/learn/communities/night-sky-watchers`;
  await app.open(`/?launchLink=${encodeURIComponent(link)}`);
  await page.getByRole("button", { name: "CREATE" }).click();
  await page.getByRole("textbox", { name: "Title" }).fill("Look: Saturn!");
  const body = page.frameLocator("iframe").getByRole("textbox");
  await body.click();
  await page.keyboard.type("Low in the west");
  school.fault({ kind: "status", method: "POST", path: "/community_contents", status: 500, times: 1 });
  const post = page.getByRole("button", { name: "POST", exact: true });
  await post.click();
  await expect(page.getByRole("alert").first()).toBeVisible();
  await expect(body).toHaveText("Low in the west");
  await post.click();
  await expect(page.frameLocator("iframe").getByText("Low in the west")).toBeVisible();
  await expect(page.getByRole("heading", { name: "Look: Saturn!" })).toBeVisible();
  await page.getByRole("button", { name: "Back" }).last().click();
  await expect(page.getByText("Look: Saturn!")).toHaveCount(1);
});

test("nothing that another learner wrote runs", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  const link = `${school.settings.WEB_URL}/learn/communities/night-sky-watchers/8111`;
  await app.open(`/?launchLink=${encodeURIComponent(link)}`);
  await expect(page.frameLocator("iframe").getByText("Look", { exact: true })).toBeVisible();
  await expect(page.frameLocator("iframe").getByText("taken over")).toHaveCount(0);
});
