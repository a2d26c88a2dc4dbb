/*
 * Takes one account through signing up, verifying a code, signing out and signing in, while the
 * school rejects the first request of each form. pressTwice sets a single fault, presses, waits
 * for the message and presses again, so what was typed before must still be in the form.
 */
import { demoCode } from "../sample-school/account/data";
import { expect, test } from "./support";

const PROBLEM = /The school's server has a problem/;
const email = "zoe@example.org";
const password = "quiet-owl-9";

test("a new learner signs up, out and in again although every step fails once", async ({ app, school }) => {
  const { page } = app;
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  const field = (name: string) => page.getByRole("textbox", { name });
  /** Submits a form twice. The first request fails. The second request must succeed although nothing is typed again. */
  const pressTwice = async (name: string, path: string) => {
    school.fault({ kind: "status", path, times: 1 });
    await button(name).click();
    await expect(page.getByText(PROBLEM)).toBeVisible();
    await button(name).click();
  };
  school.scene("mandatory-sign-in");
  await app.open();
  await button("SIGN UP").click();
  await field("Email").fill(email);
  await field("Password").fill(password);
  await pressTwice("SIGN UP", "/v4/signup");

  await pressTwice("SEND OTP", "/otps");
  // A wrong code is the learner's mistake and not the server's, so it gets its own message instead
  // of PROBLEM.
  await field("Verification Code").fill("000000");
  await button("VERIFY OTP").click();
  await expect(page.getByRole("alert")).toHaveText(/That code is not right/);
  await field("Verification Code").fill(demoCode);
  await pressTwice("VERIFY OTP", "/otps");

  await button("Skip for Now").click();
  await expect(button("Menu")).toBeVisible();

  await app.open();
  await button("Menu").click();
  school.fault({ kind: "status", path: "/signout", times: 1 });
  // The failed request must not keep the learner signed in: one press leads to the sign-in screen.
  await button("Sign out").click();
  await button("SIGN IN").click();
  await field("Email").fill(email);
  await field("Password").fill(password);
  await pressTwice("SIGN IN", "/v4/login");
  await expect(button("Skip for Now")).toBeVisible();
});
