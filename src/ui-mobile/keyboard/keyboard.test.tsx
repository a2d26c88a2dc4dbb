/*
 * Plays keyboard events to a rendered `KeyboardFrame` and compares its bottom padding with the
 * overlap of frame and keyboard. `View.measure` is replaced by fixed numbers.
 */
import { act, render, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, StyleSheet, View } from "react-native";
import { KeyboardFrame } from ".";

type Report = (x: number, y: number, width: number, height: number, left: number, top: number) => void;

const paddingOfFrame = () =>
  StyleSheet.flatten(screen.UNSAFE_getByType(KeyboardFrame).findByType(View).props.style).paddingBottom;

async function send(event: "keyboardDidShow" | "keyboardDidHide", screenY: number) {
  // `screenY` is the keyboard's upper edge on a screen 800 high, so 500 means a keyboard 300 high.
  const endCoordinates = { screenX: 0, screenY, width: 360, height: 800 - screenY };
  await act(async () => {
    DeviceEventEmitter.emit(event, { duration: 0, easing: "keyboard", endCoordinates });
    jest.advanceTimersByTime(100);
  });
}

test("the frame's padding is the height that the keyboard covers, even above a tab bar", async () => {
  jest.useFakeTimers();
  // The frame ends at 80 + 660 = 740, so a keyboard from 500 down covers 240 of it, not its full
  // 300.
  const frame = { top: 80, height: 660 };
  jest
    .spyOn(View.prototype as unknown as { measure(report: Report): void }, "measure")
    .mockImplementation((report) => report(0, 0, 360, frame.height, 0, frame.top));
  render(<KeyboardFrame />);
  await send("keyboardDidShow", 500);
  expect(paddingOfFrame()).toBe(240);

  // The next page opens while the keyboard is still open.
  screen.unmount();
  render(<KeyboardFrame />);
  // No event is sent here: the hook has to read the open keyboard from `Keyboard.metrics`.
  await act(async () => jest.advanceTimersByTime(100));
  expect(paddingOfFrame()).toBe(240);

  await send("keyboardDidHide", 800);
  expect(paddingOfFrame()).toBe(0);
});
