import type { ColorTokens, MobileCustomization, SchoolConfiguration } from "../configuration";
import { schoolData } from "./schoolData";
import { template } from "./template";
import { oneOf, recordOf } from "./values";

const record = recordOf({});
const colors = recordOf<ColorTokens>({});
const customization = recordOf<MobileCustomization>({
  defaultColorMode: oneOf("dark", "light"),
  light_brand_colors: colors,
  dark_brand_colors: colors,
});

/**
 * The one reader between what schools write, or an earlier release stored, and all that builds on it: whatever is of
 * another kind than the app counts on is left out, so that the default of its place holds. Colours are read by the
 * colour theme, texts by the translation.
 */
export const readConfiguration = (given: SchoolConfiguration): SchoolConfiguration => ({
  ...given,
  schoolData: schoolData(given.schoolData) ?? given.schoolData,
  evaLightColorTheme: colors(given.evaLightColorTheme) ?? {},
  evaDarkColorTheme: colors(given.evaDarkColorTheme) ?? {},
  mobileTemplateConfig: template(given.mobileTemplateConfig) ?? {},
  mobileCustomizationConfigs: customization(given.mobileCustomizationConfigs),
  themeUiConfig: record(given.themeUiConfig) ?? {},
});
