import type { MobileTemplateConfig, SchoolData } from "@/core/config-state";
import type { I18nConfig } from "./document";

/** Colours by token name, such as "color-primary-500". */
export type ColorTokens = Record<string, string>;

export interface MobileCustomization {
  defaultColorMode?: "dark" | "light";
  light_brand_colors?: ColorTokens;
  dark_brand_colors?: ColorTokens;
}

/** The school's configuration as the app uses and stores it. */
export interface SchoolConfiguration {
  schoolData: SchoolData;
  i18nConfig?: I18nConfig | null;
  themeConfig?: Record<string, unknown> | null;
  schoolFeatures?: Record<string, unknown> | null;
  evaColorTheme?: ColorTokens | null;
  evaLightColorTheme: ColorTokens;
  evaDarkColorTheme: ColorTokens;
  mobileTemplateConfig: MobileTemplateConfig;
  webCustomTemplateConfig?: Record<string, unknown> | null;
  webCustomizationConfigs?: Record<string, unknown> | null;
  mobileCustomizationConfigs?: MobileCustomization | null;
  /** Tokens for sizes and spacing. The school's values override the app's defaults. */
  themeUiConfig: Record<string, unknown>;
}

export interface PersistedSchoolConfig {
  schoolConfig: SchoolConfiguration;
  /** Time at which the configuration was fetched; 0 for the one that is part of the build. */
  lastFetchTime: number;
}
