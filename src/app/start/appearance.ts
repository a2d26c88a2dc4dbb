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

export function appearanceOf(configuration: SchoolConfiguration, isDarkMode: boolean): Appearance {
  const darkThemeColor = getDarkColorTheme(configuration.evaDarkColorTheme);
  const lightThemeColor = getLightColorTheme(configuration.evaLightColorTheme);
  const kittenTheme = isDarkMode ? darkThemeColor : lightThemeColor;
  return {
    kittenTheme,
    tavoroContext: {
      assets,
      mobileTemplateConfig: configuration.mobileTemplateConfig,
      iconsPack: IconsPack,
      iconMethods: IconFont,
      kittenTheme,
      darkThemeColor,
      lightThemeColor,
      themeUi: { ...configuration.themeUiConfig },
      isDarkMode,
      fontNames,
    },
  };
}

export const withColorMode = ({ tavoroContext }: Appearance, isDarkMode: boolean): Appearance => ({
  kittenTheme: { ...(isDarkMode ? tavoroContext.darkThemeColor : tavoroContext.lightThemeColor) },
  tavoroContext: { ...tavoroContext, isDarkMode },
});
