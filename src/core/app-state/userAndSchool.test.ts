/*
 * Runs the app against prepared replies and checks how the school configuration and the viewer's
 * location get into the state. Each test opens an app, lets fake time pass with `seconds` and then
 * reads selectors, request counts and the shared customer configuration. Replies and facts can be
 * changed while the app runs, and a second `openApp` with the first app's state stands for a
 * restart.
 */
import { getCustomerConfig, type SchoolConfigResponse, setCurrency } from "@/core/config";
import { fetchStatus, notifications } from "@/core/constants";
import { userLoginStatus } from "@/core/identity";
import { storage } from "@/core/storage";
import { openApp, seconds } from "./testing/openApp";

const SCHOOL = "/config/school_config";
const LOCATION = "/user_properties/fetch_properties";
/**
 * The cast is needed because the document has only the fields that these tests vary.
 */
const documentWith = (pricing_model: string, segment_enabled = false) =>
  ({ school_config: { school_id: 7, pricing_model, segment_enabled } }) as unknown as SchoolConfigResponse;
/**
 * The order of the flags is pricing model, theme, segment. The expected arrays below rely on it.
 */
const changesOf = ({ store }: ReturnType<typeof openApp>) => [
  store.selectIsPricingModelChanged(),
  store.selectIsThemeConfigChanged(),
  store.selectIsSegmentConfigChanged(),
];

