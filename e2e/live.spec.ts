/*
 * Takes a learner into live classes of several kinds: meetings joined in the app or by a link,
 * rooms embedded as a page, a studio stream, and the chat beside a class. The hook signs in before
 * each test, then openLesson brings up the lesson by its link. Results are read from the screen,
 * from the requests recorded by the sample school, and from globalThis.__device in the page, which
 * notes opened links and joined meetings.
 */
import type { SampleSchool } from "../sample-school/index";
import { follow } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, test, testInHand } from "./support";

const openLesson = (app: App, school: SampleSchool, lesson: number) =>
  follow(app, `${school.settings.WEB_URL}/learn/home/kitchen-chemistry/section/10073/lesson/${lesson}`);
/**
 * Gives the lesson of each recorded attendance request, so a test can check both that joining was
 * reported and for which lesson.
 */
const attended = (school: SampleSchool) =>
  school
    .requests({ path: "/learner/v9/live_class_attendance" })
    .map(({ body }) => (body as { lesson_id: number }).lesson_id);
const opened = ({ page }: App) => page.evaluate(() => globalThis.__device?.links?.opened);

test.beforeEach(async ({ app, school }) => {
  await openSignedIn(app, school);
  await expect(app.page.getByRole("tab", { name: "Learn" })).toBeVisible();
});

test("a meeting can be joined in the app or by its link, and a message says if neither is possible", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openLesson(app, school, 1007225);
  await expect(page.getByText(/not supported in this app version/)).toBeVisible();
  await openLesson(app, school, 1007204);
  await expect(page.getByText(/Live class ends/)).toBeVisible();
  await expect(page.getByRole("button", { name: "Join Now" })).toBeHidden();
  await page.getByRole("button", { name: "Join with Zoom" }).click();
  await expect.poll(() => attended(school)).toEqual([1007204]);
  expect(await opened(app)).toEqual([`${school.settings.WEB_URL}/meetings/1007204`]);

  await page.keyboard.press("Escape");
  // Join Now was hidden while this flag was not set. The flag has to be in place before the lesson
  // is opened again.
  await page.evaluate(() => Object.assign(globalThis.__device?.meetings ?? {}, { isBuiltIn: true }));
  await openLesson(app, school, 1007204);
  await page.getByRole("button", { name: "Join Now" }).click();
  // The first entry comes from joining by the link above, so the second join makes two.
  await expect.poll(() => attended(school)).toHaveLength(2);
  const [joined] = await page.evaluate(() => globalThis.__device?.meetings?.joined ?? []);
  expect(joined).toMatchObject({ meetingNumber: "92007204", password: "Flour & Water", noShare: true });
});

test("a meeting in the provider's app requires registration, and then the right account", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openLesson(app, school, 1007205);
  await page.getByRole("button", { name: "Register now" }).click();
  await page.getByRole("button", { name: "Join with Zoom" }).click();
  await expect(page.getByText(/using the email: learner@lumen.school/)).toBeVisible();
  await page.getByRole("button", { name: "Join Now" }).click();
  await expect.poll(() => opened(app)).toEqual([`${school.settings.WEB_URL}/meetings/1007205?entry=101`]);
});

const rooms: [number, string, string][] = [
  [1007209, "The webinar", "seat"],
  [1007210, "The classroom", "sharedWaterMarkStatus"],
];
for (const [lesson, title, known] of rooms)
  test(`${title} opens inside the app with the learner signed in`, async ({ app, school }) => {
    const { page } = app;
    await openLesson(app, school, lesson);
    await page.getByRole("button", { name: "Join Now" }).click();
    const room = page.getByTestId("school-page").locator("iframe").contentFrame();
    await expect(room.getByRole("heading", { name: title })).toBeVisible();
    await expect(room.getByText(known, { exact: true })).toBeVisible();
    await expect.poll(() => attended(school)).toEqual([lesson]);
  });

