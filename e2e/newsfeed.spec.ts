/*
 * Checks the newsfeed and what hangs on it: likes, bookmarks, videos, podcasts, quizzes and the
 * question of the day. Some tests change the school's data while the app is in use, then hold a
 * request back and watch whether the lists take in the new entry without moving what the learner
 * is looking at. The order is delicate there: the app first has to load the old list, the hold has
 * to be in place before the next request, and positions are read before that request is let go.
 */
import type { SampleSchool } from "../sample-school/index";
import { expectInFront, follow, holdBack, visit } from "./device";
import { openSignedIn, typeSignIn } from "./learner";
import { type App, expect, test } from "./support";

const like = { name: "Like" };

/**
 * Adds a copy of an existing post with its own id, slug and title at the top of the school's list,
 * as if it had just been written. Returns the post it was copied from.
 */
function publish(school: SampleSchool) {
  const { posts } = school.data();
  const moss = posts.find(({ slug }) => slug === "how-moss-drinks");
  if (!moss) throw new Error("The post is missing");
  posts.unshift({ ...moss, id: 9199, slug: "the-first-snow", title: "The first snow" });
  return moss;
}

test("a learner likes a post far down in the newsfeed and returns to the same scroll position", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Feed" }).click();
  await page.getByRole("heading", { name: "Hall Of Fame" }).waitFor();
  const post = page.getByText("A letter from the field station").first();
  // Wheel events go to whatever is under the pointer, so it has to rest on the list first.
  await page.mouse.move(200, 500);
  // Counts the attempts: 0 to 99 scroll down by 1000 pixels each, 100 to 199 scroll up again, and
  // 200 starts over.
  let moves = 0;
  await expect(async () => {
    // On a busy machine the list may render the post only after the scroll position has passed it, so the test also
    // scrolls back.
    await page.mouse.wheel(0, moves++ % 200 < 100 ? 1000 : -1000);
    // Short limits let a failed attempt end quickly, so that the next scroll follows.
    await expect(post).toBeAttached({ timeout: 100 });
    await post.scrollIntoViewIfNeeded({ timeout: 1000 });
  }).toPass({ intervals: [50] });
  await post.click();
  await expect(page.frameLocator("iframe").getByText("It begins with looking")).toBeVisible();
  await page.getByRole("button", like).last().click();
  await expect(page.getByRole("button", like).last()).toBeVisible();
  await expect
    .poll(() =>
      school.requests().filter(({ method, path }) => method === "POST" && path.includes("user_likes")),
    )
    .toHaveLength(1);
  await page.getByRole("button", { name: "Back" }).last().click();
  await expect(post).toBeInViewport();
});

test("the newsfeed is never blank while a learner scrolls it", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Feed" }).click();
  await page.getByRole("heading", { name: "Hall Of Fame" }).waitFor();
  const blankAt = await page.evaluate(async () => {
    // Climbs from the element at this point to the nearest one whose content is at least twice as
    // high as its visible part. That is the list that scrolls.
    let list = document.elementFromPoint(200, 500) as Element;
    while (list.scrollHeight < 2 * list.clientHeight) list = list.parentElement as Element;
    const offsets: number[] = [];
    // Each step of 20 pixels gives the app one frame to render, about 150 steps in all. The feed
    // must be long enough to scroll 3000 pixels, or the loop never ends.
    while (list.scrollTop < 3000) {
      list.scrollTop += 20;
      await new Promise(requestAnimationFrame);
      // At a blank point of the window, the topmost element is the list's content, which is taller than the window.
      const isBlank = [200, 300, 400, 500, 600].every(
        (y) => Number(document.elementFromPoint(200, y)?.clientHeight) > window.innerHeight,
      );
      // All five heights must be blank at once, so a mere gap between two posts isn't recorded.
      if (isBlank) offsets.push(list.scrollTop);
    }
    return offsets;
  });
  expect(blankAt).toEqual([]);
});

test("a visitor who bookmarks a post is asked to sign in", async ({ app, school, page }) => {
  await visit(app, school, "newsfeed");
  await page.getByRole("button", { name: "Bookmark", exact: true }).first().click();
  await expect(page.getByRole("button", { name: "SIGN UP" })).toBeVisible();
  expect(school.requests().some(({ method, path }) => method === "POST" && path.includes("notebooks"))).toBe(
    false,
  );
});

