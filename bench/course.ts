import type { Browser, Page } from "@playwright/test";
import { follow } from "../e2e/device";
import { openSignedIn } from "../e2e/learner";
import type { App } from "../e2e/support";
import type { SampleSchool } from "../sample-school/index";
import { ratio } from "./pages/measure";

const ROUNDS = 12;
const LESSONS_OF_A_SECTION = 10;
const FIRST_ROW = "Lesson 0 of many";

const slides = JSON.stringify([{ src: "moss.mp4", src_type: 2, src_id: 5, state: 4, no_of_formats: 3 }]);

const syllabus = (count: number) => ({
  sections: Array.from({ length: count / LESSONS_OF_A_SECTION }, (_, index) => ({
    id: index + 1,
    title: `Section ${index}`,
  })),
  lessons: Array.from({ length: count }, (_, index) => ({
    id: index + 1,
    section_id: Math.floor(index / LESSONS_OF_A_SECTION) + 1,
    title: `Lesson ${index} of many`,
    lesson_type: 1,
    duration: 600,
    short_description: "Ten minutes outside",
    long_description: "<p>0:00 On the wall<br>4:30 Under the tree</p>",
    lesson_data: slides,
    pdf_file_name: "[]",
  })),
});

/** From a link to the first row of the course's lessons, with the code loaded before and no answer stored. */
async function timeToLessons(app: App, school: SampleSchool): Promise<number> {
  const { page } = app;
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage))
      if (key.includes("/v17/courses/")) localStorage.removeItem(key);
  });
  await page.reload();
  await page.getByRole("tab", { name: "Learn" }).waitFor();
  const start = await page.evaluate(() => performance.now());
  await follow(app, `${school.settings.WEB_URL}/learn/home/field-biology/section/1/lesson/1`);
  const shown = await page.waitForFunction(
    (text) => document.body.textContent?.includes(text) && performance.now(),
    FIRST_ROW,
    { polling: "raf" },
  );
  return ((await shown.jsonValue()) as number) - start;
}

const appOn = (page: Page, url: string) => ({ page, open: async () => void (await page.goto(url)) }) as App;

/** The app with a learner signed in. */
export async function openApp(browser: Browser, url: string, school: SampleSchool): Promise<App> {
  const context = await browser.newContext({ viewport: { width: 400, height: 800 } });
  await context.addInitScript((build) => {
    (globalThis as { __BUILD_VALUES__?: object }).__BUILD_VALUES__ = build;
  }, school.settings);
  const app = appOn(await context.newPage(), url);
  await openSignedIn(app, school);
  return app;
}

/** Opening a course of 5,000 lessons, up to its first row, against one of 50. */
export async function openLongCourse(browser: Browser, url: string, school: SampleSchool): Promise<number> {
  const app = await openApp(browser, url, school);
  const { page } = app;
  const answers = { few: syllabus(50), many: syllabus(5000) };
  let wanted: keyof typeof answers = "few";
  await page.route(/v17\/courses\/1003\?/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), ...answers[wanted] } });
  });
  const timed = (count: keyof typeof answers) => () => {
    wanted = count;
    return timeToLessons(app, school);
  };
  const result = await ratio(timed("many"), timed("few"), ROUNDS);
  console.log(`       ${result.subject.toFixed(0)} ms against ${result.base.toFixed(0)} ms`);
  await page.context().close();
  return result.ratio;
}
