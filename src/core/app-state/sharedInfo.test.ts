/*
 * Tests the selectors that share learner data with other features, each on a store with a made-up
 * learner. `openFor` puts the learner into the facts and dispatches an action, because the store
 * takes over changed facts only when its reducers run. The tables pair inputs with expected
 * results, so a further case is one more row.
 */
import { setSchoolConfigData } from "@/core/config";
import { userLoginStatus, userLoginType } from "@/core/identity";
import { openApp } from "./testing/openApp";

function openFor(learner: Record<string, unknown>) {
  const app = openApp({});
  // Replaces the whole record, so fields that a test doesn't name are undefined, including
  // `studentId`.
  Object.assign(app.facts, { learner });
  app.store.dispatch({ type: "APP_IDLE" });
  return app.store;
}

beforeEach(() => {
  // The settings that can't be parsed make the selector log a message, which would clutter the
  // test output.
  jest.spyOn(console, "log").mockImplementation();
  jest.useFakeTimers();
});
afterEach(() => jest.clearAllTimers());

test.each([
  ["NOT_LOGGED_IN", false, false, false],
  ["LOGGED_IN_MOBILE_VERIFICATION_PENDING", false, true, true],
  ["LOGGED_IN_EMAIL_VERIFICATION_PENDING", false, true, true],
  ["LOGGED_IN_VERIFIED", true, false, true],
  ["LOGGED_IN_EMAIL_OTP_VERIFICATION_PENDING", false, false, true],
  ["SIGNUP_TO_PAY_INPROGRESS", true, false, true],
] as const)("%s: signed in %s, verification pending %s, profile pending %s", (status, ...expected) => {
  // The profile builder is on and no profile is filled in, so the third expected value depends on
  // the status alone.
  const store = openFor({ userLoginStatus: userLoginStatus[status], isProfileBuilderEnabled: 1 });
  expect([
    store.selectSharedIsUserLoggedIn(),
    store.selectSharedIsUserVerificationPending(),
    store.selectSharedIsProfileBuildPending(),
  ]).toEqual(expected);
});

// A choice is pending only if segments are on, the settings allow it and the learner has none. The
// text "null" and broken JSON both count as not allowed.
test.each([
  [true, '{"allow_learner_selection":true}', null, true],
  [true, '{"allow_learner_selection":true}', 6, false],
  [false, '{"allow_learner_selection":true}', null, false],
  [true, "null", null, false],
  [true, "{broken", null, false],
  [true, null, null, false],
])("segments on: %s, with settings %s, learner's segment %s: choice pending %s", (...row) => {
  const [segment_enabled, learner_segment, segmentId, isPending] = row;
  const schoolData = { school_id: 7, segment_enabled, learner_segment };
  // The selector reads these settings from the school config and not from the store's state, so
  // they are set before the store is opened.
  setSchoolConfigData({ schoolData } as Parameters<typeof setSchoolConfigData>[0]);
  const store = openFor({ userLoginStatus: userLoginStatus.LOGGED_IN_VERIFIED, segmentId });
  expect(store.selectSegmentSelectionPending()).toBe(isPending);
});

test.each([
  ["https://cdn.test/a.png", "https://cdn.test/a.png"],
  ["http://cdn.test/a.png", null],
  ["/a.png", null],
  [undefined, null],
])("the photo %s is shown as %s", (profilePhoto, shown) => {
  expect(openFor({ profilePhoto }).selectSharedUserInfo().profilePhoto).toBe(shown);
});

test("a GitHub sign-in does not count as social, and download selectors return undefined without a download state", () => {
  const store = openFor({ userLoginType: userLoginType.GITHUB_LOGIN });
  expect(store.selectSharedIsSocialLogin()).toBe(false);
  expect(store.selectSharedIsFileScanCompleted()).toBeUndefined();
});
