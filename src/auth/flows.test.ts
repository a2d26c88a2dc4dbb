/*
 * Runs the auth store's actions against a sample school's server and checks the record in the
 * store, the requests the server received and the data persisted for the next start. One server is
 * shared by the tests and reset before each of them. A typical test opens a store, awaits its
 * actions and then reads the record, which already holds the outcome. Failures come from
 * `school.fault` and `school.scene`, or from `answering`, which replaces `fetch` to give a
 * response of the test's choice.
 */
import { notifications } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { persist } from "@/core/storage";
import { loadPageTexts } from "@/i18n";
import { device } from "@/platform/device";
import { orientation } from "@/platform/orientation";
import { type SampleSchool, startSampleSchool } from "../../sample-school";
import { authActions } from "./actionTypes";
import { apiStatus, otpRequestType, socialLoginType, userLoginStatus, userLoginType } from "./constants";
import { openAuth } from "./testing/openAuth";
import { realFetch } from "./testing/realFetch";

// Modules read the school's URLs when they are imported, so they are only imported after the sample school's server has
// started.
const mockBuild = { buildValues: {} };
// Jest lifts this call above the imports and lets its factory use outer variables whose names
// begin with `mock`. The factory returns the object itself, so modules loaded later see the
// settings that are put into `buildValues` meanwhile.
jest.mock("@/platform/build", () => mockBuild);
jest.mock("./room", () => ({ socketLeaveRoom: jest.fn(), socketService: { disconnectSoon: jest.fn() } }));

const PASSWORD = "learn1234";
const CODE = "123456";
const { REQUEST_OTP, REQUEST_RESEND_OTP, VERIFY_OTP } = otpRequestType;
const { LOGGED_IN_VERIFIED, LOGGED_IN_EMAIL_VERIFICATION_PENDING, NOT_LOGGED_IN } = userLoginStatus;

