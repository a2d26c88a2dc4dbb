/*
 * Checks the reducer from the outside: the tests send it actions and compare the records it
 * returns. Most start from `recordWith`, which fills in the initial data, or from `signIn`, which
 * sends a complete sign-in notification with an encoded token. The reducer keeps nothing between
 * calls, so each test passes on the record that it has received. The last table calls the reader
 * of password links directly.
 */
import { notifications } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import type { AuthData } from "@/core/identity";
import { authActions } from "../actionTypes";
import { apiStatus, authState, socialLoginType, userLoginStatus, userLoginType } from "../constants";
import type { SignInResponse } from "./answers";
import { createAuthData } from "./createAuthData";
import { createReducer } from "./reducer";
import { setResetPasswordUserInfo } from "./resetLink";

const NOW = 1_900_000_000_000;
/**
 * The time is fixed and segments are disabled, so the results of a sign-in don't depend on when or
 * where the tests run.
 */
const reduce = createReducer(createAuthData(), () => ({ now: NOW, isSegmentEnabled: false }));
const recordWith = (known: Partial<AuthData>): AuthData => ({ ...createAuthData(), ...known });

const encode = (text: string) => Buffer.from(text).toString("base64url");
/**
 * Only the middle part of the token carries data. `JSON.stringify` leaves out `lok` if it is
 * undefined, which gives a token without the claim. The name contains characters that take more
 * than one byte in UTF-8.
 */
const token = (lok?: unknown) => `x.${encode(JSON.stringify({ lok, name: "Zoë?>~~~ÿÿ" }))}.x`;

/**
 * `more` is spread twice, because the reducer reads `socialSignupType` from `params` but
 * `inProgressPayment` from the action itself. Fields in `answer` replace the defaults, including
 * the id 5 and the token.
 */
const signIn = (answer: Partial<SignInResponse>, from: Partial<AuthData> = {}, more: object = {}) =>
  reduce(recordWith(from), {
    type: notifications.USER_SIGNEDIN,
    params: { userId: 5, email: null, data: { id: 5, token: token("0"), ...answer }, ...more },
    ...more,
  });

// In these rows, a last digit 1 gives status 2, even in "11". Otherwise a 1 in the second place
// from the right gives status 1. A 1 in the fourth place locks the school without changing the
// status, so "1010" gives status 1 and a lock. A number counts like its text, and a missing, empty
// or negative claim gives status 3.
test.each([
  [undefined, 3, false],
  ["", 3, false],
  ["0", 3, false],
  ["1", 2, false],
  ["10", 1, false],
  ["11", 2, false],
  ["100", 3, false],
  ["1000", 3, true],
  ["1010", 1, true],
  [10, 1, false],
  ["-1", 3, false],
])("a token with the claim %p gives status %i and locks the school: %p", (lok, status, isSchoolLocked) => {
  expect(signIn({ token: token(lok) })).toMatchObject({ userLoginStatus: status, isSchoolLocked });
});

// The texts fail at different stages: two have no middle part, one has a middle part that isn't
// JSON, and the last contains valid JSON that is null instead of an object.
test.each(["", "abc", "a.b.c", `x.${encode("null")}.x`])("a sign-in with the token %p fails", (text) => {
  expect(() => signIn({ token: text })).toThrow();
});

// A response without `wmark_status` gives the same watermark fields as the value 1. The boolean
// false in `profile` counts as answered, but JSON with a false status doesn't. An empty consent
// object is stored as null and opens no modal.
test.each([
  [{ wmark_status: 0 }, { isWatermarkEnabled: false, IsUserDataWaterMarkDisabled: true }],
  [{ wmark_status: 1 }, { isWatermarkEnabled: true, IsUserDataWaterMarkDisabled: true }],
  [{ wmark_status: 3 }, { isWatermarkEnabled: true, IsUserDataWaterMarkDisabled: false }],
  [{}, { isWatermarkEnabled: true, IsUserDataWaterMarkDisabled: true, isStudentFilledProfile: false }],
  [{ profile: false }, { isStudentFilledProfile: true }],
  [{ profile: '{"status":false}' }, { isStudentFilledProfile: false }],
  [{ profile_builder_config: '{"status":true}' }, { isProfileBuilderEnabled: true }],
  [{ consent_details: {} }, { consentDetails: null, isGlobalModalEnabled: false }],
  [
    { consent_details: { esign_status: "esign_success", id: 3 } },
    { consentDetails: expect.objectContaining({ consentId: 3 }), isGlobalModalEnabled: false },
  ],
  [{ consent_details: { esign_status: "esign_pending" } }, { isGlobalModalEnabled: true }],
])("a sign-in with the response %j stores %j", (answer, kept) => {
  expect(signIn(answer)).toMatchObject(kept);
});

// The response has the id 5 but the abandoned record belongs to learner 4, so the personal fields
// must not pass over.
test("another learner keeps the segment of an abandoned sign-in, and nothing else of it", () => {
  const abandoned = {
    studentId: 4,
    segmentId: 7,
    signupTypes: 3,
    isGlobalModalEnabled: true,
    isProfileBuilderEnabled: true,
    isExchangeTokenUser: true,
    exchangeToken: "theirs",
  };
  const { exchangeToken, ...record } = signIn({}, abandoned);
  expect(exchangeToken).toBeUndefined();
  expect(record).toMatchObject({ segmentId: 7, signupTypes: 3, isGlobalModalEnabled: false });
  expect(record).toMatchObject({ isProfileBuilderEnabled: false, isExchangeTokenUser: false });
  // With the same id 4, the learner continues their own sign-in and the field is kept.
  expect(signIn({ id: 4 }, abandoned)).toMatchObject({ isProfileBuilderEnabled: true });
});

