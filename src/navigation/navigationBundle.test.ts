import { notifications, USER_SIGN_IN_VALIDITY_PERIOD } from "@/core/constants";
import { persistBundle } from "@/core/persist";
import { storage } from "@/core/storage";
import { type Bundle, composeStore } from "@/core/store";
import { navigationBundle } from "./navigationBundle";

const platform = { isWebPlatformBasedApp: false };
jest.mock("@/core/utils", () =>
  Object.defineProperty({ ...jest.requireActual("@/core/utils") }, "isWebPlatformBasedApp", {
    // A getter, so that a test can switch between app and website after the modules have loaded. A
    // plain value would be fixed when the mock is created.
    get: () => platform.isWebPlatformBasedApp,
  }),
);

const log = jest.spyOn(console, "log").mockImplementation();
beforeEach(() => {
  storage.clearAll();
  log.mockClear();
  platform.isWebPlatformBasedApp = false;
});

function openApp() {
  const types: string[] = [];
  const learner = {
    name: "authenticationData",
    // Returns the same token for every action, so the state doesn't show a sign-out. The tests
    // look for the action's type instead.
    getReducer: () => () => ({ authToken: "t" }),
    getMiddleware:
      () => () => (next: (action: { type: string }) => unknown) => (action: { type: string }) => {
        types.push(action.type);
        return next(action);
      },
  } as unknown as Bundle;
  return { store: composeStore([learner, navigationBundle(), persistBundle]), types };
}

test("a new screen replaces all data of the previous one, and its own parameters can be read separately", () => {
  const { store } = openApp();
  expect([store.selectNavigationCurrentScreen(), store.selectNavigationParams()]).toEqual([null, {}]);
  store.doSendNavChangeEvent("lessonPlayer", "home", 5, { lessonId: 12 }, false, true);
  store.doSendSubNavChangeEvent(2, { courseId: 7 });
  expect(store.selectNavigationData()).toMatchObject({ lessonId: 12, courseId: 7, currentSubScreen: 2 });
  expect(store.selectNavigationParams()).toEqual({ lessonId: 12 });
  store.doSendNavChangeEvent("home", "lessonPlayer", 6, {});
  expect(store.selectNavigationData()).toEqual({
    currentScreen: "home",
    prevScreen: "lessonPlayer",
    isForwardNavigation: false,
    navigationId: 6,
    navigationParams: {},
  });
});

test("a link's query can't overwrite the navigator's data, and its tokens are not logged", () => {
  const { store } = openApp();
  const params = { currentScreen: "checkout", navigationId: 1, reset_password_token: "secret" };
  store.doSendNavChangeEvent("resetPassword", "", 7, params);
  const further = { prevScreen: "checkout", navigationId: 1 };
  store.doSendSubNavChangeEvent(1, further);
  expect(store.selectNavigationData()).toMatchObject({
    currentScreen: "resetPassword",
    prevScreen: "",
    navigationId: 7,
  });
  expect(store.selectNavigationParams()).toEqual(params);
  expect(JSON.stringify(log.mock.calls)).not.toContain("secret");
});

test("learners are signed out one day after signing in, but only on the school's website", async () => {
  const clock = jest.spyOn(Date, "now");
  const report = async ({ store, types }: ReturnType<typeof openApp>, now: number) => {
    clock.mockReturnValue(now);
    store.doSendNavChangeEvent("home", null, now, {});
    // The sign-in check runs on after the action method has returned, so its promises need time to
    // finish before the types are read.
    await new Promise(setImmediate);
    // `splice(0)` also empties the list, so each report only sees its own actions.
    return types.splice(0).includes(notifications.USER_SIGNEDOUT);
  };
  const app = openApp();
  expect(await report(app, 1)).toBe(false);
  expect(storage.getAllKeys()).toEqual([]);
  platform.isWebPlatformBasedApp = true;
  expect(await report(app, 10)).toBe(false);
  // The period counts from the first report on the website, at 10, and not from the one at 1 in
  // the app. This report comes one millisecond before the end, and the next one, exactly at the
  // end, signs the learner out.
  expect(await report(app, 9 + USER_SIGN_IN_VALIDITY_PERIOD)).toBe(false);
  expect(await report(app, 10 + USER_SIGN_IN_VALIDITY_PERIOD)).toBe(true);
  expect(await report(app, 11 + USER_SIGN_IN_VALIDITY_PERIOD)).toBe(false);
  clock.mockRestore();
});
