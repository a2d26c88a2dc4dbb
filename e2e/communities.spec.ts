/*
 * Drives the community pages in a browser against a sample school, and checks what becomes of
 * drafts, posts, edits and bookmarks when requests fail, come late or overlap with other changes.
 * The tests steer the school through `school.fault`, which makes chosen requests fail, and through
 * `school.data()`, whose records they change in place to imitate another client. `holdBack` keeps
 * a request waiting until the function it returned is called. A fault or a hold has to be in place
 * before the press that sends its request, and the checks that count posts or requests come after
 * a visible sign that the app has finished.
 */
import type { SampleSchool } from "../sample-school/index";
import { follow, holdBack, visit } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, expectMessage, test } from "./support";

/**
 * The returned locators are looked up anew at each use, so those of an earlier call still work
 * after the form was opened again. `exact` is needed because a name otherwise matches as a part
 * and in any case: "POST" would also match "Next post".
 */
async function openForm(app: App, school: SampleSchool) {
  const { page } = app;
  await visit(app, school, "communities/night-sky-watchers");
  await page.getByRole("button", { name: "CREATE" }).click();
  return {
    title: page.getByRole("textbox", { name: "Title" }),
    body: page.frameLocator("iframe").getByRole("textbox"),
    post: page.getByRole("button", { name: "POST", exact: true }),
  };
}

/**
 * Leaves the form filled in but unsent, so that a test can set up a fault, a hold or changed data
 * before it presses `post`. The text is typed on the keyboard and goes wherever the focus is, so
 * the click into the body has to come right before it.
 */
async function writePost(app: App, school: SampleSchool, title: string, text: string) {
  await openSignedIn(app, school);
  const form = await openForm(app, school);
  await form.title.fill(title);
  await form.body.click();
  await app.page.keyboard.type(text);
  return form;
}

test("a rejected post stays in its form, and is published once after a retry", async ({
  app,
  school,
  page,
}) => {
  const { body, post } = await writePost(app, school, "Look: Saturn!", "Low in the west");
  // The fault is used up by the first press, so the second one reaches the school normally.
  school.fault({ kind: "status", method: "POST", path: "/community_contents", status: 500, times: 1 });
  await post.click();
  await expect(page.getByRole("alert").first()).toBeVisible();
  await expect(body).toHaveText("Low in the west");
  await post.click();
  await expect(page.frameLocator("iframe").getByText("Low in the west")).toBeVisible();
  // The text above could also be found in the editor, which is in an iframe as well. The heading
  // tells that the post is displayed, since in the form the title is the value of a text box.
  await expect(page.getByRole("heading", { name: "Look: Saturn!" })).toBeVisible();
  await page.getByRole("button", { name: "Back" }).last().click();
  await expect(page.getByText("Look: Saturn!")).toHaveCount(1);
});

test("scripts in another learner's post don't run", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  await visit(app, school, "communities/night-sky-watchers/8111");
  // This has to come first: a count of 0 is also true of a page that hasn't loaded yet.
  await expect(page.frameLocator("iframe").getByText("Look", { exact: true })).toBeVisible();
  await expect(page.frameLocator("iframe").getByText("taken over")).toHaveCount(0);
});

test("an unsent post is restored after a restart, and a lost response doesn't publish it twice", async ({
  app,
  school,
  page,
}) => {
  const { title, body, post } = await writePost(app, school, "Two moons", "One was a lamp");
  // The response is lost, and the request that looks for the new post fails, too. So after its restart, the app doesn't
  // know whether the post was stored.
  school.fault({ kind: "half", method: "POST", path: "/community_contents", times: 1 });
  school.fault({ kind: "status", method: "GET", path: "/community_contents", times: 1 });
  await post.click();
  await expect(page.getByRole("alert").first()).toBeVisible();
  // Visits the page anew, so the title and the text can't come from the form that was open before.
  await openForm(app, school);
  await expect(title).toHaveValue("Two moons");
  await expect(body).toHaveText("One was a lamp");
  await post.click();
  await expect(page.getByRole("heading", { name: "Two moons" })).toBeVisible();
  // Counts in the school's own data, where a second copy would show up even if the page displayed
  // just one.
  expect(school.data().communityPosts.list.filter((one) => one.title === "Two moons")).toHaveLength(1);

  await openForm(app, school);
  await expect(title).toHaveValue("");
});

