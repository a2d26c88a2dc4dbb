import type { Browser } from "@playwright/test";
import { follow } from "../e2e/device";
import type { SampleSchool } from "../sample-school/index";
import { openApp } from "./course";
import { ratio } from "./pages/measure";

const ROUNDS = 12;
const FIRST_TEST = "Test 0 of many";

interface Answer {
  sections: { id: number }[];
  lessons: { id: number; quiz_id: number }[];
  quizzes: { id: number }[];
}

/** A series like the one that was sent, with so many tests in its first section. */
function withTests({ sections: [section], lessons: [lesson], quizzes, ...rest }: Answer, count: number) {
  const quiz = quizzes.find(({ id }) => id === lesson.quiz_id);
  const numbers = Array.from({ length: count }, (_, index) => index);
  return {
    ...rest,
    sections: [section],
    lessons: numbers.map((index) => ({
      ...lesson,
      id: lesson.id + index,
      section_id: section.id,
      quiz_id: lesson.quiz_id + index,
      title: `Test ${index} of many`,
    })),
    quizzes: numbers.map((index) => ({
      ...quiz,
      id: lesson.quiz_id + index,
      lesson_id: lesson.id + index,
    })),
  };
}

/** From a link to the first test of a series of 300, against one of 12. */
export async function openLongSeries(browser: Browser, url: string, school: SampleSchool): Promise<number> {
  const app = await openApp(browser, url, school);
  const { page } = app;
  let count = 12;
  await page.route(/v17\/courses\/3001\?/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: withTests(await response.json(), count) });
  });
  const timed = (wanted: number) => async () => {
    count = wanted;
    await page.evaluate(() => {
      for (const key of Object.keys(localStorage))
        if (key.includes("/v17/courses/")) localStorage.removeItem(key);
    });
    await page.reload();
    await page.getByRole("tab", { name: "Learn" }).waitFor();
    const start = await page.evaluate(() => performance.now());
    await follow(app, `${school.settings.WEB_URL}/learn/home/entrance-biology-series`);
    const shown = await page.waitForFunction(
      (text) => document.body.textContent?.includes(text) && performance.now(),
      FIRST_TEST,
      { polling: "raf" },
    );
    return ((await shown.jsonValue()) as number) - start;
  };
  const result = await ratio(timed(300), timed(12), ROUNDS);
  console.log(`       ${result.subject.toFixed(0)} ms against ${result.base.toFixed(0)} ms`);
  await page.context().close();
  return result.ratio;
}

/** How many pages of found lessons a bundle asks for before anybody scrolls. */
export async function pagesOfSearch(browser: Browser, url: string, school: SampleSchool): Promise<number> {
  const app = await openApp(browser, url, school);
  const { page } = app;
  await page.getByRole("tab", { name: "Learn" }).waitFor();
  await follow(app, `${school.settings.WEB_URL}/learn/home/the-naturalist-s-shelf`);
  await page.getByRole("button", { name: "Search" }).last().click();
  await page.getByPlaceholder("Search in bundle").fill("e");
  const before = school.requests({ path: "/learner/v1/search" }).length;
  await page.keyboard.press("Enter");
  await page.getByRole("tab", { name: /^LESSON/ }).click();
  // Long enough for a list that goes on asking.
  await page.waitForTimeout(3000);
  const sent = school.requests({ path: "/learner/v1/search" }).length - before;
  await page.context().close();
  // A search that sent nothing did not happen.
  return sent || Number.POSITIVE_INFINITY;
}
