/*
 * Runs `resolveStyle` with the scales of `baseThemeUi` over a table of styles. Each row holds a
 * test name, the style as written and the expected result, so the expected lengths depend on the
 * steps in `baseThemeUi`.
 */
import { baseThemeUi } from "./baseThemeUi";
import { resolveStyle } from "./resolveStyle";

// For `marginLeft: -1`, the opposite step 1 is looked up and gives 4, which becomes -4. Neither
// -500 nor 500 is a step, so `top` stays. The "constructor" row fails if the lookup accepts
// inherited properties.
test.each([
  ["a step", { marginHorizontal: 4 }, { marginHorizontal: 16 }],
  ["a named entry", { marginHorizontal: "layout", height: "iconSize" }, { marginHorizontal: 16, height: 16 }],
  ["one size for width and height", { size: 3 }, { width: 24, height: 24 }],
  ["short forms", { mx: 2, pt: 1, p: 3 }, { marginHorizontal: 8, paddingTop: 4, padding: 12 }],
  ["a font size", { fontSize: 5 }, { fontSize: 20 }],
  ["a radius", { borderRadius: 4 }, { borderRadius: 8 }],
  ["a length beyond the steps", { height: 100 }, { height: 100 }],
  ["a fraction", { borderWidth: 0.25 }, { borderWidth: 0.25 }],
  ["a percentage", { width: "90%", marginLeft: "auto" }, { width: "90%", marginLeft: "auto" }],
  ["a negative step", { marginLeft: -1, top: -500 }, { marginLeft: -4, top: -500 }],
  [
    "properties without a scale",
    { flex: 1, lineHeight: 4, zIndex: 2 },
    { flex: 1, lineHeight: 4, zIndex: 2 },
  ],
  ["names of properties that every object has", { width: "constructor" }, { width: "constructor" }],
  ["a group of styles", { bar: { padding: 2 } }, { bar: { padding: 8 } }],
  ["shadow offsets", { shadowOffset: { width: 0, height: 2 } }, { shadowOffset: { width: 0, height: 2 } }],
])("resolves %s", (_, style, resolved) => {
  expect(resolveStyle(baseThemeUi, style)).toEqual(resolved);
});
