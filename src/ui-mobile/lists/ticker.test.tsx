/*
 * Reports sizes to a `TextTicker` by hand and checks whether its endless movement starts.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { AccessibilityInfo, Animated, ScrollView, Text } from "react-native";
import { TextTicker } from "./TextTicker";

test.each([true, false])(
  "a line that is too long only moves if reduced motion is off (reduced motion: %s)",
  async (isReduced) => {
    jest.useFakeTimers();
    jest.spyOn(AccessibilityInfo, "isReduceMotionEnabled").mockResolvedValue(isReduced);
    // The spy from the previous case may still be in place, so its calls are cleared.
    const move = jest.spyOn(Animated, "loop").mockClear();
    render(
      <TextTicker>
        <Text>A long line</Text>
      </TextTicker>,
    );
    // Lets the promise about reduced motion settle before any sizes are reported.
    await act(async () => {});
    // With reduced motion, there is no scroll view and `place` is undefined. Otherwise, 300 points
    // of text in 100 points of space leave 200 hidden, which starts the loop.
    const [place] = screen.UNSAFE_queryAllByType(ScrollView);
    if (place) {
      fireEvent(place, "layout", { nativeEvent: { layout: { width: 100 } } });
      fireEvent(place, "contentSizeChange", 300, 20);
    }
    expect(move).toHaveBeenCalledTimes(isReduced ? 0 : 1);
    expect(screen.getByText("A long line")).toBeTruthy();
  },
);
