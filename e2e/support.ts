import { readFileSync } from "node:fs";
import { resolve } from "node:path";
import { test as base, expect, type Page } from "@playwright/test";
import { type SampleSchool, startSampleSchool } from "../sample-school/index";
import { readSchoolBuild } from "../scripts/lib/schoolBuild";
import { serveFolder } from "../scripts/lib/static";

export { expect };

interface Fixtures {
  /** A sample school of the test's own. */
  school: SampleSchool;
  /** The built app, set to that school; opened with `app.open()`. */
  app: App;
}

interface Shared {
  site: string;
}

/** The app in a page of the browser. */
export interface App {
  page: Page;
  /** Loads the app, or loads it again: what it stored is still there. */
  open(path?: string): Promise<void>;
  /** Build values for all later loads, over those of the sample school. */
  build(values: Record<string, string>): void;
  /** Makes it the app that `schools/<name>.json` gives. */
  buildFor(name: string): void;
}

export const test = base.extend<Fixtures, Shared>({
  site: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixture's needs from the pattern
    async ({}, use) => {
      // The address of a running `npm start`, which shows each change at once.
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
    // A window that fills the screen can't be turned by a test.
    await page.addInitScript(() => {
      Element.prototype.requestFullscreen = async () => undefined;
    });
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

/** In the browser of a phone, which lies on its side while its window is wider than high. */
export const testInHand = test.extend({ isMobile: true, hasTouch: true });
