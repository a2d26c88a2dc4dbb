import type { baseThemeUi } from "./baseThemeUi";
import type { FontNames } from "./fontNames";

/** The app's lengths and component defaults in force. */
export type ThemeUi = typeof baseThemeUi & { fontNames?: FontNames };
