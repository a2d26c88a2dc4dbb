/*
 * Checks how the app treats widgets that load late, fail or lead elsewhere. The first two tests
 * inject a script that notes the position of the content below the widgets in every frame, and
 * then compare the highest and lowest position. The others set up the sample school with scenes
 * and faults, act as a learner, and check what the app shows or which request it sent. Faults and
 * scenes are set before the visit that they should affect.
 */
import { visit } from "./device";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

test("the store's list doesn't move when the widgets above it load", async ({ app, school, page }) => {
  await page.setViewportSize({ width: 360, height: 740 });
  // An init script runs again at every page load, before the page's own scripts. So each start
  // begins with an empty `places` and is measured from its first frame.
  await page.addInitScript(() => {
    const places: number[] = Object.assign(globalThis, { places: [] }).places;
    const look = () => {
      const titles = [...document.querySelectorAll("[role=heading]")];
      const title = titles.find(({ textContent }) => textContent === "Courses");
      // Frames without the heading add nothing, so the measurement begins when the list's title
      // first appears.
      if (title) places.push(Math.round(title.getBoundingClientRect().top));
      requestAnimationFrame(look);
    };
    look();
  });
  // On its first start, the app reserves the widgets' usual heights. On later starts, it reserves the heights that the
  // widgets had when they were last shown.
  for (const start of ["first", "second"]) {
    await app.open();
    await expect(page.getByText("Owls Before Dawn")).toBeVisible();
    await expect(page.getByText("Living things")).toBeVisible();
    await expect(page.getByRole("button", { name: "1 / 5" }).first()).toBeVisible();
    const places = await page.evaluate(() => (globalThis as unknown as { places: number[] }).places);
    // The range covers all frames, not just the first and last. Places of 412, 418 and 412 give 6
    // and pass, while 412, 430 and 412 give 18 and fail, although the title ended up where it
    // began.
    expect(Math.max(...places) - Math.min(...places), `${start} start`).toBeLessThan(10);
    // A start without widgets must not affect the heights that the app reserves at the next start.
    school.data().areWidgetsDown = true;
    await app.open();
    await expect(page.getByText("Upcoming Live Classes")).toBeHidden();
    await expect(page.getByRole("heading", { name: "Courses" })).toBeInViewport({ ratio: 1 });
    await expect(page.getByText("Learn", { exact: true }).first()).toBeVisible();
    school.data().areWidgetsDown = false;
  }
  // Query values arrive as text, so the number is compared as "3".
  expect(school.requests({ path: "/learner/v5/alerts" })[0].query.no_of_upcoming_events).toBe("3");
});

test("the newsfeed's posts don't move when the widgets above them load", async ({ app, school, page }) => {
  await page.addInitScript(() => {
    const places: number[] = Object.assign(globalThis, { places: [] }).places;
    const look = () => {
      // With `visibilityProperty`, images hidden by the CSS property `visibility` are left out
      // too. Otherwise, pictures that the learner can't see would be measured.
      const seen = [...document.images].filter((it) => it.checkVisibility({ visibilityProperty: true }));
      const posts = seen.map((it) => it.getBoundingClientRect()).filter(({ width }) => width > 300);
      // Only the topmost of the wide pictures counts, so posts that are added further down don't
      // change the result.
      if (posts.length) places.push(Math.min(...posts.map(({ top }) => Math.round(top))));
      requestAnimationFrame(look);
    };
    look();
  });
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Feed" }).click();
  for (const widget of ["Field notes", "Quizzes", "Hall Of Fame"])
    await expect(page.getByText(widget).locator("visible=true").first()).toBeVisible();
  const places = () => page.evaluate(() => (globalThis as unknown as { places: number[] }).places);
  // Without enough measurements, the check below would prove nothing: for an empty list,
  // `Math.max` gives -Infinity and `Math.min` gives Infinity, and their difference is less than
  // 10.
  await expect.poll(async () => (await places()).length).toBeGreaterThan(10);
  const all = await places();
  expect(Math.max(...all) - Math.min(...all)).toBeLessThan(10);
});

test("selecting a category in the list of all post categories returns to the newsfeed with its posts", async ({
  app,
  school,
  page,
}) => {
  school.scene("all-post-categories");
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Feed" }).click();
  await page.getByText("View All").locator("visible=true").first().click();
  await expect(page.getByText("All Categories")).toBeVisible();
  await expect(page.getByText("Living things").locator("visible=true")).toHaveCount(0);
  await page.getByText("Field notes").locator("visible=true").click();
  await expect(page.getByRole("tab", { name: "Feed" })).toBeVisible();
  // The newsfeed has already asked for posts before the category is selected, so the latest
  // request is the one that counts. It may be sent after the tab appears, hence the polling.
  const asked = () => school.requests({ path: "/learner/v10/post" }).at(-1)?.query.category_id;
  await expect.poll(asked).toBe("91");
});

test("the last opened products come first, even if the widget wasn't visible before", async ({
  app,
  school,
  page,
}) => {
  school.scene("short-store");
  await openSignedIn(app, school);
  const products = [
    "field-biology/section/10031/lesson/1003001",
    "kitchen-chemistry/section/10071/lesson/1007001",
  ];
  for (const place of products) {
    await visit(app, school, `home/${place}`);
    await expect(page.getByRole("button", { name: "Search Syllabus" })).toBeVisible();
  }
  await app.open();
  await page.getByRole("tab", { name: "Explore" }).click();
  const recents = page.getByText(/^(Field Biology|Kitchen Chemistry)$/).locator("visible=true");
  // Given a list, `toHaveText` checks the number of matches and their order. Field Biology was
  // opened first and Kitchen Chemistry last, so the order here is the reverse of `products`.
  await expect(recents).toHaveText(["Kitchen Chemistry", "Field Biology"]);
  await recents.first().click();
  await expect(page.getByText("Why It Rises").first()).toBeVisible();
});

test("live classes, categories and banners that failed to load are shown at the next visit", async ({
  app,
  school,
  page,
}) => {
  // Each path fails for one request only, so the next visit to the tab can load what is missing.
  for (const path of ["/learner/v5/alerts", "/learner/v10/categories", "/post_types"])
    school.fault({ kind: "status", status: 503, path, times: 1 });
  const failed = page.waitForResponse((answer) => answer.status() === 503 && /post_types/.test(answer.url()));
  await app.open();
  // The tabs are switched only after the failure has arrived. Otherwise, the test could leave the
  // store before anything had failed.
  await failed;
  await expect(page.getByRole("heading", { name: "Courses" })).toBeVisible();
  await page.getByRole("tab", { name: "Learn" }).click();
  await page.getByRole("tab", { name: "Explore" }).click();
  await expect(page.getByText("Owls Before Dawn")).toBeVisible();
  await expect(page.getByText("Living things")).toBeVisible();
  await expect(page.getByRole("button", { name: "1 / 5" }).first()).toBeVisible();
});

test("a tab whose widgets failed to load shows a retry button, which loads them when the server works", async ({
  app,
  school,
  page,
}) => {
  school.scene("widget-tab");
  school.data().areWidgetsDown = true;
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Today" }).click();
  const retry = page.getByRole("button", { name: "Try Again" });
  // The first press happens while the widgets are still down, so the button must remain after a
  // failed retry. Only then does the server recover for the second press.
  await retry.click();
  await expect(retry).toBeVisible();
  school.data().areWidgetsDown = false;
  await retry.click();
  await expect(page.getByRole("heading", { name: "Hall Of Fame" })).toBeVisible();
  await expect(retry).toBeHidden();
});
