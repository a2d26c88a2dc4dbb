import { baseThemeUi, fontNames, scaleThemeWithModerateScale } from "@/ui-mobile/theme";

/** The app's lengths, fitted to this screen once. */
export const styleScales = scaleThemeWithModerateScale({ ...baseThemeUi, fontNames });
