/*
 * Takes tests of the sample school inside the app and checks that answers, scores and the way back
 * survive interruptions. The test itself runs in an iframe, the paper, while explanations and
 * lessons open as pages of the app above it, so the steps switch between the frame and the page
 * around it. Results are read from the paper, from the app's own pages, and from the requests and
 * data that the school has recorded. Faults and scenes that should hit a submission are set after
 * the paper has loaded, because they would otherwise disturb its loading.
 */
import { setNetwork, visit } from "./device";
import { openSignedIn, typeSignIn } from "./learner";
import { type App, expect, test, testInHand } from "./support";

test("a test can be taken from its page, which then shows the new attempt", async ({ app, school }) => {
  const { page } = app;
  await openSignedIn(app, school);
  await visit(app, school, "cells-practice");
  await page.getByRole("button", { name: "RETAKE QUIZ" }).first().click();
  const paper = page.frameLocator("iframe");
  await paper.getByRole("button", { name: "The nucleus" }).click();
  await paper.getByRole("button", { name: "Submit test" }).click();
  // One right answer is worth 2 points here. The app's own page shows the same score with two
  // decimals, as 2.00.
  await expect(paper.getByText("2 of 40")).toBeVisible();
  await paper.getByRole("button", { name: "Back to the app" }).click();
  await expect(page.getByText("Latest Attempt (Retakes 3 of 3)")).toBeVisible();
  await expect(page.getByText("2.00 of 40")).toBeVisible();
});

test("a test can be used while one of its images never finishes loading", async ({ app, school, page }) => {
  // Fetches the real page of the test and adds an image before the end of its main element. Status
  // and headers are taken from the real response, and only the body is replaced.
  await page.route("**/learn/mock-test/6001?*", async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace("</main>", '<img src="/never.png"></main>');
    await route.fulfill({ response, body });
  });
  // The handler neither answers nor aborts the request, so the image stays pending and the load
  // event of the paper's document can't fire.
  await page.route("**/never.png", () => undefined);
  await openSignedIn(app, school);
  await visit(app, school, "mock-test/6001");
  // The click is the check: it waits for the button and fails if the paper never becomes usable.
  await paperOf(app).getByRole("button", { name: "The nucleus" }).click();
});

test("a test that was opened offline can be left, and loads when the network is back", async ({
  app,
  school,
  page,
}) => {
  const begin = page.getByRole("button", { name: "RETAKE QUIZ" }).first();
  // Changes both the browser's real connection and the connection state that the app is told. With
  // only one of them, the app's view and the outcome of its requests would contradict each other.
  const switchNetwork = async (isConnected: boolean) => {
    await page.context().setOffline(!isConnected);
    await setNetwork(app, { type: isConnected ? "wifi" : "none", isConnected });
  };
  await openSignedIn(app, school);
  await visit(app, school, "cells-practice");
  // The page has to be loaded before the network goes away, because the test is about opening the
  // paper offline and not this page.
  await expect(begin).toBeVisible();
  await switchNetwork(false);
  await begin.click();
  await page.getByRole("button", { name: "Go Back" }).last().click();
  await begin.click();
  await expect(page.getByText("Failed to connect to the internet")).toBeVisible();
  await switchNetwork(true);
  // Nothing is pressed after the network returns, so the paper has to load by itself.
  await expect(paperOf(app).getByRole("button", { name: "The nucleus" })).toBeVisible();
});

/**
 * Presses the simulated device's back button through the object that the page exposes for it. This
 * differs from `page.goBack()`, which steps through the browser's history.
 */
const pressBack = ({ page }: App) =>
  page.evaluate(() =>
    (globalThis as unknown as { __device: { back: { press(): void } } }).__device.back.press(),
  );

/**
 * An explanation has an iframe of its own, under the test ID "page". Without the outer test ID,
 * the locator would match two frames while both are open, and Playwright rejects ambiguous
 * matches.
 */
const paperOf = ({ page }: App) => page.getByTestId("school-page").frameLocator("iframe");

