/*
 * Checks that both reasons to pause, typing and a page in front, hold the countdown without using
 * up any of it.
 */
import { act, renderHook } from "@testing-library/react-native";
import { Keyboard } from "react-native";
import { useNextLessonCountdown } from "./useNextLessonCountdown";

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
let mockInFront = true;
jest.mock("@react-navigation/native", () => ({ useIsFocused: () => mockInFront }));

test("opens the next lesson after six seconds, but pauses while the learner types or is on another page", async () => {
  jest.useFakeTimers();
  const onEnd = jest.fn();
  const pass = (ms: number) => act(async () => void jest.advanceTimersByTime(ms));
  const keyboard = jest.spyOn(Keyboard, "isVisible").mockReturnValue(false);
  const view = await renderHook(() => useNextLessonCountdown(5, onEnd));
  await pass(3000);
  keyboard.mockReturnValue(true);
  await pass(60_000);
  keyboard.mockReturnValue(false);
  mockInFront = false;
  // The hook learns about the focus only when it renders, so changing the variable alone wouldn't
  // pause it.
  await act(async () => view.rerender(undefined));
  await pass(60_000);
  mockInFront = true;
  await act(async () => view.rerender(undefined));
  await pass(2999);
  expect(onEnd).not.toHaveBeenCalled();
  await pass(1);
  expect(onEnd).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
