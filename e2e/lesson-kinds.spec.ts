/*
 * Tests lesson pages by their kind of content: images, a video of an external provider and a video
 * behind a signed URL. openLesson signs in, waits for the start page and then follows the address
 * of the lesson. The tests read position and pause from the video element itself, and switch
 * server faults on and off at the moment when a request should fail or work again.
 */
import type { SampleSchool } from "../sample-school/index";
import { follow, passTime } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, test } from "./support";

const learn = ({ page }: App) => page.getByRole("tab", { name: "Learn" });

async function openLesson(app: App, school: SampleSchool, section: number, lesson: number) {
  await openSignedIn(app, school);
  await expect(learn(app)).toBeVisible();
  const place = `field-biology/section/${section}/lesson/${lesson}`;
  await follow(app, `${school.settings.WEB_URL}/learn/home/${place}`);
}

test("dragging moves an enlarged image, and turns the page when the image is small again", async ({
  app,
  school,
}) => {
  const { page } = app;
  const drag = async () => {
    // Moves 200 pixels to the left in five steps of 40, so that the app gets a series of move
    // events and not a single jump.
    await page.mouse.move(300, 100);
    await page.mouse.down();
    await page.mouse.move(100, 100, { steps: 5 });
    await page.mouse.up();
  };
  await openLesson(app, school, 10031, 1003003);
  const place = page.getByText("of 3");
  // Taps only while the page number is hidden, since a further tap could hide it again. toPass
  // repeats both steps until the text fits. "1of 3" has no space, because the parent's text joins
  // the number directly to "of 3".
  const tapUntilSeen = (text = "1of 3") =>
    expect(async () => {
      if (!(await place.isVisible())) await page.mouse.click(200, 100);
      await expect(place.locator("..")).toHaveText(text, { timeout: 1000 });
    }).toPass();
  await tapUntilSeen();
  await passTime(app, 1); // otherwise the next tap and the previous one would count as a double tap
  await page.mouse.dblclick(200, 100);
  await expect(place).toBeHidden();
  // The image is enlarged now, so this drag must not turn the page: the next check still expects
  // page 1, and only the second drag leads to page 2.
  await drag();
  await page.mouse.dblclick(200, 100);
  await tapUntilSeen();
  await drag();
  await tapUntilSeen("2of 3"); // the controls may be hidden again
});

test("the app's controls work for a video of an external provider, and the provider's error is shown", async ({
  app,
  school,
}) => {
  const { page } = app;
  const fault = { method: "GET", path: "/youtube/iframe_api", kind: "status", status: 500 } as const;
  await openLesson(app, school, 10031, 1003007);
  const play = page.getByRole("button", { name: "Play", exact: true });
  await play.click();
  const film = page.frameLocator("iframe").locator("video");
  const read = () => film.evaluate(({ paused, currentTime }: HTMLVideoElement) => ({ paused, currentTime }));
  await expect.poll(async () => (await read()).currentTime).toBeGreaterThan(1);
  await page.mouse.click(200, 60);
  await page.getByRole("button", { name: "10 seconds forward" }).click();
  await expect.poll(async () => (await read()).currentTime).toBeGreaterThan(10);
  await page.getByRole("button", { name: "Pause" }).click();
  await expect.poll(async () => (await read()).paused).toBe(true);

  // Set after the first film has played, so that the failure hits the player that is started after
  // the change of lesson.
  school.fault(fault);
  await page.getByText("A Year in One Tree").click();
  await page.getByText("How Birds Steer").last().click();
  await play.click();
  await expect(page.getByText(/Troubleshoot/i)).toBeVisible();
});

test("a video shows an error if its signed URL is refused, and plays after a retry", async ({
  app,
  school,
}) => {
  const { page } = app;
  const play = page.getByRole("button", { name: "Play", exact: true });
  school.fault({ kind: "status", path: "/lessons/signed_url" });
  await openLesson(app, school, 10031, 1003001);
  await play.click();
  await expect(page.getByText("Content Play Failed")).toBeVisible();
  // This fault was given no count, unlike those with "times: 1", so it is removed before the
  // retry.
  school.clearFaults();
  await page.getByRole("button", { name: "RETRY", exact: true }).click();
  await play.dblclick();
  const seconds = () => page.locator("video").evaluate((film: HTMLVideoElement) => film.currentTime);
  await expect.poll(seconds).toBeGreaterThan(1);
});
