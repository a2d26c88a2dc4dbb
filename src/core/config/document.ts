import type { SchoolData } from "@/core/config-state";
import type { SchoolConfiguration } from "./configuration";

/** A string, or nested strings by key. A key may also be a path with dots: "400.title". */
export type TextTable = { [key: string]: string | TextTable };
/** Texts by language code and namespace. */
export type LanguageTexts = Record<string, Record<string, TextTable>>;

export interface I18nConfig {
  standard?: LanguageTexts | null;
  /** Texts that the school has changed. The first language in this table becomes the language of the app. */
  custom?: LanguageTexts | null;
}

export type TemplateKind =
  | "template_config"
  | "theme_ui_config"
  | "light_theme"
  | "dark_theme"
  | "mobile_theme_ui"
  | "color_theme"
  | "web_theme_ui"
  | "web_template_attribute";

export interface TemplateRecord {
  theme_type: TemplateKind;
  /** The template as JSON. */
  base_ui_data: string;
}

/** A school's configuration as the server sends it. */
export interface SchoolConfigResponse {
  school_config: SchoolData;
  i18n_config?: I18nConfig | null;
  theme_config?: Record<string, unknown> | null;
  school_feature?: Record<string, unknown> | null;
  custom_templates?: TemplateRecord[] | null;
  standard_templates?: TemplateRecord[] | null;
}

const schoolIdOf = (data: unknown) => (data as Partial<SchoolData> | null | undefined)?.school_id;

/**
 * Whether a response is a school's configuration. Wi-Fi login pages also respond with status 200, so the response must
 * contain a school id.
 */
export const isSchoolConfigResponse = (document: unknown): document is SchoolConfigResponse =>
  Number.isFinite(schoolIdOf((document as Partial<SchoolConfigResponse> | null | undefined)?.school_config));

export const isSchoolConfiguration = (configuration: unknown): configuration is SchoolConfiguration =>
  Number.isFinite(schoolIdOf((configuration as Partial<SchoolConfiguration> | null | undefined)?.schoolData));
