import type { Browser } from "@playwright/test";
import { follow } from "../e2e/device";
import type { SampleSchool } from "../sample-school/index";
import { openApp, openLong } from "./opening";

interface Answer {
  sections: { id: number }[];
  lessons: { id: number; quiz_id: number }[];
  quizzes: { id: number }[];
}

/** Changes a response so that the test series has a single section with `count` tests. */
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

/** Compares the time until a series of 300 tests shows its first test with the time for a series of 12 tests. */
export const openLongSeries = (browser: Browser, url: string, school: SampleSchool): Promise<number> =>
  openLong(browser, url, school, {
    id: 3001,
    path: "/learn/home/entrance-biology-series",
    fill: withTests,
    first: "Test 0 of many",
    many: 300,
    few: 12,
  });

/** Searches in a product bundle, and counts the pages of results that the app requests without any scrolling. */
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
  // Long enough to notice a list that keeps requesting pages.
  await page.waitForTimeout(3000);
  const sent = school.requests({ path: "/learner/v1/search" }).length - before;
  await page.context().close();
  // If no request was sent, the search didn't work, so the benchmark must fail.
  return sent || Number.POSITIVE_INFINITY;
}
