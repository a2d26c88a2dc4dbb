/*
 * Applies the matrix by hand to pure white and pure black.
 */
import { duotoneMatrix } from "./duotone";

test("white becomes the first colour, and black the second", () => {
  const matrix = duotoneMatrix(["#FF8000", "#000040"]);
  const paint = (brightness: number) =>
    [0, 1, 2].map((row) => {
      // Each row has five entries, and alpha is skipped. Blue for white is 255 * ((0 - 64) / 255 +
      // 64 / 255) = 0.
      const [red, green, blue, , constant] = matrix.slice(row * 5);
      return Math.round(255 * ((red + green + blue) * brightness + constant));
    });
  expect([paint(1), paint(0)]).toEqual([
    [255, 128, 0],
    [0, 0, 64],
  ]);
});
