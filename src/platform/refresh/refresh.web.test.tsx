/*
 * Simulates one-finger pulls on a list and counts the calls of `onRefresh`. Each case sets the
 * finger's end position and, if needed, the scroll position or a running refresh.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { View } from "react-native";
import { RefreshControl } from ".";

interface Pull {
  to: number;
  scrollTop?: number;
  refreshing?: boolean;
}

// The spinner moves half as far as the finger and needs 32 to refresh: 120 gives 60, but 40 gives
// only 20.
test.each<[string, Pull, number]>([
  ["far enough from its top", { to: 120 }, 1],
  ["a little", { to: 40 }, 0],
  ["from its middle", { to: 120, scrollTop: 300 }, 0],
  ["while it refreshes", { to: 120, refreshing: true }, 0],
])(
  "whether a list refreshes when it is pulled down %s",
  (_, { to, scrollTop = 0, refreshing = false }, times) => {
    const onRefresh = jest.fn();
    render(
      <RefreshControl refreshing={refreshing} onRefresh={onRefresh}>
        <View testID="list" />
      </RefreshControl>,
    );
    const list = screen.getByTestId("list");
    // Must be set before the touch starts, because a pull counts only if it begins at the top.
    list.scrollTop = scrollTop;
    const fingerAt = (pageY: number) => [{ pageY, identifier: 0, force: 1, target: list }];
    fireEvent.touchStart(list, { touches: fingerAt(0), changedTouches: fingerAt(0) });
    fireEvent.touchMove(list, { touches: fingerAt(to), changedTouches: fingerAt(to) });
    fireEvent.touchEnd(list, { touches: [], changedTouches: fingerAt(to) });
    expect(onRefresh).toHaveBeenCalledTimes(times);
  },
);
