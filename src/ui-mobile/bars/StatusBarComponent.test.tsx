/*
 * Records what `StatusBarComponent` tells the system bars and compares it with the colour mode
 * passed as a prop. The mocks write to the shared `bar` object, so an expectation sees the latest
 * value of each setting. The spies are renewed for each test, but `bar` keeps its values from one
 * test to the next.
 */
import { act, render } from "@testing-library/react-native";
import { Dimensions, StatusBar, useColorScheme } from "react-native";
import { device } from "@/platform/device";
import { StatusBarComponent } from "./StatusBarComponent";

/**
 * Starts as hidden, so the first test finds `isHidden: false` only if mounting has called
 * `setHidden(false)`.
 */
const bar = { style: "", color: "", isHidden: true };
beforeEach(() => {
  jest.spyOn(StatusBar, "setBarStyle").mockImplementation((style) => {
    bar.style = style;
  });
  jest.spyOn(StatusBar, "setBackgroundColor").mockImplementation((color) => {
    bar.color = String(color);
  });
  jest.spyOn(StatusBar, "setHidden").mockImplementation((isHidden) => {
    bar.isHidden = isHidden;
  });
});
afterEach(() => jest.restoreAllMocks());

/**
 * `Dimensions.set` emits the change event to which the component listens.
 */
const turnTo = (width: number, height: number) => {
  const size = { width, height, scale: 1, fontScale: 1 };
  act(() => Dimensions.set({ window: size, screen: size }));
};
const light = { style: "dark-content", color: "#fff" };
const dark = { style: "light-content", color: "#000" };

// With an edge-to-edge layout, React Native ignores the status bar's background colour (see `StatusBarModule.kt`). The
// text and icons must therefore fit the app's own background.
test("the system bars' icons are readable on the app's background, even if the phone is in dark mode", () => {
  const buttons = jest.spyOn(device, "setButtonsLight").mockImplementation();
  jest.mocked(useColorScheme).mockReturnValue("dark");
  const view = render(<StatusBarComponent currentModeIsDark={false} />);
  expect(bar).toEqual({ ...light, isHidden: false });
  view.rerender(<StatusBarComponent currentModeIsDark />);
  expect(bar).toMatchObject(dark);

  view.rerender(<StatusBarComponent currentModeIsDark={false} />);
  expect(bar).toMatchObject(light);
  turnTo(400, 800);
  expect(bar).toMatchObject(light);
  // One call each for mounting, the two rerenders and the turn. The turn repeats the latest mode,
  // false.
  expect(buttons.mock.calls).toEqual([[false], [true], [false], [false]]);
});

test("a status bar that was hidden in landscape is shown again in portrait", () => {
  const view = render(<StatusBarComponent />);
  // Imitates another screen that hides the bar after this component was mounted.
  bar.isHidden = true;
  turnTo(800, 400);
  expect(bar.isHidden).toBe(true);
  turnTo(400, 800);
  expect(bar.isHidden).toBe(false);

  view.unmount();
  bar.isHidden = true;
  // This is portrait again, so a listener that outlived the component would show the bar.
  turnTo(401, 800);
  expect(bar.isHidden).toBe(true);
});
