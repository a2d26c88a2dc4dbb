import type { ColorTokens } from "./configuration";

/** What a school's theme is laid over. */
export interface ThemeDefaults {
  themeUi: object;
  lightColors: Readonly<ColorTokens>;
  darkColors: Readonly<ColorTokens>;
}

let load = async (): Promise<ThemeDefaults> => ({ themeUi: {}, lightColors: {}, darkColors: {} });
let loaded: Promise<ThemeDefaults> | undefined;

/** The UI kit owns the default theme and stands above this code, so the app's start hands it over. */
export function provideThemeDefaults(loadDefaults: () => Promise<ThemeDefaults>): void {
  load = loadDefaults;
  loaded = undefined;
}

/** Loaded on first use. A failed load is tried again by the next caller. */
export function getThemeDefaults(): Promise<ThemeDefaults> {
  loaded ??= load().catch((error) => {
    loaded = undefined;
    throw error;
  });
  return loaded;
}
