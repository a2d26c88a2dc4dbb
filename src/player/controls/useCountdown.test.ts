/*
 * Checks with fake timers that `useCountdown` stands still while the keyboard is visible and then
 * resumes where it stopped.
 */
import { act, renderHook } from "@testing-library/react-native";
import { Keyboard } from "react-native";
import { useCountdown } from "./useCountdown";

test("the next lesson opens after six seconds, but not under the words that somebody writes", async () => {
  jest.useFakeTimers();
  const onEnd = jest.fn();
  const pass = (ms: number) => act(async () => void jest.advanceTimersByTime(ms));
  const keyboard = jest.spyOn(Keyboard, "isVisible").mockReturnValue(false);
  await renderHook(() => useCountdown(5, onEnd));
  await pass(3000);
  keyboard.mockReturnValue(true);
  await pass(60_000);
  keyboard.mockReturnValue(false);
  // Three of the six ticks passed before the typing, so the last one is due exactly 3000 ms after
  // it.
  await pass(2999);
  expect(onEnd).not.toHaveBeenCalled();
  await pass(1);
  expect(onEnd).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
