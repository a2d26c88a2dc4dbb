/*
 * Checks `swipeOf` with long, short, diagonal and vertical movements; 100 by 90 is too diagonal.
 */
import { swipeOf } from "./swipe";

test.each([
  [-120, 10, "left"],
  [120, -10, "right"],
  [-30, 0, undefined],
  [100, 90, undefined],
  [0, 300, undefined],
])("a finger that moved %i to the right and %i down has swiped: %s", (dx, dy, side) => {
  expect(swipeOf({ dx, dy })).toBe(side);
});
