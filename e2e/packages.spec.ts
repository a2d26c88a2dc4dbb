/*
 * Opens lessons by link and checks the packages they show: kept progress, reports, completion and
 * failed loading. Each test starts signed in on the dashboard, from where openLesson follows the
 * link and presses the open button. Web packages sit in a frame within the package's frame, while
 * the article is one level higher. Frame locators are resolved anew at each use, so they still
 * work after a lesson has been closed and reopened.
 */
import type { Fault, SampleSchool } from "../sample-school/index";
import { follow } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, test } from "./support";

/**
 * Returns after the press without waiting for content, so each test has to wait for its own sign
 * of success or failure.
 */
async function openLesson({ page, ...app }: App, school: SampleSchool, lesson: number) {
  const place = `learn/home/field-biology/section/10032/lesson/${lesson}`;
  await follow({ page, ...app }, `${school.settings.WEB_URL}/${place}`);
  await page.getByRole("button", { name: /^open/i }).click();
}

const close = async ({ page }: App) => {
  await page.getByRole("button", { name: "Close" }).click();
  // Once the open button is back, the caller can press it again at once.
  await expect(page.getByRole("button", { name: /^open/i })).toBeVisible();
};

test.beforeEach(async ({ app, school }) => {
  await openSignedIn(app, school);
  await expect(app.page.getByRole("tab", { name: "Learn" })).toBeVisible();
});

test("a web package continues where the learner left it", async ({ app, school }) => {
  const { page } = app;
  const lesson = page.getByTestId("package").locator("iframe").contentFrame().locator("iframe");
  await openLesson(app, school, 1003023);
  // The version needs four digits and no leading zero: 1200 passes, 0120 doesn't. The start file
  // must match the file in the path.
  await expect(lesson).toHaveAttribute(
    "src",
    /\/index\.html\?version=[1-9]\d{3}&kvoStartFile=\/index\.html$/,
  );
  const leaf = lesson.contentFrame().getByRole("button", { name: "One more leaf" });
  // Each click waits for its own count, so the package has reached 3 before it is closed. A fresh
  // start would show 0 afterwards.
  for (const count of [1, 2, 3]) {
    await leaf.click();
    await expect(lesson.contentFrame().getByText(`${count} leaves so far`)).toBeVisible();
  }
  await close(app);
  await page.getByRole("button", { name: /^open/i }).click();
  await expect(lesson.contentFrame().getByText("3 leaves so far")).toBeVisible();
});

test("a web package opens if its folder's name contains non-Latin characters", async ({ app, school }) => {
  await openLesson(app, school, 1003025);
  const lesson = app.page.getByTestId("package").locator("iframe").contentFrame().locator("iframe");
  await expect(lesson.contentFrame().getByText("0 leaves so far")).toBeVisible();
});

test("a web package reports to the school's learning record store", async ({ app, school }) => {
  await openLesson(app, school, 1003024);
  const lesson = app.page.getByTestId("package").locator("iframe").contentFrame().locator("iframe");
  await lesson.contentFrame().getByRole("button", { name: "Wren" }).click();
  await expect(lesson.contentFrame().getByText("Noted: Wren")).toBeVisible();
});

test("an article is completed when its end has been read", async ({ app, school }) => {
  const { page } = app;
  // The clock is replaced before the article opens, so that the article's timers follow it and
  // runFor can advance them.
  await page.clock.install();
  await openLesson(app, school, 1003022);
  const article = page.getByTestId("package").locator("iframe").contentFrame();
  await expect(article.getByRole("heading", { name: "How a Hedge Grows" })).toBeVisible();
  // A progress bar without a value is still loading. If time moved on before it had gone, the wait
  // below could pass without testing the article.
  await expect(page.locator("[role=progressbar]:not([aria-valuenow]):visible")).toHaveCount(0);
  // After 2.5 seconds, an article that fits on the screen counts as read. This article is longer, so the lesson must
  // not be completed yet.
  await page.clock.runFor(2500);
  await close(app);
  await expect(page.getByText("Lesson Completed")).toBeHidden();
  await page.getByRole("button", { name: /^open/i }).click();
  await expect(article.getByRole("heading", { name: "How a Hedge Grows" })).toBeVisible();
  // The listener has to be in place before the scrolling, or the message could be missed. Awaiting
  // it here would block the test, since the message comes only after the end is reached.
  const isRead = page.evaluate(
    () =>
      new Promise((done) =>
        addEventListener("message", ({ data }) => String(data).includes("completed") && done(data)),
      ),
  );
  await article.locator("p").last().scrollIntoViewIfNeeded();
  // The wheel acts where the pointer is, so the pointer moves over the article first. The wheel
  // then covers what remains below the last paragraph.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 5000);
  await isRead;
  await page.getByRole("button", { name: "Close" }).click();
  await expect(page.getByText("Lesson Completed")).toBeVisible();
});

/**
 * Neither fault has a times limit, so repeated attempts to load the player fail as well.
 */
const faults: Fault[] = [
  { kind: "status", path: "/sthPlayer/" },
  { kind: "closed", path: "/sthPlayer/" },
];
for (const fault of faults)
  test(`a web package shows an error in its lesson if it fails to load because of "${fault.kind}"`, async ({
    app,
    school,
  }) => {
    school.fault(fault);
    await openLesson(app, school, 1003023);
    await expect(app.page.getByText("Content Play Failed")).toBeVisible();
  });
