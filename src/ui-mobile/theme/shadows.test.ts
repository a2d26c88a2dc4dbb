/*
 * Checks the branch for devices other than iOS, where offset, opacity and radius are left out.
 */
import { generateBoxShadowStyle } from "./shadows";

test("a shadow on Android consists of the elevation, and of the colour if one is given", () => {
  expect(generateBoxShadowStyle(0, 2, 0.2, 1.4, 4)).toEqual({ elevation: 4 });
  expect(generateBoxShadowStyle(0, 2, 0.2, 1.4, 4, "#123456")).toEqual({
    elevation: 4,
    shadowColor: "#123456",
  });
});
