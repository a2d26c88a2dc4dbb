import { resolve } from "node:path";
import type { Browser, Page } from "@playwright/test";
import type Shaka from "shaka-player/dist/shaka-player.compiled-es2021";
import { follow } from "../e2e/device";
import { openSignedIn } from "../e2e/learner";
import type { App } from "../e2e/support";
import type { SampleSchool } from "../sample-school/index";
import { ratio } from "./pages/measure";

const ROUNDS = 24;
/**
 * Delay of each response in milliseconds, as on a fast network. Without this delay, the app and the plain page would
 * both finish within one frame, and could not be compared.
 */
const ANSWER_TIME = 50;
const LIBRARY = "node_modules/shaka-player/dist/shaka-player.compiled-es2021.js";
/**
 * The TypeScript runner adds calls of the helper `__name` to functions. The page lacks this helper, so this script
 * defines it.
 */
const PAGE_HELPER = "globalThis.__name = (named) => named";

type Watched = typeof globalThis & { moving?: Promise<number> };

/**
 * Measures the time from the next press until the video plays. Only the second frame proves that the video is playing,
 * so the playback time between the first two frames is subtracted.
 */
function watchPress() {
  (globalThis as Watched).moving = new Promise((done) => {
    const follow = (film: HTMLVideoElement, pressed: number) => {
      let first: number | undefined;
      const look: VideoFrameRequestCallback = (now, { mediaTime }) => {
        first ??= mediaTime;
        if (mediaTime > first) done(now - (mediaTime - first) * 1000 - pressed);
        else film.requestVideoFrameCallback(look);
      };
      film.requestVideoFrameCallback(look);
    };
    const press = ({ timeStamp }: Event) => {
      const find = () => {
        const film = document.querySelector("video");
        if (film) follow(film, timeStamp);
        else requestAnimationFrame(find);
      };
      find();
    };
    addEventListener("click", press, { capture: true, once: true });
  });
}

async function timeToPicture(page: Page): Promise<number> {
  await page.evaluate(watchPress);
  await page.getByRole("button", { name: "Play", exact: true }).click();
  return page.evaluate(() => (globalThis as Watched).moving as Promise<number>);
}

async function playInApp(app: App, address: string): Promise<number> {
  const { page } = app;
  await follow(app, address);
  await page.getByRole("button", { name: "Play", exact: true }).waitFor();
  const time = await timeToPicture(page);
  await page.keyboard.press("Escape");
  await page.getByRole("tab", { name: "Learn" }).waitFor();
  return time;
}

/** Plays the video in a page that contains only a button and the player library. */
async function playAlone(page: Page, film: string): Promise<number> {
  await page.setContent("<button>Play</button>");
  await page.evaluate((address) => {
    document.querySelector("button")?.addEventListener("click", async () => {
      const video = document.createElement("video");
      document.body.append(video);
      const { Player } = (globalThis as unknown as { shaka: typeof Shaka }).shaka;
      const player = new Player();
      await player.attach(video);
      await player.load(address);
      await video.play();
    });
  }, film);
  return timeToPicture(page);
}

/**
 * Compares the time from pressing "Play" to the first moving frame with that of a plain page with the same library
 * and video.
 */
export async function firstPicture(browser: Browser, url: string, school: SampleSchool): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 400, height: 800 } });
  await context.addInitScript(PAGE_HELPER);
  const page = await context.newPage();
  await page.addInitScript((build) => {
    (globalThis as { __BUILD_VALUES__?: object }).__BUILD_VALUES__ = build;
  }, school.settings);
  const app = { page, open: async () => void (await page.goto(url)) } as App;
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Learn" }).waitFor();
  let film = "";
  page.on("request", (request) => {
    if (request.url().includes(".mpd")) film = request.url();
  });
  const lesson = `${school.settings.WEB_URL}/learn/home/${process.env.LESSON ?? "field-biology/section/10031/lesson/1003001"}`;
  await playInApp(app, lesson);
  const bare = await browser.newPage({ viewport: { width: 400, height: 800 } });
  await bare.addInitScript(PAGE_HELPER);
  await bare.goto(`${school.url}/control`);
  await bare.addScriptTag({ path: resolve(LIBRARY) });
  school.fault({ kind: "slow", delay: ANSWER_TIME });
  const result = await ratio(
    () => playInApp(app, lesson),
    () => playAlone(bare, film),
    ROUNDS,
  );
  school.clearFaults();
  console.log(`       ${result.subject.toFixed(0)} ms against ${result.base.toFixed(0)} ms`);
  await bare.close();
  await context.close();
  return result.ratio;
}
