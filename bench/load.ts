import type { Browser, BrowserContext } from "@playwright/test";
import { ratio } from "./pages/measure";

type Settings = Record<string, string>;
const ROUNDS = 24;
const SCHOOL = /Lumen Academy|Store|Home/;

async function openContext(browser: Browser, settings: Settings): Promise<BrowserContext> {
  const context = await browser.newContext({ viewport: { width: 400, height: 800 } });
  await context.addInitScript((build) => {
    (globalThis as { __BUILD_VALUES__?: object }).__BUILD_VALUES__ = build;
  }, settings);
  return context;
}

/** Milliseconds from the start of the navigation until the school's name is shown. */
async function timeToText(context: BrowserContext, url: string): Promise<number> {
  const page = await context.newPage();
  await page.goto(url, { waitUntil: "commit" });
  const shown = await page.waitForFunction(
    (source) =>
      new RegExp(source).test(document.getElementById("root")?.textContent ?? "") && performance.now(),
    SCHOOL.source,
    { polling: "raf" },
  );
  const time = (await shown.jsonValue()) as number;
  await page.close();
  return time;
}

/** Opens the app, and closes it after it has stored the data that speeds up its next start. */
async function openFirst(context: BrowserContext, url: string): Promise<void> {
  const page = await context.newPage();
  await page.goto(url);
  await page.waitForFunction(() => Object.keys(localStorage).some((key) => key.endsWith(":prepared")));
  await page.close();
}

/**
 * Compares the start time of the app with that of a minimal app with the same libraries (`bench/reference`).
 * The files of both are in the browser's cache, and the app has stored data at an earlier start.
 */
export async function loadAgainstReference(
  browser: Browser,
  app: string,
  reference: string,
  settings: Settings,
) {
  const context = await openContext(browser, settings);
  await openFirst(context, app);
  const result = await ratio(
    () => timeToText(context, app),
    () => timeToText(context, reference),
    ROUNDS,
  );
  console.log(`       ${result.subject.toFixed(0)} ms against ${result.base.toFixed(0)} ms`);
  await context.close();
  return result.ratio;
}

/**
 * Compressed size of the first download in kilobytes: the page and the scripts that its HTML names. Scripts
 * that are loaded later don't count, because they don't delay the first text on the screen.
 */
export async function firstDownload(browser: Browser, app: string, settings: Settings) {
  const context = await openContext(browser, settings);
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send("Network.enable");
  const scripts = new Set<string>();
  let bytes = 0;
  session.on("Network.requestWillBeSent", ({ requestId, type, initiator }) => {
    const isNamed = type === "Script" && initiator.type === "parser";
    if (isNamed || type === "Document") scripts.add(requestId);
  });
  session.on("Network.loadingFinished", ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  await page.goto(app);
  await page.waitForFunction(
    (source) => new RegExp(source).test(document.getElementById("root")?.textContent ?? ""),
    SCHOOL.source,
  );
  await context.close();
  return bytes / 1024;
}