test("a visitor who opens the video of a post gets there after signing in", async ({ app, school, page }) => {
  // The visitor comes twice. Escape must lead to the store and not leave them stuck at the request
  // to sign in, and on the second visit they sign in.
  const open = () => visit(app, school, "newsfeed/ninety-seconds-by-the-stream");
  const signIn = page.getByRole("button", { name: "SIGN IN" });
  await open();
  await signIn.first().waitFor();
  await page.keyboard.press("Escape");
  await expectInFront(app, "store");
  await open();
  await signIn.first().click();
  await typeSignIn(page);
  await expectInFront(app, "newsfeedEmbedPlayer");
});

test("a like on a lesson in a playlist also appears on the page of its section", async ({
  app,
  school,
  page,
}) => {
  school.scene("course-playlists");
  await openSignedIn(app, school);
  await visit(app, school, "newsfeed/playlists");
  // Without exact, the name would also match Like 1, which is what the button is called after the
  // press.
  const like = page.getByRole("button", { name: "Like", exact: true });
  await page.getByText("Popular").waitFor();
  await like.first().click();
  await page.getByText("VIEW ALL").first().click();
  await page.getByText("Looking (10)").waitFor();
  await expect(page.getByRole("button", { name: "Like 1", exact: true }).last()).toBeVisible();
});

test("a podcast starts automatically and lists its other episodes", async ({ app, school, page }) => {
  school.scene("course-playlists");
  await openSignedIn(app, school);
  await visit(app, school, "newsfeed/podcasts");
  await page.getByText("Episode: Tides").last().click();
  await page.getByRole("button", { name: "Up Next" }).click();
  await page.getByRole("button", { name: "Episode: Depth" }).click();
  await expect(page.getByText("Up Next")).toHaveCount(1);
  await expect(page.getByRole("button", { name: "Pause" })).toBeVisible();
  await expect(page.getByText("Episode: Depth").last()).toBeVisible();
});

test("a learner enrols in a free course to take its quiz, and returns to the post", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await visit(app, school, "newsfeed/which-cloud-is-this");
  const take = page.getByRole("button", { name: "TAKE QUIZ" }).last();
  await take.click();
  await page.getByRole("button", { name: "PAY SECURELY" }).click();
  await page.getByText("Payment Successful").waitFor();
  await page.goBack();
  // The same button led to the checkout before. Now that the learner is enrolled, it must start
  // the quiz.
  await take.click();
  await expect(page.frameLocator("iframe").last().getByText("Question 1 of 20")).toBeVisible();
});

/** Answers the question of an earlier day. Returns the question, and the button that opens its explanation. */
async function answerQuestion(app: App, school: SampleSchool) {
  const { page } = app;
  school.scene("calendar-details");
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Feed" }).click();
  await page.getByRole("heading", { name: "Hall Of Fame" }).waitFor();
  await page.getByText("Question of the day").first().click();
  await page
    .getByRole("tab", { name: /\d\d \w+/ })
    .nth(1)
    .click();
  // Locators are looked up anew at each use, so the returned ones still work after the learner has
  // gone to another page and back.
  const question = page.frameLocator("iframe").last();
  await question.getByText("They take in green light").click();
  const explain = page.getByRole("button", { name: "VIEW EXPLANATION" }).last();
  await expect(explain).toBeVisible();
  return { question, explain };
}

test("an answered question is still there after its explanation was opened", async ({
  app,
  school,
  page,
}) => {
  const { question, explain } = await answerQuestion(app, school);
  await explain.click();
  await page.getByText("Answer Explanation").waitFor();
  await page.goBack();
  await expect(question.getByText("75%")).toBeVisible();
});

test("an explanation that failed to load can be loaded again", async ({ app, school, page }) => {
  const { explain } = await answerQuestion(app, school);
  // The bookmarks fail after the post, and their error must not replace the one of the post.
  const bookmarks = "**/learner/v9/notebooks?*";
  // Holding the bookmarks back fixes the order of the two errors. Each fault applies once, so the
  // requests after Try Again can succeed.
  const failBookmarks = await holdBack(page, bookmarks);
  school.fault({ kind: "status", path: "/look_by_slug", status: 500, times: 1 });
  school.fault({ kind: "status", path: "/learner/v9/notebooks", status: 500, times: 1 });
  await explain.click();
  const again = page.getByRole("button", { name: "Try Again" });
  await expect(again).toBeVisible();
  // The wait begins before the request is let go, or the response could arrive unnoticed.
  const failed = page.waitForResponse(bookmarks);
  failBookmarks();
  await failed;
  await again.click();
  await expect(page.getByText("Answer Explanation")).toBeVisible();
});

