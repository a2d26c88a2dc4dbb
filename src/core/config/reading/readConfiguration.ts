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
 * Validates a configuration from the server or from storage before anything else uses it. Values of an unexpected type
 * are removed, so that the defaults apply. Single colours and texts are validated by the theme and the translation.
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
