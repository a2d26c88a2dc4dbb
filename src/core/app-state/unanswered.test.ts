import { networkBundle } from "@/core/network";
import { type ActionContext, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { network } from "@/platform/network";
import { run } from "./run";

/** The network of a phone that stays connected. It is tested with `head`, which always succeeds. */
const tests = {
  name: "httpBundle",
  getExtraArgs: () => ({ httpApi: { head: async () => ({}) } }),
} as unknown as Bundle;

const lost = { error: { errorCode: 600, errorMessage: "No network" } };

/** Creates a store, and a function that sends a read. */
function open(request: () => Promise<{ response: string }>) {
  for (const name of ["info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
  jest.spyOn(network, "getState").mockResolvedValue({ type: "wifi", isConnected: true });
  jest.spyOn(network, "subscribe").mockReturnValue(() => undefined);
  const store = composeStore([tests, networkBundle, appTimeBundle]);
  const end = () => ({ type: "APP_IDLE" }) as const;
  const read = { start: end(), key: 1, isRepeatedOnline: true, request, succeed: end, fail: end };
  return () => void store.dispatch((context: ActionContext) => run(context, read));
}

test("an unanswered read is repeated until it succeeds, even if the network is lost twice within a minute", async () => {
  jest.useFakeTimers();
  const request = jest.fn().mockResolvedValue({ response: "list" });
  request.mockRejectedValueOnce(lost).mockRejectedValueOnce(lost);
  open(request)();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(request).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(request).toHaveBeenCalledTimes(3);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(request).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

test("a read that never gets a response is repeated less and less often, but after a response as often as before", async () => {
  // The time of the last connection test outlives the store of the first test.
  jest.useFakeTimers({ now: Date.now() + 3_600_000 });
  const start = Date.now();
  const seconds = () => Math.round((Date.now() - start) / 1000);
  const sentAt: number[] = [];
  let isSilent = true;
  const send = open(async () => {
    sentAt.push(seconds());
    if (!isSilent) return { response: "list" };
    await new Promise((resolve) => setTimeout(resolve, 20_000));
    throw lost;
  });
  const sentUntil = async (time: number) => {
    await jest.advanceTimersByTimeAsync((time - seconds()) * 1000);
    return sentAt.splice(0);
  };
  send();
  expect(await sentUntil(2010)).toEqual([0, 20, 100, 240, 500, 1000, 1980]);
  isSilent = false;
  send();
  expect(await sentUntil(2100)).toEqual([2010]);
  isSilent = true;
  send();
  expect(await sentUntil(2300)).toEqual([2100, 2120, 2200]);
  isSilent = false;
  expect(await sentUntil(2500)).toEqual([2340]);
  isSilent = true;
  send();
  expect(await sentUntil(2700)).toEqual([2500, 2520, 2600]);
  jest.useRealTimers();
});
