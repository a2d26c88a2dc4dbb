/*
 * Checks what a learner may open and what is offered for sale, depending on bundles, purchases,
 * trials and instalments. The tests sign in with openSignedIn, go to a path with visit, and then
 * look at the buttons and texts on the screen. Access that a test needs is granted, and responses
 * are changed, before the app asks for them. The two loops at the end create one test for each
 * request that can fail and for each link that the player can't fulfil.
 */
import { grant } from "../sample-school/catalog/holds";
import { expectInFront, visit } from "./device";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

test("a course in an owned bundle opens from the search, and offline", async ({ app, school, page }) => {
  // Locators are looked up anew at each use, so these two serve both the online and the offline
  // half of the test.
  const lesson = page.getByRole("button", { name: /Moths and What They Visit/ }).first();
  const offer = page.getByRole("button", { name: "BUY NOW" }).filter({ visible: true });
  await openSignedIn(app, school);
  await visit(app, school, "global-search");
  await page.getByPlaceholder("Search").fill("botany");
  await page.getByPlaceholder("Search").press("Enter");
  await page.getByText("Advanced Botany").last().click();
  await lesson.click();
  await expect(page.getByText("Moths and What They Visit").first()).toBeVisible();
  await expect(offer).toHaveCount(0);

  // From here on, the course and the right to open it have to come from what the app stored while
  // it was online.
  await school.close();
  // An init script runs only when a document loads, so it has to be added before the app is opened
  // again.
  await page.addInitScript(() => Object.defineProperty(navigator, "onLine", { get: () => false }));
  await app.open();
  await page.getByRole("tab", { name: "Explore" }).click();
  await page.getByText("Advanced Botany").filter({ visible: true }).first().click();
  await expect(lesson).toBeVisible();
  await expect(offer).toHaveCount(0);
});

test("a lesson opens from its link with what only the learner's bundle allows", async ({
  app,
  school,
  page,
}) => {
  // Only the access type is replaced; the rest of the course comes from the school. The route is
  // added before the sign-in, so that the app doesn't get the unchanged course first.
  await page.route("**/v17/courses/1010?*", async (route) => {
    const response = await route.fetch();
    const json = { ...(await response.json()), new_course_access_type: 1 }; // only online
    await route.fulfill({ response, json });
  });
  await openSignedIn(app, school);
  await visit(app, school, "home/advanced-botany/section/10101/lesson/1010001");
  // The course itself now allows only online use, so this button shows that the app applied the
  // rights of the bundle.
  await expect(page.getByRole("button", { name: "Download, Leaves Asleep" })).toBeVisible();
});

test("a purchased course opens inside a bundle that the learner doesn't own", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school, "buyer@lumen.school");
  await visit(app, school, "home/sky-and-weather");
  await page.getByText("Field Astronomy").first().click();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await page.getByText("North", { exact: true }).click();
  await page.getByRole("button", { name: /North: Finding it/ }).click();
  await expect(page.getByRole("button", { name: "Play", exact: true })).toBeVisible();
  await expect(page.getByRole("button", { name: /BUY/ }).filter({ visible: true })).toHaveCount(0);
});

test("a learner with an overdue instalment is asked to pay the instalment", async ({ app, school, page }) => {
  await openSignedIn(app, school, "buyer@lumen.school");
  await visit(app, school, "home/field-biology/section/1/lesson/1");
  await page.getByRole("button", { name: "Pay Now" }).click();
  await expect(page.getByText("Instalment 2 of 3")).toBeVisible();
  await expect(page.getByText("₹ 1475").first()).toBeVisible();
});

/**
 * This is a function so that the time is taken when the test runs, not when the file is loaded.
 */
const threeDaysAgo = () => Date.now() - 3 * 24 * 3_600_000;

test("after an expired trial, the learner can buy the course but can't start another trial", async ({
  app,
  school,
  page,
}) => {
  grant(school.data(), { learner: 101, product: 1011, as: "enrolled", endsAt: threeDaysAgo() });
  await openSignedIn(app, school);
  await visit(app, school, "letters-and-ink");
  // Waiting for this plan first gives the next two checks a meaning: on a page that is still
  // loading, the count would be 0 anyway.
  await expect(page.getByText("Step by step")).toBeVisible();
  await expect(page.getByText("Look around")).toHaveCount(0);
  await expect(page.getByRole("button", { name: /FREE TRIAL|ENROLL/i })).toHaveCount(0);
  await page.getByRole("button", { name: "BUY NOW" }).first().click();
  await page.getByRole("button", { name: /change/i }).click();
  await expect(page.getByText("Until autumn").filter({ visible: true })).toBeVisible();
  // The checkout has its own list of plans, which must leave out the trial as well.
  await expect(page.getByText("Look around")).toHaveCount(0);
  await page.getByRole("button", { name: "SELECTED" }).click();
  await page.getByRole("button", { name: "PAY SECURELY" }).click();
  await page.getByRole("button", { name: "START LEARNING" }).click();
  await expect(page.getByRole("button", { name: "Play", exact: true })).toBeVisible();
});

