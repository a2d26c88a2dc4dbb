/*
 * Checks that lessons can be downloaded, used without a network, renewed, retried after a failure
 * and deleted. Most tests enter through openCourse, which gives the learner the course, signs in
 * and follows a link to a lesson. From there they read the state of a download from the names of
 * its buttons. Restarts go through visit with the same place, so the app comes back to the lesson
 * it was showing. Failures are produced by faults on the server, by closing the app midway or by a
 * small storage quota.
 */
import type { Fault, SampleSchool } from "../sample-school/index";
import { follow, visit } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, test } from "./support";

/** Opens a lesson of a course that allows downloads. */
async function openCourse(app: App, school: SampleSchool, section: number, lesson: number) {
  school.data().holds.push({ learner: 101, product: 1010, as: "purchased", endsAt: null });
  await openSignedIn(app, school);
  // The link below is sent to the running app, so the start has to be complete first.
  await expect(app.page.getByRole("tab", { name: "Learn" })).toBeVisible();
  const place = `home/advanced-botany/section/${section}/lesson/${lesson}`;
  await follow(app, `${school.settings.WEB_URL}/learn/${place}`);
  return place;
}

/**
 * The accessible name of a download button holds both its state and the title, as in "Download, At
 * night". Waiting for "Delete Downloads, Ivy" therefore means waiting until that lesson is stored.
 */
const button = ({ page }: App, action: string, title: string) =>
  page.getByRole("button", { name: `${action}, ${title}` });

test("a downloaded lesson plays offline, also after a restart", async ({ app, school, page }) => {
  const place = await openCourse(app, school, 10101, 1010002);
  await button(app, "Download", "At night").click();
  for (const title of ["Leaves Asleep", "Twelve Night Flowers", "Moths and What They Visit"])
    await expect(button(app, "Delete Downloads", title)).toBeVisible();
  await page.getByText("Under the street").click();
  await button(app, "Download", "Build a Root").click();
  await expect(button(app, "Delete Downloads", "Build a Root")).toBeVisible();

  await school.close();
  // An init script takes effect at the next page load, so the app finds itself offline when visit
  // restarts it. The school's server is already closed by then, and the lessons opened below have
  // to come from the device.
  await page.addInitScript(() => Object.defineProperty(navigator, "onLine", { get: () => false }));
  await visit(app, school, place);
  await page.getByText("OPEN PDF").click();
  await expect(page.getByText("1 of 12")).toBeVisible();
  await page.keyboard.press("Escape");

  const lesson = (title: string) => page.getByRole("button", { name: title }).first();
  await lesson("Leaves Asleep").click();
  await page.getByRole("button", { name: "Play", exact: true }).click();
  const seconds = () => page.locator("video").evaluate((video: HTMLVideoElement) => video.currentTime);
  // A position past one second shows that the stored video really plays and not just that a player
  // appears.
  await expect.poll(seconds).toBeGreaterThan(1);

  await lesson("Moths and What They Visit").click();
  await expect(page.locator('img[src^="blob:"]').first()).toBeVisible();

  await page.getByText("Under the street").click();
  await lesson("Build a Root").click();
  await page.getByText("OPEN", { exact: true }).click();
  const content = page.frameLocator("iframe").frameLocator("iframe");
  await expect(content.getByRole("heading", { name: "Root lab" })).toBeVisible();
});

test("a downloaded video of an older course, which is a single file, plays offline", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  const place = "home/kitchen-chemistry/section/10071/lesson/1007001";
  await follow(app, `${school.settings.WEB_URL}/learn/${place}`);
  await button(app, "Download", "Why It Rises").click();
  await expect(button(app, "Delete Downloads", "Why It Rises")).toBeVisible();

  await school.close();
  await page.addInitScript(() => Object.defineProperty(navigator, "onLine", { get: () => false }));
  await visit(app, school, place);
  await page.getByRole("button", { name: "Play", exact: true }).click();
  const seconds = () => page.locator("video").evaluate((film: HTMLVideoElement) => film.currentTime);
  await expect.poll(seconds).toBeGreaterThan(1);
  await expect(button(app, "Delete Downloads", "Why It Rises")).toBeVisible();
});

test("a section shows a message if all its lessons are downloaded", async ({ app, school, page }) => {
  await openCourse(app, school, 10102, 1010005);
  await button(app, "Download", "In the wall").click();
  for (const title of ["Ivy", "Fern", "Stonecrop"])
    await expect(button(app, "Delete Downloads", title)).toBeVisible();
  // The section's button keeps its name when its lessons are stored. This second press therefore
  // leads to the question about remaining lessons, of which none are left.
  await button(app, "Download", "In the wall").click();
  await page.getByRole("button", { name: "Download Remaining Lessons" }).click();
  await expect(page.getByText("There is nothing left to download.")).toBeVisible();
});

