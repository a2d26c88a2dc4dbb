/*
 * Checks how the store is created, restored and kept running, with a fresh copy of the module for
 * each simulated process. Tests write records to the shared storage first, then call `start` and
 * `getKvoStore`, which reads them synchronously. Crash reports and restarts are spied on, so their
 * calls show what the module decided. Timers are fake and don't fire by themselves, which lets a
 * test hold back deferred work.
 */
import { persist, storage } from "@/core/storage";
import { APP_IDLE } from "@/core/store";
import { crash } from "@/platform/crash";
import { updates } from "@/platform/updates";
import type * as Stores from "./kvoStore";

jest.mock("@/platform/network", () => {
  const state = { type: "none", isConnected: false };
  return { network: { getState: async () => state, subscribe: () => () => undefined } };
});

const learner = { authToken: "token", studentId: 5, userLoginStatus: 3, userEmail: "a@b.test" };

/** Simulates the start of a new process. The module keeps one store per process, so it is loaded again. */
const start = (): typeof Stores => {
  let stores: typeof Stores | undefined;
  jest.isolateModules(() => {
    // These belong to the device, so all simulated processes share them.
    jest.doMock("@/platform/crash", () => ({ crash }));
    // The isolated module would otherwise get its own copy, and the spy on `restart` would see no
    // calls.
    jest.doMock("@/platform/updates", () => ({ updates }));
    jest.doMock("@/core/storage", () => ({ ...jest.requireActual("@/core/storage"), persist, storage }));
    // Required only after the mocks are registered, since they don't affect modules that are
    // already loaded.
    stores = require("./kvoStore");
  });
  return stores as typeof Stores;
};

const tag = jest.spyOn(crash, "setUser").mockImplementation();
const restart = jest.spyOn(updates, "restart").mockResolvedValue();
beforeEach(() => {
  storage.clearAll();
  // Clears the recorded calls but keeps the mocked implementation.
  tag.mockClear();
  restart.mockClear();
  jest.spyOn(crash, "isStarted").mockReturnValue(true);
  for (const name of ["log", "info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
  jest.useFakeTimers();
});

test("a learner is signed in from the first state on, and each process has only one store", () => {
  persist.setValue("authenticationData:auth", learner, 52);
  const { getKvoStore } = start();
  const store = getKvoStore();
  expect(store.selectSharedIsUserLoggedIn()).toBe(true);
  // The learner has no `studentName`, so the e-mail address is also used as the name.
  expect(tag.mock.calls).toEqual([["5", "a@b.test", "a@b.test"]]);
  storage.clearAll();
  expect(getKvoStore()).toBe(store);
});

test("a session that another release has stored is ignored", () => {
  persist.setValue("authenticationData:auth", learner, 51);
  expect(start().getKvoStore().selectSharedIsUserLoggedIn()).toBe(false);
  expect(tag).not.toHaveBeenCalled();
  // Reading with a different version also removes the record.
  expect(storage.getAllKeys()).not.toContain("authenticationData:auth");
});

const visitor = { userLoginStatus: 0 };
const paying = { userLoginStatus: 5, realUserLoginStatus: 3 };
const unconfirmed = { userLoginStatus: 5, realUserLoginStatus: 1 };

// The tab restarts only if the confirmed tokens differ. In the third row both sessions yield
// "token", because `realUserLoginStatus` counts during a payment. In the last row neither side has
// a confirmed token, so the pending confirmation isn't interrupted.
test.each([
  ["restarts", "another learner signs in to pay", learner, { ...learner, ...paying, authToken: "other" }],
  ["restarts", "the learner signs out", { ...learner, ...paying }, visitor],
  ["goes on", "the learner's purchase ends", { ...learner, ...paying }, learner],
  [
    "goes on",
    "a visitor signs in to pay and has to confirm a number",
    visitor,
    { ...learner, ...unconfirmed },
  ],
])("a browser tab %s when in another tab %s", (outcome, _, own, stored) => {
  const watch = jest.spyOn(storage, "watchOtherTabs");
  persist.setValue("authenticationData:auth", own, 52);
  start().getKvoStore();
  persist.setValue("authenticationData:auth", stored, 52);
  // Calls the listener as if another tab had written the record. The store in this tab still holds
  // the session that it started with.
  watch.mock.lastCall?.[1]();
  expect(restart).toHaveBeenCalledTimes(outcome === "restarts" ? 1 : 0);
});

test("reactors run for a change just before the app goes to the background, and for all later ones", () => {
  // On Android, no timers fire after `onHostPause` (see `JavaTimerManager.kt`), but idle callbacks still run.
  const idle: (() => void)[] = [];
  const runIdle = () => {
    // Empties the queue before running it, so callbacks that are added meanwhile wait for the next
    // call.
    for (const run of idle.splice(0)) run();
  };
  jest.spyOn(globalThis, "requestIdleCallback").mockImplementation((run) => idle.push(run as () => void));
  let phase = "active";
  let leave = () => {};
  const subscribe = (listener: () => void) => (leave = listener);
  jest.doMock("@/platform/app-state", () => ({ appState: { getPhase: () => phase, subscribe } }));
  const store = start().getKvoStore();
  const reactToAll = jest.fn();
  // The app is still active, so the reactor is deferred with a timer that never fires in this
  // test. Only the rescheduling in `leave` can get it to run.
  store.join([{ name: "later", reactToAll }]);
  phase = "background";
  leave();
  runIdle();
  expect(reactToAll).toHaveBeenCalledTimes(1);
  // Changes the time without firing timers, so that the action leads to a new state.
  jest.setSystemTime(Date.now() + 1);
  store.dispatch({ type: APP_IDLE });
  runIdle();
  expect(reactToAll).toHaveBeenCalledTimes(2);
  jest.dontMock("@/platform/app-state");
});

test("if stored records break the store, it is created without them", () => {
  persist.setValue("authenticationData:auth", learner, 52);
  jest.doMock("./bundles", () => ({
    firstBundles: ({ authenticationData }: { authenticationData?: object }) => {
      // Fails only with a stored session, so the second attempt without records succeeds.
      if (authenticationData) throw new Error("broken");
      return [{ name: "appTime", getReducer: () => () => 1, selectAppTime: () => 1 }];
    },
  }));
  expect(start().getKvoStore().selectAppTime()).toBe(1);
  expect(console.log).toHaveBeenCalledWith(
    "Fatal Error: Exception when creating store: ",
    expect.objectContaining({ message: "broken" }),
  );
});
