/*
 * Goes through the lesson page as a learner uses it: where a video starts, which row of the
 * syllabus is in view, notes, bookmarks, locked lessons, window sizes and full screen. The tests
 * open lessons by address, act through roles and visible texts, and compare the position in a
 * video with a range of seconds. Held or changed responses, single faults and skipped time bring
 * about situations that otherwise depend on luck. Where the screen can't prove the result, a test
 * reads the data or the requests of the sample school.
 */
import { expectInFront, follow, holdBack, passTime, visit } from "./device";
import { openSignedIn, typeSignIn } from "./learner";
import { expect, expectMessage, test, testInHand } from "./support";

const lesson = "home/field-biology/section/10031/lesson/1003001";

test("a lesson starts from the selected chapter, and the learner opens another lesson and returns", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  const film = page.locator("video");
  const seconds = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);

  await page.getByRole("tab", { name: "Chapters" }).click();
  await page.getByRole("link", { name: "What stays" }).click();
  // The lower limit shows that the film didn't start at 0, and the upper one that it didn't start
  // at a later place. The poll covers the time until the jump has taken effect.
  await expect.poll(seconds).toBeGreaterThan(45);
  expect(await seconds()).toBeLessThan(60);

  // Documents have no chapters, so the "Chapters" tab disappears when the learner opens a document.
  await page.getByRole("tab", { name: "Lessons" }).click();
  await page.getByRole("button", { name: "What to Take Along" }).click();
  await expect(page.getByText("OPEN PDF")).toBeVisible();
  await expect(page.getByRole("tab", { name: "Chapters" })).toBeHidden();

  await page.getByRole("button", { name: "Search Syllabus" }).click();
  // The keys go to the element that has the focus, so this also requires that the search field
  // takes the focus when it opens.
  await page.keyboard.type("pond");
  await page.keyboard.press("Enter");
  await page.getByRole("button", { name: "Ten Minutes by the Pond" }).click();
  await page.getByRole("button", { name: "Play", exact: true }).click();
  // The length identifies the film: ten minutes are 600 seconds. The duration is NaN until the
  // metadata has loaded, hence the poll.
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.duration)).toBe(600);
});

// One upright and one very low window, because the space that is left for the list differs
// greatly.
for (const [width, height] of [
  [400, 800],
  [568, 320],
])
  test(`the syllabus is scrolled to the current lesson in a window of ${width} × ${height}`, async ({
    app,
    school,
    page,
  }) => {
    await page.setViewportSize({ width, height });
    school.scene("just-bought");
    await openSignedIn(app, school);
    const current = page.locator("[aria-current=true]");
    for (const path of [
      "field-astronomy/section/10029/lesson/1002027",
      "field-astronomy/section/10021/lesson/1002001",
      "kitchen-chemistry/section/10072/lesson/1007200",
    ]) {
      await visit(app, school, `home/${path}`);
      // A ratio of 1 requires the whole row to be in view, not just an edge of it.
      await expect(current).toBeInViewport({ ratio: 1 });
    }
    const pressed = page.getByRole("button", { name: "Experiment 196" });
    const before = await pressed.boundingBox();
    await pressed.click();
    await expect(pressed).toHaveAttribute("aria-current", "true");
    // The row must keep its exact place when it becomes the current one. A list that scrolls on a
    // click would move it away under the learner's finger.
    expect(await pressed.boundingBox()).toEqual(before);
  });

test("an unknown course shows a message and a way back", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  // The fault is used up by the first request, so "Try Again" gets a real answer and the button
  // goes away. What remains is the unknown course, which must still offer "Go Back".
  school.fault({ kind: "status", path: "/courses/course_ids", status: 503, times: 1 });
  await visit(app, school, "home/gone/section/1/lesson/2");
  const again = page.getByRole("button", { name: "Try Again" });
  await again.click();
  await expect(again).toBeHidden();
  await page.getByRole("button", { name: "Go Back" }).click();
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
});

