import { buildValues } from "@/platform/build";
import { fixedColors } from "./fixedColors";
import { darkPalette, lightPalette } from "./palettes";

const brandColor = (name: keyof typeof buildValues) => buildValues[name] || "#000000";
const brandColors = {
  primaryColor: brandColor("primaryColor"),
  onPrimaryColor: brandColor("onPrimaryColor"),
  secondaryColor: brandColor("secondaryColor"),
  onSecondaryColor: brandColor("onSecondaryColor"),
  paletteOne: brandColor("paletteOne"),
  paletteTwo: brandColor("paletteTwo"),
  paletteThree: brandColor("paletteThree"),
  paletteFour: brandColor("paletteFour"),
};

// Build values are texts, so "false" must not count as set.
const isDark = ["true", "1"].includes(buildValues.IS_DARK_THEME ?? "");

/**
 * Colours of views that do not follow the theme: fixed with the build, whatever colours the school's
 * fetched configuration brings and whichever colour mode the learner chooses.
 */
export const Colors = Object.freeze({
  ...fixedColors,
  ...brandColors,
  ...(isDark ? darkPalette : lightPalette),
});
