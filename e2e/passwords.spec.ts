/*
 * Takes learners through forgotten, reset and changed passwords, with server failures placed
 * between the steps. A reset starts from the sign-in form and a mailed link, or from a link whose
 * key changePassword puts into the server's data. The "half" faults let the server change the
 * password but lose its answer, so the app has to report an open result or find out by signing in.
 * Recorded requests show whether invalid input was stopped in the app.
 */
import type { Page } from "@playwright/test";
import type { SampleSchool } from "../sample-school/index";
import { follow } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, expectMessage, test } from "./support";

const PROBLEM = "The school's server has a problem. Please try again.";
const email = "learner@lumen.school";

/**
 * These locators look nothing up until they are used, so they can be built before their page is
 * shown. "Password" needs an exact match, because names otherwise match in part and "New Password"
 * would fit too.
 */
const ui = (page: Page) => ({
  signIn: page.getByRole("button", { name: "SIGN IN", exact: true }),
  email: page.getByRole("textbox", { name: "Email" }),
  password: page.getByRole("textbox", { name: "Password", exact: true }),
  newPassword: page.getByRole("textbox", { name: "New Password" }),
  confirmPassword: page.getByRole("textbox", { name: "Confirm Password" }),
  submit: page.getByRole("button", { name: "SUBMIT" }),
  menu: page.getByRole("button", { name: "Menu" }),
});

async function openForgotPassword(app: App, school: SampleSchool, typed = "") {
  school.scene("mandatory-sign-in");
  await app.open();
  await ui(app.page).signIn.click();
  // Without typed text the email field stays untouched. With it, the caller can check that the
  // address is carried over to the reset form.
  if (typed) await ui(app.page).email.fill(typed);
  await app.page.getByRole("button", { name: "Forgot Password?" }).click();
}

test("a forgotten password is reset by a link after failed requests", async ({ app, school }) => {
  const { page } = app;
  const { email: address, submit, newPassword, confirmPassword, signIn, password, menu } = ui(page);
  // Fails a single request, so that submitting the same form again succeeds.
  const fail = (path: string) => school.fault({ kind: "status", path, times: 1 });
  await openForgotPassword(app, school, "learner@lumen");
  await expect(page.getByRole("heading", { name: "Reset your password" })).toBeVisible();
  await expect(address).toHaveValue("learner@lumen");
  await submit.click();
  await expect(page.getByText("Please enter valid email")).toBeVisible();
  // "learner@lumen" has no ending such as ".school", so the app must reject it without asking the
  // server.
  expect(school.requests({ path: "/passwords" })).toHaveLength(0);

  fail("/passwords");
  // The spaces around the address are deliberate: the body checked below must contain it without
  // them.
  await address.fill(` ${email} `);
  await submit.click();
  await expect(page.getByText(PROBLEM)).toBeVisible();
  // Enter works as the second attempt only if the field has the focus again after the failure.
  await expect(address).toBeFocused();
  await page.keyboard.press("Enter");
  await expect(page.getByText(/Reset link sent to your email/)).toBeVisible();
  await expect(page.getByRole("button", { name: "RE-SEND" })).toBeVisible();
  expect(school.requests({ path: "/passwords" }).at(-1)?.body).toMatchObject({ email });

  // The test follows the link from the server's own mail, so the mailed address is tested as well.
  const [{ link }] = await (await fetch(`${school.url}/control/mails`)).json();
  await follow(app, link);
  // Eight equal letters are long enough to look like a password but must keep the button disabled.
  await newPassword.fill("aaaaaaaa");
  await expect(submit).toBeDisabled();
  await newPassword.fill("quiet-owl-9");
  await newPassword.press("Enter");
  // Enter must move on to the second field and not submit. The typing below goes to whichever
  // field has the focus, so this is checked first.
  await expect(confirmPassword).toBeFocused();
  await page.keyboard.type("quiet-owl-8");
  await submit.click();
  await expect(page.getByText("Password is not identical")).toBeVisible();
  // The two entries differ in their last character, 9 and 8, and the app must notice this before
  // it sends a PUT.
  expect(school.requests({ method: "PUT" })).toHaveLength(0);

  fail("update_password");
  await confirmPassword.fill("quiet-owl-9");
  await submit.click();
  await expect(page.getByRole("alert")).toHaveText(PROBLEM);
  // The form keeps its entries after a failure, so the next attempt needs no typing.
  await expect(newPassword).toHaveValue("quiet-owl-9");
  await submit.click();
  await expectMessage(page, "Your password has been changed successfully");

  // The first press opens the sign-in form, and the second one submits it.
  await signIn.click();
  await address.fill(email);
  await password.fill("quiet-owl-9");
  await signIn.click();
  await expect(menu).toBeVisible();
});

