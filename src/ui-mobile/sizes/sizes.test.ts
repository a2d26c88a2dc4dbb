/*
 * Checks `scaleFor` with its default factor: 420 / 350 adds half of 20%, and 800 counts as 480.
 */
import { scaleFor } from "./moderateScale";

test.each([
  [350, 16],
  [420, 17.6],
  [480, 16 + (16 * 130) / 700],
  [800, 16 + (16 * 130) / 700],
])("on a screen with a width of %i, a size of 16 becomes %f", (shortSide, expected) => {
  expect(scaleFor(shortSide, 16)).toBeCloseTo(expected);
});
