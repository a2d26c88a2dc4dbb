/*
 * Covers signing in and up by password, by provider and by invitation, including refusals and the
 * way back to the page the visitor came from. `openChooser` prepares the school's configuration,
 * starts the app and opens the list of options; `openSignIn` goes on from there to the e-mail
 * form. Settings have to be in place before `app.open()`, while the answers of the provider SDKs
 * live in the page's memory and have to be set after it. Tests that provoke an error remove its
 * cause before they try again.
 */
import type { Page } from "@playwright/test";
import { demoPassword } from "../sample-school/account/data";
import type { SampleSchool } from "../sample-school/index";
import { expectInFront, follow, visit } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, test } from "./support";

const email = "learner@lumen.school";

/**
 * Locators are looked up anew at each use, so they can be created before the app is open. `exact`
 * also makes the match case-sensitive, which keeps "SIGN IN" apart from the "Sign in" button
 * behind the menu.
 */
const ui = (page: Page) => ({
  email: page.getByRole("textbox", { name: "Email" }),
  password: page.getByRole("textbox", { name: "Password" }),
  signIn: page.getByRole("button", { name: "SIGN IN", exact: true }),
  signUp: page.getByRole("button", { name: "SIGN UP", exact: true }),
  explore: page.getByRole("button", { name: "Explore" }),
  menu: page.getByRole("button", { name: "Menu" }),
  tests: page.getByRole("tab", { name: "Tests" }),
});

/** Opens the sign-in options from the dashboard, like a visitor does. */
async function openChooser(app: App, school: SampleSchool, settings = {}) {
  const { menu, tests, explore } = ui(app.page);
  school.scene("few-features");
  // The merge is shallow: a nested value such as `signup_settings` replaces the whole stored value
  // instead of being combined with it.
  Object.assign(school.data().configurations.get(7)?.school_config ?? {}, settings);
  await app.open();
  // Leaves the first tab, so that a test can tell a return to the previous page from a fresh
  // dashboard.
  await tests.click();
  await menu.click();
  await app.page.getByRole("button", { name: "Sign in" }).click();
  await expect(explore).toBeVisible();
}

async function openSignIn(app: App, school: SampleSchool, settings = {}) {
  await openChooser(app, school, settings);
  await ui(app.page).signIn.click();
  // The keyboard test types straight after this helper without clicking a field, so the focus has
  // to be in place before it returns.
  await expect(ui(app.page).email).toBeFocused();
}

/**
 * Reads the session token from the app's storage for school 7. Without a stored record the result
 * is null, because `stored &&` skips the parsing.
 */
const storedToken = (page: Page) =>
  page.evaluate(() => {
    const stored = localStorage.getItem("storage-id-7/authenticationData:auth");
    return stored && JSON.parse(stored).data.authToken;
  });

test("a learner signs in with the keyboard only, returns to the previous page, and stays signed in", async ({
  app,
  school,
}) => {
  const { page } = app;
  const { tests, menu, email: address, password, signIn } = ui(page);
  await openSignIn(app, school);
  // The spaces around the address must be gone from the request, which is compared with the plain
  // `email` below.
  await page.keyboard.type(` ${email} `);
  // In the e-mail field, Enter moves on to the password; in the password field, it submits the
  // form.
  await page.keyboard.press("Enter");
  await expect(password).toBeFocused();
  await page.keyboard.type(demoPassword);
  await page.keyboard.press("Enter");

  await expect(tests).toHaveAttribute("aria-selected", "true");
  await expect(address).toBeHidden();
  const requests = school.requests({ path: "/learner/v4/login" });
  expect(requests).toHaveLength(1);
  expect(requests[0].body).toMatchObject({ email, password: demoPassword });
  // These fields must be absent altogether. `toMatchObject` ignores additional properties, so it
  // would not notice them.
  for (const name of ["course", "rtoken", "pellumo_login_token"])
    expect(requests[0].body).not.toHaveProperty(name);

  // Starts the app again with the same storage, so the session must have been saved and not just
  // kept in memory.
  await app.open();
  await menu.click();
  await expect(page.getByRole("button", { name: "Sign out" })).toBeVisible();
  await expect(signIn).toBeHidden();
});

test("a new password must be strong enough and not too long", async ({ app, school }) => {
  const { page } = app;
  const { email: address, password, signUp } = ui(page);
  await openChooser(app, school);
  // The same locator serves twice: here it is the option that opens the form, later it is the
  // button that submits it.
  await signUp.click();
  await address.fill("new.learner@lumen.school");
  await password.fill("aaaaaaaa");
  await expect(page.getByText("Password strength is weak")).toBeVisible();
  await expect(signUp).toBeDisabled();
  // Enter could submit the form although the button is disabled. The request count below shows
  // that it doesn't.
  await password.press("Enter");
  // One character above the maximum of 24. Unlike the weak password, this one leaves the button
  // enabled and is rejected with a message after the click.
  await password.fill("a".repeat(25));
  await signUp.click();
  await expect(page.getByText("Password can have Maximum 24 characters")).toBeVisible();
  expect(school.requests({ path: "/learner/v4/signup" })).toHaveLength(0);

  // Nine equal letters are accepted where eight were too weak, so this pair of values marks the
  // lower limit.
  await password.fill("aaaaaaaaa");
  await signUp.click();
  await expect(address).toBeHidden();
  expect(school.requests({ path: "/learner/v4/signup" })).toHaveLength(1);
});