test.each([
  [undefined, userLoginType.EMAIL_LOGIN],
  [socialLoginType.FACEBOOK_LOGIN, userLoginType.FACEBOOK_LOGIN],
  [socialLoginType.APPLE_LOGIN, userLoginType.GOOGLE_LOGIN],
])("provider %p is stored as sign-in type %i", (socialSignupType, type) => {
  expect(signIn({}, {}, { socialSignupType }).userLoginType).toBe(type);
});

// The token gives status 1, which waits in `realUserLoginStatus` while the temporary status 5 is
// shown. Afterwards the extra field must be gone, not merely undefined.
test("a purchase in progress replaces the login status until it is completed", () => {
  const buying = signIn({ token: token("10") }, {}, { inProgressPayment: true });
  expect(buying).toMatchObject({ userLoginStatus: 5, realUserLoginStatus: 1 });
  const done = reduce(buying, { type: authActions.SET_REAL_USER_LOGIN_STATUS });
  expect(done.userLoginStatus).toBe(1);
  expect(done).not.toHaveProperty("realUserLoginStatus");
});

// Starting this request abandons a sign-in that isn't complete. The statuses 3 and 5 survive
// because they count as signed in, whereas the pending one falls back to the initial 0.
test.each([
  [userLoginStatus.LOGGED_IN_VERIFIED, 3],
  [userLoginStatus.SIGNUP_TO_PAY_INPROGRESS, 5],
  [userLoginStatus.LOGGED_IN_EMAIL_VERIFICATION_PENDING, 0],
])("after fetching the ways to sign up, the status %i is %i", (status, after) => {
  const action = { type: authActions.AUTH_FETCH_CONFIG_DATA };
  expect(reduce(recordWith({ userLoginStatus: status }), action).userLoginStatus).toBe(after);
});

// The current operation is the sign-in, so the late success stores its data but leaves the status
// alone. The late failure changes nothing.
test("a late response with the school's settings doesn't end a pending sign-in", () => {
  const waiting = reduce(undefined, { type: authActions.AUTH_SIGNIN_USER });
  const answered = reduce(waiting, {
    type: authActions.AUTH_FETCH_CONFIG_DATA_SUCCESS,
    data: { signup_type: 3 },
  });
  expect(answered).toMatchObject({ apiStatus: apiStatus.INPROGRESS, signupTypes: 3 });
  const failed = reduce(answered, {
    type: authActions.AUTH_FETCH_CONFIG_DATA_FAILED,
    error: { errorCode: 0, errorMessage: "" },
  });
  expect(failed.apiStatus).toBe(apiStatus.INPROGRESS);
});

const failedSignIn = { authState: authState.SIGNING_IN, apiStatus: apiStatus.FAILED };
const idle = { authState: authState.IDLE, apiStatus: apiStatus.IDLE };
// Coming from the dashboard resets both statuses, but coming from the code screen keeps the
// operation. Leaving the password screen ignores the link's parameters, so the id stays 0 instead
// of becoming 3.
test.each([
  ["dashboardRoot", "signin", {}, idle],
  ["otpConfirm", "signin", {}, { ...failedSignIn, apiStatus: apiStatus.IDLE }],
  ["signin", "signinauth", {}, { ...failedSignIn, apiStatus: apiStatus.IDLE }],
  ["resetPassword", "home", { id: 3, reset_password_token: "x" }, { ...idle, passwordResetUserId: 0 }],
  ["home", "signupauth", { segmentId: "12" }, { segmentId: 12 }],
  ["home", "resetPassword", { id: 3, reset_password_token: "x" }, { passwordResetUserId: 3 }],
])("updates the record after going from %s to %s with %j", (prevScreen, currentScreen, params, after) => {
  const action = navigated(currentScreen, { prevScreen, params });
  expect(reduce(recordWith(failedSignIn), action)).toMatchObject(after);
});

// The claim "1" gives the pending status 2, and 0 means that the sign-in was abandoned. The
// forwarding screen doesn't cancel it, but going on from there to a course does.
test.each([
  ["signinauth", "otpConfirm", 2],
  ["emailConfirm", "deeplinkPush", 2],
  ["emailConfirm", "deepLinkWeb", 0],
  ["deeplinkPush", "courseDetails", 0],
  // Leaving the checkout doesn't cancel the sign-in of a visitor who has begun a purchase.
  ["checkout", "home", 2],
])(
  "while an address is unconfirmed, navigating from %s to %s gives the status %i",
  (prevScreen, currentScreen, after) => {
    const action = navigated(currentScreen, { prevScreen });
    expect(reduce(signIn({ token: token("1") }), action).userLoginStatus).toBe(after);
  },
);

// The whole record is compared, so a leftover name or token would make the test fail.
test("signing out resets everything except the segment", () => {
  const record = signIn({ name: "Zoe" }, { segmentId: 7 });
  expect(reduce(record, { type: notifications.USER_SIGNEDOUT })).toEqual(recordWith({ segmentId: 7 }));
});

// The query and the fragment are cut off before the path is split, so slashes in `next` don't
// matter. The parameter's name may be in any case. An id with encoded slashes is rejected, but the
// token is still read.
test.each([
  ["https://s.example/passwords/12/edit?reset_password_token=ab#x", "12", "ab"],
  ["https://s.example/passwords/12/edit?next=/a/b&Reset_Password_Token=ab", "12", "ab"],
  ["https://s.example/passwords/12%2F..%2F9/edit?reset_password_token=ab", null, "ab"],
  ["https://s.example/passwords/12/edit", "12", null],
  [undefined, null, null],
])("the reset link %s belongs to learner %p", (uri, userId, resetPasswordToken) => {
  expect(setResetPasswordUserInfo({ uri })).toEqual({ userId, resetPasswordToken });
});