test("an expired purchase can't be bought again", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  await visit(app, school, "drawing-from-nature");
  await expect(page.getByText("This course has been expired")).toBeVisible();
  await expect(page.getByRole("button", { name: /BUY|RENEW/ }).filter({ visible: true })).toHaveCount(0);
});

/** Requests that the app sends when a deep link starts it, before it knows whether the learner owns the course. */
const requests: Record<string, RegExp> = {
  location: /fetch_properties/,
  completions: /\/stats\?/,
  name: /course_ids/,
  course: /courses\/\d+\?/,
  access: /access_data/,
  list: /courses\/\?/,
  prices: /default_product_pricings/,
};

// The key completes the test's title, and the pattern selects the request that fails.
for (const [name, address] of Object.entries(requests))
  test(`after a link, only courses that the learner doesn't own are on sale, even if the request for the ${name} fails once`, async ({
    app,
    school,
    page,
  }) => {
    const button = (label: string | RegExp) => page.getByRole("button", { name: label, exact: true });
    // The learner can play the first course without buying it. The other two must end with an
    // offer, so the test also notices an app that hides offers altogether.
    const outcomes = {
      "advanced-botany": button("Play"),
      "field-astronomy": button("BUY NOW").first(),
      "reading-the-weather": button("Enroll Now").first(),
    };
    // The page reports offers to this array through an exposed function, which remains available
    // when the page loads again.
    const offers: string[] = [];
    await page.exposeFunction("noteOffer", (label: string) => offers.push(label));
    await page.addInitScript(() => {
      // The observer also catches an offer that is shown only for a moment, which a check of the
      // final screen would miss.
      new MutationObserver(() => {
        const label = /BUY \w+/.exec(document.body?.textContent ?? "")?.[0];
        if (label) (globalThis as unknown as { noteOffer(label: string): void }).noteOffer(label);
      }).observe(document, { childList: true, subtree: true });
    });
    await openSignedIn(app, school);
    for (const [course, outcome] of Object.entries(outcomes)) {
      // Without cached data, the app has to send the request that fails in this test.
      await page.evaluate(() => {
        localStorage.clear();
        sessionStorage.clear();
      });
      // The array is emptied and not replaced, because noteOffer keeps adding to this one.
      offers.length = 0;
      // If the request goes to another origin, the browser hides a response without this header,
      // and the app would see a network error and not the status 500.
      const headers = { "Access-Control-Allow-Origin": "*" };
      // Only the first matching request fails, so a repeated one reaches the school.
      await page.route(address, (route) => route.fulfill({ status: 500, headers, json: {} }), { times: 1 });
      await visit(app, school, `home/${course}`);
      const tryAgain = button("Try Again");
      // The app may repeat the request by itself or ask the learner to do so. Both are accepted,
      // and first() prevents an error if both buttons are visible.
      await expect(outcome.or(tryAgain).first()).toBeVisible();
      // isVisible doesn't wait, so it relies on the line above, which has waited for one of the
      // buttons.
      if (await tryAgain.isVisible()) await tryAgain.click();
      await expect(outcome).toBeVisible();
      if (course === "advanced-botany") expect(offers).toEqual([]);
      // This also proves that the observer works, without which the empty list for the owned
      // course would mean nothing. Reports arrive with a delay, hence the poll.
      if (course === "field-astronomy") await expect.poll(() => offers).not.toEqual([]);
      // If the app never sent the request, its route is still waiting and would fail a request for
      // the next course.
      await page.unrouteAll();
    }
  });

for (const [what, path] of [
  ["has ended", "home/drawing-from-nature/section/1/lesson/0"],
  ["lacks the link's lesson", "home/field-biology/section/10031/lesson/1003999"],
])
  test(`the player keeps its tab while the learner reads the FAQs, if the course ${what}`, async ({
    app,
    school,
    page,
  }) => {
    const more = page.getByRole("tab", { name: "More" });
    await openSignedIn(app, school);
    await visit(app, school, path);
    await more.click();
    await page.getByText("FAQ").last().click();
    await expectInFront(app, "faq");
    await page.goBack();
    await expectInFront(app, "lessonPlayer");
    // A player that was created again on the way back would have lost the selected tab.
    await expect(more).toHaveAttribute("aria-selected", "true");
  });