test("a learner who was removed from a community can join again, and their draft is restored", async ({
  app,
  school,
  page,
}) => {
  const { title, post } = await writePost(app, school, "A ring of light", "It was a street lamp");
  // The form is already open at this point, so the app learns of the removal only from the
  // response to its post.
  delete school.data().communities[0].members[101];
  await post.click();
  await expect(page.getByText("Join the community to write here.")).toBeVisible();
  const join = page.getByRole("button", { name: "JOIN COMMUNITY" });
  // One press of Escape may not be enough to get back to the community, so it is repeated until
  // the button appears. The short timeout lets the next press follow after half a second instead
  // of after the default wait.
  await expect(async () => {
    await page.keyboard.press("Escape");
    await expect(join).toBeVisible({ timeout: 500 });
  }).toPass();
  await join.click();
  await page.getByRole("button", { name: "CREATE" }).click();
  await expect(title).toHaveValue("A ring of light");
  await post.click();
  await expect(page.getByRole("heading", { name: "A ring of light" })).toBeVisible();
});

test("an unsent edit is discarded if the post was changed on the web", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  const title = page.getByRole("textbox", { name: "Title" });
  // Leaves whatever is open by visiting the post again, without sending the edit, and then opens
  // the form for it.
  const edit = async () => {
    await visit(app, school, "communities/night-sky-watchers/8120");
    await page.getByRole("button", { name: "More" }).click();
    await page.getByText("Edit", { exact: true }).click();
  };
  await edit();
  await title.fill("Half a title");
  await edit();
  // Shows that a draft survives while the post is unchanged. Without this step, the last check of
  // the title would also pass if drafts were never kept.
  await expect(title).toHaveValue("Half a title");
  const post = school.data().communityPosts.list.find(({ id }) => id === 8120);
  // Changes the school's record in place. If the post weren't found, the change would go to a
  // throwaway object and the next check of the title would fail.
  Object.assign(post ?? {}, { title: "Written on the web" });
  await edit();
  await expect(title).toHaveValue("Written on the web");

  // An update always sends the whole post, including its image and attachment.
  await page.getByRole("button", { name: "UPDATE POST" }).click();
  await expect(page.getByRole("heading", { name: "Written on the web" })).toBeVisible();
  const [{ body }] = school.requests({ method: "PATCH", path: "/community_contents" });
  // `expect.anything()` accepts every value but null and undefined, so this fails if the image or
  // the attachment is left out or cleared.
  expect(body).toMatchObject({
    community_post: {
      title: "Written on the web",
      featured_image: expect.anything(),
      attachment_url: expect.anything(),
    },
  });
});

test("a post is still sent after its form is closed, and the reopened form shows it as pending", async ({
  app,
  school,
  page,
}) => {
  const { post } = await writePost(app, school, "A slow moon", "It takes its time");
  // Limited to POST, so that other requests to the same address still get their responses while
  // the new post waits.
  const letGo = await holdBack(page, "**/community_contents*", "POST");
  await post.click();
  const create = page.getByRole("button", { name: "CREATE" });
  await expect(async () => {
    await page.keyboard.press("Escape");
    await expect(create).toBeVisible({ timeout: 500 });
  }).toPass();
  await create.click();
  await expect(page.getByRole("textbox", { name: "Title" })).toHaveValue("A slow moon");
  letGo();
  await expect(page.getByRole("heading", { name: "A slow moon" })).toBeVisible();
  const { list } = school.data().communityPosts;
  // The form was closed and reopened while the request was waiting, and neither may have sent the
  // post a second time.
  expect(list.filter(({ title }) => title === "A slow moon")).toHaveLength(1);
});

// Makes two tests that must end with the same text: one learner has a list without entries, the
// other's school has the setting switched off. An undefined address leaves the choice of learner
// to `openSignedIn`.
for (const [who, address, is_newsfeed_migrated] of [
  ["who keeps no post", "odd@lumen.school", true],
  ["whose school has no such list", undefined, false],
] as const)
  test(`an empty list of bookmarks is shown to a learner ${who}`, async ({ app, school, page }) => {
    Object.assign(school.data().configurations.get(7)?.school_config ?? {}, { is_newsfeed_migrated });
    await openSignedIn(app, school, address);
    await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
    await follow(app, `${school.settings.WEB_URL}/learn/communities/bookmarks`);
    await expect(page.getByText("No bookmarks added")).toBeVisible();
  });