const refusal = "No such learner.";
/**
 * Each entry holds the name of the case, the step that causes the failure, and the message
 * expected in the form. The first needs no step, because the password typed by the test is wrong
 * already. The last one answers in the browser with a successful response, so the app itself has
 * to notice that the token is unusable.
 */
const failures: [string, (school: SampleSchool, page: Page) => unknown, string | RegExp][] = [
  ["a wrong password", () => undefined, /password is not right/],
  [
    "a refusal by 401",
    (school) => school.fault({ kind: "status", path: "/v4/login", status: 401, message: refusal }),
    refusal,
  ],
  [
    "a broken server",
    (school) => school.fault({ kind: "status", path: "/v4/login", status: 500 }),
    /The school's server has a problem/,
  ],
  ["no answer", (school) => school.fault({ kind: "closed", path: "/v4/login" }), /network|internet|connect/i],
  [
    "a token that can't be read",
    (_, page) => page.route("**/v4/login?*", (route) => route.fulfill({ json: { id: 5, token: "abc" } })),
    "Something went wrong",
  ],
];

for (const [name, prepare, message] of failures) {
  test(`after ${name}, the sign-in form shows an error and keeps its input`, async ({ app, school }) => {
    const { page } = app;
    const { email: address, password, signIn } = ui(page);
    await openSignIn(app, school);
    // The failure is set up after the form has opened, so that it affects the submission and not
    // the way there.
    await prepare(school, page);
    await address.fill(email);
    await password.fill("not my password");
    await signIn.click();
    // A string has to match the whole text of the alert, while a regular expression may match a
    // part of it.
    await expect(page.getByRole("alert")).toHaveText(message);
    await expect(address).toHaveValue(email);
    await expect(password).toHaveValue("not my password");
    expect(await storedToken(page)).toBeFalsy();

    // The failures have no limit on their number, so they would also hit the second attempt. Both
    // kinds are removed in every case, because the loop doesn't know which one was used.
    school.clearFaults();
    await page.unrouteAll();
    // Only the password is typed again; the address that the form kept is used for the successful
    // attempt.
    await password.fill(demoPassword);
    await signIn.click();
    await expect(address).toBeHidden();
  });
}

test("invalid segment settings don't block the sign-in", async ({ app, school }) => {
  const { email: address, password, signIn } = ui(app.page);
  school.scene("segment-pending");
  // The single brace is not valid JSON, so reading the segment fails while the rest of the
  // configuration is usable.
  await openSignIn(app, school, { segment_enabled: true, learner_segment: "{" });
  await address.fill(email);
  await password.fill(demoPassword);
  await signIn.click();
  await expect(address).toBeHidden();
  await expect(signIn).toBeHidden();
});

test("if sign-in is mandatory, the dashboard opens after it", async ({ app, school }) => {
  const { email: address, password, signIn, explore, menu } = ui(app.page);
  school.scene("mandatory-sign-in");
  await app.open();
  // The first click opens the form and the later one submits it. `openChooser` can't be used here,
  // because it starts from the tabs and menu of a dashboard.
  await signIn.click();
  await expect(explore).toBeHidden();
  await address.fill(email);
  await password.fill(demoPassword);
  await signIn.click();
  await expect(menu).toBeVisible();
  await expect(address).toBeHidden();
});

