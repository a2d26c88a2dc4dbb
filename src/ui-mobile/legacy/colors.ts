import { buildValues } from "@/platform/build";
import { fixedColors } from "./fixedColors";
import { legacyDarkPalette, legacyLightPalette } from "./palettes";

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

// Build settings are strings, so the setting `false` is the truthy string "false".
const isDark = ["true", "1"].includes(buildValues.IS_DARK_THEME ?? "");

/**
 * Colours of views that don't follow the theme. They are fixed at build time: neither the school's fetched
 * configuration nor the learner's colour mode changes them.
 */
export const Colors = Object.freeze({
  ...fixedColors,
  ...brandColors,
  ...(isDark ? legacyDarkPalette : legacyLightPalette),
});