test("a post stays visible and keeps its text while it is reloaded for editing", async ({
  app,
  school,
  page,
}) => {
  const post = school.data().communityPosts.list.find(({ id }) => id === 8120);
  // `String.raw` keeps the backslashes that delimit the formula. The `<` before `b` is not
  // escaped: read as plain HTML, it would begin a tag that swallows the word "alone".
  Object.assign(post ?? {}, { published_content: String.raw`<p>For \(a<b\) alone</p>` });
  await openSignedIn(app, school);
  await visit(app, school, "communities/night-sky-watchers/8120");
  // The formula is rendered as separate elements, so only the word after it can be found as text.
  const text = page.frameLocator("iframe").getByText("alone");
  await expect(text).toBeVisible();
  // Set up only now, because the post's first display needs the same request.
  const letGo = await holdBack(page, "**/community_contents/8120*", "GET");
  // Starts to listen before the click. If it started afterwards, the request could already have
  // gone out and the wait would never end.
  const asked = page.waitForRequest("**/community_contents/8120*");
  await page.getByRole("button", { name: "More" }).click();
  await page.getByText("Edit", { exact: true }).click();
  await asked;
  await expect(page.getByText("Edit", { exact: true })).toBeHidden();
  // The response is still held back here, so the progress bar and the old text have to be visible
  // together.
  await expect(page.getByRole("progressbar")).toBeVisible();
  await expect(text).toBeVisible();
  letGo();
  await page.frameLocator("iframe").getByRole("textbox").click();
  // The click may put the cursor anywhere in the text. End moves it behind "alone", so that the
  // result is "alone!".
  await page.keyboard.press("End");
  await page.keyboard.type("!");
  await page.getByRole("button", { name: "UPDATE POST" }).click();
  await expect(page.frameLocator("iframe").getByText("alone!")).toBeVisible();
});

test("repeated presses open only the next post, and show no message", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  await visit(app, school, "communities/night-sky-watchers/8119");
  const letGo = await holdBack(page, "**/fetch_consecutive_post*");
  const next = page.getByRole("button", { name: "Next post" });
  await next.click();
  await next.click();
  letGo();
  await expect(page.getByRole("heading", { name: "Q&A with the observatory" })).toBeVisible();
  // Looks once, without retrying: an assertion that retries would also pass if a message appeared
  // and then went away.
  expect(await page.getByText("Too many HTTP requests").count()).toBe(0);
});

test("the list of bookmarks includes a post that was bookmarked on the web in the meantime", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  const open = (path: string) => follow(app, `${school.settings.WEB_URL}/learn/communities${path}`);
  await open("/bookmarks");
  // The list has to be loaded once before the new bookmark is added, so that the second opening is
  // a refresh of a known list.
  await expect(page.getByRole("button", { name: "Remove bookmark" }).first()).toBeVisible();
  await open("");
  const { entries } = school.data().notebooks;
  const kept = entries.find(({ user_id, product_type }) => user_id === 101 && product_type === 3);
  // Copies one of the learner's bookmarks, so the new entry has all the fields of a real one, and
  // puts it at the front, where the first page has to show it.
  if (kept) entries.unshift({ ...kept, id: 53_999, post_id: 8119 });
  // The refreshed first page arrives after the list has requested its second page.
  const letGo = await holdBack(page, /notebooks\?product_type=3&school_id/);
  const further = page.waitForResponse(/notebooks\?product_type=3&page=2/);
  await open("/bookmarks");
  await further;
  letGo();
  await expect(page.getByRole("link", { name: "Four questions about eyepieces" })).toBeVisible();
  // `nth` counts from 0, so at least nine bookmarks must be in the list after the late first page
  // was merged. They needn't be scrolled into view.
  await expect(page.getByRole("button", { name: "Remove bookmark" }).nth(8)).toBeAttached();
});

test("deleting a post doesn't close the next post, which was opened in the meantime", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await visit(app, school, "communities/night-sky-watchers/8119");
  const letGo = await holdBack(page, "**/community_contents/8119*", "DELETE");
  await page.getByRole("button", { name: "More" }).click();
  await page.getByText("Delete", { exact: true }).click();
  await page.getByText("YES, DELETE").click();
  await page.getByRole("button", { name: "Next post" }).click();
  const next = page.getByRole("heading", { name: "Q&A with the observatory" });
  // The next post has to be open before the deletion is let go, or the two wouldn't overlap.
  await expect(next).toBeVisible();
  letGo();
  await expectMessage(page, "Post deleted successfully");
  // Checked again after the message, because it is the completed deletion that could close the
  // wrong page.
  await expect(next).toBeVisible();
});
