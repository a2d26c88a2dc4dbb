/*
 * Checks which screen comes to the front when the app is handed an address of the school. The
 * tests open the app, signed in or as a visitor, pass it a link with follow or visit, and look at
 * what the learner then sees. Where Escape is pressed, the screen that it reveals shows what lay
 * beneath the linked page.
 */
import { expectInFront, follow, visit } from "./device";
import { openSignedIn, typeSignIn } from "./learner";
import { expect, test } from "./support";

test("a link to a course opens it above the dashboard, whether the app was running or not", async ({
  app,
  school,
}) => {
  const { page } = app;
  const learn = page.getByRole("tab", { name: "Learn" });
  await openSignedIn(app, school);
  await expect(learn).toBeVisible();
  await follow(app, `${school.settings.WEB_URL}/learn/field-biology`);
  await expectInFront(app, "courseDetails");
  await page.keyboard.press("Escape");
  // The tab is visible again only if the course was stacked on the dashboard and did not replace
  // it.
  await expect(learn).toBeVisible();

  await visit(app, school, "field-biology");
  await expectInFront(app, "courseDetails");
  await page.keyboard.press("Escape");
  await expect(learn).toBeVisible();
});

test("a page of the school opens with the learner's session, a foreign page doesn't", async ({
  app,
  school,
}) => {
  const { page } = app;
  const frame = page.locator("iframe");
  await openSignedIn(app, school);
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  await follow(app, `${school.settings.WEB_URL}/learn/pages/about`);
  await expect(frame).toHaveAttribute("src", /\/learn\/pages\/about\?.*&authToken=/);
  await expect(frame.contentFrame().getByRole("heading").first()).toBeVisible();
  // This address differs from the school's in one part of its path. The pattern ends right after
  // the page's name, so no query and thus no token may follow.
  await follow(app, `${school.settings.WEB_URL.replace("/site", "/probe")}/learn/pages/about`);
  await expect(frame).toHaveAttribute("src", /\/probe\/learn\/pages\/about$/);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
});

test("no link opens a page of a locked school", async ({ app, school }) => {
  const { page } = app;
  const notice = page.getByText("You can't access your contents right now, please contact admin.");
  school.scene("locked-school");
  await openSignedIn(app, school);
  await expect(notice).toBeVisible();
  await follow(app, `${school.settings.WEB_URL}/learn/field-biology`);
  await expect(notice).toBeVisible();
  await page.keyboard.press("Escape");
  // The exit question appears at the first Escape, so the link has put no page above the notice.
  await expect(page.getByText("Exit the application?")).toBeVisible();
});

test("a visitor who opens a link to the wallet is asked to sign in, or can explore the school", async ({
  app,
  school,
}) => {
  const { page } = app;
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  await app.open();
  await expect(page.getByRole("tab", { name: "Explore" })).toBeVisible();
  await follow(app, `${school.settings.WEB_URL}/learn/wallet`);
  await button("Explore").click();
  await expect(page.getByRole("tab", { name: "Explore" })).toBeVisible();
  // Explore has dismissed the request to sign in, so the link is followed again for the other
  // choice.
  await follow(app, `${school.settings.WEB_URL}/learn/wallet`);
  await button("SIGN IN").click();
  await typeSignIn(page);
  // The wallet must still be the target after signing in.
  await expect(page.getByText("AVAILABLE BALANCE")).toBeVisible();
});