test("notes about a lesson are still there at the next visit", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  await page.getByRole("tab", { name: "Bookmarks" }).click();
  await page.getByPlaceholder("Add a note here...").fill("Look at the moss again");
  await page.getByRole("button", { name: "Save note" }).click();
  // The emptied field is the sign that the note was accepted. Without this wait, the next visit
  // could begin while the note is still being saved.
  await expect(page.getByPlaceholder("Add a note here...")).toHaveValue("");
  await visit(app, school, lesson);
  await page.getByRole("tab", { name: "Bookmarks" }).click();
  await expect(page.getByText("Look at the moss again")).toBeVisible();
});

test("a visitor previews a course, signs in to enrol, and returns to the open lesson", async ({
  app,
  school,
  page,
}) => {
  await app.open();
  await page.getByText("Explore").click();
  await expect(page.getByRole("tab", { name: "Explore" })).toBeVisible();
  await follow(app, `${school.settings.WEB_URL}/learn/home/letters-and-ink/section/10111/lesson/1011001`);
  await page.getByRole("tab", { name: "More" }).click();
  await expect(page.getByText("Certificate")).toBeVisible();
  await page.getByRole("button", { name: "Enroll Now" }).click();
  await page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await typeSignIn(page);
  // Both buttons together show the result: the lesson that was open before the sign-in is back,
  // and the course is still for sale to this learner.
  await expect(page.getByRole("button", { name: "Play", exact: true })).toBeVisible();
  await expect(page.getByRole("button", { name: "BUY NOW" })).toBeVisible();
});

test("a bookmark of another lesson opens that lesson with its own notes", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  await page.getByRole("tab", { name: "More" }).click();
  await page.getByText("All Bookmarks").click();
  await page.getByText("00:00:24").click();
  await expect(page.getByRole("heading", { name: "Ten Minutes by the Pond" })).toBeVisible();
  await page.getByRole("tab", { name: "Bookmarks" }).click();
  // The list of notes must have changed along with the lesson: a bookmark of the opened lesson is
  // there, and a note from elsewhere is not.
  await expect(page.getByText("00:00:18")).toBeVisible();
  await expect(page.getByText("The wagtail comes back")).toBeHidden();
  await page.getByRole("button", { name: "Play", exact: true }).click();
  const seconds = () => page.locator("video").evaluate((video: HTMLVideoElement) => video.currentTime);
  // The bookmark is at 24 seconds. A position between 24 and 40 shows that the film started there
  // and not at 0 or at the last position of another visit.
  await expect.poll(seconds).toBeGreaterThan(24);
  expect(await seconds()).toBeLessThan(40);
});

test("bookmarks open their position in the lesson from a list that was opened by a link", async ({
  app,
  school,
  page,
}) => {
  const heading = page.getByRole("heading", { name: "Ten Minutes by the Pond" });
  await openSignedIn(app, school);
  await visit(app, school, "bookmarks?courseId=1003");
  // The second round starts from the list to which Escape has returned, so it also proves that the
  // list is still usable after the first bookmark.
  for (const time of ["00:00:24", "00:00:21"]) {
    await page.getByText(time).click();
    await expect(heading).toBeVisible();
    await page.keyboard.press("Escape");
    await expect(heading).toBeHidden();
  }
});

test("a locked lesson stays locked when a link opens it, and leads to the previous lesson", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  // The first check of the access fails, and the lesson must then show neither its content nor the
  // lock, but a message. The retry gets the real answer, which is the lock.
  school.fault({ kind: "status", path: "/courses/content_access", status: 503, times: 1 });
  await visit(app, school, "home/paper-engineering/section/10051/lesson/1005003");
  await expect(page.getByText(/could not check/)).toBeVisible();
  await page.getByRole("button", { name: "Try Again" }).click();
  await expect(page.getByText("Lesson is Locked")).toBeVisible();
  await page.getByRole("button", { name: "Go to previous lesson" }).click();
  await expect(page.getByText("OPEN PDF")).toBeVisible();
  // Opens the locked lesson from the list as well, since a click takes another way than a link
  // from outside.
  await page.getByRole("button", { name: "A Bridge" }).click();
  await expect(page.getByText("Lesson is Locked")).toBeVisible();
});

