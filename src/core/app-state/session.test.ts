/*
 * Drives a whole app with simulated replies and a fake clock, to check when sessions begin, when
 * the location is fetched, and how the learner's type and the visitor id are chosen. Tests change
 * the clock, the app's `facts` or its activity, let time pass with `seconds`, and then read
 * selectors or count dispatched actions and requests. Storage is emptied before each test but not
 * between two apps opened in the same test, so a later app starts with what an earlier one has
 * stored.
 */
import { appConfigApiActions, notifications, USER_ACTIVATION_TYPE } from "@/core/constants";
import { navigated, signedIn } from "@/core/constants/testing/told";
import { userLoginStatus } from "@/core/identity";
import { storage } from "@/core/storage";
import { atStart, openApp, seconds } from "./testing/openApp";

const LOCATION = "/user_properties/fetch_properties";
const { CREATE_NEW_SESSION_ID, UPDATE_USER_ACTIVATION_TYPE, UPDATE_NEW_VISITOR_ID } = appConfigApiActions;
const { PAID, TRIAL, FREE, VISITOR } = USER_ACTIVATION_TYPE;
/**
 * Durations are in seconds, as `seconds` and `goAway` expect them. Two hours are 7200, which
 * `goAway` multiplies by 1000 for the clock.
 */
const HOURS = 3600;
const MINUTES = 60;

const replyFor = (enrollment_status?: number) => ({
  [LOCATION]: {
    location_properties: { city: "", postal_code: "AB 1" },
    user_properties: { enrollment_status },
  },
});

/** Opens an app in the foreground, which reports activity every ten seconds. */
async function openUsedApp(replies: Record<string, unknown> = replyFor()) {
  const app = openApp(replies);
  await seconds(2);
  let heartbeat: ReturnType<typeof setInterval> | undefined;
  const come = () => {
    heartbeat = setInterval(() => app.store.doNotifyUserActiveState(true), 10_000);
  };
  /** Moves the app to the background for `time` seconds, in which the phone pauses the app's timers. */
  const goAway = async (time: number) => {
    // Everything up to the first `await` runs as soon as `goAway` is called. A test that doesn't
    // await it at once can therefore dispatch an action when the app is already inactive but the
    // clock has not jumped yet.
    app.store.doUpdateUserInactivity(false);
    clearInterval(heartbeat);
    await seconds(2);
    // Setting the system time fires no timers, unlike letting the same time pass with `seconds`.
    // The app's own timers thus find a gap in the clock, as after a pause.
    jest.setSystemTime(Date.now() + time * 1000);
    come();
  };
  come();
  return { ...app, goAway, sessions: () => app.countOf(CREATE_NEW_SESSION_ID) };
}

