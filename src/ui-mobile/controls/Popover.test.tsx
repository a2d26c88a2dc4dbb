/*
 * Checks that a popover is placed by the anchor's distance from the top of the screen, by making
 * the two native measuring methods disagree and looking for the resulting box.
 */
import { render, screen } from "@testing-library/react-native";
import { StyleSheet, Text, View } from "react-native";
import { Popover } from "./Popover";

/**
 * Makes the methods differ: `measure` reports y as 200, `measureInWindow` as 170.
 */
const STATUS_BAR = 30;
const field = { x: 20, y: 200, width: 320, height: 44 };

type Report = (...places: number[]) => void;
interface Measured {
  measure(report: Report): void;
  measureInWindow(report: Report): void;
}

test("a popover opens at its anchor on Android, where the window starts below the status bar", () => {
  const view = View.prototype as unknown as Measured;
  const { x, y, width, height } = field;
  // Must be set before `render`, because the popover measures its anchor in a layout effect.
  jest.spyOn(view, "measure").mockImplementation((report) => report(0, 0, width, height, x, y));
  jest
    .spyOn(view, "measureInWindow")
    .mockImplementation((report) => report(x, y - STATUS_BAR, width, height));
  render(
    <Popover visible fullWidth anchor={<Text>Country</Text>}>
      <Text>Norway</Text>
    </Popover>,
  );
  // The expected top is 200 + 44 + 4 = 248, where 4 is the gap without a tip. The window's
  // distance would give 218.
  const boxes = screen.UNSAFE_getAllByType(View).map((box) => StyleSheet.flatten(box.props.style));
  expect(boxes).toContainEqual(expect.objectContaining({ top: y + height + 4, left: x }));
});
