import type { ColorTokens } from "./configuration";

/** The default theme, which a school's theme overrides. */
export interface ThemeDefaults {
  themeUi: object;
  lightColors: Readonly<ColorTokens>;
  darkColors: Readonly<ColorTokens>;
}

let load = async (): Promise<ThemeDefaults> => ({ themeUi: {}, lightColors: {}, darkColors: {} });
let loaded: Promise<ThemeDefaults> | undefined;

/**
 * Registers the function that loads the default theme. The theme belongs to the UI kit, which this module must not
 * import.
 */
export function provideThemeDefaults(loadDefaults: () => Promise<ThemeDefaults>): void {
  load = loadDefaults;
  loaded = undefined;
}

/** Loads the default theme on first use. If that fails, the next call tries again. */
export function getThemeDefaults(): Promise<ThemeDefaults> {
  loaded ??= load().catch((error) => {
    loaded = undefined;
    throw error;
  });
  return loaded;
}
