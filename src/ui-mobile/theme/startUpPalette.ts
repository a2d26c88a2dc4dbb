/**
 * Builds a flat table of colours from lists of shades. The position in a list determines the name:
 * the first "primary" shade becomes `color-primary-100` and the ninth `color-primary-900`, so
 * reordering a list changes what the names mean.
 */
const family = (name: string, shades: string[]) =>
  Object.fromEntries(shades.map((color, index) => [`color-${name}-${(index + 1) * 100}`, color]));

const yellows = [
  "#FFF8CC",
  "#FFEF99",
  "#FFE466",
  "#FFD93F",
  "#FFC700",
  "#DBA600",
  "#B78600",
  "#936900",
  "#7A5400",
];

/** Colours that are used until a school configuration is known. */
export const EvaColorTheme: Readonly<Record<string, string>> = Object.freeze({
  ...family("primary", yellows),
  ...family("success", [
    "#E8FEE1",
    "#CCFDC4",
    "#AAFAA6",
    "#8EF592",
    "#69EF7B",
    "#4CCD6A",
    "#34AC5B",
    "#218A4C",
    "#147243",
  ]),
  ...family("info", yellows),
  ...family("warning", yellows),
  ...family("danger", [
    "#FFEBD2",
    "#FFD1A4",
    "#FFB278",
    "#FF9356",
    "#FF611E",
    "#DB4315",
    "#B72A0F",
    "#931609",
    "#7A0905",
  ]),
});

/**
 * Returns a new, unfrozen copy on every call, so changes to it don't reach `EvaColorTheme`.
 */
export const getColorTheme = () => ({ ...EvaColorTheme });
