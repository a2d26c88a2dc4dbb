/*
 * These tests cover the questions about a learner's profile that follow the sign-in: answering,
 * correcting, skipping, and failures while loading or saving. Each test takes its controls from
 * `ui`, and several read sentAnswers to see what reached the school. The account decides the
 * starting point: one learner is new and may skip, the other has no skips left and can only answer
 * or sign out.
 */
import type { Page } from "@playwright/test";
import type { SampleSchool } from "../sample-school/index";
import { expectInFront, follow } from "./device";
import { signInFirst, typeSignIn } from "./learner";
import { expect, expectMessage, test } from "./support";

/**
 * Locators are looked up at each use, so a test can take them all at the start, before the
 * questions are on the page. `answer` and `choices` have no name and stand for the field of the
 * current question, so they work only while one such field is present.
 */
const ui = (page: Page) => ({
  question: (words: string) => page.getByRole("heading", { name: words }),
  answer: page.getByRole("textbox"),
  choices: page.getByRole("combobox"),
  next: page.getByRole("button", { name: "NEXT" }),
  previous: page.getByRole("button", { name: "PREVIOUS" }),
  save: page.getByRole("button", { name: "SAVE" }),
  skip: page.getByRole("button", { name: "Skip for Now" }),
  back: page.getByRole("button", { name: "Back" }),
  menu: page.getByRole("button", { name: "Menu" }),
  signIn: page.getByRole("button", { name: "SIGN IN", exact: true }),
});

/**
 * Bodies of the requests to save the profile, in the order in which they were sent.
 */
const sentAnswers = (school: SampleSchool) =>
  school.requests({ path: "profile_attributes", method: "PUT" }).map(({ body }) => body);

test("a new learner answers the profile questions, changes an answer, and isn't asked again", async ({
  app,
  school,
}) => {
  const { page } = app;
  const { question, answer, choices, next, previous, save, menu } = ui(page);
  await signInFirst(app, school, "new@lumen.school");
  await expect(question("What should we call you?")).toBeVisible();
  await answer.fill("");
  await next.click();
  await expect(page.getByRole("alert")).toContainText("Please tell us your name");
  await answer.fill("Noor");
  await next.click();
  // The number is sent in international form: the space is dropped and +91 is put in front, which
  // gives "+919822012345" below.
  await answer.fill("98220 12345");
  await next.click();

  await page.getByRole("radio", { name: "School or college" }).click();
  await next.click();
  await choices.click();
  await page.getByText("Year 11").click();
  await next.click();
  await expect(question("Which subject")).toBeVisible();
  await answer.fill("Maths");
  await previous.click();
  await previous.click();
  // Two steps back from the subject lead to this question. The new choice removes the questions
  // about year and subject, so the next one is the exam. Their answers, "Year 11" and "Maths",
  // must not be sent: ids 4 and 5 are null below.
  await page.getByRole("radio", { name: "Curiosity" }).click();
  await next.click();
  await expect(question("When is your next exam?")).toBeVisible();
  await next.click();
  await answer.fill("41");
  await save.click();
  await expect(page.getByRole("alert")).toContainText("maximum number should be 40");
  // 41 is above the maximum of 40, so the app refuses it itself and sends nothing.
  expect(sentAnswers(school)).toEqual([]);

  await answer.fill("6");
  // Without `times` the fault stays until it is cleared. The typed answer must survive the failed
  // save, so that SAVE can simply be pressed again.
  school.fault({ kind: "status", path: "profile_attributes", status: 500 });
  await save.click();
  await expectMessage(page, "Profile save failed. Reason: The school's server");
  await expect(answer).toHaveValue("6");
  school.clearFaults();
  await save.click();
  await page.getByRole("button", { name: "FINISH" }).click();
  await expect(menu).toBeVisible();
  // Only the last request counts, because an earlier save was made to fail. For id 6, the exam
  // question passed without an answer, no value is checked.
  expect(sentAnswers(school).at(-1)).toMatchObject({
    profile_data: [
      { id: 1, value: "Noor" },
      { id: 2, value: "+919822012345" },
      { id: 3, value: "curiosity", label: "Curiosity" },
      { id: 4, value: null },
      { id: 5, value: null },
      { id: 6 },
      { id: 7, value: "6" },
      { id: 8, value: null },
    ],
  });

  await app.open();
  await expect(menu).toBeVisible();
  await expect(next).toBeHidden();
});

test("the profile questions can be skipped, but only a limited number of times", async ({ app, school }) => {
  const { page } = app;
  const { next, skip, back, menu, signIn: signInButton } = ui(page);
  await signInFirst(app, school, "new@lumen.school");
  await skip.click();
  await expect(menu).toBeVisible();
  await expect.poll(() => sentAnswers(school)).toEqual([expect.objectContaining({ skip: true })]);

  // Removes what the app stored for the first learner, so that another can sign in on the same
  // page.
  await page.evaluate(() => localStorage.clear());
  await signInFirst(app, school, "skipped@lumen.school");
  await expect(next).toBeVisible();
  await expect(skip).toBeHidden();
  // Back doesn't leave the questions either: it opens a dialog, and OK returns to them. Signing
  // out is the way to leave.
  await back.click();
  await page.getByRole("button", { name: "OK" }).click();
  await expect(next).toBeVisible();
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "Sign out" }).click();
  await expect(signInButton).toBeVisible();
  // The one request is the first learner's skip. The second learner sent nothing.
  expect(sentAnswers(school)).toHaveLength(1);
});

test("no link skips required profile questions, and a visitor who opens their link signs in first", async ({
  app,
  school,
}) => {
  const { page } = app;
  const { answer, next, signIn: signInButton, menu } = ui(page);
  const link = `${school.settings.WEB_URL}/learn/account/profile-fields`;
  await app.open();
  await expect(menu).toBeVisible();
  await follow(app, link);
  await signInButton.click();
  await typeSignIn(page, "skipped@lumen.school");
  await expect(next).toBeVisible();
  // The changed name isn't saved. If it is still there after the next link, the questions were
  // neither left nor loaded again.
  await answer.fill("Tomas L.");
  await follow(app, `${school.settings.WEB_URL}/learn/field-biology`);
  await expectInFront(app, "profileBuilder");
  await expect(answer).toHaveValue("Tomas L.");
  await app.open();
  await expect(next).toBeVisible();
});

test("if the profile questions fail to load, an error and a retry are shown", async ({ app, school }) => {
  const { page } = app;
  school.fault({ kind: "status", path: "profile_attributes", status: 500 });
  await signInFirst(app, school, "skipped@lumen.school");
  await expect(page.getByText(/The school's server has a problem/)).toBeVisible();
  // Without loaded questions there must be nothing to save.
  await expect(ui(page).save).toBeHidden();
  // The fault has no limit, so Try Again would fail again if it weren't cleared first.
  school.clearFaults();
  await page.getByRole("button", { name: "Try Again" }).click();
  await expect(ui(page).answer).toHaveValue("Tomas Lindqvist");
});
