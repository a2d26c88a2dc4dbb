import { type ColorTheme, getDarkColorTheme, getLightColorTheme } from "./colorTheme";
import { contrast, READABLE, readableFill } from "./contrast";

const modes = [
  ["light", getLightColorTheme],
  ["dark", getDarkColorTheme],
] as const;

describe.each(modes)("%s colours", (_, build) => {
  const brands: ColorTheme[] = [{}, { "color-primary-500": "#FFC700" }, { "color-primary-500": "#101010" }];

  test.each(brands)("keep texts readable with the school colours %j", (brand) => {
    const theme = build(brand);
    const texts = ["basic", "hint", "primary", "success", "info", "warning", "danger"];
    for (const ground of ["background-basic-color-1", "background-basic-color-4"])
      for (const text of texts)
        expect(contrast(theme[`text-${text}-color`], theme[ground])).toBeGreaterThanOrEqual(READABLE);
  });

  test("carry a school's main colour into everything that follows it, but not over an explicit choice", () => {
    const theme = build({ "color-primary-500": "#AA0055", "text-primary-color": "#FFFF00" });
    expect(theme["color-primary-default-border"]).toBe("#AA0055");
    expect(theme["color-primary-transparent-default"]).toBe("rgba(170, 0, 85, 0.08)");
    expect(theme["text-primary-color"]).toBe("#FFFF00");
  });

  test("survive references in a circle", () => {
    expect(build({ "color-a": "$color-b", "color-b": "$color-a" })["color-a"]).toBeUndefined();
  });
});

test.each(["#3366FF", "#FFC700", "#FF3D71", "#00E096", "#EDF1F7", "rgb(0, 149, 255)"])(
  "a label on %s can be read",
  (color) => {
    const { background, label } = readableFill(color, "#FFFFFF", "#151A30");
    expect(contrast(background, label)).toBeGreaterThanOrEqual(READABLE);
  },
);
