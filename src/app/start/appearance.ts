import { assets, IconFont, IconsPack } from "@/assets";
import type { SchoolConfiguration } from "@/core/config";
import {
  type ColorTheme,
  fontNames,
  getDarkColorTheme,
  getLightColorTheme,
  type TavoroContext,
} from "@/ui-mobile/theme";

/** The context values of the root component that depend on the school and on the colour mode. */
export interface Appearance {
  tavoroContext: TavoroContext;
  kittenTheme: ColorTheme;
}

/** Whether the app starts in dark mode. The learner's stored choice has priority over the school's default. */
export const isDarkAtStart = (configuration: SchoolConfiguration, stored?: boolean): boolean =>
  stored ?? configuration.mobileCustomizationConfigs?.defaultColorMode === "dark";

export interface Themes {
  readonly darkThemeColor: ColorTheme;
  readonly lightThemeColor: ColorTheme;
}

/**
 * Computes each theme when it is first read, because this takes some milliseconds, and the first screen needs only one
 * theme.
 */
export function themesOf(configuration: SchoolConfiguration): Themes {
  let dark: ColorTheme | undefined;
  let light: ColorTheme | undefined;
  return {
    get darkThemeColor() {
      dark ??= getDarkColorTheme(configuration.evaDarkColorTheme);
      return dark;
    },
    get lightThemeColor() {
      light ??= getLightColorTheme(configuration.evaLightColorTheme);
      return light;
    },
  };
}

/** Returns a copy of `context` with the given members, without computing themes that haven't been read yet. */
export const withMembers = (context: TavoroContext, members: Partial<TavoroContext>): TavoroContext =>
  Object.defineProperties(
    {},
    {
      ...Object.getOwnPropertyDescriptors(context),
      ...Object.getOwnPropertyDescriptors(members),
    },
  );

export function appearanceOf(
  configuration: SchoolConfiguration,
  isDarkMode: boolean,
  themes = themesOf(configuration),
): Appearance {
  const kittenTheme = isDarkMode ? themes.darkThemeColor : themes.lightThemeColor;
  const tavoroContext = withMembers(themes, {
    assets,
    mobileTemplateConfig: configuration.mobileTemplateConfig,
    iconsPack: IconsPack,
    iconMethods: IconFont,
    kittenTheme,
    themeUi: { ...configuration.themeUiConfig },
    isDarkMode,
    fontNames,
  });
  return { kittenTheme, tavoroContext };
}

export const withColorMode = ({ tavoroContext }: Appearance, isDarkMode: boolean): Appearance => ({
  // The cast is safe, because every context that this file creates has both themes.
  kittenTheme: {
    ...(isDarkMode ? tavoroContext.darkThemeColor : tavoroContext.lightThemeColor),
  } as ColorTheme,
  tavoroContext: withMembers(tavoroContext, { isDarkMode }),
});
