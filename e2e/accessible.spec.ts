/*
 * Opens screens by their links, once in light and once in dark colours, and lets axe-core examine
 * each of them inside the page. The learner signs in once for each colour scheme, and the loop
 * then follows all links in the same session. Faults are collected with soft expectations, so one
 * run reports the faults of several screens.
 */
import type { Page } from "@playwright/test";
import { expectInFront, follow } from "./device";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

/** Paths of links, with the screen that each one opens. */
const pages = Object.entries({
  "learn/home": "home",
  "learn/classes": "classes",
  "learn/practise": "practise",
  "learn/tests": "tests",
  "learn/segments": "segment",
  "learn/global-search": "globalSearch",
  "learn/alerts": "viewAllAlerts",
  "learn/aboutus": "institutePage",
  "learn/field-astronomy": "courseDetails",
  "learn/field-biology": "lessonPlayer",
  "learn/reports": "tests",
  "learn/fast-checkout/1002": "fastCheckout",
  "learn/subscription-plans": "subscriptionPlans",
  "learn/subscriptions": "subscriptions",
  "learn/newsfeed": "newsfeed",
  "learn/newsfeed/9001": "newsfeedPostDetails",
  "learn/newsfeed/bookmarks": "newsfeedBookmarks",
  "learn/newsfeed/likes": "newsfeedLikes",
  "learn/communities": "communities",
  "learn/communities/night-sky-watchers": "communityDashboard",
  "learn/communities/night-sky-watchers/all-members": "communityMembers",
  "learn/communities/night-sky-watchers/post-8101": "communityPostDetails",
  "learn/communities/bookmarks": "communityBookmarks",
  "learn/communities/likes": "communityLikes",
  "learn/notifications": "inAppNotifications",
  "learn/wallet": "wallet",
  "learn/account/profile": "profileEdit",
  "learn/account/address": "addressForm",
  "learn/account/invoices": "invoices",
  "learn/account/invite": "invite",
  "learn/account/product-links": "productsLinks",
  "learn/account/settings": "settings",
  "learn/support": "supportTickets",
  "learn/support/57001": "supportTicket",
});

/**
 * The part of axe-core's result that is used here. A fault is one broken rule, and its nodes are
 * the elements that break it.
 */
interface Fault {
  id: string;
  impact: string;
  nodes: { html: string; failureSummary: string }[];
}
type Judged = typeof globalThis & { axe: { run(options: object): Promise<{ violations: Fault[] }> } };

/** Returns the serious accessibility errors of the current page. */
const barriers = (page: Page) =>
  page.evaluate(async () => {
    // axe-core skips this rule unless it is enabled.
    const rules = { "label-content-name-mismatch": { enabled: true } };
    const { violations } = await (globalThis as Judged).axe.run({ rules, resultTypes: ["violations"] });
    // Each faulty element gives one line, so a rule broken by three elements gives three. Faults
    // of lower impact are left out.
    return violations
      .filter(({ impact }) => impact === "serious" || impact === "critical")
      .flatMap(({ id, nodes }) =>
        nodes.map(({ html, failureSummary }) => `${id}: ${failureSummary} ${html}`),
      );
  });

// Without a scene, the school keeps its default colours, which are the light ones.
for (const scene of [undefined, "dark-colours"]) {
  test(`linked pages have no accessibility errors, ${scene ?? "light"}`, async ({ app, school }) => {
    const { page } = app;
    if (scene) school.scene(scene);
    await openSignedIn(app, school);
    await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
    // The script is added only once, so the links must open without reloading the document, or axe
    // would be missing.
    await page.addScriptTag({ path: require.resolve("axe-core/axe.min.js") });
    for (const [path, screen] of pages) {
      await follow(app, `${school.settings.WEB_URL}/${path}`);
      await expectInFront(app, screen);
      // Otherwise axe-core might examine a placeholder and miss the content that replaces it.
      await expect(page.getByRole("progressbar", { name: /^Loading/ })).toHaveCount(0);
      // The examination is repeated for up to 30 seconds, so a fault that disappears by itself,
      // such as low contrast while a page fades in, doesn't count. The path in the message tells
      // which page failed.
      await expect
        .soft(async () => expect(await barriers(page), path).toEqual([]))
        .toPass({ timeout: 30_000 });
      // A page has only one heading of level 1, its title.
      expect.soft(await page.getByRole("heading", { level: 1 }).count(), path).toBeLessThan(2);
    }
  });
}
