import { swipeOf } from "./swipe";

test.each([
  [-120, 10, "left"],
  [120, -10, "right"],
  [-30, 0, undefined],
  [100, 90, undefined],
  [0, 300, undefined],
])("a finger that went %i sideways and %i down swiped %s", (dx, dy, side) => {
  expect(swipeOf({ dx, dy })).toBe(side);
});
