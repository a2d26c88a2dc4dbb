/*
 * Takes one new learner through a course, from the search in the store to the certificate. The
 * steps share one page and one school, and each continues where the previous one stopped, so their
 * order can't be changed. networkOf cuts the connection for the offline part and restores it
 * afterwards. The school's data is used to check the reported progress and to complete the
 * remaining lessons.
 */
import type { Page } from "@playwright/test";
import { demoCode } from "../sample-school/account/data";
import type { SampleSchool } from "../sample-school/index";
import { expect, test } from "./support";

/**
 * Lesson ids are derived from this number: 1010 * 1000 + 1 = 1010001 is the first lesson.
 */
const course = 1010;

/** Lets a test disconnect the app from the school and reconnect it. An offline app stays offline when it restarts. */
async function networkOf(page: Page, school: SampleSchool) {
  // The getter reads the flag at each access. Session storage outlives a reload of the tab, and
  // the init script runs again on every page load, so a restarted app still finds itself offline.
  await page.addInitScript(() =>
    Object.defineProperty(navigator, "onLine", { get: () => !sessionStorage.getItem("isOffline") }),
  );
  const everything = `${school.url}/**`;
  const tell = (event: "online" | "offline") =>
    page.evaluate((type) => {
      // The flag changes before the event is sent, because a listener may read navigator.onLine
      // immediately.
      if (type === "offline") sessionStorage.setItem("isOffline", "yes");
      else sessionStorage.removeItem("isOffline");
      dispatchEvent(new Event(type));
    }, event);
  return {
    async leave() {
      // Requests are blocked before the app is told that it is offline. comeBack keeps the same
      // order, so that requests sent in response to the "online" event can already get through.
      await page.route(everything, (route) => route.abort("internetdisconnected"));
      await tell("offline");
    },
    async comeBack() {
      await page.unroute(everything);
      await tell("online");
    },
  };
}

test("a visitor finds a course, signs up, pays, studies online and offline, and gets the certificate", async ({
  app,
  school,
  page,
}) => {
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  const field = (name: string) => page.getByRole("textbox", { name });
  const lesson = (title: string) => page.getByRole("button", { name: title }).first();
  const tab = (name: string) => page.getByRole("tab", { name });
  const film = page.locator("video");
  const seconds = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  school.scene("no-guest-checkout");
  const network = await networkOf(page, school);

  await test.step("finds the course in the store and wants it", async () => {
    await app.open();
    await button("Search").click();
    await page.getByPlaceholder("Search").fill("botany");
    await page.keyboard.press("Enter");
    await expect(page.getByText("Search results for 'botany'")).toBeVisible();
    await page.getByText("Advanced Botany").last().click();
    await button("BUY NOW").click();
  });

  await test.step("signs up on the way", async () => {
    await button("SIGN UP").click();
    await field("Email").fill("ines@example.org");
    await field("Password").fill("quiet-owl-9");
    await button("SIGN UP").click();
    await button("SEND OTP").click();
    await field("Verification Code").fill(demoCode);
    await button("VERIFY OTP").click();
    await button("Skip for Now").click();
  });

  await test.step("pays and starts learning", async () => {
    // Nobody has chosen the course again since "BUY NOW", so the purchase must have survived the
    // sign-up.
    await button("PAY SECURELY").click();
    await expect(page.getByText("Payment Successful")).toBeVisible();
    await button("START LEARNING").click();
    await button("Play").click();
    await expect.poll(seconds).toBeGreaterThan(1);
  });

  await test.step("keeps a lesson on the phone, and finishes it without a network after a restart", async () => {
    await button("Download, Leaves Asleep").click();
    // The network may be cut only after this button has appeared, since it shows that the lesson
    // is stored.
    await expect(button("Delete Downloads, Leaves Asleep")).toBeVisible();
    await network.leave();
    await app.open();
    await tab("Learn").click();
    await page.getByText("Advanced Botany").last().click();
    await button("Play").click();
    // The school can't be reached now, so a position beyond one second means that the stored copy
    // plays.
    await expect.poll(seconds).toBeGreaterThan(1);
    // On a slow machine the controls may be hidden again, so the test shows them first.
    await expect(async () => {
      if (await button("Show controls").isVisible()) await button("Show controls").click();
      // The short timeout lets toPass start again, and show the controls again, if they disappear
      // between the check and the click.
      await page.getByRole("slider").click({ position: { x: 385, y: 6 }, timeout: 1000 });
    }).toPass();
    await expect(page.getByText("Lesson Completed")).toBeVisible();
    await expect(page.getByRole("checkbox")).toBeChecked();
  });

  const { accounts, courses } = school.data();
  const learner = accounts.list.find(({ email }) => email === "ines@example.org")?.id ?? 0;
  await test.step("comes back, and the school hears of it", async () => {
    await network.comeBack();
    // The lesson was finished offline, so the school can hear of it only now. The list must
    // contain exactly this one id.
    await expect.poll(() => courses.completed.get(learner)).toEqual([1_010_001]);
    await page.keyboard.press("Escape");
    // One of 13 lessons is 7.7 percent, rounded to 8. The two texts differ in their spacing, and
    // both must be visible.
    for (const progress of ["8 %", "8% completed"]) await expect(page.getByText(progress)).toBeVisible();
    await page.getByText("Advanced Botany").last().click();
  });

  await test.step("takes the test", async () => {
    await page.getByText("By heart").click();
    await lesson("One Night, Five Questions").click();
    await button("TAKE QUIZ").click();
    // The quiz runs inside an iframe, which locators of the outer page don't search.
    const paper = page.getByTestId("school-page").frameLocator("iframe");
    await paper.getByRole("button", { name: "Osmosis" }).click();
    await paper.getByRole("button", { name: "Submit test" }).click();
    await paper.getByRole("button", { name: "Back to the app" }).click();
    await expect(page.getByText("2 / 10")).toBeVisible();
  });

  await test.step("asks a question", async () => {
    await tab("Discussions").click();
    await page.getByPlaceholder("Ask a question here...").fill("Do leaves dream?");
    await button("Send question").click();
    await expect(page.getByRole("link", { name: /Do leaves dream\?/ })).toBeInViewport();
    await expect(page.getByPlaceholder("Ask a question here...")).toHaveValue("");
  });

  await test.step("gets the certificate once all lessons are done", async () => {
    // The index runs from 0 to 12, which gives the ids 1010001 to 1010013.
    const lessons = Array.from({ length: 13 }, (_, index) => course * 1000 + 1 + index);
    // Replaces the learner's list in the school's data, so the other twelve lessons needn't be
    // played.
    courses.completed.set(learner, lessons);
    await tab("More").click();
    await page.getByText("Certificate", { exact: true }).click();
    await expect(page.getByText("EXCELLENCE CERTIFICATE")).toBeVisible();
    await button("Download").click();
    // Both waits begin before the click, or a fast tab or download could be missed.
    const shown = page
      .context()
      .waitForEvent("page")
      .then((tab) => tab.waitForURL(/^blob:/));
    // A headless browser downloads the PDF instead of showing it.
    const saved = page.context().waitForEvent("download");
    await button("View certificate").click();
    // Promise.any takes the first success and ignores a failure of the other wait. It rejects only
    // if neither a tab nor a download appears.
    await Promise.any([shown, saved]);
  });
});
