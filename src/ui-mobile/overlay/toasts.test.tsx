/*
 * Checks the space below a toast when the system reports a bottom inset and the keyboard is
 * closed.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { StyleSheet, View } from "react-native";
import { OverlayHost } from "./OverlayHost";
import { showToast } from "./Toast";

const BUTTON_BAR = 48;
const TABS = 56;

test("a toast is shown above the tab bar and the system's navigation buttons", () => {
  jest.useFakeTimers();
  render(<OverlayHost />);
  fireEvent(screen.root, "insetsChange", {
    nativeEvent: {
      insets: { top: 24, right: 0, bottom: BUTTON_BAR, left: 0 },
      frame: { x: 0, y: 0, width: 360, height: 800 },
    },
  });
  act(() => showToast("Copied"));
  // The toast's container is recognised by its `flex-end` alignment. Exactly one match is
  // required, and its padding must be at least 48 + 56 = 104.
  const feet = screen
    .UNSAFE_getAllByType(View)
    .map(({ props }) => StyleSheet.flatten(props.style))
    .filter((style) => style?.justifyContent === "flex-end")
    .map(({ paddingBottom }) => paddingBottom);
  expect(feet).toHaveLength(1);
  expect(feet[0]).toBeGreaterThanOrEqual(BUTTON_BAR + TABS);
});