test("a studio stream plays when it has started", async ({ app, school }) => {
  const { page } = app;
  await openLesson(app, school, 1007215);
  await page.getByRole("button", { name: "Join Now" }).click();
  // The text is shown in the player and in the chat below.
  await expect(page.getByText("Live Class has not yet started")).toHaveCount(2);
  // The room's path contains the day 49 minutes from now, in the browser's time zone. At 23:30 on
  // 31 December 2029 the class ends at 00:19 on the next day, which gives 20300101.
  const day = await page.evaluate(() => {
    const end = new Date(Date.now() + 49 * 60_000);
    return [end.getFullYear(), end.getMonth() + 1, end.getDate()]
      .map((part) => String(part).padStart(2, "0"))
      .join("");
  });
  const tell = (liveClassStatus: string) =>
    fetch(`${school.url}/control/chat`, {
      method: "POST",
      body: JSON.stringify({ path: `${day}/7_1007215`, room: { liveClassStatus } }),
    });
  await tell("Started");
  await expect(page.getByText(/Instructor is preparing/)).toBeVisible();
  await tell("Streaming");
  const film = page.locator("video");
  // A visible video element alone proves little. Its time must pass one second, so the stream
  // really plays.
  await expect.poll(() => film.evaluate((one: HTMLVideoElement) => one.currentTime)).toBeGreaterThan(1);
  await tell("Interrupted");
  await expect(film).toBeVisible();
  await tell("Completed");
  await expect(page.getByText("Live class has ended")).toBeVisible();
});

testInHand(
  "learners can chat during a class, and a rejected message returns to the field",
  async ({ app, school }) => {
    const { page } = app;
    await openLesson(app, school, 1007220);
    await page.getByRole("button", { name: "Join Now" }).click();
    // The tags are part of the visible text, so the chat shows markup as typed and does not render
    // it.
    await expect(page.getByText(/<b>Bold<\/b> question/).first()).toBeVisible();
    const field = page.getByPlaceholder("Add comment here");
    const send = page.getByRole("button", { name: "Send comment" });
    school.fault({ kind: "half", path: "/chat/", method: "POST", times: 1 });
    await field.fill("Is it done?");
    await send.click();
    await expect(page.getByText("Is it done?", { exact: true })).toHaveCount(1);
    // The response was cut off, but the message has reached the chat, so the field stays empty.
    await expect(field).toHaveValue("");

    school.fault({ kind: "status", path: "/chat/", method: "POST", status: 403, times: 1 });
    await field.fill("Mine is black.");
    await send.click();
    await expect(page.getByText(/Something went wrong/)).toBeVisible();
    // In this low, wide window the field is hidden. The rejected text must survive that and be
    // there when the window is upright again, ready to send without retyping.
    await page.setViewportSize({ width: 800, height: 400 });
    await expect(field).toBeHidden();
    await page.setViewportSize({ width: 400, height: 800 });
    await expect(field).toHaveValue("Mine is black.");
    await send.click();
    await expect(page.getByText("Mine is black.", { exact: true })).toHaveCount(1);
    await expect(field).toHaveValue("");
  },
);

for (const days of [1, -1])
  test(`available content stays accessible if the phone's clock is off by ${days} day`, async ({
    app,
    school,
  }) => {
    const { page } = app;
    // The script runs in the page before the app's own code, but only from the next load on. The
    // function is sent to the browser as text and can't see days, so the shift is passed as an
    // argument.
    await page.addInitScript((lead) => {
      // The original class is kept under another name, because now would otherwise call itself
      // without end.
      const Clock = Date;
      globalThis.Date = class extends Clock {
        /**
         * Only a call without arguments is shifted, by 86,400,000 milliseconds for one day. A date
         * built from given values stays as it is, so new Date(0) is still the start of 1970.
         */
        constructor(...parts: []) {
          super(...(parts.length ? parts : ([Clock.now() + lead] as unknown as [])));
        }
        static now = () => Clock.now() + lead;
      } as DateConstructor;
    }, days * 86_400_000);
    await app.open();
    await expect(page.getByText("LIVE NOW").first()).toBeVisible();
    await openLesson(app, school, 1007204);
    // By a phone that is a day ahead, this class would seem to be over, and by one that is a day
    // behind, it would seem to end in about a day. Minutes or an hour appear only if the shift is
    // corrected.
    await expect(page.getByText(/Live class ends in (an hour|\d+ minutes)/)).toBeVisible();
    // The learner's access to the course "PDF Basics" ends today. The course must open even if the phone's clock
    // already shows tomorrow's date.
    await follow(app, `${school.settings.WEB_URL}/learn/home/pdf-basics/section/10191/lesson/1019001`);
    await expect(page.getByText("OPEN PDF")).toBeVisible();
  });
