import { generateBoxShadowStyle } from "./shadows";

test("Android's shadow is its elevation, with a colour where one is given", () => {
  expect(generateBoxShadowStyle(0, 2, 0.2, 1.4, 4)).toEqual({ elevation: 4 });
  expect(generateBoxShadowStyle(0, 2, 0.2, 1.4, 4, "#123456")).toEqual({
    elevation: 4,
    shadowColor: "#123456",
  });
});
