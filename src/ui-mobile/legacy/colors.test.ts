/**
 * Loads `colors.ts` afresh with the given build values. The module reads them once, while it
 * loads, so a copy loaded earlier would keep the palette of the previous case.
 */
function colorsOf(buildValues: Record<string, string>) {
  let colors: typeof import("./colors").Colors | undefined;
  jest.isolateModules(() => {
    jest.doMock("@/platform/build", () => ({ buildValues }));
    colors = require("./colors").Colors;
  });
  return colors;
}

test.each([
  ["true", { card: "#2d2d2d", shadowColor: "#000" }],
  ["false", { card: "#fff", shadowColor: "#d4d4d4" }],
])("IS_DARK_THEME=%s selects the palette, and the school sets the primary colour", (flag, palette) => {
  expect(colorsOf({ IS_DARK_THEME: flag, primaryColor: "#123456" })).toMatchObject({
    ...palette,
    primaryColor: "#123456",
  });
});