test("back returns from an explanation and from a helpful lesson to the same question", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school, "manager@lumen.school");
  await visit(app, school, "mock-test/6002");
  const paper = paperOf(app);
  const question = paper.getByText("Question 2 of 10");
  // Leaves the first question, so that a paper which started again at question 1 would fail the
  // checks below.
  await paper.getByRole("button", { name: "Next" }).click();
  await paper.getByRole("button", { name: "Explain the answer" }).click();
  const explanation = page.getByTestId("page").frameLocator("iframe");
  await expect(explanation.getByText("A moss drinks with its whole surface.")).toBeVisible();
  await page.getByRole("button", { name: "Go Back" }).click();
  await expect(question).toBeVisible();

  // The signed-in user works for the school, but has no access to the lesson's course. The app creates an order that
  // gives them access, and then requests the lesson again.
  await paper.getByRole("button", { name: "Read up on it" }).click();
  await expect.poll(() => school.requests({ path: "/learner/v1/lessons/5012" }).length).toBe(2);
  await expect(page.getByText("How a Root Drinks")).toBeVisible();
  // The lesson is visible by now, so its second request has succeeded. Exactly one order may have
  // been needed for that.
  expect(school.requests({ path: "/learner/v9/orders" })).toHaveLength(1);
  await pressBack(app);
  await expect(question).toBeVisible();
});

test("the keyboard focus leaves a test that another page covers, and Escape inside that page returns to the test", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school, "manager@lumen.school");
  await visit(app, school, "mock-test/6002");
  const paper = paperOf(app);
  await paper.getByRole("button", { name: "Next" }).click();
  await paper.getByRole("button", { name: "Explain the answer" }).click();
  const explanation = page.getByTestId("page").frameLocator("iframe");
  const text = explanation.getByText("A moss drinks with its whole surface.");
  await expect(text).toBeVisible();
  await page.keyboard.press("Tab");
  // `hasFocus()` is evaluated in the paper's own document. It would be true if Tab had moved the
  // focus into the covered test.
  expect(await paper.locator("body").evaluate(() => document.hasFocus())).toBe(false);
  // Moves the focus into the explanation's iframe, so the Escape key is pressed in the embedded
  // document and not in the app's own.
  await text.click();
  await page.keyboard.press("Escape");
  await expect(paper.getByText("Question 2 of 10")).toBeVisible();
});

test("the browser's back button works after a press inside an embedded page", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school, "manager@lumen.school");
  await visit(app, school, "mock-test/6002");
  const paper = paperOf(app);
  await paper.getByRole("button", { name: "Next" }).click();
  await paper.getByRole("button", { name: "Explain the answer" }).click();
  await expect(page.getByTestId("page")).toBeVisible();
  // One step back in the browser's history has to close the explanation and nothing more.
  await page.goBack();
  await expect(paper.getByText("Question 2 of 10")).toBeVisible();
});

testInHand(
  "solutions open their explanations, and back returns to the report",
  async ({ app, school, page }) => {
    await openSignedIn(app, school);
    await visit(app, school, "cells-practice");
    await page.getByRole("button", { name: "VIEW RESULT" }).first().click();
    // The app requests the leaderboard only after it has read the test report.
    await expect.poll(() => school.requests({ path: "/learner/v8/leaderboard" }).length).toBe(1);
    const paper = paperOf(app);
    await paper.getByRole("link", { name: "Solutions" }).click();
    // The index starts at 0, so this is the third button. It belongs to the question "3. What do
    // mosses lack", which is expected after going back.
    await paper.getByRole("button", { name: "Explanation" }).nth(2).click();
    const explanation = page.getByTestId("page").frameLocator("iframe");
    const text = explanation.getByText("A moss drinks");
    await expect(text).toBeVisible();
    // An image that is too wide is scaled down with its aspect ratio.
    const picture = await explanation.getByRole("img", { name: "Three vessels" }).boundingBox();
    // A precision of 1 accepts a ratio within 0.05 of 3. If the picture has no box, the fallbacks
    // give 0 / 1 = 0 and the check fails instead of throwing.
    expect((picture?.width ?? 0) / (picture?.height ?? 1)).toBeCloseTo(3, 1);
    await expect(page.getByText("OPEN PDF")).toBeVisible();
    // Turns the phone to landscape, which hides the explanation's text. The first press of back is
    // used up there: after the turn to portrait the text is visible again. The second press leads
    // to the solutions, and the third to the report.
    await page.setViewportSize({ width: 800, height: 400 });
    await expect(text).toBeHidden();
    await pressBack(app);
    await page.setViewportSize({ width: 400, height: 800 });
    await expect(text).toBeVisible();
    await pressBack(app);
    await expect(paper.getByText("3. What do mosses lack")).toBeVisible();
    await pressBack(app);
    await expect(paper.getByText("Your latest attempt")).toBeVisible();
  },
);