test("selecting a day in the calendar shows the question of that day", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Feed" }).click();
  await page.getByRole("heading", { name: "Hall Of Fame" }).waitFor();
  await page.getByText("Question of the day").first().click();
  const tab = page.getByRole("tab", { name: /\d\d \w+/ }).nth(4);
  // A tab that reads 07 MAR gives the day 07 and the month MAR.
  const [day, month] = (await tab.innerText()).split(" ");
  await page.getByRole("button", { name: "Jump to Date" }).click();
  const shown = page.getByText(/^[A-Z][a-z]+ \d{4}$/);
  // The calendar may show the month after the one of the tab, as when the tab is for 30 April and
  // the caption says May. The test then goes back by one month, so the tab must not lie further
  // back than that.
  if (!(await shown.innerText()).toUpperCase().startsWith(month))
    await page.getByRole("button", { name: "Previous" }).click();
  // Number drops the leading zero, so 07 MAR looks for a name that starts with 7 MAR, in capitals
  // or not. The anchor keeps 17 and 27 out.
  await page.getByRole("button", { name: new RegExp(`^${Number(day)} ${month}`, "i") }).click();
  await page.getByText("SELECT", { exact: true }).click();
  await expect(page.getByRole("tab", { selected: true, name: `${day} ${month}` })).toBeVisible();
  await expect(page.getByText("Question 37")).toBeInViewport({ ratio: 1 });
});

test("a vote is kept on the screen and can't be repeated if its response is lost", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await visit(app, school, "newsfeed/question-41");
  const frame = page.frameLocator("iframe").last();
  const option = frame.locator(".option").first();
  await option.waitFor();
  // The vote reaches the school, but its response is cut off. The app sees only a failed request,
  // and must still keep the question answered.
  school.fault({ kind: "half", method: "PATCH", path: "/learner/v10/post", times: 1 });
  const lost = page.waitForEvent("requestfailed", (request) => request.method() === "PATCH");
  await option.click();
  await lost;
  await page.waitForTimeout(300); // long enough for an unwanted re-render of the page
  await expect(frame.locator(".answered")).toHaveCount(1);
  await expect(frame.getByRole("checkbox").last()).toBeDisabled();
  await expect(page.getByRole("button", { name: "VIEW EXPLANATION" })).toBeEnabled();
});

test("new posts and bookmarks from other devices appear when the lists are opened again", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  const feed = page.getByRole("tab", { name: "Feed" });
  const bookmarks = page.getByRole("button", { name: "Bookmarks" }).last();
  await feed.click();
  await expect(page.getByText("How moss drinks").first()).toBeVisible();
  await bookmarks.click();
  await expect(page.getByText("No bookmarks added")).toBeVisible();
  await page.getByRole("button", { name: "Back" }).last().click();

  // Both lists have been loaded by now, so what the app has shown so far lacks the changes that
  // follow.
  const moss = publish(school);
  const { notebooks } = school.data();
  // The copied entry gets a new id and points to the moss post. Type 2 is the one that the list of
  // bookmarks asks for.
  notebooks.entries.unshift({ ...notebooks.entries[0], id: 53_999, product_type: 2, post_id: moss.id });
  await bookmarks.click();
  await expect(page.getByRole("button", { name: "Remove bookmark" })).toHaveCount(1);
  await app.open();
  await feed.click();
  await expect(page.getByText("The first snow").first()).toBeVisible();
});

/** Opens a long list of bookmarks that lacks the newest one. Returns a function that lets the newer list arrive. */
async function openOldBookmarks(app: App, school: SampleSchool) {
  const { page } = app;
  school.scene("many-bookmarks");
  await openSignedIn(app, school);
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  const open = (path: string) => follow(app, `${school.settings.WEB_URL}/learn/newsfeed${path}`);
  // The first visit lets the app load the list, so the second has old rows to show while the
  // renewed first page is held back.
  await open("/bookmarks");
  await expect(page.getByRole("button", { name: "Remove bookmark" }).first()).toBeVisible();
  await open("");
  publish(school);
  const { notebooks } = school.data();
  const kept = notebooks.entries.find(({ user_id, product_type }) => user_id === 101 && product_type === 2);
  if (!kept) throw new Error("There is no bookmark");
  notebooks.entries.unshift({ ...kept, id: 53_999, post_id: 9199 });
  // The first page's query continues with school_id and the second's with page=2, so only the
  // first is held back.
  const first = /notebooks\?product_type=2&school_id/;
  const letGo = await holdBack(page, first);
  const further = page.waitForResponse(/notebooks\?product_type=2&page=2/);
  await open("/bookmarks");
  await further;
  // Resolves only when the new first page has arrived, so callers can check the list after it.
  return async () => {
    const renewed = page.waitForResponse(first);
    letGo();
    await renewed;
  };
}

test("a post that was bookmarked on the web appears after the list has already requested its second page", async ({
  app,
  school,
  page,
}) => {
  const renew = await openOldBookmarks(app, school);
  await renew();
  await expect(page.getByText("The first snow").last()).toBeInViewport();
});

