import { assets, IconFont, IconsPack } from "@/assets";
import type { SchoolConfiguration } from "@/core/config";
import {
  type ColorTheme,
  fontNames,
  getDarkColorTheme,
  getLightColorTheme,
  type TavoroContext,
} from "@/ui-mobile/theme";

/** What the root component hands down, as far as it depends on the school and on the colour mode. */
export interface Appearance {
  tavoroContext: TavoroContext;
  kittenTheme: ColorTheme;
}

/** The learner's stored choice wins; without one the school decides. */
export const isDarkAtStart = (configuration: SchoolConfiguration, stored?: boolean): boolean =>
  stored ?? configuration.mobileCustomizationConfigs?.defaultColorMode === "dark";

export interface Themes {
  readonly darkThemeColor: ColorTheme;
  readonly lightThemeColor: ColorTheme;
}

/** Working out a theme takes milliseconds that the first screen waits for: the mode that isn't shown comes when asked for. */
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

/** `context` with other members; themes that nobody has asked for yet stay so. */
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
  // Every context that is made here has both.
  kittenTheme: {
    ...(isDarkMode ? tavoroContext.darkThemeColor : tavoroContext.lightThemeColor),
  } as ColorTheme,
  tavoroContext: withMembers(tavoroContext, { isDarkMode }),
});
