import { baseThemeUi, fontNames, scaleThemeWithModerateScale } from "@/ui-mobile/theme";

/** The theme's lengths, scaled once to the size of this screen. */
export const styleScales = scaleThemeWithModerateScale({ ...baseThemeUi, fontNames });
