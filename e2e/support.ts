import { readFileSync } from "node:fs";
import { resolve } from "node:path";
import { test as base, expect, type Page } from "@playwright/test";
import { type SampleSchool, startSampleSchool } from "../sample-school/index";
import { readSchoolBuild } from "../scripts/lib/schoolBuild";
import { serveFolder } from "../scripts/lib/static";

export { expect };

interface Fixtures {
  /** A separate sample school for each test. */
  school: SampleSchool;
  /** The built app, connected to the test's sample school. Open it with `app.open()`. */
  app: App;
}

interface Shared {
  site: string;
}

export interface App {
  page: Page;
  /** Loads or reloads the app. Its stored data is kept. */
  open(path?: string): Promise<void>;
  /** Overrides build settings of the sample school for all later loads. */
  build(values: Record<string, string>): void;
  /** Uses the build settings from `schools/<name>.json`. */
  buildFor(name: string): void;
}

type MessagePage = typeof globalThis & { __messages: string[] };

/** Records the texts of toasts, snackbars and other status messages in the page. */
function recordMessages(): void {
  const messages: string[] = [];
  let last = "";
  new MutationObserver(() => {
    const text = Array.from(document.querySelectorAll('[role="status"]'), (it) => it.textContent).join(" ");
    if (text && text !== last) messages.push(text);
    last = text;
  }).observe(document, { childList: true, characterData: true, subtree: true });
  (globalThis as MessagePage).__messages = messages;
}

/**
 * Expects a status message, such as a toast, with this text. Messages are visible for only one to four seconds, which a
 * test on a busy machine can miss. It is therefore enough that the message has appeared after the last expected one.
 */
export const expectMessage = (page: Page, text: string): Promise<void> =>
  expect
    .poll(
      () =>
        page.evaluate((wanted) => {
          const { __messages: messages } = globalThis as MessagePage;
          const place = messages.findIndex((message) => message.includes(wanted));
          messages.splice(0, place + 1);
          return place >= 0;
        }, text),
      { message: `a message with the text "${text}"` },
    )
    .toBe(true);

export const test = base.extend<Fixtures, Shared>({
  site: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixture's needs from the pattern
    async ({}, use) => {
      // APP_SITE can name the URL of a running `npm start`, which serves the current code without a build.
      if (process.env.APP_SITE) return use(process.env.APP_SITE);
      const { url, server } = await serveFolder(resolve(process.env.APP_BUILD ?? "dist/web"));
      await use(url);
      server.close();
      server.closeAllConnections();
    },
    { scope: "worker" },
  ],
  // biome-ignore lint/correctness/noEmptyPattern: see above
  school: async ({}, use) => {
    const school = await startSampleSchool();
    await use(school);
    await school.close();
  },
  app: async ({ page, site, school }, use) => {
    const values: Record<string, string> = { ...school.settings };
    let record: object | undefined;
    // Disables full screen, because a full-screen window can't be rotated by a test.
    await page.addInitScript(() => {
      Element.prototype.requestFullscreen = async () => undefined;
    });
    await page.addInitScript(recordMessages);
    await use({
      page,
      build: (more) => Object.assign(values, more),
      buildFor: (name) => {
        const own = readSchoolBuild(`schools/${name}.json`);
        Object.assign(values, { ...own.values, ...school.settings, SCHOOL_ID: own.values.SCHOOL_ID });
        record = JSON.parse(readFileSync(own.files.configuration, "utf8"));
      },
      open: async (path = "/") => {
        await page.addInitScript(
          ([build, configuration]) =>
            Object.assign(globalThis, { __BUILD_VALUES__: build, __SCHOOL_RECORD__: configuration }),
          [values, record],
        );
        await page.goto(site + path);
      },
    });
  },
});

/** Simulates a phone's browser. Tests rotate the phone by changing the size of the window. */
export const testInHand = test.extend({ isMobile: true, hasTouch: true });
