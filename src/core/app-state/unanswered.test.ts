/*
 * Tests how `run` repeats reads that get no response, using a store with the real network bundle
 * and a simulated phone network. Fake timers drive all waiting, so hours pass instantly. `open`
 * returns two controls: `send` starts a read through `run`, and `loseNetwork` reports an outage to
 * the store. The tests check when requests are sent, and the expected times include the time that
 * a fake request itself takes.
 */
import { network_actions } from "@/core/constants";
import { networkBundle } from "@/core/network";
import { type ActionContext, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { network } from "@/platform/network";
import { run } from "./run";

/** The network of a phone that stays connected. It is tested with `head`, which always succeeds. */
const tests = {
  name: "httpBundle",
  // The response takes 1 ms of fake time, so a connection test ends only when a test advances the
  // clock.
  getExtraArgs: () => ({ httpApi: { head: () => new Promise((resolve) => setTimeout(resolve, 1)) } }),
} as unknown as Bundle;

const lost = { error: { errorCode: 600, errorMessage: "No network" } };
type Request = () => Promise<{ response: string; isStandIn?: boolean }>;

/** Creates a store, a function that sends a read, and one that simulates an outage of which the phone knows. */
function open() {
  for (const name of ["info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
  // The phone reports a connection throughout, so the store learns of an outage only from the
  // actions in `loseNetwork`.
  jest.spyOn(network, "getState").mockResolvedValue({ type: "wifi", isConnected: true });
  jest.spyOn(network, "subscribe").mockReturnValue(() => undefined);
  const store = composeStore([tests, networkBundle, appTimeBundle]);
  // One neutral action serves as start, success and failure, because the tests look at requests
  // and not at messages.
  const end = () => ({ type: "APP_IDLE" }) as const;
  // All reads have the key 1, and `place` tells them apart. A read with the same place replaces
  // the earlier one, and a read with another place runs beside it.
  const send = (request: Request, place = 1) => {
    const read = { start: end(), key: 1, place, isRepeatedOnline: true, request, succeed: end, fail: end };
    void store.dispatch((context: ActionContext) => run(context, read));
  };
  const loseNetwork = async (seconds: number) => {
    store.dispatch({ type: network_actions.OFFLINE });
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    store.dispatch({ type: network_actions.ONLINE, connType: "wifi" });
  };
  return { send, loseNetwork };
}

test("an unanswered read is repeated until it succeeds, even if the network is lost twice within a minute", async () => {
  jest.useFakeTimers();
  const request = jest.fn().mockResolvedValue({ response: "list" });
  // The mock uses up these two rejections first and then falls back to the resolved value, so the
  // third request succeeds.
  request.mockRejectedValueOnce(lost).mockRejectedValueOnce(lost);
  open().send(request);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(request).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(request).toHaveBeenCalledTimes(3);
  await jest.advanceTimersByTimeAsync(600_000);
  // Ten more minutes bring no further request, because a success ends the repetition.
  expect(request).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

test("a read that never gets a response is repeated less and less often, without delaying other reads", async () => {
  // The time of the last connection test outlives the store of the first test.
  jest.useFakeTimers({ now: Date.now() + 3_600_000 });
  const start = Date.now();
  const seconds = () => Math.round((Date.now() - start) / 1000);
  const readUntil = (answeredAt: number) => {
    const sentAt: number[] = [];
    const request = async () => {
      sentAt.push(seconds());
      if (seconds() >= answeredAt) return { response: "list" };
      await new Promise((resolve) => setTimeout(resolve, 20_000));
      // A cached response may stand in for the missing one.
      if (sentAt.length % 2) return { response: "stale", isStandIn: true };
      throw lost;
    };
    return { sentAt, request };
  };
  // Takes a time in seconds since `start`, not a duration.
  const passUntil = (time: number) => jest.advanceTimersByTimeAsync((time - seconds()) * 1000);
  const { send } = open();
  const silent = readUntil(Number.POSITIVE_INFINITY);
  send(silent.request);
  await passUntil(12_000);
  // Each gap includes the 20 seconds that an attempt takes. Without them, the pauses are 0, 60,
  // 120, 240, 480, 960, 1920 and 3840 seconds: the first repetition follows at once, and from the
  // second pause on the length doubles. The next attempt would come at 15,480 seconds, after the
  // 12,000 that pass here.
  expect(silent.sentAt).toEqual([0, 20, 100, 240, 500, 1000, 1980, 3920, 7780]);
  // The first read is sent while the silent one waits, and the second one replaces the silent one.
  for (const place of [2, 1]) {
    const begin = seconds();
    const other = readUntil(begin + 100);
    send(other.request, place);
    await passUntil(begin + 1000);
    // The attempt at 100 seconds is answered. The short gaps show that a new read starts with its
    // own pauses and doesn't inherit the long ones of the silent read.
    expect(other.sentAt.map((time) => time - begin)).toEqual([0, 20, 100]);
  }
  jest.useRealTimers();
});

test("outages of which the phone knows don't delay the repetition after the last one", async () => {
  // Ten hours ahead, because the test before started one hour ahead and then let 14,000 seconds
  // pass. The clock thus lies beyond any connection test recorded there.
  jest.useFakeTimers({ now: Date.now() + 36_000_000 });
  const { send, loseNetwork } = open();
  const request = jest.fn().mockRejectedValue(lost);
  send(request);
  for (const seconds of [70, 140, 280, 560]) await loseNetwork(seconds);
  await jest.advanceTimersByTimeAsync(1000);
  // Drops the calls counted so far, but the mock keeps rejecting.
  request.mockClear();
  await jest.advanceTimersByTimeAsync(60_000);
  // The four outages last 1050 seconds in all. If they had lengthened the pause, no request would
  // fall within this minute.
  expect(request).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
