/*
 * Compares what screens cost on a simulated cheap phone and returns the results as ratios. Each
 * export opens the app through openApp, passes two measuring functions and the number of rounds to
 * ratio, and logs both raw results. The measurements come from slowPhone, which records the
 * browser's main thread, so pages must have come to rest before a recording starts.
 */
import type { Browser, Page } from "@playwright/test";
import { follow } from "../e2e/device";
import type { SampleSchool } from "../sample-school/index";
import { openApp } from "./opening";
import { ratio } from "./pages/measure";
import { framesLost, timeToAnswer } from "./slowPhone";

const ROUNDS = 8;
/** Milliseconds until animations and requests have ended. */
const REST = 1500;
/**
 * At 30 pixels for each step, one measurement scrolls 1,800 pixels.
 */
const STEPS = 60;
const COURSE = "/learn/home/field-biology/section/1";

/**
 * Ids start at 1 but titles at 0, so lessons[3] has id 4 and the title "Lesson 3 of many".
 */
const lessons = Array.from({ length: 500 }, (_, index) => ({
  id: index + 1,
  section_id: 1,
  title: `Lesson ${index} of many`,
  lesson_type: 1,
  duration: 600,
  lesson_data: "[]",
  pdf_file_name: "[]",
}));

const openTab = async (page: Page, name: string) => {
  await page.getByRole("tab", { name }).last().click();
  await page.waitForTimeout(REST);
};

/**
 * Number of frames that a cheap phone needs to scroll down two screens: one for each scroll step, plus the dropped
 * frames.
 */
async function framesToScroll(browser: Browser, page: Page): Promise<number> {
  await page.bringToFront();
  // The wheel acts at the pointer's position, so the pointer has to be over the list.
  await page.mouse.move(200, 600);
  // Each measurement starts from the top, wherever the one before it ended.
  await page.mouse.wheel(0, -100_000);
  await page.waitForTimeout(REST);
  const lost = await framesLost(browser, page, async () => {
    for (let step = 0; step < STEPS; step++) {
      await page.mouse.wheel(0, 30);
      await page.waitForTimeout(16);
    }
  });
  // The result stays above zero even if no frame is lost; 15 lost frames give 75.
  return STEPS + lost;
}

/** Compares how smoothly pages scroll: the newsfeed and 500 lessons, each against the "Explore" tab. */
export async function scrollLists(browser: Browser, url: string, school: SampleSchool) {
  const [store, feed, section] = [
    await openApp(browser, url, school),
    await openApp(browser, url, school),
    await openApp(browser, url, school),
  ];
  await openTab(store.page, "Explore");
  await openTab(feed.page, "Feed");
  // The route has to exist before the link is followed, or the course would load with its own
  // lessons.
  await section.page.route(/v17\/courses\/1003\?/, async (route) => {
    const response = await route.fetch();
    const sections = [{ id: 1, title: "All of it" }];
    await route.fulfill({ response, json: { ...(await response.json()), sections, lessons } });
  });
  await section.page.getByRole("tab", { name: "Learn" }).waitFor();
  await follow(section, school.settings.WEB_URL + COURSE);
  await section.page.getByText(lessons[3].title).first().waitFor();
  const against = async ({ page }: typeof store) => {
    const result = await ratio(
      () => framesToScroll(browser, page),
      () => framesToScroll(browser, store.page),
      ROUNDS,
    );
    console.log(`       ${result.subject} frames against ${result.base}`);
    return result.ratio;
  };
  // The two comparisons run one after the other, because a recording needs the other pages to be
  // idle.
  const results = { feed: await against(feed), section: await against(section) };
  for (const { page } of [store, feed, section]) await page.context().close();
  return results;
}

/**
 * Compares the CPU time of opening the newsfeed for the first time with that of opening the search, whose page is
 * nearly empty.
 */
export async function firstTap(browser: Browser, url: string, school: SampleSchool): Promise<number> {
  const timed = (role: "tab" | "button", name: string) => async () => {
    const { page } = await openApp(browser, url, school);
    const target = page.getByRole(role, { name }).last();
    await target.waitFor();
    await page.waitForTimeout(2 * REST);
    const time = await timeToAnswer(browser, page, async () => {
      await target.click();
      // The recording has to include the first paint after the click, or timeToAnswer throws.
      await page.waitForTimeout(REST);
    });
    await page.context().close();
    return time;
  };
  const result = await ratio(timed("tab", "Feed"), timed("button", "Search"), ROUNDS);
  console.log(`       ${result.subject.toFixed(0)} ms against ${result.base.toFixed(0)} ms`);
  return result.ratio;
}
