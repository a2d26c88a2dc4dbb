/*
 * Takes learners through the confirmation of a phone number or an e-mail address, by code or by
 * link, and checks that they can go on after failed requests, wrong codes, an expired session or a
 * step back. `ui` supplies the locators and `fail` makes one request fail, so the usual pattern is
 * a press that shows an error and then the same press again. Tests that wait for another code
 * install a simulated clock before the app opens and move it forward themselves. Changes to the
 * school's accounts are likewise made before the sign-in that reads them.
 */
import type { Page } from "@playwright/test";
import { demoCode } from "../sample-school/account/data";
import type { SampleSchool } from "../sample-school/index";
import { follow } from "./device";
import { openSignedIn, signInFirst, typeSignIn } from "./learner";
import { expect, expectMessage, test } from "./support";

const PROBLEM = "The school's server has a problem. Please try again.";

/**
 * Locators are looked up only when used, so this can be called before the app is open, and one set
 * serves several pages in turn. `resend` matches both labels, because the button changes from
 * "Resend" to "Get OTP via Call". `exact` keeps "SIGN IN" apart from the menu's "Sign in".
 */
const ui = (page: Page) => ({
  signIn: page.getByRole("button", { name: "SIGN IN", exact: true }),
  phone: page.getByRole("textbox", { name: "Enter phone number" }),
  code: page.getByRole("textbox", { name: "Verification Code (OTP)" }),
  send: page.getByRole("button", { name: "SEND OTP" }),
  resend: page.getByRole("button", { name: /^(Resend|Get OTP via Call)$/ }),
  verify: page.getByRole("button", { name: "VERIFY OTP" }),
  confirmed: page.getByRole("button", { name: "COMPLETED EMAIL VERIFICATION" }),
  resendMail: page.getByRole("button", { name: "RESEND EMAIL" }),
  back: page.getByRole("button", { name: "Back" }),
  menu: page.getByRole("button", { name: "Menu" }),
  alert: page.getByRole("alert"),
});

/**
 * Names no method, so "/otps" covers the first request for a code as well as the later PATCH for
 * another one. After one failure, the next press gets through.
 */
const fail = (school: SampleSchool, path: string) => school.fault({ kind: "status", path, times: 1 });

test("a phone number is confirmed with the second code after failed requests", async ({ app, school }) => {
  const { page } = app;
  const { phone, code, send, resend, verify, menu, alert } = ui(page);
  // Has to come before the app opens, so that the app's timers run on the simulated clock.
  await page.clock.install();
  await signInFirst(app, school, "mobile@lumen.school");
  await expect(phone).toBeVisible();
  // Types key by key, as a learner would, so the field can group the digits: "9822055555" becomes
  // "98220 55555".
  await phone.pressSequentially("9822055555");
  fail(school, "/otps");
  await send.click();
  await expect(alert).toHaveText(PROBLEM);
  await expect(phone).toHaveValue("98220 55555");
  await send.click();
  await expect(page.getByText(/OTP sent to \+919822055555 via sms/)).toBeVisible();

  await expect(resend).toBeHidden();
  // Moves the page's clock by 31 seconds and runs the timers due in that time, so the button
  // appears without a real wait.
  await page.clock.runFor(31_000);
  fail(school, "/otps");
  await resend.click();
  await expect(alert).toHaveText(PROBLEM);
  await resend.click();
  await expect(alert).toHaveText(/exceeded the maximum number of OTP resend times/);
  await expect(resend).toBeDisabled();
  // Takes the last PATCH, which belongs to the second press of the button. Its address shows that
  // another code is requested for the existing entry 9001 instead of a new one.
  const [{ path, body }] = school.requests({ method: "PATCH" }).slice(-1);
  expect(path).toMatch(/\/otps\/9001$/);
  expect(body).toMatchObject({ mobile: "+919822055555", resend: 1 });

  await code.fill("000");
  await expect(verify).toBeDisabled();
  // Three digits leave the button disabled. Six can be sent, so it is the school that rejects this
  // code.
  await code.fill("000000");
  await verify.click();
  await expect(alert.first()).toHaveText(/That code is not right/);
  await expect(code).toHaveValue("000000");
  await code.fill(demoCode);
  await verify.click();
  await expectMessage(page, "Mobile Number OTP Verified");
  await expect(menu).toBeVisible();
  await expect(verify).toBeHidden();
});

