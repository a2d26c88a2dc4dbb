/*
 * Tests the token registration through a real store with the clock and persistence bundles, while
 * the learner and the server are simulated. Each test changes the shared notificationData or the
 * simulated learner, navigates, and then looks at the requests that were sent. Storage is cleared
 * only between tests, so opening a second app within one test acts as a restart with the saved
 * data. Time is faked, and each step has to settle before its result can be checked.
 */
import { notifications } from "@/core/constants";
import { navigated, signedIn } from "@/core/constants/testing/told";
import { persistBundle } from "@/core/persist";
import { storage } from "@/core/storage";
import { type Action, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { device } from "@/platform/device";
import { notificationData } from "../notificationData";
import { deeplinkPushBundle } from "./deeplinkPushBundle";

const VISITOR = { id: 0, email: null as string | null, isLoggedIn: false, isPending: false };
const MAYA = { id: 101, email: "maya@school.test", isLoggedIn: true, isPending: false };

/** Simulates a running app with its store and a mocked server. The test decides when the server responds. */
function openApp(learner = VISITOR) {
  // The test changes this object while the app runs. The selectors below read it at each call, so
  // they see the change.
  const app = { learner, isHolding: false, isDown: false };
  const sent: { path: string; body: Record<string, unknown>; answer: () => void }[] = [];
  const post = (url: string, body: Record<string, unknown>) =>
    new Promise((resolve, reject) => {
      const failure = { error: { errorCode: 500, errorMessage: "Down" } };
      // The outcome is fixed when the request is sent. Changing isDown later doesn't affect a
      // request that is still held.
      const answer = app.isDown ? () => reject(failure) : () => resolve({ response: { message: "ok" } });
      // Drops everything up to "/v4", so an address ending in "/v4/pushes" is recorded as
      // "/pushes". The request is recorded before it is answered, so held requests can be checked
      // too.
      sent.push({ path: url.replace(/^.*\/v4/, ""), body, answer });
      if (!app.isHolding) answer();
    });
  const neighbours = {
    name: "neighbours",
    // Returns the current learner for whichever action arrives, so a replaced learner reaches the
    // store's state with the next dispatch.
    getReducer: () => () => app.learner,
    getLearner: ({ id }: typeof VISITOR) => id,
    getExtraArgs: () => ({ httpApi: { post } }),
    selectSharedIsUserLoggedIn: () => app.learner.isLoggedIn,
    selectSharedIsUserVerificationPending: () => app.learner.isPending,
    selectSharedUserEmail: () => app.learner.email,
    selectSharedUserId: () => app.learner.id,
  } as unknown as Bundle;
  const store = composeStore([neighbours, appTimeBundle, deeplinkPushBundle, persistBundle]);
  // Advancing the timers asynchronously also lets pending promises continue, which the chain of
  // device id, request and dispatch needs.
  const settle = () => jest.advanceTimersByTimeAsync(50);
  const tell = (action: Action) => {
    store.dispatch(action);
    return settle();
  };
  return {
    store,
    sent,
    app,
    settle,
    /** The sent requests, each as "path token". */
    requests: () => sent.map(({ path, body }) => `${path} ${body.reg_id ?? body.reg_token}`),
    navigate: (params = {}) => tell(navigated("", { params })),
    become(next: typeof VISITOR) {
      // Has to be set before the dispatch, so that the reactors already see the new learner when
      // the action arrives.
      app.learner = next;
      return tell(next.isLoggedIn ? signedIn(next.id) : { type: notifications.USER_SIGNEDOUT });
    },
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  storage.clearAll();
  // The object is shared by the whole module, so each test has to start from the same permission
  // and token.
  Object.assign(notificationData, { hasNotificationPermissions: true, fcmToken: "T1" });
  jest.spyOn(device, "getUniqueId").mockResolvedValue("phone-1");
  jest.spyOn(console, "log").mockImplementation();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test("a device is registered once for a visitor and once for a learner, and not again after a restart", async () => {
  const first = openApp();
  await first.navigate();
  await first.navigate();
  // Signing in clears the registered token, so T1 differs from it again and is sent to the
  // learner's endpoint.
  await first.become(MAYA);
  await first.navigate();
  await first.navigate();
  expect(first.sent.map(({ path, body }) => [path, body])).toEqual([
    ["/app_install", { school_id: expect.anything(), device_id: "phone-1", device_type: 1, reg_token: "T1" }],
    [
      "/pushes",
      {
        user_id: 101,
        email: "maya@school.test",
        reg_id: "T1",
        school_id: expect.anything(),
        device_id: "phone-1",
        device_type: 1,
      },
    ],
  ]);

  // At the start, the push client doesn't know the token yet. This must not look like a revoked permission.
  Object.assign(notificationData, { hasNotificationPermissions: null, fcmToken: null });
  // Uses the storage that the first app has filled, so T1 is restored as the registered token.
  const second = openApp(MAYA);
  await second.navigate();
  Object.assign(notificationData, { hasNotificationPermissions: true, fcmToken: "T1" });
  await second.navigate();
  expect(second.sent).toEqual([]);
  // T2 differs from the restored T1, so exactly one request is expected.
  notificationData.fcmToken = "T2";
  await second.navigate();
  expect(second.requests()).toEqual(["/pushes T2"]);
});

test("navigating during a pending registration doesn't repeat it", async () => {
  const { app, sent, navigate, settle, store, requests } = openApp();
  app.isHolding = true;
  await navigate();
  // This navigation sets deepLinkPushState back to IDLE, so only the pending requestId prevents a
  // second request.
  await navigate();
  expect(requests()).toEqual(["/app_install T1"]);
  sent[0].answer();
  await settle();
  await navigate();
  expect(requests()).toEqual(["/app_install T1"]);
  expect(store.selectRegisteredFcmToken()).toBe("T1");
});

test("a visitor's registration that is completed after signing in doesn't count for the learner", async () => {
  const { app, sent, navigate, become, settle, store, requests } = openApp();
  app.isHolding = true;
  await navigate();
  // Resets requestId to null, so the visitor's late answer no longer matches and is dropped.
  await become(MAYA);
  sent[0].answer();
  await settle();
  expect(store.selectRegisteredFcmToken()).toBeNull();
  // The state is still REGISTERING_FCM_TOKEN after the sign-in. The navigation sets it to IDLE,
  // and only then is the learner's registration sent.
  await navigate();
  expect(requests()).toEqual(["/app_install T1", "/pushes T1"]);
});

test("a failed registration is retried once at the next navigation, also while an address is unconfirmed", async () => {
  const { app, navigate, store, requests } = openApp({ ...MAYA, isLoggedIn: false, isPending: true });
  app.isDown = true;
  await navigate();
  // Time alone must not cause a retry: the failure flag blocks it until a navigation clears the
  // flag.
  await jest.advanceTimersByTimeAsync(30_000);
  expect([requests(), store.selectIsFcmRegistrationFailed()]).toEqual([["/pushes T1"], true]);
  expect(store.selectDeeplinkPushErrorMessage()).toBe("Down");
  app.isDown = false;
  await navigate();
  // The retry has succeeded by now, so this second navigation must not send anything.
  await navigate();
  expect([requests(), store.selectIsFcmRegistrationFailed()]).toEqual([["/pushes T1", "/pushes T1"], false]);
});

test("revoking the permission removes the token once, and granting it registers the token again", async () => {
  const { navigate, requests } = openApp();
  await navigate();
  notificationData.hasNotificationPermissions = false;
  // The first round sends "" and stores it as the registered token. In the other two, "" equals
  // "", so nothing is sent.
  for (let move = 0; move < 3; move += 1) await navigate();
  // The second entry ends with a space because its token is "".
  expect(requests()).toEqual(["/app_install T1", "/app_install "]);
  notificationData.hasNotificationPermissions = true;
  await navigate();
  expect(requests()[2]).toBe("/app_install T1");
});

test("nothing is sent if notifications were never permitted", async () => {
  // No token on the device and none registered both count as "", so there is no difference to
  // send.
  Object.assign(notificationData, { hasNotificationPermissions: false, fcmToken: null });
  const { navigate, store, sent } = openApp();
  await navigate({ navigateUrl: "https://school.test/learn/a" });
  expect(store.selectNavigateUrl()).toBe("https://school.test/learn/a");
  // Without a navigateUrl in its params, a navigation overwrites the previous link with undefined.
  await navigate();
  expect([store.selectNavigateUrl(), sent]).toEqual([undefined, []]);
});