async function changePassword(app: App, school: SampleSchool, learner: number) {
  const { newPassword, confirmPassword, submit } = ui(app.page);
  // Setting the key directly makes a mail unnecessary. For learner 101, the link then contains
  // /passwords/101/edit. The function returns right after the submit, so callers have to wait for
  // the outcome themselves.
  school.data().accounts.mailKeys.set("reset-now", learner);
  await follow(app, `${school.settings.WEB_URL}/passwords/${learner}/edit?reset_password_token=reset-now`);
  await newPassword.fill("quiet-owl-9");
  await confirmPassword.fill("quiet-owl-9");
  await submit.click();
}

test("a signed-in learner who resets the password is signed out and stays on the page", async ({
  app,
  school,
}) => {
  const { page } = app;
  const { menu } = ui(page);
  school.scene("few-features");
  await openSignedIn(app, school);
  await expect(menu).toBeVisible();
  await changePassword(app, school, 101);
  await menu.click();
  // The menu offers "Sign in" only to a visitor, so this press shows that the session has ended.
  // The learner caused that, so no message about an expired session may appear.
  await page.getByRole("button", { name: "Sign in" }).click();
  await expect(page.getByRole("button", { name: "SIGN IN", exact: true })).toBeVisible();
  await expect(page.getByText("Your session has expired")).toBeHidden();
});

test("staff get the sign-in form at once after they have reset the password", async ({ app, school }) => {
  const { email: address, password } = ui(app.page);
  school.scene("mandatory-sign-in");
  await app.open();
  await expect(ui(app.page).signIn).toBeVisible();
  await changePassword(app, school, 110);
  // Nothing presses "SIGN IN" after the reset, so the form must have opened by itself.
  await expect(password).toBeVisible();
  await expect(address).toBeFocused();
});

test("a password link without a learner sends no request and shows an error", async ({ app, school }) => {
  const { page } = app;
  const { newPassword, confirmPassword, submit } = ui(page);
  await openForgotPassword(app, school);
  // "%2F" decodes to a slash, which turns the learner's part of the link into "../users". In a
  // request's path this would lead to a different address, so the app must refuse to send it.
  await follow(app, `${school.settings.WEB_URL}/passwords/..%2Fusers/edit?reset_password_token=reset-maya`);
  await newPassword.fill("quiet-owl-9");
  await confirmPassword.fill("quiet-owl-9");
  await submit.click();
  await expect(page.getByRole("alert")).toBeVisible();
  expect(school.requests({ method: "PUT" })).toHaveLength(0);
});

test("if the response to a changed password is lost, the app verifies the new password when the server is reachable", async ({
  app,
  school,
  page,
}) => {
  const { newPassword, confirmPassword, submit, menu } = ui(page);
  await openSignedIn(app, school);
  await menu.click();
  await page.getByText("Settings", { exact: true }).click();
  await page.getByText("Reset Password").click();
  await page.getByRole("textbox", { name: "Old Password" }).fill("learn1234");
  await newPassword.fill("quiet-owl-9");
  await confirmPassword.fill("quiet-owl-9");
  // The server changes the password, but the answer is lost, and the sign-in that would verify it
  // fails too. The app can't tell the result yet. Both faults come after openSignedIn, whose own
  // sign-in could otherwise use up the second one.
  school.fault({ kind: "half", method: "PATCH", path: "/users/101", times: 1 });
  school.fault({ kind: "status", path: "/v4/login", times: 1 });
  await submit.click();
  await expect(page.getByRole("alert")).toHaveText(/may be in force already/);
  // The first request has changed the password, so the server now rejects the old one. The app then signs in
  // with the new password, and reports success.
  await submit.click();
  await expectMessage(page, "Password modified successfully");
  await expect(page.getByRole("button", { name: "Sign out" }).last()).toBeVisible();
});

test("if the response to a reset password is lost, the app says that the new password may already be valid", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.scene("mandatory-sign-in");
  await app.open();
  await expect(ui(page).signIn).toBeVisible();
  // The fault is set once the app is open, and it affects only the first PUT.
  school.fault({ kind: "half", method: "PUT", path: "update_password", times: 1 });
  await changePassword(app, school, 101);
  await expect(page.getByRole("alert")).toHaveText(/may be in force already/);
  await ui(page).submit.click();
  // The alert reads the same before and after the second submit. Only the count of 2 shows that
  // another request was sent.
  await expect.poll(() => school.requests({ method: "PUT", path: "update_password" }).length).toBe(2);
  await expect(page.getByRole("alert")).toHaveText(/may be in force already/);
});

test("learners with user names are told to contact the school", async ({ app, school }) => {
  school.scene("user-names");
  await openForgotPassword(app, school);
  await expect(app.page.getByText("Please contact Admin")).toBeVisible();
  // The link's name only has to contain "@", so the test doesn't depend on a particular contact
  // address.
  await expect(app.page.getByRole("link", { name: /@/ })).toBeVisible();
  await expect(ui(app.page).submit).toBeHidden();
});