test("a post that was bookmarked on the web doesn't move the rows of the second page", async ({
  app,
  school,
  page,
}) => {
  const renew = await openOldBookmarks(app, school);
  const letter = page.getByText("A letter from the field station").last();
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(letter).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [50] });
  const place = await letter.boundingBox();
  await renew();
  await page.waitForTimeout(300); // long enough for the list to re-render
  // Position and size must be equal to the pixel, so the list has to make up for the row inserted
  // above.
  expect(await letter.boundingBox()).toEqual(place);
});

// The distance decides what the learner is looking at: 300 pixels bring the posts to the middle,
// while 12 leave the widgets there. The text names the element that must keep its place in each
// case.
for (const [what, distance, text] of [
  ["waits above the one in the middle of the window", 300, "How moss drinks"],
  ["comes below the widgets in the middle of the window", 12, "Hall Of Fame"],
] as const)
  test(`a new post ${what}`, async ({ app, school, page }) => {
    await openSignedIn(app, school);
    const feed = page.getByRole("tab", { name: "Feed" });
    const moss = page.getByText("How moss drinks").first();
    const inView = page.getByText(text).first();
    const readPlace = async () => (await inView.boundingBox())?.y ?? 0;
    await feed.click();
    await expect(moss).toBeVisible();
    // After this restart the feed has to appear from what the app has kept, because the request
    // for posts is held back below.
    await app.open();
    publish(school);
    const letGo = await holdBack(page, /\/post\?/);
    await feed.click();
    await expect(moss).toBeAttached();
    await expect(page.getByText("Field notes").first()).toBeVisible();
    const top = await readPlace();
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, distance);
    // Scrolling down lowers y, so this waits until the wheel has taken effect. A place read too
    // early would be that of the unscrolled list.
    await expect.poll(readPlace).toBeLessThan(top);
    const place = await readPlace();
    letGo();
    await expect(page.getByText("The first snow").first()).toBeAttached();
    // A difference of less than two pixels is accepted, and the poll gives the list time to
    // correct its position.
    await expect.poll(async () => Math.abs((await readPlace()) - place)).toBeLessThan(2);
  });

test("the newsfeed stays at its widgets when a category is selected or cleared", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Feed" }).click();
  const moss = page.getByText("How moss drinks").first();
  const category = page.getByText("Learners' stories").first();
  await expect(moss).toBeVisible();
  await category.click();
  await expect(moss).toBeHidden();
  await expect(page.getByText("You're All Caught Up")).toBeAttached();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 12);
  // A second press on the selected category clears it, and the full list returns.
  await category.click();
  await expect(moss).toBeVisible();
  await expect(category).toBeInViewport();
});

test("a new bookmark isn't shown as the only one if the list of bookmarks fails to load", async ({
  app,
  school,
  page,
}) => {
  school.scene("many-bookmarks");
  await openSignedIn(app, school);
  await visit(app, school, "newsfeed/question-41");
  await page.getByRole("button", { name: "Bookmark", exact: true }).first().click();
  // The new bookmark is saved before the list is opened, so the app may know this one entry when
  // the request for the list fails.
  await expect.poll(() => school.requests({ method: "POST", path: "/notebooks" })).toHaveLength(1);
  school.fault({ kind: "status", method: "GET", path: "/notebooks", status: 500, times: 1 });
  await follow(app, `${school.settings.WEB_URL}/learn/newsfeed/bookmarks`);
  await page.getByRole("button", { name: "Try Again" }).click();
  // A second button proves that the whole list was loaded and not just the new entry.
  await expect(page.getByRole("button", { name: "Remove bookmark" }).nth(1)).toBeVisible();
});

test("a press just above a small link opens the link, and a press on the card below opens the card", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await visit(app, school, "newsfeed");
  const link = page.getByRole("link", { name: "View All", exact: true }).first();
  await expect(page.getByText("Tomás").first()).toBeVisible();
  const box = await link.boundingBox();
  if (!box) throw new Error("The link is not visible");
  // This point is 12 pixels above the visible box and must still count as the link, while 15
  // pixels below the box belongs to the card. The box is measured once for both presses, so the
  // feed must be at the same place after Escape.
  await page.mouse.click(box.x + box.width / 2, box.y - 12);
  await expectInFront(app, "newsfeedPosts");
  await page.keyboard.press("Escape");
  await expectInFront(app, "newsfeed");
  await page.mouse.click(box.x + box.width / 2, box.y + box.height + 15);
  await expectInFront(app, "newsfeedPostDetails");
});