let school: SampleSchool;
beforeAll(async () => {
  school = await startSampleSchool();
  mockBuild.buildValues = school.settings;
  await loadPageTexts();
});
afterAll(() => school.close());
beforeEach(() => {
  school.reset();
  // `restoreAllMocks` undoes spies but not a plain assignment, so the `fetch` that `answering`
  // installs is replaced here.
  globalThis.fetch = realFetch;
  // A fixed id makes the login request's body predictable.
  jest.spyOn(device, "getUniqueId").mockResolvedValue("phone-1");
  for (const name of ["log", "info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

const mails = async () => JSON.parse(await (await realFetch(`${school.url}/control/mails`)).text());
/**
 * Reads the persisted record, not the store's. Passing the result to `openAuth` imitates a restart
 * of the app.
 */
const restored = () => persist.getValueSync<never>("authenticationData:auth", 52);

/**
 * Returns the app whatever the outcome, so an account whose address is still unconfirmed can be
 * opened this way too.
 */
async function openSignedIn(email: string) {
  const app = openAuth();
  await app.store.doSigninUser(email, PASSWORD, "");
  return app;
}

test("a learner signs in with e-mail and password, and is still signed in after a restart", async () => {
  const { store, record, actions } = await openSignedIn("learner@lumen.school");
  const [login] = school.requests({ path: "/learner/v4/login" });
  // The whole body is compared, so an additional field fails the test as well.
  expect(login.body).toEqual({
    school_id: 7,
    device_type: 1,
    device_id: "phone-1",
    email: "learner@lumen.school",
    password: PASSWORD,
    username: "",
  });
  expect(record()).toMatchObject({ userLoginStatus: LOGGED_IN_VERIFIED, studentId: 101 });
  expect(openAuth(restored()).store.selectUserLoginStatus()).toBe(LOGGED_IN_VERIFIED);

  // Finds the latest sign-in notification. `flatMap` drops the other actions and also narrows the
  // type, so that the field can be read.
  const wasSame = () =>
    actions.flatMap((one) => (one.type === notifications.USER_SIGNEDIN ? one : [])).at(-1)
      ?.isSameUserReLoggedIn;
  await store.doSignoutUser();
  // The persisted record is gone, but the last learner is still remembered: signing in as the same
  // one gives true, and as another one false.
  expect(restored()).toBeNull();
  await store.doSigninUser("learner@lumen.school", PASSWORD, "");
  expect(wasSame()).toBe(true);
  await store.doSigninUser("affiliate@lumen.school", PASSWORD, "");
  expect(wasSame()).toBe(false);
});

test("a second press during a pending sign-in sends no request and shows no error", async () => {
  const { store, record, types } = openAuth();
  const press = () => store.doSigninUser("learner@lumen.school", PASSWORD, "");
  // Both presses start before either has a response, so the second one meets a pending sign-in. A
  // single request and a final success show that it was dropped without disturbing the first.
  await Promise.all([press(), press()]);
  expect(school.requests({ path: "/learner/v4/login" })).toHaveLength(1);
  expect(types()).not.toContain(authActions.AUTH_SIGNIN_FAILED);
  expect(record().apiStatus).toBe(apiStatus.SUCCESS);
});

test("a new learner signs up and confirms their address with a code", async () => {
  const { store, record, actions } = openAuth();
  const signUp = (password: string) => store.doSignupUser("zoe@example.org", password, "");
  await signUp("owl");
  expect(record()).toMatchObject({
    apiStatus: apiStatus.FAILED,
    refusal: { errorMessage: expect.stringContaining("8") },
  });
  // The same store is used again, so a refused password must not prevent the next attempt.
  await signUp("quiet-owl-9");
  expect(record().userLoginStatus).toBe(LOGGED_IN_EMAIL_VERIFICATION_PENDING);
  // Searching the serialized actions finds the password at any depth of a payload.
  expect(JSON.stringify(actions)).not.toContain("quiet-owl-9");

  // For an address, the phone number is empty and the flag is true. `ask` in a later test passes a
  // phone number with false and no address.
  const verify = (code: string) =>
    store.doRequestOtp(VERIFY_OTP, "", 0, code, true, record().userEmail, record().studentId);
  // A wrong code must leave the address unconfirmed and still allow the right code afterwards.
  await verify("000000");
  expect(record()).toMatchObject({ apiStatus: apiStatus.FAILED, isEmailVerified: false });
  await verify(CODE);
  expect(record()).toMatchObject({ userLoginStatus: LOGGED_IN_VERIFIED, isEmailVerified: true });
  expect(restored()).toMatchObject({ userLoginStatus: LOGGED_IN_VERIFIED });
});

test.each([
  ["by address", "zoe@example.org", ""],
  ["by user name", "zoe@names.test", "zoe"],
])("a learner who signs up %s is signed in even if the response is lost", async (_, email, name) => {
  const { store, record } = openAuth();
  // The account can be created although its response never arrives in full, so success has to be
  // reached in spite of the fault. Both kinds of identifier are tried, because either can name the
  // new account.
  school.fault({ kind: "half", path: "/learner/v4/signup" });
  await store.doSignupUser(email, "quiet-owl-9", name);
  expect(record()).toMatchObject({ apiStatus: apiStatus.SUCCESS, userEmail: email });
});

test("a second code uses the record of the first one, and confirms the phone number", async () => {
  const { store, record } = await openSignedIn("mobile@lumen.school");
  // The session id is read from the record at each call, so the second request passes on what the
  // first one stored.
  const ask = (type: typeof VERIFY_OTP | typeof REQUEST_OTP | typeof REQUEST_RESEND_OTP, code = "") =>
    store.doRequestOtp(type, "+919822055555", record().otpSessionId, code, false, "", record().studentId);
  await ask(REQUEST_OTP);
  const { otpSessionId } = record();
  await ask(REQUEST_RESEND_OTP);
  expect(school.requests({ method: "PATCH" })[0]).toMatchObject({
    path: `/learner/v5/otps/${otpSessionId}`,
    body: { mobile: "+919822055555", resend: 1 },
  });
  // One first request and one repetition make the count 2, while the session id stays the same.
  expect(record()).toMatchObject({ otpSessionId, otpResendCount: 2 });
  await ask(VERIFY_OTP, CODE);
  expect(record()).toMatchObject({ isMobileVerified: true, userMobileNum: "+919822055555" });
  expect(record().userLoginStatus).toBe(LOGGED_IN_VERIFIED);
});

test("an address is confirmed only after its link was opened, and links of other sites are ignored", async () => {
  const { store, record } = await openSignedIn("link@lumen.school");
  await store.doCheckEmailConfirmationStatus();
  // Being signed in isn't enough: until the link is opened, the check fails.
  expect(record()).toMatchObject({ apiStatus: apiStatus.FAILED, isEmailVerified: false });

  await store.doRequestConfirmationEmail("link@lumen.school");
  const [{ link }] = await mails();
  // The spy passes calls through and records only those made from here on.
  const fetched = jest.spyOn(globalThis, "fetch");
  // The foreign URL has a similar path and carries the real link in its query, so finding the
  // school's address somewhere in the text must not be enough. Only the status request is
  // expected.
  await store.doCheckEmailConfirmationStatus("x", `https://other.example/confirmations/x?u=${link}`);
  expect(fetched.mock.calls.map(([url]) => new URL(String(url)).pathname)).toEqual([
    "/api/learner/v9/email_status",
  ]);
  await store.doCheckEmailConfirmationStatus("x", link);
  expect(record()).toMatchObject({ userLoginStatus: LOGGED_IN_VERIFIED, isEmailVerified: true });
});

test("an abandoned sign-in leaves nobody signed in, until the link in the confirmation mail continues it", async () => {
  const { store, record } = await openSignedIn("link@lumen.school");
  await store.doRequestConfirmationEmail("link@lumen.school");
  const [{ link }] = await mails();
  // Unlike a verified learner, who stays signed in after this call in a later test, a learner with
  // an unconfirmed address loses the session.
  store.doClearAuthData();
  expect(record()).toMatchObject({ authToken: null, studentId: 0, studentName: null, userEmail: null });
  await store.doFetchAuthConfigData();
  // The abandoned session's token must not accompany later requests.
  expect(school.requests({ path: "get_signup_type" })[0].headers).not.toHaveProperty("authorization");

  store.doSendNavChangeEvent("emailConfirm", null, 1, {});
  // The new store starts from persisted data and shows no token. The link must therefore be able
  // to continue from something kept apart from the visible session.
  const next = openAuth(restored());
  expect(next.record().authToken).toBeNull();
  await next.store.doCheckEmailConfirmationStatus("x", link);
  expect(next.record()).toMatchObject({
    userLoginStatus: LOGGED_IN_VERIFIED,
    userEmail: "link@lumen.school",
    segmentId: 0,
  });
});

test("the result of a visitor's confirmation link is the platform's response to it", async () => {
  // Registers the key for account 104, so that the server accepts the link built from it.
  school.data().accounts.mailKeys.set("confirm-ines", 104);
  const { store, record } = openAuth();
  const follow = (key: string) =>
    store.doCheckEmailConfirmationStatus("x", `${school.settings.WEB_URL}/confirmations/${key}`);
  await follow("confirm-ines");
  // The link succeeds, but following it signs nobody in.
  expect(record()).toMatchObject({ apiStatus: apiStatus.SUCCESS, userLoginStatus: NOT_LOGGED_IN });
  // Only one connection is closed. The message must then speak of the connection and not of a
  // refused link.
  school.fault({ kind: "closed", times: 1 });
  await follow("confirm-ines");
  expect(record().refusal?.errorMessage).toMatch(/check your internet connection/);
  await follow("used-up");
  expect(record()).toMatchObject({
    apiStatus: apiStatus.FAILED,
    refusal: { errorMessage: expect.stringContaining("Email verification failed") },
  });
  // The outcome comes from the link's own response, so the status is never requested for a
  // visitor.
  expect(school.requests({ path: "email_status" })).toEqual([]);
});

test("the link in the reset mail sets a new password, and its token is never stored", async () => {
  const { store, record } = openAuth();
  await store.doChangePassword("learner@lumen.school");
  const [{ link }] = await mails();
  // The token reaches the store by a navigation event that carries the opened URL, not by an
  // argument of the reset.
  const open = (uri: string) => store.doSendNavChangeEvent("resetPassword", null, 1, { uri });
  const reset = (newPassword: string) =>
    store.doResetPassword({
      passwordResetUserId: store.selectPasswordResetUserId(),
      token: store.selectPasswordResetToken(),
      newPassword,
      confirmPassword: newPassword,
    });

  // The encoded slashes would turn the user id into a path that leads elsewhere. Such a link must
  // fail before any PUT is sent.
  open("https://x.example/passwords/..%2F..%2Fusers/edit?reset_password_token=reset-maya");
  await reset("new-lamp-7");
  expect(school.requests({ method: "PUT" })).toEqual([]);
  expect(record().apiStatus).toBe(apiStatus.FAILED);

  open(link);
  expect(record().passwordResetUserId).toBe("101");
  // The id is in memory for the reset, but the persisted copy holds the empty values, so the token
  // can't return after a restart.
  expect(restored()).toMatchObject({ passwordResetToken: null, passwordResetUserId: 0 });
  await reset("new-lamp-7");
  expect(record().apiStatus).toBe(apiStatus.SUCCESS);
  await store.doSigninUser("learner@lumen.school", "new-lamp-7", "");
  expect(record().userLoginStatus).toBe(LOGGED_IN_VERIFIED);
});

test("signing out takes effect at once, and the request is sent with the old session's token", async () => {
  const { store, record } = await openSignedIn("learner@lumen.school");
  // The token is kept here because signing out removes it from the record.
  const { authToken } = record();
  school.fault({ kind: "slow", path: "/signout", delay: 100 });
  // This call is not awaited: the record has to be cleared before the slow response arrives.
  void store.doSignoutUser();
  expect(record()).toMatchObject({ userLoginStatus: NOT_LOGGED_IN, authToken: null, studentId: 0 });

  await store.doSigninUser("affiliate@lumen.school", PASSWORD, "");
  // 200 ms is longer than the 100 ms delay, so a late response that cleared the new session would
  // be noticed.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(record().userEmail).toBe("affiliate@lumen.school");
  const [told] = school.requests({ method: "DELETE", path: "/signout" });
  expect(told.headers.authorization).toBe(`Bearer ${authToken}`);
});

test("a learner stays signed in when they open the sign-in options or fail to sign in with another account", async () => {
  const { store, record } = await openSignedIn("learner@lumen.school");
  const { studentId, authToken, segmentId, userLoginType: way } = record();
  // These fields describe the existing session. They must survive the failed attempts below, while
  // `apiStatus` may change.
  const same = { studentId, authToken, segmentId, userLoginType: way, userLoginStatus: LOGGED_IN_VERIFIED };
  school.fault({ kind: "status", path: "get_signup_type" });
  await store.doFetchAuthConfigData();
  store.doRestartAuthentication();
  expect(record()).toMatchObject({ ...same, apiStatus: apiStatus.IDLE });
  store.doClearAuthData();
  await store.doSigninUser("affiliate@lumen.school", "wrong", "");
  school.fault({ kind: "status", path: "social_login" });
  await store.doSocialSignin("", "", "1", "x", socialLoginType.GOOGLE_LOGIN);
  expect(record()).toMatchObject({ ...same, apiStatus: apiStatus.FAILED });
  // The attempted way is kept apart from the record's `userLoginType`, which still describes the
  // session that is in place.
  expect(store.selectAttemptedLoginType()).toBe(userLoginType.GOOGLE_LOGIN);
  await store.doSigninUser("affiliate@lumen.school", PASSWORD, "");
  expect(record().userEmail).toBe("affiliate@lumen.school");
});

test("several requests with a rejected token end the session only once", async () => {
  const { store, record, types } = await openSignedIn("learner@lumen.school");
  school.scene("expired-tokens");
  // Both requests start with the same token and are both rejected, so each could end the session.
  // The sign-out may be announced once.
  await Promise.all([store.doGetPellumoToken(), store.doRequestConfirmationEmail("learner@lumen.school")]);
  expect(record().userLoginStatus).toBe(NOT_LOGGED_IN);
  expect(types().filter((type) => type === notifications.USER_SIGNEDOUT)).toHaveLength(1);
});

test("a token in a link signs the learner in without a password", async () => {
  const { store, record } = openAuth();
  // Ten empty arguments put the link's token in eleventh place. `as const` keeps the list a tuple,
  // so the spread is checked argument by argument.
  const nothing = ["", "", "", "", false, "", "", "", "", ""] as const;
  await store.doSigninUser(...nothing, "welcome-maya");
  expect(school.requests({ path: "/pellumo_login" })[0].body).toMatchObject({
    email: "",
    pellumo_login_token: "welcome-maya",
  });
  expect(record()).toMatchObject({ isExchangeTokenUser: true, studentName: "Maya Fernandes" });
});

test("deleting an account signs the learner out even if the caller's callback throws", async () => {
  const { store, record } = await openSignedIn("learner@lumen.school");
  const fail = () => {
    throw new Error("gone");
  };
  // If the callback's error came through, this await would reject and the test would end before
  // the record is read.
  await store.doDeleteUser(101, fail);
  expect(record().studentId).toBe(0);
});

test("deleting an account succeeds even if the first response is lost", async () => {
  const { store, record } = await openSignedIn("learner@lumen.school");
  // Only the first response is cut off. A repeated request may find the account already deleted,
  // which must count as success.
  school.fault({ kind: "half", method: "DELETE", path: "/users/101", times: 1 });
  await store.doDeleteUser(101);
  expect(record().studentId).toBe(0);
});

/**
 * Replaces `fetch` for URLs whose path ends with one of the keys; other requests still reach the
 * server. For example, `/login` matches `/learner/v4/login`, but not a path that ends in
 * `social_login`. The status is 200 in each case, so only the body can make an action fail.
 */
const answering = (answers: Record<string, unknown>) => {
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    const found = Object.keys(answers).find((path) => new URL(url).pathname.endsWith(path));
    if (!found) return realFetch(url, init);
    return { status: 200, ok: true, text: async () => JSON.stringify(answers[found]) };
  }) as typeof fetch;
};

// The first token has no separate parts. The second has three, so there the failure can come from
// the setting, since "{" is not complete JSON.
test.each([
  ["no token", { token: "abc", id: 5 }],
  ["a broken setting", { token: "x.eyJsb2siOiIwIn0.x", id: 5, profile_builder_config: "{" }],
])("a sign-in whose response has %s fails and stores nothing", async (_, answer) => {
  const { store, record } = await openSignedIn("learner@lumen.school");
  await store.doSignoutUser();
  answering({ "/login": answer });
  await store.doSigninUser("a@b.co", "x", "");
  expect(record()).toMatchObject({
    apiStatus: apiStatus.FAILED,
    refusal: { errorMessage: expect.stringMatching(/./) },
    authToken: null,
  });
  expect(restored()).toBeNull();
  // The remembered user is still 101 from the earlier sign-in and not 5 from the refused response.
  expect(persist.getValueSync("userAndSchoolTAVOLastUID", 1)).toEqual({ value: 101 });
});

test("a GitHub sign-in uses only an e-mail address that GitHub has verified", async () => {
  const { store, record } = openAuth();
  const signIn = () => store.doSocialSignin("", "", "", "pass", socialLoginType.GITHUB_LOGIN);
  // The address is the primary one but not verified, so being primary must not be enough.
  answering({ "/user/emails": [{ email: "learner@lumen.school", primary: true, verified: false }] });
  await signIn();
  expect(record()).toMatchObject({
    apiStatus: apiStatus.FAILED,
    refusal: { errorMessage: "Github Login Failed" },
  });
  // The sign-in ends before the school's server is asked.
  expect(school.requests({ path: "social_login" })).toEqual([]);

  globalThis.fetch = realFetch;
  await signIn();
  const [sent] = school.requests({ path: "social_login" });
  expect(sent.body).toMatchObject({ email: "robin@lake.example", name: "Robin Lake", social_login_type: 4 });
  expect(record().userEmail).toBe("robin@lake.example");
});

test("a sign-out by another device or after a password change is reported with its reason", async () => {
  const { store, actions } = await openSignedIn("learner@lumen.school");
  // Notes the length before leaving and returns only the types added since then, so earlier
  // actions don't count.
  const endBy = async (leave: () => unknown) => {
    const from = actions.length;
    await leave();
    return actions.slice(from).map(({ type }) => type);
  };
  const { AUTH_TOKEN_EXPIRED, PASSWORD_CHANGED, USER_SIGNEDOUT, CLEAR_CACHE } = notifications;
  expect(await endBy(store.doResetAuthState)).toEqual([AUTH_TOKEN_EXPIRED, USER_SIGNEDOUT, CLEAR_CACHE]);
  // Nobody is signed in any more, so the second reset doesn't report an expired token again.
  expect(await endBy(store.doResetAuthState)).toEqual([USER_SIGNEDOUT, CLEAR_CACHE]);
  await store.doSigninUser("learner@lumen.school", PASSWORD, "");
  // Passing true names a changed password as the reason, and this way out doesn't clear the cache.
  expect(await endBy(() => store.doSignoutUser(true))).toEqual([PASSWORD_CHANGED, USER_SIGNEDOUT]);
  // The sign-in in between has ended the expired state, and the password change doesn't bring it
  // back.
  expect(store.selectIsAuthTokenExpired()).toBe(false);
});

test("opening a sign-in screen over a video in landscape returns to portrait", () => {
  jest.spyOn(orientation, "get").mockReturnValue("landscape");
  const lock = jest.spyOn(orientation, "lock").mockResolvedValue();
  const { store } = openAuth();
  store.dispatch(navigated("StandalonePdfPlayer"));
  // Landscape alone changes nothing: the lock follows only when the sign-in screen opens.
  expect(lock).not.toHaveBeenCalled();
  store.dispatch(navigated("signin"));
  expect(lock.mock.calls).toEqual([["portrait"]]);
});