test("if the sign-in options fail to load, an error and a retry are shown, and visitors can still explore", async ({
  app,
  school,
}) => {
  const { page } = app;
  const { signUp, explore, tests } = ui(page);
  school.fault({ kind: "status", path: "get_signup_type", status: 500 });
  school.scene("few-features");
  await app.open();
  await tests.click();
  await ui(page).menu.click();
  await page.getByRole("button", { name: "Sign in" }).click();
  await expect(page.getByText(/The school's server has a problem/)).toBeVisible();
  // The cause is removed before the retry is pressed; otherwise the retry would fail as well.
  school.clearFaults();
  await page.getByRole("button", { name: "Try Again" }).click();
  await expect(signUp).toBeVisible();
  await explore.click();
  // Exploring leads back to the tab that was open before the sign-in options.
  await expect(tests).toHaveAttribute("aria-selected", "true");
  await expect(signUp).toBeHidden();
});

/** Sets the responses of the sign-in providers' SDKs. */
const prepareKits = (page: Page, answers: object) =>
  page.evaluate(
    (given) =>
      Object.assign((globalThis as { __device?: { signInKits?: object } }).__device?.signInKits ?? {}, given),
    answers,
  );

// Each entry holds the provider, the account its SDK returns, and the proof expected in the
// request. Facebook's `uid` is the `userId` of that account. The Github account has only a token,
// so the `uid` "4711" can't be taken from it.
for (const [way, account, proof] of [
  ["Facebook", { userId: "f1", accessToken: "t" }, { social_login_type: 1, access_token: "t", uid: "f1" }],
  ["Github", { accessToken: "t" }, { social_login_type: 4, access_token: "t", uid: "4711" }],
] as const)
  test(`a learner signs in with ${way}`, async ({ app, school, page }) => {
    const github_data = { mobile_client_id: "lumen", mobile_client_secret: "leaf" };
    await openChooser(app, school, { signup_settings: { types: { github_mobile: true }, github_data } });
    // The lower-case name of the provider is the key of its SDK, for example "Facebook" becomes
    // `facebook`.
    await prepareKits(page, { [way.toLowerCase()]: account });
    await page.getByRole("button", { name: `Continue with ${way}` }).click();
    // The list of requests is read just once, so the test first waits until the options have gone,
    // which shows that the sign-in is complete.
    await expect(page.getByRole("button", { name: /^Continue with/ })).toHaveCount(0);
    const [last] = school.requests({ path: "/learner/v4/social_login" });
    expect(last.body).toMatchObject({ ...proof, name: "Robin Lake", email: "robin@lake.example" });
  });

test("an error from Google is shown in a dialog, and the next attempt signs in", async ({ app, school }) => {
  const { page } = app;
  const google = page.getByRole("button", { name: "Continue with Google" });
  // Replaces the answer of the Google SDK, so that the same button can fail first and succeed
  // afterwards.
  const answer = (idToken: string) =>
    prepareKits(page, { google: { idToken, id: "g1", name: "Maya", email: "learner@lumen.school" } });
  await openChooser(app, school);
  await answer("refused");
  await google.click();
  await expect(page.getByText("Signin Failed")).toBeVisible();
  await page.getByRole("button", { name: "Ok", exact: true }).click();
  await answer("good");
  await google.click();
  await expect(google).toBeHidden();
  // There were two attempts, so the newest request is taken from the end of the list.
  const [last] = school.requests({ path: "/learner/v4/social_login" }).slice(-1);
  expect(last.body).toMatchObject({ social_login_type: 2, access_token: "good", uid: "g1" });
});

test("an invitation opens the sign-up form with its code, and the learner can also explore the app without signing up", async ({
  app,
  school,
}) => {
  const { page } = app;
  const { explore, menu } = ui(page);
  school.scene("few-features");
  Object.assign(school.data().configurations.get(7)?.school_config ?? {}, {
    is_wallet_enabled: true,
    is_referral_enabled: true,
  });
  await visit(app, school, "account/invite-signup?code=MAYA20");
  await expect(page.getByRole("textbox", { name: /Referral Code/ })).toHaveValue("MAYA20");
  // Going back from the form leads to the options, where Explore is offered.
  await page.getByRole("button", { name: "Back" }).click();
  await explore.click();
  await expect(menu).toBeVisible();
  await expect(explore).toBeHidden();
});

test("an invitation doesn't sign a learner out", async ({ app, school }) => {
  const { page } = app;
  const { menu, signIn, email: address, password } = ui(page);
  await openSignedIn(app, school);
  await expect(menu).toBeVisible();
  school.fault({ kind: "status", path: "get_signup_type" });
  // The link is opened in the running app, with the learner's session still active.
  await follow(app, `${school.settings.WEB_URL}/learn/account/invite-signup?code=MAYA20`);
  await expectInFront(app, "signin");
  const again = page.getByRole("button", { name: "Try Again" });
  await expect(again).toBeVisible();
  school.clearFaults();
  await again.click();
  // The simulated SDK returns no account, as if the learner had cancelled.
  await page.getByRole("button", { name: "Continue with Google" }).click();
  // The server rejects this sign-in with status 401. For any other request, this status would mean that the session has
  // expired.
  school.fault({ kind: "status", path: "/v4/login", status: 401, message: refusal });
  await signIn.click();
  // A different account from the one signed in, so the attempt can't be mistaken for a renewal of
  // the current session.
  await address.fill("manager@lumen.school");
  await password.fill("not my password");
  await signIn.click();
  await expect(page.getByRole("alert")).toHaveText(refusal);
  await page.getByRole("button", { name: "Back" }).click();
  await expect(menu).toBeVisible();
  // The menu alone could come from the state in memory. After a restart, the session has to come
  // from storage.
  await app.open();
  await menu.click();
  await expect(page.getByRole("button", { name: "Sign out" })).toBeVisible();
});
