/*
 * Tests that a stored route outlasts a restart and is dropped once it has been reached. Each call
 * of open composes a new store on the same storage, which plays the part of a restart. The store
 * begins the restore by itself, so settle has to run before the restored state is checked.
 */
import { navigated } from "@/core/constants/testing/told";
import { persistBundle } from "@/core/persist";
import { persist, storage } from "@/core/storage";
import { composeStore } from "@/core/store";
import * as webSession from "../device/webSession";
import { postSignInRouteBundle } from "./postSignInRouteBundle";

const open = () => composeStore([postSignInRouteBundle(), persistBundle]);
/**
 * The async variant also lets promise callbacks run, which the restore needs because it awaits the
 * stored value.
 */
const settle = () => jest.advanceTimersByTimeAsync(1);
const restoreState = (store: ReturnType<typeof open>) =>
  store.selectPostSignInRouteData().postSignInRouteRestoreState;

beforeEach(() => {
  jest.useFakeTimers();
  // The storage outlives each store, so a route left by one test would be restored in the next.
  storage.clearAll();
  jest.spyOn(console, "log").mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test("a stored route survives restarts until it is reached", async () => {
  const first = open();
  await settle();
  // 4 is NO_DATA_TO_RESTORE, because the storage is still empty.
  expect(restoreState(first)).toBe(4);
  const route = { href: { pathname: "/learn/course-a" } };
  await first.doSetPostSigninRoute(route);

  const second = open();
  await settle();
  expect([second.selectPostSigninRoute(), restoreState(second)]).toEqual([route, 2]);

  const write = jest.spyOn(persist, "setValue");
  // The current path doesn't match the route yet, so this navigation must neither clear the route
  // nor write anything.
  second.dispatch(navigated());
  expect(second.selectPostSigninRoute()).toEqual(route);
  expect(write).not.toHaveBeenCalled();
  jest.spyOn(webSession, "getCurrentPathName").mockReturnValue("/learn/course-a");
  second.dispatch(navigated());
  expect(second.selectPostSigninRoute()).toBeNull();

  const third = open();
  await settle();
  // The stored record now holds a null route, which counts as no data.
  expect(restoreState(third)).toBe(4);
});

test("a route without a path never counts as reached", async () => {
  const store = open();
  await store.doSetPostSigninRoute({});
  store.dispatch(navigated());
  expect(store.selectPostSigninRoute()).toEqual({});
});
