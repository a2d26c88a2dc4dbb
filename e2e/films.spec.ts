/*
 * Checks films in the sample school's lessons: when the player's code is loaded, what presses and
 * keys do, and when playback pauses. startIn signs in before it visits a lesson, and play returns
 * only when the video element itself reports that it runs. lookAt expects a running film and
 * leaves it running, so its calls can follow one another.
 */
import { follow, passTime, visit } from "./device";
import { openSignedIn, signInFirst } from "./learner";
import { type App, expect, test, testInHand } from "./support";

const lesson = {
  withLimit: "home/kitchen-chemistry/section/10071/lesson/1007001",
  withQuestions: "home/field-biology/section/10031/lesson/1003001",
  long: "home/field-biology/section/10031/lesson/1003004",
  onOffer: "home/field-astronomy/section/10021/lesson/1002001",
};
/** Starts the app in a lesson. */
const startIn = async (app: App, school: Parameters<typeof openSignedIn>[1], path: string) => {
  await openSignedIn(app, school);
  await visit(app, school, path);
};
const play = async ({ page }: App) => {
  await page.getByRole("button", { name: "Play", exact: true }).click();
  await expect(page.locator("video")).toHaveJSProperty("paused", false);
};
const isPaused = ({ page }: App) => page.locator("video").evaluate((film: HTMLVideoElement) => film.paused);

/** Presses a text that opens another page, stays there for ten minutes, and returns. */
async function lookAt(app: App, name: string) {
  await app.page.getByText(name).first().click();
  // The clock may move only after the pause. Otherwise part of the ten minutes could pass while
  // the film still plays.
  await expect.poll(() => isPaused(app), { message: `under ${name}` }).toBe(true);
  await passTime(app, 600);
  await app.page.keyboard.press("Escape");
  // Nothing presses Play here, so the film must resume by itself. The next call of lookAt depends
  // on that.
  await expect.poll(() => isPaused(app), { message: `back from ${name}` }).toBe(false);
}

test("the video player's code is loaded at the first playback, and preloaded at later starts", async ({
  app,
  school,
  page,
}) => {
  const loaded: string[] = [];
  // The listener is added before the first visit, so it also sees requests that are sent while the
  // app starts.
  page.on("request", (request) => {
    if (request.url().includes("shaka-player")) loaded.push(request.url());
  });
  await startIn(app, school, lesson.withQuestions);
  const button = page.getByRole("button", { name: "Play", exact: true });
  await expect(button).toBeVisible();
  expect(loaded).toEqual([]);
  await play(app);
  expect(loaded).not.toEqual([]);
  // The listener keeps adding to this same array, so it is emptied in place.
  loaded.length = 0;
  await startIn(app, school, lesson.withQuestions);
  await expect(button).toBeVisible();
  // Nobody has pressed Play since this start, so these requests can only come from preloading.
  await expect.poll(() => loaded.length).toBeGreaterThan(0);
});

test("a press just below the back arrow of a video doesn't close the lesson", async ({
  app,
  school,
  page,
}) => {
  await startIn(app, school, lesson.withQuestions);
  const arrow = await page.getByRole("button", { name: "Go Back" }).boundingBox();
  if (!arrow) throw new Error("The back arrow is not visible");
  // The point lies 20 pixels below the arrow's lower edge, halfway across its width. If the press
  // closed the lesson, play would find no Play button and the test would fail.
  await page.mouse.click(arrow.x + arrow.width / 2, arrow.y + arrow.height + 20);
  await play(app);
});

testInHand("the back arrow works while the school's notice covers it", async ({ app, school, page }) => {
  await signInFirst(app, school, "learner@lumen.school");
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  await visit(app, school, lesson.long);
  await expect(page.getByRole("status")).toContainText("Lumen Academy");
  // With "force", the tap doesn't wait until the notice has disappeared.
  await page.getByRole("button", { name: "Go Back" }).tap({ force: true });
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
});

testInHand("a tap on a playing video shows the controls and presses none", async ({ app, school, page }) => {
  await startIn(app, school, lesson.long);
  await play(app);
  await expect(page.getByRole("button", { name: "Show controls" })).toBeVisible();
  // With "force", Playwright doesn't check that the video itself receives the tap, so an element
  // that lies above it may take it.
  await page.locator("video").tap({ force: true });
  await expect(page.getByRole("button", { name: "Hide controls" })).toBeVisible();
  expect(await isPaused(app)).toBe(false);
});

test("a video pauses while a page of its course covers it, and that time doesn't count as watch time", async ({
  app,
  school,
  page,
}) => {
  await startIn(app, school, lesson.withLimit);
  await play(app);
  await page.getByRole("tab", { name: "More" }).click();
  const pages = ["All discussions", "All Bookmarks", "FAQs", "Certificate", "WRITE A REVIEW"];
  for (const name of pages) await lookAt(app, name);

  type Report = { eventProperties: { timeWatched: number } }[];
  // Each request to the playtime service carries a list of reports, so the lists are flattened
  // before their times are added up.
  const watched = () =>
    school
      .requests()
      .filter(({ service }) => service === "playtime")
      .flatMap(({ body }) => body as Report)
      .reduce((sum, { eventProperties }) => sum + eventProperties.timeWatched, 0);
  // Without this wait, the upper limit below would also hold if no report had arrived at all.
  await expect.poll(watched).toBeGreaterThan(0);
  // The five pages cover the film for 5 * 600 = 3000 seconds. Even a single page whose 600 seconds
  // were counted would exceed the limit of 300.
  expect(watched()).toBeLessThan(300);
});

test("a video pauses while a question's replies, a list of files or the checkout covers it", async ({
  app,
  school,
  page,
}) => {
  await startIn(app, school, lesson.withQuestions);
  await play(app);
  await page.getByRole("tab", { name: "Discussions" }).click();
  await lookAt(app, "Lena Vogel");
  await page.getByRole("tab", { name: "More" }).click();
  await lookAt(app, "Attachments");

  await follow(app, `${school.settings.WEB_URL}/learn/${lesson.onOffer}`);
  await page.getByText("ENROLL FOR FREE").click();
  await play(app);
  await lookAt(app, "BUY NOW");
});

test("the keyboard plays, pauses and seeks a video while its controls are hidden", async ({
  app,
  school,
  page,
}) => {
  await startIn(app, school, lesson.long);
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  const film = page.locator("video");
  await button("Play").press("Enter");
  await expect(film).toHaveJSProperty("paused", false);
  await expect(button("Show controls")).toBeVisible();
  // The play button still has the focus, although the controls are hidden.
  await page.keyboard.press("Space");
  await expect(film).toHaveJSProperty("paused", true);

  const seconds = () => film.evaluate((one: HTMLVideoElement) => one.currentTime);
  // Moves the focus from the player to the tabs. The next check makes sure that the controls are
  // hidden when the key is pressed.
  await page.getByRole("tab", { name: "Lessons" }).focus();
  await expect(button("Play")).toBeHidden();
  await page.keyboard.press("ArrowRight"); // here the key belongs to the tabs, so the video must not seek
  expect(await seconds()).toBeLessThan(10);
  // Pressing a button focuses it first, so the focus leaves the tabs and the next arrow key is
  // meant for the player.
  await button("Show controls").press("Enter");
  await page.keyboard.press("ArrowRight");
  // The film has been paused since the space key, so only a seek can carry it past ten seconds.
  await expect.poll(seconds).toBeGreaterThan(10);
  await button("Play").press("Enter");
  await expect(film).toHaveJSProperty("paused", false);
});
