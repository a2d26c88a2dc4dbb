import { networkBundle } from "@/core/network";
import { type ActionContext, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { network } from "@/platform/network";
import { run } from "./run";

/** The network of a phone that stays connected. It is tested with `head`, which always succeeds. */
const tests = {
  name: "httpBundle",
  getExtraArgs: () => ({ httpApi: { head: async () => ({}) } }),
} as unknown as Bundle;

test("an unanswered read is repeated until it succeeds, even if the network is lost twice within a minute", async () => {
  jest.useFakeTimers();
  for (const name of ["info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
  jest.spyOn(network, "getState").mockResolvedValue({ type: "wifi", isConnected: true });
  jest.spyOn(network, "subscribe").mockReturnValue(() => undefined);
  const store = composeStore([tests, networkBundle, appTimeBundle]);
  const lost = { error: { errorCode: 600, errorMessage: "No network" } };
  const request = jest.fn().mockResolvedValue({ response: "list" });
  request.mockRejectedValueOnce(lost).mockRejectedValueOnce(lost);
  const end = () => ({ type: "APP_IDLE" }) as const;
  const read = { start: end(), key: 1, isRepeatedOnline: true, request, succeed: end, fail: end };
  void store.dispatch((context: ActionContext) => run(context, read));
  await jest.advanceTimersByTimeAsync(30_000);
  expect(request).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(request).toHaveBeenCalledTimes(3);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(request).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