test("answers survive a restart, a lost response and the end of the time, and are submitted only once", async ({
  app,
  school,
  page,
}) => {
  const address = "/learn/mock-test/6001";
  // A function, because the list has to be read again after further submissions.
  const sent = () => school.requests({ path: address, method: "POST" });
  // Must come before the first page load, so that the app starts with the controllable clock.
  await page.clock.install();
  await openSignedIn(app, school);
  await visit(app, school, "mock-test/6001");
  const paper = paperOf(app);
  await paper.getByRole("button", { name: "The nucleus" }).click();
  await paper.getByRole("button", { name: "Next" }).click();
  await paper.getByRole("button", { name: "They throw green light back" }).click();

  // Opens the test a second time, as after a restart. The first answer has to be marked as pressed
  // without another click.
  await visit(app, school, "mock-test/6001");
  await expect(paper.getByRole("button", { name: "The nucleus", pressed: true })).toBeVisible();
  // The server stores the answers, but its response is lost.
  school.fault({ kind: "half", path: address, method: "POST" });
  // Moves the page's date 31 minutes ahead, past the end of the test. `setSystemTime` doesn't fire
  // timers itself, so the app has to notice the new time. `Date.now()` runs in the test's process,
  // which the page's clock doesn't affect.
  await page.clock.setSystemTime(Date.now() + 31 * 60_000);
  await expect(paper.getByText("Your answers are kept")).toBeVisible();
  // The submission was sent without a click on the button, and it contains both the answer from
  // before the restart and the one given just before it.
  expect(sent()[0].body).toMatchObject({ answers: { 7001: 1, 7002: 2 } });
  school.clearFaults();
  await paper.getByRole("button", { name: "Submit test" }).click();
  // Two right answers at 2 points each. The learner's own submission repeats one that the server
  // has already stored.
  await expect(paper.getByText("4 of 40")).toBeVisible();
  await paper.getByRole("button", { name: "Back to the app" }).click();
  await visit(app, school, "cells-practice");
  // The same number of retakes as after the single submission in the first test, so the repeated
  // one didn't use up another attempt.
  await expect(page.getByText("Latest Attempt (Retakes 3 of 3)")).toBeVisible();
});

test("a test whose session expired is submitted after the learner has signed in again", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await visit(app, school, "mock-test/6001");
  const paper = paperOf(app);
  await paper.getByRole("button", { name: "The nucleus" }).click();
  // Set once the paper is loaded and answered, so the submission is what meets the expired
  // session.
  school.scene("expired-tokens");
  await paper.getByRole("button", { name: "Submit test" }).click();
  await expect(paper.getByText("Your answers are kept")).toBeVisible();
  // The lesson's page leads to the sign-in. The paper stays behind it, and the score of 2 at the
  // end shows that its answer was still there.
  await paper.getByRole("button", { name: "Read up on it" }).click();
  await page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await typeSignIn(page);
  await expect(page.getByText("How a Root Drinks")).toBeVisible();
  await pressBack(app);
  await paper.getByRole("button", { name: "Submit test" }).click();
  await expect(paper.getByText("2 of 40")).toBeVisible();
});

test("a visitor who opens a link to a test signs in before taking it", async ({ app, school, page }) => {
  await visit(app, school, "mock-test/6001");
  await page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await typeSignIn(page);
  const paper = paperOf(app);
  await paper.getByRole("button", { name: "The nucleus" }).click();
  await paper.getByRole("button", { name: "Submit test" }).click();
  await expect(paper.getByText("2 of 40")).toBeVisible();
});

test("the app doesn't submit an abandoned practice test by itself, and the learner's own submission counts once", async ({
  app,
  school,
}) => {
  school.scene("practice-at-once");
  await openSignedIn(app, school);
  await visit(app, school, "mock-test/6002");
  const paper = paperOf(app);
  await expect(paper.getByText("Question 1 of 10")).toBeVisible();
  // The app's last automatic request on this page looks for saved answers. Wait for it, so that no later request can
  // disturb the test.
  await expect.poll(() => school.requests({ path: "testSubmitStatus.txt" }).length).toBeGreaterThan(0);
  await paper.getByRole("button", { name: "Submit test" }).click();
  // No question was answered, so the test accepts any score. It matters only that the result is
  // shown.
  await expect(paper.getByText(/ of 40/)).toBeVisible();
  expect(school.requests({ path: "/learner/v12/user_quiz/", method: "PATCH" })).toHaveLength(0);
  // The key consists of the learner's ID and the test's ID. One entry means that one attempt was
  // counted.
  expect(school.data().taken["101/6002"]).toHaveLength(1);
});