test("a learner abroad can request four codes, the last two by phone call", async ({ app, school }) => {
  const { page } = app;
  const { phone, send, resend } = ui(page);
  await page.clock.install();
  school.data().accounts.list[5].isAbroad = true;
  await signInFirst(app, school, "mobile@lumen.school");
  await phone.pressSequentially("9822055555");
  await send.click();
  // Each row has the label expected before a press and the way the code is then sent. With the one
  // from `send`, that makes four codes, the last two by call.
  for (const [label, way] of [
    ["Resend", "sms"],
    ["Get OTP via Call", "call"],
    ["Get OTP via Call", "call"],
  ]) {
    await expect(page.getByText(/OTP sent to/)).toBeVisible();
    await page.clock.runFor(31_000);
    await expect(resend).toHaveText(label);
    await resend.click();
    await expect(page.getByText(new RegExp(`via ${way}`))).toBeVisible();
  }
  await expect(resend).toBeHidden();
  // In the last round, "via call" is already on the page from the round before, so only this count
  // proves that the third request was sent. The first code isn't included, as it isn't requested
  // by PATCH.
  expect(school.requests({ method: "PATCH" })).toHaveLength(3);
});

test("a wrong phone number can be corrected, and the code is sent to the new one", async ({
  app,
  school,
}) => {
  const { page } = app;
  const { phone, send } = ui(page);
  school.data().accounts.list[5].mobile = "+919800000000";
  await signInFirst(app, school, "mobile@lumen.school");
  await expect(phone).toHaveValue("98000 00000");
  // The country code in the text switches the country from India to the United Kingdom, and the
  // field then keeps only the rest: "7400 123456".
  await phone.fill("+447400123456");
  await expect(page.getByRole("button", { name: /United Kingdom.*\+44/ })).toBeVisible();
  await send.click();
  // The line that names the number is also the way back to the field for it.
  await page.getByText(/OTP sent to \+447400123456 via sms/).click();
  await expect(phone).toHaveValue("7400 123456");
  await expect(phone).toBeEditable();
});

test("an e-mail address is confirmed by code, and then the phone number", async ({ app, school }) => {
  const { page } = app;
  const { phone, code, send, verify, menu, alert } = ui(page);
  await signInFirst(app, school, "both@lumen.school");
  fail(school, "/otps");
  await send.click();
  await expect(alert).toHaveText(PROBLEM);
  await send.click();
  // The next keys are typed without a click, so they would be lost if the field didn't have the
  // focus yet.
  await expect(code).toBeFocused();
  await page.keyboard.type("99999");
  await page.keyboard.press("Enter");
  await expect(alert).toHaveText(/That code is not right/);
  await code.fill(demoCode);
  await page.keyboard.press("Enter");

  // From here on, `send`, `code` and `verify` refer to the page for the phone number.
  await phone.fill("9822055555");
  await send.click();
  // The button is disabled until a new code is entered, so the one from the mail isn't carried
  // over.
  await expect(verify).toBeDisabled();
  await code.fill(demoCode);
  await verify.click();
  await expect(menu).toBeVisible();
});

test("an e-mail address is confirmed by a link after failed requests", async ({ app, school }) => {
  const { page } = app;
  const { confirmed, resendMail, menu, alert } = ui(page);
  await signInFirst(app, school, "link@lumen.school");
  // The link hasn't been opened yet, so this press has to fail.
  await confirmed.click();
  await expect(alert).toHaveText(/Email verification failed/);
  fail(school, "resend_email_confirmation");
  await resendMail.click();
  await expectMessage(page, PROBLEM);
  await resendMail.click();
  await expectMessage(page, "Verification link has been sent to your email link@lumen.school.");

  // Reads the mail from the sample school directly, outside the browser, to get the link that a
  // learner would press.
  const [{ link }] = await (await fetch(`${school.url}/control/mails`)).json();
  fail(school, "email_status");
  await follow(app, link);
  await expectMessage(page, PROBLEM);
  // The link itself reached the school, and only the query for the status failed after it. So the
  // button can complete the confirmation without the link being opened again.
  expect(school.requests({ path: "/confirmations/" })).toHaveLength(1);
  await confirmed.click();
  await expectMessage(page, "Email verified");
  await expect(menu).toBeVisible();
});