beforeEach(() => {
  // Stored data would otherwise pass from one test to the next.
  storage.clearAll();
  for (const name of ["log", "info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
  jest.useFakeTimers({ now: Date.now() });
});
// The apps stay open after a test, so their remaining timers are removed here.
afterEach(() => jest.clearAllTimers());

test("a changed pricing model is reported until the app is reopened", async () => {
  const first = openApp({ [SCHOOL]: documentWith("one_time_payment") });
  await seconds(1);
  expect(changesOf(first)).toEqual([false, false, false]);

  first.replies[SCHOOL] = documentWith("combined_type");
  first.store.doDisableStorageConfigAlert();
  // The second pass fetches the same document again and finds no difference. The flag must still
  // be true, because the reducer combines the old flag with the new result.
  for (const _ of ["the change", "nothing new"]) {
    first.store.dispatch({ type: notifications.CLEAR_CACHE });
    await seconds(1);
    expect(changesOf(first)).toEqual([true, false, false]);
  }
  expect(getCustomerConfig().pricing_model).toBe("combined_type");

  // The restored state still contains the true flag and the dismissed alert. Starting clears the
  // flag but keeps the dismissal.
  const reopened = openApp({ ...first.replies }, first.store.getState().userAndSchoolData);
  expect(changesOf(reopened)).toEqual([false, false, false]);
  await seconds(1);
  expect(reopened.requestsTo(SCHOOL)).toBe(1);
  expect(changesOf(reopened)).toEqual([false, false, false]);
  expect(reopened.store.selectHasUserDismissedStorageConfigAlert()).toBe(true);
});

test.each(["the first", "the last"])(
  "only the response to the newest request is applied, even if it is %s to arrive",
  async (place) => {
    const learner = (studentId: number) => ({
      studentId,
      userLoginStatus: userLoginStatus.LOGGED_IN_VERIFIED,
    });
    // This first app provides a state in which `one_time_payment` is already known, so that
    // `combined_type` counts as a change later.
    const known = openApp({ [SCHOOL]: documentWith("one_time_payment") });
    await seconds(1);
    const answers: ((document: SchoolConfigResponse) => void)[] = [];
    const app = openApp({}, known.store.getState().userAndSchoolData);
    // Each lookup of the reply creates a new promise and saves its resolver, so the test can
    // answer the two requests in either order.
    Object.defineProperty(app.replies, SCHOOL, {
      enumerable: true,
      get: () => new Promise((resolve) => answers.push(resolve)),
    });
    await seconds(1);
    app.facts.learner = learner(101);
    // Resets the fetch status to idle while the first request is still pending, which leads to the
    // second request.
    app.store.dispatch({ type: notifications.CLEAR_CACHE });
    await seconds(1);
    const [old, newest] = answers;
    // Only the old answer enables segments. If it were applied, the third flag and
    // `segment_enabled` would show it.
    const both = [
      () => newest(documentWith("combined_type")),
      () => old(documentWith("combined_type", true)),
    ];
    // For "the last", the reversed array sends the old answer first and the newest one after it.
    for (const answer of place === "the first" ? both : both.reverse()) {
      answer();
      await seconds(1);
    }
    expect([answers.length, changesOf(app)]).toEqual([2, [true, false, false]]);
    expect(getCustomerConfig().segment_enabled).toBe(false);
  },
);

test("the configuration is refetched when the connection is good and a school's screen is open", async () => {
  const app = openApp({ [SCHOOL]: documentWith("combined_type") });
  // Each of the next three waits leaves one condition of the reactor unmet: a good connection, a
  // screen other than the startup screen, and any screen at all.
  Object.assign(app.facts, { isGood: false });
  await seconds(15);
  Object.assign(app.facts, { isGood: true, screen: "pellumoStartUpScreen" });
  await seconds(15);
  Object.assign(app.facts, { screen: null });
  await seconds(15);
  expect(app.requestsTo(SCHOOL)).toBe(0);
  Object.assign(app.facts, { screen: "store" });
  await seconds(15);
  expect(app.requestsTo(SCHOOL)).toBe(1);
});

test.each(["down", "<html>Sign in to the Wi-Fi</html>", null])(
  "the response %j ends all fetches, and the default location is used",
  async (answer) => {
    const app = openApp({ [SCHOOL]: answer, [LOCATION]: answer, "/app_versions/7": answer });
    // A minute leaves time for unwanted repetitions, so the counts of 1 below show that such an
    // answer is final.
    await seconds(60);
    const { userAndSchoolData, sessionBundle, appConfigBundle } = app.store.getState();
    const states = [userAndSchoolData.schoolConfigData, sessionBundle, appConfigBundle];
    expect(states.map((state) => state.fetchStatus)).toEqual(Array(3).fill(fetchStatus.FAILED));
    expect([SCHOOL, LOCATION, "/app_versions/7"].map(app.requestsTo)).toEqual([1, 1, 1]);
    expect(app.store.selectViewerLocation()).toBe(1);

    app.replies[SCHOOL] = documentWith("combined_type");
    // A failed fetch is not idle, so the reactor leaves it alone. Clearing the cache makes it idle
    // again.
    app.store.dispatch({ type: notifications.CLEAR_CACHE });
    await seconds(1);
    expect(app.store.selectSchoolConfigData().fetchStatus).toBe(fetchStatus.SUCCESS);
  },
);

test("views that render a new location already use its currency, and a response without a currency keeps the old one", async () => {
  const app = openApp({ [LOCATION]: { location_properties: { currency: 32, vl: 5 } } });
  let seen: unknown;
  app.store.subscribe(() => {
    // Keeps the currency from the first notification at which a location is known. Setting the
    // currency only after the reducers had run would be too late for this check.
    if (app.store.selectViewerLocation() && !seen) seen = getCustomerConfig().CURRENCY;
  });
  await seconds(1);
  expect([seen, app.store.selectViewerLocation()]).toEqual([32, 5]);

  // A location code of 0 counts as missing and becomes the default 1, while the absent currency
  // leaves 32 in place.
  app.replies[LOCATION] = { location_properties: { vl: 0 } };
  app.store.dispatch({ type: notifications.USER_SIGNEDOUT });
  await seconds(1);
  expect(app.store.selectSchoolConfigData()).toMatchObject({ vl: 1, currency: 32 });
  expect(getCustomerConfig().CURRENCY).toBe(32);
});

test("the default location is used until a slow response arrives", async () => {
  let answer = (_found: object) => {};
  const coming = new Promise((resolve) => (answer = resolve));
  const app = openApp({ [LOCATION]: coming });
  await seconds(3);
  expect(app.store.selectViewerLocation()).toBeUndefined();
  // After 3 seconds the location is still open, and after 6 the default has been set. The request
  // itself goes on, so its late answer can still replace the default.
  await seconds(3);
  expect(app.store.selectViewerLocation()).toBe(1);
  answer({ location_properties: { currency: 32, vl: 5 } });
  await seconds(1);
  expect([app.store.selectViewerLocation(), getCustomerConfig().CURRENCY]).toEqual([5, 32]);
});

test("the last known location is used after the next start until a new one arrives", async () => {
  const found = (currency: number, vl: number) => ({ [LOCATION]: { location_properties: { currency, vl } } });
  const first = openApp(found(32, 5));
  await seconds(1);
  const stored = first.store.getState().userAndSchoolData;
  // The customer configuration is shared by both apps. Changing it here proves that reopening sets
  // the currency to 32 again.
  setCurrency(1);

  const reopened = openApp({ [LOCATION]: "down" }, stored);
  // No time has passed yet, so these values can only come from the stored state.
  expect([reopened.store.selectViewerLocation(), getCustomerConfig().CURRENCY]).toEqual([5, 32]);
  await seconds(1);
  // The failed request keeps the known location 5, because the default is used only if there is
  // none.
  expect(reopened.store.selectViewerLocation()).toBe(5);

  Object.assign(reopened.replies, found(2, 1));
  // A better reply alone changes nothing. The read is repeated only after the network is reported
  // as returned.
  await seconds(30);
  expect(reopened.requestsTo(LOCATION)).toBe(1);
  Object.assign(reopened.facts, { networkReturnedAt: Date.now() });
  await seconds(15);
  expect(reopened.requestsTo(LOCATION)).toBe(2);
  expect([reopened.store.selectViewerLocation(), getCustomerConfig().CURRENCY]).toEqual([1, 2]);
});
