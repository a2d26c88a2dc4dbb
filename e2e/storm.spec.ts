/*
 * Opens each page of the list by link while the server fails in one particular way, with one test
 * per kind of failure. For each page, the test waits until a new screen has been recorded, then
 * until `look` finds readable text or an embedded page and no loading indicator, and finally
 * searches the text for raw keys and unformatted values. The browser's uncaught errors are
 * collected throughout and compared at the end.
 */
import type { Page } from "@playwright/test";
import type { Fault } from "../sample-school/index";
import { follow, visited } from "./device";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

/** One path for each page that a link can open. */
const pages = [
  "aboutus",
  "account/address",
  "account/affiliate-bank",
  "account/become-affiliate",
  "account/invite",
  "account/invoices",
  "account/payment-History",
  "account/product-links",
  "account/profile",
  "account/settings",
  "alerts",
  "bookmarks",
  "categories",
  "communities",
  "communities/bookmarks",
  "communities/likes",
  "communities/night-sky-watchers",
  "communities/night-sky-watchers/8120",
  "discussions",
  "enrollments",
  "fast-checkout/1002",
  "global-search",
  "home",
  "home/field-astronomy",
  "home/field-biology",
  "home/field-biology/section/10031/lesson/1003001",
  "mock-test/6001",
  "newsfeed",
  "newsfeed/9001",
  "newsfeed/bookmarks",
  "newsfeed/likes",
  "notifications",
  "practise",
  "reports",
  "segments",
  "subscription-plans",
  "subscriptions",
  "support",
  "tests",
  "wallet",
];

/** Returns the visible text of the current page, and whether an iframe or a loading indicator is visible. */
const look = (page: Page) =>
  page.evaluate(() => {
    // Takes the centre of the element and asks which element lies in front there; it counts as
    // seen if one contains the other. Only x is limited to the window: in a window 400 wide, an
    // element from 380 to 480 has its centre at 430 and is tested at 399. A centre below the
    // window finds nothing and counts as unseen.
    const isSeen = (element: Element) => {
      const { left, top, width, height } = element.getBoundingClientRect();
      const [x, y] = [left + width / 2, top + height / 2];
      const front = document.elementFromPoint(Math.min(Math.max(x, 0), innerWidth - 1), y);
      return (
        width > 0 && height > 0 && Boolean(front && (element.contains(front) || front.contains(element)))
      );
    };
    const root = document.getElementById("root") as HTMLElement;
    const all = (selector: string) => [...root.querySelectorAll(selector)].filter(isSeen);
    return {
      isBusy: all('[role="progressbar"]:not([aria-valuenow])').length > 0,
      text: all('div[dir="auto"]')
        .map(({ textContent }) => textContent)
        .join(" "),
      hasWebPage: all("iframe").length > 0,
    };
  });

/** Matches a missing translation, such as "common:tryAgain", and values that were not formatted. */
const RAW_KEY = /\b[a-z]+:[a-z]+[A-Z]\w+|\bundefined\b|\bNaN\b|\[object /;

for (const fault of [
  { kind: "status" },
  { kind: "html" },
  { kind: "half" },
  { kind: "nulls" },
  { kind: "silent" },
] satisfies Partial<Fault>[])
  test(`each page shows its content or an error if every request fails with "${fault.kind}"`, async ({
    app,
    school,
    page,
  }) => {
    const crashes: string[] = [];
    page.on("pageerror", ({ stack }) => crashes.push(String(stack)));
    const isSilent = fault.kind === "silent";
    await openSignedIn(app, school);
    await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
    if (isSilent) await page.clock.install();
    // Set after the sign-in, which therefore works normally. Only GET requests are affected.
    school.fault({ ...fault, method: "GET", path: "/api/" });
    for (const address of pages) {
      const { length } = await visited(app);
      await follow(app, `${school.settings.WEB_URL}/learn/${address}`);
      // Without this wait, the checks could still be looking at the previous page.
      await expect.poll(async () => (await visited(app)).length).toBeGreaterThan(length);
      await expect
        .poll(
          async () => {
            // Moves the clock past the app's longest timeout for a response.
            if (isSilent) await page.clock.runFor(21_000);
            const { isBusy, text, hasWebPage } = await look(page);
            // Three word characters in a row count as content, so "Try Again" is enough but "1 /
            // 5" is not.
            return !isBusy && (hasWebPage || /\w{3}/.test(text));
          },
          { message: `${address} comes to rest`, timeout: 60_000 },
        )
        .toBe(true);
      // A soft check lets the loop go on, so one run reports all pages with such texts.
      expect.soft((await look(page)).text, address).not.toMatch(RAW_KEY);
    }
    expect(crashes).toEqual([]);
  });