test("a video continues at the last position, also shortly after seeking", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  await visit(app, school, lesson);
  const play = page.getByRole("button", { name: "Play", exact: true });
  const seconds = () => page.locator("video").evaluate((film: HTMLVideoElement) => film.currentTime);
  await play.click();
  await page.getByRole("tab", { name: "Chapters" }).click();
  await page.getByRole("link", { name: "What moves" }).click();
  // Waits for the jump to take effect. Leaving right after it tests that the new position is kept
  // even though the film has hardly played since.
  await expect.poll(seconds).toBeGreaterThan(22);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  // The course appears under "continue learning", although no list of courses was loaded before.
  await expect(page.getByText("5 %")).toBeVisible();
  await visit(app, school, lesson);
  await play.click();
  // The film must go on from where the chapter link had led. Starting at 0 would need more than 22
  // seconds of playing to pass, and the limit of 40 rules out a position far behind it.
  await expect.poll(seconds).toBeGreaterThan(22);
  expect(await seconds()).toBeLessThan(40);
});

test("a lesson can be marked as incomplete after a late response says that it is completed", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  // The response is held back so that the menu is first built without it. "Mark As Completed"
  // proves that state, and after tell() the open menu has to change to "Mark As Incomplete".
  const tell = await holdBack(page, /learner\/v4\/stats/, "GET");
  await visit(app, school, lesson);
  await page.getByRole("button", { name: "Settings" }).click();
  await expect(page.getByRole("menuitem", { name: "Mark As Completed" })).toBeVisible();
  tell();
  await page.getByRole("menuitem", { name: "Mark As Incomplete" }).click();
  // Reads the school's data for learner 101, because the menu alone wouldn't show that the change
  // was stored. The poll allows for the time that the request takes.
  await expect.poll(() => school.data().courses.completed.get(101)).not.toContain(1003001);
});

testInHand(
  "after rotating the phone back to portrait, the list is still scrolled to the current lesson",
  async ({ app, school, page }) => {
    await openSignedIn(app, school);
    const experiment = "home/kitchen-chemistry/section/10072/lesson/1007040";
    await visit(app, school, experiment);
    const row = page.getByRole("button", { name: "Experiment 37" });
    await expect(row).toBeInViewport();
    await page.setViewportSize({ width: 800, height: 400 });
    // Makes sure that the wide layout has really replaced the list, so that the last check tests a
    // list that has come back.
    await expect(row).toBeHidden();
    await page.setViewportSize({ width: 400, height: 800 });
    await expect(row).toBeInViewport();
  },
);

testInHand(
  "rotating the phone while options are open shows the lesson in the right size",
  async ({ app, school, page }) => {
    await openSignedIn(app, school);
    await visit(app, school, lesson);
    const options = page.getByRole("button", { name: "Settings" });
    await expect(options).toBeVisible();
    await page.setViewportSize({ width: 800, height: 360 });
    await options.click();
    const choice = page.getByRole("menuitem", { name: "Go To Next Lesson" });
    await expect(choice).toBeVisible();
    await page.setViewportSize({ width: 400, height: 800 });
    await expect(page.getByRole("tab", { name: "Lessons" })).toBeVisible();
    // A scale of 1 means that the page isn't zoomed in or out after the rotation.
    await expect.poll(() => page.evaluate(() => visualViewport?.scale)).toBe(1);
    await choice.click();
    // The menu was opened before the rotation, and its choice must still work: the next lesson is
    // the document.
    await expect(page.getByText("OPEN PDF")).toBeInViewport();
  },
);

