// Prints the performance figures of the app. Most figures are ratios between two measurements that are taken in the
// same run, so that they don't depend on the machine's speed.
import { execFileSync } from "node:child_process";
import { resolve } from "node:path";
import { type Browser, chromium } from "@playwright/test";
import { startSampleSchool } from "../sample-school/index";
import { findChromium } from "../scripts/lib/chromium.mjs";
import { serveFolder } from "../scripts/lib/static";
import { openLongCourse } from "./course";
import { downloadAgainstFetch } from "./downloads";
import { firstDownload, loadAgainstReference } from "./load";
import { memoryOfLessons, memoryOfPosts, memoryOfReplies, memoryOfRoutes } from "./memory";
import { median } from "./pages/measure";
import { firstPicture } from "./play";
import { openLongSeries, pagesOfSearch } from "./series";
import { firstTap, scrollLists } from "./smoothness";
import { openLargeStore } from "./store";

/**
 * The first argument selects one bench by its key in `benches`, so `search` runs just the search
 * bench. Without an argument, all of them run.
 */
const only = process.argv[2];
/**
 * `build` writes to these folders and `main` serves them, so `APP_BUILD` changes both the output
 * and the folder that is measured.
 */
const folders = {
  app: process.env.APP_BUILD ?? "dist/web",
  reference: "dist/reference",
  pages: "dist/bench",
};