async function retry(app: App, school: SampleSchool, question: string) {
  await button(app, question, "Root Names").click();
  // The fault stays active until the failed state has been seen through the button's name, and is
  // lifted before the confirmation starts the second attempt.
  school.clearFaults();
  await app.page.getByRole("alertdialog").getByRole("button", { name: "Download" }).click();
  await expect(button(app, "Delete Downloads", "Root Names")).toBeVisible();
}
const HAS_FAILED = "Download failed. Do you want to re-download?";
const sheet = "pdfFile_lenc";

const faults: Fault[] = [
  { kind: "half", path: sheet },
  { kind: "status", status: 503, path: sheet },
  { kind: "closed", path: sheet },
];

test("a damaged download shows an error, a retry completes it, and it can be deleted", async ({
  app,
  school,
  page,
}) => {
  await openCourse(app, school, 10103, 1010009);
  // Each round fails, is completed by the retry and ends with the deletion, so the next fault
  // meets a fresh download.
  for (const fault of faults) {
    school.fault(fault);
    await button(app, "Download", "Root Names").click();
    await retry(app, school, HAS_FAILED);
    await button(app, "Delete Downloads", "Root Names").click();
    await page.getByRole("alertdialog").getByRole("button", { name: "Delete Downloads" }).click();
  }
  await expect(button(app, "Download", "Root Names")).toBeVisible();
});

test("a download that was interrupted by closing the app shows an error, and a retry completes it", async ({
  app,
  school,
}) => {
  const place = await openCourse(app, school, 10103, 1010009);
  school.fault({ kind: "silent", path: sheet });
  await button(app, "Download", "Root Names").click();
  // The restart must hit a download that is under way, so the test waits until the request has
  // reached the server.
  await expect.poll(() => school.requests({ path: sheet }).length).toBe(1);
  await visit(app, school, place);
  await retry(app, school, HAS_FAILED);
});

test("changed lessons are downloaded again with all their files, and the open one can still be read", async ({
  app,
  school,
  page,
}) => {
  const place = await openCourse(app, school, 10101, 1010002);
  const isStored = async () => {
    for (const title of ["Leaves Asleep", "Twelve Night Flowers", "Moths and What They Visit"])
      await expect(button(app, "Delete Downloads", title)).toBeVisible();
  };
  await button(app, "Download", "At night").click();
  await isStored();
  // Added after the first download, so the stored lessons belong to version 1 while the course now
  // reports version 2.
  await page.route(/\/courses\/1010\?/, async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replaceAll('"version":1', '"version":2');
    await route.fulfill({ response, body });
  });
  const outdated = button(app, "Lesson content is updated. Do you want to reDownload?", "Leaves Asleep");
  // The first visit may still show the cached course, in which the download isn't outdated.
  await expect(async () => {
    await visit(app, school, place);
    await expect(outdated).toBeVisible({ timeout: 5_000 });
  }).toPass();
  await expect(page.getByText("OPEN PDF")).toBeVisible();
  await button(app, "Download", "At night").click();
  await page.getByRole("button", { name: "Download Remaining Lessons" }).click();
  await isStored();
  // One request comes from the first download and one from the second: the video was fetched anew
  // and not taken from the old copy.
  expect(school.requests({ path: "vHQStream" }).length).toBe(2);
  await page.getByText("OPEN PDF").click();
  await expect(page.getByText("1 of 12")).toBeVisible();
});

test("a download that fails for lack of space offers to continue later", async ({ app, school, page }) => {
  await openCourse(app, school, 10103, 1010009);
  await expect(button(app, "Download", "Ten Metres of Root")).toBeVisible();
  const used = await page.evaluate(async () => (await navigator.storage.estimate()).usage ?? 0);
  const session = await page.context().newCDPSession(page);
  // The quota is derived from the space already in use. With 1,000,000 bytes used it becomes
  // 1,060,000, which leaves 60,000 bytes for the lesson. The download can start but runs out of
  // room on the way.
  const room = { origin: new URL(page.url()).origin, quotaSize: used + 60_000 };
  await session.send("Storage.overrideQuotaForOrigin", room);
  await button(app, "Download", "Ten Metres of Root").click();
  const remaining = "Not all files are downloaded. Do you want to download remaining files?";
  await expect(button(app, remaining, "Ten Metres of Root")).toBeVisible();
});
