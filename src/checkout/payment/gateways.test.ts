/*
 * Checks with fake timers that `unlessSilent` gives up on a payment that never settles, counting
 * only time in the foreground.
 */
import { type AppPhase, appState } from "@/platform/app-state";
import { unlessSilent } from "./gateways";

/**
 * Holds the listener that `unlessSilent` subscribes, so that the test can change the phase.
 */
let turn: (phase: AppPhase) => void;
let phase: AppPhase;

beforeEach(() => {
  jest.useFakeTimers();
  phase = "active";
  jest.spyOn(appState, "getPhase").mockImplementation(() => phase);
  jest.spyOn(appState, "subscribe").mockImplementation((listener) => {
    turn = listener;
    return () => undefined;
  });
});

test.each<[string, AppPhase[]]>([
  ["that never opened", []],
  ["that closed without a word", ["background", "active"]],
])("a payment SDK %s resolves to undefined after a timeout", async (_, phases) => {
  const ended = jest.fn();
  unlessSilent(new Promise(() => undefined)).then(ended);
  for (const next of phases) {
    turn(next);
    // Ten minutes in the background must not end the wait. The return to the foreground starts a
    // full 20 seconds.
    await jest.advanceTimersByTimeAsync(next === "active" ? 0 : 600_000);
    expect(ended).not.toHaveBeenCalled();
  }
  await jest.advanceTimersByTimeAsync(20_000);
  expect(ended).toHaveBeenCalledWith(undefined);
});
