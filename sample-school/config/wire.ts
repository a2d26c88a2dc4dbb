/**
 * `school.json` contains the school's configuration in a form that is easy to edit: templates and JSON
 * settings are plain objects, and URLs begin with a placeholder such as "{{WEB_URL}}". The app bundles this
 * file for a first start without a network, and the sample school serves the same file. Both convert it to
 * the format of the real server's response with `toWireDocument`.
 */
export interface SchoolHosts {
  WEB_URL?: string;
  CDN_BASE_URL?: string;
}

interface TemplateSource {
  theme_type: string;
  base_ui_data: unknown;
}

export interface SchoolSource {
  school_config: Record<string, unknown>;
  i18n_config: { standard: object; custom: object };
  theme_config: object;
  school_feature: object;
  custom_templates: TemplateSource[];
  standard_templates: TemplateSource[];
}

export interface WireTemplate {
  theme_type: string;
  base_ui_data: string;
}

export type WireDocument = Omit<SchoolSource, "custom_templates" | "standard_templates"> & {
  custom_templates: WireTemplate[];
  standard_templates: WireTemplate[];
};

const jsonTextSettings = [
  "signup_settings",
  "profile_builder_config",
  "learner_segment",
  "external_links",
  "external_drawer_links",
];

const asText = (value: unknown) => (typeof value === "string" ? value : JSON.stringify(value));

const settingsToWire = (settings: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [
      name,
      jsonTextSettings.includes(name) && value != null ? asText(value) : value,
    ]),
  );

const templatesToWire = (templates: TemplateSource[]): WireTemplate[] =>
  templates.map((template) => ({ ...template, base_ui_data: asText(template.base_ui_data) }));

function fillHosts<T>(value: T, hosts: SchoolHosts): T {
  const text = JSON.stringify(value).replace(
    /\{\{(WEB_URL|CDN_BASE_URL)\}\}/g,
    (_, host: keyof SchoolHosts) => JSON.stringify(hosts[host] ?? "").slice(1, -1),
  );
  return JSON.parse(text) as T;
}

export function toWireDocument(source: SchoolSource, hosts: SchoolHosts): WireDocument {
  const filled = fillHosts(source, hosts);
  return {
    ...filled,
    school_config: settingsToWire(filled.school_config),
    custom_templates: templatesToWire(filled.custom_templates),
    standard_templates: templatesToWire(filled.standard_templates),
  };
}
