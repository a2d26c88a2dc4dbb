import { mergeBaseAndCustomJson, safeJsonParse } from "@/core/utils";
import { buildValues } from "@/platform/build";
import type { Table, Texts } from "./lookup";
import { mergeTables, readTexts } from "./merge";
import { builtInTexts } from "./startTexts";

/** The part of a school's configuration that contains texts. */
export interface TextsConfiguration {
  i18nConfig?: unknown;
}

const isTable = (value: unknown): value is Table =>
  typeof value === "object" && value !== null && !Array.isArray(value);

const tableOrEmpty = (value: unknown): Table => (isTable(value) ? value : {});

// English texts from the build's settings. They override the built-in texts of the default namespace.
const buildTexts = tableOrEmpty(tableOrEmpty(safeJsonParse(buildValues.Languages)).en);
const withBuildTexts = (tables: typeof builtInTexts) => ({
  ...tables,
  translation: mergeTables(tables.translation, readTexts(buildTexts, tables.translation)),
});

let builtIn = withBuildTexts(builtInTexts);
let configured: TextsConfiguration | undefined;
let applied: Texts["tables"] = { en: { translation: builtIn.translation } };
// The built-in English texts are used until a school's configuration is applied.
let texts: Texts = { language: "en", tables: { en: builtIn } };

const watchers = new Set<() => void>();

export const currentTexts = (): Texts => texts;

export const isBuiltInNamespace = (name: string): boolean => Object.hasOwn(builtIn, name);

/** Calls `watcher` whenever the texts change. Returns the function that unsubscribes. */
export function watchTexts(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
}

function change(changed: Texts): void {
  texts = changed;
  for (const watcher of watchers) watcher();
}

function addTables(language: string, added: Table): void {
  const held = { ...applied[language] };
  for (const [namespace, table] of Object.entries(added)) {
    held[namespace] = mergeTables(held[namespace] ?? {}, tableOrEmpty(table));
  }
  applied = { ...applied, [language]: held };
}

/**
 * Applies a school's language and texts. The language is the first one for which the school has its own texts. These
 * texts override the built-in English ones.
 */
export function initializeI18n(configuration?: TextsConfiguration | null): void {
  if (!configuration) return;
  configured = configuration;
  const custom = tableOrEmpty(tableOrEmpty(configuration.i18nConfig).custom);
  const [language = "en", schoolTexts] = Object.entries(custom)[0] ?? [];
  const { translation: _inEnglishOnly, ...namespaces } = builtIn;
  addTables(language, mergeBaseAndCustomJson(namespaces, readTexts(tableOrEmpty(schoolTexts), builtIn)));
  change({ language, tables: applied });
}

function complete(tables: typeof builtInTexts): void {
  builtIn = withBuildTexts(tables);
  applied = {
    ...applied,
    en: { ...applied.en, translation: mergeTables(builtIn.translation, applied.en.translation) },
  };
  if (configured) initializeI18n(configured);
  else change({ language: "en", tables: { en: builtIn } });
}

let loading: Promise<void> | undefined;

/**
 * Loads the texts that aren't needed on the first screen. To let the app start faster, they are loaded together with
 * the code of the other pages. These pages can't open before the texts have loaded.
 */
export function loadPageTexts(): Promise<void> {
  loading ??= import("./allTexts").then(
    (all) => complete(all.builtInTexts),
    (error) => {
      loading = undefined; // lets the next call try again
      throw error;
    },
  );
  return loading;
}
