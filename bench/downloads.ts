/*
 * Compares a lesson download in the app with a plain fetch of the same files, on a throttled
 * connection. It first stores dummy files in the sample school, then opens the benchmark page and
 * calls the `downloadLesson` that the page has put on its global object. Both timings happen
 * inside the page, and only the result comes back.
 */
import type { Browser } from "@playwright/test";
import { signIn } from "../e2e/learner";
import type { SampleSchool } from "../sample-school/index";
import type { downloadLesson } from "./pages/downloads";

/** The files of a ten-minute video with their sizes in bytes: manifest, video track, audio track and thumbnail. */
const lesson = {
  "paid/film_stream_ctr.mpd": 4e3,
  "paid/film_videostream.mp4": 40e6,
  "paid/film_audiostream.mp4": 5e6,
  "film_HQ.png": 30e3,
};

/** The speed of a fast home network, with which the browser is throttled. */
const network = { offline: false, latency: 10, downloadThroughput: 100e6 / 8, uploadThroughput: 100e6 / 8 };

export async function downloadAgainstFetch(browser: Browser, url: string, school: SampleSchool) {
  for (const [name, length] of Object.entries(lesson))
    school.data().files.stored.set(name, { body: Buffer.alloc(length, name), type: "video/mp4" });
  const context = await browser.newContext();
  // An init script runs before the page's own scripts, so the build values are already there when
  // the app's modules read them.
  await context.addInitScript((build) => {
    (globalThis as { __BUILD_VALUES__?: object }).__BUILD_VALUES__ = build;
  }, school.settings);
  const page = await context.newPage();
  await page.goto(url);
  await page.waitForFunction(() => "downloadLesson" in globalThis);
  const session = await context.newCDPSession(page);
  // Throttling starts after the page has loaded. At 12.5 million bytes per second, the 45 MB of
  // the lesson take at least 3.6 seconds.
  await session.send("Network.emulateNetworkConditions", network);
  const addresses = Object.keys(lesson).map((name) => `${school.url}/files/${name}`);
  const result = await page.evaluate(
    ([files, learner]) =>
      (globalThis as unknown as { downloadLesson: typeof downloadLesson }).downloadLesson(files, learner),
    [addresses, await signIn(school)] as Parameters<typeof downloadLesson>,
  );
  console.log(`       ${result.subject.toFixed(0)} ms against ${result.base.toFixed(0)} ms`);
  await context.close();
  return result.ratio;
}
