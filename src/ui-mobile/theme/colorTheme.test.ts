/*
 * Checks that the light and the dark theme stay usable whatever colours a school chooses. Most
 * tests run once per mode: they build a theme from a few overrides, then measure contrasts or
 * compare tokens with the standard theme. The extreme brand colours, black and white, matter most,
 * because one of them tends to vanish on each background. The last test checks `readableFill`
 * alone, without a theme.
 */
import { colorNamed, getDarkColorTheme, getLightColorTheme, labelOn, type SchoolColors } from "./colorTheme";
import { contrast, layOver, READABLE, readableFill } from "./contrast";

const modes = [
  ["light", getLightColorTheme],
  ["dark", getDarkColorTheme],
] as const;

describe.each(modes)("%s colours", (_, build) => {
  // The same colour is used for both tokens, so the danger colours are tested with unsuitable
  // values as well.
  const brands: SchoolColors[] = ["#3366FF", "#FFC700", "#FFC0CB", "#101010", "#000000", "#FFFFFF"].map(
    (color) => ({
      "color-primary-500": color,
      "color-danger-500": color,
    }),
  );

  test.each(brands)("keep texts readable with the school colours %j", (brand) => {
    const theme = build(brand);
    const texts = ["basic", "hint", "primary", "success", "info", "warning", "danger"] as const;
    for (const ground of ["background-basic-color-1", "background-basic-color-4"] as const)
      for (const text of texts)
        expect(contrast(theme[`text-${text}-color` as const], theme[ground])).toBeGreaterThanOrEqual(
          READABLE,
        );
  });

  test.each(brands)("keep icons, marks, fields and buttons visible with the school colours %j", (brand) => {
    const theme = build(brand);
    for (const ground of ["background-basic-color-1", "background-basic-color-4"] as const) {
      // The limits 3 and 1.2 equal `CLEAR` and `NOTICEABLE`. Fills need less contrast because only
      // their edge must be seen.
      expect(contrast(theme["border-field-color"], theme[ground])).toBeGreaterThanOrEqual(3);
      expect(contrast(theme["color-primary-500"], theme[ground])).toBeGreaterThanOrEqual(3);
      for (const fill of ["fill-primary-color", "fill-danger-color"] as const)
        expect(contrast(theme[fill], theme[ground])).toBeGreaterThanOrEqual(1.2);
    }
  });

  test.each(["#000000", "#FFFFFF"])(
    "make selected items and buttons stand out with the primary colour %s",
    (brand) => {
      const level = brand === "#000000" ? 0 : 255;
      // The layer has the brand's own colour. If the brand can't be seen on the background, the
      // theme recolours the layer with the basic text colour and keeps the opacity of 0.16.
      const layer = `rgba(${level}, ${level}, ${level}, 0.16)`;
      const theme = build({ "color-primary-500": brand, "color-primary-transparent-200": layer });
      const ground = theme["background-basic-color-4"];
      expect(contrast(theme["text-primary-color"], ground)).toBeGreaterThan(
        contrast(theme["text-hint-color"], ground),
      );
      expect(contrast(theme["fill-primary-color"], ground)).toBeGreaterThanOrEqual(3);
      const selected = layOver(theme["color-primary-transparent-200"], ground);
      expect(contrast(selected, ground)).toBeGreaterThan(1.1);
    },
  );

  test("apply a school's primary colour to all tokens that refer to it, except those that the school sets itself", () => {
    const theme = build({ "color-primary-500": "#AA0055", "text-primary-color": "#FFFF00" });
    expect(theme["color-primary-default-border"]).toBe("#AA0055");
    // `#AA0055` is 170, 0, 85 in decimal. The opacity comes from the reference, which can end in a
    // slash and a number.
    expect(theme["color-primary-transparent-default"]).toBe("rgba(170, 0, 85, 0.08)");
    // A text colour that is set directly isn't a reference, so it is kept even if its contrast is
    // poor.
    expect(theme["text-primary-color"]).toBe("#FFFF00");
  });

  // The outer brackets are the argument lists, so `[[]]` passes an empty array. `["#FFFFFF"]`
  // would be a valid gradient, but standard tokens don't accept gradients. `$unheard` looks like a
  // reference and only fails when it is followed.
  test.each<[unknown]>([[null], [""], [0], [[]], [{}], ["no colour"], [["#FFFFFF"]], ["$unheard"]])(
    "keep the standard colour if a school's value is %j",
    (value) => {
      const standard = build();
      const broken = Object.fromEntries(Object.keys(standard).map((token) => [token, value]));
      expect(build(broken as SchoolColors)).toEqual(standard);
    },
  );

  test("keep text on videos and other backgrounds readable if the school's buttons have dark labels", () => {
    const theme = build({ "color-primary-500": "#5FD6C9", "text-control-color": "#0A1316" });
    // The light label has a contrast below 3 on this fill, so `readableFill` takes the dark one.
    expect(theme["label-primary-color"]).toBe("#0A1316");
    for (const writing of [theme["text-control-color"], labelOn(theme, "#101C20")])
      expect(contrast(writing, "#101C20")).toBeGreaterThanOrEqual(READABLE);
  });

  test("fall back to the standard colour for circular references", () => {
    const theme = build({ "color-a": "$color-b", "color-b": "$color-a", "color-primary-500": "$color-a" });
    // `follow` gives up after eight references. `color-a` has no standard colour to fall back to,
    // so it is left out of the theme.
    expect(colorNamed(theme, "color-a")).toBeUndefined();
    expect(theme["color-primary-500"]).toBe(build()["color-primary-500"]);
  });

  test("accept other colour notations and gradients", () => {
    const own = { "color-a": "hsl(0, 100%, 50%)", "color-b": ["red", "#00F"] as never };
    expect(build(own)).toMatchObject(own);
  });
});

// `#FF3D71` has a contrast of about 3.4 with white, so it is darkened and keeps the white label.
// `#FFC700` only has about 1.6, so it stays as it is and gets the dark label.
test.each(["#3366FF", "#FFC700", "#FF3D71", "#00E096", "#EDF1F7", "rgb(0, 149, 255)"])(
  "a label on a fill of %s is readable",
  (color) => {
    const { background, label } = readableFill(color, "#FFFFFF", "#151A30");
    expect(contrast(background, label)).toBeGreaterThanOrEqual(READABLE);
  },
);