test("on a desktop, a video is shown beside the course, and full screen can be closed", async ({
  app,
  school,
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openSignedIn(app, school);
  const experiment = "home/kitchen-chemistry/section/10072/lesson/1007040";
  await visit(app, school, experiment);
  const row = page.getByRole("button", { name: "Experiment 37" });
  const note = page.getByPlaceholder("Add a note here...");
  const film = page.locator("video");
  const seconds = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  const fullScreen = page.getByRole("button", { name: "Full screen" });
  await expect(row).toBeInViewport();
  await page.getByRole("tab", { name: "Bookmarks" }).click();
  await note.fill("It fizzes");
  await page.getByRole("button", { name: "Play", exact: true }).click();
  await expect.poll(seconds).toBeGreaterThan(1);

  // The same button opens and closes full screen, so press serves both as the way in and as the
  // first of the two ways out.
  const press = async () => {
    await page.getByRole("button", { name: /controls$/ }).focus();
    await fullScreen.click();
  };
  for (const leave of [press, () => page.keyboard.press("Escape")]) {
    const before = await seconds();
    await press();
    await expect(note).toBeHidden();
    // The film must fill the window's width of 1280 pixels, not just cover the note.
    expect((await film.boundingBox())?.width).toBe(1280);
    await leave();
    // The unsaved text proves that the page beside the video was hidden and not built anew.
    await expect(note).toHaveValue("It fizzes");
    await expect(note).toBeInViewport();
    // The position must have grown during the round. A player that was created again would start
    // over and fall behind.
    expect(await seconds()).toBeGreaterThan(before);
  }
  await page.getByRole("tab", { name: "Lessons" }).click();
  await expect(row).toBeInViewport();
  // Full screen is closed by now, so here Escape leaves the lesson, whereas in the loop it closed
  // full screen only.
  await page.keyboard.press("Escape");
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
});

test("a visitor is asked to sign in before seeing the certificate", async ({ app, school, page }) => {
  // There is no sign-in before this visit, which makes the learner a visitor.
  await visit(app, school, lesson);
  await page.getByRole("tab", { name: "More" }).first().click();
  await page.getByText("Certificate", { exact: true }).click();
  await page.getByRole("button", { name: "Sign In" }).click();
  await expectInFront(app, "signin");
});

test("a bundle that loads late and disables notes doesn't hide them before the next lesson", async ({
  app,
  school,
  page,
}) => {
  const text = "Look at the moss again";
  const note = page.getByPlaceholder("Add a note here...");
  const bookmarks = page.getByRole("tab", { name: "Bookmarks" });
  await page.route("**/courses/4001*", async (route) => {
    // Delays the answer until the note is typed, which fixes the order that the test is about: the
    // bundle arrives while the learner is writing. The real response is then passed on with one
    // changed value.
    await expect(note).toHaveValue(text);
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), is_notes_enabled: false } });
  });
  // The wait starts before the page is opened, because the request may go out during loading.
  const loaded = page.waitForResponse("**/courses/4001*");
  await openSignedIn(app, school);
  await visit(app, school, "the-naturalist-s-shelf/field-biology/section/10031/lesson/1003001");
  await bookmarks.click();
  await note.fill(text);
  await loaded;
  await page.waitForTimeout(300); // long enough for the tabs to re-render
  await expect(note).toHaveValue(text);
  await page.getByRole("tab", { name: "Lessons" }).click();
  await page.getByRole("button", { name: "What to Take Along" }).click();
  // The bundle's setting takes effect with the next lesson, when no typed note can be lost from
  // view.
  await expect(bookmarks).toBeHidden();
});

test("one minute of video in a bundle earns the daily streak once", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  const place = "the-naturalist-s-shelf/field-biology/section/10031/lesson/1003004";
  await visit(app, school, `home/${place}`);
  await page.getByRole("button", { name: "Play", exact: true }).click();
  const seconds = () => page.locator("video").evaluate((film: HTMLVideoElement) => film.currentTime);
  await expect.poll(seconds).toBeGreaterThan(1);
  // Skips a minute once the film is really playing, so that the time counts as watched.
  await passTime(app, 60);
  await expectMessage(page, "Congrats, you are on a roll. Keep it going!");
  // The second minute must not earn the streak again. The film then plays on for more than 6
  // seconds, which gives a second report the time to appear among the requests.
  await passTime(app, 60);
  const before = await seconds();
  await expect.poll(seconds).toBeGreaterThan(before + 6);
  const told = school.requests({ path: "/learner/v1/batch/update_leaderboard" });
  // toMatchObject compares the length of an array too, so a second report fails the test. Further
  // properties of the body are ignored.
  expect(told.map(({ body }) => body)).toMatchObject([{ batch_id: 4001, content_id: 1003004 }]);
});
