import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { primaryTokens } from "./colours";
import source from "./school.json";
import type { SchoolSource } from "./wire";

/**
 * School name in the served configuration. The name in the configuration that is bundled with the app lacks "Online",
 * so the displayed name shows which configuration the app uses.
 */
export const servedName = `${source.school_config.school_name} Online`;

export type Template = Record<string, unknown>;

const templatesOf = (document: SchoolSource) => [
  ...document.custom_templates,
  ...document.standard_templates,
];

export const templateOf = <T = Template>(document: SchoolSource, kind: string) =>
  templatesOf(document).find((template) => template.theme_type === kind)?.base_ui_data as T;

interface Institute {
  id: number;
  /** Defaults to the colours of the main school. */
  colours?: { light: string; dark: string };
  settings: Record<string, unknown>;
}

/** Further schools. If the app is built for many schools, learners choose one by its id. */
const institutes: Institute[] = [
  {
    id: 42,
    colours: { light: "#3A4FA3", dark: "#A3B1F7" },
    settings: {
      school_name: "Harbour Street Music School",
      description: "Voice, strings and keys, five minutes from the ferry.",
      custom_domain: "learn.harbourstreet.school",
      support_email: "help@harbourstreet.school",
      support_mobile: "+91 20 5550 0177",
    },
  },
  {
    id: 8,
    colours: { light: "#8A3A6B", dark: "#EBA5CD" },
    settings: {
      school_name: "Tidewater Evening College",
      description: "One subscription for every evening class.",
      custom_domain: "learn.tidewater.school",
      support_email: "help@tidewater.school",
      support_mobile: "+91 20 5550 0108",
      pricing_model: "combined_type",
      authentication_types: 2,
      signup_type: 1,
      show_legacy_support: false,
    },
  },
  {
    id: 11,
    colours: { light: "#A3461D", dark: "#F5A581" },
    settings: {
      school_name: "Ember Coding Club",
      description: "Small programs, big grins.",
      custom_domain: "learn.ember.school",
      support_email: "help@ember.school",
      support_mobile: "+91 20 5550 0111",
      is_pellumo_android_enabled: false,
      is_pellumo_ios_enabled: false,
    },
  },
];

function mainSchool(): SchoolSource {
  const document = structuredClone(source) as unknown as SchoolSource;
  document.school_config.school_name = servedName;
  return document;
}

function institute({ id, colours, settings }: Institute): SchoolSource {
  const document = mainSchool();
  Object.assign(document.school_config, settings, {
    school_id: id,
    title: settings.school_name,
    school_logo: `{{CDN_BASE_URL}}/school/${id}/logo.png`,
  });
  if (!colours) return document;
  Object.assign(templateOf(document, "mobile_theme_ui"), {
    light_brand_colors: { ...templateOf(document, "light_theme"), ...primaryTokens(colours.light, "light") },
    dark_brand_colors: { ...templateOf(document, "dark_theme"), ...primaryTokens(colours.dark, "dark") },
  });
  return document;
}

export const mainColour = (document: SchoolSource) => {
  const custom = templateOf<{ light_brand_colors?: Record<string, string> }>(document, "mobile_theme_ui");
  const colours = custom?.light_brand_colors ?? templateOf<Record<string, string>>(document, "light_theme");
  return colours["color-primary-500"];
};

export const createConfigurations = () =>
  new Map<number, SchoolSource>([
    [7, mainSchool()],
    ...institutes.map((one) => [one.id, institute(one)] as const),
  ]);

const buildsFolder = join(__dirname, "../../schools");

/**
 * Adds the school of a build file in `schools`, so that its app can be tried before the school exists on a real server.
 * The files are read on each call, because they may change while the server is running.
 */
export function addBuiltSchool(configurations: Configurations, id: number): void {
  const texts = readdirSync(buildsFolder)
    .filter((name) => name.endsWith(".json"))
    .map((name) => readFileSync(join(buildsFolder, name), "utf8"));
  const text = texts.find((one) => new RegExp(`"SCHOOL_ID"\\s*:\\s*"${id}"`).test(one));
  if (!text) return;
  const build = JSON.parse(text);
  const settings = {
    school_name: build.NAME,
    description: build.ABOUT,
    custom_domain: build.DEEPLINK_DOMAIN,
    support_email: build.SUPPORT_EMAIL,
    support_mobile: build.SUPPORT_MOBILE,
  };
  configurations.set(id, institute({ id, settings }));
}

export type Configurations = ReturnType<typeof createConfigurations>;
