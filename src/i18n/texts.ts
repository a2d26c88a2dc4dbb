import { mergeBaseAndCustomJson } from "@/core/utils";
import { buildValues } from "@/platform/build";
import { enLegacy } from "./en/legacy";
import type { Table, Texts } from "./lookup";
import { mergeTables } from "./merge";
import { resources } from "./resources";

/** What the texts need of a school configuration. */
export interface TextsConfiguration {
  i18nConfig?: unknown;
}

const isTable = (value: unknown): value is Table =>
  typeof value === "object" && value !== null && !Array.isArray(value);

const tableOrEmpty = (value: unknown): Table => (isTable(value) ? value : {});

// The build may bring English texts of its own for the default namespace.
const translation = mergeTables(enLegacy, tableOrEmpty(JSON.parse(buildValues.Languages || "{}").en));

// Until a school's configuration is applied, the built-in English answers for every namespace.
let texts: Texts = { language: "en", tables: { en: { translation, ...resources.en } } };
let applied: Texts["tables"] = { en: { translation } };

const watchers = new Set<() => void>();

export const currentTexts = (): Texts => texts;

/** Calls `watcher` whenever the texts change. Returns the way to stop that. */
export function watchTexts(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
}

function addTables(language: string, added: Table): void {
  const held = { ...applied[language] };
  for (const [namespace, table] of Object.entries(added)) {
    held[namespace] = mergeTables(held[namespace] ?? {}, tableOrEmpty(table));
  }
  applied = { ...applied, [language]: held };
}

/**
 * Applies a school's language and texts: the first language of its custom texts, laid over the
 * built-in English. Lookups that follow see them at once.
 */
export function initializeI18n(configuration?: TextsConfiguration | null): void {
  if (!configuration) return;
  const custom = tableOrEmpty(tableOrEmpty(configuration.i18nConfig).custom);
  const [language = "en", schoolTexts] = Object.entries(custom)[0] ?? [];
  addTables(language, mergeBaseAndCustomJson(resources.en, tableOrEmpty(schoolTexts)));
  texts = { language, tables: applied };
  for (const watcher of watchers) watcher();
}