beforeEach(() => {
  storage.clearAll();
  for (const name of ["log", "info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
  jest.useFakeTimers({ now: 1_800_000_000_000 });
});
// `openUsedApp` leaves its last heartbeat running, and a test may open several apps, so their
// intervals are removed here.
afterEach(() => jest.clearAllTimers());

test("the first start creates one session, fetches its location once and stores the learner's type", async () => {
  const app = await openUsedApp();
  expect([app.sessions(), app.requestsTo(LOCATION)]).toEqual([1, 1]);
  expect(app.countOf(appConfigApiActions.UPDATE_USER_ACTIVATION_TYPE_FROM_PERSIST)).toBe(1);
  expect(JSON.parse(storage.getString("@userAndSchool/tavoUATkey") ?? "")).toMatchObject({
    data: VISITOR,
    version: 0,
  });

  // This app starts with the stored type VISITOR, and the reply changes it to PAID, which leads to
  // a second session but not to a second request. The third app already finds PAID in storage and
  // needs only one session.
  const paid = await openUsedApp(replyFor(PAID));
  expect([paid.sessions(), paid.requestsTo(LOCATION)]).toEqual([2, 1]);
  expect((await openUsedApp(replyFor(PAID))).sessions()).toBe(1);
});

describe("a new session", () => {
  test("starts after two hours of absence", async () => {
    const app = await openUsedApp();
    await app.goAway(2 * HOURS);
    app.store.doUpdateUserInactivity(true);
    await seconds(30 * MINUTES);
    expect(app.sessions()).toBe(2);
  });

  test("starts after two hours of absence, even if a late response has woken the app", async () => {
    const app = await openUsedApp();
    const away = app.goAway(2 * HOURS);
    // Dispatched while `goAway` is still waiting, so the app is woken after it became inactive and
    // before the two hours have passed.
    app.store.dispatch({ type: notifications.CONTINUE_REACTOR });
    await away;
    await seconds(30 * MINUTES);
    expect(app.sessions()).toBe(2);
  });

  test.each(["a touch", "a screen's action"])(
    "does not start while the learner is active again after a short break that ended with %s",
    async (wake) => {
      const app = await openUsedApp();
      await app.goAway(10 * MINUTES);
      if (wake === "a touch") app.store.doUpdateUserInactivity(true);
      else app.store.dispatch(navigated());
      await seconds(60 * MINUTES);
      expect(app.store.selectSharedIsUserIsActive()).toBe(true);
      expect(app.sessions()).toBe(1);
    },
  );

  test("starts with a sign-in, even within the same second as the last session", async () => {
    const app = await openUsedApp();
    const before = app.store.selectSessionInfoCurrentSessionId() as number;
    // Session ids are times in seconds. Setting the clock back to the second of the current
    // session would produce the same id again, so the new one has to be raised by one.
    jest.setSystemTime(before * 1000);
    app.store.dispatch(signedIn(5));
    await seconds(1);
    expect(app.store.selectSessionInfoCurrentSessionId()).toBe(before + 1);
    expect(app.requestsTo(LOCATION)).toBe(2);
  });
});

test("background actions don't make an inactive learner active", async () => {
  const { store } = await openUsedApp();
  await seconds(1);
  store.doUpdateUserInactivity(false);
  for (const type of ["APP_IDLE", "@network/goodSpeed"] as const) store.dispatch({ type });
  // This is the call that the heartbeat in `openUsedApp` makes. It doesn't end inactivity, which
  // is why the tests above wake the app with a touch or a screen's action.
  store.doNotifyUserActiveState(true);
  expect(store.selectIsUserActive()).toBe(false);
});

test("pages that are rendered on a server create no session", async () => {
  // The app has to be opened after this replacement and before `restore`, because the missing
  // `window` is what makes it behave as on a server.
  const window = jest.replaceProperty(globalThis, "window", undefined as never);
  const app = openApp(replyFor());
  await seconds(30);
  expect([CREATE_NEW_SESSION_ID, UPDATE_NEW_VISITOR_ID].map(app.countOf)).toEqual([0, 0]);
  window.restore();
});

test("the location is fetched again three minutes after a failure", async () => {
  const app = await openUsedApp({ [LOCATION]: "down" });
  expect(app.store.selectSessionInfoError()).toEqual({ errorCode: 600, errorMessage: "No network" });
  // By now 172 seconds have passed since the start, just short of the three minutes. The next 20
  // seconds lead to 192, past the time of the repeated request.
  await seconds(170);
  expect(app.requestsTo(LOCATION)).toBe(1);
  await seconds(20);
  expect(app.requestsTo(LOCATION)).toBe(2);
});

// Each row has the type before, the flags of the course details, and the type after. PAID wins if
// both flags are set, a paid learner doesn't fall back to TRIAL, and missing flags change nothing.
test.each([
  [FREE, { isTrialUser: true }, TRIAL],
  [TRIAL, { isPaidUser: true, isTrialUser: true }, PAID],
  [PAID, { isTrialUser: true }, PAID],
  [FREE, {}, FREE],
  [FREE, undefined, FREE],
])("a learner of type %i with the course details %j becomes type %i", async (before, flags, after) => {
  const app = await openUsedApp(replyFor(before));
  // Counted only now, because opening the app may already have created a second session when the
  // reply changed the stored type. The difference below covers just the update.
  const sessions = app.sessions();
  app.store.dispatch({ type: UPDATE_USER_ACTIVATION_TYPE, data: flags });
  await seconds(1);
  expect(app.store.selectCurrentSessionUserDetails()?.userActivationType).toBe(after);
  expect(app.sessions() - sessions).toBe(before === after ? 0 : 1);
  expect(JSON.parse(storage.getString("@userAndSchool/tavoUATkey") ?? "").data).toBe(after);
});

// Each row ends with the expected id and the number of updates. Without a usable notification, the
// id is the start time in seconds: 1,800,000,000,000 ms become 1,800,000,000. "x1" and "0" don't
// count as ids, and a learner's own id, here 9, takes precedence over the notification's 81.
test.each([
  ["no notification", 0, [{}, {}], 1_800_000_000, 1],
  [
    "several notifications, of which only the first one is used",
    0,
    [{ push_tempId: "81" }, { push_tempId: "82" }],
    81,
    2,
  ],
  ["a notification without a number", 0, [{ push_tempId: "x1" }, { push_tempId: "0" }], 1_800_000_000, 1],
  ["a notification to a learner", 9, [{ push_tempId: "81" }, {}], 9, 2],
])("the visitor id with %s", async (_case, studentId, routes, expected, updates) => {
  const app = openApp(replyFor());
  Object.assign(app.facts, { learner: { ...app.facts.learner, studentId } });
  await seconds(0);
  for (const params of routes) {
    app.facts.params = params;
    app.store.dispatch(navigated());
    await seconds(20);
  }
  expect(app.store.selectCurrentVisitorId()).toBe(expected);
  expect(app.countOf(UPDATE_NEW_VISITOR_ID)).toBe(updates);
});

test("a visitor does not get the id of the previous learner", async () => {
  const app = openApp(replyFor());
  const setLearner = (learner: object) => {
    app.facts.learner = { ...app.facts.learner, ...learner };
    // The same action is dispatched for both changes, even when the learner signs in. Only the
    // changed facts decide which id follows.
    app.store.dispatch({ type: notifications.USER_SIGNEDOUT });
    return seconds(2);
  };
  await setLearner({ studentId: 9, userLoginStatus: userLoginStatus.LOGGED_IN_VERIFIED });
  expect(app.store.selectCurrentVisitorId()).toBe(9);
  await setLearner(atStart.learner);
  // Any new id based on the clock is far greater than 9, so this fails if the learner's id is
  // kept.
  expect(app.store.selectCurrentVisitorId()).toBeGreaterThan(9);
});
