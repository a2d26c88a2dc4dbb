import type { baseThemeUi } from "./baseThemeUi";
import type { FontNames } from "./fontNames";

/** The app's current lengths and component defaults. */
export type ThemeUi = typeof baseThemeUi & { fontNames?: FontNames };
