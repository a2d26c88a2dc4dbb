/*
 * Opens five links whose server request stays unanswered and checks that each page still offers a
 * way back to the Learn tab.
 */
import { follow } from "./device";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

test("a page can be left while the server doesn't respond", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  const learn = page.getByRole("tab", { name: "Learn" });
  await expect(learn).toBeVisible();
  const silent = {
    segments: "/learner/v11/segment",
    "account/profile-fields": "/learner/v8/profile_attributes",
    subscriptions: "/learner/v11/subscriptions",
    "newsfeed/which-cloud-is-this": "/learner/v10/post/look_by_slug",
    "field-astronomy": "/learner/v17/courses",
  };
  for (const [path, request] of Object.entries(silent)) {
    school.fault({ kind: "silent", path: request });
    // The wait starts before the link is opened, because a request that was sent earlier would be
    // missed. Awaiting it below ensures that the page is left while its request is still pending.
    const asked = page.waitForRequest((sent) => sent.url().includes(request));
    await follow(app, `${school.settings.WEB_URL}/learn/${path}`);
    await asked;
    await page.getByRole("button", { name: "Go Back" }).last().click();
    await expect(learn).toBeInViewport();
  }
});
