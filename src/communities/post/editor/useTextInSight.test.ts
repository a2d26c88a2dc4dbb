/*
 * Runs the hook with a fake scroll view and a text field whose distance from the top of the window
 * the test sets through `top`. Keyboard events are emitted by hand and time is simulated.
 */
import { act, renderHook } from "@testing-library/react-native";
import { DeviceEventEmitter, type ScrollView, type View } from "react-native";
import { useTextInSight } from "./useTextInSight";

const keyboard = (event: "keyboardDidShow" | "keyboardDidHide", height: number) =>
  act(async () => {
    const endCoordinates = { screenX: 0, screenY: 800 - height, width: 360, height };
    DeviceEventEmitter.emit(event, { duration: 0, easing: "keyboard", endCoordinates });
    // Outlasts the 150 ms that the hook waits before it scrolls.
    jest.advanceTimersByTime(200);
  });

test("keeps the edited line above the keyboard, and docks the toolbar once the text field has scrolled up", async () => {
  jest.useFakeTimers();
  const scrollTo = jest.fn();
  let top = 400;
  const text = { measureInWindow: (tell: (x: number, y: number) => void) => tell(0, top) };
  const { result } = renderHook(() =>
    useTextInSight({ current: { scrollTo } as unknown as ScrollView }, { current: text as unknown as View }),
  );
  act(() => result.current.follow(120));
  await keyboard("keyboardDidShow", 300);
  // Both calls scroll to 120 + 50 = 170: the first comes from `follow`, the second from the
  // keyboard.
  expect(scrollTo.mock.calls.map(([{ y }]) => y)).toEqual([170, 170]);

  act(() => result.current.dock());
  expect(result.current.isDocked).toBe(false);
  top = 90;
  act(() => result.current.dock());
  // The keyboard's height of 300 exceeds 90, but not the earlier 400.
  expect(result.current.isDocked).toBe(true);
  await keyboard("keyboardDidHide", 0);
  expect(result.current.isDocked).toBe(false);

  // Once another field has the focus, the keyboard no longer scrolls the form to the text.
  act(() => result.current.stopFollowing());
  await keyboard("keyboardDidShow", 300);
  expect(scrollTo).toHaveBeenCalledTimes(2);
});
