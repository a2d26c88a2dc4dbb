import type { baseThemeUi } from "./baseThemeUi";
import type { FontNames } from "./fontNames";

/** The theme's scales of lengths, such as `space` and `sizes`, and its default values for components. */
export type ThemeUi = typeof baseThemeUi & { fontNames?: FontNames };
