import type { Browser, Page } from "@playwright/test";
import { follow } from "../e2e/device";
import { openSignedIn } from "../e2e/learner";
import type { App } from "../e2e/support";
import type { SampleSchool } from "../sample-school/index";
import { ratio } from "./pages/measure";

const ROUNDS = 12;

const appOn = (page: Page, url: string) => ({ page, open: async () => void (await page.goto(url)) }) as App;

export async function openApp(browser: Browser, url: string, school: SampleSchool): Promise<App> {
  const context = await browser.newContext({ viewport: { width: 400, height: 800 } });
  await context.addInitScript((build) => {
    (globalThis as { __BUILD_VALUES__?: object }).__BUILD_VALUES__ = build;
  }, school.settings);
  const app = appOn(await context.newPage(), url);
  await openSignedIn(app, school);
  return app;
}

interface LongProduct<Answer> {
  id: number;
  /** The path of the product's page on the school's site. */
  path: string;
  /** Changes the server's response so that the product has `count` lessons or tests. */
  fill(answer: Answer, count: number): object;
  /** Title of the first lesson or test. */
  first: string;
  many: number;
  few: number;
}

/**
 * Time from opening a link to a product until its first lesson is shown. The page's code is already loaded,
 * but the product isn't cached.
 */
async function timeToFirstRow(app: App, link: string, first: string): Promise<number> {
  const { page } = app;
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage))
      if (key.includes("/v17/courses/")) localStorage.removeItem(key);
  });
  await page.reload();
  await page.getByRole("tab", { name: "Learn" }).waitFor();
  const start = await page.evaluate(() => performance.now());
  await follow(app, link);
  const shown = await page.waitForFunction(
    (text) => document.body.textContent?.includes(text) && performance.now(),
    first,
    { polling: "raf" },
  );
  return ((await shown.jsonValue()) as number) - start;
}

/** Compares the time to open a product with many lessons with the time for few lessons. */
export async function openLong<Answer>(
  browser: Browser,
  url: string,
  school: SampleSchool,
  { id, path, fill, first, many, few }: LongProduct<Answer>,
): Promise<number> {
  const app = await openApp(browser, url, school);
  const { page } = app;
  let wanted = few;
  await page.route(new RegExp(`v17/courses/${id}\\?`), async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: fill(await response.json(), wanted) });
  });
  const timed = (count: number) => () => {
    wanted = count;
    return timeToFirstRow(app, school.settings.WEB_URL + path, first);
  };
  const result = await ratio(timed(many), timed(few), ROUNDS);
  console.log(`       ${result.subject.toFixed(0)} ms against ${result.base.toFixed(0)} ms`);
  await page.context().close();
  return result.ratio;
}
