import { type CDPSession, chromium, type Page } from "@playwright/test";
import { follow } from "../e2e/device";
import { openSignedIn } from "../e2e/learner";
import type { App } from "../e2e/support";
import type { SampleSchool } from "../sample-school/index";
import { findChromium } from "../scripts/lib/chromium.mjs";

/** Disables the JavaScript engine's compilers, because the memory for compiled code would hide a leak. */
const WITHOUT_COMPILING = "--js-flags=--no-opt --no-maglev --no-sparkplug";

/** Milliseconds until the last closed screen has released its memory. */
const REST = 1000;

/** Opens two tabs and the sign-in page, and goes back: four route changes. */
async function wander(page: Page) {
  await page.getByRole("tab").nth(1).click();
  await page.getByRole("tab").nth(0).click();
  await page.getByRole("button", { name: "Menu" }).click();
  await page.getByRole("button", { name: "Sign in" }).click();
  await page.getByRole("button", { name: "SIGN UP" }).waitFor();
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "Menu" }).waitFor();
}

async function heapOf(page: Page, session: CDPSession): Promise<number> {
  await page.waitForTimeout(REST);
  for (let round = 0; round < 3; round++) await session.send("HeapProfiler.collectGarbage");
  return (await session.send("Runtime.getHeapUsage")).usedSize;
}

/**
 * Repeats an action in a separate browser. Returns the ratio between the memory after the last repetition and the
 * memory after an early one.
 */
async function memoryAfter(
  settings: Record<string, string>,
  [early, last]: [number, number],
  begin: (page: Page) => Promise<(time: number) => Promise<void>>,
): Promise<number> {
  const browser = await chromium.launch({ executablePath: findChromium(), args: [WITHOUT_COMPILING] });
  const page = await browser.newPage({ viewport: { width: 400, height: 800 } });
  await page.addInitScript((build) => {
    (globalThis as { __BUILD_VALUES__?: object }).__BUILD_VALUES__ = build;
  }, settings);
  const act = await begin(page);
  const session = await page.context().newCDPSession(page);
  const heap: number[] = [];
  for (let time = 1; time <= last; time++) {
    await act(time);
    if (time === early || time === last) heap.push(await heapOf(page, session));
  }
  await browser.close();
  console.log(`       ${heap.map((bytes) => `${(bytes / 1e6).toFixed(1)} MB`).join(", then ")}`);
  return heap[1] / heap[0];
}

/** Compares the memory after 500 route changes with that after 50. */
export const memoryOfRoutes = (app: string, settings: Record<string, string>) =>
  memoryAfter(settings, [13, 125], async (page) => {
    await page.goto(app);
    return () => wander(page);
  });

/** Ids of lessons of different kinds. Each shows a video of the school, a video of another provider, or a document. */
const LESSONS = [1, 2, 4, 5, 6, 7, 8, 31, 32].map((place) => 1_003_000 + place);

/**
 * Moves the clock forward. Otherwise the benchmark, which opens pages faster than any learner, would reach the app's
 * limit of requests per minute.
 */
const passSeconds = (seconds: number) => {
  const { now } = Date;
  Date.now = () => now() + seconds * 1000;
};

/** Compares the memory after 100 opened lessons with that after 10. */
export const memoryOfLessons = (url: string, school: SampleSchool) =>
  memoryAfter(school.settings, [10, 100], async (page) => {
    const app = { page, open: async () => void (await page.goto(url)) } as App;
    await openSignedIn(app, school);
    const learn = page.getByRole("tab", { name: "Learn" });
    await learn.waitFor();
    const visit = async (time: number) => {
      await page.evaluate(passSeconds, 3);
      const lesson = LESSONS[time % LESSONS.length];
      await follow(app, `${school.settings.WEB_URL}/learn/home/field-biology/section/10031/lesson/${lesson}`);
      const play = page.getByRole("button", { name: "Play", exact: true });
      await play.or(page.getByRole("button", { name: "OPEN PDF" })).waitFor();
      if (await play.isVisible()) {
        await play.click();
        await page.locator("video, iframe").first().waitFor();
      }
      await page.keyboard.press("Escape");
      await learn.waitFor();
    };
    // The code for each kind of lesson is loaded only once and stays in memory, so every kind is opened before the
    // measurement.
    for (const place of LESSONS.keys()) await visit(place);
    return visit;
  });

const POSTS_OF_A_PAGE = 50;

const pageOfPosts = (number: number, total: number) => ({
  all_posts: Array.from({ length: POSTS_OF_A_PAGE }, (_, index) => {
    const id = number * 1000 + index;
    return { id, post_type_id: 2, slug: `post-${id}`, title: `Post ${id}`, summary: "From the notice board" };
  }),
  summary: {
    page_number: number,
    total_matched_pages: total,
    total_matched_records: total * POSTS_OF_A_PAGE,
  },
});

/** Compares the memory after scrolling through 2,000 posts with that after the first 50. */
export const memoryOfPosts = (url: string, school: SampleSchool) =>
  memoryAfter(school.settings, [1, 40], async (page) => {
    const app = { page, open: async () => void (await page.goto(url)) } as App;
    let shown = 0;
    await page.route(/\/learner\/v10\/post\?/, (route) => {
      const query = new URL(route.request().url()).searchParams;
      if (query.get("post_type_id")) return route.continue();
      shown = Number(query.get("page")) || 1;
      return route.fulfill({ json: pageOfPosts(shown, 40) });
    });
    await openSignedIn(app, school);
    await page.getByRole("tab", { name: "Feed" }).click();
    await page.getByText("Post 1000").first().waitFor();
    await page.mouse.move(200, 500);
    return async (time) => {
      while (shown < time) {
        await page.evaluate(passSeconds, 3);
        await page.mouse.wheel(0, 4000);
        await page.waitForTimeout(30);
      }
    };
  });

const question = (id: number, count: number) => ({
  id,
  message: `A question with ${count} replies`,
  created_at: new Date(0).toISOString(),
  user: { id: 77, name: "Nadia" },
  comments: Array.from({ length: count }, (_, index) => ({
    id: id * 10_000 + index,
    created_at: new Date(index * 60_000).toISOString(),
    reply_text: `Reply ${index + 1}`,
    user: { id: 77, name: "Nadia" },
  })),
});

/** Compares the memory after scrolling through 1,000 replies with that after 50. */
export const memoryOfReplies = (url: string, school: SampleSchool) =>
  memoryAfter(school.settings, [1, 2], async (page) => {
    const app = { page, open: async () => void (await page.goto(url)) } as App;
    const lesson = "/learn/home/field-biology/section/10031/lesson/1003001";
    const counts = [50, 1000];
    const discussion_boards = counts.map((count, index) => question(index + 1, count));
    await page.route(/\/discussion_boards\?/, (route) =>
      route.fulfill({ json: { discussion_boards, current_page: 1, total_pages: 1 } }),
    );
    await openSignedIn(app, school);
    await page.getByRole("tab", { name: "Learn" }).waitFor();
    await follow(app, school.settings.WEB_URL + lesson);
    await page.getByRole("tab", { name: "Discussions" }).click();
    return async (time) => {
      const count = counts[time - 1];
      if (time > 1) await page.getByRole("button", { name: "Back" }).last().click();
      await page.getByText(`A question with ${count} replies`).click();
      const reply = (number: number) =>
        page.frameLocator("iframe").getByText(`Reply ${number}`, { exact: true });
      await reply(1).scrollIntoViewIfNeeded();
      await reply(count).scrollIntoViewIfNeeded();
    };
  });
