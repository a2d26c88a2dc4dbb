/*
 * Runs `networkBundle` in a store with a mocked phone connection, a mocked `head` request as the
 * connection test, and fake timers. `start` creates the store and catches the listener that the
 * bundle subscribes, so `report` can only be called after it. The tests then move the clock or
 * report a change, and read the selectors or count the `head` calls.
 */
import { appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { appState } from "@/platform/app-state";
import { network } from "@/platform/network";
import { networkBundle } from "./networkBundle";

const head = jest.fn();
const requests = { name: "httpBundle", getExtraArgs: () => ({ httpApi: { head } }) } as unknown as Bundle;

let report: (state: { type: string; isConnected: boolean }) => void;
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

async function start(isConnected = true) {
  jest.spyOn(network, "getState").mockResolvedValue({ type: "wifi", isConnected });
  jest.spyOn(network, "subscribe").mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  const store = composeStore([requests, networkBundle, appTimeBundle]);
  // Lets the promise of `getState` settle, so that the phone's connection is known before a test
  // continues.
  await seconds(0);
  return store;
}

beforeEach(() => {
  for (const name of ["info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
  jest.spyOn(appState, "getPhase").mockReturnValue("active");
  head.mockReset().mockResolvedValue({});
  jest.useRealTimers();
  // Real timers are restored first, so that `Date.now()` gives the actual time and not the
  // advanced clock of the previous test.
  jest.useFakeTimers({ now: Date.now() });
});
afterEach(() => jest.clearAllTimers());

test("the connection is tested often until three tests in a row succeed, then rarely, and often again after a change", async () => {
  await start();
  for (const count of [1, 2, 3]) {
    await seconds(15.1);
    expect(head).toHaveBeenCalledTimes(count);
  }
  // Three tests have run after 45.3 seconds. None follows in the next 600 seconds, and the fourth
  // comes within the 300 after that.
  await seconds(600);
  expect(head).toHaveBeenCalledTimes(3);
  await seconds(300);
  expect(head).toHaveBeenCalledTimes(4);
  report({ type: "cellular", isConnected: true });
  await seconds(33);
  expect(head).toHaveBeenCalledTimes(6);
});

test("the network state follows the phone's connection and the results of the tests", async () => {
  const store = await start(false);
  const facts = () => [store.selectIsOnline(), store.selectCanInternetFetchApiData()];
  expect(facts()).toEqual([false, false]);
  report({ type: "cellular", isConnected: true });
  expect(facts()).toEqual([true, true]);
  expect(store.getState().networkStatus.connType).toBe("cellular");
  head.mockRejectedValue({ error: { errorCode: 600 } });
  await store.doCheckNetworkSpeed();
  expect(facts()).toEqual([true, false]);
  head.mockResolvedValue({});
  await store.doCheckNetworkSpeed();
  expect(facts()).toEqual([true, true]);
});

test("an outage that no test has noticed ends as one, but at most once a minute, because the server may never respond", async () => {
  const store = await start();
  head.mockRejectedValueOnce({ error: { errorCode: 600 } });
  store.doDoubtNetwork();
  // Nothing has been awaited since the doubt was raised, so the doubt itself changes the state,
  // before the request has failed.
  expect(store.selectCanInternetFetchApiData()).toBe(false);
  await seconds(15.1);
  expect(store.selectCanInternetFetchApiData()).toBe(true);
  const returnedAt = store.selectNetworkReturnedAt();
  expect(returnedAt).toBeGreaterThan(0);
  // This doubt comes 15.1 seconds after the first one and doesn't count as a new outage. The next
  // one, at 75.1 seconds, does, and its end gets a later time.
  store.doDoubtNetwork();
  await seconds(30);
  expect(store.selectNetworkReturnedAt()).toBe(returnedAt);
  await seconds(30);
  store.doDoubtNetwork();
  await seconds(1);
  expect(store.selectNetworkReturnedAt()).toBeGreaterThan(returnedAt);
});
