import { act, renderHook } from "@testing-library/react-native";
import { appState } from "@/platform/app-state";
import { useRedrawAt } from "./useRedrawAt";

const MINUTE = 60_000;

test("what can be done changes at its time, also when the phone has slept until after it", async () => {
  jest.useFakeTimers();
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
  // The timers of a phone that sleeps stand still.
  jest.setSystemTime(begin + MINUTE);
  await act(async () => tell("active"));
  expect(result.current).toBe(begin + MINUTE);
  await act(async () => jest.advanceTimersByTime(29 * MINUTE));
  expect(result.current).toBe(end);
});
