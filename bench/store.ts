import type { Browser, Page } from "@playwright/test";
import type { SampleSchool } from "../sample-school/index";
import { ratio } from "./pages/measure";

const ROUNDS = 12;
const FIRST_CARD = "Course 0 of many";
const CATALOGUE = "/learner/v17/courses/";
const PRICES = "/default_product_pricings";

interface Listed {
  id: number;
}

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);
const idOf = (index: number) => 50_000 + index;

/** Changes the response so that it lists `count` copies of its first course. */
const manyCourses = ({ courses: [first], ...rest }: { courses: Listed[] }, count: number) => ({
  ...rest,
  courses: numbers(count).map((index) => ({
    ...first,
    id: idOf(index),
    seo_title: `course-${index}`,
    title: `Course ${index} of many`,
    tag: `Shelf ${index % 20}`,
  })),
});

const manyPrices = (answer: { default_product_pricings: Record<number, object> }, count: number) => {
  const [plan] = Object.values(answer.default_product_pricings);
  return {
    default_product_pricings: Object.fromEntries(numbers(count).map((index) => [idOf(index), plan])),
  };
};

/**
 * Time from the moment when both the courses and their prices have arrived until the first card is shown. Neither
 * response is cached.
 */
async function timeToCard(page: Page): Promise<number> {
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage))
      if (/\/v17\/courses\/|product_pricings/.test(key)) localStorage.removeItem(key);
  });
  await page.reload();
  const shown = await page.waitForFunction(
    (text) => document.body.textContent?.includes(text) && performance.now(),
    FIRST_CARD,
    { polling: "raf" },
  );
  const answered = await page.evaluate(
    (parts) =>
      performance
        .getEntriesByType("resource")
        .filter(({ name }) => parts.some((part) => name.includes(part)))
        .map((entry) => (entry as PerformanceResourceTiming).responseEnd),
    [CATALOGUE, PRICES],
  );
  return ((await shown.jsonValue()) as number) - Math.max(...answered);
}

/** Compares the time until the first product is shown for a school with 2,000 products and one with 50. */
export async function openLargeStore(browser: Browser, url: string, school: SampleSchool): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 400, height: 800 } });
  await context.addInitScript((build) => {
    (globalThis as { __BUILD_VALUES__?: object }).__BUILD_VALUES__ = build;
  }, school.settings);
  const page = await context.newPage();
  let count = 50;
  const answerWith = (part: string, change: (answer: never, count: number) => object) =>
    page.route(
      (address) => address.pathname.endsWith(part),
      async (route) => {
        const response = await route.fetch();
        await route.fulfill({ response, json: change((await response.json()) as never, count) });
      },
    );
  await answerWith(CATALOGUE, manyCourses);
  await answerWith(PRICES, manyPrices);
  // Nobody is signed in, so the app starts with the list of all products.
  await page.goto(url);
  const timed = (wanted: number) => () => {
    count = wanted;
    return timeToCard(page);
  };
  const result = await ratio(timed(2000), timed(50), ROUNDS);
  console.log(`       ${result.subject.toFixed(0)} ms against ${result.base.toFixed(0)} ms`);
  await context.close();
  return result.ratio;
}
