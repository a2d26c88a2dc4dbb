import type { BuildValueName, BuildValues, ServiceValueName } from "@/platform/build";

type BuildConfigName = Exclude<BuildValueName, ServiceValueName>;

/** Build values that are booleans. All others stay strings, and the code that uses them converts them. */
const switches = [
  "IS_PELLUMO_APP",
  "has_managed_app",
  "IOS_SPLIT_SCREEN_ENABLED",
  "IS_WHATSAPPCHAT_ENABLED",
  "IS_QR_SCANNER_ENABLED",
  "SHOW_FULL_WIDTH_IMAGE_IN_TEST",
  "SHOW_INVOICES",
  "SHOW_TSERIES_ANAYTICS",
  "HERO_HEADER",
  "IS_DARK_THEME",
  "IS_DEBUG_LOG_ENABLED",
  "FEATURE_GRAPGICS_LOGO",
  "IS_WHITELABELED",
  "IS_FB_LOGIN_ENABLED",
] as const satisfies readonly BuildConfigName[];

/** Strings that every school's build defines. If one is missing, it is set to the empty string. */
const givenTexts = ["NAME", "WEB_URL", "APP_VERSION", "NATIVE_VERSION", "APP_PACKAGE_NAME"] as const;

type Switch = (typeof switches)[number];
type GivenText = (typeof givenTexts)[number];

export type BuildConfig = Record<Switch, boolean> &
  Record<GivenText, string> &
  Partial<Record<Exclude<BuildConfigName, Switch | GivenText>, string>>;

/** Reads a switch that may arrive as true, "true", 1 or "1". The string "false" counts as switched off. */
export const isSwitchedOn = (value: unknown): boolean =>
  value === true || value === 1 || value === "true" || value === "1";

export const readBuildConfig = (values: BuildValues): BuildConfig => ({
  ...(Object.fromEntries(givenTexts.map((name) => [name, ""])) as Record<GivenText, string>),
  ...(values as Partial<Record<GivenText, string>>),
  ...(Object.fromEntries(switches.map((name) => [name, isSwitchedOn(values[name])])) as Record<
    Switch,
    boolean
  >),
});
