/*
 * Checks that `useRedrawAt` re-renders its component after a timer, a return to the app and a
 * correction of the school's clock. The hook's caller returns a time-dependent value, which only
 * changes in `result` if a render took place.
 */
import { act, renderHook } from "@testing-library/react-native";
import { noteTimeAtSchool, timeAtSchool } from "@/core/utils";
import { appState } from "@/platform/app-state";
import { useRedrawAt } from "./useRedrawAt";

const MINUTE = 60_000;

afterEach(() => jest.restoreAllMocks());

test("the component re-renders at the given times, even if the phone was asleep", async () => {
  jest.useFakeTimers();
  // Keeps the hook's listener, so that the test can report a phase itself.
  let tell: Parameters<typeof appState.subscribe>[0] = () => undefined;
  jest.spyOn(appState, "subscribe").mockImplementation((listener) => {
    tell = listener;
    return () => undefined;
  });
  const begin = Date.now() + 10 * MINUTE;
  const end = begin + 30 * MINUTE;
  const { result } = await renderHook(() => {
    useRedrawAt([begin, end]);
    return Date.now();
  });
  // Timers don't run while a phone sleeps.
  jest.setSystemTime(begin + MINUTE);
  await act(async () => tell("active"));
  expect(result.current).toBe(begin + MINUTE);
  // The clock stands at `begin` + 1 minute, so the new timer for `end` has 30 - 1 = 29 minutes
  // left.
  await act(async () => jest.advanceTimersByTime(29 * MINUTE));
  expect(result.current).toBe(end);
});

test("the component re-renders when the school's clock is corrected", async () => {
  const begin = Date.now() + 10 * MINUTE;
  const { result } = await renderHook(() => {
    useRedrawAt([begin, begin + 30 * MINUTE]);
    return timeAtSchool() >= begin;
  });
  await act(async () => noteTimeAtSchool(begin, begin + 1000));
  expect(result.current).toBe(true);
  // The second time is still ahead after the first correction. Without it the hook would have
  // stopped watching the clock, and this change would go unnoticed.
  await act(async () => noteTimeAtSchool(begin - 10 * MINUTE, begin - 9 * MINUTE));
  expect(result.current).toBe(false);
});
