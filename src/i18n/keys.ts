import type { enLegacy } from "./en/legacy";
import type { resources } from "./resources";

type English = (typeof resources)["en"];

type PathsOf<Table> = {
  [Key in keyof Table & (string | number)]: Table[Key] extends string
    ? `${Key}`
    : `${Key}.${PathsOf<Table[Key]>}`;
}[keyof Table & (string | number)];

/** Those whose texts can be read as they stand, without placeholders. */
type PlainPathsOf<Table> = {
  [Key in keyof Table & (string | number)]: Table[Key] extends string
    ? Table[Key] extends `${string}{{${string}`
      ? never
      : `${Key}`
    : `${Key}.${PlainPathsOf<Table[Key]>}`;
}[keyof Table & (string | number)];

/**
 * Keys that screens look up although no table has them: they show as the word itself, unless a
 * school gives them a text.
 */
interface WordsWithoutText {
  account: "Profile" | "Settings";
  common: "details" | "Add" | "Lessons" | "Chapters" | "Discussions" | "Bookmarks";
  payment: "Successful" | "Failed";
  discussion: "OK";
  product: "completed" | "premium";
}

type WordsOf<Name> = Name extends keyof WordsWithoutText ? WordsWithoutText[Name] : never;

/** The namespaces; "translation" is the default one. */
export type Namespace = keyof English | "translation";

/** The keys of one namespace, as a caller bound to it writes them. */
export type KeyOf<Name extends Namespace> = Name extends keyof English
  ? PathsOf<English[Name]> | WordsOf<Name>
  : PathsOf<typeof enLegacy>;

type PlainKeyOf<Name extends Namespace> = Name extends keyof English
  ? PlainPathsOf<English[Name]> | WordsOf<Name>
  : PlainPathsOf<typeof enLegacy>;

type NamespacedKey = { [Name in keyof English]: `${Name}:${KeyOf<Name>}` }[keyof English];
type PlainNamespacedKey = { [Name in keyof English]: `${Name}:${PlainKeyOf<Name>}` }[keyof English];

declare const built: unique symbol;

/** A key put together at run time, which no table can vouch for. */
export type BuiltKey = string & { readonly [built]: true };

/** The way in for keys that the server or a school's configuration names. */
export const builtKey = (key: string): BuiltKey => key as BuiltKey;

/** What a lookup bound to `Name` takes: bare keys of that namespace, and any key with its namespace. */
export type TextKey<Name extends Namespace = "translation"> =
  PlainKeyOf<Name> | PlainNamespacedKey | BuiltKey;

/** The same with the keys of texts that have placeholders, which need values. */
export type FilledKey<Name extends Namespace = "translation"> = KeyOf<Name> | NamespacedKey | BuiltKey;
