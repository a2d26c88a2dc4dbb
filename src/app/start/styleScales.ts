import { baseThemeUi, fontNames, scaleThemeWithModerateScale } from "@/ui-mobile/theme";

/** The theme's sizes and distances, scaled once to the size of the device's screen. */
export const styleScales = scaleThemeWithModerateScale({ ...baseThemeUi, fontNames });