function build() {
  const env = { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", CI: "1" };
  // The call blocks until the export ends and throws if it fails, so no bench runs after a failed
  // build.
  const exportTo = (output: string, project: string) =>
    execFileSync("npx", ["expo", "export", "-p", "web", "--output-dir", resolve(output), project], { env });
  exportTo(folders.app, ".");
  exportTo(folders.reference, "bench/reference");
  exportTo(folders.pages, "bench/pages");
}

interface Ratio {
  /**
   * `subject` divided by `base`: 1 means that both cost the same, 1.2 that the subject costs 20%
   * more.
   */
  ratio: number;
  /** `subject` and `base` are the two measured values: milliseconds, or bytes if memory is measured. */
  subject: number;
  base: number;
}

interface Row {
  name: string;
  value: number;
  /**
   * The highest value that still passes. A value equal to the bound is fine.
   */
  bound: number;
  /**
   * Printed directly after the number, so it brings its own leading space. Ratios and counts leave
   * it out.
   */
  unit?: string;
}

/**
 * Collects the figures of all benches, because the exit code is decided at the end.
 */
const rows: Row[] = [];
/**
 * Compares the exact value but prints it with two decimals. With a bound of 1.5, a value of 1.504
 * is shown as "MISSED" although it reads 1.50. A miss doesn't stop the run, so the later figures
 * are still printed.
 */
const report = (row: Row) => {
  rows.push(row);
  const { name, value, bound, unit = "" } = row;
  console.log(
    `${value <= bound ? "ok    " : "MISSED"} ${name}: ${value.toFixed(2)}${unit} (at most ${bound}${unit})`,
  );
};

/**
 * Runs one bench of the bench pages in a new page, so that nothing from an earlier bench is left
 * in its memory. `name` must be a key of the page's global `benches`.
 */
async function inPage(browser: Browser, url: string, name: string): Promise<Ratio> {
  const page = await browser.newPage({ viewport: { width: 400, height: 800 } });
  await page.goto(url);
  // The page's script may set `benches` only after the load event, and calling a bench before that
  // would fail.
  await page.waitForFunction(() => "benches" in globalThis);
  // `evaluate` waits for the bench's promise and copies the result out of the page, so a bench can
  // only return plain data.
  const result = await page.evaluate(
    (bench) => (globalThis as unknown as { benches: Record<string, () => Promise<Ratio>> }).benches[bench](),
    name,
  );
  await page.close();
  return result;
}

async function main() {
  // Any non-empty `BENCH_BUILT` reuses the folders of an earlier build, which saves three exports
  // but measures whatever they contain.
  if (!process.env.BENCH_BUILT) build();
  const school = await startSampleSchool();
  // `Promise.all` keeps the order of the folders, which the destructuring of the addresses below
  // relies on.
  const sites = await Promise.all(
    [folders.app, folders.reference, folders.pages].map((folder) => serveFolder(resolve(folder))),
  );
  const [app, reference, pages] = sites.map(({ url }) => url);
  // The flags give pages a `gc` function and exact heap sizes. Without them, memory read inside a
  // page would include garbage and be rounded.
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ["--js-flags=--expose-gc", "--enable-precise-memory-info"],
  });

  // The keys are the names accepted on the command line, and their order is the order of the run.
  const benches: Record<string, () => Promise<void>> = {
    load: async () =>
      report({
        name: "first screen with a stored configuration, against a page with the same libraries",
        value: await loadAgainstReference(browser, app, reference, school.settings),
        bound: 1.5,
      }),
    download: async () =>
      report({
        name: "first download, gzip",
        value: await firstDownload(browser, app, school.settings),
        bound: 380,
        unit: " KB",
      }),
    dispatch: async () => {
      // The ratio varies by up to 0.2 from one page load to the next.
      const ratios: number[] = [];
      // Each pass loads a new page. The median of the five ratios ignores outliers: 1.1, 1.2, 1.3,
      // 1.5 and 1.9 give 1.3.
      for (let load = 0; load < 5; load++) ratios.push((await inPage(browser, pages, "dispatchInApp")).ratio);
      report({
        name: "a dispatch with all bundles and 300 views, against 10 bundles",
        value: median(ratios),
        bound: 1.4,
      });
    },
    course: async () =>
      report({
        name: "opening a course of 5,000 lessons up to its first row, against 50",
        value: await openLongCourse(browser, app, school),
        bound: 1.5,
      }),
    series: async () => {
      report({
        name: "opening a series of 300 tests up to its first one, against 12",
        value: await openLongSeries(browser, app, school),
        bound: 1.5,
      });
      // This figure is a count and not a ratio, so the bound allows two requests. `pagesOfSearch`
      // returns infinity if no request was sent, which counts as a miss.
      report({
        name: "pages of lessons that a search in a bundle asks for before anybody scrolls",
        value: await pagesOfSearch(browser, app, school),
        bound: 2,
      });
    },
    store: async () =>
      report({
        name: "the first card of a store of 2,000 products, against 50",
        value: await openLargeStore(browser, app, school),
        bound: 1.5,
      }),
    play: async () =>
      report({
        name: "from a press on play to the first moving picture, against a bare page with the same player",
        value: await firstPicture(browser, app, school),
        bound: 1.3,
      }),
    lesson: async () =>
      report({
        name: "downloading a lesson, against fetching the same bytes",
        value: await downloadAgainstFetch(browser, pages, school),
        bound: 1.3,
      }),
    // This key only names the bench. The `report` called inside is still the function that prints
    // a figure.
    report: async () =>
      report({
        name: "a report of play time with 500 courses held, against 5",
        value: (await inPage(browser, pages, "reportPlayTime")).ratio,
        bound: 1.5,
      }),
    search: async () => {
      const { ratio, subject, base } = await inPage(browser, pages, "searchLessons");
      console.log(`       ${subject.toFixed(1)} ms against ${base.toFixed(1)} ms`);
      report({
        name: "a letter typed into the search of 5,000 lessons, against the bare search library",
        value: ratio,
        bound: 1.5,
      });
    },
    answers: async () =>
      report({
        name: "answering a question in a test of 500, against one of 10",
        value: (await inPage(browser, pages, "answerQuestions")).ratio,
        bound: 1.5,
      }),
    rows: async () =>
      report({
        name: "400 rows of the kit, against plain primitives",
        value: (await inPage(browser, pages, "rowsOfKit")).ratio,
        bound: 1.5,
      }),
    cards: async () =>
      report({
        name: "60 posts of the newsfeed, against plain primitives",
        value: (await inPage(browser, pages, "postsOfKit")).ratio,
        bound: 2.5,
      }),
    collection: async () => {
      report({
        name: "first row of 5,000 cards, against 50",
        value: (await inPage(browser, pages, "firstRowOfMany")).ratio,
        bound: 1.5,
      });
      // The second figure gets its own page, so the memory used for the first one doesn't count
      // here.
      report({
        name: "memory after scrolling 5,000 cards to the end, against 50",
        value: (await inPage(browser, pages, "memoryOfMany")).ratio,
        bound: 2,
      });
    },
    scrolling: async () => {
      // A single run yields both figures, so they are reported together.
      const { feed, section } = await scrollLists(browser, app, school);
      report({
        name: "frames that a cheap phone takes to scroll the newsfeed, against the store",
        value: feed,
        bound: 2,
      });
      report({
        name: "frames that a cheap phone takes to scroll a section of 500 lessons, against the store",
        value: section,
        bound: 2,
      });
    },
    tap: async () =>
      report({
        name: "the first tap on a tab up to its answer, against one that opens the search",
        value: await firstTap(browser, app, school),
        bound: 1.5,
      }),
    // The bound leaves room for 3% growth: 40 MB after 50 changes may become 41.2 MB after 500.
    routes: async () =>
      report({
        name: "memory after 500 changes of route, against 50",
        value: await memoryOfRoutes(app, school.settings),
        bound: 1.03,
      }),
    posts: async () =>
      report({
        name: "memory after scrolling 2,000 posts to the end, against 50",
        value: await memoryOfPosts(app, school),
        bound: 2,
      }),
    replies: async () =>
      report({
        name: "memory after scrolling a thread of 1,000 replies to the end, against 50",
        value: await memoryOfReplies(app, school),
        bound: 2,
      }),
    lessons: async () =>
      report({
        name: "memory after opening and leaving 100 lessons, against 10",
        value: await memoryOfLessons(app, school),
        bound: 1.06,
      }),
  };
  // Awaiting each bench before the next keeps them from competing for the processor, which would
  // distort the times.
  for (const [name, bench] of Object.entries(benches)) if (!only || only === name) await bench();

  // The browser goes first, so that no page still sends requests while the servers shut down.
  await browser.close();
  for (const { server } of sites) {
    // `close` only stops new connections and would wait for the open ones, so the next call ends
    // those as well.
    server.close();
    server.closeAllConnections();
  }
  await school.close();
  // One figure above its bound is enough for exit code 1, which lets a calling script notice the
  // miss.
  process.exit(rows.some(({ value, bound }) => value > bound) ? 1 : 0);
}

main();