test("a visitor who opens a confirmation link can sign in afterwards", async ({ app, school }) => {
  const { page } = app;
  school.scene("mandatory-sign-in");
  // Makes the key in the link below valid for learner 104, whose account is the one read from
  // `list[3]`.
  school.data().accounts.mailKeys.set("confirm-ines", 104);
  await app.open();
  await expect(ui(page).signIn).toBeVisible();
  await follow(app, `${school.settings.WEB_URL}/confirmations/confirm-ines`);
  // The app handles the link in its own time, so the school's data is read repeatedly until the
  // address is confirmed.
  await expect.poll(() => school.data().accounts.list[3].emailConfirmed).toBe(true);
  await expectMessage(page, "Email verified");
  // Nobody is signed in, so the page that waits for a confirmation would have no learner to go on
  // with.
  await expect(ui(page).confirmed).toBeHidden();
  await ui(page).signIn.click();
  await expect(page.getByRole("textbox", { name: "Password" })).toBeVisible();
});

test("an outdated confirmation link doesn't sign the learner out", async ({ app, school }) => {
  const { page } = app;
  const { alert, back, menu } = ui(page);
  await openSignedIn(app, school);
  await expect(menu).toBeVisible();
  fail(school, "email_status");
  await follow(app, `${school.settings.WEB_URL}/confirmations/used-up`);
  await expect(alert).toBeVisible();
  await back.click();
  await expect(alert).toBeHidden();
  await expect(menu).toBeVisible();
  // Comes last, so that a sign-out caused by the failed link or by the way back would be in the
  // list of requests.
  expect(school.requests({ path: "/signout" })).toHaveLength(0);
});

test("if the session expires before a code is requested, the learner returns to the previous page", async ({
  app,
  school,
}) => {
  const { page } = app;
  const { menu, signIn: enter, send } = ui(page);
  const tests = page.getByRole("tab", { name: "Tests" });
  school.scene("few-features");
  await app.open();
  // Chooses a tab other than the one the app starts with, so that the last check can tell a return
  // to it from a fresh start.
  await tests.click();
  await menu.click();
  await page.getByRole("button", { name: "Sign in" }).click();
  await enter.click();
  await typeSignIn(page, "code@lumen.school");
  await expect(send).toBeVisible();
  // The tokens expire only now, after the sign-in has succeeded, so the request for the code is
  // the one that meets the expired session.
  school.scene("expired-tokens");
  await send.click();
  await page.getByRole("button", { name: "Explore" }).click();
  await expect(tests).toHaveAttribute("aria-selected", "true");
});

for (const [what, email] of [
  ["a phone", "mobile@lumen.school"],
  ["a code by mail", "code@lumen.school"],
  ["a link by mail", "link@lumen.school"],
]) {
  test(`back on the confirmation page (${what}) signs out and opens the sign-in options, whatever the server responds`, async ({
    app,
    school,
  }) => {
    const { page } = app;
    const { back, signIn: chooser, send, confirmed } = ui(page);
    await signInFirst(app, school, email);
    // Which of the two buttons appears depends on the learner: `send` for a code, `confirmed` for
    // a link.
    await expect(send.or(confirmed)).toBeVisible();
    // Without `times`, the failure isn't limited to one request, so the app has to leave the page
    // although the sign-out doesn't succeed.
    school.fault({ kind: "status", path: "/signout" });
    await back.click();
    await expect(page.getByRole("button", { name: "SIGN UP", exact: true })).toBeVisible();
    await expect(chooser).toBeVisible();
    // The sign-out has to be attempted, but a failed attempt isn't repeated by the time the
    // options are shown.
    expect(school.requests({ method: "DELETE", path: "/signout" })).toHaveLength(1);
  });
}
