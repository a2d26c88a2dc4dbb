/*
 * Turns the server's document into the configuration that the app uses. The document is checked
 * first, then its school-specific and standard templates are parsed into lookups by kind. Those
 * are layered over the default theme, and `readConfiguration` validates the combined result at the
 * end. Nothing is stored here; the caller gets the configuration or a rejected promise.
 */
import type { MobileTemplateConfig } from "@/core/config-state";
import { isRecord, mergeBaseAndCustomJson, safeJsonParse } from "@/core/utils";
import type { ColorTokens, MobileCustomization, SchoolConfiguration } from "./configuration";
import {
  isSchoolConfigResponse,
  type SchoolConfigResponse,
  type TemplateKind,
  type TemplateRecord,
} from "./document";
import { readConfiguration } from "./reading/readConfiguration";
import { template } from "./reading/template";
import { getThemeDefaults } from "./themeDefaults";

type Json = Record<string, unknown>;

interface TemplateContents {
  template_config: MobileTemplateConfig;
  mobile_theme_ui: MobileCustomization;
  light_theme: ColorTokens;
  dark_theme: ColorTokens;
  color_theme: ColorTokens;
}
/**
 * Kinds that `TemplateContents` doesn't list are typed as plain JSON objects. The types are only
 * asserted, so the contents still need validation.
 */
type ContentOf<Kind> = Kind extends keyof TemplateContents ? TemplateContents[Kind] : Json;

/** Parses the templates by kind. If a kind occurs several times, the last one is used. Invalid JSON becomes null. */
function readTemplates(records: TemplateRecord[] | null | undefined) {
  const contents = new Map<TemplateKind, unknown>();
  for (const { theme_type, base_ui_data } of Array.isArray(records) ? records.filter(isRecord) : []) {
    const content = safeJsonParse(base_ui_data);
    // A later record replaces an earlier one even if it is invalid. The null then lets `??` choose
    // the next source, whereas an empty object counts as content and is used.
    contents.set(theme_type, isRecord(content) ? content : null);
  }
  return <Kind extends TemplateKind>(kind: Kind) => contents.get(kind) as ContentOf<Kind> | null | undefined;
}

/**
 * Converts the server's document into the app's configuration. Rejects if the document isn't a school's configuration.
 */
export async function setSchoolConfigDataOnSuccess(
  document: SchoolConfigResponse,
): Promise<SchoolConfiguration> {
  if (!isSchoolConfigResponse(document)) throw new Error("The answer is no school configuration");
  const custom = readTemplates(document.custom_templates);
  const standard = readTemplates(document.standard_templates);
  const brand = custom("mobile_theme_ui");
  const { themeUi, lightColors, darkColors } = await getThemeDefaults();
  // Colours are chosen as a whole set: if the school has `light_brand_colors`, the standard
  // `light_theme` is ignored and missing colours come from the default theme. Templates are
  // validated before merging too, so that a school's value of a wrong type can't displace a valid
  // standard one. The `true` makes a school's list replace the standard list instead of being
  // merged by element.
  return readConfiguration({
    schoolData: document.school_config,
    i18nConfig: document.i18n_config,
    themeConfig: document.theme_config,
    schoolFeatures: document.school_feature,
    evaColorTheme: custom("color_theme") ?? standard("color_theme"),
    evaLightColorTheme: { ...lightColors, ...(brand?.light_brand_colors ?? standard("light_theme")) },
    evaDarkColorTheme: { ...darkColors, ...(brand?.dark_brand_colors ?? standard("dark_theme")) },
    mobileTemplateConfig: mergeBaseAndCustomJson(
      template(standard("template_config")),
      template(custom("template_config")),
      true,
    ),
    webCustomTemplateConfig: custom("web_template_attribute"),
    webCustomizationConfigs: custom("web_theme_ui"),
    mobileCustomizationConfigs: brand,
    themeUiConfig: mergeBaseAndCustomJson(
      themeUi as Json,
      custom("theme_ui_config") ?? standard("theme_ui_config"),
    ),
  });
}
